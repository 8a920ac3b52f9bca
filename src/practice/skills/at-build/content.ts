/**
 * The HSK 1 skill questions. Each: question, right answer, three wrong ones, then what decides, in French and English.
 * `npm run check` reads them with the word list of the level.
 */
export type Question = [
  stem: string,
  right: string,
  wrong: [string, string, string],
  reason: [zh: string, fr: string, en: string],
];

/**
 * Every text has two questions that its own paragraphs decide. Wrong answers often borrow words
 * from the text, so check a new one against all paragraphs: 五只 tempts because the big cats are
 * five years old, but there are two of them. An answer may need two steps: one phone costs 3,000
 * and the second shop's 2,000, he buys the one for 2,000, hence 第二家商店. The Chinese part of a
 * reason may shorten or join sentences, as it does there, so it cannot be relied on to occur word
 * for word in `paragraphs`. Each `id` occurs once in the list.
 */
export const readings: { id: string; paragraphs: string[]; questions: Question[] }[] = [
  {
    id: 'sunday',
    paragraphs: [
      '今天是星期天，小李不上班。',
      '上午他在家看书，中午和妈妈去饭店吃饺子。',
      '下午天气很好，他和小狗去外边玩。',
    ],
    questions: [
      [
        '小李上午做什么？',
        '看书',
        ['上班', '吃饺子', '和小狗玩'],
        [
          '上午他在家看书。',
          'Le matin (上午 shàngwǔ), il lit à la maison. Les raviolis sont pour midi, le chien pour l’après-midi.',
          'In the morning (上午 shàngwǔ) he reads at home. The dumplings come at noon, the dog in the afternoon.',
        ],
      ],
      [
        '小李中午和谁吃饭？',
        '妈妈',
        ['爸爸', '同学', '女朋友'],
        [
          '中午和妈妈去饭店吃饺子。',
          'À midi (中午 zhōngwǔ), il va au restaurant avec sa mère (和妈妈 hé māma).',
          'At noon (中午 zhōngwǔ) he goes to a restaurant with his mother (和妈妈 hé māma).',
        ],
      ],
    ],
  },
  {
    id: 'room',
    paragraphs: [
      '我叫安娜，是法国人，现在住在北京。',
      '我的房间不大，里边有桌子、椅子和电脑，没有电视。',
      '我家外边有一个超市，那里的水果很便宜，我喜欢去那里买苹果。',
    ],
    questions: [
      [
        '安娜的房间里没有什么？',
        '电视',
        ['电脑', '桌子', '椅子'],
        [
          '里边有桌子、椅子和电脑，没有电视。',
          'Il y a une table, des chaises et un ordinateur, mais pas de télévision (没有电视 méiyǒu diànshì).',
          'There’s a table, some chairs and a computer, but no television (没有电视 méiyǒu diànshì).',
        ],
      ],
      [
        '那个超市的水果怎么样？',
        '很便宜',
        ['不好吃', '有点儿贵', '非常少'],
        [
          '那里的水果很便宜。',
          'Les fruits y sont bon marché (便宜 piányi). 贵 guì veut dire le contraire : cher.',
          'The fruit there is cheap (便宜 piányi). 贵 guì means the opposite: expensive.',
        ],
      ],
    ],
  },
  {
    id: 'ill',
    paragraphs: [
      '昨天我弟弟生病了，没去上学。',
      '妈妈很忙，爸爸和弟弟坐出租车去了医院。',
      '医生说：“没事，你回家多喝水，多睡觉。”',
    ],
    questions: [
      [
        '谁和弟弟去了医院？',
        '爸爸',
        ['妈妈', '老师', '姐姐'],
        [
          '爸爸和弟弟坐出租车去了医院。',
          'C’est le père (爸爸 bàba) qui y va en taxi avec lui : la mère est occupée (很忙 hěn máng).',
          'It is their father (爸爸 bàba) who goes there with him by taxi: their mother is busy (很忙 hěn máng).',
        ],
      ],
      [
        '医生觉得弟弟怎么样？',
        '没事',
        ['不想喝水', '很忙', '不爱睡觉'],
        [
          '医生说：“没事。”',
          'Le médecin dit que ce n’est rien (没事 méishì) : il suffit de boire et de dormir.',
          'The doctor says it is nothing (没事 méishì): he just has to drink and sleep.',
        ],
      ],
    ],
  },
  {
    id: 'phone',
    paragraphs: [
      '小王想买新手机，今天去了两家商店。',
      '第一家商店的手机很漂亮，三千块。第二家的也很好看，两千块。',
      '他觉得三千块太贵了，买了两千块的。',
    ],
    questions: [
      [
        '小王在哪儿买了手机？',
        '第二家商店',
        ['第一家商店', '超市', '书店'],
        [
          '第二家的两千块。他买了两千块的。',
          'Il prend celui à 2 000 yuans, et c’est celui du deuxième magasin (第二家 dì èr jiā).',
          'He takes the one for 2,000 yuan, and that is the one in the second shop (第二家 dì èr jiā).',
        ],
      ],
      [
        '第一家商店的手机怎么样？',
        '漂亮，也贵',
        ['漂亮，也便宜', '不漂亮，很贵', '不漂亮，很便宜'],
        [
          '手机很漂亮，三千块。他觉得三千块太贵了。',
          'Ce téléphone est beau (漂亮 piàoliang), mais Xiao Wang le trouve trop cher (太贵了 tài guì le).',
          'That phone is beautiful (漂亮 piàoliang), but Xiao Wang finds it too expensive (太贵了 tài guì le).',
        ],
      ],
    ],
  },
  {
    id: 'teacher',
    paragraphs: [
      '王老师是我们的中文老师，她今年三十岁。',
      '上课的时候，她喜欢唱中文歌，我们都很爱听。',
      '她家没有狗，有三只猫。小猫一岁，两只大猫五岁。',
    ],
    questions: [
      [
        '上课的时候，王老师喜欢做什么？',
        '唱歌',
        ['喝茶', '看电影', '打电话'],
        [
          '上课的时候，她喜欢唱中文歌。',
          'En cours (上课的时候 shàngkè de shíhou), elle aime chanter des chansons chinoises.',
          'In class (上课的时候 shàngkè de shíhou) she likes to sing Chinese songs.',
        ],
      ],
      [
        '王老师家有几只大猫？',
        '两只',
        ['一只', '三只', '五只'],
        [
          '小猫一岁，两只大猫五岁。',
          'Elle a trois chats, dont deux grands (两只大猫 liǎng zhī dà māo). 五 est leur âge.',
          'She has three cats, two of them big (两只大猫 liǎng zhī dà māo). 五 is their age.',
        ],
      ],
    ],
  },
];

