/** What to say when words of the dictionary aren't enough: at table, in love, at a wedding, to guests. */
import type { Topics } from '.';

/**
 * Holds ready-made replies on phrases and customs, keyed by topic, each pairing a `page` name with
 * the same answer in French, English and Chinese. Nothing is computed: the only import is a type,
 * erased at compile time, so the texts are fixed literals. The three versions are adapted rather
 * than translated word for word: `nationality` lists Belgian and Swiss in French but British and
 * American in English, and the Chinese texts carry no pinyin. A changed fact therefore has to be
 * carried into each language by hand. Apostrophes inside the strings are typographic, since a
 * straight one would end the single-quoted literal.
 */
export const occasions: Topics = {
  cheerOn: {
    page: 'lessons',
    fr: 'Avant l’effort : 加油 (jiāyóu, « courage, allez ! »), à un coureur, un collègue ou avant un examen. Après l’effort : 辛苦了 (xīnkǔ le, « merci pour votre peine »). Pour la chance : 祝你好运 (zhù nǐ hǎoyùn). Mot à mot, 加油 veut dire « ajouter de l’huile », et aussi faire le plein d’essence.',
    en: 'Before the effort: 加油 (jiāyóu, “come on, you can do it”), to a runner, a colleague or before an exam. After it: 辛苦了 (xīnkǔ le, “thank you for your hard work”). For luck: 祝你好运 (zhù nǐ hǎoyùn). Word for word 加油 means “add oil”, and it’s also what you do at a petrol station.',
    zh: '开始以前说「加油！」，做完以后说「辛苦了」，也可以说「祝你好运」。',
  },
  loveWords: {
    page: 'lessons',
    fr: 'Sans trop en dire : 我喜欢跟你在一起 (wǒ xǐhuan gēn nǐ zài yìqǐ, « j’aime être avec toi »), ou 我想你 (wǒ xiǎng nǐ, « tu me manques »). 我喜欢你 (wǒ xǐhuan nǐ) est déjà une déclaration. 我爱你 (wǒ ài nǐ, « je t’aime ») est très fort : beaucoup de couples le disent rarement, et montrent leur amour en prenant soin de l’autre.',
    en: 'Without saying too much: 我喜欢跟你在一起 (wǒ xǐhuan gēn nǐ zài yìqǐ, “I like being with you”), or 我想你 (wǒ xiǎng nǐ, “I miss you”). 我喜欢你 (wǒ xǐhuan nǐ) is already a declaration. 我爱你 (wǒ ài nǐ, “I love you”) is very strong: many couples seldom say it, and show it by looking after each other.',
    zh: '不想太直接，可以说「我喜欢跟你在一起」或者「我想你」。「我喜欢你」已经是表白了，「我爱你」更重，很多人不常说。',
  },
  weddingWish: {
    page: 'culture',
    fr: 'Le vœu le plus sûr : 新婚快乐，百年好合！ (xīnhūn kuàilè, bǎi nián hǎo hé), « heureux mariage, et cent ans d’harmonie ». Pour quelques mots : 大家好！ (bonjour à tous), puis 祝你们永远幸福 (zhù nǐmen yǒngyuǎn xìngfú, « soyez toujours heureux »), puis levez votre verre : 干杯！ (gānbēi). Les mêmes mots vont sur une carte.',
    en: 'The safest wish: 新婚快乐，百年好合！ (xīnhūn kuàilè, bǎi nián hǎo hé), “a happy marriage, and a hundred years of harmony”. For a few words: 大家好！ (hello everybody), then 祝你们永远幸福 (zhù nǐmen yǒngyuǎn xìngfú, “may you always be happy”), then raise your glass: 干杯！ (gānbēi). The same words go on a card.',
    zh: '可以说「新婚快乐，百年好合！」讲话的时候先说「大家好」，再说「祝你们永远幸福」，最后「干杯」。贺卡上也可以这样写。',
  },
  noMoreFood: {
    page: 'culture',
    fr: 'Dites 我吃饱了，真好吃！ (wǒ chībǎo le, zhēn hǎochī, « je n’ai plus faim, c’était délicieux ») et laissez un peu dans votre bol : un bol vide appelle à resservir. Si l’on insiste, posez la main dessus et souriez : 真的吃不下了 (zhēn de chī bu xià le, « je n’en peux vraiment plus »). Refuser deux ou trois fois est normal.',
    en: 'Say 我吃饱了，真好吃！ (wǒ chībǎo le, zhēn hǎochī, “I’m full, it was delicious”) and leave a little in your bowl: an empty one asks to be filled. If they go on, put your hand over it and smile: 真的吃不下了 (zhēn de chī bu xià le, “I really can’t eat any more”). Declining two or three times is normal.',
    zh: '说「我吃饱了，真好吃！」，碗里留一点儿，空碗会再加。还劝的话，笑着说「真的吃不下了」。推两三次很正常。',
  },
  afterHello: {
    page: 'aiTeacher',
    fr: 'Une question facile, et la conversation part : 最近怎么样？ (zuìjìn zěnmeyàng, « quoi de neuf ? ») à qui vous connaissez, 你是哪里人？ (nǐ shì nǎli rén, « tu viens d’où ? ») ou 你叫什么名字？ à quelqu’un de nouveau. Renvoyez ensuite la question : 我很好，你呢？ (et toi ?). La météo, le repas et la famille marchent toujours.',
    en: 'An easy question, and the talk gets going: 最近怎么样？ (zuìjìn zěnmeyàng, “how have you been?”) to somebody you know, 你是哪里人？ (nǐ shì nǎli rén, “where are you from?”) or 你叫什么名字？ to somebody new. Then hand the question back: 我很好，你呢？ (and you?). Weather, food and family always work.',
    zh: '问一个容易的问题：熟人问「最近怎么样？」，新认识的人问「你是哪里人？」「你叫什么名字？」。别人问你，就说「我很好，你呢？」。天气、吃饭和家人最好聊。',
  },
  manManChi: {
    page: 'culture',
    fr: '慢慢吃 (mànmàn chī), « mange lentement », veut dire « bon appétit, prends ton temps ». Répondez 谢谢，你也吃 (xièxie, nǐ yě chī, « merci, mange aussi »). Dans la même famille : 慢走 (màn zǒu, « marche lentement »), quand vous partez, c’est « rentre bien ».',
    en: '慢慢吃 (mànmàn chī), “eat slowly”, means “enjoy your meal, take your time”. Answer 谢谢，你也吃 (xièxie, nǐ yě chī, “thank you, you eat, too”). Of the same kind is 慢走 (màn zǒu, “walk slowly”), said when you leave: “take care”.',
    zh: '「慢慢吃」是让你别着急、好好吃。可以回答「谢谢，你也吃」。走的时候说「慢走」，也是关心的话。',
  },
  guideWelcome: {
    page: 'lessons',
    fr: '大家好，欢迎！ (dàjiā hǎo, huānyíng) : bonjour à tous, bienvenue. 我是你们的导游，我叫… (wǒ shì nǐmen de dǎoyóu, wǒ jiào…) : je suis votre guide, je m’appelle… 请跟我来 (qǐng gēn wǒ lái) : suivez-moi. 有问题就问我 (yǒu wèntí jiù wèn wǒ) : demandez-moi tout. 我们十二点在这儿见 (wǒmen shí’èr diǎn zài zhèr jiàn) : rendez-vous ici à midi.',
    en: '大家好，欢迎！ (dàjiā hǎo, huānyíng): hello everybody, welcome. 我是你们的导游，我叫… (wǒ shì nǐmen de dǎoyóu, wǒ jiào…): I’m your guide, my name is … 请跟我来 (qǐng gēn wǒ lái): follow me. 有问题就问我 (yǒu wèntí jiù wèn wǒ): ask me anything. 我们十二点在这儿见 (wǒmen shí’èr diǎn zài zhèr jiàn): we meet here at twelve.',
    zh: '「大家好，欢迎！」「我是你们的导游，我叫……」「请跟我来。」「有问题就问我。」「我们十二点在这儿见。」',
  },
  taxiDriver: {
    page: 'lessons',
    fr: '您去哪儿？ (nín qù nǎr) : où allez-vous ? 请系好安全带 (qǐng jì hǎo ānquándài) : attachez votre ceinture. 大概二十分钟 (dàgài èrshí fēnzhōng) : environ vingt minutes. 到了 (dào le) : nous y sommes. Montrez le prix sur le téléphone plutôt que de le dire, puis 慢走 (màn zǒu) : bonne route.',
    en: '您去哪儿？ (nín qù nǎr): where to? 请系好安全带 (qǐng jì hǎo ānquándài): please fasten your seat belt. 大概二十分钟 (dàgài èrshí fēnzhōng): about twenty minutes. 到了 (dào le): here we are. Show the price on your phone rather than saying it, then 慢走 (màn zǒu): take care.',
    zh: '「您去哪儿？」「请系好安全带。」「大概二十分钟。」「到了。」「慢走！」价钱可以写在手机上给客人看。',
  },
  noArticle: {
    page: 'grammar',
    fr: 'Non, le chinois n’a ni « le » ni « un » : 书在桌子上 (shū zài zhuōzi shang) est « le livre est sur la table », 我买了书, « j’ai acheté un livre » ou « des livres ». Pour préciser : 这本书 (ce livre), 那本书 (ce livre-là), 一本书 (un livre).',
    en: 'No, Chinese has neither “the” nor “a”: 书在桌子上 (shū zài zhuōzi shang) is “the book is on the table”, 我买了书 “I bought a book” or “books”. To be exact, use 这本书 (this book), 那本书 (that book) or 一本书 (one book). So you can stop looking for it.',
    zh: '中文没有冠词：「书在桌子上」「我买了书」。要说清楚，就用「这本书」「那本书」「一本书」。',
  },
  moneyWords: {
    page: 'reference',
    fr: 'C’est la même monnaie : 人民币 (rénmínbì) est son nom, 元 (yuán) l’unité écrite, 块 (kuài) ce que tout le monde dit. Un yuan fait dix 毛 (máo), écrit 角 (jiǎo). 25,50 se dit 二十五块五 (èrshíwǔ kuài wǔ). Sur les étiquettes, ¥ ou 元.',
    en: 'It’s all the same money: 人民币 (rénmínbì) is its name, 元 (yuán) the unit in writing, 块 (kuài) what everybody says. One yuan has ten 毛 (máo), written 角 (jiǎo). 25.50 is 二十五块五 (èrshíwǔ kuài wǔ). Price tags show ¥ or 元.',
    zh: '人民币是名字，「元」是写的，「块」是说的。一块有十毛，也写「角」。25.5元说「二十五块五」。',
  },
  thanksToAll: {
    page: 'lessons',
    fr: 'Oui, 谢谢 (xièxie) convient à tout le monde. À un professeur ou à une personne âgée, ajoutez la forme polie ou le titre : 谢谢您 (xièxie nín), 谢谢老师 (xièxie lǎoshī). Pour un grand service : 太感谢了 (tài gǎnxiè le). Entre amis proches, on remercie moins.',
    en: 'Yes, 谢谢 (xièxie) is right for everybody. To a professor or an older person add the polite form or the title: 谢谢您 (xièxie nín), 谢谢老师 (xièxie lǎoshī). For a great favour: 太感谢了 (tài gǎnxiè le). Close friends thank each other less.',
    zh: '「谢谢」对谁都可以说。对老师和老人说「谢谢您」「谢谢老师」，帮了大忙就说「太感谢了」。',
  },
  horseTiger: {
    page: 'culture',
    fr: '马马虎虎 (mǎmǎ hūhū), « cheval cheval tigre tigre », veut dire « comme ci comme ça », ou « sans soin ». On raconte qu’un peintre fit une bête à tête de tigre et à corps de cheval, qu’il appelait tantôt l’un, tantôt l’autre. À « Ton chinois est bon ? », répondez 马马虎虎 avec un sourire.',
    en: '马马虎虎 (mǎmǎ hūhū), “horse horse tiger tiger”, means “so-so”, or “careless”. The story goes that a painter made an animal with a tiger’s head and a horse’s body, and called it now one, now the other. If somebody asks how your Chinese is, answer 马马虎虎 with a smile.',
    zh: '「马马虎虎」是「还可以」或者「不认真」的意思。传说有个画家画了虎头马身，一会儿说是马，一会儿说是虎。',
  },
  askWithoutMa: {
    page: 'grammar',
    fr: 'De quatre façons. Le verbe deux fois, avec 不 : 你去不去？ (nǐ qù bu qù, tu y vas ?) ; avec 有, 没 : 你有没有时间？ Un mot interrogatif : 你去哪儿？ (où vas-tu ?). Un choix avec 还是 : 茶还是咖啡？ Et 呢 pour renvoyer la question : 你呢？ (et toi ?). Dans tous ces cas, pas de 吗.',
    en: 'In four ways. The verb twice, with 不: 你去不去？ (nǐ qù bu qù, are you going?); with 有 it’s 没: 你有没有时间？ A question word: 你去哪儿？ (where are you going?). A choice with 还是: 茶还是咖啡？ And 呢 to hand the question back: 你呢？ (and you?). None of them takes 吗.',
    zh: '四种办法：「你去不去？」「你有没有时间？」；用疑问词：「你去哪儿？」；用「还是」：「茶还是咖啡？」；用「呢」：「你呢？」。这些都不加「吗」。',
  },
  writeDate: {
    page: 'reference',
    fr: 'L’année d’abord, puis le mois, puis le jour : 2027年3月14日. Le 14 mars se dit 三月十四号 (sān yuè shísì hào), et s’écrit 3月14日. L’année se lit chiffre par chiffre : 二零二七年 (èr líng èr qī nián). Le jour de la semaine vient après : 3月14日星期日.',
    en: 'The year first, then the month, then the day: 2027年3月14日. The 14th of March is 三月十四号 (sān yuè shísì hào) in speech, and 3月14日 in writing. The year is read digit by digit: 二零二七年 (èr líng èr qī nián). The day of the week comes after it: 3月14日星期日.',
    zh: '先写年，再写月和日：2027年3月14日。说的时候常说「三月十四号」。年份一个数字一个数字地读：二零二七年。星期放在后面。',
  },
  tens: {
    page: 'reference',
    fr: 'Le chiffre, puis dix : vingt 二十 (èrshí), cinquante 五十 (wǔshí), septante ou soixante-dix 七十 (qīshí), quatre-vingts 八十 (bāshí), nonante ou quatre-vingt-dix 九十 (jiǔshí). 95 se dit 九十五 (jiǔshíwǔ), « neuf-dix-cinq » : bien plus simple qu’en français. Cent est 一百 (yìbǎi).',
    en: 'The digit, then ten: twenty is 二十 (èrshí), fifty 五十 (wǔshí), seventy 七十 (qīshí), ninety 九十 (jiǔshí). 95 is 九十五 (jiǔshíwǔ), “nine-ten-five”. Eleven is 十一 (shíyī), “ten-one”, and a hundred is 一百 (yìbǎi).',
    zh: '二十、三十、五十、七十、九十，九十五，一百。',
  },
  nage: {
    page: 'lessons',
    fr: 'C’est 那个 (nàge, souvent nèige), « celui-là », que les Chinois disent en cherchant leurs mots, comme « euh… ». La ressemblance avec une insulte anglaise est un hasard. De même 就是 (jiùshì) et 然后 (ránhòu, « ensuite ») reviennent sans cesse à l’oral.',
    en: 'That’s 那个 (nàge, often nèige), “that one”, which Chinese people say while looking for a word, like “um”. That it sounds like an English slur is pure chance; nobody means you. 就是 (jiùshì) and 然后 (ránhòu, “then”) come up all the time in the same way.',
    zh: '那是「那个」，想不起来怎么说的时候常常用，跟英语的 um 一样。发音像英语里骂人的词，只是巧合。',
  },
  goodChild: {
    page: 'lessons',
    fr: '乖 (guāi) veut dire « sage, gentil » : c’est un compliment tendre à un enfant. 真乖 (zhēn guāi) : qu’il est sage. 宝宝 (bǎobao) ou 宝贝 (bǎobèi), « trésor », se disent aussi à un petit, ou à l’être aimé.',
    en: '乖 (guāi) means “good, well-behaved”: it’s a loving compliment to a child. 真乖 (zhēn guāi): what a good boy or girl. 宝宝 (bǎobao) and 宝贝 (bǎobèi), “treasure”, are said to little ones, too, or to a sweetheart.',
    zh: '「乖」是说孩子听话、可爱，是夸奖。「宝宝」「宝贝」也是对孩子或者爱人说的。',
  },
  nationality: {
    page: 'lessons',
    fr: 'Le pays, puis 人 (rén) : 比利时人 (Bǐlìshí rén, belge), 法国人 (Fǎguó rén), 瑞士人 (Ruìshì rén), 加拿大人 (Jiānádà rén), 塞内加尔人 (Sàinèijiā’ěr rén), 喀麦隆人 (Kāmàilóng rén). « Je suis belge » : 我是比利时人. « Je viens de Liège » : 我来自列日, avec le nom de votre ville. Un autre pays ? Demandez-le-moi par son nom.',
    en: 'The country, then 人 (rén): 英国人 (Yīngguó rén, British), 美国人 (Měiguó rén), 加拿大人 (Jiānádà rén), 澳大利亚人 (Àodàlìyà rén), 尼日利亚人 (Nírìlìyà rén), 肯尼亚人 (Kěnníyà rén). “I’m Canadian” is 我是加拿大人, and “I come from …” 我来自…, with the name of your town. Another country? Ask me by its name.',
    zh: '国家加「人」：英国人、法国人、加拿大人、塞内加尔人。「我是加拿大人」，「我来自……」。',
  },
  coParents: {
    page: 'culture',
    fr: 'La mère de votre belle-fille ou de votre gendre est 亲家母 (qìngjiāmǔ), le père 亲家公 (qìngjiāgōng) ; beaucoup disent simplement 亲家 (qìngjia). Pour la première rencontre : 亲家母，您好！ avec un petit cadeau tenu à deux mains. Ensuite, votre enfant vous dira comment elle préfère qu’on l’appelle.',
    en: 'Your daughter-in-law’s or son-in-law’s mother is 亲家母 (qìngjiāmǔ), the father 亲家公 (qìngjiāgōng); many simply say 亲家 (qìngjia). When you first meet: 亲家母，您好！ with a small present held in both hands. After that, the young couple can tell you what she likes to be called.',
    zh: '儿媳或者女婿的妈妈叫「亲家母」，爸爸叫「亲家公」，也可以都叫「亲家」。第一次见面说「亲家母，您好！」',
  },
};
