import type { Hsk1Paper } from '../paper-format';

export default {
  audio_true_false_with_image: [
    {
      say: '回家',
      picture: 'go_home',
      fits: true,
      why: {
        fr: '« 回 » (huí) veut dire « retourner » et « 家 » (jiā) « chez soi ». L’homme de l’image marche vers sa maison.',
        en: '回 (huí) means “to go back” and 家 (jiā) “home”. The man in the picture is walking to his house.',
        zh: '图片上的人正在回家。',
      },
    },
    {
      say: '王女士',
      picture: 'man',
      fits: false,
      why: {
        fr: '« 女士 » (nǚshì) veut dire « madame ». Cet homme serait « 王先生 » (Wáng xiānsheng) ; le titre suit toujours le nom.',
        en: '女士 (nǚshì) is “Ms”. This man would be 王先生 (Wáng xiānsheng); the title always follows the name.',
        zh: '“女士”是女的，图片上的人是男的，要叫“先生”。',
      },
    },
    {
      say: '电影院',
      picture: 'hospital',
      fits: false,
      why: {
        fr: '« 电影院 » (diànyǐngyuàn) est un cinéma. L’image montre un hôpital, 医院 (yīyuàn), qui finit par la même syllabe.',
        en: '电影院 (diànyǐngyuàn) is a cinema. The picture shows a hospital, 医院 (yīyuàn), which ends in the same syllable.',
        zh: '图片上是医院。“电影院”和“医院”只有最后一个字一样。',
      },
    },
    {
      say: '三个苹果',
      picture: 'three_apples',
      fits: true,
      why: {
        fr: 'Entre le nombre et le nom se place un classificateur, le plus souvent « 个 » (ge) : « 三个苹果 » (sān ge píngguǒ).',
        en: 'A measure word stands between the number and the noun, most often 个 (ge): 三个苹果 (sān ge píngguǒ).',
        zh: '图片上有三个苹果。',
      },
    },
    {
      say: '买衣服',
      picture: 'buy_fruit',
      fits: false,
      why: {
        fr: '« 买 » (mǎi), acheter, convient, mais « 衣服 » (yīfu) veut dire « vêtements » ; ici, on achète des fruits, 水果 (shuǐguǒ).',
        en: '买 (mǎi), to buy, fits, but 衣服 (yīfu) means “clothes”, and here somebody is buying fruit, 水果 (shuǐguǒ).',
        zh: '图片上的人在买水果，不是买衣服。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '我女儿是老师，在小学工作。',
      picture: 'teacher',
      others: ['doctor', 'use_computer'],
      why: {
        fr: '« 老师 » (lǎoshī) : professeure. « 小学 » (xiǎoxué), l’école primaire, le confirme.',
        en: '老师 (lǎoshī) is a teacher, and 小学 (xiǎoxué), a primary school, confirms it.',
        zh: '她在小学工作，是老师。',
      },
    },
    {
      say: '我先生早上喝牛奶，不喝茶。',
      picture: 'milk',
      others: ['tea', 'water'],
      why: {
        fr: 'Il boit du lait, « 牛奶 » (niúnǎi) ; le thé est écarté par « 不 » (bù).',
        en: 'He drinks milk, 牛奶 (niúnǎi); tea is ruled out by 不 (bù).',
        zh: '他早上喝牛奶。“不喝茶”说明不是茶。',
      },
    },
    {
      say: '火车三点半到北京。',
      picture: 'half_past_three',
      others: ['three_oclock', 'half_past_ten'],
      why: {
        fr: '« 半 » (bàn) ajoute une demi-heure : « 三点半 » (sān diǎn bàn), trois heures et demie.',
        en: '半 (bàn) adds half an hour: 三点半 (sān diǎn bàn) is half past three.',
        zh: '“三点半”是三点三十分。',
      },
    },
    {
      say: '我今天开车去公司，不坐出租车。',
      picture: 'driver',
      others: ['take_taxi', 'take_train'],
      why: {
        fr: '« 开车 » (kāichē), c’est conduire soi-même ; « 坐 » (zuò) un taxi, c’est se faire conduire.',
        en: '开车 (kāichē) is to drive oneself; to 坐 (zuò) a taxi is to be driven.',
        zh: '“开车”是自己开，“坐出租车”是别人开。',
      },
    },
    {
      say: '女儿想要一只小猫。',
      picture: 'cat',
      others: ['dog', 'bird'],
      why: {
        fr: '« 小猫 » (xiǎo māo) : un petit chat. « 只 » (zhī) compte beaucoup d’animaux, mais seul « 猫 » dit lequel.',
        en: '小猫 (xiǎo māo) is a kitten. 只 (zhī) counts many kinds of animals; only 猫 says which one.',
        zh: '女儿想要的是小猫。猫、狗、鸟都可以说“一只”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['这件衣服太大了，有小的吗？', '有，您看这件怎么样？'],
      picture: 'shirt',
      why: {
        fr: '« 衣服 » (yīfu) : un vêtement. « 小的 » (xiǎo de) veut dire « un petit » : avec « 的 », l’adjectif se passe du nom.',
        en: '衣服 (yīfu) is a piece of clothing. 小的 (xiǎo de) means “a small one”: with 的, the adjective can do without a noun.',
        zh: '他在商店买衣服。“小的”就是小的衣服。',
      },
    },
    {
      say: ['请问，去上海的火车几点开？', '中午十二点。'],
      picture: 'train',
      why: {
        fr: '« 去上海的火车 » (qù Shànghǎi de huǒchē) : le train pour Shanghai. « 开 » (kāi) veut dire ici « partir ».',
        en: '去上海的火车 (qù Shànghǎi de huǒchē) is the train to Shanghai. 开 (kāi) here means “to leave”.',
        zh: '他问的是火车的时间。',
      },
    },
    {
      say: ['医生，我儿子怎么了？', '没事，在家休息两天吧。'],
      picture: 'see_doctor',
      why: {
        fr: 'On s’adresse à un médecin, « 医生 » (yīshēng), qui rassure : « 没事 » (méishì), « ce n’est rien ».',
        en: 'Somebody is speaking to a doctor, 医生 (yīshēng), who says not to worry: 没事 (méishì), “it’s nothing”.',
        zh: '孩子生病了，家人在问医生。',
      },
    },
    {
      say: ['你家有几口人？', '三口，爸爸、妈妈和我。'],
      picture: 'family',
      why: {
        fr: '« 口 » (kǒu) compte les membres d’une famille. Ils sont trois, « 三口 » (sān kǒu) : les parents et leur enfant.',
        en: '口 (kǒu) counts the members of a family. There are three, 三口 (sān kǒu): the parents and their child.',
        zh: '“三口”就是家里有三个人。',
      },
    },
    {
      say: ['爸爸呢？', '他在房间里看电视。'],
      picture: 'watch_television',
      why: {
        fr: '« 爸爸呢？ » (bàba ne), « et papa ? », demande où il est. Il regarde la télévision : 看电视 (kàn diànshì).',
        en: '爸爸呢？ (bàba ne) asks where Dad is. He is watching television: 看电视 (kàn diànshì).',
        zh: '“爸爸呢”问爸爸在哪儿，他在看电视。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['这件衣服昨天一百二十块，今天八十块。', '这件衣服今天多少钱？'],
      answer: '八十块',
      wrong: ['一百二十块', '四十块'],
      why: {
        fr: 'Le prix d’hier, 昨天 (zuótiān), était de cent vingt yuans ; celui d’aujourd’hui, 今天 (jīntiān), est de 八十块 (bāshí kuài), quatre-vingts.',
        en: 'Yesterday’s price (昨天, zuótiān) was a hundred and twenty yuan; today’s (今天, jīntiān) is 八十块 (bāshí kuài), eighty.',
        zh: '昨天一百二十块，今天便宜了，八十块。',
      },
    },
    {
      say: ['我星期一到星期五上班，星期六去看爸爸妈妈。', '他星期六做什么？'],
      answer: '看爸爸妈妈',
      wrong: ['上班', '在家休息'],
      why: {
        fr: 'Il travaille du lundi au vendredi. Le samedi, 星期六 (xīngqīliù), il va voir ses parents ; « 看 » (kàn) veut aussi dire « rendre visite ».',
        en: 'He works from Monday to Friday. On Saturday, 星期六 (xīngqīliù), he goes to see his parents; 看 (kàn) can also mean “to visit”.',
        zh: '他星期一到星期五上班，星期六去看爸爸妈妈。',
      },
    },
    {
      say: ['我儿子今年十岁，女儿四岁。', '他女儿今年几岁？'],
      answer: '四岁',
      wrong: ['十岁', '十四岁'],
      why: {
        fr: '« 四 » (sì) et « 十 » (shí) se ressemblent : la fille (女儿) a quatre ans, et c’est le fils (儿子) qui en a dix.',
        en: '四 (sì) and 十 (shí) sound alike: the daughter (女儿) is four, and it is the son (儿子) who is ten.',
        zh: '儿子十岁，女儿四岁。“四”和“十”要听清楚。',
      },
    },
    {
      say: ['去北京，坐火车要五个小时，坐飞机要两个小时。', '坐飞机去北京要几个小时？'],
      answer: '两个小时',
      wrong: ['五个小时', '七个小时'],
      why: {
        fr: 'Devant une durée, « 要 » (yào) veut dire « il faut » : cinq heures en train (火车), deux en avion (飞机).',
        en: 'Before a length of time, 要 (yào) means “it takes”: five hours by train (火车), two by plane (飞机).',
        zh: '坐火车要五个小时，坐飞机要两个小时，问的是飞机。',
      },
    },
    {
      say: ['我在书店，你在超市，我们中午在饭店见吧。', '他们中午在哪儿见？'],
      answer: '饭店',
      wrong: ['书店', '超市'],
      why: {
        fr: 'L’un est à la librairie (书店), l’autre au supermarché (超市). Ils se retrouvent, « 见 » (jiàn), au restaurant : 饭店 (fàndiàn).',
        en: 'One is at the bookshop (书店), the other at the supermarket (超市). They will meet, 见 (jiàn), at the restaurant: 饭店 (fàndiàn).',
        zh: '他们现在在书店和超市，中午在饭店见。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '面条儿',
      picture: 'rice',
      fits: false,
      why: {
        fr: '« 面条儿 » (miàntiáor) : des nouilles. Le bol de l’image est plein de riz : 米饭 (mǐfàn).',
        en: '面条儿 (miàntiáor) are noodles. The bowl in the picture is full of rice: 米饭 (mǐfàn).',
        zh: '图片上是一碗米饭，不是面条儿。',
      },
    },
    {
      read: '飞机',
      picture: 'plane',
      fits: true,
      why: {
        fr: '« 飞 » (fēi) veut dire « voler » et « 机 » (jī) « machine » : « 飞机 » (fēijī), c’est l’avion.',
        en: '飞 (fēi) means “to fly” and 机 (jī) “machine”: 飞机 (fēijī) is a plane.',
        zh: '图片上是一架飞机。',
      },
    },
    {
      read: '超市',
      picture: 'supermarket',
      fits: true,
      why: {
        fr: '« 超市 » (chāoshì) est un supermarché, où l’on pousse un chariot comme celui de l’image.',
        en: '超市 (chāoshì) is a supermarket, where one pushes a trolley like the one in the picture.',
        zh: '图片上是超市里的购物车。',
      },
    },
    {
      read: '电脑',
      picture: 'television',
      fits: false,
      why: {
        fr: '« 电脑 » (diànnǎo) est un ordinateur. L’image montre une télévision : 电视 (diànshì).',
        en: '电脑 (diànnǎo) is a computer. The picture shows a television: 电视 (diànshì).',
        zh: '图片上是电视，不是电脑。',
      },
    },
    {
      read: '高兴',
      picture: 'happy',
      fits: true,
      why: {
        fr: '« 高兴 » (gāoxìng) veut dire « content », comme ce visage qui rit.',
        en: '高兴 (gāoxìng) means “happy”, like this laughing face.',
        zh: '图片上的人在笑，他很高兴。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '哥哥在公司上班，工作很忙。',
      picture: 'work',
      why: {
        fr: '« 公司 » (gōngsī) est une entreprise, et « 上班 » (shàngbān) veut dire « être au travail ».',
        en: '公司 (gōngsī) is a company, and 上班 (shàngbān) means “to be at work”.',
        zh: '“上班”就是在公司工作。',
      },
    },
    {
      read: '妈妈去商店买衣服了。',
      picture: 'buy_clothes',
      why: {
        fr: '« 买衣服 » (mǎi yīfu) : acheter des vêtements. Le verbe du but suit celui du déplacement : « 去……买…… ».',
        en: '买衣服 (mǎi yīfu) is to buy clothes. The purpose follows the verb of going: 去……买……',
        zh: '妈妈去商店做什么？买衣服。',
      },
    },
    {
      read: '外边太热了，我们在家玩吧。',
      picture: 'hot',
      why: {
        fr: '« 热 » (rè) veut dire « chaud ». Il fait trop chaud dehors, « 外边 » (wàibian), alors on propose, avec « 吧 » (ba), de jouer à la maison.',
        en: '热 (rè) means “hot”. It is too hot outside, 外边 (wàibian), so the speaker suggests, with 吧 (ba), playing at home.',
        zh: '“太热了”是非常热，所以他们不想去外边。',
      },
    },
    {
      read: '我们家的猫和狗是好朋友。',
      picture: 'cat_and_dog',
      why: {
        fr: '« 和 » (hé) relie deux noms : le chat, « 猫 » (māo), et le chien, « 狗 » (gǒu).',
        en: '和 (hé) joins two nouns: the cat, 猫 (māo), and the dog, 狗 (gǒu).',
        zh: '图片上有一只猫和一只狗。',
      },
    },
    {
      read: '弟弟在学习，不要和他说话。',
      picture: 'study',
      why: {
        fr: '« 学习 » (xuéxí) veut dire « étudier ». « 不要 » (búyào) demande de ne pas faire quelque chose : ne lui parle pas.',
        en: '学习 (xuéxí) means “to study”. 不要 (búyào) asks somebody not to do something: don’t talk to him.',
        zh: '弟弟在看书学习，所以现在不要和他说话。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你先生做什么工作？',
      answer: '他在书店卖书。',
      why: {
        fr: '« 做什么工作 » demande un métier : il vend (卖, mài) des livres. Au quatrième ton, « 卖 » est le contraire de « 买 » (mǎi), acheter.',
        en: '做什么工作 asks what somebody does for a living: he sells (卖, mài) books. With its fourth tone, 卖 is the opposite of 买 (mǎi), to buy.',
        zh: '问的是工作，“卖书”是他的工作。',
      },
    },
    {
      read: '今天是几月几号？',
      answer: '九月二十号。',
      why: {
        fr: '« 几月几号 » (jǐ yuè jǐ hào) demande la date. Le mois, « 月 » (yuè), se dit avant le jour, « 号 » (hào).',
        en: '几月几号 (jǐ yuè jǐ hào) asks for the date. The month, 月 (yuè), comes before the day, 号 (hào).',
        zh: '“几月几号”问日期，回答先说月，再说号。',
      },
    },
    {
      read: '您要几杯茶？',
      answer: '两杯，谢谢。',
      why: {
        fr: '« 几杯 » (jǐ bēi) demande combien de tasses ; la réponse reprend le classificateur « 杯 » (bēi).',
        en: '几杯 (jǐ bēi) asks how many cups, and the answer uses the same measure word, 杯 (bēi).',
        zh: '用“几杯”问，就用“杯”回答。',
      },
    },
    {
      read: '你看见弟弟了吗？',
      answer: '看见了，他在睡觉呢。',
      why: {
        fr: '« 看见 » (kànjiàn) veut dire « voir, apercevoir ». On répond « oui » en reprenant le verbe : « 看见了 ».',
        en: '看见 (kànjiàn) means “to see, to catch sight of”. One says “yes” by repeating the verb: 看见了.',
        zh: '用“看见了吗”问，回答“看见了”或者“没看见”。',
      },
    },
    {
      read: '我们今天去饭店吃，怎么样？',
      answer: '好，我也不想做饭。',
      why: {
        fr: 'À la fin d’une proposition, « 怎么样 » (zěnmeyàng) veut dire « qu’en dis-tu ? » ; « 好 » (hǎo) l’accepte.',
        en: 'At the end of a suggestion, 怎么样 (zěnmeyàng) means “how about it?”, and 好 (hǎo) accepts.',
        zh: '“怎么样”问别人的想法，“好”就是同意。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '爸爸____做饭，他做的菜很好吃。',
      answer: '会',
      why: {
        fr: '« 会 » (huì) devant un verbe dit que l’on sait faire une chose apprise : ici, cuisiner.',
        en: '会 (huì) before a verb says that one can do something one has learnt, here cooking.',
        zh: '“会”说的是学了以后能做的事。',
      },
    },
    {
      read: '这里的苹果____贵了，我们去超市买吧。',
      answer: '太',
      why: {
        fr: '« 太……了 » (tài … le) veut dire « trop » : ces pommes sont trop chères (贵, guì).',
        en: '太……了 (tài … le) means “too”: these apples are too expensive (贵, guì).',
        zh: '“太贵了”就是价钱非常高，所以他们想去超市买。',
      },
    },
    {
      read: '爸爸，你的手机在车____。',
      answer: '里',
      why: {
        fr: '« Dans » se dit en chinois avec deux mots autour du nom : « 在车里 » (zài chē li).',
        en: 'Chinese says “in” with two words, one on each side of the noun: 在车里 (zài chē li).',
        zh: '“在……里”说的是东西在什么地方的里边。',
      },
    },
    {
      read: '医生，我什么____能回家？',
      answer: '时候',
      why: {
        fr: '« 什么时候 » (shénme shíhou), mot à mot « quel moment », veut dire « quand ».',
        en: '什么时候 (shénme shíhou), literally “what time”, means “when”.',
        zh: '“什么时候”用来问时间。',
      },
    },
    {
      read: '这个杯子是谁____？',
      answer: '的',
      why: {
        fr: '« 谁的 » (shéi de) veut dire « à qui ». Après une personne, « 的 » (de) marque ce qui lui appartient, et le nom peut s’omettre.',
        en: '谁的 (shéi de) means “whose”. After a person, 的 (de) marks what is theirs, and the noun can be left out.',
        zh: '“谁的”就是“谁的杯子”，问这个杯子是哪个人的。',
      },
    },
  ],
} satisfies Hsk1Paper;