/** What one hears, then the question about it. */
export const listening: [heard: string, ...question: Question][] = [
  [
    '喂，妈妈，我今天很忙，晚上不回家吃饭了。',
    '他在和谁说话？',
    '妈妈',
    ['医生', '同学', '女儿'],
    [
      '喂，妈妈，我今天很忙，晚上不回家吃饭了。',
      '« Allô, maman, je suis très occupé aujourd’hui, je ne rentre pas dîner. » Il appelle sa mère dès le début.',
      '“Hello, Mum, I’m very busy today, I won’t be home for dinner.” He names his mother at the very beginning.',
    ],
  ],
  [
    '现在两点半，我们三点去看电影，五点回家。',
    '他们几点去看电影？',
    '三点',
    ['两点', '两点半', '五点'],
    [
      '现在两点半，我们三点去看电影，五点回家。',
      '« Il est deux heures et demie, nous allons au cinéma à trois heures (三点 sān diǎn) et rentrons à cinq heures. »',
      '“It’s half past two, we’re going to the cinema at three (三点 sān diǎn) and coming home at five.”',
    ],
  ],
  [
    '苹果五块钱，牛奶十块钱，面包八块钱。',
    '牛奶多少钱？',
    '十块',
    ['五块', '八块', '四块'],
    [
      '苹果五块钱，牛奶十块钱，面包八块钱。',
      '« Les pommes coûtent cinq yuans, le lait (牛奶 niúnǎi) dix, le pain huit. »',
      '“The apples are five yuan, the milk (牛奶 niúnǎi) is ten, the bread eight.”',
    ],
  ],
  [
    '外边下雪了，真冷，我们在家看电视吧。',
    '现在天气怎么样？',
    '下雪了',
    ['下雨了', '有点儿热', '非常好'],
    [
      '外边下雪了，真冷，我们在家看电视吧。',
      '« Il neige dehors (下雪了 xià xuě le), il fait vraiment froid, regardons la télévision à la maison. » La pluie, c’est 雨 yǔ.',
      '“It’s snowing outside (下雪了 xià xuě le), it’s really cold, let’s stay in and watch TV.” Rain is 雨 yǔ.',
    ],
  ],
  [
    '我哥哥是医生，姐姐是老师，我是大学生。',
    '他姐姐做什么工作？',
    '老师',
    ['医生', '大学生', '没有工作'],
    [
      '我哥哥是医生，姐姐是老师，我是大学生。',
      '« Mon grand frère est médecin, ma grande sœur (姐姐 jiějie) professeur, et moi étudiant. »',
      '“My older brother is a doctor, my older sister (姐姐 jiějie) a teacher, and I’m a student.”',
    ],
  ],
  [
    '你的手机在椅子上，不在桌子上。',
    '手机在哪儿？',
    '椅子上',
    ['桌子上', '车里', '电脑上'],
    [
      '你的手机在椅子上，不在桌子上。',
      '« Ton téléphone est sur la chaise (椅子上 yǐzi shang), pas sur la table. » 不在 búzài écarte la table.',
      '“Your phone is on the chair (椅子上 yǐzi shang), not on the table.” 不在 búzài rules the table out.',
    ],
  ],
  [
    '明天是星期六，我不上班，想去看爸爸妈妈。',
    '今天星期几？',
    '星期五',
    ['星期六', '星期四', '星期日'],
    [
      '明天是星期六。',
      '« Demain, c’est samedi » (明天 míngtiān) : nous sommes donc vendredi (星期五 xīngqīwǔ).',
      '“Tomorrow is Saturday” (明天 míngtiān), so today is Friday (星期五 xīngqīwǔ).',
    ],
  ],
  [
    '这件衣服真漂亮！太贵了，我不买了。',
    '他怎么不买这件衣服？',
    '太贵了',
    ['太小了', '太大了', '不好看'],
    [
      '太贵了，我不买了。',
      '« Ce vêtement est vraiment beau ! Il est trop cher (太贵了 tài guì le), je ne le prends pas. »',
      '“This is really beautiful! It’s too expensive (太贵了 tài guì le), I won’t buy it.”',
    ],
  ],
  [
    '我家有五口人：爸爸、妈妈、两个姐姐和我。',
    '他有几个姐姐？',
    '两个',
    ['一个', '三个', '五个'],
    [
      '爸爸、妈妈、两个姐姐和我。',
      '« Nous sommes cinq dans la famille : mes parents, mes deux grandes sœurs (两个姐姐 liǎng ge jiějie) et moi. »',
      '“There are five of us in my family: my parents, my two older sisters (两个姐姐 liǎng ge jiějie) and me.”',
    ],
  ],
  [
    '早上我坐出租车去学校，下午坐朋友的车回家。',
    '他早上怎么去学校？',
    '坐出租车',
    ['坐朋友的车', '坐火车', '开车'],
    [
      '早上我坐出租车去学校。',
      'Le matin (早上 zǎoshang), il prend un taxi (出租车 chūzūchē). La voiture de son ami, c’est pour le retour.',
      'In the morning (早上 zǎoshang) he takes a taxi (出租车 chūzūchē). His friend’s car is for the way home.',
    ],
  ],
];

