/*
 * Supplies a weekend-themed practice paper as constant data: a theme, then four sections that are
 * heard (`say`) and four that are read (`read`), with five items in each. An item keeps its
 * prompt, its solution and its explanation together, so a change to one usually means checking the
 * others. The solution is `fits` for true or false, `picture` for a choice of images, and `answer`
 * for a choice of words. Nothing here runs or changes state. The import is type-only and vanishes
 * when compiled, so the shape is checked at build time with no runtime dependency on the format
 * module.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Explanations lean on neighbouring items. The panda's `why` says that 它 can only mean the one
 * animal among five pictures, so `text_image_choice` must not gain a second animal; likewise the
 * hospital item needs three women, drawn from `picture` and `others`. In `audio_choice`, `say`
 * holds the speech first and the question second, and `wrong` must stay false: two books plus one
 * are three read, three more are unread, so 六本 is right, while 三本 counts only one half.
 * `satisfies` rejects a shape that doesn't match `Hsk1Paper`, yet keeps the object's own inferred
 * type.
 */
export default {
  theme: { fr: 'Le week-end', en: 'At the weekend', zh: '周末' },
  audio_true_false_with_image: [
    {
      say: '和小狗玩',
      picture: 'play_with_dog',
      fits: true,
      meaning: { fr: 'jouer avec le petit chien', en: 'to play with the little dog' },
      why: {
        fr: '« 和 » (hé) veut dire « avec » devant un verbe : 和小狗玩 (hé xiǎo gǒu wán), jouer avec le petit chien.',
        en: 'Before a verb, 和 (hé) means “with”: 和小狗玩 (hé xiǎo gǒu wán), to play with the little dog.',
        zh: '图片上的男孩子在和小狗玩。',
      },
    },
    {
      say: '去书店',
      picture: 'cinema',
      fits: false,
      meaning: { fr: 'aller à la librairie', en: 'to go to the bookshop' },
      why: {
        fr: '« 书店 » (shūdiàn) est une librairie. Le clap et le pop-corn vont avec le cinéma : 电影院 (diànyǐngyuàn).',
        en: '书店 (shūdiàn) is a bookshop. The clapperboard and the popcorn belong to a cinema: 电影院 (diànyǐngyuàn).',
        zh: '书店里有书，图片上是电影院。',
      },
    },
    {
      say: '一家三口人',
      picture: 'family',
      fits: true,
      meaning: { fr: 'une famille de trois personnes', en: 'a family of three' },
      why: {
        fr: '« 口 » (kǒu), la bouche, compte les membres d’une famille : ici le père, la mère et l’enfant.',
        en: '口 (kǒu), “mouth”, counts the members of a family: here the father, the mother and the child.',
        zh: '爸爸、妈妈和一个孩子，是“三口人”。',
      },
    },
    {
      say: '两只小猫',
      picture: 'two_dogs',
      fits: false,
      meaning: { fr: 'deux petits chats', en: 'two kittens' },
      why: {
        fr: 'Les animaux sont bien deux, « 两只 » (liǎng zhī), mais ce sont des chiens, 狗 (gǒu), et non des chats, 猫 (māo).',
        en: 'There are two animals, 两只 (liǎng zhī), but they are dogs, 狗 (gǒu), not cats, 猫 (māo).',
        zh: '图片上的两只都是狗，不是猫。',
      },
    },
    {
      say: '玩手机',
      picture: 'study',
      fits: false,
      meaning: { fr: 'jouer sur son téléphone', en: 'to play on the phone' },
      why: {
        fr: '« 手机 » (shǒujī), c’est le téléphone portable. Le garçon de l’image est devant des livres : il étudie, 学习 (xuéxí).',
        en: '手机 (shǒujī) is a mobile phone. The boy in the picture has books in front of him: he is studying, 学习 (xuéxí).',
        zh: '图片上没有手机，有很多书，他在学习。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '下课了，弟弟还不回家，他和同学在外边玩呢。',
      picture: 'play_football',
      others: ['study', 'go_home'],
      meaning: {
        fr: 'Les cours sont finis, mais mon petit frère ne rentre pas encore ; il joue dehors avec des camarades.',
        en: 'Class is over, but my younger brother isn’t coming home yet. He’s playing outside with his classmates.',
      },
      why: {
        fr: '« 在外边玩 » (zài wàibian wán) : il joue dehors, ici au football. « 还不回家 » (hái bù huí jiā) dit qu’il ne rentre pas encore.',
        en: '在外边玩 (zài wàibian wán): he is playing outside, here football. 还不回家 (hái bù huí jiā) says that he isn’t going home yet.',
        zh: '他“还不回家”，在外边玩，图片上有足球。',
      },
    },
    {
      say: '我星期六买了一些中文书，都很好看。',
      picture: 'books',
      others: ['book', 'television'],
      meaning: {
        fr: 'Samedi, j’ai acheté quelques livres en chinois, ils sont tous très bien.',
        en: 'I bought some Chinese books on Saturday. They’re all very good.',
      },
      why: {
        fr: '« 一些 » (yìxiē), quelques, et « 都 » (dōu), tous, disent qu’il y a plusieurs livres.',
        en: '一些 (yìxiē), some, and 都 (dōu), all, say that there are several books.',
        zh: '“一些”和“都”说的不是一本书。',
      },
    },
    {
      say: '这个星期六我们在家做饺子，你也来吧。',
      picture: 'dumplings',
      others: ['three_buns', 'noodles'],
      meaning: {
        fr: 'Ce samedi, nous faisons des raviolis à la maison ; viens, toi aussi.',
        en: 'We’re making dumplings at home this Saturday. Come and join us.',
      },
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont des raviolis, en demi-lune ; les « 包子 » (bāozi) sont plus gros et ronds.',
        en: '饺子 (jiǎozi) are dumplings, shaped like a half-moon; 包子 (bāozi) are bigger and round.',
        zh: '“饺子”小，“包子”大，他们做的是饺子。',
      },
    },
    {
      say: '电视开了，怎么没有人看？',
      picture: 'television',
      others: ['computer', 'phone'],
      meaning: {
        fr: 'La télévision est allumée, pourquoi personne ne la regarde-t-il ?',
        en: 'The TV’s on. Why is nobody watching it?',
      },
      why: {
        fr: '« 电视 » (diànshì), c’est la télévision ; « 电脑 » (diànnǎo), l’ordinateur, commence par la même syllabe.',
        en: '电视 (diànshì) is a television; 电脑 (diànnǎo), a computer, begins with the same syllable.',
        zh: '“电视”和“电脑”都有“电”字，开了的是电视。',
      },
    },
    {
      say: '我姐姐星期天也要去医院上班。',
      picture: 'doctor',
      others: ['teacher', 'use_computer'],
      meaning: {
        fr: 'Ma grande sœur doit aller travailler à l’hôpital même le dimanche.',
        en: 'My older sister has to go to work at the hospital on Sundays too.',
      },
      why: {
        fr: 'Elle travaille à l’hôpital, 医院 (yīyuàn) : des trois femmes, c’est celle en blouse blanche.',
        en: 'She works at a hospital, 医院 (yīyuàn): of the three women, she is the one in the white coat.',
        zh: '在医院上班的是医生，不是老师。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['你看见我的书了吗？', '在椅子上，小猫在看它呢！'],
      picture: 'cat',
      meaning: {
        fr: 'Tu as vu mon livre ? – Il est sur la chaise, le petit chat est en train de le lire !',
        en: 'Have you seen my book? – It’s on the chair. The kitten’s reading it!',
      },
      why: {
        fr: '« 小猫 » (xiǎo māo), le petit chat, est sur la chaise avec le livre. « 看 » (kàn), regarder, veut aussi dire « lire ».',
        en: '小猫 (xiǎo māo), the kitten, is on the chair with the book. 看 (kàn), to look, also means “to read”.',
        zh: '看书的是小猫，不是人。',
      },
    },
    {
      say: ['今天电影院里人多不多？', '太多了，电视上也有电影，回家看吧。'],
      picture: 'watch_television',
      meaning: {
        fr: 'Il y a du monde au cinéma aujourd’hui ? – Beaucoup trop ; il y a aussi des films à la télévision, rentrons les regarder.',
        en: 'Is the cinema busy today? – Far too busy. There are films on TV too. Let’s go home and watch one.',
      },
      why: {
        fr: 'Il y a trop de monde au cinéma, alors on rentre voir un film à la télévision, 电视 (diànshì).',
        en: 'They want to see a film, but the cinema is too full, so they go home to watch one on television, 电视 (diànshì).',
        zh: '电影院里人太多，他们回家，在电视上看电影。',
      },
    },
    {
      say: ['九点了，你怎么还不起床？', '今天星期天，我还想睡呢。'],
      picture: 'sleep',
      meaning: {
        fr: 'Il est neuf heures, pourquoi n’es-tu pas encore debout ? – C’est dimanche, j’ai encore envie de dormir.',
        en: 'It’s nine o’clock. Why aren’t you up yet? – It’s Sunday. I want to sleep some more.',
      },
      why: {
        fr: '« 还想睡 » (hái xiǎng shuì) : avoir encore envie de dormir. Le dimanche, 星期天, rien ne presse.',
        en: '还想睡 (hái xiǎng shuì) is to want to sleep some more. On Sunday, 星期天, there is no hurry.',
        zh: '星期天不上班，他还在睡觉。',
      },
    },
    {
      say: ['妈妈，我可以去玩了吗？', '你还没写名字呢，写一下吧。'],
      picture: 'write',
      meaning: {
        fr: 'Maman, je peux aller jouer maintenant ? – Tu n’as pas encore écrit ton nom, fais-le vite.',
        en: 'Mum, can I go and play now? – You haven’t written your name yet. Just do that.',
      },
      why: {
        fr: '« 还没写 » (hái méi xiě) : ce n’est pas encore écrit. Avant de jouer, il faut donc écrire, 写 (xiě).',
        en: '还没写 (hái méi xiě): it isn’t written yet. So before playing comes writing, 写 (xiě).',
        zh: '名字还没写，现在不能去玩。',
      },
    },
    {
      say: ['我们怎么去李月家？', '我哥哥今天休息，他可以开车。'],
      picture: 'driver',
      meaning: {
        fr: 'Comment va-t-on chez Li Yue ? – Mon grand frère est en congé aujourd’hui, il peut conduire.',
        en: 'How are we getting to Li Yue’s place? – My older brother’s off today. He can drive.',
      },
      why: {
        fr: '« 开车 » (kāichē), c’est conduire : on cherche un homme au volant. « 休息 » (xiūxi), se reposer, dit seulement qu’il ne travaille pas.',
        en: '开车 (kāichē) is to drive, so it is the man with the car. 休息 (xiūxi), to rest, only says that he isn’t working.',
        zh: '哥哥今天不上班，他开车去。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['弟弟星期六看了两本书，星期天看了一本，还有三本没看。', '他有几本书？'],
      answer: '六本',
      wrong: ['三本', '五本'],
      meaning: {
        fr: 'Mon petit frère a lu deux livres samedi et un dimanche, et il y en a encore trois qu’il n’a pas lus. – Combien de livres a-t-il ?',
        en: 'My younger brother read two books on Saturday and one on Sunday, and there are three more he hasn’t read. – How many books does he have?',
      },
      why: {
        fr: 'Deux et un font trois livres lus ; avec les trois qu’il n’a pas lus, « 没看 » (méi kàn), cela fait six.',
        en: 'Two and one make three books read; with the three that he hasn’t read, 没看 (méi kàn), that is six.',
        zh: '看了三本，还有三本没看，他有六本书。',
      },
    },
    {
      say: ['这个电影很好看，现在太晚了，我们明天上午再看吧。', '他们现在怎么不看了？'],
      answer: '太晚了',
      wrong: ['不好看', '下雨了'],
      meaning: {
        fr: 'Ce film est très bien, mais il est trop tard maintenant ; regardons la suite demain matin. – Pourquoi arrêtent-ils de regarder ?',
        en: 'This film’s really good, but it’s too late now. Let’s watch the rest tomorrow morning. – Why do they stop watching?',
      },
      why: {
        fr: '« 太晚了 » (tài wǎn le) : il est trop tard. Le film leur plaît : « 很好看 » (hěn hǎokàn).',
        en: '太晚了 (tài wǎn le): it is too late. They do like the film: 很好看 (hěn hǎokàn).',
        zh: '电影很好看，可是时间太晚了。',
      },
    },
    {
      say: ['我妹妹在大学学法语，她明年想去巴黎看她的朋友安娜。', '现在谁住在巴黎？'],
      answer: '安娜',
      wrong: ['妹妹', '老师'],
      meaning: {
        fr: 'Ma petite sœur étudie le français à l’université ; l’année prochaine, elle voudrait aller voir son amie Anna à Paris. – Qui habite à Paris en ce moment ?',
        en: 'My younger sister’s studying French at university. Next year she’d like to go to Paris to see her friend Anna. – Who lives in Paris now?',
      },
      why: {
        fr: 'La petite sœur veut y aller l’année prochaine, « 明年 » (míngnián) ; celle qu’elle va voir, « 看朋友 » (kàn péngyou), y est déjà.',
        en: 'The sister wants to go there next year, 明年 (míngnián); the friend she will see, 看朋友 (kàn péngyou), is there already.',
        zh: '妹妹明年去巴黎看安娜，所以安娜住在巴黎。',
      },
    },
    {
      say: ['小朋友，这些都是新书，还没卖呢，不要在上边写字！', '小朋友在哪儿？'],
      answer: '书店',
      wrong: ['学校', '医院'],
      meaning: {
        fr: 'Mon petit, ce sont tous des livres neufs, ils ne sont pas encore vendus, n’écris pas dessus ! – Où est l’enfant ?',
        en: 'Little one, these are all new books. They haven’t been sold yet, so don’t write in them! – Where is the child?',
      },
      why: {
        fr: 'Des livres neufs qui ne sont pas encore vendus, « 还没卖 » (hái méi mài), se trouvent dans une librairie : 书店 (shūdiàn). À l’école, 学校, on ne vend rien.',
        en: 'New books that haven’t been sold yet, 还没卖 (hái méi mài), stand in a bookshop: 书店 (shūdiàn). A school, 学校, doesn’t sell them.',
        zh: '这些书要卖，所以这里是书店，不是学校。',
      },
    },
    {
      say: ['这本书我看了一半，不太好看，给你吧。', '他觉得这本书怎么样？'],
      answer: '不好看',
      wrong: ['非常好', '太贵了'],
      meaning: {
        fr: 'J’ai lu la moitié de ce livre, il n’est pas très intéressant ; je te le donne. – Que pense-t-il de ce livre ?',
        en: 'I’ve read half of this book. It isn’t very good. You have it. – What does he think of the book?',
      },
      why: {
        fr: '« 不太好看 » (bú tài hǎokàn), « pas trop agréable à lire », est une façon polie de dire que le livre ne plaît pas.',
        en: '不太好看 (bú tài hǎokàn), “not too good a read”, is a polite way to say that one doesn’t like a book.',
        zh: '“不太好看”就是觉得不好看，所以他不看了。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '坐飞机回家',
      picture: 'take_train',
      fits: false,
      why: {
        fr: '« 飞机 » (fēijī), c’est l’avion. La voyageuse de l’image prend le train : 火车 (huǒchē).',
        en: '飞机 (fēijī) is a plane. The traveller in the picture is taking the train: 火车 (huǒchē).',
        zh: '图片上的人坐的是火车，不是飞机。',
      },
    },
    {
      read: '小孩子',
      picture: 'baby',
      fits: true,
      why: {
        fr: '« 孩子 » (háizi) est un enfant, et « 小 » (xiǎo) dit qu’il est petit.',
        en: '孩子 (háizi) is a child, and 小 (xiǎo) says that it is little.',
        zh: '图片上是一个很小的孩子。',
      },
    },
    {
      read: '很高兴',
      picture: 'happy',
      fits: true,
      why: {
        fr: '« 高兴 » (gāoxìng), c’est être content : le visage sourit.',
        en: '高兴 (gāoxìng) is to be happy: the face is smiling.',
        zh: '图片上的人在笑，他很高兴。',
      },
    },
    {
      read: '女医生',
      picture: 'male_doctor',
      fits: false,
      why: {
        fr: 'C’est bien un médecin, 医生 (yīshēng), mais un homme : 男 (nán), et non « 女 » (nǚ).',
        en: 'This is a doctor, 医生 (yīshēng), but a man: 男 (nán), not 女 (nǚ).',
        zh: '图片上的医生是男的。',
      },
    },
    {
      read: '两杯水',
      picture: 'two_teas',
      fits: false,
      why: {
        fr: 'Il y a deux tasses, 两杯 (liǎng bēi), mais le sachet et la vapeur disent que c’est du thé : 茶 (chá).',
        en: 'There are two cups, 两杯 (liǎng bēi), but the tea bags and the steam say that it is tea: 茶 (chá).',
        zh: '图片上是两杯茶，不是两杯水。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '你看，它真大！它很爱吃东西，也很爱睡觉。',
      picture: 'panda',
      meaning: {
        fr: 'Regarde comme il est grand ! Il adore manger, et dormir aussi.',
        en: 'Look how big it is! It loves eating, and it loves sleeping too.',
      },
      why: {
        fr: '« 它 » (tā) se dit d’un animal, et il n’y en a qu’un sur les images : le panda.',
        en: '它 (tā) is said of an animal, and the pictures show only one: the panda.',
        zh: '“它”说的是动物，五张图片上只有大熊猫是动物。',
      },
    },
    {
      read: '今天星期六，我们不做饭，去外边吃吧。',
      picture: 'restaurant',
      meaning: {
        fr: 'C’est samedi, ne faisons pas la cuisine, allons manger dehors.',
        en: 'It’s Saturday. Let’s not cook. Let’s eat out.',
      },
      why: {
        fr: '« 去外边吃 » (qù wàibian chī), « aller manger dehors », c’est aller au restaurant, 饭店.',
        en: '去外边吃 (qù wàibian chī), “to go and eat outside”, is to go to a restaurant, 饭店.',
        zh: '不在家做饭，“去外边吃”就是去饭店。',
      },
    },
    {
      read: '你也来玩吧，水不冷！',
      picture: 'swim',
      meaning: {
        fr: 'Viens t’amuser aussi, l’eau n’est pas froide !',
        en: 'Come and join in! The water isn’t cold!',
      },
      why: {
        fr: 'On joue dans l’eau, 水 (shuǐ) : c’est la nageuse qui appelle.',
        en: 'Somebody is having fun in the water, 水 (shuǐ): it is the swimmer who calls.',
        zh: '她在水里玩，叫朋友也来。',
      },
    },
    {
      read: '这个月我看了六本，都是中文的。',
      picture: 'books',
      meaning: {
        fr: 'Ce mois-ci, j’en ai lu six, tous en chinois.',
        en: 'I’ve read six this month, all of them in Chinese.',
      },
      why: {
        fr: '« 本 » (běn) compte les livres : « 六本 » (liù běn) suffit, sans le mot « 书 ».',
        en: '本 (běn) counts books: 六本 (liù běn) is enough, without the word 书.',
        zh: '“六本”就是六本书。',
      },
    },
    {
      read: '弟弟在听歌，他没听见你说话。',
      picture: 'listen_music',
      meaning: {
        fr: 'Mon petit frère écoute des chansons, il ne t’a pas entendu parler.',
        en: 'My younger brother’s listening to songs. He didn’t hear you talking.',
      },
      why: {
        fr: '« 听歌 » (tīng gē), c’est écouter des chansons ; avec son casque, il n’a rien entendu d’autre : « 没听见 » (méi tīngjiàn).',
        en: '听歌 (tīng gē) is to listen to songs; with his headphones on, he heard nothing else: 没听见 (méi tīngjiàn).',
        zh: '图片上的男孩子在听歌。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你星期天几点起床？',
      answer: '十点，我不吃早饭。',
      meaning: {
        fr: 'À quelle heure te lèves-tu le dimanche ? – À dix heures, je ne prends pas de petit-déjeuner.',
        en: 'What time do you get up on Sundays? – At ten. I don’t have breakfast.',
      },
      why: {
        fr: '« 几点 » (jǐ diǎn) demande l’heure : 十点 (shí diǎn), dix heures.',
        en: '几点 (jǐ diǎn) asks for the time: 十点 (shí diǎn), ten o’clock.',
        zh: '“几点”问时间，“十点”是时间。',
      },
    },
    {
      read: '外边有两只狗，是谁的？',
      answer: '我同学的，她来看我了。',
      meaning: {
        fr: 'Il y a deux chiens dehors, à qui sont-ils ? – À ma camarade, elle est venue me voir.',
        en: 'There are two dogs outside. Whose are they? – My classmate’s. She’s come to see me.',
      },
      why: {
        fr: '« 谁的 » (shéi de) demande à qui : « 我同学的 » (wǒ tóngxué de), à ma camarade.',
        en: '谁的 (shéi de) asks whose: 我同学的 (wǒ tóngxué de), my classmate’s.',
        zh: '“谁的”要回答是哪个人的：我同学的。',
      },
    },
    {
      read: '昨天的电影怎么样？',
      answer: '很好，我和女朋友都喜欢。',
      meaning: {
        fr: 'Comment était le film d’hier ? – Très bien, il nous a plu à tous les deux, à ma petite amie et à moi.',
        en: 'How was yesterday’s film? – Very good. My girlfriend and I both liked it.',
      },
      why: {
        fr: '« 怎么样 » (zěnmeyàng) demande un avis : 很好 (hěn hǎo), très bien.',
        en: '怎么样 (zěnmeyàng) asks for an opinion: 很好 (hěn hǎo), very good.',
        zh: '“怎么样”问好不好，回答“很好”。',
      },
    },
    {
      read: '我能看一下你的电脑吗？',
      answer: '可以，在桌子上。',
      meaning: {
        fr: 'Je peux jeter un coup d’œil à ton ordinateur ? – Oui, il est sur la table.',
        en: 'Can I have a look at your computer? – Yes, it’s on the table.',
      },
      why: {
        fr: '« 能……吗 » (néng… ma) demande une permission, et « 可以 » (kěyǐ) la donne.',
        en: '能……吗 (néng… ma) asks for permission, and 可以 (kěyǐ) gives it.',
        zh: '问“能……吗”，回答“可以”。',
      },
    },
    {
      read: '同学们怎么都没来？',
      answer: '老师，星期六不上课！',
      meaning: {
        fr: 'Pourquoi aucun élève n’est-il venu ? – Madame, il n’y a pas cours le samedi !',
        en: 'Why have none of the students come? – Teacher, there’s no class on Saturdays!',
      },
      why: {
        fr: '« 怎么……没 » (zěnme… méi) demande pourquoi une chose n’a pas eu lieu. La raison : pas de cours, 不上课 (bú shàngkè).',
        en: '怎么……没 (zěnme… méi) asks why something hasn’t happened. The reason: no class, 不上课 (bú shàngkè).',
        zh: '“怎么没来”问的是原因：星期六不上课。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '明天不上班，你想去____玩？',
      answer: '哪儿',
      meaning: {
        fr: 'Demain, on ne travaille pas ; où veux-tu aller t’amuser ?',
        en: 'We’re not working tomorrow. Where would you like to go for some fun?',
      },
      why: {
        fr: '« 哪儿 » (nǎr), où, prend la place de l’endroit, juste après « 去 ».',
        en: '哪儿 (nǎr), “where”, takes the place of the answer, right after 去.',
        zh: '“去”后边是地方，问地方用“哪儿”。',
      },
    },
    {
      read: '你看，那____猫会开电视！',
      answer: '只',
      meaning: {
        fr: 'Regarde, ce chat sait allumer la télévision !',
        en: 'Look, that cat can turn on the TV!',
      },
      why: {
        fr: 'Entre « 那 » et le nom, il faut un spécificatif ; pour un chat ou un chien, c’est « 只 » (zhī).',
        en: 'A measure word belongs between 那 and the noun; for a cat or a dog it is 只 (zhī).',
        zh: '猫和狗都用“只”：一只猫，那只猫。',
      },
    },
    {
      read: '妈妈，你穿这件衣服很____。',
      answer: '好看',
      meaning: {
        fr: 'Maman, ce vêtement te va très bien.',
        en: 'Mum, you look very nice in this.',
      },
      why: {
        fr: 'Après « 很 » vient un adjectif : 好看 (hǎokàn), beau à voir.',
        en: 'An adjective comes after 很: 好看 (hǎokàn), good to look at.',
        zh: '“很”后边是形容词，衣服漂亮可以说“好看”。',
      },
    },
    {
      read: '我女儿两岁，还不____写字。',
      answer: '会',
      meaning: {
        fr: 'Ma fille a deux ans, elle ne sait pas encore écrire.',
        en: 'My daughter’s two. She can’t write yet.',
      },
      why: {
        fr: '« 会 » (huì), savoir faire, se dit de ce qu’on a appris, comme écrire.',
        en: '会 (huì), can, is said of what one has learned, such as writing.',
        zh: '写字要学，学了才“会”。',
      },
    },
    {
      read: '昨天我____时间看电影，今天去看吧。',
      answer: '没',
      meaning: {
        fr: 'Hier, je n’ai pas eu le temps de voir le film ; allons le voir aujourd’hui.',
        en: 'I had no time to see the film yesterday. Let’s go and see it today.',
      },
      why: {
        fr: '« 没 » (méi) est ici « 没有 » en plus court : 没时间 (méi shíjiān), ne pas avoir le temps.',
        en: '没 (méi) is short for 没有 here: 没时间 (méi shíjiān), to have no time.',
        zh: '“没时间”就是没有时间。',
      },
    },
  ],
} satisfies Hsk1Paper;
