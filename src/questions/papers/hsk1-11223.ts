/*
 * Provides a practice paper on dates, ages and clock times as one constant object, without
 * functions or state. Prompts that are heard come first and prompts that are read follow; each
 * carries its solution beside it. Learner explanations come in French, English and Chinese,
 * whereas `meaning` has only French and English, since the prompt is already Chinese. Many
 * solutions are worked out from a number or weekday in the prompt, so editing one figure can
 * change the answer, the wrong choices, both translations and all three explanations. The
 * type-only import lets the compiler check the structure and leaves no import at runtime.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Calendar facts must agree. Thursday is 9 June, so Saturday is 9 + 2 = 11 June; the wrong 六月九号 is
 * merely today. Eighteen next year gives 18 − 1 = 17 now, and a doctor in on Wednesday, which is
 * tomorrow, makes today Tuesday. The diary in `text_image_choice` shares one calendar: 2 May and
 * 16 May are both Saturdays, 14 days apart, and 20 May, four days on, is Wednesday. Its first
 * `why` speaks of all five texts, so keep them a diary. In `matching_q_a`, the note on 一点儿 refers
 * to another item's `answer`, so edit those two together.
 */
export default {
  theme: { fr: 'Jours et heures', en: 'Days and times', zh: '日期和时间' },
  audio_true_false_with_image: [
    {
      say: '九点',
      picture: 'six_oclock',
      fits: false,
      meaning: { fr: 'neuf heures', en: 'nine o’clock' },
      why: {
        fr: '« 九点 » (jiǔ diǎn), c’est neuf heures. L’horloge indique six heures : 六点 (liù diǎn), qui rime avec lui.',
        en: '九点 (jiǔ diǎn) is nine o’clock. The clock says six: 六点 (liù diǎn), which rhymes with it.',
        zh: '钟上是六点。“九”和“六”听起来有点儿像。',
      },
    },
    {
      say: '今天上午',
      picture: 'night',
      fits: false,
      meaning: { fr: 'ce matin', en: 'this morning' },
      why: {
        fr: '« 上午 » (shàngwǔ), c’est la matinée, avant midi. Sur l’image, il fait nuit : 晚上 (wǎnshang).',
        en: '上午 (shàngwǔ) is the time before noon. In the picture it is night: 晚上 (wǎnshang).',
        zh: '“上午”是白天，图片上是晚上。',
      },
    },
    {
      say: '去看病',
      picture: 'see_doctor',
      fits: true,
      meaning: { fr: 'aller chez le médecin', en: 'to go to the doctor’s' },
      why: {
        fr: '« 看病 » (kànbìng), mot à mot « regarder la maladie », c’est consulter un médecin, 医生.',
        en: '看病 (kànbìng), word for word “to look at the illness”, is to see a doctor, 医生.',
        zh: '图片上的人病了，他去看医生。',
      },
    },
    {
      say: '天很冷',
      picture: 'cold',
      fits: true,
      meaning: { fr: 'il fait très froid', en: 'it’s very cold' },
      why: {
        fr: '« 冷 » (lěng), froid : le visage est bleu, et un flocon tombe à côté.',
        en: '冷 (lěng) is cold: the face is blue, and there is a snowflake beside it.',
        zh: '图片上有雪花，这个人觉得很冷。',
      },
    },
    {
      say: '两个小学生',
      picture: 'pupils',
      fits: true,
      meaning: { fr: 'deux écoliers', en: 'two primary-school pupils' },
      why: {
        fr: '« 小学生 » (xiǎoxuéshēng), ce sont les élèves de l’école primaire, 小学 (xiǎoxué) : ici un garçon et une fille.',
        en: '小学生 (xiǎoxuéshēng) are pupils of a primary school, 小学 (xiǎoxué): here a boy and a girl.',
        zh: '图片上有一个学校和两个学生。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '妹妹今天八岁了，大家都来我们家吃晚饭。',
      picture: 'birthday',
      others: ['baby', 'go_to_school'],
      meaning: {
        fr: 'Ma petite sœur a huit ans aujourd’hui ; tout le monde vient dîner chez nous.',
        en: 'My younger sister’s eight today. Everyone’s coming to our place for dinner.',
      },
      why: {
        fr: '« 今天八岁了 » (jīntiān bā suì le) : elle a huit ans depuis aujourd’hui, c’est donc son anniversaire.',
        en: '今天八岁了 (jīntiān bā suì le): she has been eight since today, so it is her birthday.',
        zh: '昨天七岁，“今天八岁了”，就是今天过生日。',
      },
    },
    {
      say: '今天是五号，公司给我们钱了。',
      picture: 'money',
      others: ['gift', 'phone'],
      meaning: {
        fr: 'Nous sommes le cinq, l’entreprise nous a donné notre argent.',
        en: 'It’s the fifth today. The company’s paid us.',
      },
      why: {
        fr: '« 钱 » (qián), c’est l’argent. « 给 » (gěi), donner, se dit aussi d’un cadeau, mais ici c’est la paie.',
        en: '钱 (qián) is money. 给 (gěi), to give, is said of presents too, but this is the pay.',
        zh: '公司给的是钱，不是礼物。',
      },
    },
    {
      say: '明年一月，我们想去北京看雪。',
      picture: 'snow',
      others: ['rain', 'sun'],
      meaning: {
        fr: 'En janvier prochain, nous aimerions aller voir la neige à Pékin.',
        en: 'Next January we’d like to go to Beijing to see the snow.',
      },
      why: {
        fr: '« 雪 » (xuě), c’est la neige. La pluie, « 雨 » (yǔ), a un autre son et le même ton.',
        en: '雪 (xuě) is snow. Rain, 雨 (yǔ), has the same tone but another sound.',
        zh: '他们想看“雪”，不是“雨”。',
      },
    },
    {
      say: '晚上十一点了，姐姐还在工作。',
      picture: 'use_computer',
      others: ['sleep', 'read'],
      meaning: {
        fr: 'Il est onze heures du soir, et ma grande sœur travaille encore.',
        en: 'It’s eleven at night, and my older sister’s still working.',
      },
      why: {
        fr: '« 还在工作 » (hái zài gōngzuò) : elle travaille encore, alors qu’à onze heures du soir on penserait à dormir.',
        en: '还在工作 (hái zài gōngzuò): she is still working, though at eleven at night one would think of sleep.',
        zh: '时间很晚了，可是姐姐没睡觉，她在工作。',
      },
    },
    {
      say: '王老师八月十号坐飞机回美国。',
      picture: 'take_plane',
      others: ['take_train', 'driver'],
      meaning: {
        fr: 'Le professeur Wang rentre en avion aux États-Unis le 10 août.',
        en: 'Teacher Wang’s flying back to America on 10 August.',
      },
      why: {
        fr: '« 坐飞机 » (zuò fēijī), c’est prendre l’avion ; « 火车 » (huǒchē) serait le train.',
        en: '坐飞机 (zuò fēijī) is to take a plane; 火车 (huǒchē) would be a train.',
        zh: '王老师坐的是飞机，不是火车。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['今天是几号？', '我也不知道，看一下手机吧。'],
      picture: 'phone',
      meaning: {
        fr: 'On est le combien aujourd’hui ? – Je ne sais pas non plus, regarde sur le téléphone.',
        en: 'What’s the date today? – I don’t know either. Check your phone.',
      },
      why: {
        fr: '« 手机 » (shǒujī), le téléphone portable, donne aussi la date, « 几号 » (jǐ hào).',
        en: '手机 (shǒujī), a mobile phone, also tells the date, 几号 (jǐ hào).',
        zh: '手机上可以看今天是几号。',
      },
    },
    {
      say: ['你女儿不在家吗？', '不在，她上小学了，三点半下课。'],
      picture: 'school',
      meaning: {
        fr: 'Ta fille n’est pas à la maison ? – Non, elle va à l’école primaire maintenant, ses cours finissent à trois heures et demie.',
        en: 'Isn’t your daughter at home? – No, she’s at primary school now. Her classes finish at half past three.',
      },
      why: {
        fr: '« 下课 » (xiàkè), c’est finir les cours : tant qu’ils durent, elle est à l’école, 学校 (xuéxiào).',
        en: '下课 (xiàkè) is to finish class: until then she is at school, 学校 (xuéxiào).',
        zh: '她还没下课，所以在学校，不在家。',
      },
    },
    {
      say: ['妈妈明天五十岁了，我们给她什么？', '买一件漂亮的，好吗？'],
      picture: 'dress',
      meaning: {
        fr: 'Maman a cinquante ans demain, qu’est-ce qu’on lui offre ? – On achète un joli vêtement, d’accord ?',
        en: 'Mum’s fifty tomorrow. What shall we give her? – Shall we buy something pretty to wear?',
      },
      why: {
        fr: '« 一件 » (yí jiàn) compte les vêtements : même sans le mot « 衣服 », on sait qu’ils achètent un habit.',
        en: '一件 (yí jiàn) counts clothes: even without the word 衣服, they are clearly buying something to wear.',
        zh: '衣服用“件”来数，他们要买一件漂亮的衣服。',
      },
    },
    {
      say: ['我们几点吃晚饭？', '七点半吧，爸爸还没下班呢。'],
      picture: 'half_past_seven',
      meaning: {
        fr: 'On dîne à quelle heure ? – À sept heures et demie, papa n’a pas encore fini le travail.',
        en: 'What time are we having dinner? – Half past seven. Dad hasn’t finished work yet.',
      },
      why: {
        fr: '« 七点半 » (qī diǎn bàn), c’est sept heures et demie : « 半 » veut dire « la moitié ».',
        en: '七点半 (qī diǎn bàn) is half past seven: 半 means “half”.',
        zh: '“七点半”就是七点三十分。',
      },
    },
    {
      say: ['十点了，你还在做什么呢？', '今天的事很多，我想写一下。'],
      picture: 'write',
      meaning: {
        fr: 'Il est dix heures, qu’est-ce que tu fais encore ? – Il s’est passé beaucoup de choses aujourd’hui, j’ai envie de les noter.',
        en: 'It’s ten o’clock. What are you still doing? – A lot has happened today. I want to write it down.',
      },
      why: {
        fr: 'Noter le soir ce qui s’est passé dans la journée, « 今天的事 » (jīntiān de shì), c’est tenir un journal : il écrit, 写 (xiě).',
        en: 'To write down in the evening what happened that day, 今天的事 (jīntiān de shì), is to keep a diary: he is writing, 写 (xiě).',
        zh: '晚上写今天的事，就是写日记。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['今天是六月九号，星期四。这个星期六，我十八岁了！', '他哪天十八岁？'],
      answer: '六月十一号',
      wrong: ['六月十二号', '六月九号'],
      meaning: {
        fr: 'Nous sommes le jeudi 9 juin. Ce samedi, j’aurai dix-huit ans ! – Quel jour a-t-il dix-huit ans ?',
        en: 'Today’s Thursday, 9 June. This Saturday I’ll be eighteen! – On which day does he turn eighteen?',
      },
      why: {
        fr: 'Jeudi, 星期四, est le 9 ; samedi, 星期六 (xīngqīliù), vient deux jours après : le 11 juin.',
        en: 'Thursday, 星期四, is the 9th; Saturday, 星期六 (xīngqīliù), is two days later: 11 June.',
        zh: '星期四是九号，星期六就是十一号。',
      },
    },
    {
      say: ['我弟弟明年十八岁，可以学开车了。', '他弟弟今年多大？'],
      answer: '十七岁',
      wrong: ['十八岁', '十九岁'],
      meaning: {
        fr: 'Mon petit frère aura dix-huit ans l’année prochaine, il pourra apprendre à conduire. – Quel âge a son petit frère cette année ?',
        en: 'My younger brother will be eighteen next year. He can learn to drive then. – How old is his brother this year?',
      },
      why: {
        fr: '« 明年 » (míngnián), l’année prochaine, il aura dix-huit ans ; cette année, « 今年 » (jīnnián), il en a dix-sept.',
        en: 'Next year, 明年 (míngnián), he will be eighteen; this year, 今年 (jīnnián), he is seventeen.',
        zh: '明年十八岁，今年就是十七岁。',
      },
    },
    {
      say: ['昨天那本书太好看了，我两点睡觉，现在真不想起床。', '他怎么不想起床？'],
      answer: '晚上看书了',
      wrong: ['今天没有课', '外边下雪了'],
      meaning: {
        fr: 'Le livre d’hier était trop bien, je me suis couché à deux heures ; là, je n’ai vraiment pas envie de me lever. – Pourquoi n’a-t-il pas envie de se lever ?',
        en: 'Yesterday’s book was so good that I went to bed at two. I really don’t want to get up now. – Why doesn’t he want to get up?',
      },
      why: {
        fr: 'Le livre était « 太好看了 » (tài hǎokàn le), trop captivant : il a lu jusqu’à deux heures du matin.',
        en: 'The book was 太好看了 (tài hǎokàn le), too good to put down: he read until two in the morning.',
        zh: '他晚上看书，两点睡觉，所以早上不想起床。',
      },
    },
    {
      say: ['这个月我晚上在医院上班，白天睡觉，很少看见孩子。', '他做什么工作？'],
      answer: '医生',
      wrong: ['老师', '学生'],
      meaning: {
        fr: 'Ce mois-ci, je travaille la nuit à l’hôpital et je dors le jour ; je vois peu mes enfants. – Quel est son métier ?',
        en: 'This month I’m working nights at the hospital and sleeping during the day. I hardly see my children. – What does he do for a living?',
      },
      why: {
        fr: 'Des trois, c’est le médecin, 医生 (yīshēng), qui travaille à l’hôpital : 在医院上班 (zài yīyuàn shàngbān).',
        en: 'Of the three, it is the doctor, 医生 (yīshēng), who works at a hospital: 在医院上班 (zài yīyuàn shàngbān).',
        zh: '老师和学生在学校，在医院上班的是医生。',
      },
    },
    {
      say: ['对不起，张医生星期三上午在，您明天再来吧。', '今天是星期几？'],
      answer: '星期二',
      wrong: ['星期三', '星期四'],
      meaning: {
        fr: 'Désolé, le docteur Zhang est là le mercredi matin ; revenez demain. – Quel jour sommes-nous ?',
        en: 'Sorry, Dr Zhang is in on Wednesday morning. Please come back tomorrow. – What day is it today?',
      },
      why: {
        fr: 'Le médecin est là mercredi, et c’est demain, « 明天 » (míngtiān) : on est donc mardi, 星期二 (xīngqī’èr).',
        en: 'The doctor is in on Wednesday, and that is tomorrow, 明天 (míngtiān), so today is Tuesday, 星期二 (xīngqī’èr).',
        zh: '明天是星期三，今天就是星期二。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '三点半',
      picture: 'half_past_three',
      fits: true,
      why: {
        fr: '« 三点半 » (sān diǎn bàn), c’est trois heures et demie : la grande aiguille est sur le six.',
        en: '三点半 (sān diǎn bàn) is half past three: the long hand is on the six.',
        zh: '钟上是三点三十分，也可以说“三点半”。',
      },
    },
    {
      read: '妈妈和儿子',
      picture: 'mother_and_son',
      fits: true,
      why: {
        fr: '« 儿子 » (érzi), c’est le fils ; avec une fille, on dirait « 女儿 » (nǚ’ér).',
        en: '儿子 (érzi) is a son; a daughter would be 女儿 (nǚ’ér).',
        zh: '图片上的孩子是男孩子，所以是“儿子”。',
      },
    },
    {
      read: '三只猫',
      picture: 'two_cats',
      fits: false,
      why: {
        fr: 'Ce sont bien des chats, 猫 (māo), mais il n’y en a que deux : 两只 (liǎng zhī).',
        en: 'They are cats, 猫 (māo), but there are only two of them: 两只 (liǎng zhī).',
        zh: '图片上有两只猫，不是三只。',
      },
    },
    {
      read: '在开车',
      picture: 'driver',
      fits: true,
      why: {
        fr: '« 在 » (zài) devant un verbe dit que l’action est en cours : l’homme est en train de conduire, 开车 (kāichē).',
        en: '在 (zài) before a verb says that it is going on: the man is driving, 开车 (kāichē).',
        zh: '图片上有一个人和一辆车，他在开车。',
      },
    },
    {
      read: '十点',
      picture: 'half_past_ten',
      fits: false,
      why: {
        fr: 'L’horloge indique dix heures et demie : 十点半 (shí diǎn bàn). À dix heures, la grande aiguille serait en haut.',
        en: 'The clock says half past ten: 十点半 (shí diǎn bàn). At ten, the long hand would be at the top.',
        zh: '钟上是十点半，不是十点。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '五月二日，星期六。今天我和同学们去看电影了。',
      picture: 'watch_film',
      meaning: {
        fr: 'Samedi 2 mai. Aujourd’hui, je suis allé voir un film avec des camarades.',
        en: 'Saturday, 2 May. I went to see a film with my classmates today.',
      },
      why: {
        fr: 'Ces cinq phrases viennent d’un journal, et « 日 » (rì) y remplace le « 号 » de la langue parlée. « 看电影 » (kàn diànyǐng), c’est voir un film.',
        en: 'These five texts come from a diary, where 日 (rì) stands for the 号 of speech. 看电影 (kàn diànyǐng) is to watch a film.',
        zh: '写的时候用“日”，说的时候用“号”。今天看了电影。',
      },
    },
    {
      read: '五月五日，星期二。我有一个新朋友了，它爱喝牛奶。',
      picture: 'cat',
      meaning: {
        fr: 'Mardi 5 mai. J’ai un nouvel ami, il adore le lait.',
        en: 'Tuesday, 5 May. I have a new friend. It loves milk.',
      },
      why: {
        fr: 'Le nouvel ami est « 它 » (tā), donc un animal : le chat, 猫 (māo). Une personne serait « 他 » ou « 她 ».',
        en: 'The new friend is 它 (tā), so it is an animal: the cat, 猫 (māo). A person would be 他 or 她.',
        zh: '“它”不是人，这个新朋友是一只猫。',
      },
    },
    {
      read: '五月八日，星期五。我病了，没去学校。',
      picture: 'ill',
      meaning: {
        fr: 'Vendredi 8 mai. Je suis malade, je ne suis pas allé à l’école.',
        en: 'Friday, 8 May. I’m ill. I didn’t go to school.',
      },
      why: {
        fr: '« 病了 » (bìng le), être malade, va avec le visage au thermomètre.',
        en: '病了 (bìng le), to be ill, goes with the face that has a thermometer.',
        zh: '图片上的人病了。',
      },
    },
    {
      read: '五月十六日，星期六。爸爸今天四十岁了！',
      picture: 'birthday',
      meaning: {
        fr: 'Samedi 16 mai. Papa a quarante ans aujourd’hui !',
        en: 'Saturday, 16 May. Dad’s forty today!',
      },
      why: {
        fr: '« 四十岁了 » (sìshí suì le) : quarante ans, et cela depuis aujourd’hui. Un anniversaire veut un gâteau.',
        en: '四十岁了 (sìshí suì le): forty, and only since today. A birthday calls for a cake.',
        zh: '爸爸今天过生日，图片上有生日蛋糕。',
      },
    },
    {
      read: '五月二十日，星期三。汉语课上，我问了老师一个问题。',
      picture: 'ask',
      meaning: {
        fr: 'Mercredi 20 mai. En cours de chinois, j’ai posé une question au professeur.',
        en: 'Wednesday, 20 May. I asked the teacher a question in Chinese class.',
      },
      why: {
        fr: '« 问问题 » (wèn wèntí), c’est poser une question : en classe, on lève la main.',
        en: '问问题 (wèn wèntí) is to ask a question: in class, one raises a hand.',
        zh: '上课问问题，要先举手。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你妈妈多大了？',
      answer: '今天五十，家人都来了。',
      meaning: {
        fr: 'Quel âge a ta mère ? – Cinquante ans aujourd’hui, toute la famille est venue.',
        en: 'How old is your mum? – Fifty today. The whole family’s come.',
      },
      why: {
        fr: '« 多大 » (duō dà) demande l’âge ; « 岁 » (suì) peut manquer quand l’âge dépasse dix ans.',
        en: '多大 (duō dà) asks for the age; 岁 (suì) can be left out above ten.',
        zh: '“多大”问年龄，“五十”就是五十岁。',
      },
    },
    {
      read: '现在几点了？',
      answer: '十二点半，吃饭吧！',
      meaning: {
        fr: 'Quelle heure est-il ? – Midi et demi, à table !',
        en: 'What time is it now? – Half past twelve. Let’s eat!',
      },
      why: {
        fr: '« 几点 » (jǐ diǎn) demande l’heure : 十二点半 (shí’èr diǎn bàn). Le « 点 » de « 一点儿 », un peu, n’a rien à voir avec l’heure.',
        en: '几点 (jǐ diǎn) asks for the time: 十二点半 (shí’èr diǎn bàn). The 点 of 一点儿, “a little”, has nothing to do with the time.',
        zh: '“几点”问时间。“一点儿”里的“点”不是时间。',
      },
    },
    {
      read: '爸爸在忙什么呢？',
      answer: '写一点儿东西，不要叫他。',
      meaning: {
        fr: 'Papa est occupé à quoi ? – Il écrit quelque chose, ne l’appelle pas.',
        en: 'What’s Dad busy with? – He’s writing something. Don’t call him.',
      },
      why: {
        fr: '« 忙什么 » (máng shénme) demande à quoi quelqu’un est occupé : à écrire, 写 (xiě).',
        en: '忙什么 (máng shénme) asks what somebody is busy with: writing, 写 (xiě).',
        zh: '“忙什么”就是在做什么：他在写东西。',
      },
    },
    {
      read: '饺子还要多少时间？',
      answer: '十分钟，你去叫弟弟吧。',
      meaning: {
        fr: 'Il faut encore combien de temps pour les raviolis ? – Dix minutes, va appeler ton petit frère.',
        en: 'How much longer will the dumplings take? – Ten minutes. Go and call your younger brother.',
      },
      why: {
        fr: '« 多少时间 » (duōshao shíjiān) demande une durée : 十分钟 (shí fēnzhōng), dix minutes. L’heure de l’horloge se demande avec « 几点 ».',
        en: '多少时间 (duōshao shíjiān) asks how long: 十分钟 (shí fēnzhōng), ten minutes. The time on the clock is asked with 几点.',
        zh: '“多少时间”问的是多长时间，“十分钟”是时间的长短。',
      },
    },
    {
      read: '星期天你和谁去玩？',
      answer: '两个小学同学。',
      meaning: {
        fr: 'Avec qui sors-tu dimanche ? – Deux camarades d’école primaire.',
        en: 'Who are you going out with on Sunday? – Two friends from primary school.',
      },
      why: {
        fr: '« 和谁 » (hé shéi) demande avec qui : des camarades, 同学 (tóngxué).',
        en: '和谁 (hé shéi) asks with whom: classmates, 同学 (tóngxué).',
        zh: '“谁”问人，“同学”是人。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我____年没学汉语，今年想学。',
      answer: '去',
      meaning: {
        fr: 'L’année dernière, je n’ai pas étudié le chinois ; cette année, j’ai envie de m’y mettre.',
        en: 'I didn’t study Chinese last year. This year I’d like to.',
      },
      why: {
        fr: '« 去年 » (qùnián), l’année « partie », est l’année dernière ; « 没 » dit bien que c’est passé.',
        en: '去年 (qùnián), the year that has “gone”, is last year; 没 says that it is past.',
        zh: '“今年”前边的一年是“去年”。',
      },
    },
    {
      read: '现在八点二十____，火车八点半开。',
      answer: '分',
      meaning: {
        fr: 'Il est huit heures vingt ; le train part à huit heures et demie.',
        en: 'It’s twenty past eight. The train leaves at half past eight.',
      },
      why: {
        fr: 'Après « 点 » viennent les minutes, « 分 » (fēn) : 八点二十分 (bā diǎn èrshí fēn).',
        en: 'After 点 come the minutes, 分 (fēn): 八点二十分 (bā diǎn èrshí fēn).',
        zh: '说时间，先说“点”，再说“分”。',
      },
    },
    {
      read: '坐火车去北京要四个____。',
      answer: '小时',
      meaning: {
        fr: 'En train, il faut quatre heures pour aller à Pékin.',
        en: 'It takes four hours to get to Beijing by train.',
      },
      why: {
        fr: '« 要 » (yào) et « 四个 » demandent une durée : 小时 (xiǎoshí), l’heure qui passe. « 分 » ne se compte pas avec « 个 ».',
        en: '要 (yào) and 四个 call for a length of time: 小时 (xiǎoshí), an hour that passes. 分 isn’t counted with 个.',
        zh: '说要多少时间，用“小时”：四个小时。',
      },
    },
    {
      read: '今天是九月十____，我女儿一岁了。',
      answer: '号',
      meaning: {
        fr: 'Nous sommes le 10 septembre, ma fille a un an.',
        en: 'It’s 10 September today. My daughter’s one year old.',
      },
      why: {
        fr: 'Après le mois, « 月 », vient le jour : 十号 (shí hào), le dix.',
        en: 'After the month, 月, comes the day: 十号 (shí hào), the tenth.',
        zh: '说日期，先说“月”，再说“号”。',
      },
    },
    {
      read: '晚饭____，我们去外边玩吧。',
      answer: '后',
      meaning: {
        fr: 'Après le dîner, allons nous amuser dehors.',
        en: 'Let’s go out and have some fun after dinner.',
      },
      why: {
        fr: '« 后 » (hòu), après, suit le nom : 晚饭后 (wǎnfàn hòu), après le dîner.',
        en: '后 (hòu), “after”, follows the noun: 晚饭后 (wǎnfàn hòu), after dinner.',
        zh: '先吃晚饭，再去玩，说“晚饭后”。',
      },
    },
  ],
} satisfies Hsk1Paper;
