/*
 * Holds the data of one beginner Chinese paper on air travel: eight sections of five questions,
 * with nothing computed here. The first four sections carry their Chinese in `say`, the last four
 * in `read`. The right response sits beside the prompt as `fits`, `picture` or `answer`, and `why`
 * then justifies it in French, English and Chinese. `meaning` has no `zh` because the prompt is
 * itself Chinese, and the picture-and-word true/false section leaves `meaning` out. The import is
 * type-only, so it vanishes at run time and serves just the `satisfies` check at the end, which
 * keeps the literal's own inferred type.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Prompt, key and explanations must change together, since `why` often describes the picture or
 * repeats the sum. In `audio_choice`, `say` holds the statement, then the question: 3000 yuan for
 * two gives 1500 for one, while the wrong options are the train fare, 1200, and the undivided
 * 3000. Likewise, if tomorrow is Saturday, today is Friday, so 300 is right; 500 is Saturday's
 * price and 800 the sum of both. Sections without `others` or `wrong` have no distractors of their
 * own; their five pictures or answers are all different, so a duplicate would make two questions
 * share one key.
 */
export default {
  theme: { fr: 'Un voyage en avion', en: 'A trip by plane', zh: '坐飞机去玩' },
  audio_true_false_with_image: [
    {
      say: '坐出租车',
      picture: 'take_train',
      fits: false,
      meaning: { fr: 'prendre un taxi', en: 'to take a taxi' },
      why: {
        fr: '« 火车 » (huǒchē), le train, et « 出租车 » (chūzūchē), le taxi, finissent par 车, le véhicule. L’image montre un train.',
        en: '火车 (huǒchē), a train, and 出租车 (chūzūchē), a taxi, both end in 车, vehicle. The picture shows a train.',
        zh: '图片上的人要坐火车，不是坐出租车。',
      },
    },
    {
      say: '十二点',
      picture: 'twelve_oclock',
      fits: true,
      meaning: { fr: 'douze heures', en: 'twelve o’clock' },
      why: {
        fr: '« 十二点 » (shí’èr diǎn), douze heures : les deux aiguilles sont en haut. Dix heures, c’est « 十点 », sans le « 二 ».',
        en: '十二点 (shí’èr diǎn) is twelve o’clock: both hands point up. Ten o’clock is 十点, without 二.',
        zh: '图片上是十二点。没有“二”字，是十点。',
      },
    },
    {
      say: '吃水果',
      picture: 'eat_fruit',
      fits: true,
      meaning: { fr: 'manger des fruits', en: 'to eat fruit' },
      why: {
        fr: '« 水果 » (shuǐguǒ), les fruits, se dit du raisin comme de la banane. Le verbe est « 吃 » (chī), manger.',
        en: '水果 (shuǐguǒ), fruit, covers grapes as well as a banana. The verb is 吃 (chī), to eat.',
        zh: '图片上的人在吃水果。',
      },
    },
    {
      say: '三只小狗',
      picture: 'two_dogs',
      fits: false,
      meaning: { fr: 'trois petits chiens', en: 'three little dogs' },
      why: {
        fr: 'Ce sont bien des chiens, « 狗 » (gǒu), mais il n’y en a que deux : 两只 (liǎng zhī), et non « 三只 » (sān zhī).',
        en: 'They are dogs, 狗 (gǒu), but there are only two of them: 两只 (liǎng zhī), not 三只 (sān zhī).',
        zh: '图片上有两只小狗，不是三只。',
      },
    },
    {
      say: '妈妈和女儿',
      picture: 'father_and_daughter',
      fits: false,
      meaning: { fr: 'une mère et sa fille', en: 'a mother and her daughter' },
      why: {
        fr: 'La fille, « 女儿 » (nǚ’ér), est là, mais l’adulte est un homme : c’est le père, 爸爸 (bàba).',
        en: 'The daughter, 女儿 (nǚ’ér), is there, but the grown-up is a man: the father, 爸爸 (bàba).',
        zh: '图片上有女儿，没有妈妈，那是爸爸。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '飞机上不能打电话，妹妹在看书呢。',
      picture: 'read',
      others: ['phone_call', 'listen_music'],
      meaning: {
        fr: 'Dans l’avion, on ne peut pas téléphoner ; ma petite sœur est en train de lire.',
        en: 'We can’t make phone calls on the plane. My younger sister’s reading.',
      },
      why: {
        fr: '« 在看书呢 » (zài kàn shū ne) : elle est en train de lire. Téléphoner, « 打电话 », est justement ce qu’on ne peut pas faire.',
        en: '在看书呢 (zài kàn shū ne): she is reading. Phoning, 打电话, is the very thing that isn’t possible.',
        zh: '飞机上“不能”打电话，所以妹妹在看书。',
      },
    },
    {
      say: '北京一月非常冷，你要多穿一些衣服。',
      picture: 'warm_clothes',
      others: ['dress', 'shirt'],
      meaning: {
        fr: 'Il fait extrêmement froid à Pékin en janvier, il faut que tu mettes plus de vêtements.',
        en: 'Beijing’s extremely cold in January. You need to put on more clothes.',
      },
      why: {
        fr: '« 冷 » (lěng), froid, décide : il faut un manteau et des gants, pas un t-shirt ni une robe d’été.',
        en: '冷 (lěng), cold, decides: it takes a coat and gloves, not a T-shirt or a summer dress.',
        zh: '天气冷，要穿图片上的那些衣服。',
      },
    },
    {
      say: '飞机太贵了，我和同学想坐火车去上海玩。',
      picture: 'train',
      others: ['plane', 'taxi'],
      meaning: {
        fr: 'L’avion est trop cher ; mes camarades et moi pensons aller nous promener à Shanghai en train.',
        en: 'The plane’s too expensive. My classmates and I are thinking of going to Shanghai by train.',
      },
      why: {
        fr: '« 火车 » (huǒchē), le train, est ce qu’ils veulent prendre ; l’avion, « 飞机 » (fēijī), est trop cher : 太贵了.',
        en: '火车 (huǒchē), the train, is what they want to take; the plane, 飞机 (fēijī), is too expensive: 太贵了.',
        zh: '飞机“太贵了”，所以他们想坐火车。',
      },
    },
    {
      say: '李先生，您好！您的房间是六零七，早饭在那边吃。',
      picture: 'hotel',
      others: ['cinema', 'supermarket'],
      meaning: {
        fr: 'Bonjour, monsieur Li ! Votre chambre est la 607, le petit-déjeuner se prend par là.',
        en: 'Hello, Mr Li. Your room’s number 607, and breakfast is over there.',
      },
      why: {
        fr: 'Une chambre, « 房间 » (fángjiān), et le petit-déjeuner, « 早饭 » (zǎofàn) : on est à l’hôtel.',
        en: 'A room, 房间 (fángjiān), and breakfast, 早饭 (zǎofàn): this is a hotel.',
        zh: '有“房间”，也有“早饭”，这是住的地方。',
      },
    },
    {
      say: '我在中国吃了很多东西，我觉得包子非常好吃。',
      picture: 'bun',
      others: ['dumplings', 'noodles'],
      meaning: {
        fr: 'J’ai mangé beaucoup de choses en Chine ; je trouve les petits pains farcis délicieux.',
        en: 'I ate lots of things in China. I think the steamed buns are delicious.',
      },
      why: {
        fr: '« 包子 » (bāozi) est un petit pain rond et farci, cuit à la vapeur ; « 饺子 » (jiǎozi), un ravioli.',
        en: '包子 (bāozi) is a round steamed bun, cooked in steam; 饺子 (jiǎozi) is a dumpling.',
        zh: '“包子”和“饺子”都有“子”字，要听清楚前边的字。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['妹妹坐前边，大家都看我，一、二、三！', '好了吗？我想看一下！'],
      picture: 'take_photo',
      meaning: {
        fr: 'Ma petite sœur devant, et tout le monde me regarde : un, deux, trois ! – C’est bon ? Je voudrais voir !',
        en: 'My younger sister in front, and everyone look at me. One, two, three! – Is it done? I’d like to see!',
      },
      why: {
        fr: 'Tout le monde regarde la même personne, « 大家都看我 » (dàjiā dōu kàn wǒ), qui compte jusqu’à trois ; ensuite, il y a quelque chose à voir : une photo.',
        en: 'Everybody looks at one person, 大家都看我 (dàjiā dōu kàn wǒ), who counts to three; after that there is something to see: a photo.',
        zh: '大家坐好，都看一个人，听见“三”就好了：他们在拍照。',
      },
    },
    {
      say: ['先生，这是您的东西吗？', '对，里边都是我的衣服。'],
      picture: 'luggage',
      meaning: {
        fr: 'Monsieur, ces affaires sont-elles à vous ? – Oui, il n’y a que mes vêtements dedans.',
        en: 'Excuse me, sir, is this yours? – Yes, it’s all my clothes in there.',
      },
      why: {
        fr: '« 里边都是我的衣服 » (lǐbian dōu shì wǒ de yīfu), « dedans, ce sont tous mes vêtements » : une valise.',
        en: '里边都是我的衣服 (lǐbian dōu shì wǒ de yīfu), “inside are all my clothes”: a suitcase.',
        zh: '“里边都是衣服”，所以是行李。',
      },
    },
    {
      say: ['喂，你们那边天气好吗？', '不好，我们今天不能去外边玩了。'],
      picture: 'rain',
      meaning: {
        fr: 'Allô, il fait beau chez vous ? – Non, aujourd’hui, nous ne pourrons pas aller nous promener.',
        en: 'Hello, is the weather nice where you are? – No, we can’t go out and have fun today.',
      },
      why: {
        fr: 'Le temps, « 天气 » (tiānqì), n’est pas beau, et l’on reste à l’intérieur : seule l’image de la pluie convient.',
        en: 'The weather, 天气 (tiānqì), isn’t nice and they stay in: only the picture of rain fits.',
        zh: '天气“不好”，不能去外边，所以是下雨的图片。',
      },
    },
    {
      say: ['饭店里有早饭吗？', '有，今天我吃了面包，喝了牛奶。'],
      picture: 'bread_and_milk',
      meaning: {
        fr: 'Il y a un petit-déjeuner à l’hôtel ? – Oui, aujourd’hui, j’ai mangé du pain et bu du lait.',
        en: 'Is there breakfast at the hotel? – Yes. Today I had some bread and milk.',
      },
      why: {
        fr: 'Du pain, « 面包 » (miànbāo), et du lait, « 牛奶 » (niúnǎi). « 饭店 » (fàndiàn), le restaurant, se dit aussi d’un hôtel.',
        en: 'Bread, 面包 (miànbāo), and milk, 牛奶 (niúnǎi). 饭店 (fàndiàn), a restaurant, is also said of a hotel.',
        zh: '早饭吃了面包，还喝了牛奶。',
      },
    },
    {
      say: ['妈妈，你看天上，那是什么？', '是飞机，明天我们也要坐。'],
      picture: 'plane',
      meaning: {
        fr: 'Maman, regarde dans le ciel, qu’est-ce que c’est ? – Un avion ; demain, nous aussi, nous allons en prendre un.',
        en: 'Mum, look up in the sky. What’s that? – It’s a plane. We’ll be on one tomorrow too.',
      },
      why: {
        fr: '« 天上 » (tiān shang), dans le ciel, et « 飞机 » (fēijī), l’avion, « machine volante ».',
        en: '天上 (tiān shang) is “in the sky”, and 飞机 (fēijī), a plane, is a “flying machine”.',
        zh: '在天上，人可以坐的，是飞机。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['两个人坐飞机去上海要三千块，坐火车要一千两百块。', '一个人坐飞机要多少钱？'],
      answer: '一千五百块',
      wrong: ['一千两百块', '三千块'],
      meaning: {
        fr: 'Pour deux personnes, aller à Shanghai en avion coûte trois mille yuans, et en train, mille deux cents. – Combien coûte l’avion pour une personne ?',
        en: 'For two people, going to Shanghai costs three thousand yuan by plane and one thousand two hundred by train. – How much is the plane for one person?',
      },
      why: {
        fr: 'Trois mille yuans, c’est le prix pour deux, « 两个人 » (liǎng ge rén) ; pour un seul, « 一个人 » (yí ge rén), il faut la moitié : mille cinq cents.',
        en: 'Three thousand is the price for two, 两个人 (liǎng ge rén); one person, 一个人 (yí ge rén), pays half of it: one thousand five hundred.',
        zh: '三千块是两个人的钱，一个人是一千五百块。',
      },
    },
    {
      say: ['昨天下午？对不起，我的手机没开，我在飞机上。', '他昨天怎么没听见电话？'],
      answer: '手机没开',
      wrong: ['他在睡觉', '他很忙'],
      meaning: {
        fr: 'Hier après-midi ? Désolé, mon téléphone n’était pas allumé, j’étais dans l’avion. – Pourquoi n’a-t-il pas entendu le téléphone hier ?',
        en: 'Yesterday afternoon? Sorry, my phone wasn’t on. I was on a plane. – Why didn’t he hear the phone yesterday?',
      },
      why: {
        fr: '« 没开 » (méi kāi) : le téléphone n’était pas allumé. 开 sert pour un appareil comme pour une porte ou une voiture.',
        en: '没开 (méi kāi): the phone wasn’t on. 开 is said of a device as well as of a door or a car.',
        zh: '他在飞机上，手机“没开”，所以听不见。',
      },
    },
    {
      say: ['你看，这是我和妹妹，在巴黎。我先生太忙，没去。', '她和谁去巴黎了？'],
      answer: '妹妹',
      wrong: ['先生', '朋友'],
      meaning: {
        fr: 'Regarde, là, c’est ma petite sœur et moi à Paris. Mon mari était trop occupé, il n’est pas venu. – Avec qui est-elle allée à Paris ?',
        en: 'Look, this is me and my younger sister in Paris. My husband was too busy to come. – Who did she go to Paris with?',
      },
      why: {
        fr: 'Sur la photo, elle est avec sa petite sœur, « 妹妹 » (mèimei). Son mari, « 我先生 » (wǒ xiānsheng), n’est pas venu : 没去.',
        en: 'In the photo she is with her younger sister, 妹妹 (mèimei). Her husband, 我先生 (wǒ xiānsheng), didn’t go: 没去.',
        zh: '先生“没去”，和她在巴黎的是妹妹。',
      },
    },
    {
      say: ['女士，今天的房间三百块，明天是星期六，要五百块。', '星期五的房间多少钱？'],
      answer: '三百块',
      wrong: ['五百块', '八百块'],
      meaning: {
        fr: 'Madame, la chambre est à trois cents yuans aujourd’hui ; demain, c’est samedi, elle sera à cinq cents. – Combien coûte la chambre le vendredi ?',
        en: 'Madam, the room is three hundred yuan today. Tomorrow’s Saturday, so it’ll be five hundred. – How much is the room on Friday?',
      },
      why: {
        fr: 'Demain, c’est samedi, « 明天是星期六 » (míngtiān shì xīngqīliù) : aujourd’hui est donc vendredi, et la chambre coûte trois cents yuans.',
        en: 'Tomorrow is Saturday, 明天是星期六 (míngtiān shì xīngqīliù), so today is Friday and the room costs three hundred.',
        zh: '明天是星期六，今天就是星期五，房间三百块。',
      },
    },
    {
      say: ['您好，请给我一杯水。我们还有几个小时到法国？', '他在哪儿？'],
      answer: '飞机上',
      wrong: ['饭店里', '出租车上'],
      meaning: {
        fr: 'Bonjour, un verre d’eau, s’il vous plaît. Dans combien d’heures arrivons-nous en France ? – Où est-il ?',
        en: 'Hello, a glass of water, please. How many hours is it till we get to France? – Where is he?',
      },
      why: {
        fr: 'On lui sert de l’eau et il arrive en France dans quelques heures, « 几个小时 » (jǐ ge xiǎoshí) : il est dans l’avion. Un taxi n’offre pas à boire.',
        en: 'He is served water and gets to France in some hours, 几个小时 (jǐ ge xiǎoshí): he is on a plane. A taxi serves no drinks.',
        zh: '有人给他水，还有几个小时到法国，所以他在飞机上。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '玩手机',
      picture: 'play_games',
      fits: true,
      why: {
        fr: '« 玩手机 » (wán shǒujī), « jouer au téléphone », c’est passer le temps sur son écran. Téléphoner se dit « 打电话 » (dǎ diànhuà).',
        en: '玩手机 (wán shǒujī), “to play with the phone”, is to pass the time on it. To make a call is 打电话 (dǎ diànhuà).',
        zh: '图片上的男孩子在玩手机，没有打电话。',
      },
    },
    {
      read: '飞机',
      picture: 'ship',
      fits: false,
      why: {
        fr: '« 飞机 » (fēijī), c’est l’avion : 飞 veut dire « voler ». L’image montre un bateau, qui se dit 船 (chuán).',
        en: '飞机 (fēijī) is a plane: 飞 means “to fly”. The picture shows a ship, which is 船 (chuán).',
        zh: '“飞机”在天上，图片上的船在水上。',
      },
    },
    {
      read: '出租车',
      picture: 'bus',
      fits: false,
      why: {
        fr: '« 出租车 » (chūzūchē), c’est un taxi. L’image montre un autobus, où montent beaucoup de gens : 公交车 (gōngjiāochē).',
        en: '出租车 (chūzūchē) is a taxi. The picture shows a bus, which many people take: 公交车 (gōngjiāochē).',
        zh: '图片上的车很大，可以坐很多人，不是出租车。',
      },
    },
    {
      read: '下雪',
      picture: 'snow',
      fits: true,
      why: {
        fr: '« 下雪 » (xià xuě), il neige : 下 veut dire « descendre » et 雪 « la neige ». La pluie, 雨 (yǔ), tombe aussi, mais on n’en fait pas de bonhomme.',
        en: '下雪 (xià xuě), it is snowing: 下 means “to come down” and 雪 “snow”. Rain, 雨 (yǔ), comes down too, but makes no snowman.',
        zh: '图片上在下雪，不是下雨。',
      },
    },
    {
      read: '衣服',
      picture: 'dress',
      fits: true,
      why: {
        fr: '« 衣服 » (yīfu) se dit de tout vêtement, d’une robe comme d’un manteau.',
        en: '衣服 (yīfu) is any piece of clothing, a dress as well as a coat.',
        zh: '图片上是一件漂亮的衣服。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '飞机上的人都睡了，我也休息一下吧。',
      picture: 'sleep',
      meaning: {
        fr: 'Dans l’avion, tout le monde s’est endormi ; je vais me reposer un peu, moi aussi.',
        en: 'Everyone on the plane’s gone to sleep. I’ll have a little rest too.',
      },
      why: {
        fr: '« 睡了 » (shuì le), ils se sont endormis. L’avion n’est que le lieu ; ce que l’on fait, c’est dormir.',
        en: '睡了 (shuì le): they have gone to sleep. The plane is only the place; what people do there is sleep.',
        zh: '大家都“睡了”，我也想睡。',
      },
    },
    {
      read: '外边雨太大了，我们坐出租车回饭店吧。',
      picture: 'take_taxi',
      meaning: {
        fr: 'Il pleut trop fort dehors, rentrons à l’hôtel en taxi.',
        en: 'It’s raining too hard outside. Let’s take a taxi back to the hotel.',
      },
      why: {
        fr: '« 坐出租车 » (zuò chūzūchē), c’est prendre un taxi ; la pluie, « 雨 » (yǔ), en est la raison.',
        en: '坐出租车 (zuò chūzūchē) is to take a taxi; the rain, 雨 (yǔ), is the reason.',
        zh: '雨太大，所以坐出租车。',
      },
    },
    {
      read: '在巴黎，李女士买了很多漂亮的东西。',
      picture: 'shopping',
      meaning: {
        fr: 'À Paris, Mme Li a acheté beaucoup de jolies choses.',
        en: 'In Paris, Ms Li bought lots of pretty things.',
      },
      why: {
        fr: '« 买东西 » (mǎi dōngxi), c’est faire des achats : la femme aux sacs.',
        en: '买东西 (mǎi dōngxi) is to go shopping: it is the woman with the bags.',
        zh: '图片上的女士买了很多东西。',
      },
    },
    {
      read: '今天晚上我们在一个中国朋友家吃饭，大家都很高兴。',
      picture: 'eat_together',
      meaning: {
        fr: 'Ce soir, nous mangeons chez un ami chinois ; tout le monde est content.',
        en: 'We’re having dinner at a Chinese friend’s home this evening. Everyone’s happy.',
      },
      why: {
        fr: '« 大家 » (dàjiā), tout le monde, et « 吃饭 » (chī fàn), manger : plusieurs personnes autour d’un plat.',
        en: '大家 (dàjiā), everybody, and 吃饭 (chī fàn), to eat: several people around one pot.',
        zh: '“大家”是很多人，他们在吃饭。',
      },
    },
    {
      read: '八月的上海太热了，我们白天不想去外边。',
      picture: 'hot',
      meaning: {
        fr: 'À Shanghai, en août, il fait trop chaud ; en journée, nous n’avons pas envie de sortir.',
        en: 'Shanghai’s too hot in August. We don’t want to go out in the daytime.',
      },
      why: {
        fr: '« 热 » (rè), chaud : le soleil et le visage en sueur.',
        en: '热 (rè), hot: the sun and the sweating face.',
        zh: '天气“太热了”，所以不想去外边。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '请问，两个人的房间还有吗？',
      answer: '有，一天四百八十块。',
      meaning: {
        fr: 'Bonjour, avez-vous encore une chambre pour deux ? – Oui, à quatre cent quatre-vingts yuans par jour.',
        en: 'Excuse me, do you still have a room for two? – Yes, it’s four hundred and eighty yuan a day.',
      },
      why: {
        fr: 'À « 有吗 » (yǒu ma) on répond « 有 » (yǒu), oui, et l’on donne aussitôt le prix d’une journée.',
        en: '有吗 (yǒu ma) is answered with 有 (yǒu), yes, and the price for a day follows.',
        zh: '问“还有吗”，回答“有”，再说一天多少钱。',
      },
    },
    {
      read: '你妈妈喜欢坐飞机吗？',
      answer: '不，她觉得火车好玩儿。',
      meaning: {
        fr: 'Ta mère aime-t-elle prendre l’avion ? – Non, elle trouve le train plus amusant.',
        en: 'Does your mum like flying? – No, she thinks trains are more fun.',
      },
      why: {
        fr: '« 喜欢……吗 » (xǐhuan… ma) demande oui ou non ; la réponse « 不 » (bù) parle d’elle, « 她 », et d’un autre moyen de transport.',
        en: '喜欢……吗 (xǐhuan… ma) asks for yes or no; the reply 不 (bù) speaks of her, 她, and of another way to travel.',
        zh: '“她”说的是妈妈，她喜欢火车，不喜欢飞机。',
      },
    },
    {
      read: '喂，法国现在是白天吗？',
      answer: '不是，晚上十点了，我要睡了。',
      meaning: {
        fr: 'Allô, c’est la journée en ce moment, en France ? – Non, il est dix heures du soir, je vais dormir.',
        en: 'Hello, is it daytime in France now? – No, it’s ten in the evening. I’m going to bed.',
      },
      why: {
        fr: '« 白天 » (báitiān), la journée, s’oppose au soir, « 晚上 » (wǎnshang) : quand on se lève à Pékin, on se couche à Paris.',
        en: '白天 (báitiān), daytime, is the opposite of the evening, 晚上 (wǎnshang): when Beijing gets up, Paris goes to bed.',
        zh: '“晚上”不是“白天”，所以说“不是”。',
      },
    },
    {
      read: '那个漂亮的小朋友是谁？',
      answer: '我女儿，那年她两岁。',
      meaning: {
        fr: 'Qui est cette jolie petite ? – Ma fille, elle avait deux ans cette année-là.',
        en: 'Who’s that pretty little girl? – My daughter. She was two that year.',
      },
      why: {
        fr: '« 谁 » (shéi) demande une personne : 我女儿 (wǒ nǚ’ér). « 那年 » (nà nián), cette année-là, montre qu’on regarde une vieille photo.',
        en: '谁 (shéi) asks for a person: 我女儿 (wǒ nǚ’ér). 那年 (nà nián), that year, shows that they are looking at an old photo.',
        zh: '“谁”问的是人，他们在看以前的照片。',
      },
    },
    {
      read: '明天早上我们在哪儿见？',
      answer: '饭店前边，我开车去。',
      meaning: {
        fr: 'Où nous retrouvons-nous demain matin ? – Devant l’hôtel, je viendrai en voiture.',
        en: 'Where shall we meet tomorrow morning? – In front of the hotel. I’ll drive there.',
      },
      why: {
        fr: '« 在哪儿 » (zài nǎr) demande un lieu : 饭店前边 (fàndiàn qiánbian), devant l’hôtel.',
        en: '在哪儿 (zài nǎr) asks for a place: 饭店前边 (fàndiàn qiánbian), in front of the hotel.',
        zh: '“哪儿”问地方，“饭店前边”是地方。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我们坐飞机去，九点能____上海。',
      answer: '到',
      meaning: {
        fr: 'Nous y allons en avion, nous pouvons être à Shanghai à neuf heures.',
        en: 'We’re going by plane. We can be in Shanghai by nine.',
      },
      why: {
        fr: '« 到 » (dào), arriver à, est suivi directement du lieu.',
        en: '到 (dào), to arrive in, is followed directly by the place.',
        zh: '“到”后边可以说地方：到上海。',
      },
    },
    {
      read: '你____，那只小狗也要坐飞机！',
      answer: '看',
      meaning: {
        fr: 'Regarde, ce petit chien va prendre l’avion, lui aussi !',
        en: 'Look, that little dog’s flying too!',
      },
      why: {
        fr: '« 你看 » (nǐ kàn), « regarde », attire l’attention sur ce qui suit.',
        en: '你看 (nǐ kàn), “look”, draws attention to what follows.',
        zh: '想让别人也看见，就说“你看”。',
      },
    },
    {
      read: '张先生不在家，他去法国____了。',
      answer: '工作',
      meaning: {
        fr: 'M. Zhang n’est pas chez lui, il est parti travailler en France.',
        en: 'Mr Zhang isn’t at home. He’s gone to France to work.',
      },
      why: {
        fr: '« 去 » + lieu + verbe dit ce qu’on va y faire : 去法国工作 (qù Fǎguó gōngzuò), aller travailler en France.',
        en: '去 + place + verb tells what one goes there to do: 去法国工作 (qù Fǎguó gōngzuò), to go to France to work.',
        zh: '“去法国”后边说他去做什么：工作。',
      },
    },
    {
      read: '我和家人____八月在英国，那儿真好玩儿！',
      answer: '去年',
      meaning: {
        fr: 'En août de l’année dernière, j’étais en Angleterre avec ma famille ; c’était vraiment bien !',
        en: 'In August last year I was in England with my family. It was great fun there!',
      },
      why: {
        fr: 'L’année se dit avant le mois : 去年八月 (qùnián bā yuè), en août de l’année dernière.',
        en: 'The year comes before the month: 去年八月 (qùnián bā yuè), in August last year.',
        zh: '先说哪年，再说哪月：去年八月。',
      },
    },
    {
      read: '先生，您的____在那边，三零六。',
      answer: '房间',
      meaning: {
        fr: 'Monsieur, votre chambre est par là, la 306.',
        en: 'Sir, your room’s over there, number 306.',
      },
      why: {
        fr: 'Après « 您的 » (nín de) vient un nom, et « 三零六 » (sān líng liù) est un numéro de chambre : 房间 (fángjiān).',
        en: 'After 您的 (nín de) comes a noun, and 三零六 (sān líng liù) is the number of a room: 房间 (fángjiān).',
        zh: '“三零六”是房间的号。',
      },
    },
  ],
} satisfies Hsk1Paper;
