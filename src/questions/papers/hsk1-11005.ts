import type { Hsk1Paper } from '../paper-format';

export default {
  audio_true_false_with_image: [
    {
      say: '坐火车',
      picture: 'take_plane',
      fits: false,
      why: {
        fr: '« 坐火车 » (zuò huǒchē), c’est prendre le train. L’image montre un avion : 飞机 (fēijī).',
        en: '坐火车 (zuò huǒchē) is to go by train. The picture shows a plane: 飞机 (fēijī).',
        zh: '图片上的人要坐飞机，不是坐火车。',
      },
    },
    {
      say: '男医生',
      picture: 'doctor',
      fits: false,
      why: {
        fr: '« 男 » (nán) veut dire « homme, masculin ». L’image montre une femme médecin : 女医生 (nǚ yīshēng).',
        en: '男 (nán) means “male”. The doctor in the picture is a woman: 女医生 (nǚ yīshēng).',
        zh: '图片上的医生是女的，所以是“女医生”。',
      },
    },
    {
      say: '开车',
      picture: 'driver',
      fits: true,
      why: {
        fr: '« 开车 » (kāichē) veut dire « conduire ». Le passager, lui, est assis dans la voiture : 坐车 (zuò chē).',
        en: '开车 (kāichē) means “to drive”. For a passenger one says 坐车 (zuò chē).',
        zh: '图片上是一个人和他的车，他在开车。',
      },
    },
    {
      say: '很多钱',
      picture: 'money',
      fits: true,
      why: {
        fr: '« 钱 » (qián), c’est l’argent, et « 很多 » (hěn duō) veut dire « beaucoup de ».',
        en: '钱 (qián) is money, and 很多 (hěn duō) means “a lot of”.',
        zh: '图片上都是钱。',
      },
    },
    {
      say: '买水果',
      picture: 'buy_fruit',
      fits: true,
      why: {
        fr: '« 买水果 » (mǎi shuǐguǒ) : acheter des fruits. Attention au ton : « 卖 » (mài), au quatrième ton, veut dire « vendre ».',
        en: '买水果 (mǎi shuǐguǒ) is to buy fruit. Mind the tone: 卖 (mài), with the fourth tone, means “to sell”.',
        zh: '图片上的人在买水果。“买”是第三声，“卖”是第四声。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '下雨了，我们坐出租车回家吧。',
      picture: 'taxi',
      others: ['train', 'plane'],
      why: {
        fr: '« 出租车 » (chūzūchē), c’est le taxi. « 火车 » (huǒchē), le train, finit aussi par « 车 ».',
        en: '出租车 (chūzūchē) is a taxi. 火车 (huǒchē), a train, also ends in 车.',
        zh: '他们坐的是“出租车”，不是“火车”。',
      },
    },
    {
      say: '我哥哥在饭店工作，他做的菜很好吃。',
      picture: 'cook',
      others: ['male_doctor', 'driver'],
      why: {
        fr: '« 做的菜 » (zuò de cài) : les plats qu’il prépare. Le frère est donc cuisinier dans un restaurant, « 饭店 » (fàndiàn).',
        en: '做的菜 (zuò de cài) is “the dishes he makes”. So the brother is a cook in a restaurant, 饭店 (fàndiàn).',
        zh: '哥哥在饭店做菜，不是医生，也不开车。',
      },
    },
    {
      say: '我在书店前边，你什么时候到？',
      picture: 'bookshop',
      others: ['clothes_shop', 'restaurant'],
      why: {
        fr: '« 书店 » (shūdiàn), c’est la librairie. Le restaurant, « 饭店 » (fàndiàn), finit par la même syllabe.',
        en: '书店 (shūdiàn) is a bookshop. A restaurant, 饭店 (fàndiàn), ends with the same syllable.',
        zh: '“书店”和“饭店”都有“店”字，要听清楚第一个字。',
      },
    },
    {
      say: '李先生，您请坐，请喝茶。',
      picture: 'tea',
      others: ['water', 'coffee'],
      why: {
        fr: '« 请喝茶 » (qǐng hē chá) : « prenez donc du thé ». L’eau se dit « 水 » (shuǐ).',
        en: '请喝茶 (qǐng hē chá) is “please have some tea”. Water is 水 (shuǐ).',
        zh: '给李先生喝的是“茶”。',
      },
    },
    {
      say: '火车上午十点半到上海。',
      picture: 'half_past_ten',
      others: ['half_past_four', 'ten_oclock'],
      why: {
        fr: '« 十点半 » (shí diǎn bàn) : dix heures et demie. « 十 » (shí, dix) et « 四 » (sì, quatre) se ressemblent : fiez-vous au ton.',
        en: '十点半 (shí diǎn bàn) is half past ten. 十 (shí, ten) and 四 (sì, four) sound alike, so go by the tone.',
        zh: '“十”是第二声，“四”是第四声。句子里说的是“十点半”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['请问，医院在哪儿？', '在那边，那个学校的后边。'],
      picture: 'hospital',
      why: {
        fr: 'On cherche l’hôpital : 医院 (yīyuàn). L’école (学校) ne sert que de repère : il est derrière, « 后边 » (hòubian).',
        en: 'Somebody is looking for the hospital: 医院 (yīyuàn). The school (学校) only helps to find it: it is behind, 后边 (hòubian).',
        zh: '他要去的地方是医院，医院在学校的后边。',
      },
    },
    {
      say: ['请问，王女士在吗？', '在，她正在打电话，您坐一下吧。'],
      picture: 'phone_call',
      why: {
        fr: '« 正在打电话 » (zhèngzài dǎ diànhuà) : elle est justement au téléphone.',
        en: '正在打电话 (zhèngzài dǎ diànhuà): she is on the phone right now.',
        zh: '王女士现在正在打电话。',
      },
    },
    {
      say: ['你的电脑很贵吧？', '不太贵，三千块。'],
      picture: 'computer',
      why: {
        fr: '« 电脑 » (diànnǎo), l’ordinateur, et « 电话 » (diànhuà), le téléphone, commencent de la même façon : 电, l’électricité.',
        en: '电脑 (diànnǎo), a computer, and 电话 (diànhuà), a telephone, begin alike: 电 is electricity.',
        zh: '他们说的是“电脑”，不是“电话”。',
      },
    },
    {
      say: ['中午去哪儿吃饭？', '去公司后边的饭店吧。'],
      picture: 'restaurant',
      why: {
        fr: 'Ils vont manger au « 饭店 » (fàndiàn), le restaurant ; l’entreprise (公司) dit seulement où il se trouve.',
        en: 'They are going to eat at the 饭店 (fàndiàn), the restaurant; the company (公司) only says where it is.',
        zh: '他们中午去饭店吃饭，饭店在公司后边。',
      },
    },
    {
      say: ['你认识那个人吗？', '认识，是我们的汉语老师。'],
      picture: 'teacher',
      why: {
        fr: '« 认识 » (rènshi), c’est connaître quelqu’un ; la personne est leur professeure de chinois : 汉语老师 (Hànyǔ lǎoshī).',
        en: '认识 (rènshi) is to know somebody; the person is their Chinese teacher: 汉语老师 (Hànyǔ lǎoshī).',
        zh: '那个人是他们的汉语老师。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['苹果三块钱一个，我买了四个。', '四个苹果多少钱？'],
      answer: '十二块',
      wrong: ['三块', '七块'],
      why: {
        fr: '« 三块钱一个 » (sān kuài qián yí ge) : trois yuans la pomme. Pour quatre pommes, cela fait douze yuans : 十二块 (shí’èr kuài).',
        en: '三块钱一个 (sān kuài qián yí ge): three yuan each. Four apples make twelve yuan: 十二块 (shí’èr kuài).',
        zh: '一个苹果三块钱，四个就是十二块。',
      },
    },
    {
      say: ['我们明天九点上班，我八点四十分到公司。', '他明天几点到公司？'],
      answer: '八点四十分',
      wrong: ['八点十四分', '九点'],
      why: {
        fr: 'Le travail commence à neuf heures, mais il arrive à 8 h 40. « 四十 » (sìshí), c’est quarante ; « 十四 » (shísì), quatorze.',
        en: 'Work starts at nine, but he arrives at 8:40. 四十 (sìshí) is forty; 十四 (shísì) is fourteen.',
        zh: '九点上班，他八点四十分到公司。“四十”和“十四”不一样。',
      },
    },
    {
      say: ['我女朋友是法国人，现在在北京学习汉语。', '他女朋友是哪国人？'],
      answer: '法国人',
      wrong: ['中国人', '英国人'],
      why: {
        fr: 'Elle étudie à Pékin, mais elle est française : 法国人 (Fǎguó rén). « 哪国人 » (nǎ guó rén) demande la nationalité.',
        en: 'She is studying in Beijing, but she is French: 法国人 (Fǎguó rén). 哪国人 (nǎ guó rén) asks for a nationality.',
        zh: '她在北京学习，可是她是法国人。',
      },
    },
    {
      say: ['我住三零六房间，小李住三零九。', '小李住哪个房间？'],
      answer: '三零九',
      wrong: ['三零六', '九零三'],
      why: {
        fr: 'La chambre 306 (三零六) est celle de la personne qui parle ; Xiao Li est à la 309 : 三零九 (sān líng jiǔ).',
        en: 'Room 306 (三零六) is the speaker’s; Xiao Li is in 309: 三零九 (sān líng jiǔ).',
        zh: '说话的人住三零六，小李住三零九。',
      },
    },
    {
      say: ['小张今天没来上班，他去医院看病了。', '小张怎么了？'],
      answer: '生病了',
      wrong: ['下班了', '回家了'],
      why: {
        fr: '« 去医院看病 » (qù yīyuàn kànbìng), c’est aller consulter à l’hôpital : Xiao Zhang est malade, 生病了 (shēngbìng le).',
        en: '去医院看病 (qù yīyuàn kànbìng) is to go and see a doctor at the hospital: Xiao Zhang is ill, 生病了 (shēngbìng le).',
        zh: '他去医院看病，说明他生病了。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '公司',
      picture: 'company',
      fits: true,
      why: {
        fr: '« 公司 » (gōngsī) veut dire « entreprise » ; l’image montre un immeuble de bureaux.',
        en: '公司 (gōngsī) means “company”; the picture shows an office building.',
        zh: '图片上的楼里有公司，很多人在那里上班。',
      },
    },
    {
      read: '火车',
      picture: 'taxi',
      fits: false,
      why: {
        fr: '« 火车 » (huǒchē), c’est le train. L’image montre un taxi : 出租车 (chūzūchē).',
        en: '火车 (huǒchē) is a train. The picture shows a taxi: 出租车 (chūzūchē).',
        zh: '图片上是出租车，不是火车。',
      },
    },
    {
      read: '高兴',
      picture: 'sad',
      fits: false,
      why: {
        fr: '« 高兴 » (gāoxìng) veut dire « content ». La personne de l’image pleure : elle n’est pas contente, 不高兴 (bù gāoxìng).',
        en: '高兴 (gāoxìng) means “happy”. The face in the picture is crying: 不高兴 (bù gāoxìng), unhappy.',
        zh: '图片上的人哭了，他不高兴。',
      },
    },
    {
      read: '说话',
      picture: 'speak',
      fits: true,
      why: {
        fr: '« 说话 » (shuōhuà) veut dire « parler ».',
        en: '说话 (shuōhuà) means “to speak”.',
        zh: '图片上的人正在说话。',
      },
    },
    {
      read: '电脑',
      picture: 'phone',
      fits: false,
      why: {
        fr: '« 电脑 » (diànnǎo), c’est l’ordinateur. L’image montre un téléphone portable : 手机 (shǒujī).',
        en: '电脑 (diànnǎo) is a computer. The picture shows a mobile phone: 手机 (shǒujī).',
        zh: '图片上是手机，不是电脑。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '王先生明天坐飞机去法国。',
      picture: 'take_plane',
      why: {
        fr: '« 坐飞机 » (zuò fēijī) : prendre l’avion. Pour les moyens de transport, on dit « 坐 », s’asseoir.',
        en: '坐飞机 (zuò fēijī) is to take a plane. With means of transport one uses 坐, to sit.',
        zh: '王先生要坐飞机，所以是有飞机的图片。',
      },
    },
    {
      read: '姐姐非常喜欢她的新电脑。',
      picture: 'use_computer',
      why: {
        fr: '« 新电脑 » (xīn diànnǎo) : un nouvel ordinateur. C’est la seule image où l’on en voit un.',
        en: '新电脑 (xīn diànnǎo) is a new computer, and only one picture shows one.',
        zh: '只有一张图片上有电脑。',
      },
    },
    {
      read: '这里的衣服真便宜，我买了三件。',
      picture: 'buy_clothes',
      why: {
        fr: '« 便宜 » (piányi) veut dire « bon marché ». Il s’agit d’achats de vêtements : 衣服 (yīfu).',
        en: '便宜 (piányi) means “cheap”. Somebody has been buying clothes: 衣服 (yīfu).',
        zh: '说话的人买了三件衣服。',
      },
    },
    {
      read: '请在这里写一下您的名字。',
      picture: 'write',
      why: {
        fr: '« 写一下 » (xiě yíxià) : écrivez, s’il vous plaît. « 一下 » après un verbe rend la demande plus douce.',
        en: '写一下 (xiě yíxià) is “please write”. 一下 after a verb makes a request softer.',
        zh: '“写名字”要用手和笔。',
      },
    },
    {
      read: '谁有问题？现在可以问老师。',
      picture: 'ask',
      why: {
        fr: '« 问 » (wèn), c’est poser une question, « 问题 » (wèntí) : pour cela, on lève la main.',
        en: '问 (wèn) is to ask, and 问题 (wèntí) a question: to ask one, you raise your hand.',
        zh: '想问老师问题的时候，学生要举手。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '先生，您去哪儿？',
      answer: '我去北京大学。',
      why: {
        fr: '« 去哪儿 » (qù nǎr) demande où l’on va ; seule « 北京大学 » (Běijīng Dàxué), l’Université de Pékin, est un lieu.',
        en: '去哪儿 (qù nǎr) asks where somebody is going; 北京大学 (Běijīng Dàxué), Peking University, is the only place.',
        zh: '“哪儿”问地方，“北京大学”是一个地方。',
      },
    },
    {
      read: '请问，这个字怎么读？',
      answer: '对不起，我也不认识。',
      why: {
        fr: '« 认识 » (rènshi) se dit des gens que l’on connaît, mais aussi des caractères que l’on sait lire.',
        en: '认识 (rènshi) is used for people one knows, and also for characters one can read.',
        zh: '“不认识”这个字，就是不知道怎么读。',
      },
    },
    {
      read: '你们学校有多少学生？',
      answer: '有八百个。',
      why: {
        fr: '« 多少学生 » (duōshao xuéshēng), « combien d’élèves », appelle un nombre suivi du classificateur « 个 ».',
        en: '多少学生 (duōshao xuéshēng), “how many students”, calls for a number followed by the measure word 个.',
        zh: '“多少”问数字，回答是“八百个”。',
      },
    },
    {
      read: '火车什么时候到？',
      answer: '还有十分钟。',
      why: {
        fr: '« 什么时候 » (shénme shíhou) veut dire « quand » ; « 还有十分钟 » (hái yǒu shí fēnzhōng) : encore dix minutes.',
        en: '什么时候 (shénme shíhou) means “when”; 还有十分钟 (hái yǒu shí fēnzhōng) is “another ten minutes”.',
        zh: '“什么时候”问时间，“十分钟”是时间。',
      },
    },
    {
      read: '对不起，我来晚了。',
      answer: '没关系，请坐。',
      why: {
        fr: 'À « 对不起 » (duìbuqǐ), « pardon », on répond « 没关系 » (méi guānxi), « ce n’est pas grave ».',
        en: 'To 对不起 (duìbuqǐ), “sorry”, one replies 没关系 (méi guānxi), “that’s all right”.',
        zh: '别人说“对不起”，我们可以说“没关系”。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '小王会说汉语，____会写汉字。',
      answer: '也',
      why: {
        fr: '« 也 » (yě), « aussi », relie les deux choses qu’il sait faire ; il se place devant le verbe.',
        en: '也 (yě), “also”, joins the two things he can do; it stands before the verb.',
        zh: '说汉语、写汉字，他都会，所以用“也”。',
      },
    },
    {
      read: '张先生现在不____公司，您明天再来吧。',
      answer: '在',
      why: {
        fr: '« 在 » (zài) devant un lieu veut dire « être à » : 不在公司, il n’est pas au bureau.',
        en: '在 (zài) before a place means “to be at”: 不在公司, he is not in the office.',
        zh: '“在”后边是地方：不在公司。',
      },
    },
    {
      read: '到了北京，请____我打电话。',
      answer: '给',
      why: {
        fr: '« 给……打电话 » (gěi… dǎ diànhuà) : téléphoner à quelqu’un. La personne se place entre les deux.',
        en: '给……打电话 (gěi… dǎ diànhuà) is to phone somebody. The person goes in between.',
        zh: '打电话的时候，我们说“给”一个人打电话。',
      },
    },
    {
      read: '我今天很____，没有时间吃午饭。',
      answer: '忙',
      why: {
        fr: 'Après « 很 » vient un adjectif ; celui qui n’a pas le temps (没有时间) est occupé : 忙 (máng).',
        en: 'An adjective follows 很; somebody who has no time (没有时间) is busy: 忙 (máng).',
        zh: '没有时间吃午饭，说明他很“忙”。',
      },
    },
    {
      read: '坐出租车去那儿要二十____。',
      answer: '分钟',
      why: {
        fr: 'Après « 要二十 », « il faut vingt », il manque une durée : 分钟 (fēnzhōng), minutes.',
        en: 'After 要二十, “it takes twenty”, a length of time is missing: 分钟 (fēnzhōng), minutes.',
        zh: '“二十分钟”说的是要多少时间。',
      },
    },
  ],
} satisfies Hsk1Paper;
