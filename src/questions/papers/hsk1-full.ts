/*
 * Holds a practice paper about family and everyday life as static data, from short listening
 * prompts to gap-fill sentences. Picture items name their image by a string key, and text items
 * carry the correct wording in `answer`. Only the single-sentence picture choice and the spoken
 * multiple choice list their own wrong options, two per item, in `others` and `wrong`. The
 * remaining choice and matching items give just the right solution, and some of their explanations
 * argue by comparison with neighbouring items, so a section is best edited as a whole.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Several explanations hold only while their neighbours stay as they are. The reply 他们都在上海 is
 * called the only one naming a place, and 我弟弟和他同学 the only one naming people, so a new reply with
 * a place or a person would make them false. The dog is likewise the only picture in its section
 * that can play with children. Distractors are tied to the wording too: 十五 (15) is the cheaper cup
 * beside 二十 (20), and 五十 (50) reverses its two characters. For the children, one older brother
 * plus the speaker makes two, which is why 一个 is a tempting wrong option.
 */
export default {
  theme: { fr: 'En famille', en: 'With the family', zh: '一家人' },
  audio_true_false_with_image: [
    {
      say: '看电视',
      picture: 'watch_television',
      fits: true,
      meaning: { fr: 'regarder la télévision', en: 'to watch television' },
      why: {
        fr: '« 看 » (kàn), c’est regarder, et « 电视 » (diànshì), la télévision : c’est bien ce que fait l’homme de l’image.',
        en: '看 (kàn) is “to watch” and 电视 (diànshì) is “television”: just what the man in the picture is doing.',
        zh: '“看”的后边是“电视”，图片上的人正在看电视。',
      },
    },
    {
      say: '两只猫',
      picture: 'cat_and_dog',
      fits: false,
      meaning: { fr: 'deux chats', en: 'two cats' },
      why: {
        fr: '« 两只猫 » (liǎng zhī māo), ce sont deux chats. L’image montre un chat et un chien : 一只猫和一只狗 (yì zhī māo hé yì zhī gǒu).',
        en: '两只猫 (liǎng zhī māo) means “two cats”. The picture shows a cat and a dog: 一只猫和一只狗 (yì zhī māo hé yì zhī gǒu).',
        zh: '图片上是一只猫和一只狗，不是两只猫。',
      },
    },
    {
      say: '坐火车',
      picture: 'take_train',
      fits: true,
      meaning: { fr: 'prendre le train', en: 'to take the train' },
      why: {
        fr: '« 坐 » (zuò) veut dire « s’asseoir » et, devant un moyen de transport, « prendre » : 坐火车 (zuò huǒchē), prendre le train.',
        en: '坐 (zuò) means “to sit” and, before a vehicle, “to go by”: 坐火车 (zuò huǒchē) is to take the train.',
        zh: '图片上的人带着行李，要坐火车。坐飞机、坐出租车也用“坐”。',
      },
    },
    {
      say: '爸爸和女儿',
      picture: 'father_and_daughter',
      fits: true,
      meaning: { fr: 'un père et sa fille', en: 'a father and his daughter' },
      why: {
        fr: '« 女儿 » (nǚ’ér), c’est la fille de quelqu’un ; son fils se dirait « 儿子 » (érzi). L’image montre bien un père et sa fille.',
        en: '女儿 (nǚ’ér) is somebody’s daughter; a son would be 儿子 (érzi). The picture does show a father and his daughter.',
        zh: '女孩子是“女儿”，男孩子是“儿子”。图片上是爸爸和女儿。',
      },
    },
    {
      say: '太热了',
      picture: 'cold',
      fits: false,
      meaning: { fr: 'trop chaud', en: 'too hot' },
      why: {
        fr: '« 太热了 » (tài rè le) veut dire « il fait trop chaud ». Sur l’image, c’est le contraire : il fait froid, 冷 (lěng).',
        en: '太热了 (tài rè le) means “it’s too hot”. The picture shows the opposite: it is cold, 冷 (lěng).',
        zh: '图片上有雪，天气很冷。“热”和“冷”的意思相反。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '我妹妹早饭想吃包子。',
      picture: 'bun',
      others: ['bread', 'dumplings'],
      meaning: {
        fr: 'Au petit-déjeuner, ma petite sœur voudrait des petits pains farcis.',
        en: 'My younger sister would like steamed buns for breakfast.',
      },
      why: {
        fr: '« 包子 » (bāozi) est un petit pain farci, cuit à la vapeur. Il partage « 包 » avec le pain, 面包 (miànbāo), et « 子 » avec les raviolis, 饺子 (jiǎozi).',
        en: '包子 (bāozi) is a steamed bun with a filling. It shares 包 with bread, 面包 (miànbāo), and 子 with dumplings, 饺子 (jiǎozi).',
        zh: '“包子”和“面包”都有“包”，和“饺子”都有“子”，两个字都要听清楚。',
      },
    },
    {
      say: '你看，这是我哥哥的新电脑。',
      picture: 'computer',
      others: ['television', 'telephone'],
      meaning: {
        fr: 'Regarde, c’est le nouvel ordinateur de mon grand frère.',
        en: 'Look, this is my older brother’s new computer.',
      },
      why: {
        fr: '« 电 » (diàn), l’électricité, commence les trois mots ; la suite décide : 电脑 (diànnǎo), l’ordinateur, 电视 (diànshì), la télévision, 电话 (diànhuà), le téléphone.',
        en: 'All three words begin with 电 (diàn), “electric”, so the second syllable decides: 电脑 (diànnǎo) computer, 电视 (diànshì) television, 电话 (diànhuà) telephone.',
        zh: '“电脑”“电视”“电话”的第一个字都是“电”，要听第二个字。',
      },
    },
    {
      say: '李女士是医生，她今天很忙。',
      picture: 'doctor',
      others: ['teacher', 'use_computer'],
      meaning: {
        fr: 'Madame Li est médecin ; elle est très occupée aujourd’hui.',
        en: 'Ms Li is a doctor; she’s very busy today.',
      },
      why: {
        fr: 'Madame Li est médecin : 医生 (yīshēng). Une professeure serait « 老师 » (lǎoshī).',
        en: 'Ms Li is a doctor: 医生 (yīshēng). A teacher would be 老师 (lǎoshī).',
        zh: '李女士是“医生”，在医院给人看病。',
      },
    },
    {
      say: '小学生早上八点上课。',
      picture: 'eight_oclock',
      others: ['three_oclock', 'ten_oclock'],
      meaning: {
        fr: 'Les écoliers ont cours à huit heures du matin.',
        en: 'Primary school pupils have class at eight in the morning.',
      },
      why: {
        fr: '« 八点 » (bā diǎn), c’est huit heures : le nombre, puis « 点 ». Le moment de la journée, 早上 (zǎoshang), se place avant.',
        en: '八点 (bā diǎn) is eight o’clock: the number, then 点. The part of the day, 早上 (zǎoshang), comes before it.',
        zh: '“八点”是钟上的8。中文先说“早上”，再说几点。',
      },
    },
    {
      say: '你听，她在唱歌呢，真好听！',
      picture: 'sing',
      others: ['listen_music', 'dance'],
      meaning: { fr: 'Écoute, elle chante. Que c’est beau !', en: 'Listen, she’s singing. How lovely!' },
      why: {
        fr: '« 唱歌 » (chàng gē), c’est chanter. On entend aussi « 听 » (tīng), mais « 你听 » invite à écouter : elle, elle chante.',
        en: '唱歌 (chàng gē) is “to sing”. 听 (tīng), “to listen”, is there too, but 你听 only means “listen”: she is the one singing.',
        zh: '“你听”是请别人听，她在做的事是“唱歌”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['你儿子会说话了吗？', '还不会呢，他今年一岁。'],
      picture: 'baby',
      meaning: {
        fr: 'Ton fils sait-il parler maintenant ? – Pas encore, il a un an.',
        en: 'Can your son talk yet? – Not yet, he’s one.',
      },
      why: {
        fr: 'L’enfant ne sait pas encore parler, 还不会 (hái bú huì), et il a un an, 一岁 (yí suì) : c’est un bébé.',
        en: 'The child can’t talk yet, 还不会 (hái bú huì), and is one year old, 一岁 (yí suì): a baby.',
        zh: '他今年一岁，还不会说话，是很小的孩子。',
      },
    },
    {
      say: ['喂，你在做什么呢？', '我在做晚饭，你也来吃吧！'],
      picture: 'cook',
      meaning: {
        fr: 'Allô, qu’est-ce que tu fais ? – Je prépare le dîner, viens manger aussi !',
        en: 'Hello, what are you doing? – I’m making dinner. Come and have some too!',
      },
      why: {
        fr: '« 在 » devant un verbe dit que l’action est en cours : 在做晚饭 (zài zuò wǎnfàn), en train de préparer le dîner.',
        en: '在 before a verb says that something is going on: 在做晚饭 (zài zuò wǎnfàn), “making dinner”.',
        zh: '“在做晚饭”说的是现在正在做的事。',
      },
    },
    {
      say: ['你今天怎么没来上课？', '我生病了，在家休息呢。'],
      picture: 'ill',
      meaning: {
        fr: 'Pourquoi n’es-tu pas venu en cours aujourd’hui ? – Je suis malade, je me repose à la maison.',
        en: 'Why didn’t you come to class today? – I’m ill; I’m resting at home.',
      },
      why: {
        fr: '« 怎么没来 » demande pourquoi on n’est pas venu ; la raison est « 生病了 » (shēngbìng le), tombé malade.',
        en: '怎么没来 asks why somebody didn’t come, and the reason is 生病了 (shēngbìng le), “fell ill”.',
        zh: '“怎么没来”就是为什么没来。他没来，是因为生病了。',
      },
    },
    {
      say: ['我们坐出租车去电影院，好吗？', '好，外边在下雨。'],
      picture: 'taxi',
      meaning: {
        fr: 'On va au cinéma en taxi, d’accord ? – D’accord, il pleut dehors.',
        en: 'Shall we take a taxi to the cinema? – Yes, it’s raining outside.',
      },
      why: {
        fr: '« ……，好吗？ » (hǎo ma) propose quelque chose, ici de prendre un taxi : 出租车 (chūzūchē). « 好 » l’accepte.',
        en: '……，好吗？ (hǎo ma) suggests something, here to take a taxi: 出租车 (chūzūchē). 好 agrees to it.',
        zh: '“……，好吗？”是问别人行不行。他们要坐出租车去。',
      },
    },
    {
      say: ['请问，苹果怎么卖？', '十块钱四个，很好吃！'],
      picture: 'apple',
      meaning: {
        fr: 'Excusez-moi, combien coûtent les pommes ? – Dix yuans les quatre, elles sont très bonnes !',
        en: 'Excuse me, how much are the apples? – Four for ten yuan. They’re delicious!',
      },
      why: {
        fr: 'Au marché, « 怎么卖 » (zěnme mài) demande le prix ; ici, celui des pommes, 苹果 (píngguǒ).',
        en: 'At a market 怎么卖 (zěnme mài) asks for the price, here that of apples, 苹果 (píngguǒ).',
        zh: '“怎么卖”就是问多少钱，这个人想买苹果。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['我有一个哥哥，没有姐姐，也没有弟弟妹妹。', '他家有几个孩子？'],
      answer: '两个',
      wrong: ['一个', '四个'],
      meaning: {
        fr: 'J’ai un grand frère, mais ni grande sœur, ni petit frère, ni petite sœur. – Combien d’enfants y a-t-il dans sa famille ?',
        en: 'I have one older brother, no older sister, and no younger brother or sister either. – How many children are there in his family?',
      },
      why: {
        fr: 'Un grand frère, 一个哥哥 (yí ge gēge), et celui qui parle : cela fait deux enfants, 两个 (liǎng ge). « 没有 » (méiyǒu) écarte tous les autres.',
        en: 'One older brother, 一个哥哥 (yí ge gēge), and the speaker make two children, 两个 (liǎng ge). 没有 (méiyǒu) rules out all the others.',
        zh: '他有一个哥哥，还有他自己，所以他家有两个孩子。',
      },
    },
    {
      say: ['外边太冷了，孩子们都在房间里玩呢。', '孩子们怎么不去外边玩？'],
      answer: '天气太冷',
      wrong: ['下雨了', '他们有课'],
      meaning: {
        fr: 'Il fait trop froid dehors ; les enfants jouent tous à l’intérieur. – Pourquoi les enfants ne vont-ils pas jouer dehors ?',
        en: 'It’s too cold outside, so the children are all playing indoors. – Why aren’t the children going out to play?',
      },
      why: {
        fr: 'Dehors, 外边 (wàibian), il fait trop froid : 太冷了 (tài lěng le). « 怎么 » devant « 不 » demande la raison.',
        en: 'Outside, 外边 (wàibian), it is too cold: 太冷了 (tài lěng le). 怎么 before 不 asks for the reason.',
        zh: '外边太冷，所以孩子们在房间里玩。',
      },
    },
    {
      say: ['这个杯子二十块，那个十五块，我要便宜的那个。', '他想买哪个杯子？'],
      answer: '十五块的',
      wrong: ['二十块的', '五十块的'],
      meaning: {
        fr: 'Cette tasse-ci coûte vingt yuans, celle-là quinze ; je prends la moins chère. – Quelle tasse veut-il acheter ?',
        en: 'This cup is twenty yuan and that one is fifteen; I’ll take the cheap one. – Which cup does he want to buy?',
      },
      why: {
        fr: '« 便宜 » (piányi) veut dire « bon marché » : il prend la tasse à quinze yuans, 十五 (shíwǔ). Cinquante se dit dans l’autre ordre, 五十 (wǔshí).',
        en: '便宜 (piányi) means “cheap”, so he takes the cup for fifteen yuan, 十五 (shíwǔ). Fifty is the other way round, 五十 (wǔshí).',
        zh: '十五块比二十块便宜，所以他要十五块的杯子。',
      },
    },
    {
      say: ['我朋友是英国人，他去年来中国学习中文。', '他朋友是哪国人？'],
      answer: '英国人',
      wrong: ['中国人', '美国人'],
      meaning: {
        fr: 'Mon ami est britannique ; il est venu en Chine l’an dernier pour apprendre le chinois. – Quelle est la nationalité de son ami ?',
        en: 'My friend is British; he came to China last year to study Chinese. – What nationality is his friend?',
      },
      why: {
        fr: '« 哪国人 » (nǎ guó rén) demande la nationalité : il est britannique, 英国人 (Yīngguó rén). La Chine, 中国, est le pays où il étudie.',
        en: '哪国人 (nǎ guó rén) asks for the nationality: he is British, 英国人 (Yīngguó rén). China, 中国, is where he is studying.',
        zh: '他是英国人，中国是他学习的地方。',
      },
    },
    {
      say: ['你的病没事，回家多喝水，星期五再来看一下。', '他在哪儿工作？'],
      answer: '医院',
      wrong: ['学校', '公司'],
      meaning: {
        fr: 'Votre maladie n’est pas grave ; rentrez chez vous, buvez beaucoup d’eau et revenez me voir vendredi. – Où travaille-t-il ?',
        en: 'Your illness is nothing serious. Go home, drink plenty of water and come back on Friday so that I can have another look. – Where does he work?',
      },
      why: {
        fr: '« 你的病 » (nǐ de bìng), « votre maladie », et le conseil de boire de l’eau viennent d’un médecin : il travaille à l’hôpital, 医院 (yīyuàn).',
        en: '你的病 (nǐ de bìng), “your illness”, and the advice to drink water come from a doctor, who works at a hospital, 医院 (yīyuàn).',
        zh: '他说“你的病没事”，所以他是医生，在医院工作。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '鸡蛋',
      picture: 'egg',
      fits: true,
      why: {
        fr: '« 蛋 » (dàn), c’est l’œuf, et « 鸡 » (jī), la poule : 鸡蛋 (jīdàn) est un œuf de poule.',
        en: '蛋 (dàn) is “egg” and 鸡 (jī) “hen”: 鸡蛋 (jīdàn) is a hen’s egg.',
        zh: '这是鸡的蛋，所以叫“鸡蛋”。',
      },
    },
    {
      read: '椅子',
      picture: 'table',
      fits: false,
      why: {
        fr: '« 椅子 » (yǐzi), c’est la chaise. L’image montre une table : 桌子 (zhuōzi).',
        en: '椅子 (yǐzi) is a chair. The picture shows a table: 桌子 (zhuōzi).',
        zh: '图片上是桌子。椅子是坐的，桌子不是。',
      },
    },
    {
      read: '手机',
      picture: 'phone',
      fits: true,
      why: {
        fr: '« 手 » (shǒu), c’est la main, et « 机 » (jī), la machine : 手机 (shǒujī) est le téléphone portable.',
        en: '手 (shǒu) is “hand” and 机 (jī) “machine”: 手机 (shǒujī) is a mobile phone.',
        zh: '图片上是手机，可以打电话，也可以上网。',
      },
    },
    {
      read: '买东西',
      picture: 'shopping',
      fits: true,
      why: {
        fr: '« 东西 » (dōngxi), ce sont des choses ; « 买东西 » (mǎi dōngxi), acheter des choses, veut dire « faire des courses ».',
        en: '东西 (dōngxi) means “things”, and 买东西 (mǎi dōngxi), buying things, is how one says “to go shopping”.',
        zh: '图片上的人买了东西，有两个购物袋。',
      },
    },
    {
      read: '水果',
      picture: 'vegetables',
      fits: false,
      why: {
        fr: '« 水果 » (shuǐguǒ), ce sont des fruits. L’image montre des légumes : 菜 (cài), un mot qui désigne aussi les plats d’un repas.',
        en: '水果 (shuǐguǒ) is fruit. The picture shows vegetables: 菜 (cài), a word that is also used for the dishes of a meal.',
        zh: '图片上是菜，不是水果。苹果是水果。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '我弟弟正在学写汉字。',
      picture: 'write',
      meaning: {
        fr: 'Mon petit frère est en train d’apprendre à écrire les caractères chinois.',
        en: 'My younger brother is learning to write Chinese characters.',
      },
      why: {
        fr: '« 写汉字 » (xiě Hànzì), c’est écrire des caractères chinois ; « 正在 » dit qu’il est en train d’apprendre.',
        en: '写汉字 (xiě Hànzì) is “to write Chinese characters”; 正在 says that he is learning it right now.',
        zh: '“写汉字”要用手和笔。',
      },
    },
    {
      read: '这是我们的新家，有四个房间。',
      picture: 'house',
      meaning: {
        fr: 'Voici notre nouvelle maison ; elle a quatre pièces.',
        en: 'This is our new home; it has four rooms.',
      },
      why: {
        fr: '« 家 » (jiā) veut dire « famille » ou « maison ». Ici, c’est la maison : elle a quatre pièces, 四个房间 (sì ge fángjiān).',
        en: '家 (jiā) means “family” or “home”. Here it is the home: it has four rooms, 四个房间 (sì ge fángjiān).',
        zh: '这里的“家”是住的地方，里边有房间。',
      },
    },
    {
      read: '你看，它在外边和小朋友们玩呢。',
      picture: 'dog',
      meaning: {
        fr: 'Regarde, il joue dehors avec les enfants.',
        en: 'Look, it’s outside playing with the children.',
      },
      why: {
        fr: '« 它 » (tā) désigne un animal ou une chose, jamais une personne ; le seul qui puisse jouer avec des enfants, c’est le chien.',
        en: '它 (tā) is an animal or a thing, never a person, and the only one here that can play with children is the dog.',
        zh: '说动物用“它”，不用“他”。和小朋友们玩的是狗。',
      },
    },
    {
      read: '老师，我能问一个问题吗？',
      picture: 'ask',
      meaning: { fr: 'Professeur, puis-je poser une question ?', en: 'Teacher, may I ask a question?' },
      why: {
        fr: '« 问题 » (wèntí), c’est une question, et « 问 » (wèn), la poser. En classe, on lève la main pour cela.',
        en: '问题 (wèntí) is a question and 问 (wèn) is to ask it. In class one raises a hand to do so.',
        zh: '上课的时候想问问题，先要举手。',
      },
    },
    {
      read: '这是中国茶，您喝一点儿吧。',
      picture: 'tea',
      meaning: { fr: 'C’est du thé chinois, buvez-en un peu.', en: 'This is Chinese tea. Do have some.' },
      why: {
        fr: '« 茶 » (chá), c’est le thé. « 一点儿 » (yìdiǎnr), un peu, et « 吧 » rendent l’invitation aimable.',
        en: '茶 (chá) is tea. 一点儿 (yìdiǎnr), “a little”, and 吧 make it a friendly invitation.',
        zh: '他请别人喝“茶”。“吧”让话听起来更客气。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '对不起，我没听见您的名字。',
      answer: '没关系，我叫李月。',
      meaning: {
        fr: 'Pardon, je n’ai pas entendu votre nom. – Ce n’est rien, je m’appelle Li Yue.',
        en: 'Sorry, I didn’t hear your name. – Never mind, I’m Li Yue.',
      },
      why: {
        fr: 'À « 对不起 » (duìbuqǐ), pardon, on répond « 没关系 » (méi guānxi), ce n’est rien. Puis vient le nom, avec « 叫 » (jiào).',
        en: 'The reply to 对不起 (duìbuqǐ), “sorry”, is 没关系 (méi guānxi), “it doesn’t matter”. Then comes the name, with 叫 (jiào).',
        zh: '别人说“对不起”，我们回答“没关系”。',
      },
    },
    {
      read: '谁在房间里说话？',
      answer: '我弟弟和他同学。',
      meaning: {
        fr: 'Qui parle dans la pièce ? – Mon petit frère et son camarade de classe.',
        en: 'Who is talking in the room? – My younger brother and his classmate.',
      },
      why: {
        fr: '« 谁 » (shéi) demande qui ; seule cette réponse nomme des personnes : le petit frère et son camarade, 同学 (tóngxué).',
        en: '谁 (shéi) asks who, and only this reply names people: a younger brother and his classmate, 同学 (tóngxué).',
        zh: '“谁”问人，“弟弟”和“同学”都是人。',
      },
    },
    {
      read: '你的家人住在哪儿？',
      answer: '他们都在上海。',
      meaning: {
        fr: 'Où habite ta famille ? – Ils sont tous à Shanghai.',
        en: 'Where does your family live? – They’re all in Shanghai.',
      },
      why: {
        fr: '« 住在哪儿 » (zhù zài nǎr) demande où l’on habite, et seule cette réponse nomme un lieu : 上海 (Shànghǎi), Shanghai.',
        en: '住在哪儿 (zhù zài nǎr) asks where someone lives, and only this reply names a place: 上海 (Shànghǎi), Shanghai.',
        zh: '“哪儿”问地方，“上海”是一个地方。',
      },
    },
    {
      read: '你妈妈什么时候下班？',
      answer: '晚上六点半。',
      meaning: {
        fr: 'Quand ta mère finit-elle le travail ? – À six heures et demie du soir.',
        en: 'When does your mother finish work? – At half past six in the evening.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand ; « 六点半 » (liù diǎn bàn), c’est six heures et demie.',
        en: '什么时候 (shénme shíhou) asks when; 六点半 (liù diǎn bàn) is half past six.',
        zh: '“什么时候”问时间，“晚上六点半”是时间。',
      },
    },
    {
      read: '你觉得这个电影怎么样？',
      answer: '非常好看。',
      meaning: {
        fr: 'Que penses-tu de ce film ? – Il est très bien.',
        en: 'What do you think of this film? – It’s very good.',
      },
      why: {
        fr: '« 怎么样 » (zěnmeyàng) demande un avis. « 好看 » (hǎokàn) se dit d’un film qui plaît, comme d’une personne ou d’un vêtement.',
        en: '怎么样 (zěnmeyàng) asks for an opinion. 好看 (hǎokàn) is said of a film one enjoys, and of good-looking people and clothes.',
        zh: '“怎么样”问别人的看法，电影可以说“好看”。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '老师，这个字____读？',
      answer: '怎么',
      meaning: {
        fr: 'Professeur, comment se lit ce caractère ?',
        en: 'Teacher, how do you read this character?',
      },
      why: {
        fr: '« 怎么 » (zěnme) devant un verbe demande comment faire : 怎么读 (zěnme dú), comment cela se lit.',
        en: '怎么 (zěnme) before a verb asks how to do it: 怎么读 (zěnme dú), “how is it read?”',
        zh: '“怎么”加动词，问的是做的方法。',
      },
    },
    {
      read: '你____他叫什么名字吗？',
      answer: '知道',
      meaning: { fr: 'Sais-tu comment il s’appelle ?', en: 'Do you know what his name is?' },
      why: {
        fr: '« 知道 » (zhīdào), c’est savoir. En chinois, la question « 他叫什么名字 » se place telle quelle après ce verbe.',
        en: '知道 (zhīdào) is “to know”. In Chinese the question 他叫什么名字 follows it without any change.',
        zh: '“知道”后边可以有一个问题：他叫什么名字。',
      },
    },
    {
      read: '她今天____了一件漂亮的衣服。',
      answer: '穿',
      meaning: {
        fr: 'Elle porte un beau vêtement aujourd’hui.',
        en: 'She’s wearing something beautiful today.',
      },
      why: {
        fr: 'Les vêtements (衣服), on les porte : « 穿 » (chuān). « 了 » suit directement le verbe.',
        en: 'Clothes (衣服) are worn: 穿 (chuān). 了 comes straight after the verb.',
        zh: '衣服是“穿”的，“了”在动词的后边。',
      },
    },
    {
      read: '这个面包八____钱。',
      answer: '块',
      meaning: { fr: 'Ce pain coûte huit yuans.', en: 'This bread costs eight yuan.' },
      why: {
        fr: 'Un prix se dit avec le nombre, « 块 » (kuài), le yuan, et « 钱 » (qián), l’argent, que l’on peut omettre.',
        en: 'A price is the number, then 块 (kuài), “yuan”, then 钱 (qián), “money”, which can be left out.',
        zh: '说多少钱，数字后边用“块”。',
      },
    },
    {
      read: '我现在没有时间，你晚上____来吧。',
      answer: '再',
      meaning: {
        fr: 'Je n’ai pas le temps maintenant, reviens ce soir.',
        en: 'I don’t have time now; come back this evening.',
      },
      why: {
        fr: '« 再 » (zài) remet l’action à plus tard : pas maintenant, mais ce soir. Il se prononce comme « 在 », être quelque part, mais s’écrit autrement.',
        en: '再 (zài) puts something off until later: not now, but this evening. It sounds just like 在, “to be at”, but is written differently.',
        zh: '现在没有时间，晚上来，用“再”。它和“在”读音一样，意思不一样。',
      },
    },
  ],
} satisfies Hsk1Paper;
