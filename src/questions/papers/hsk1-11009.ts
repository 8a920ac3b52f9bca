/*
 * Holds a travel-themed practice paper as plain data, with listening exercises first and reading
 * exercises after them. A prompt is a single string, except in `audio_dialogue_image_choice` and
 * `audio_choice`, where `say` is a pair: two speakers' turns in the first, a passage and then the
 * question about it in the second. The matching `meaning` joins both halves with a dash, so the
 * order of the pair has to agree with it. Pictures are referred to by name, and the same name can
 * be the key in one item and a distractor or a deliberate mismatch in another.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the literal against `Hsk1Paper`, so a misspelt key fails at compile time, yet
 * keeps the inferred type; it can't tell whether an answer is right. Those need checking by hand:
 * 8.30 to 8.50 is 二十分钟, and three fares of 500 make 一千五百块, while the wrong 一千二百块 is one plane
 * fare. In `cloze_choice`, `answer` replaces the four underscores exactly, so 六____ with 号 reads
 * 六号, and text around the gap must not repeat it. In `matching_q_a`, the noodles explanation holds
 * only while no other answer in the section is something to eat.
 */
export default {
  theme: { fr: 'En route', en: 'On the way', zh: '在路上' },
  audio_true_false_with_image: [
    {
      say: '上班',
      picture: 'go_to_school',
      fits: false,
      meaning: { fr: 'aller au travail', en: 'to go to work' },
      why: {
        fr: '« 上班 » (shàngbān), c’est aller au travail. La petite fille de l’image va à l’école : 上学 (shàngxué).',
        en: '上班 (shàngbān) is to go to work. The girl in the picture is going to school: 上学 (shàngxué).',
        zh: '大人“上班”，孩子“上学”。图片上的女孩子去学校。',
      },
    },
    {
      say: '出租车',
      picture: 'taxi',
      fits: true,
      meaning: { fr: 'un taxi', en: 'a taxi' },
      why: {
        fr: '« 出租车 » (chūzūchē), c’est le taxi : 出租 veut dire « louer » et 车 « voiture ».',
        en: '出租车 (chūzūchē) is a taxi: 出租 means “for hire” and 车 “car”.',
        zh: '图片上的车是“出租车”。',
      },
    },
    {
      say: '唱歌',
      picture: 'sing',
      fits: true,
      meaning: { fr: 'chanter', en: 'to sing' },
      why: {
        fr: '« 唱歌 » (chàng gē) : chanter, mot à mot « chanter une chanson ». Écouter une chanson serait « 听歌 » (tīng gē).',
        en: '唱歌 (chàng gē) is to sing, word for word “to sing a song”. Listening to one would be 听歌 (tīng gē).',
        zh: '图片上的人在“唱歌”，不是在“听歌”。',
      },
    },
    {
      say: '七点',
      picture: 'one_oclock',
      fits: false,
      meaning: { fr: 'sept heures', en: 'seven o’clock' },
      why: {
        fr: '« 七点 » (qī diǎn) : sept heures. L’horloge montre une heure, « 一点 » (yì diǎn) ; seul le début du mot change.',
        en: '七点 (qī diǎn) is seven o’clock. The clock shows one, 一点 (yì diǎn); only the start of the word differs.',
        zh: '图片上是“一点”。“七”和“一”听起来有点儿像。',
      },
    },
    {
      say: '玩电脑',
      picture: 'play_games',
      fits: false,
      meaning: { fr: 'jouer sur l’ordinateur', en: 'to play on the computer' },
      why: {
        fr: '« 电脑 » (diànnǎo), c’est l’ordinateur. Le garçon de l’image joue avec un téléphone : 玩手机 (wán shǒujī).',
        en: '电脑 (diànnǎo) is a computer. The boy in the picture is playing on a phone: 玩手机 (wán shǒujī).',
        zh: '图片上的男孩子在玩“手机”，不是“电脑”。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '坐飞机太贵了，我们坐火车回北京吧。',
      picture: 'take_train',
      others: ['take_plane', 'take_taxi'],
      meaning: {
        fr: 'L’avion est trop cher, rentrons à Pékin en train.',
        en: 'Flying is too expensive. Let’s take the train back to Beijing.',
      },
      why: {
        fr: '« 太贵了 » (tài guì le), trop cher, écarte l’avion ; « 吧 » (ba) propose le train : 火车 (huǒchē).',
        en: '太贵了 (tài guì le), too expensive, rules out the plane; 吧 (ba) suggests the train: 火车 (huǒchē).',
        zh: '飞机“太贵了”，所以坐火车。',
      },
    },
    {
      say: '先生，我们到了，医院在前边。',
      picture: 'hospital',
      others: ['school', 'bookshop'],
      meaning: {
        fr: 'Monsieur, nous sommes arrivés ; l’hôpital est devant nous.',
        en: 'We’re here, sir. The hospital is just ahead.',
      },
      why: {
        fr: '« 医院 » (yīyuàn), c’est l’hôpital, là où travaille le médecin, « 医生 » (yīshēng).',
        en: '医院 (yīyuàn) is a hospital, where a doctor, 医生 (yīshēng), works.',
        zh: '前边是“医院”，他们到了。',
      },
    },
    {
      say: '火车上的面条儿不贵，也很好吃。',
      picture: 'noodles',
      others: ['rice', 'bread'],
      meaning: {
        fr: 'Les nouilles du train ne sont pas chères, et elles sont très bonnes.',
        en: 'The noodles on the train aren’t expensive, and they’re delicious.',
      },
      why: {
        fr: '« 面条儿 » (miàntiáor), ce sont les nouilles ; « 面包 » (miànbāo), le pain, commence par la même syllabe : 面, la farine.',
        en: '面条儿 (miàntiáor) are noodles; 面包 (miànbāo), bread, begins with the same syllable: 面, flour.',
        zh: '“面条儿”和“面包”都有“面”字，要听清楚后边的字。',
      },
    },
    {
      say: '今天太热了，小狗也不想去外边玩。',
      picture: 'hot',
      others: ['cold', 'rain'],
      meaning: {
        fr: 'Il fait trop chaud aujourd’hui ; même le petit chien n’a pas envie d’aller jouer dehors.',
        en: 'It’s too hot today. Even the little dog doesn’t want to go and play outside.',
      },
      why: {
        fr: '« 热 » (rè) veut dire « chaud » ; le contraire est « 冷 » (lěng), froid. Les trois temps donnent envie de rester chez soi : seul ce mot décide.',
        en: '热 (rè) means “hot”; the opposite is 冷 (lěng), cold. All three kinds of weather keep one indoors, so only this word decides.',
        zh: '今天“热”，不是“冷”，也没下雨。',
      },
    },
    {
      say: '我爸爸开出租车，他今天很忙。',
      picture: 'taxi_driver',
      others: ['driver', 'take_taxi'],
      meaning: {
        fr: 'Mon père est chauffeur de taxi ; il est très occupé aujourd’hui.',
        en: 'My dad drives a taxi. He’s very busy today.',
      },
      why: {
        fr: '« 开 » (kāi) un taxi, c’est le conduire ; le client, lui, « 坐 » (zuò), est assis. Il faut donc un homme, et un taxi, « 出租车 ».',
        en: 'To 开 (kāi) a taxi is to drive it; a passenger would 坐 (zuò), sit. So it takes a man, and a taxi, 出租车.',
        zh: '爸爸“开”出租车，他是男的，车是出租车。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['我们到了，这是您的公司吗？', '对，谢谢！多少钱？'],
      picture: 'company',
      meaning: {
        fr: 'Nous sommes arrivés ; est-ce bien votre entreprise ? – Oui, merci ! C’est combien ?',
        en: 'Here we are. Is this your company? – Yes, thank you! How much is it?',
      },
      why: {
        fr: 'Le taxi est arrivé devant la « 公司 » (gōngsī), l’entreprise du client, et « 对 » (duì) confirme que c’est la bonne.',
        en: 'The taxi has arrived at the 公司 (gōngsī), the passenger’s company, and 对 (duì) confirms that it is the right one.',
        zh: '“对”说明这是他的公司。',
      },
    },
    {
      say: ['爸爸，那是什么？真大！', '那是飞机，我们明天坐它去法国。'],
      picture: 'plane',
      meaning: {
        fr: 'Papa, qu’est-ce que c’est ? C’est vraiment grand ! – C’est un avion ; demain, nous le prendrons pour aller en France.',
        en: 'Dad, what’s that? It’s really big! – That’s a plane. We’re taking it to France tomorrow.',
      },
      why: {
        fr: '« 飞机 » (fēijī), la « machine volante », c’est l’avion. « 它 » (tā) le reprend : on dit 它 pour une chose ou un animal.',
        en: '飞机 (fēijī), the “flying machine”, is a plane. 它 (tā) refers back to it: 它 is used for things and animals.',
        zh: '“坐它”就是坐飞机。',
      },
    },
    {
      say: ['还有十分钟上车，你吃什么？', '我买了包子，上车吃。'],
      picture: 'bun',
      meaning: {
        fr: 'On monte dans dix minutes ; qu’est-ce que tu manges ? – J’ai acheté des petits pains farcis, je mangerai à bord.',
        en: 'We’re getting on in ten minutes. What will you eat? – I’ve bought steamed buns. I’ll eat on board.',
      },
      why: {
        fr: '« 包子 » (bāozi), c’est un petit pain farci, facile à emporter. « 上车 » (shàng chē) : monter dans un train ou une voiture.',
        en: '包子 (bāozi) is a steamed bun, easy to take along. 上车 (shàng chē) is to get on a train or into a car.',
        zh: '他买了“包子”，上车以后吃。',
      },
    },
    {
      say: ['今天能开车去吗？', '不能，你看外边，雪太大了。'],
      picture: 'snow',
      meaning: {
        fr: 'Est-ce qu’on peut y aller en voiture aujourd’hui ? – Non, regarde dehors, il neige trop.',
        en: 'Can we drive there today? – No. Look outside, there’s too much snow.',
      },
      why: {
        fr: '« 雪 » (xuě), c’est la neige, et il y en a trop pour conduire. Une forte neige est « grande » : 雪很大.',
        en: '雪 (xuě) is snow, and there is too much of it to drive. Heavy snow is “big” in Chinese: 雪很大.',
        zh: '雪太大，所以今天不能开车。',
      },
    },
    {
      say: ['你要上班，什么时候学汉语？', '我白天没有时间，晚上学。'],
      picture: 'night',
      meaning: {
        fr: 'Tu travailles ; quand apprends-tu le chinois ? – Je n’ai pas le temps dans la journée, je l’apprends le soir.',
        en: 'You have a job. When do you study Chinese? – I have no time during the day. I study in the evening.',
      },
      why: {
        fr: 'Dans la journée, « 白天 » (báitiān), le temps manque ; reste le soir : 晚上 (wǎnshang).',
        en: 'During the day, 白天 (báitiān), there is no time; that leaves the evening: 晚上 (wǎnshang).',
        zh: '“白天”没有时间，所以“晚上”学。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['火车八点五十开，现在八点半了，你到哪儿了？', '火车还有多少分钟开？'],
      answer: '二十分钟',
      wrong: ['三十分钟', '五十分钟'],
      meaning: {
        fr: 'Le train part à 8 h 50, il est déjà huit heures et demie ; où es-tu ? – Dans combien de minutes part le train ?',
        en: 'The train leaves at 8.50, and it’s half past eight now. Where are you? – In how many minutes does the train leave?',
      },
      why: {
        fr: 'De huit heures et demie, « 八点半 » (bā diǎn bàn), à 8 h 50, il y a vingt minutes : 二十分钟 (èrshí fēnzhōng).',
        en: 'From half past eight, 八点半 (bā diǎn bàn), to 8.50 it is twenty minutes: 二十分钟 (èrshí fēnzhōng).',
        zh: '八点半到八点五十，是二十分钟。',
      },
    },
    {
      say: ['大家好！还有十分钟到上海，这里还有热茶和热水。', '他们在哪儿？'],
      answer: '火车上',
      wrong: ['饭店里', '电影院'],
      meaning: {
        fr: 'Bonjour à tous ! Nous serons à Shanghai dans dix minutes ; il reste ici du thé chaud et de l’eau chaude. – Où sont-ils ?',
        en: 'Hello, everyone! We’ll be in Shanghai in ten minutes. There’s still hot tea and hot water here. – Where are they?',
      },
      why: {
        fr: '« 到上海 » (dào Shànghǎi), arriver à Shanghai : ils voyagent, donc ils sont dans un train, 火车上 (huǒchē shang). Du thé chaud, il y en a aussi au restaurant, 饭店.',
        en: '到上海 (dào Shànghǎi), to arrive in Shanghai: they are travelling, so they are on a train, 火车上 (huǒchē shang). Hot tea is served in a restaurant, 饭店, too.',
        zh: '“还有十分钟到上海”，所以他们在火车上，不在饭店里。',
      },
    },
    {
      say: ['王先生没开车，他说雨太大了，坐出租车来公司了。', '王先生怎么没开车？'],
      answer: '雨太大了',
      wrong: ['车太贵了', '他生病了'],
      meaning: {
        fr: 'M. Wang n’a pas pris sa voiture ; il a dit qu’il pleuvait trop et est venu au bureau en taxi. – Pourquoi M. Wang n’a-t-il pas pris sa voiture ?',
        en: 'Mr Wang didn’t drive. He said it was raining too hard, and came to the office by taxi. – Why didn’t Mr Wang drive?',
      },
      why: {
        fr: '« 雨太大了 » (yǔ tài dà le), il pleut trop fort : c’est ce qu’il dit lui-même. De prix et de maladie, il n’est pas question.',
        en: '雨太大了 (yǔ tài dà le), it is raining too hard: he says so himself. Neither prices nor illness are mentioned.',
        zh: '他说“雨太大了”，所以没开车。',
      },
    },
    {
      say: ['坐飞机一个人一千二百块，坐火车五百块，我们三个人坐火车吧。', '他们三个人坐火车要多少钱？'],
      answer: '一千五百块',
      wrong: ['一千二百块', '五百块'],
      meaning: {
        fr: 'L’avion coûte mille deux cents yuans par personne, le train cinq cents ; prenons le train tous les trois. – Combien leur coûte le train, à trois ?',
        en: 'The plane is one thousand two hundred yuan each, the train five hundred. Let’s take the train, the three of us. – How much does the train cost for the three of them?',
      },
      why: {
        fr: 'Ils prennent le train, cinq cents yuans chacun ; à trois, cela fait mille cinq cents : 一千五百块 (yì qiān wǔ bǎi kuài).',
        en: 'They are taking the train, five hundred yuan each; for three, that makes one thousand five hundred: 一千五百块 (yì qiān wǔ bǎi kuài).',
        zh: '坐火车一个人五百块，三个人一千五百块。',
      },
    },
    {
      say: ['医生说我要多休息，不能喝茶，能喝牛奶。', '他现在不能喝什么？'],
      answer: '茶',
      wrong: ['牛奶', '水'],
      meaning: {
        fr: 'Le médecin dit que je dois me reposer davantage, et que je ne peux pas boire de thé, mais du lait, oui. – Qu’est-ce qu’il ne peut pas boire en ce moment ?',
        en: 'The doctor says I have to rest more, and that I can’t drink tea, but I can drink milk. – What can’t he drink at the moment?',
      },
      why: {
        fr: '« 不能喝 » (bù néng hē), ne pas pouvoir boire, se dit du thé : 茶 (chá). Le lait est permis : 能喝. De l’eau, il n’est pas question.',
        en: '不能喝 (bù néng hē), not to be able to drink, is said of tea: 茶 (chá). Milk is allowed: 能喝. Water isn’t mentioned.',
        zh: '医生说不能喝“茶”，牛奶能喝。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '电影院',
      picture: 'restaurant',
      fits: false,
      why: {
        fr: '« 电影院 » (diànyǐngyuàn), c’est le cinéma. Sous la fourchette et le couteau, on mange : 饭店 (fàndiàn).',
        en: '电影院 (diànyǐngyuàn) is a cinema. Fork and knife stand for a place to eat: 饭店 (fàndiàn).',
        zh: '图片上是吃饭的地方，叫“饭店”。',
      },
    },
    {
      read: '茶',
      picture: 'milk',
      fits: false,
      why: {
        fr: '« 茶 » (chá), c’est le thé. Ce que donne la vache est le lait : 牛奶 (niúnǎi).',
        en: '茶 (chá) is tea. What a cow gives is milk: 牛奶 (niúnǎi).',
        zh: '图片上有一头牛，杯子里是“牛奶”。',
      },
    },
    {
      read: '火车',
      picture: 'train',
      fits: true,
      why: {
        fr: '« 火车 » (huǒchē), la « voiture à feu », c’est le train ; le nom date des locomotives à vapeur.',
        en: '火车 (huǒchē), the “fire car”, is a train; the name goes back to steam engines.',
        zh: '图片上是“火车”。以前的火车要用火，所以叫“火车”。',
      },
    },
    {
      read: '饺子',
      picture: 'dumplings',
      fits: true,
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont les raviolis chinois, repliés en demi-lune ; le « 包子 » (bāozi) est rond.',
        en: '饺子 (jiǎozi) are Chinese dumplings, folded into a half-moon; a 包子 (bāozi) is round.',
        zh: '图片上是“饺子”，“包子”大一些，是圆的。',
      },
    },
    {
      read: '医院',
      picture: 'hospital',
      fits: true,
      why: {
        fr: '« 医院 » (yīyuàn), c’est l’hôpital. « 院 » se trouve aussi dans « 电影院 » (diànyǐngyuàn), le cinéma.',
        en: '医院 (yīyuàn) is a hospital. 院 is found in 电影院 (diànyǐngyuàn), a cinema, as well.',
        zh: '看病去“医院”，图片上是医院。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '火车晚上十一点到北京，孩子们都睡了。',
      picture: 'sleep',
      meaning: {
        fr: 'Le train arrive à Pékin à onze heures du soir ; les enfants dorment tous.',
        en: 'The train gets to Beijing at eleven at night. The children are all asleep.',
      },
      why: {
        fr: '« 睡 » (shuì), sans « 觉 », veut dire « dormir » aussi ; « 都 » : tous.',
        en: '睡 (shuì) means “to sleep” without 觉 too; 都 is “all”.',
        zh: '“睡了”就是睡觉了。',
      },
    },
    {
      read: '外边真热，他喝了很多水。',
      picture: 'drink_water',
      meaning: {
        fr: 'Il fait vraiment chaud dehors ; il a bu beaucoup d’eau.',
        en: 'It’s really hot outside. He drank a lot of water.',
      },
      why: {
        fr: '« 喝水 » (hē shuǐ), boire de l’eau ; « 了 » (le) et « 很多 » s’y glissent : 喝了很多水.',
        en: '喝水 (hē shuǐ) is to drink water; 了 (le) and 很多 slip in between: 喝了很多水.',
        zh: '天气热，所以他“喝水”。',
      },
    },
    {
      read: '你好，我叫马克，你也去上海吗？',
      picture: 'greet',
      meaning: {
        fr: 'Bonjour, je m’appelle Mark ; vas-tu aussi à Shanghai ?',
        en: 'Hello, I’m Mark. Are you going to Shanghai too?',
      },
      why: {
        fr: '« 你好 » (nǐ hǎo) et un nom : on salue quelqu’un que l’on ne connaît pas encore, avec un geste de la main.',
        en: '你好 (nǐ hǎo) and a name: somebody is greeting a person he doesn’t know yet, with a wave of the hand.',
        zh: '第一次见面，说“你好”，说名字。',
      },
    },
    {
      read: '喂，是张医生吗？我儿子病了。',
      picture: 'phone_call',
      meaning: {
        fr: 'Allô, docteur Zhang ? Mon fils est malade.',
        en: 'Hello, is that Dr Zhang? My son’s ill.',
      },
      why: {
        fr: '« 喂 » (wèi), allô, ouvre un appel téléphonique. Le docteur est au bout du fil, pas dans la pièce.',
        en: '喂 (wèi), hello, opens a phone call. The doctor is on the line, not in the room.',
        zh: '打电话的时候先说“喂”。',
      },
    },
    {
      read: '他和女朋友明天坐火车去北京玩。',
      picture: 'couple',
      meaning: {
        fr: 'Demain, il va en train à Pékin avec sa petite amie, pour s’amuser.',
        en: 'Tomorrow he’s taking the train to Beijing with his girlfriend, for fun.',
      },
      why: {
        fr: '« 女朋友 » (nǚpéngyou), c’est la petite amie ; une simple amie est « 朋友 » (péngyou).',
        en: '女朋友 (nǚpéngyou) is a girlfriend; just a friend is 朋友 (péngyou).',
        zh: '图片上是一个男的和他的“女朋友”。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '请问，这个车去上海吗？',
      answer: '不，您要坐后边那个。',
      meaning: {
        fr: 'Excusez-moi, ce car va-t-il à Shanghai ? – Non, vous devez prendre celui de derrière.',
        en: 'Excuse me, does this coach go to Shanghai? – No, you need the one behind it.',
      },
      why: {
        fr: '« 那个 » (nàge), celui-là, reprend le car de la question ; « 坐 » (zuò), s’asseoir, est le verbe qui va avec.',
        en: '那个 (nàge), that one, refers back to the coach of the question; 坐 (zuò), to sit, is the verb that goes with it.',
        zh: '“后边那个”就是后边那个车。',
      },
    },
    {
      read: '你们几个人去法国？',
      answer: '两个，我和我先生。',
      meaning: {
        fr: 'Combien êtes-vous à aller en France ? – Deux, mon mari et moi.',
        en: 'How many of you are going to France? – Two, my husband and I.',
      },
      why: {
        fr: '« 几个人 » (jǐ ge rén) demande un nombre de personnes. « 先生 » (xiānsheng), monsieur, veut dire « mari » après « 我 ».',
        en: '几个人 (jǐ ge rén) asks for a number of people. 先生 (xiānsheng), Mr, means “husband” after 我.',
        zh: '“几个人”问的是数字。“我先生”就是丈夫。',
      },
    },
    {
      read: '你怎么不去北京玩？',
      answer: '太冷了，我喜欢上海。',
      meaning: {
        fr: 'Pourquoi ne vas-tu pas t’amuser à Pékin ? – Il y fait trop froid, je préfère Shanghai.',
        en: 'Why don’t you go to Beijing for fun? – It’s too cold there. I like Shanghai.',
      },
      why: {
        fr: '« 怎么不 » (zěnme bù) demande une raison : il fait trop froid, 太冷了 (tài lěng le).',
        en: '怎么不 (zěnme bù) asks for a reason: it is too cold, 太冷了 (tài lěng le).',
        zh: '“怎么不去”问的是原因：那里太冷了。',
      },
    },
    {
      read: '我们晚饭吃什么？',
      answer: '面条儿，我现在去做。',
      meaning: {
        fr: 'Que mangeons-nous au dîner ? – Des nouilles, je vais les préparer.',
        en: 'What are we having for dinner? – Noodles. I’m going to make them now.',
      },
      why: {
        fr: '« 吃什么 » (chī shénme) demande un plat ; seules les nouilles, « 面条儿 » (miàntiáor), se mangent.',
        en: '吃什么 (chī shénme) asks for a dish; noodles, 面条儿 (miàntiáor), are the only thing to eat here.',
        zh: '“吃什么”问的是吃的，面条儿是吃的。',
      },
    },
    {
      read: '先生，这些东西都是您的吗？',
      answer: '那本书不是，是我朋友的。',
      meaning: {
        fr: 'Monsieur, toutes ces affaires sont à vous ? – Pas ce livre, il est à mon ami.',
        en: 'Are all these things yours, sir? – Not that book. It’s my friend’s.',
      },
      why: {
        fr: '« 都是 » (dōu shì) demande si tout est à lui ; « 不是 » (bú shì) met un objet à part : le livre.',
        en: '都是 (dōu shì) asks whether it is all his; 不是 (bú shì) sets one thing apart: the book.',
        zh: '那本书“不是”他的，别的东西是他的。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '今天是六____，我们明天坐飞机回国。',
      answer: '号',
      meaning: {
        fr: 'Nous sommes le six ; demain, nous rentrons au pays en avion.',
        en: 'It’s the 6th today. We’re flying home tomorrow.',
      },
      why: {
        fr: 'Après « 今天是 » et un nombre, « 号 » (hào) donne la date : 六号, le six.',
        en: 'After 今天是 and a number, 号 (hào) gives the date: 六号, the 6th.',
        zh: '说日期用“号”：六号。',
      },
    },
    {
      read: '喂，你到____了？我在书店前边。',
      answer: '哪儿',
      meaning: {
        fr: 'Allô, où es-tu maintenant ? Moi, je suis devant la librairie.',
        en: 'Hello, where have you got to? I’m in front of the bookshop.',
      },
      why: {
        fr: '« 到哪儿了 » (dào nǎr le), « tu es arrivé où ? », se demande à quelqu’un qui est en route.',
        en: '到哪儿了 (dào nǎr le), “where have you got to?”, is what one asks somebody who is on the way.',
        zh: '“到哪儿了”问的是地方，“书店前边”也是地方。',
      },
    },
    {
      read: '坐飞机去法国要十二个____。',
      answer: '小时',
      meaning: {
        fr: 'En avion, il faut douze heures pour aller en France.',
        en: 'It takes twelve hours to fly to France.',
      },
      why: {
        fr: '« 要十二个 » demande une durée qui se compte avec « 个 » : 小时 (xiǎoshí), des heures.',
        en: '要十二个 needs a length of time that is counted with 个: 小时 (xiǎoshí), hours.',
        zh: '“十二个小时”说的是要多少时间。',
      },
    },
    {
      read: '先生，北京到了，请____车。',
      answer: '下',
      meaning: {
        fr: 'Monsieur, nous sommes à Pékin ; veuillez descendre.',
        en: 'We’re in Beijing, sir. Please get off.',
      },
      why: {
        fr: 'Le train est arrivé, « 到了 » : on en descend, 下车 (xià chē). Monter serait « 上车 » (shàng chē).',
        en: 'The train has arrived, 到了, so one gets off: 下车 (xià chē). To get on would be 上车 (shàng chē).',
        zh: '到了北京，要“下车”。',
      },
    },
    {
      read: '外边有人在唱歌，你____睡觉吗？',
      answer: '能',
      meaning: {
        fr: 'Il y a des gens qui chantent dehors ; arrives-tu à dormir ?',
        en: 'There are people singing outside. Can you sleep?',
      },
      why: {
        fr: '« 能 » (néng) devant le verbe demande si la situation le permet : avec ce bruit, ce n’est pas sûr.',
        en: '能 (néng) before the verb asks whether the situation allows it: with that noise, it may not.',
        zh: '“能……吗”问可以不可以。外边有人唱歌，睡觉不容易。',
      },
    },
  ],
} satisfies Hsk1Paper;
