/*
 * Supplies one practice paper for beginner Chinese as plain data: no function runs here, and the
 * type import is erased at compile time. The paper has eight sections of five items each, four
 * built on `say` (Chinese to be heard) and four on `read` (Chinese to be read). Each item holds
 * its prompt, its right answer and a `why` that explains that answer in French, English and
 * Chinese. The sections don't refer to one another, but the fields inside an item lean on each
 * other closely, so prompt, picture, answer, translation and explanation have to change together.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Sections with `others` or `wrong` carry two distractors per item; dialogue, text-image, matching
 * and cloze items carry none, and there no two items of a section share a picture or answer.
 * Distractors are built from the prompt: for two books at twenty yuan the answer is 20 × 2 = 40,
 * while 二十块 is the price of one and 二十二块 is 20 + 2. Likewise 七月一号 joins the month of one spoken
 * date to the day of the other. Several `why` texts describe details of the drawing, such as the
 * graduation cap for `student`, so swapping a picture key can make them untrue.
 */
export default {
  theme: { fr: 'Au supermarché', en: 'At the supermarket', zh: '去超市' },
  audio_true_false_with_image: [
    {
      say: '说话',
      picture: 'speak',
      fits: true,
      meaning: { fr: 'parler', en: 'to speak' },
      why: {
        fr: '« 说 » (shuō) veut dire « dire », et « 说话 » (shuōhuà) « parler ». C’est bien ce que fait la personne sur l’image.',
        en: '说 (shuō) means “to say”, and 说话 (shuōhuà) “to speak”. That is what the person in the picture is doing.',
        zh: '图片上的人张着嘴，正在说话。',
      },
    },
    {
      say: '吃面包',
      picture: 'eat_noodles',
      fits: false,
      meaning: { fr: 'manger du pain', en: 'to eat bread' },
      why: {
        fr: '« 面包 » (miànbāo), c’est le pain. L’image montre des nouilles, 面条儿 (miàntiáor) : seul le début des deux mots est le même.',
        en: '面包 (miànbāo) is bread. The picture shows noodles, 面条儿 (miàntiáor); only the beginning of the two words is the same.',
        zh: '图片上的人在吃面条儿。“面包”和“面条儿”只有第一个字一样。',
      },
    },
    {
      say: '两杯水',
      picture: 'two_glasses',
      fits: true,
      meaning: { fr: 'deux verres d’eau', en: 'two glasses of water' },
      why: {
        fr: '« 两杯水 » (liǎng bēi shuǐ) : deux verres d’eau. Devant un spécificatif, « deux » se dit « 两 » et non « 二 » (èr).',
        en: '两杯水 (liǎng bēi shuǐ) means “two glasses of water”. Before a measure word, “two” is 两, not 二 (èr).',
        zh: '图片上有两杯水。量词“杯”前边说“两”，不说“二”。',
      },
    },
    {
      say: '小学生',
      picture: 'student',
      fits: false,
      meaning: { fr: 'un écolier', en: 'a primary school pupil' },
      why: {
        fr: '« 小学生 » (xiǎoxuéshēng) est un écolier. Avec sa toque de diplômé, la personne de l’image est un étudiant : 大学生 (dàxuéshēng).',
        en: '小学生 (xiǎoxuéshēng) is a primary school pupil. With that graduation cap, the person in the picture is a university student: 大学生 (dàxuéshēng).',
        zh: '图片上的人戴着学士帽，是大学生，不是小学生。',
      },
    },
    {
      say: '做饭',
      picture: 'cook',
      fits: true,
      meaning: { fr: 'faire la cuisine', en: 'to cook' },
      why: {
        fr: '« 做 » (zuò) veut dire « faire » et « 饭 » (fàn) « repas » : « 做饭 », c’est cuisiner, comme le chef de l’image.',
        en: '做 (zuò) means “to make” and 饭 (fàn) “meal”: 做饭 is to cook, like the chef in the picture.',
        zh: '图片上的人是厨师，他正在做饭。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '王先生今年八十二岁了。',
      picture: 'old_man',
      others: ['man', 'boy'],
      meaning: { fr: 'M. Wang a quatre-vingt-deux ans.', en: 'Mr Wang is eighty-two.' },
      why: {
        fr: 'L’âge se dit avec « 岁 » (suì) : à 八十二岁 (bāshí’èr suì), quatre-vingt-deux ans, on est un vieux monsieur.',
        en: 'Age is given with 岁 (suì): at 八十二岁 (bāshí’èr suì), eighty-two, one is an old man.',
        zh: '王先生八十二岁了，是一个老人。',
      },
    },
    {
      say: '我的房间里有桌子，没有椅子。',
      picture: 'table',
      others: ['chair', 'television'],
      meaning: {
        fr: 'Dans ma chambre, il y a une table, mais pas de chaise.',
        en: 'There’s a table in my room, but no chair.',
      },
      why: {
        fr: 'Il y a, « 有 » (yǒu), une table : 桌子 (zhuōzi). Ce qu’il n’y a pas, « 没有 » (méiyǒu), c’est une chaise : 椅子 (yǐzi).',
        en: 'There is, 有 (yǒu), a table: 桌子 (zhuōzi). What there isn’t, 没有 (méiyǒu), is a chair: 椅子 (yǐzi).',
        zh: '房间里有的是桌子，没有的是椅子。',
      },
    },
    {
      say: '中午我和同学在学校吃饺子。',
      picture: 'dumplings',
      others: ['bun', 'noodles'],
      meaning: {
        fr: 'À midi, je mange des raviolis à l’école avec mes camarades.',
        en: 'At noon I eat dumplings at school with my classmates.',
      },
      why: {
        fr: 'On entend « 饺子 » (jiǎozi), les raviolis. « 包子 » (bāozi), le petit pain farci, n’a en commun que la fin, « 子 ».',
        en: '饺子 (jiǎozi) are dumplings. 包子 (bāozi), a steamed bun, has only the ending 子 in common with it.',
        zh: '他们中午吃的是“饺子”，不是“包子”，也不是“面条儿”。',
      },
    },
    {
      say: '我不会唱中文歌，我喜欢听。',
      picture: 'listen_music',
      others: ['sing', 'speak'],
      meaning: {
        fr: 'Je ne sais pas chanter de chansons chinoises ; j’aime les écouter.',
        en: 'I can’t sing Chinese songs; I like listening to them.',
      },
      why: {
        fr: '« 唱歌 » (chàng gē), chanter, il ne sait pas le faire (不会, bú huì) ; ce qu’il aime, c’est écouter : 听 (tīng).',
        en: 'To sing, 唱歌 (chàng gē), is what he can’t do (不会, bú huì); what he likes is to listen: 听 (tīng).',
        zh: '“不会”的是唱，“喜欢”的是听。',
      },
    },
    {
      say: '星期天我们坐火车去上海。',
      picture: 'train',
      others: ['plane', 'taxi'],
      meaning: {
        fr: 'Dimanche, nous allons à Shanghai en train.',
        en: 'On Sunday we’re taking the train to Shanghai.',
      },
      why: {
        fr: '« 火车 » (huǒchē), mot à mot « véhicule à feu », est le train. « 出租车 » (chūzūchē), le taxi, finit aussi par « 车 ».',
        en: '火车 (huǒchē), literally “fire vehicle”, is a train. 出租车 (chūzūchē), a taxi, also ends in 车.',
        zh: '他们坐的是“火车”。“出租车”也有“车”，可是不一样。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['你去超市买什么？', '家里没有鸡蛋了。'],
      picture: 'egg',
      meaning: {
        fr: 'Que vas-tu acheter au supermarché ? – Il n’y a plus d’œufs à la maison.',
        en: 'What are you going to buy at the supermarket? – We’re out of eggs at home.',
      },
      why: {
        fr: '« 没有鸡蛋了 » (méiyǒu jīdàn le) : il n’y a plus d’œufs, donc c’est ce qu’il faut acheter. « 没有……了 » veut dire « ne plus avoir ».',
        en: '没有鸡蛋了 (méiyǒu jīdàn le) says that there are no eggs left, so that is what to buy. 没有……了 means “no more”.',
        zh: '家里没有鸡蛋了，所以要去超市买鸡蛋。',
      },
    },
    {
      say: ['他是你哥哥吗？', '不是，是我男朋友。'],
      picture: 'couple',
      meaning: {
        fr: 'C’est ton grand frère ? – Non, c’est mon petit ami.',
        en: 'Is he your older brother? – No, he’s my boyfriend.',
      },
      why: {
        fr: '« 男朋友 » (nánpéngyou) est le petit ami. Sans « 男 » (nán), « masculin », « 朋友 » (péngyou) n’est qu’un ami.',
        en: '男朋友 (nánpéngyou) is a boyfriend. Without 男 (nán), “male”, 朋友 (péngyou) is just a friend.',
        zh: '他不是哥哥，是男朋友，所以图片上有一颗心。',
      },
    },
    {
      say: ['您想喝茶吗？', '谢谢，给我一杯水吧。'],
      picture: 'water',
      meaning: {
        fr: 'Voulez-vous du thé ? – Merci, donnez-moi plutôt un verre d’eau.',
        en: 'Would you like some tea? – Thank you, just a glass of water, please.',
      },
      why: {
        fr: 'On propose du thé, 茶 (chá), mais l’autre demande un verre d’eau : 一杯水 (yì bēi shuǐ). « 谢谢 » adoucit le refus.',
        en: 'Tea, 茶 (chá), is offered, but the other asks for a glass of water: 一杯水 (yì bēi shuǐ). 谢谢 softens the refusal.',
        zh: '“给我一杯水吧”就是不要茶，想喝水。',
      },
    },
    {
      say: ['那个人是谁？', '她是我们的中文老师。'],
      picture: 'teacher',
      meaning: {
        fr: 'Qui est cette personne ? – C’est notre professeure de chinois.',
        en: 'Who is that person? – She’s our Chinese teacher.',
      },
      why: {
        fr: '« 中文老师 » (Zhōngwén lǎoshī) : professeure de chinois. L’image la montre devant son tableau.',
        en: '中文老师 (Zhōngwén lǎoshī) is a teacher of Chinese. The picture shows her in front of her board.',
        zh: '“老师”在学校上课，图片上的人在黑板前边。',
      },
    },
    {
      say: ['雨还在下吗？', '不下了，现在天气非常好。'],
      picture: 'sun',
      meaning: {
        fr: 'Est-ce qu’il pleut encore ? – Non, c’est fini ; il fait très beau maintenant.',
        en: 'Is it still raining? – No, it has stopped. The weather is lovely now.',
      },
      why: {
        fr: '« 还 » (hái) demande s’il pleut encore. « 不下了 » (bú xià le), c’est fini : il fait maintenant très beau.',
        en: '还 (hái) asks whether it is still raining. 不下了 (bú xià le) says it has stopped, and now the weather is lovely.',
        zh: '“不下了”说的是以前下雨，现在没有雨了。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['我七月十号回国，九月一号再来中国。', '他什么时候回国？'],
      answer: '七月十号',
      wrong: ['九月一号', '七月一号'],
      meaning: {
        fr: 'Je rentre dans mon pays le 10 juillet et je reviens en Chine le 1er septembre. – Quand rentre-t-il dans son pays ?',
        en: 'I’m going back to my country on 10 July and coming back to China on 1 September. – When is he going back to his country?',
      },
      why: {
        fr: 'Une date commence par le mois (月, yuè) : 七月十号 (qī yuè shí hào), le 10 juillet. Le 1er septembre, il revient en Chine.',
        en: 'A date begins with the month (月, yuè): 七月十号 (qī yuè shí hào) is the 10th of July. On the 1st of September he comes back to China.',
        zh: '他七月十号回国，九月一号来中国，问的是回国的时间。',
      },
    },
    {
      say: ['您好，鸡蛋十块钱八个，牛奶在那边。您还买什么？', '他们在哪儿？'],
      answer: '超市',
      wrong: ['饭店', '公司'],
      meaning: {
        fr: 'Bonjour, les œufs sont à dix yuans les huit, et le lait est là-bas. Que voulez-vous acheter d’autre ? – Où sont-ils ?',
        en: 'Hello, eggs are ten yuan for eight, and the milk is over there. What else would you like to buy? – Where are they?',
      },
      why: {
        fr: '« 买 » (mǎi), c’est acheter. Des œufs et du lait s’achètent au supermarché, 超市 (chāoshì) ; au restaurant, 饭店, on les mange.',
        en: '买 (mǎi) is to buy. Eggs and milk are bought at a supermarket, 超市 (chāoshì); at a restaurant, 饭店, one eats them.',
        zh: '买鸡蛋和牛奶去超市，在饭店是吃，不是买鸡蛋。',
      },
    },
    {
      say: ['一本书二十块，我买了两本。', '两本书多少钱？'],
      answer: '四十块',
      wrong: ['二十块', '二十二块'],
      meaning: {
        fr: 'Un livre coûte vingt yuans ; j’en ai acheté deux. – Combien coûtent les deux livres ?',
        en: 'One book is twenty yuan; I bought two. – How much are the two books?',
      },
      why: {
        fr: 'Un livre coûte vingt yuans, « 二十块 » (èrshí kuài), et il en a acheté deux, « 两本 » (liǎng běn) : cela fait quarante.',
        en: 'One book costs twenty yuan, 二十块 (èrshí kuài), and he bought two, 两本 (liǎng běn), which makes forty.',
        zh: '一本二十块，两本就是四十块。',
      },
    },
    {
      say: ['这儿的菜很好吃，今天人太多了，我们去那家饭店吧。', '他们怎么不在这儿吃？'],
      answer: '人太多',
      wrong: ['菜不好吃', '菜太贵'],
      meaning: {
        fr: 'On mange très bien ici, mais il y a trop de monde aujourd’hui ; allons dans ce restaurant, là-bas. – Pourquoi ne mangent-ils pas ici ?',
        en: 'The food here is very good, but there are too many people today. Let’s go to that restaurant over there. – Why aren’t they eating here?',
      },
      why: {
        fr: 'Les plats sont bons, 很好吃 (hěn hǎochī), mais il y a trop de monde : 人太多 (rén tài duō). « 怎么 » devant « 不 » demande la raison.',
        en: 'The food is good, 很好吃 (hěn hǎochī), but there are too many people: 人太多 (rén tài duō). 怎么 before 不 asks for the reason.',
        zh: '菜好吃，可是人太多，所以他们不在这儿吃。',
      },
    },
    {
      say: ['小李，你的书在小王那儿，不在我这儿。', '书是谁的？'],
      answer: '小李的',
      wrong: ['小王的', '老师的'],
      meaning: {
        fr: 'Xiao Li, ton livre est chez Xiao Wang, pas chez moi. – À qui est le livre ?',
        en: 'Xiao Li, your book is with Xiao Wang, not with me. – Whose book is it?',
      },
      why: {
        fr: 'On parle à Xiao Li et on dit « 你的书 » (nǐ de shū), ton livre : il est à lui. « 在小王那儿 », chez Xiao Wang, dit seulement où il se trouve.',
        en: 'Somebody is talking to Xiao Li and says 你的书 (nǐ de shū), “your book”: it is his. 在小王那儿, “with Xiao Wang”, only says where it is.',
        zh: '“你的书”就是小李的书，书现在在小王那儿。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '火车',
      picture: 'taxi',
      fits: false,
      why: {
        fr: '« 火车 » (huǒchē) est un train. L’image montre un taxi : 出租车 (chūzūchē).',
        en: '火车 (huǒchē) is a train. The picture shows a taxi: 出租车 (chūzūchē).',
        zh: '火车很长，能坐很多人；图片上的车是出租车。',
      },
    },
    {
      read: '书店',
      picture: 'bookshop',
      fits: true,
      why: {
        fr: '« 书 » (shū), le livre, et « 店 » (diàn), la boutique, donnent « 书店 » (shūdiàn) : une librairie.',
        en: '书 (shū), book, and 店 (diàn), shop, make 书店 (shūdiàn), a bookshop.',
        zh: '卖书的商店就是“书店”。',
      },
    },
    {
      read: '杯子',
      picture: 'bun',
      fits: false,
      why: {
        fr: '« 杯子 » (bēizi) est une tasse ou un verre. L’image montre un petit pain farci : 包子 (bāozi).',
        en: '杯子 (bēizi) is a cup or a glass. The picture shows a steamed bun: 包子 (bāozi).',
        zh: '图片上是包子，可以吃；杯子是喝水用的。',
      },
    },
    {
      read: '牛奶',
      picture: 'milk',
      fits: true,
      why: {
        fr: '« 牛 » (niú), c’est la vache, et « 牛奶 » (niúnǎi) son lait.',
        en: '牛 (niú) is a cow, and 牛奶 (niúnǎi) is its milk.',
        zh: '牛奶是牛的奶，所以图片上有牛。',
      },
    },
    {
      read: '老师',
      picture: 'doctor',
      fits: false,
      why: {
        fr: '« 老师 » (lǎoshī) est un professeur. La blouse et le stéthoscope sont ceux d’un médecin : 医生 (yīshēng).',
        en: '老师 (lǎoshī) is a teacher. The white coat and the stethoscope belong to a doctor: 医生 (yīshēng).',
        zh: '老师在学校上课。图片上的人在医院工作，是医生。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '小李今天很不高兴，不想说话。',
      picture: 'sad',
      meaning: {
        fr: 'Xiao Li n’est pas content du tout aujourd’hui et n’a pas envie de parler.',
        en: 'Xiao Li is very unhappy today and doesn’t want to talk.',
      },
      why: {
        fr: '« 高兴 » (gāoxìng) veut dire « content » ; « 不高兴 » (bù gāoxìng), c’est le contraire.',
        en: '高兴 (gāoxìng) means “happy”; 不高兴 (bù gāoxìng) is the opposite.',
        zh: '“不高兴”就是心里难过，图片上的人哭了。',
      },
    },
    {
      read: '北京下雪了，外边非常漂亮。',
      picture: 'snow',
      meaning: {
        fr: 'Il neige à Pékin ; dehors, c’est magnifique.',
        en: 'It’s snowing in Beijing; it’s beautiful outside.',
      },
      why: {
        fr: '« 雪 » (xuě) est la neige, et « 下雪 » (xià xuě) veut dire « neiger ».',
        en: '雪 (xuě) is snow, and 下雪 (xià xuě) means “to snow”.',
        zh: '“下雪”就是天上有雪下来。',
      },
    },
    {
      read: '这个字怎么写？我想一下。',
      picture: 'think',
      meaning: {
        fr: 'Comment s’écrit ce caractère ? Je réfléchis un instant.',
        en: 'How do you write this character? Let me think.',
      },
      why: {
        fr: '« 想 » (xiǎng) veut dire ici « réfléchir ». « 一下 » (yíxià) après le verbe dit que cela ne prendra qu’un instant.',
        en: '想 (xiǎng) means “to think” here. 一下 (yíxià) after the verb says that it will take only a moment.',
        zh: '他不知道这个字怎么写，正在想。',
      },
    },
    {
      read: '这里的水果很便宜，我买了很多。',
      picture: 'fruit',
      meaning: {
        fr: 'Ici, les fruits sont très bon marché ; j’en ai acheté beaucoup.',
        en: 'The fruit here is very cheap; I bought a lot.',
      },
      why: {
        fr: '« 水果 » (shuǐguǒ) veut dire « fruits », et « 便宜 » (piányi) « bon marché ».',
        en: '水果 (shuǐguǒ) means “fruit”, and 便宜 (piányi) “cheap”.',
        zh: '葡萄、苹果和香蕉都是水果。',
      },
    },
    {
      read: '我朋友坐飞机来北京看我。',
      picture: 'take_plane',
      meaning: {
        fr: 'Mon ami vient me voir à Pékin en avion.',
        en: 'My friend is flying to Beijing to see me.',
      },
      why: {
        fr: '« 坐飞机 » (zuò fēijī) : prendre l’avion. Le moyen de transport se dit avant le déplacement : « 坐飞机来 ».',
        en: '坐飞机 (zuò fēijī) is to take a plane. How one travels is said before the verb of coming or going: 坐飞机来.',
        zh: '他朋友坐飞机来，图片上有飞机和行李。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你会不会说中文？',
      answer: '一点儿，我还在学呢。',
      meaning: {
        fr: 'Sais-tu parler chinois ? – Un peu, j’apprends encore.',
        en: 'Can you speak Chinese? – A little. I’m still learning.',
      },
      why: {
        fr: '« 会不会 » (huì bu huì) demande si l’on sait faire quelque chose. « 一点儿 » (yìdiǎnr), un peu, suffit pour répondre.',
        en: '会不会 (huì bu huì) asks whether one can do something. 一点儿 (yìdiǎnr), “a little”, is enough of an answer.',
        zh: '“会不会”问能不能做一件事。“一点儿”就是会说一点儿中文。',
      },
    },
    {
      read: '我的手机在哪儿？',
      answer: '在椅子下边。',
      meaning: {
        fr: 'Où est mon téléphone ? – Sous la chaise.',
        en: 'Where is my phone? – Under the chair.',
      },
      why: {
        fr: '« 在哪儿 » (zài nǎr) demande un lieu ; « 椅子下边 » (yǐzi xiàbian) veut dire « sous la chaise ».',
        en: '在哪儿 (zài nǎr) asks where something is; 椅子下边 (yǐzi xiàbian) means “under the chair”.',
        zh: '“在哪儿”问地方，“椅子下边”是地方。',
      },
    },
    {
      read: '你有几个中国朋友？',
      answer: '五个，都是我同学。',
      meaning: {
        fr: 'Combien d’amis chinois as-tu ? – Cinq, ce sont tous mes camarades de classe.',
        en: 'How many Chinese friends do you have? – Five. They’re all my classmates.',
      },
      why: {
        fr: '« 几个 » (jǐ ge) demande un nombre, plutôt petit. Pour un grand nombre, on dirait « 多少 » (duōshao).',
        en: '几个 (jǐ ge) asks for a number, usually a small one. For a large one, people say 多少 (duōshao).',
        zh: '“几个”问数字，回答“五个”。',
      },
    },
    {
      read: '明天你能来我家吃饭吗？',
      answer: '对不起，我有课。',
      meaning: {
        fr: 'Peux-tu venir manger chez moi demain ? – Désolé, j’ai cours.',
        en: 'Can you come to my place for a meal tomorrow? – Sorry, I have class.',
      },
      why: {
        fr: 'C’est une invitation. On la décline poliment avec « 对不起 » (duìbuqǐ), « désolé », et une raison : « j’ai cours ».',
        en: 'This is an invitation. One declines it politely with 对不起 (duìbuqǐ), “sorry”, and a reason: “I have class”.',
        zh: '朋友请他吃饭，他有课，不能去，所以说“对不起”。',
      },
    },
    {
      read: '喂，王明在家吗？',
      answer: '他不在，去找朋友了。',
      meaning: {
        fr: 'Allô, est-ce que Wang Ming est là ? – Non, il est parti voir un ami.',
        en: 'Hello, is Wang Ming at home? – No, he’s gone to see a friend.',
      },
      why: {
        fr: 'Au téléphone, « 喂 » (wèi) veut dire « allô ». « 在 » (zài) suffit pour « être là » : « 他不在 », « il n’est pas là ».',
        en: 'On the phone, 喂 (wèi) is “hello”. 在 (zài) alone can mean “to be in”: 他不在, “he isn’t in”.',
        zh: '打电话找王明，可是他去找朋友了，不在家。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '王女士，请____，李医生现在有点儿忙。',
      answer: '坐',
      meaning: {
        fr: 'Madame Wang, asseyez-vous ; le docteur Li est un peu occupé en ce moment.',
        en: 'Ms Wang, please sit down. Dr Li is a little busy just now.',
      },
      why: {
        fr: '« 请坐 » (qǐng zuò), « asseyez-vous, je vous prie » : « 请 » devant un verbe invite poliment à faire quelque chose.',
        en: '请坐 (qǐng zuò) is “please have a seat”: 请 before a verb politely invites somebody to do something.',
        zh: '请客人坐下，我们说“请坐”。',
      },
    },
    {
      read: '今天是我在中国的____三天。',
      answer: '第',
      meaning: {
        fr: 'C’est aujourd’hui mon troisième jour en Chine.',
        en: 'Today is my third day in China.',
      },
      why: {
        fr: '« 第 » (dì) placé devant un nombre donne un rang : « 三天 », trois jours, mais « 第三天 » (dì sān tiān), le troisième jour.',
        en: '第 (dì) before a number gives a place in a series: 三天 is three days, but 第三天 (dì sān tiān) the third day.',
        zh: '“第”放在数字前边，说的是顺序：第一天、第二天、第三天。',
      },
    },
    {
      read: '他们四个人____是我的同学。',
      answer: '都',
      meaning: {
        fr: 'Ils sont tous les quatre mes camarades de classe.',
        en: 'All four of them are my classmates.',
      },
      why: {
        fr: '« 都 » (dōu), « tous », se place après les personnes dont on parle et devant le verbe.',
        en: '都 (dōu), “all”, stands after the people one is talking about and before the verb.',
        zh: '四个人全是我的同学，所以用“都”。',
      },
    },
    {
      read: '爸爸____了我一千块钱。',
      answer: '给',
      meaning: { fr: 'Papa m’a donné mille yuans.', en: 'Dad gave me a thousand yuan.' },
      why: {
        fr: '« 给 » (gěi) veut dire « donner ». On nomme d’abord la personne, puis la chose : « 给我一千块钱 », « me donner mille yuans ».',
        en: '给 (gěi) means “to give”. The person is named first, then the thing: 给我一千块钱, “give me a thousand yuan”.',
        zh: '“给”后边先说人，再说东西：给我一千块钱。',
      },
    },
    {
      read: '我妹妹今年十九____，是大学生。',
      answer: '岁',
      meaning: {
        fr: 'Ma petite sœur a dix-neuf ans et elle est étudiante.',
        en: 'My younger sister is nineteen and is a university student.',
      },
      why: {
        fr: 'Un âge se dit sans verbe : « 今年十九岁 » (jīnnián shíjiǔ suì), « avoir dix-neuf ans cette année ».',
        en: 'An age is given without a verb: 今年十九岁 (jīnnián shíjiǔ suì), “is nineteen this year”.',
        zh: '说年龄用“岁”：今年十九岁。',
      },
    },
  ],
} satisfies Hsk1Paper;
