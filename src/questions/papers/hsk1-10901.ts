import type { Hsk1Paper } from '../paper-format';

export default {
  audio_true_false_with_image: [
    {
      say: '喝水',
      picture: 'drink_tea',
      fits: false,
      meaning: { fr: 'boire de l’eau', en: 'to drink water' },
      why: {
        fr: '« 喝水 » (hē shuǐ), c’est boire de l’eau. Le vieil homme de l’image boit du thé : 喝茶 (hē chá).',
        en: '喝水 (hē shuǐ) is to drink water. The old man in the picture is drinking tea: 喝茶 (hē chá).',
        zh: '图片上的人喝的是茶，不是水。',
      },
    },
    {
      say: '四点',
      picture: 'ten_oclock',
      fits: false,
      meaning: { fr: 'quatre heures', en: 'four o’clock' },
      why: {
        fr: 'On entend « 四点 » (sì diǎn), quatre heures ; l’horloge indique dix heures, 十点 (shí diǎn). « Sì » descend, « shí » monte.',
        en: 'You hear 四点 (sì diǎn), four o’clock; the clock says ten, 十点 (shí diǎn). Sì falls, shí rises.',
        zh: '钟上是十点。“四”是第四声，“十”是第二声，要听清楚。',
      },
    },
    {
      say: '买衣服',
      picture: 'buy_clothes',
      fits: true,
      meaning: { fr: 'acheter des vêtements', en: 'to buy clothes' },
      why: {
        fr: '« 买衣服 » (mǎi yīfu), c’est acheter des vêtements. Attention au ton : « mǎi » veut dire « acheter », « mài » (卖), « vendre ».',
        en: '买衣服 (mǎi yīfu) is to buy clothes. Mind the tone: mǎi means “to buy”, mài (卖) “to sell”.',
        zh: '“买”是第三声，“卖”是第四声，意思相反。图片上的人买了衣服。',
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
  ],
  audio_image_choice: [
    {
      say: '我姐姐正在给朋友打电话。',
      picture: 'phone_call',
      others: ['use_computer', 'watch_film'],
      meaning: {
        fr: 'Ma grande sœur est en train de téléphoner à une amie.',
        en: 'My elder sister is phoning a friend.',
      },
      why: {
        fr: '« 给朋友打电话 » (gěi péngyou dǎ diànhuà), c’est téléphoner à une amie : « 给 » et la personne se placent avant le verbe.',
        en: '给朋友打电话 (gěi péngyou dǎ diànhuà) is to phone a friend: 给 and the person come before the verb.',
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
        en: 'You hear both dishes, but 不吃 (bù chī) rules out the noodles, 面条儿 (miàntiáor). That leaves rice, 米饭 (mǐfàn).',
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
        en: 'My elder brother went to the supermarket and bought some fruit.',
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
      say: ['小李的哥哥是大学生，姐姐在公司工作。', '谁在公司工作？'],
      answer: '小李的姐姐',
      wrong: ['小李的哥哥', '小李的妹妹'],
      meaning: {
        fr: 'Le grand frère de Xiao Li est étudiant, et sa grande sœur travaille dans une entreprise. – Qui travaille dans une entreprise ?',
        en: 'Xiao Li’s elder brother is a university student, and the elder sister works at a company. – Who works at a company?',
      },
      why: {
        fr: 'C’est la grande sœur, 姐姐 (jiějie), qui travaille dans une entreprise, 公司 (gōngsī) ; le grand frère est étudiant.',
        en: 'It is the elder sister, 姐姐 (jiějie), who works for a company, 公司 (gōngsī); the elder brother is a student.',
        zh: '哥哥还在上大学，在公司工作的是姐姐。',
      },
    },
    {
      say: ['星期天休息，孩子们有的看电视，有的玩手机，我看书。', '他星期天做什么？'],
      answer: '看书',
      wrong: ['看电视', '玩手机'],
      meaning: {
        fr: 'Le dimanche, on se repose : certains des enfants regardent la télévision, d’autres jouent sur leur téléphone, et moi, je lis. – Que fait-il le dimanche ?',
        en: 'Sunday is a day off: some of the children watch television, some play on their phones, and I read. – What does he do on Sundays?',
      },
      why: {
        fr: '« 有的……有的…… » (yǒude), les uns… les autres…, parle des enfants. Celui qui parle lit : 我看书 (wǒ kàn shū).',
        en: '有的……有的…… (yǒude), “some… others…”, is about the children. The speaker reads: 我看书 (wǒ kàn shū).',
        zh: '看电视和玩手机的是孩子们，说话的人看书。',
      },
    },
    {
      say: ['坐火车去上海要五个小时，坐飞机要两个小时。', '坐飞机去上海要几个小时？'],
      answer: '两个小时',
      wrong: ['五个小时', '七个小时'],
      meaning: {
        fr: 'Il faut cinq heures pour aller à Shanghai en train, et deux en avion. – Combien d’heures faut-il pour aller à Shanghai en avion ?',
        en: 'It takes five hours to get to Shanghai by train and two by plane. – How many hours does it take to get to Shanghai by plane?',
      },
      why: {
        fr: 'Le train met cinq heures, l’avion deux : 两个小时 (liǎng ge xiǎoshí). Pour une durée on dit « 小时 », pour l’heure qu’il est « 点 ».',
        en: 'The train takes five hours and the plane two: 两个小时 (liǎng ge xiǎoshí). A length of time is 小时, a time on the clock is 点.',
        zh: '坐火车要五个小时，坐飞机只要两个小时。',
      },
    },
    {
      say: ['我们昨天学了第五课，今天学第六课。', '他们今天学第几课？'],
      answer: '第六课',
      wrong: ['第五课', '第七课'],
      meaning: {
        fr: 'Hier, nous avons étudié la leçon cinq ; aujourd’hui, nous étudions la leçon six. – Quelle leçon étudient-ils aujourd’hui ?',
        en: 'Yesterday we studied lesson five; today we’re studying lesson six. – Which lesson are they studying today?',
      },
      why: {
        fr: '« 第 » (dì) fait d’un nombre un rang : 第六课 (dì liù kè), la sixième leçon. La cinquième, c’était hier, 昨天 (zuótiān).',
        en: '第 (dì) turns a number into a place in a row: 第六课 (dì liù kè), lesson six. Lesson five was yesterday, 昨天 (zuótiān).',
        zh: '第五课是昨天学的，今天学第六课。',
      },
    },
    {
      say: ['这件衣服有点儿小，有没有大一点儿的？', '这件衣服怎么样？'],
      answer: '有点儿小',
      wrong: ['有点儿大', '有点儿贵'],
      meaning: {
        fr: 'Ce vêtement est un peu petit ; y en a-t-il un plus grand ? – Comment est ce vêtement ?',
        en: 'This is a little small; is there a bigger one? – What is this piece of clothing like?',
      },
      why: {
        fr: '« 有点儿小 » (yǒudiǎnr xiǎo) : un peu trop petit. « 大一点儿的 » (dà yìdiǎnr de), un plus grand, est ce que l’on demande à la place.',
        en: '有点儿小 (yǒudiǎnr xiǎo) means “a bit too small”. 大一点儿的 (dà yìdiǎnr de), “a bigger one”, is what is asked for instead.',
        zh: '这件衣服小，所以他想要大一点儿的。',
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
      read: '我爱吃妈妈做的饺子。',
      picture: 'dumplings',
      meaning: { fr: 'J’adore les raviolis que fait maman.', en: 'I love the dumplings my mum makes.' },
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont des raviolis. « 妈妈做的 », faits par maman, se place avant, avec « 的 ».',
        en: '饺子 (jiǎozi) are dumplings. 妈妈做的, “made by Mum”, stands before them, with 的.',
        zh: '“妈妈做的”说的是什么饺子，要放在“饺子”前边。',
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
      answer: '在那边，八号房间。',
      meaning: {
        fr: 'Excusez-moi, dans quelle pièce est le docteur Li ? – Là-bas, au numéro huit.',
        en: 'Excuse me, which room is Dr Li in? – Over there, room eight.',
      },
      why: {
        fr: '« 哪个房间 » (nǎge fángjiān) demande quelle pièce ; on répond par son numéro, 八号 (bā hào).',
        en: '哪个房间 (nǎge fángjiān) asks which room, and the reply gives its number, 八号 (bā hào).',
        zh: '“哪个房间”要回答是几号房间。',
      },
    },
    {
      read: '谢谢您，今天的晚饭真好吃！',
      answer: '不客气，明天见！',
      meaning: {
        fr: 'Merci, le dîner était vraiment délicieux ! – Je vous en prie, à demain !',
        en: 'Thank you, dinner was really delicious! – You’re welcome. See you tomorrow!',
      },
      why: {
        fr: 'À « 谢谢 » (xièxie), merci, on répond « 不客气 » (bú kèqi), je vous en prie. « 明天见 » : à demain !',
        en: 'The reply to 谢谢 (xièxie), “thank you”, is 不客气 (bú kèqi), “you’re welcome”. 明天见 means “see you tomorrow”.',
        zh: '别人说“谢谢”，我们回答“不客气”。',
      },
    },
    {
      read: '你们中学有多少学生？',
      answer: '两千三百多个。',
      meaning: {
        fr: 'Combien d’élèves y a-t-il dans votre collège ? – Un peu plus de deux mille trois cents.',
        en: 'How many pupils are there at your secondary school? – A little over two thousand three hundred.',
      },
      why: {
        fr: '« 多少 » (duōshao) demande un nombre. Le « 多 » de la réponse veut dire « un peu plus de » : plus de 2 300.',
        en: '多少 (duōshao) asks for a number. 多 in the reply means “a little over”: more than 2,300.',
        zh: '“多少”问数字。“两千三百多”比2300多一点儿。',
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
        en: 'My elder brother can drive, and so can I.',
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
        fr: '« 哪 » (nǎ), quel, se place devant le classificateur : 哪件 (nǎ jiàn), lequel de ces vêtements ?',
        en: '哪 (nǎ), “which”, stands before the measure word: 哪件 (nǎ jiàn), which of these clothes?',
        zh: '衣服很多，问喜欢的是哪一件，用“哪”。',
      },
    },
  ],
} satisfies Hsk1Paper;
