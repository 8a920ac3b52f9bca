/*
 * Holds one HSK 1 paper as plain data: eight groups of five questions, with no logic of its own.
 * The first four groups are heard and keep their text in `say`; the last four are read and keep it
 * in `read`. Pictures are given by name, and the name must be a known one. Explanations in `why`
 * come in French, English and Chinese, while `meaning`, where a question has it, comes in French
 * and English. The type import serves the check at the end of the object and leaves nothing at run
 * time.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the object against `Hsk1Paper` yet keeps its own narrower type. Groups
 * without `others` or `wrong` give just the right picture or answer, so these must differ within
 * the group; two matching questions with one answer are reported as a fault. Each cloze text needs
 * exactly one `____`. In `audio_choice` the last string of `say` is the question itself. Wrong
 * answers should be plausible but excluded by the text: a train leaving at nine with half an hour
 * left gives 八点半, while 九点 is the departure and 九点半 adds the half hour instead of subtracting it.
 */
export default {
  theme: { fr: 'À table', en: 'At the table', zh: '吃饭了' },
  audio_true_false_with_image: [
    {
      say: '喝水',
      picture: 'eat_apple',
      fits: false,
      meaning: { fr: 'boire de l’eau', en: 'to drink water' },
      why: {
        fr: '« 喝水 » (hē shuǐ), c’est boire de l’eau. La fille de l’image mange une pomme : 吃苹果 (chī píngguǒ).',
        en: '喝水 (hē shuǐ) is to drink water. The girl in the picture is eating an apple: 吃苹果 (chī píngguǒ).',
        zh: '图片上的人在吃苹果，不是在喝水。',
      },
    },
    {
      say: '买衣服',
      picture: 'buy_clothes',
      fits: true,
      meaning: { fr: 'acheter des vêtements', en: 'to buy clothes' },
      why: {
        fr: '« 买衣服 » (mǎi yīfu), c’est acheter des vêtements. Attention au ton : « mǎi » veut dire « acheter », « mài » (卖), « vendre ».',
        en: '买衣服 (mǎi yīfu) is to buy clothes. The tone decides: mǎi means “to buy”, mài (卖) “to sell”.',
        zh: '“买”是第三声，“卖”是第四声，意思相反。图片上的人买了衣服。',
      },
    },
    {
      say: '四点',
      picture: 'ten_oclock',
      fits: false,
      meaning: { fr: 'quatre heures', en: 'four o’clock' },
      why: {
        fr: 'On entend « 四点 » (sì diǎn), quatre heures ; l’horloge indique dix heures, 十点 (shí diǎn). « Sì » descend, « shí » monte.',
        en: '四点 (sì diǎn) is four o’clock; the clock says ten, 十点 (shí diǎn). Sì falls, shí rises.',
        zh: '钟上是十点。“四”是第四声，“十”是第二声，要听清楚。',
      },
    },
    {
      say: '下雪了',
      picture: 'rain',
      fits: false,
      meaning: { fr: 'il neige', en: 'it’s snowing' },
      why: {
        fr: '« 下雪 » (xià xuě), c’est neiger. Sur l’image il pleut : 下雨 (xià yǔ). Le « 了 » dit que cela vient de commencer.',
        en: '下雪 (xià xuě) is “to snow”. In the picture it is raining: 下雨 (xià yǔ). 了 says that it has just begun.',
        zh: '图片上下的是雨，不是雪。',
      },
    },
    {
      say: '男朋友和女朋友',
      picture: 'couple',
      fits: true,
      meaning: { fr: 'un petit ami et une petite amie', en: 'a boyfriend and a girlfriend' },
      why: {
        fr: '« 男 » (nán) veut dire « homme » et « 女 » (nǚ) « femme » ; devant « 朋友 », ami, ils désignent le petit ami et la petite amie.',
        en: '男 (nán) means “male” and 女 (nǚ) “female”; before 朋友, “friend”, they make a boyfriend and a girlfriend.',
        zh: '图片上的一男一女中间有一颗心，他们是男女朋友。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '我姐姐正在和朋友打电话。',
      picture: 'phone_call',
      others: ['use_computer', 'watch_film'],
      meaning: {
        fr: 'Ma grande sœur est au téléphone avec une amie.',
        en: 'My older sister is on the phone with a friend.',
      },
      why: {
        fr: '« 打电话 » (dǎ diànhuà), c’est téléphoner. « 和朋友 » (hé péngyou), avec une amie, se place avant le verbe.',
        en: '打电话 (dǎ diànhuà) is to phone. 和朋友 (hé péngyou), “with a friend”, comes before the verb.',
        zh: '她在“打电话”，不是用“电脑”，也不是看“电影”。',
      },
    },
    {
      say: '大家都去饭店吃午饭了。',
      picture: 'restaurant',
      others: ['shop', 'bookshop'],
      meaning: {
        fr: 'Tout le monde est allé déjeuner au restaurant.',
        en: 'Everyone has gone to a restaurant for lunch.',
      },
      why: {
        fr: '« 店 » (diàn) désigne un commerce, et la syllabe qui précède dit lequel : 饭店 (fàndiàn), le restaurant, 书店 (shūdiàn), la librairie.',
        en: '店 (diàn) is a place of business, and the syllable before it says which: 饭店 (fàndiàn) is a restaurant, 书店 (shūdiàn) a bookshop.',
        zh: '吃饭去“饭店”，买书去“书店”，买东西去“商店”。',
      },
    },
    {
      say: '我今天想吃米饭，不吃面条儿。',
      picture: 'rice',
      others: ['noodles', 'bread'],
      meaning: {
        fr: 'Aujourd’hui, j’ai envie de riz, pas de nouilles.',
        en: 'Today I’d like rice, not noodles.',
      },
      why: {
        fr: 'On entend les deux plats, mais « 不吃 » (bù chī) écarte les nouilles, 面条儿 (miàntiáor) ; reste le riz, 米饭 (mǐfàn).',
        en: 'Both dishes are named, but 不吃 (bù chī) rules out the noodles, 面条儿 (miàntiáor). That leaves rice, 米饭 (mǐfàn).',
        zh: '“不吃面条儿”，所以他要的是米饭。',
      },
    },
    {
      say: '爸爸的飞机下午三点到北京。',
      picture: 'plane',
      others: ['train', 'car'],
      meaning: {
        fr: 'L’avion de papa arrive à Pékin à trois heures de l’après-midi.',
        en: 'Dad’s plane arrives in Beijing at three in the afternoon.',
      },
      why: {
        fr: 'Le père arrive en avion, 飞机 (fēijī) : « 飞 », voler, et « 机 », machine. Un train serait « 火车 » (huǒchē).',
        en: 'Dad is coming by plane, 飞机 (fēijī): 飞, “to fly”, and 机, “machine”. A train would be 火车 (huǒchē).',
        zh: '“飞机”在天上飞，“火车”和“汽车”在地上走。',
      },
    },
    {
      say: '哥哥去超市买了一些水果。',
      picture: 'fruit',
      others: ['vegetables', 'egg'],
      meaning: {
        fr: 'Mon grand frère est allé acheter des fruits au supermarché.',
        en: 'My older brother went to the supermarket and bought some fruit.',
      },
      why: {
        fr: '« 水果 » (shuǐguǒ), ce sont des fruits. Les légumes s’appellent « 菜 » (cài) et les œufs « 鸡蛋 » (jīdàn).',
        en: '水果 (shuǐguǒ) is fruit. Vegetables are 菜 (cài) and eggs 鸡蛋 (jīdàn).',
        zh: '苹果、香蕉和葡萄都是“水果”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['您想喝什么？', '有牛奶吗？我想喝热的。'],
      picture: 'milk',
      meaning: {
        fr: 'Que voulez-vous boire ? – Avez-vous du lait ? Je le voudrais chaud.',
        en: 'What would you like to drink? – Do you have milk? I’d like it hot.',
      },
      why: {
        fr: '« 牛奶 » (niúnǎi) est le lait de vache : « 牛 », vache, et « 奶 », lait. « 喝热的 » (hē rè de), c’est le boire chaud.',
        en: '牛奶 (niúnǎi) is cow’s milk: 牛, “cow”, and 奶, “milk”. 喝热的 (hē rè de) is to drink it hot.',
        zh: '“热的”就是热牛奶。',
      },
    },
    {
      say: ['你听见了吗？外边有人！', '没有人，是我家的猫。'],
      picture: 'cat',
      meaning: {
        fr: 'Tu as entendu ? Il y a quelqu’un dehors ! – Il n’y a personne, c’est notre chat.',
        en: 'Did you hear that? There’s somebody outside! – There’s nobody. It’s our cat.',
      },
      why: {
        fr: 'Il n’y a personne dehors, 没有人 (méiyǒu rén) : le bruit vient du chat, 猫 (māo).',
        en: 'There is nobody outside, 没有人 (méiyǒu rén): the noise is the cat, 猫 (māo).',
        zh: '外边没有人，他们听见的是猫。',
      },
    },
    {
      say: ['我可以看一下这些书吗？', '可以，都是新书。'],
      picture: 'books',
      meaning: {
        fr: 'Puis-je jeter un coup d’œil à ces livres ? – Oui, ils sont tous neufs.',
        en: 'May I have a look at these books? – Yes, they’re all new.',
      },
      why: {
        fr: '« 这些书 » (zhèxiē shū), ce sont ces livres, au pluriel. « 看一下 » (kàn yíxià), jeter un coup d’œil, rend la demande plus légère.',
        en: '这些书 (zhèxiē shū) is “these books”. 看一下 (kàn yíxià), “have a look”, makes the request lighter.',
        zh: '“这些”说的是不止一本书。',
      },
    },
    {
      say: ['明天天气怎么样？', '有雨，我们在家看电视吧。'],
      picture: 'rain',
      meaning: {
        fr: 'Quel temps fera-t-il demain ? – Il va pleuvoir ; restons à la maison à regarder la télévision.',
        en: 'What will the weather be like tomorrow? – Rain. Let’s stay at home and watch television.',
      },
      why: {
        fr: '« 有雨 » (yǒu yǔ) annonce de la pluie : mieux vaut rester à la maison, 在家 (zài jiā).',
        en: '有雨 (yǒu yǔ) says there will be rain: better to stay at home, 在家 (zài jiā).',
        zh: '明天“有雨”，就是明天要下雨。',
      },
    },
    {
      say: ['这是你的手机吗？', '对，是我的，谢谢！'],
      picture: 'phone',
      meaning: {
        fr: 'C’est ton téléphone ? – Oui, c’est le mien, merci !',
        en: 'Is this your phone? – Yes, it’s mine, thank you!',
      },
      why: {
        fr: 'On parle d’un téléphone portable, 手机 (shǒujī). Dans « 是我的 », le mot « 手机 » est sous-entendu : c’est le mien.',
        en: 'They are talking about a mobile phone, 手机 (shǒujī). In 是我的, “it’s mine”, the word 手机 is left out.',
        zh: '“是我的”就是“是我的手机”。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['您好，请坐！今天有饺子和面条儿，您想吃什么？', '他们在哪儿？'],
      answer: '饭店',
      wrong: ['超市', '学校'],
      meaning: {
        fr: 'Bonjour, asseyez-vous ! Aujourd’hui, il y a des raviolis et des nouilles ; que voulez-vous manger ? – Où sont-ils ?',
        en: 'Hello, please sit down! Today there are dumplings and noodles. What would you like to eat? – Where are they?',
      },
      why: {
        fr: 'On fait asseoir quelqu’un et on lui demande ce qu’il veut manger, « 您想吃什么 » (nín xiǎng chī shénme) : c’est un restaurant, 饭店 (fàndiàn). Au supermarché, 超市, on ne s’assied pas.',
        en: 'A guest is offered a seat and asked 您想吃什么 (nín xiǎng chī shénme), “what would you like to eat?”: this is a restaurant, 饭店 (fàndiàn). In a supermarket, 超市, nobody sits down.',
        zh: '请客人坐，问他想吃什么，这是在饭店。超市里没有人请客人坐。',
      },
    },
    {
      say: ['今天弟弟坐前边，妈妈和我坐后边，姐姐开车。', '今天谁开车？'],
      answer: '姐姐',
      wrong: ['弟弟', '妈妈'],
      meaning: {
        fr: 'Aujourd’hui, mon petit frère est assis devant, maman et moi derrière, et ma grande sœur conduit. – Qui conduit aujourd’hui ?',
        en: 'Today my younger brother is sitting in front, Mum and I are in the back, and my older sister is driving. – Who is driving today?',
      },
      why: {
        fr: '« 开车 » (kāichē), c’est conduire, et c’est la grande sœur qui conduit : 姐姐 (jiějie). Le petit frère est devant, 前边, mais seulement assis : 坐 (zuò).',
        en: '开车 (kāichē) is to drive, and the older sister does: 姐姐 (jiějie). The younger brother is in front, 前边, but only sits there: 坐 (zuò).',
        zh: '弟弟坐在前边，可是开车的是姐姐。',
      },
    },
    {
      say: ['我们的火车九点开，还有半个小时，喝杯茶吧。', '现在几点？'],
      answer: '八点半',
      wrong: ['九点半', '九点'],
      meaning: {
        fr: 'Notre train part à neuf heures, il reste une demi-heure ; prenons un thé. – Quelle heure est-il ?',
        en: 'Our train leaves at nine. There’s half an hour left, so let’s have a cup of tea. – What time is it now?',
      },
      why: {
        fr: 'Le train part à neuf heures et il reste une demi-heure, « 还有半个小时 » (hái yǒu bàn ge xiǎoshí) : il est donc huit heures et demie, 八点半 (bā diǎn bàn).',
        en: 'The train leaves at nine and there is half an hour left, 还有半个小时 (hái yǒu bàn ge xiǎoshí), so it is half past eight, 八点半 (bā diǎn bàn).',
        zh: '火车九点开，还有半个小时，所以现在八点半。',
      },
    },
    {
      say: ['小雪会写她的名字了，妈妈非常高兴。', '小雪会做什么了？'],
      answer: '写名字',
      wrong: ['打电话', '唱歌'],
      meaning: {
        fr: 'Xiaoxue sait maintenant écrire son nom ; maman est ravie. – Qu’est-ce que Xiaoxue sait faire maintenant ?',
        en: 'Xiaoxue can write her name now, and Mum is delighted. – What can Xiaoxue do now?',
      },
      why: {
        fr: '« 写名字 » (xiě míngzi), c’est écrire son nom. « 会……了 » (huì… le) dit que Xiaoxue vient d’apprendre à le faire.',
        en: '写名字 (xiě míngzi) is to write one’s name. 会……了 (huì… le) says that Xiaoxue has just learned to do it.',
        zh: '“会……了”说的是以前不会，现在会了。小雪现在会写名字。',
      },
    },
    {
      say: ['小王的狗生病了，他今天不能来上课。', '小王今天怎么不来上课？'],
      answer: '他的狗病了',
      wrong: ['他生病了', '他不想上课'],
      meaning: {
        fr: 'Le chien de Xiao Wang est malade, alors il ne peut pas venir en cours aujourd’hui. – Pourquoi Xiao Wang ne vient-il pas en cours aujourd’hui ?',
        en: 'Xiao Wang’s dog is ill, so he can’t come to class today. – Why isn’t Xiao Wang coming to class today?',
      },
      why: {
        fr: '« 生病了 » (shēngbìng le), être malade, se dit ici du chien, 小王的狗 (Xiǎo Wáng de gǒu), pas de Xiao Wang. « 怎么 » devant « 不 » demande la raison.',
        en: '生病了 (shēngbìng le), “is ill”, is said of the dog, 小王的狗 (Xiǎo Wáng de gǒu), not of Xiao Wang. 怎么 before 不 asks for the reason.',
        zh: '生病的不是小王，是他的狗。“怎么不来”就是为什么不来。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '上学',
      picture: 'go_to_school',
      fits: true,
      why: {
        fr: '« 上学 » (shàngxué), c’est aller à l’école. L’image montre une fille, son cartable et l’école, 学校 (xuéxiào).',
        en: '上学 (shàngxué) is “to go to school”. The picture shows a girl, her bag and the school, 学校 (xuéxiào).',
        zh: '图片上有学生、书包和学校。',
      },
    },
    {
      read: '男孩子',
      picture: 'girl',
      fits: false,
      why: {
        fr: '« 男孩子 » (nán háizi) est un garçon. L’image montre une fille : 女孩子 (nǚ háizi).',
        en: '男孩子 (nán háizi) is a boy. The picture shows a girl: 女孩子 (nǚ háizi).',
        zh: '“男”和“女”意思相反，图片上是女孩子。',
      },
    },
    {
      read: '电话',
      picture: 'television',
      fits: false,
      why: {
        fr: '« 电话 » (diànhuà), c’est le téléphone : « 话 » veut dire « paroles ». L’image montre une télévision : 电视 (diànshì).',
        en: '电话 (diànhuà) is a telephone: 话 means “speech”. The picture shows a television: 电视 (diànshì).',
        zh: '图片上是电视。电视是看的，电话是听的。',
      },
    },
    {
      read: '看病',
      picture: 'see_doctor',
      fits: true,
      why: {
        fr: '« 看病 » (kànbìng), c’est consulter un médecin : littéralement « regarder la maladie ».',
        en: '看病 (kànbìng) is to see a doctor; word for word, “to look at the illness”.',
        zh: '这个人生病了，医生在给他看病。',
      },
    },
    {
      read: '白天',
      picture: 'night',
      fits: false,
      why: {
        fr: '« 白天 » (báitiān), c’est la journée, quand il fait clair. Sur l’image la lune brille : c’est le soir, 晚上 (wǎnshang).',
        en: '白天 (báitiān) is the daytime, when it is light. In the picture the moon is out: it is night, 晚上 (wǎnshang).',
        zh: '图片上有月亮，是晚上，不是白天。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '爸爸在睡觉，你们去外边玩吧。',
      picture: 'sleep',
      meaning: { fr: 'Papa dort ; allez jouer dehors.', en: 'Dad is sleeping; go and play outside.' },
      why: {
        fr: '« 睡觉 » (shuìjiào), c’est dormir. On envoie les enfants jouer dehors, 外边 (wàibian), pour ne pas réveiller leur père.',
        en: '睡觉 (shuìjiào) is “to sleep”. The children are sent outside, 外边 (wàibian), so as not to wake their father.',
        zh: '爸爸在“睡觉”，所以孩子们要去外边玩。',
      },
    },
    {
      read: '认识您很高兴，我叫李月。',
      picture: 'meet',
      meaning: {
        fr: 'Enchantée de faire votre connaissance, je m’appelle Li Yue.',
        en: 'Pleased to meet you, my name is Li Yue.',
      },
      why: {
        fr: '« 认识 » (rènshi), c’est faire la connaissance de quelqu’un ; on dit cette phrase en se serrant la main.',
        en: '认识 (rènshi) is to get to know somebody; one says this while shaking hands.',
        zh: '两个人第一次见面，可以握手，说“认识您很高兴”。',
      },
    },
    {
      read: '早上我看见王先生了，他开车去公司上班。',
      picture: 'work',
      meaning: {
        fr: 'Ce matin, j’ai vu M. Wang ; il allait au travail en voiture.',
        en: 'I saw Mr Wang this morning; he was driving to work.',
      },
      why: {
        fr: '« 上班 » (shàngbān), c’est aller travailler, ici dans une entreprise, 公司 (gōngsī). M. Wang y va en voiture : 开车 (kāichē).',
        en: '上班 (shàngbān) is to go to work, here at a company, 公司 (gōngsī). Mr Wang drives there: 开车 (kāichē).',
        zh: '“上班”就是去工作，“公司”是工作的地方。',
      },
    },
    {
      read: '饺子还热吗？我想再吃两个。',
      picture: 'dumplings',
      meaning: {
        fr: 'Les raviolis sont-ils encore chauds ? J’en mangerais bien deux de plus.',
        en: 'Are the dumplings still hot? I’d like two more.',
      },
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont des raviolis. « 再吃两个 » (zài chī liǎng ge) : en manger encore deux ; le mot « 饺子 » n’est pas répété.',
        en: '饺子 (jiǎozi) are dumplings. 再吃两个 (zài chī liǎng ge) is “eat two more”; the word 饺子 isn’t repeated.',
        zh: '“再吃两个”就是再吃两个饺子。',
      },
    },
    {
      read: '你看，那是我们大学，我在那里学汉语。',
      picture: 'university',
      meaning: {
        fr: 'Regarde, c’est notre université ; c’est là que j’apprends le chinois.',
        en: 'Look, that’s our university. That’s where I study Chinese.',
      },
      why: {
        fr: '« 大学 » (dàxué) est l’université. « 那里 » (nàlǐ), là-bas, y renvoie.',
        en: '大学 (dàxué) is a university, and 那里 (nàlǐ), “there”, refers back to it.',
        zh: '“那里”说的就是前边的“大学”。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你女儿今年多大了？',
      answer: '七岁，上小学了。',
      meaning: {
        fr: 'Quel âge a ta fille ? – Sept ans, elle va à l’école primaire.',
        en: 'How old is your daughter? – Seven. She’s at primary school now.',
      },
      why: {
        fr: '« 多大 » (duō dà) demande l’âge, que l’on donne avec « 岁 » (suì).',
        en: '多大 (duō dà) asks how old somebody is; the age is given with 岁 (suì).',
        zh: '“多大”问的是年龄，回答用“岁”。',
      },
    },
    {
      read: '请问，李医生在哪个房间？',
      answer: '在那边，八号。',
      meaning: {
        fr: 'Excusez-moi, dans quelle pièce est le docteur Li ? – Là-bas, au numéro huit.',
        en: 'Excuse me, which room is Dr Li in? – Over there, number eight.',
      },
      why: {
        fr: '« 哪个房间 » (nǎge fángjiān) demande quelle pièce ; on répond par son numéro, 八号 (bā hào).',
        en: '哪个房间 (nǎge fángjiān) asks which room, and the reply gives its number, 八号 (bā hào).',
        zh: '“哪个房间”要回答是几号房间。',
      },
    },
    {
      read: '谢谢您，今天的晚饭真好吃！',
      answer: '不客气，再来玩吧！',
      meaning: {
        fr: 'Merci, le dîner était vraiment délicieux ! – Je vous en prie, revenez nous voir !',
        en: 'Thank you, dinner was really delicious! – You’re welcome. Do come again!',
      },
      why: {
        fr: 'À « 谢谢 » (xièxie), merci, on répond « 不客气 » (bú kèqi), « je vous en prie ». « 再来玩吧 » invite à revenir.',
        en: 'The reply to 谢谢 (xièxie), “thank you”, is 不客气 (bú kèqi), “you’re welcome”. 再来玩吧 is an invitation to come back.',
        zh: '别人说“谢谢”，我们回答“不客气”。',
      },
    },
    {
      read: '你们中学有多少学生？',
      answer: '两千三百个。',
      meaning: {
        fr: 'Combien d’élèves y a-t-il dans votre collège ? – Deux mille trois cents.',
        en: 'How many pupils are there at your secondary school? – Two thousand three hundred.',
      },
      why: {
        fr: '« 多少 » (duōshao) demande un nombre, même très grand : 两千三百 (liǎng qiān sān bǎi), c’est 2 300.',
        en: '多少 (duōshao) asks for a number, even a very large one: 两千三百 (liǎng qiān sān bǎi) is 2,300.',
        zh: '“多少”问数字，“两千三百”是2300。',
      },
    },
    {
      read: '上海好玩儿吗？',
      answer: '我很喜欢，明年五月还想去。',
      meaning: {
        fr: 'On s’amuse bien à Shanghai ? – J’aime beaucoup ; je voudrais y retourner en mai de l’année prochaine.',
        en: 'Is Shanghai fun? – I love it. I’d like to go again in May next year.',
      },
      why: {
        fr: '« 好玩儿 » (hǎowánr) se dit d’un endroit où l’on s’amuse. Vouloir y retourner, 还想去 (hái xiǎng qù), c’est répondre oui.',
        en: '好玩儿 (hǎowánr) is said of a place that is fun. Wanting to go again, 还想去 (hái xiǎng qù), amounts to a yes.',
        zh: '“还想去”就是觉得上海很好玩儿。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我哥哥会开车，我____会。',
      answer: '也',
      meaning: {
        fr: 'Mon grand frère sait conduire, et moi aussi.',
        en: 'My older brother can drive, and so can I.',
      },
      why: {
        fr: '« 也 » (yě), aussi, se place toujours après le sujet et avant le verbe : 我也会 (wǒ yě huì), je sais le faire aussi.',
        en: '也 (yě), “also”, always stands after the subject and before the verb: 我也会 (wǒ yě huì), “so can I”.',
        zh: '哥哥会，我和他一样，用“也”。“也”在“我”的后边。',
      },
    },
    {
      read: '现在三点____，我们四点上课。',
      answer: '半',
      meaning: {
        fr: 'Il est trois heures et demie ; nous avons cours à quatre heures.',
        en: 'It’s half past three now; our class is at four.',
      },
      why: {
        fr: '« 半 » (bàn), la moitié, ajoute une demi-heure : 三点半 (sān diǎn bàn), trois heures et demie.',
        en: '半 (bàn), “half”, adds half an hour: 三点半 (sān diǎn bàn) is half past three.',
        zh: '三点三十分也可以说“三点半”。',
      },
    },
    {
      read: '我在____我的书，桌子上没有。',
      answer: '找',
      meaning: {
        fr: 'Je cherche mon livre ; il n’est pas sur la table.',
        en: 'I’m looking for my book; it isn’t on the table.',
      },
      why: {
        fr: 'Le livre n’est pas sur la table, alors on le cherche : « 找 » (zhǎo).',
        en: 'The book isn’t on the table, so one looks for it: 找 (zhǎo).',
        zh: '书不在桌子上，不知道在哪儿，所以要“找”。',
      },
    },
    {
      read: '太晚了，我们____家吧。',
      answer: '回',
      meaning: { fr: 'Il est trop tard, rentrons à la maison.', en: 'It’s too late; let’s go home.' },
      why: {
        fr: '« 回 » (huí), c’est revenir là où l’on a sa place : 回家 (huí jiā), rentrer à la maison.',
        en: '回 (huí) is to go back to where one belongs: 回家 (huí jiā), “to go home”.',
        zh: '从外边到自己的家，说“回家”。',
      },
    },
    {
      read: '那些衣服都很漂亮，你喜欢____件？',
      answer: '哪',
      meaning: {
        fr: 'Ces vêtements sont tous très beaux ; lequel te plaît ?',
        en: 'Those clothes are all very pretty. Which one do you like?',
      },
      why: {
        fr: '« 哪 » (nǎ), quel, se place devant le spécificatif : 哪件 (nǎ jiàn), lequel de ces vêtements ?',
        en: '哪 (nǎ), “which”, stands before the measure word: 哪件 (nǎ jiàn), which of these clothes?',
        zh: '衣服很多，问喜欢的是哪一件，用“哪”。',
      },
    },
  ],
} satisfies Hsk1Paper;