/** A sentence that is wrong, then what it should be. */
export const mistakes: [
  wrong: string,
  right: string,
  others: [string, string, string],
  reason: Question[3],
][] = [
  [
    '我去学校明天。',
    '我明天去学校。',
    ['我去明天学校。', '学校去我明天。', '我去学校在明天。'],
    [
      '我明天去学校。',
      '« Je vais à l’école demain. » Le moment (明天 míngtiān) se place avant le verbe.',
      '“I’m going to school tomorrow.” The time (明天 míngtiān) stands before the verb.',
    ],
  ],
  [
    '我吃饭在家。',
    '我在家吃饭。',
    ['我吃在家饭。', '我吃饭家在。', '家在我吃饭。'],
    [
      '我在家吃饭。',
      '« Je mange à la maison. » Le lieu avec 在 (在家 zài jiā) se place avant le verbe.',
      '“I eat at home.” The place with 在 (在家 zài jiā) stands before the verb.',
    ],
  ],
  [
    '我有三书。',
    '我有三本书。',
    ['我有三书本。', '我有本三书。', '我有三件书。'],
    [
      '我有三本书。',
      '« J’ai trois livres. » Entre un nombre et un nom, il faut un spécificatif : 本 běn pour les livres, 件 jiàn pour les vêtements.',
      '“I have three books.” A number and its noun need a measure word between them: 本 běn for books, 件 jiàn for clothes.',
    ],
  ],
  [
    '我有二个姐姐。',
    '我有两个姐姐。',
    ['我有个二姐姐。', '我有第二个姐姐们。', '我二有个姐姐。'],
    [
      '我有两个姐姐。',
      '« J’ai deux grandes sœurs. » Devant un spécificatif, « deux » se dit 两 liǎng, et non 二 èr.',
      '“I have two older sisters.” Before a measure word, “two” is 两 liǎng, not 二 èr.',
    ],
  ],
  [
    '你叫什么名字吗？',
    '你叫什么名字？',
    ['什么你叫名字？', '你叫名字什么吗？', '你吗叫什么名字？'],
    [
      '你叫什么名字？',
      '« Comment t’appelles-tu ? » 什么 shénme pose déjà la question : 吗 ma serait de trop.',
      '“What’s your name?” 什么 shénme already asks the question, so there is no 吗 ma.',
    ],
  ],
  [
    '昨天我不去上班了。',
    '昨天我没去上班。',
    ['昨天我没去上班了。', '昨天我去没上班。', '昨天我不没去上班。'],
    [
      '昨天我没去上班。',
      '« Hier, je ne suis pas allé au travail. » Ce qui n’a pas eu lieu se nie avec 没 méi, et sans 了 le.',
      '“I didn’t go to work yesterday.” What didn’t happen takes 没 méi, and no 了 le.',
    ],
  ],
  [
    '也我喜欢猫。',
    '我也喜欢猫。',
    ['我喜欢也猫。', '我喜欢猫也。', '喜欢也我猫。'],
    [
      '我也喜欢猫。',
      '« Moi aussi, j’aime les chats. » 也 yě se place après le sujet et avant le verbe.',
      '“I like cats too.” 也 yě stands after the subject and before the verb.',
    ],
  ],
  [
    '我有三个朋友们。',
    '我有三个朋友。',
    ['我有三个们朋友。', '我有朋友们三。', '我有三朋友们。'],
    [
      '我有三个朋友。',
      '« J’ai trois amis. » Après un nombre, on ne met pas 们 men.',
      '“I have three friends.” After a number there is no 们 men.',
    ],
  ],
  [
    '我不有车。',
    '我没有车。',
    ['我有不车。', '我不没有车。', '我没是车。'],
    [
      '我没有车。',
      '« Je n’ai pas de voiture. » 有 yǒu se nie toujours avec 没 méi.',
      '“I don’t have a car.” 有 yǒu is always negated with 没 méi.',
    ],
  ],
  [
    '今天是三号五月。',
    '今天是五月三号。',
    ['今天是三五月号。', '今天是号三月五。', '今天三号是五月。'],
    [
      '今天是五月三号。',
      '« Nous sommes le 3 mai. » En chinois, le mois (月 yuè) vient avant le jour (号 hào).',
      '“Today is the 3rd of May.” In Chinese the month (月 yuè) comes before the day (号 hào).',
    ],
  ],
];
