/*
 * Holds the questions of a sample paper as plain data, split into listening and reading and,
 * within each, into parts whose questions share one form. What is heard stands in `say`, what is
 * read in `read`; a question then either judges a picture or sets one right answer against two
 * wrong ones. Each also carries its translation in French and English and an explanation in
 * French, English and Chinese. Nothing is calculated here, so text, answer and explanations agree
 * only as long as they are changed together.
 */
import type { SampleSource } from './paper-source';

/**
 * `satisfies` checks the shape, not the sense, so some rules are kept by hand. `fits` must agree
 * with the picture, and the explanations say what it shows. A gap is four underscores, filled by
 * `answer`. Dialogues are lists whose lines open with 男： or 女：, and questions about “the man” rely
 * on that. Wrong answers are often things really heard: of a hundred characters Mark can write
 * eighty, so 100 - 80 = 20 is right, while eighty and a hundred are the wrong ones. Four apples
 * cost the stated ten yuan, and 4 × 3 = 12 is a wrong answer.
 */
export default {
  listening: [
    [
      {
        say: '她买了新衣服。',
        picture: 'buy_clothes',
        fits: true,
        meaning: { fr: 'Elle a acheté des vêtements neufs.', en: 'She has bought new clothes.' },
        why: {
          fr: '« 买 » (mǎi), c’est acheter, et « 衣服 » (yīfu), des vêtements : la femme de l’image revient des magasins.',
          en: '买 (mǎi) is “to buy” and 衣服 (yīfu) “clothes”: the woman in the picture has been shopping.',
          zh: '图片上的女人买了东西，有一件衣服。',
        },
      },
      {
        say: '我们七点半吃晚饭。',
        picture: 'seven_oclock',
        fits: false,
        meaning: { fr: 'Nous dînons à sept heures et demie.', en: 'We have dinner at half past seven.' },
        why: {
          fr: 'On entend « 七点半 » (qī diǎn bàn), sept heures et demie. L’horloge indique sept heures juste : 七点 (qī diǎn), sans « 半 ».',
          en: '七点半 (qī diǎn bàn) is half past seven. The clock says seven sharp: 七点 (qī diǎn), without 半.',
          zh: '“半”是三十分钟。钟上是七点，不是七点半。',
        },
      },
      {
        say: '他在喝牛奶。',
        picture: 'drink_water',
        fits: false,
        meaning: { fr: 'Il boit du lait.', en: 'He is drinking milk.' },
        why: {
          fr: '« 牛奶 » (niúnǎi), c’est le lait. L’homme de l’image a un verre d’eau : 水 (shuǐ).',
          en: '牛奶 (niúnǎi) is milk. The man in the picture has a glass of water: 水 (shuǐ).',
          zh: '图片上的人喝的是水，不是牛奶。',
        },
      },
      {
        say: '今天外边非常冷。',
        picture: 'cold',
        fits: true,
        meaning: { fr: 'Dehors, il fait très froid aujourd’hui.', en: 'It’s very cold outside today.' },
        why: {
          fr: '« 冷 » (lěng) veut dire « froid » : le visage de l’image est bleu, et il y a un flocon. Son contraire est « 热 » (rè).',
          en: '冷 (lěng) means “cold”: the face in the picture is blue, next to a snowflake. Its opposite is 热 (rè).',
          zh: '图片上有雪花，人的脸都冻蓝了，所以是“冷”。“冷”的反义词是“热”。',
        },
      },
      {
        say: '王先生坐出租车上班。',
        picture: 'take_plane',
        fits: false,
        meaning: { fr: 'M. Wang va au travail en taxi.', en: 'Mr Wang takes a taxi to work.' },
        why: {
          fr: '« 坐出租车 » (zuò chūzūchē), c’est prendre un taxi. L’homme de l’image a une valise et part en avion : 坐飞机 (zuò fēijī).',
          en: '坐出租车 (zuò chūzūchē) is to take a taxi. The man in the picture has a suitcase and is going by plane: 坐飞机 (zuò fēijī).',
          zh: '图片上的人坐的是飞机，不是出租车。',
        },
      },
      {
        say: '我家有一只猫和一只狗。',
        picture: 'cat_and_dog',
        fits: true,
        meaning: { fr: 'Chez nous, il y a un chat et un chien.', en: 'We have a cat and a dog at home.' },
        why: {
          fr: '« 猫 » (māo), c’est le chat, et « 狗 » (gǒu), le chien. « 只 » (zhī) compte les animaux.',
          en: '猫 (māo) is a cat and 狗 (gǒu) a dog. 只 (zhī) counts animals.',
          zh: '图片上有一只猫，还有一只狗。“只”是动物的量词。',
        },
      },
    ],
    [
      {
        say: '我家有爸爸、妈妈、两个姐姐和我。',
        ask: '他家有几口人？',
        answer: '五口',
        wrong: ['四口', '三口'],
        meaning: {
          fr: 'Dans ma famille, il y a papa, maman, mes deux grandes sœurs et moi. – Combien sont-ils dans sa famille ?',
          en: 'In my family there are Dad, Mum, my two big sisters and me. – How many are there in his family?',
        },
        why: {
          fr: 'Les parents font deux, « 两个姐姐 » (liǎng ge jiějie), encore deux, et « 我 » (wǒ) s’ajoute : cinq. Qui oublie celui qui parle trouve quatre.',
          en: 'The parents make two, 两个姐姐 (liǎng ge jiějie) two more, and 我 (wǒ) is the fifth. Whoever forgets the speaker finds four.',
          zh: '爸爸、妈妈是两个人，姐姐也是两个人，还有“我”，一共五口人。',
        },
      },
      {
        say: '昨天晚上我没睡觉，今天不去上课了，在家休息。',
        ask: '他今天怎么不去学校？',
        answer: '他想睡觉',
        wrong: ['他没有课', '他生病了'],
        meaning: {
          fr: 'Je n’ai pas dormi hier soir. Aujourd’hui je ne vais pas en cours, je me repose à la maison. – Pourquoi ne va-t-il pas à l’école aujourd’hui ?',
          en: 'I didn’t sleep last night, so I’m not going to class today. I’m resting at home. – Why isn’t he going to school today?',
        },
        why: {
          fr: '« 没睡觉 » (méi shuìjiào) dit qu’il n’a pas dormi : il a sommeil. Il a bien cours, puisqu’il dit « 不去上课了 » (bú qù shàngkè le), et ne parle pas de maladie.',
          en: '没睡觉 (méi shuìjiào) says that he didn’t sleep, so he needs to now. He does have class, as 不去上课了 (bú qù shàngkè le) shows, and doesn’t mention being ill.',
          zh: '他昨天晚上没睡觉，所以今天要休息。他有课，可是不去了；他也没说自己病了。',
        },
      },
      {
        say: '下课了！大家回家写三十个汉字，我明天要看。',
        ask: '谁在说话？',
        answer: '老师',
        wrong: ['医生', '学生'],
        meaning: {
          fr: 'Le cours est fini ! Chez vous, écrivez trente caractères, et je les regarderai demain. – Qui parle ?',
          en: 'Class is over! At home, write thirty characters. I want to see them tomorrow. – Who is speaking?',
        },
        why: {
          fr: '« 下课了 » (xiàkè le) annonce la fin du cours, et « 我明天要看 » (wǒ míngtiān yào kàn) dit qui regardera le travail : c’est le professeur qui parle à la classe.',
          en: '下课了 (xiàkè le) ends the class, and 我明天要看 (wǒ míngtiān yào kàn) says who will look at the work: a teacher is speaking to the class.',
          zh: '说“下课了”、要看大家写的汉字，这个人是老师。学生听老师说话。',
        },
      },
      {
        say: '这件衣服真漂亮，二百块也不贵，我买了！',
        ask: '她觉得这件衣服怎么样？',
        answer: '很好看',
        wrong: ['太贵了', '有点儿小'],
        meaning: {
          fr: 'Ce vêtement est vraiment joli, et deux cents yuans, ce n’est pas cher : je le prends ! – Comment trouve-t-elle ce vêtement ?',
          en: 'These clothes are really pretty, and 200 yuan isn’t expensive. I’ll take them! – What does she think of these clothes?',
        },
        why: {
          fr: '« 漂亮 » (piàoliang) et « 好看 » (hǎokàn) disent tous deux que c’est joli. On entend bien « 贵 » (guì), cher, mais après « 不 ».',
          en: '漂亮 (piàoliang) and 好看 (hǎokàn) both say that something looks good. 贵 (guì), “expensive”, is heard too, but after 不.',
          zh: '“漂亮”就是“好看”。她说的是“不贵”，不是“太贵”。',
        },
      },
      {
        say: '现在两点十分，我们的火车两点半到。',
        ask: '火车还有多少分钟到？',
        answer: '二十分钟',
        wrong: ['十分钟', '三十分钟'],
        meaning: {
          fr: 'Il est deux heures dix, et notre train arrive à deux heures et demie. – Dans combien de minutes le train arrive-t-il ?',
          en: 'It’s ten past two now, and our train arrives at half past two. – In how many minutes will the train arrive?',
        },
        why: {
          fr: '« 两点半 » (liǎng diǎn bàn), c’est deux heures trente. De dix à trente, il reste vingt minutes : 二十分钟 (èrshí fēnzhōng).',
          en: '两点半 (liǎng diǎn bàn) is 2:30. From ten past to half past leaves twenty minutes: 二十分钟 (èrshí fēnzhōng).',
          zh: '两点半是两点三十分，三十减十是二十，所以还有二十分钟。',
        },
      },
    ],
    [
      {
        say: ['男：外边真热！家里有水吗？', '女：有，还有牛奶，都在桌子上。'],
        ask: '男的想喝什么？',
        answer: '水',
        wrong: ['茶', '牛奶'],
        meaning: {
          fr: 'Qu’il fait chaud dehors ! Il y a de l’eau à la maison ? – Oui, et aussi du lait, tout est sur la table. – Que veut boire l’homme ?',
          en: 'It’s so hot outside! Is there any water at home? – Yes, and milk too. It’s all on the table. – What does the man want to drink?',
        },
        why: {
          fr: 'Il demande s’il y a de l’eau : « 有水吗 » (yǒu shuǐ ma). C’est la femme qui parle du lait, 牛奶 (niúnǎi).',
          en: 'He asks for water: 有水吗 (yǒu shuǐ ma). It is the woman who mentions milk, 牛奶 (niúnǎi).',
          zh: '男的问“有水吗”，所以他想喝水。牛奶是女的说的。',
        },
      },
      {
        say: ['女：明天下午三点去看电影，好吗？', '男：三点我还在上班呢，五点吧。'],
        ask: '男的想几点看电影？',
        answer: '五点',
        wrong: ['三点', '四点'],
        meaning: {
          fr: 'On va au cinéma demain à trois heures de l’après-midi ? – À trois heures je travaille encore ; plutôt à cinq heures. – À quelle heure l’homme veut-il aller au cinéma ?',
          en: 'Shall we go to the cinema tomorrow at three in the afternoon? – I’m still at work at three. Let’s say five. – What time does the man want to go to the cinema?',
        },
        why: {
          fr: 'Trois heures est la proposition de la femme. L’homme travaille encore, « 还在上班 » (hái zài shàngbān), et propose « 五点吧 » (wǔ diǎn ba).',
          en: 'Three o’clock is the woman’s idea. The man is still at work then, 还在上班 (hái zài shàngbān), and suggests 五点吧 (wǔ diǎn ba).',
          zh: '三点是女的说的，可是男的还在上班，他说“五点吧”。',
        },
      },
      {
        say: ['男：我的手机呢？你看见了吗？', '女：在那件衣服下边。你听，它在唱歌呢！'],
        ask: '手机在哪儿？',
        answer: '衣服下边',
        wrong: ['椅子下边', '衣服里边'],
        meaning: {
          fr: 'Et mon téléphone ? Tu l’as vu ? – Sous ce vêtement. Écoute, il chante ! – Où est le téléphone ?',
          en: 'Where’s my phone? Have you seen it? – Under those clothes. Listen, it’s singing! – Where is the phone?',
        },
        why: {
          fr: '« 衣服下边 » (yīfu xiàbian), c’est sous le vêtement ; dedans se dirait « 里边 » (lǐbian). Le téléphone « chante », 唱歌 (chànggē), parce qu’il sonne.',
          en: '衣服下边 (yīfu xiàbian) is under the clothes; inside them would be 里边 (lǐbian). The phone “sings”, 唱歌 (chànggē), because it is ringing.',
          zh: '“下边”不是“里边”。手机响了，女的说它在“唱歌”。',
        },
      },
      {
        say: ['女：那个女孩子真漂亮，她是你女朋友吗？', '男：不是，她是我哥哥的女儿。'],
        ask: '那个女孩子是谁？',
        answer: '他哥哥的女儿',
        wrong: ['他哥哥的同学', '他的女朋友'],
        meaning: {
          fr: 'Cette fille est vraiment jolie, c’est ta petite amie ? – Non, c’est la fille de mon grand frère. – Qui est cette fille ?',
          en: 'That girl is really pretty. Is she your girlfriend? – No, she’s my big brother’s daughter. – Who is that girl?',
        },
        why: {
          fr: '« 哥哥的女儿 » (gēge de nǚ’ér), c’est la fille du grand frère : sa nièce. À « 女朋友 » (nǚpéngyou), il répond « 不是 ».',
          en: '哥哥的女儿 (gēge de nǚ’ér) is his big brother’s daughter, so his niece. To 女朋友 (nǚpéngyou) he answers 不是.',
          zh: '女的问是不是女朋友，男的说“不是”，她是哥哥的女儿。',
        },
      },
      {
        say: ['女：下雨了，你怎么去公司？', '男：我可以坐你的车吗？'],
        ask: '男的想怎么去公司？',
        answer: '坐她的车',
        wrong: ['坐出租车', '坐公司的车'],
        meaning: {
          fr: 'Il pleut, comment vas-tu au bureau ? – Je peux monter dans ta voiture ? – Comment l’homme veut-il aller au bureau ?',
          en: 'It’s raining. How are you getting to the office? – Can I come in your car? – How does the man want to get to the office?',
        },
        why: {
          fr: '« 你的车 » (nǐ de chē) est la voiture de celle à qui il parle. Il demande à y monter : 坐 (zuò).',
          en: '你的车 (nǐ de chē) is the car of the woman he is speaking to. He asks to ride in it: 坐 (zuò).',
          zh: '男的对女的说“你的车”，就是女的的车。',
        },
      },
    ],
    [
      {
        say: ['女：您好，您想吃什么？', '男：我要十五个饺子。', '女：喝茶吗？', '男：不喝，给我一杯热水吧。'],
        ask: '女的在哪儿工作？',
        answer: '饭店',
        wrong: ['超市', '医院'],
        meaning: {
          fr: 'Bonjour, que désirez-vous manger ? – Je voudrais quinze raviolis. – Et du thé ? – Non, donnez-moi plutôt un verre d’eau chaude. – Où travaille la femme ?',
          en: 'Hello, what would you like to eat? – I’ll have fifteen dumplings. – And some tea? – No, just a glass of hot water, please. – Where does the woman work?',
        },
        why: {
          fr: 'Elle demande ce qu’il veut manger, « 想吃什么 » (xiǎng chī shénme), puis ce qu’il boit : elle prend la commande dans un restaurant, 饭店 (fàndiàn).',
          en: 'She asks what he would like to eat, 想吃什么 (xiǎng chī shénme), then about drinks: she takes orders in a restaurant, 饭店 (fàndiàn).',
          zh: '女的问客人想吃什么、喝什么，她在饭店工作。超市也卖饺子，可是不会给客人热水。',
        },
      },
      {
        say: [
          '男：喂，李月，你今天怎么没来公司？',
          '女：我女儿病了，我们在医院呢。',
          '男：她现在怎么样？',
          '女：医生说没事，我明天去上班。',
        ],
        ask: '谁生病了？',
        answer: '李月的女儿',
        wrong: ['李月的妈妈', '李月'],
        meaning: {
          fr: 'Allô, Li Yue, pourquoi n’es-tu pas venue au bureau aujourd’hui ? – Ma fille est malade, nous sommes à l’hôpital. – Comment va-t-elle maintenant ? – Le médecin dit que ce n’est rien, je reviens travailler demain. – Qui est malade ?',
          en: 'Hello, Li Yue, why didn’t you come to the office today? – My daughter is ill, we’re at the hospital. – How is she now? – The doctor says it’s nothing serious. I’ll be back at work tomorrow. – Who is ill?',
        },
        why: {
          fr: '« 我女儿病了 » (wǒ nǚ’ér bìng le) : c’est sa fille qui est malade. Li Yue est à l’hôpital, 医院 (yīyuàn), pour l’accompagner.',
          en: '我女儿病了 (wǒ nǚ’ér bìng le): it is her daughter who is ill. Li Yue is at the hospital, 医院 (yīyuàn), to be with her.',
          zh: '李月说“我女儿病了”。李月也在医院，可是她没有病。',
        },
      },
      {
        say: [
          '女：马克，你在写什么？',
          '男：我在学写汉字，这是“家”。',
          '女：真漂亮！这本书里的汉字你都会写吗？',
          '男：书里有一百个，我会写八十个。',
        ],
        ask: '多少个汉字马克还不会写？',
        answer: '二十个',
        wrong: ['八十个', '一百个'],
        meaning: {
          fr: 'Mark, qu’écris-tu ? – J’apprends à écrire les caractères, celui-ci est « maison ». – C’est très beau ! Tu sais écrire tous les caractères de ce livre ? – Il y en a cent, et je sais en écrire quatre-vingts. – Combien de caractères Mark ne sait-il pas encore écrire ?',
          en: 'Mark, what are you writing? – I’m learning to write characters. This one is “home”. – Beautiful! Can you write all the characters in this book? – There are a hundred in it, and I can write eighty. – How many characters can’t Mark write yet?',
        },
        why: {
          fr: 'Le livre en a cent, 一百 (yìbǎi), et Mark en sait écrire quatre-vingts, 八十 (bāshí). « 还不会 » (hái bú huì) demande ce qui manque : vingt.',
          en: 'The book has a hundred, 一百 (yìbǎi), and Mark can write eighty, 八十 (bāshí). 还不会 (hái bú huì) asks for what is missing: twenty.',
          zh: '书里有一百个汉字，他会写八十个，所以还有二十个不会写。',
        },
      },
      {
        say: [
          '男：星期天你想做什么？',
          '女：我想去外边玩，你呢？',
          '男：那天有雨，我们去书店吧。',
          '女：好，那儿也可以喝茶。',
        ],
        ask: '星期天天气怎么样？',
        answer: '会下雨',
        wrong: ['会下雪', '非常好'],
        meaning: {
          fr: 'Que veux-tu faire dimanche ? – J’aimerais sortir m’amuser, et toi ? – Ce jour-là il y aura de la pluie, allons plutôt à la librairie. – D’accord, on peut aussi y boire un thé. – Quel temps fera-t-il dimanche ?',
          en: 'What do you want to do on Sunday? – I’d like to go out and have fun, and you? – There’ll be rain that day. Let’s go to the bookshop. – All right, we can have tea there too. – What will the weather be like on Sunday?',
        },
        why: {
          fr: '« 有雨 » (yǒu yǔ), il y a de la pluie, dit la même chose que « 下雨 » (xiàyǔ), pleuvoir. C’est pourquoi ils choisissent la librairie.',
          en: '有雨 (yǒu yǔ), “there is rain”, says the same as 下雨 (xiàyǔ), “to rain”. That is why they choose the bookshop.',
          zh: '“有雨”就是会下雨，所以他们不在外边玩，去书店。',
        },
      },
      {
        say: [
          '女：请问，去北京大学坐几号车？',
          '男：六号车，在那个商店前边坐。',
          '女：谢谢！要多少时间？',
          '男：二十分钟。你看，车来了！',
        ],
        ask: '女的要去哪儿？',
        answer: '大学',
        wrong: ['商店', '医院'],
        meaning: {
          fr: 'Pardon, quel bus va à l’université de Pékin ? – Le numéro six, il se prend devant ce magasin. – Merci ! Combien de temps faut-il ? – Vingt minutes. Regardez, le voilà ! – Où va la femme ?',
          en: 'Excuse me, which bus goes to Peking University? – Number six. You catch it in front of that shop. – Thank you! How long does it take? – Twenty minutes. Look, here it comes! – Where is the woman going?',
        },
        why: {
          fr: 'Elle dit « 去北京大学 » (qù Běijīng Dàxué) : elle va à l’université. Le magasin, 商店 (shāngdiàn), montre seulement où prendre le bus.',
          en: 'She says 去北京大学 (qù Běijīng Dàxué), so she is going to the university. The shop, 商店 (shāngdiàn), only shows where to catch the bus.',
          zh: '她问怎么去北京大学。商店是坐车的地方，不是她要去的地方。',
        },
      },
    ],
  ],
  reading: [
    [
      {
        read: '这是我的新桌子。',
        picture: 'chair',
        fits: false,
        meaning: { fr: 'Voici ma nouvelle table.', en: 'This is my new table.' },
        why: {
          fr: '« 桌子 » (zhuōzi), c’est la table. L’image montre une chaise : 椅子 (yǐzi).',
          en: '桌子 (zhuōzi) is a table. The picture shows a chair: 椅子 (yǐzi).',
          zh: '图片上是椅子，不是桌子。',
        },
      },
      {
        read: '医生，我病了。',
        picture: 'see_doctor',
        fits: true,
        meaning: { fr: 'Docteur, je suis malade.', en: 'Doctor, I’m ill.' },
        why: {
          fr: '« 医生 » (yīshēng), c’est le médecin, et « 病了 » (bìng le) dit qu’on est tombé malade : l’image montre les deux.',
          en: '医生 (yīshēng) is a doctor, and 病了 (bìng le) says that somebody has fallen ill: the picture shows both.',
          zh: '图片上有一个病人和一个医生。',
        },
      },
      {
        read: '女儿正在吃面条儿。',
        picture: 'eat_noodles',
        fits: true,
        meaning: {
          fr: 'Notre fille est en train de manger des nouilles.',
          en: 'Our daughter is eating noodles.',
        },
        why: {
          fr: '« 面条儿 » (miàntiáor), ce sont les nouilles du bol ; « 正在 » (zhèngzài) dit que l’action est en cours.',
          en: '面条儿 (miàntiáor) are the noodles in the bowl; 正在 (zhèngzài) says that it is happening now.',
          zh: '图片上有一个女孩子和面条儿。“正在”是现在做的意思。',
        },
      },
      {
        read: '下雨了，我们在家玩吧。',
        picture: 'snow',
        fits: false,
        meaning: { fr: 'Il pleut, jouons à la maison.', en: 'It’s raining. Let’s play at home.' },
        why: {
          fr: '« 下雨 » (xiàyǔ), c’est pleuvoir. L’image montre de la neige et un bonhomme de neige : 下雪 (xiàxuě).',
          en: '下雨 (xiàyǔ) is “to rain”. The picture shows snow and a snowman: 下雪 (xiàxuě).',
          zh: '图片上下的是雪，不是雨。',
        },
      },
      {
        read: '早上，我女儿去上学。',
        picture: 'go_to_school',
        fits: true,
        meaning: { fr: 'Le matin, ma fille va à l’école.', en: 'In the morning my daughter goes to school.' },
        why: {
          fr: '« 上学 » (shàngxué), c’est aller à l’école : la fille de l’image part vers l’école avec son sac.',
          en: '上学 (shàngxué) is to go to school: the girl in the picture sets off for school with her bag.',
          zh: '图片上有女孩子、书包和学校，她去上学。',
        },
      },
    ],
    [
      {
        read: '这____书是谁的？',
        answer: '本',
        wrong: ['件', '只'],
        meaning: { fr: 'À qui est ce livre ?', en: 'Whose book is this?' },
        why: {
          fr: 'Les livres se comptent avec « 本 » (běn). « 件 » (jiàn) compte les vêtements, « 只 » (zhī) les animaux.',
          en: 'Books are counted with 本 (běn). 件 (jiàn) counts clothes, 只 (zhī) animals.',
          zh: '书的量词是“本”；衣服用“件”，猫和狗用“只”。',
        },
      },
      {
        read: '你们____去上海？坐火车吗？',
        answer: '怎么',
        wrong: ['什么', '哪里'],
        meaning: {
          fr: 'Comment allez-vous à Shanghai ? En train ?',
          en: 'How are you getting to Shanghai? By train?',
        },
        why: {
          fr: 'La suite parle du train : on demande comment, 怎么 (zěnme). « 什么 » (shénme) demande quoi, et « 哪里 » (nǎlǐ), où.',
          en: 'What follows is about the train, so one asks how: 怎么 (zěnme). 什么 (shénme) asks what, and 哪里 (nǎlǐ) where.',
          zh: '后边说“坐火车”，所以问的是“怎么去”。',
        },
      },
      {
        read: '对不起，我没听见，请您____说一下。',
        answer: '再',
        wrong: ['很', '太'],
        meaning: {
          fr: 'Pardon, je n’ai pas entendu, répétez s’il vous plaît.',
          en: 'Sorry, I didn’t hear that. Please say it again.',
        },
        why: {
          fr: '« 再 » (zài) annonce qu’une action se refait : 再说 (zài shuō), dire encore une fois. « 很 » (hěn) se met devant un adjectif.',
          en: '再 (zài) says that something will be done again: 再说 (zài shuō), to say once more. 很 (hěn) goes before adjectives.',
          zh: '没听见，所以要“再说一下”。“再”是又一次的意思。',
        },
      },
      {
        read: '牛奶太____了，我现在不能喝。',
        answer: '热',
        wrong: ['忙', '漂亮'],
        meaning: {
          fr: 'Le lait est trop chaud, je ne peux pas le boire maintenant.',
          en: 'The milk is too hot. I can’t drink it now.',
        },
        why: {
          fr: '« 热 » (rè), chaud, explique pourquoi il faut attendre. « 忙 » (máng), occupé, se dit des gens.',
          en: '热 (rè), “hot”, explains why one has to wait. 忙 (máng), “busy”, is said of people.',
          zh: '牛奶太热，现在不能喝。“忙”说的是人。',
        },
      },
      {
        read: '我儿子今年一岁，还不____说话。',
        answer: '会',
        wrong: ['是', '在'],
        meaning: {
          fr: 'Mon fils a un an, il ne sait pas encore parler.',
          en: 'My son is one year old. He can’t talk yet.',
        },
        why: {
          fr: '« 会 » (huì) dit que l’on sait faire une chose que l’on a apprise. Devant un verbe comme « 说话 » (shuōhuà), « 是 » ne convient pas.',
          en: '会 (huì) says that one can do something one has learned. 是 doesn’t go before a verb like 说话 (shuōhuà).',
          zh: '说话要学，学了才“会”。一岁的孩子还不会说话。',
        },
      },
    ],
    [
      {
        read: '你家的狗几岁了？',
        answer: '三岁，还小呢。',
        wrong: ['三只，都很小。', '我女儿六岁了。'],
        meaning: {
          fr: 'Quel âge a votre chien ? – Trois ans, il est encore jeune.',
          en: 'How old is your dog? – Three. It’s still young.',
        },
        why: {
          fr: '« 几岁 » (jǐ suì) demande l’âge, qui se donne avec « 岁 » (suì). « 三只 » (sān zhī) dirait combien il y a de chiens.',
          en: '几岁 (jǐ suì) asks for the age, which is given with 岁 (suì). 三只 (sān zhī) would say how many dogs there are.',
          zh: '“几岁”问年龄，回答也用“岁”。“三只”说的是有几只狗。',
        },
      },
      {
        read: '对不起，这是您的椅子吧？',
        answer: '没关系，您坐吧。',
        wrong: ['不客气，再见。', '谢谢，我不坐车。'],
        meaning: {
          fr: 'Oh pardon, c’est votre chaise, n’est-ce pas ? – Ce n’est rien, asseyez-vous.',
          en: 'Oh, sorry, this is your chair, isn’t it? – That’s all right, do sit down.',
        },
        why: {
          fr: 'À « 对不起 » (duìbuqǐ), on répond « 没关系 » (méi guānxi). « 不客气 » (bú kèqi) répond à un merci.',
          en: '对不起 (duìbuqǐ) is answered with 没关系 (méi guānxi). 不客气 (bú kèqi) answers thanks.',
          zh: '别人说“对不起”，回答“没关系”；别人说“谢谢”，回答“不客气”。',
        },
      },
      {
        read: '你怎么不喝茶？',
        answer: '我想喝水。',
        wrong: ['茶在桌子上。', '我不会做饭。'],
        meaning: {
          fr: 'Pourquoi ne bois-tu pas de thé ? – Je préfère de l’eau.',
          en: 'Why aren’t you drinking any tea? – I’d like water.',
        },
        why: {
          fr: 'Ici, « 怎么不 » (zěnme bù) demande pourquoi on ne fait pas une chose : il faut une raison. Dire où est le thé n’en est pas une.',
          en: '怎么不 (zěnme bù) asks why somebody doesn’t do something, so a reason is needed. Where the tea stands isn’t one.',
          zh: '“怎么不”问的是为什么。想喝水，所以不喝茶。',
        },
      },
      {
        read: '明天你穿哪件衣服？',
        answer: '那件新的。',
        wrong: ['我有很多件。', '我明天不买。'],
        meaning: {
          fr: 'Quel vêtement mets-tu demain ? – Le nouveau.',
          en: 'Which clothes are you wearing tomorrow? – The new ones.',
        },
        why: {
          fr: '« 哪件 » (nǎ jiàn) demande lequel ; la réponse en désigne un : « 那件 » (nà jiàn), celui-là.',
          en: '哪件 (nǎ jiàn) asks which one; the reply points one out: 那件 (nà jiàn), that one.',
          zh: '问“哪件”，回答“那件”。“很多件”没说是哪一件。',
        },
      },
      {
        read: '你看见我先生了吗？',
        answer: '他在车里打电话。',
        wrong: ['他是我们的老师。', '我先生也很忙。'],
        meaning: {
          fr: 'Vous avez vu mon mari ? – Il est au téléphone dans la voiture.',
          en: 'Have you seen my husband? – He’s on the phone in the car.',
        },
        why: {
          fr: 'Qui demande « 看见……了吗 » (kànjiàn… le ma) cherche quelqu’un : la bonne réponse dit où il est. « 我先生 » (wǒ xiānsheng), c’est « mon mari ».',
          en: 'Whoever asks 看见……了吗 (kànjiàn… le ma) is looking for somebody: the right reply says where he is. 我先生 (wǒ xiānsheng) is “my husband”.',
          zh: '她在找她先生，所以要告诉她先生在哪儿。',
        },
      },
    ],
    [
      {
        read: '小雪，妈妈去上班了。\n早饭在桌子上：牛奶你喝，面包给爸爸。',
        ask: '面包是谁的？',
        answer: '爸爸的',
        wrong: ['妈妈的', '小雪的'],
        meaning: {
          fr: 'Xiaoxue, maman est partie au travail. Le petit-déjeuner est sur la table : bois le lait, le pain est pour papa. – À qui est le pain ?',
          en: 'Xiaoxue, Mum has gone to work. Breakfast is on the table: the milk is for you, the bread is for Dad. – Whose bread is it?',
        },
        why: {
          fr: '« 面包给爸爸 » (miànbāo gěi bàba) : le pain est pour papa. Xiaoxue, à qui le mot s’adresse, a le lait, 牛奶 (niúnǎi).',
          en: '面包给爸爸 (miànbāo gěi bàba): the bread is for Dad. Xiaoxue, who reads the note, gets the milk, 牛奶 (niúnǎi).',
          zh: '妈妈写的是“面包给爸爸”。小雪喝牛奶。',
        },
      },
      {
        read: '今天的苹果非常好吃！\n一个三块钱，四个十块钱。',
        ask: '买四个苹果多少钱？',
        answer: '十块',
        wrong: ['三块', '十二块'],
        meaning: {
          fr: 'Les pommes d’aujourd’hui sont délicieuses ! Trois yuans la pomme, dix yuans les quatre. – Combien coûtent quatre pommes ?',
          en: 'Today’s apples are delicious! Three yuan for one, ten yuan for four. – How much are four apples?',
        },
        why: {
          fr: 'Le prix de quatre est écrit : « 四个十块钱 » (sì ge shí kuài qián). Quatre fois trois feraient douze, mais en prendre quatre coûte moins cher.',
          en: 'The price for four is written there: 四个十块钱 (sì ge shí kuài qián). Four times three would make twelve, but buying four is cheaper.',
          zh: '一个三块，四个不是十二块，是十块，便宜两块。',
        },
      },
      {
        read: '李老师的汉语课\n星期一、星期三：上午九点\n星期五：下午两点',
        ask: '哪天上午没有汉语课？',
        answer: '星期五',
        wrong: ['星期一', '星期三'],
        meaning: {
          fr: 'Cours de chinois du professeur Li. Lundi et mercredi : neuf heures du matin. Vendredi : deux heures de l’après-midi. – Quel jour n’y a-t-il pas cours de chinois le matin ?',
          en: 'Teacher Li’s Chinese class. Monday and Wednesday: nine in the morning. Friday: two in the afternoon. – On which day is there no Chinese class in the morning?',
        },
        why: {
          fr: 'Le vendredi, le cours a lieu l’après-midi, 下午 (xiàwǔ) ; les deux autres jours, le matin, 上午 (shàngwǔ).',
          en: 'On Friday the class is in the afternoon, 下午 (xiàwǔ); on the other two days in the morning, 上午 (shàngwǔ).',
          zh: '星期五的课在下午，星期一和星期三的课在上午。',
        },
      },
      {
        read: '安娜：我到饭店了，你在哪儿？\n王明：我还在出租车上呢，十分钟后到。',
        ask: '王明现在在哪儿？',
        answer: '车里',
        wrong: ['家里', '饭店里'],
        meaning: {
          fr: 'Anna : Je suis arrivée au restaurant, où es-tu ? Wang Ming : Je suis encore dans le taxi, j’arrive dans dix minutes. – Où est Wang Ming maintenant ?',
          en: 'Anna: I’m at the restaurant. Where are you? Wang Ming: I’m still in the taxi. I’ll be there in ten minutes. – Where is Wang Ming now?',
        },
        why: {
          fr: '« 还在出租车上 » (hái zài chūzūchē shang) : il est encore dans le taxi. C’est Anna qui est au restaurant, 饭店 (fàndiàn).',
          en: '还在出租车上 (hái zài chūzūchē shang): he is still in the taxi. It is Anna who is at the restaurant, 饭店 (fàndiàn).',
          zh: '王明还在出租车上，安娜在饭店。',
        },
      },
      {
        read: '我叫马克，是英国人，今年二十岁。\n我住在北京的一个大学里，白天上课，晚上和中国朋友玩。',
        ask: '马克在中国做什么？',
        answer: '学习',
        wrong: ['工作', '看病'],
        meaning: {
          fr: 'Je m’appelle Mark, je suis britannique et j’ai vingt ans. J’habite dans une université de Pékin ; le jour j’ai cours, le soir je sors avec mes amis chinois. – Que fait Mark en Chine ?',
          en: 'My name is Mark. I’m British, and I’m twenty. I live at a university in Beijing. By day I have classes, and in the evening I go out with my Chinese friends. – What is Mark doing in China?',
        },
        why: {
          fr: '« 上课 » (shàngkè), c’est avoir cours : Mark étudie, 学习 (xuéxí). Aller travailler serait « 上班 » (shàngbān).',
          en: '上课 (shàngkè) is to have classes: Mark is studying, 学习 (xuéxí). Going to work would be 上班 (shàngbān).',
          zh: '他住在大学里，白天上课，所以他在中国学习。',
        },
      },
    ],
  ],
} satisfies SampleSource;
