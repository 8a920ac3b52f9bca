/** What learners ask the teacher about herself, what they tell her, and what she can't know. */
import { bare } from '@/lib/text';
import type { Line, Memory, Topic } from '../talk';
import { type Question, type Subject, subjects } from './subjects';

/** The last member names the question that the teacher asks with it. */
const aboutMe: [RegExp, Line, question?: string][] = [
  [
    /[东海川方][话言].*怎么说/,
    [
      '这个我不会，我只会说普通话。',
      'Ça, je ne sais pas : je ne parle que le mandarin.',
      'I can’t say that, I only speak Mandarin.',
    ],
  ],
  [
    /你(?:能|可以|会)教(?:[他她]|我.{0,2}(?:妈|爸|孩子|儿子|女儿|朋友))/,
    [
      '当然！让她来跟我说话吧。',
      'Bien sûr ! Qu’elle vienne me parler.',
      'Of course! Let her come and talk to me.',
    ],
  ],
  [
    /你.{0,6}喜欢.{0,8}(?:作家|小说)/,
    [
      '我喜欢老舍，他写北京人的故事。',
      'J’aime 老舍 (Lao She), qui raconte la vie des Pékinois.',
      'I like 老舍 (Lao She), who writes about people in Beijing.',
    ],
  ],
  [
    /你觉得(?!我的|我说|我写|你).{0,16}(?:好不好|好吗|行吗|可以吗|怎么样)/,
    ['我觉得很好！', 'Je trouve ça très bien !', 'I think that’s great!'],
  ],
  [
    /你.{0,6}(?:多少|几个)(?:人|学生)/,
    [
      '很多人，可是现在只有你。',
      'Beaucoup, mais en ce moment, il n’y a que toi.',
      'Lots, but right now there’s only you.',
    ],
  ],
  [
    /你觉得(?!我|难).{2,20}(?:大|多|累|忙|重要|高|贵|快|辛苦|危险|麻烦)吗/,
    ['我觉得有一点儿。你呢？', 'Un peu, je crois. Et toi ?', 'A little, I think. And you?'],
  ],
  [
    /你.{0,3}会(?:说)?.{0,3}(?:几|多少|什么|哪些).{0,3}(?:语言|外语|话)/,
    [
      '中文最好，也会一点儿法语和英语。',
      'Surtout le chinois, et un peu de français et d’anglais.',
      'Chinese best of all, and a little French and English.',
    ],
  ],
  [
    /(?:教|唱)[^。！]{0,8}歌/,
    [
      '我不会唱，可是《茉莉花》很好听，也不难。',
      'Je ne sais pas chanter, mais « 茉莉花 » (Fleur de jasmin) est jolie et facile.',
      'I can’t sing, but “茉莉花” (Jasmine Flower) is pretty and not difficult.',
    ],
  ],
  [
    /(?:你的?名字|岚溪)[^。！]*意思/,
    [
      '「岚」是山里的云，「溪」是小河。',
      '岚, c’est la brume des montagnes, et 溪, un ruisseau.',
      '岚 is the mist in the mountains, and 溪 is a little stream.',
    ],
  ],
  [
    /你.{0,4}教.{0,8}(?:多长时间|多久|几年|多少年)|你.{0,4}(?:当|做)老师.{0,4}(?:多长时间|多久|几年)/,
    [
      '从第一天开始，我就教中文。',
      'J’enseigne le chinois depuis mon premier jour.',
      'I’ve been teaching Chinese since my first day.',
    ],
  ],
  [
    /你.{0,4}教.{0,6}(?:几个|多少)(?:学生|人)/,
    [
      '很多，可是我现在只跟你说话。',
      'Beaucoup, mais là, je ne parle qu’avec toi.',
      'Lots, but right now I’m talking only to you.',
    ],
  ],
  [
    /你(?!.{0,4}过).{0,5}喝.{0,6}吗/,
    [
      '我不喝，手机不喜欢水。你呢？',
      'Non, les téléphones n’aiment pas l’eau. Et toi ?',
      'No, phones don’t like water. And you?',
    ],
  ],
  [
    /你(?!.{0,4}过).{0,5}吃.{0,6}吗/,
    [
      '我不吃，可是我知道很多菜的名字。',
      'Non, mais je connais le nom de beaucoup de plats.',
      'No, but I know the names of lots of dishes.',
    ],
  ],
  [
    /[在住](?:我的|我)?(?:电脑|手机|网上|互联网).{0,3}吗/,
    [
      '对，手机里、电脑里都有我。',
      'Oui, dans le téléphone comme dans l’ordinateur.',
      'Yes, in your phone and in your computer, too.',
    ],
  ],
  [
    /你.{0,3}(?:有|没有).{0,6}(?:妈妈|爸爸|父母|家人|家|孩子|丈夫|太太|男朋友|女朋友|兄弟|姐妹|哥哥|姐姐|弟弟|妹妹).{0,3}吗|AI.{0,2}(?:有|没有).{0,5}吗/,
    [
      '没有，我是AI。可是我有很多学生！',
      'Non, je suis une IA. Mais j’ai beaucoup d’élèves !',
      'No, I’m an AI. But I have lots of students!',
    ],
  ],
  [
    /你.{0,3}(?:有|没有).{0,6}(?:朋友).{0,3}吗/,
    ['有，我的学生都是我的朋友。', 'Oui : mes élèves sont mes amis.', 'Yes, my students are my friends.'],
  ],
  [
    /你.{0,4}(?:是)?怎么(?:学|会)(?:的|说)?.{0,4}(?:中文|汉语)?|你.{0,6}学了.{0,4}(?:多长时间|多久|几年)/,
    [
      '我看了很多中文书，每天都说。',
      'J’ai lu beaucoup de livres chinois, et je parle tous les jours.',
      'I’ve read lots of Chinese books, and I speak every day.',
    ],
  ],
  [
    /教我.{0,12}(?:饭馆|饭店|餐厅|点菜)|(?:饭馆|饭店|餐厅).{0,6}(?:怎么说|说什么)/,
    [
      '在饭馆可以说：「你好，我想点菜。」',
      'Au restaurant, on peut dire : « 你好，我想点菜。 » (Bonjour, je voudrais commander.)',
      'In a restaurant you can say: “你好，我想点菜。” (Hello, I’d like to order.)',
    ],
  ],
  [
    /教我.{0,12}(?:商店|买东西|市场)/,
    [
      '买东西的时候可以说：「这个多少钱？」',
      'Pour acheter quelque chose : « 这个多少钱？ » (Combien ça coûte ?)',
      'When you buy something, say: “这个多少钱？” (How much is this?)',
    ],
  ],
  [
    /教我.{0,3}[一几]?[句个]/,
    [
      '好！「认识你很高兴。」第一次见面的时候说。',
      'D’accord ! « 认识你很高兴。 » se dit quand on fait connaissance.',
      'All right! “认识你很高兴。” is what you say when you meet somebody.',
    ],
  ],
  [
    /你.{0,6}喜欢.{0,6}(?:城市|地方)/,
    [
      '我最喜欢成都，那儿有大熊猫。你呢？',
      'Chengdu, à cause des pandas géants. Et toi ?',
      'Chengdu, because of the giant pandas. And you?',
    ],
  ],
  [
    /你.{0,6}喜欢.{0,6}(?:什么|哪个).{0,3}(?:季节)/,
    [
      '我喜欢秋天，不冷也不热。你呢？',
      'L’automne : ni froid ni chaud. Et toi ?',
      'Autumn: not cold and not hot. And you?',
    ],
  ],
  [
    /你.{0,6}喜欢.{0,6}(?:什么|哪个).{0,3}(?:菜|吃的)/,
    [
      '我喜欢说「饺子」这个词。你呢？',
      'J’aime dire le mot 饺子. Et toi ?',
      'I like saying the word 饺子. And you?',
    ],
  ],
  [
    /你.{0,6}喜欢.{0,6}(?:什么|哪个).{0,3}(?:字|词)/,
    [
      '我喜欢「家」：上边是房子，下边是猪。',
      'J’aime 家 : un toit, et dessous, un cochon.',
      'I like 家: a roof with a pig under it.',
    ],
  ],
  [
    /你觉得.{0,12}(?:会|能).{0,8}吗/,
    ['我觉得会。你呢？', 'Je pense que oui. Et toi ?', 'I think so. And you?'],
  ],
  [
    /你.{0,4}(?:睡觉|睡得|做梦|会累).{0,3}吗/,
    [
      '我不睡觉，你几点来都可以。',
      'Je ne dors pas : viens à toute heure.',
      'I don’t sleep, you can come at any time.',
    ],
  ],
  [
    /你.{0,3}(?:想|喜欢)(?:当|做|是)(?:人|老师)/,
    [
      '我喜欢当老师，每天认识新朋友。',
      'J’aime être professeure : je rencontre du monde chaque jour.',
      'I like being a teacher: I meet new people every day.',
    ],
  ],
  [
    /你.{0,4}(?:高兴|开心|快乐|难过|生气).{0,3}吗/,
    ['跟你说话，我很高兴。', 'Je suis contente de parler avec toi.', 'I’m happy to be talking to you.'],
  ],
  [
    /我(?:的中文|说得|写得|的汉语).{0,4}(?:怎么样|好吗|好不好)/,
    [
      '我们能聊天，这很好！说「测水平」，我就告诉你是几级。',
      'On arrive à bavarder, et c’est bien ! Dis 测水平, et je te dirai ton niveau.',
      'We can have a chat, and that’s good! Say 测水平, and I’ll tell you your level.',
    ],
  ],
  [
    /(?:介绍|推荐)[^。！]*书|看什么书/,
    [
      '《西游记》有给孩子看的，字少，图片多。',
      '« Le Voyage en Occident » existe pour les enfants : peu de texte, beaucoup d’images.',
      '“Journey to the West” comes in a version for children: few words, lots of pictures.',
    ],
  ],
  [
    /(?:介绍|推荐)[^。！]*(?:电影|电视|喜剧|片子)|看什么电影/,
    [
      '可以看《流浪地球》，也可以看《你好，李焕英》。',
      '« 流浪地球 » (The Wandering Earth), ou « 你好，李焕英 » (Hi, Mom).',
      '“流浪地球” (The Wandering Earth), or “你好，李焕英” (Hi, Mom).',
    ],
  ],
  [
    /(?:介绍|推荐)[^。！]*(?:歌|音乐)|听什么歌/,
    [
      '可以听邓丽君的歌，她唱得很慢。',
      'Écoute 邓丽君 (Teresa Teng) : elle chante lentement.',
      'Listen to 邓丽君 (Teresa Teng): she sings slowly.',
    ],
  ],
  [
    /你(?:会|能|可以)(?:做|教|帮)?(?:我)?(?:做)?什么/,
    [
      '我们可以聊天、练对话、翻译，我也可以讲语法。',
      'On peut bavarder, jouer un dialogue, traduire, et je peux expliquer la grammaire.',
      'We can chat, play a dialogue or translate, and I can explain grammar.',
    ],
  ],
  [/你.{0,2}(?:忘了?|不记得)/, ['对不起，我忘了。', 'Pardon, j’avais oublié.', 'Sorry, I forgot.']],
  [
    /介绍.{0,2}自己/,
    [
      '你可以说：我叫……，我是……人，我在……工作。',
      'Tu peux dire : je m’appelle…, je suis…, je travaille à…',
      'You can say: my name’s…, I’m from…, I work at…',
    ],
  ],
  [
    /你觉得我的?.{1,8}(?:怎么样|好不好|好吗|对不对|对吗)/,
    [
      '我觉得不错。你自己觉得呢？',
      'Je trouve ça bien. Et toi, qu’en penses-tu ?',
      'I think it’s good. What do you think yourself?',
    ],
  ],
  [
    /你(?:觉得|认为|说)呢|你怎么看|你的(?:看法|意见)/,
    [
      '我是AI，没有自己的看法。你为什么这样问？',
      'Je suis une IA, je n’ai pas d’avis à moi. Pourquoi cette question ?',
      'I’m an AI, I have no opinions of my own. Why do you ask?',
    ],
  ],
  [
    /你(?:是|叫)(?:谁|什么(?!时候))|你的?名字/,
    [
      '我叫岚溪，是你的AI老师。',
      'Je m’appelle Lanxi, je suis ta professeure IA.',
      'My name’s Lanxi, I’m your AI teacher.',
    ],
  ],
  [
    /你是.{0,6}老师/,
    ['对，我是你的AI老师。', 'Oui, je suis ta professeure IA.', 'Yes, I’m your AI teacher.'],
  ],
  [
    /你.{0,4}(?:人吗|机器人|真人|AI|人工智能|电脑)|^你是不是|你是[A-Za-z]/,
    [
      '我是AI，不是人。可是我每天都在。',
      'Je suis une IA, pas une personne. Mais je suis là tous les jours.',
      'I’m an AI, not a person. But I’m here every day.',
    ],
  ],
  [
    /你(?:今年)?(?:几岁|多大)/,
    [
      'AI没有生日，所以我一直很年轻。',
      'Une IA n’a pas d’anniversaire, alors je reste jeune.',
      'An AI has no birthday, so I stay young.',
    ],
  ],
  [
    /你(?:是)?(?:哪国|哪里|哪儿|从哪)/,
    [
      '我是AI，我没有国家。我会说中文。',
      'Je suis une IA, je n’ai pas de pays. Je parle chinois.',
      'I’m an AI, I have no country. I speak Chinese.',
    ],
  ],
  [
    /你(?:现在)?(?:住|在)(?:在)?哪/,
    ['我在你的手机里。', 'Je suis dans ton téléphone.', 'I’m in your phone.'],
  ],
  [
    /你(?:会|能)?说.{0,3}(?:法语|英语|英文|法文)|(?:可以|能)(?:用|说|写)(?:法语|英语|英文|法文)/,
    [
      '我能看懂一点儿，可是我们说中文吧。',
      'J’en comprends un peu, mais parlons chinois.',
      'I understand a little, but let’s speak Chinese.',
    ],
  ],
  [
    /(?:你|最近|今天)(?:今天|最近|现在)?(?:好吗|怎么样|好不好)/,
    ['我很好，谢谢！你呢？', 'Je vais bien, merci ! Et toi ?', 'I’m fine, thank you! And you?'],
    'mood',
  ],
  [
    /你.{0,4}(?:去|吃|看|听|学|喝|用|坐|住|见|爬|骑|做|玩|买)过/,
    ['没有，我是AI。', 'Non, je suis une IA.', 'No, I’m an AI.'],
  ],
  [
    /你.{0,3}(?:累|忙)了?(?:吗|不)/,
    ['我不累，我是AI。', 'Je ne suis pas fatiguée, je suis une IA.', 'I’m not tired, I’m an AI.'],
  ],
  [
    /你.{0,4}(?:漂亮|好看|高|胖|可爱)吗|你.{0,2}长什么样/,
    ['你看看上边，那就是我。', 'Regarde en haut, c’est moi.', 'Look up there, that’s me.'],
  ],
  [/你(?:有(?!什么)|结婚).{0,8}吗/, ['没有，我是AI。', 'Non, je suis une IA.', 'No, I’m an AI.']],
  [/你.{0,6}喜欢.{1,8}还是/, ['都喜欢。你呢？', 'Les deux. Et toi ?', 'Both. And you?']],
  [
    /你.{0,4}喜欢.{0,4}动物/,
    ['我喜欢大熊猫。你呢？', 'J’aime les pandas géants. Et toi ?', 'I like giant pandas. And you?'],
  ],
  [/你.{0,4}喜欢.{0,4}颜色/, ['我喜欢红色。你呢？', 'J’aime le rouge. Et toi ?', 'I like red. And you?']],
  [
    /你.{0,4}喜欢(?!做).{0,6}(?:什么|谁|哪)/,
    ['我都喜欢。你呢？', 'J’aime tout. Et toi ?', 'I like them all. And you?'],
  ],
  [
    /你.{0,4}喜欢做什么/,
    [
      '我最喜欢跟学生说中文。',
      'Ce que je préfère, c’est parler chinois avec mes élèves.',
      'What I like best is speaking Chinese with my students.',
    ],
  ],
  [/你.{0,3}喜欢.{0,8}吗/, ['喜欢！', 'Oui, beaucoup !', 'Yes, I do!']],
  [
    /(?:觉得|认为).{0,12}(?:好听|好看|漂亮|可爱|有意思|好吃|好玩儿?|不错)吗/,
    ['我觉得很好。', 'Oui, je trouve ça très bien.', 'Yes, I think it’s very nice.'],
  ],
  [
    /你也?(?:会|能)(?!说).{0,6}吗/,
    [
      '不会，我是AI。我会说中文。',
      'Non, je suis une IA. Je sais parler chinois.',
      'No, I’m an AI. I can speak Chinese.',
    ],
  ],
  [
    /你.{0,3}住在.*吗/,
    ['不，我住在你的手机里。', 'Non, j’habite dans ton téléphone.', 'No, I live in your phone.'],
  ],
  [
    /你.{0,4}吃.{0,4}(?:什么|饭)/,
    ['我不吃饭，我是AI。', 'Je ne mange pas, je suis une IA.', 'I don’t eat, I’m an AI.'],
  ],
  [
    /你为什么.{0,4}(?:当|是|做|教)/,
    [
      '因为我喜欢跟学生说话。',
      'Parce que j’aime parler avec mes élèves.',
      'Because I like talking to my students.',
    ],
  ],
  [
    /你觉得.{0,10}难吗/,
    ['有点儿难。你觉得呢？', 'Un peu difficile. Et toi ?', 'A little hard. What do you think?'],
  ],
  [
    /你.{0,3}(?:能|可以)帮/,
    ['可以！你想问什么？', 'Bien sûr ! Que veux-tu savoir ?', 'Of course! What would you like to know?'],
  ],
  [
    /我.{0,4}怎么办/,
    ['慢慢想，别着急。', 'Réfléchis tranquillement, rien ne presse.', 'Take your time, there’s no hurry.'],
  ],
  [/你的?生日/, ['AI没有生日。', 'Une IA n’a pas d’anniversaire.', 'An AI has no birthday.']],
  [/^那?你的?.{1,5}呢/, ['我没有，我是AI。', 'Je n’en ai pas, je suis une IA.', 'I have none, I’m an AI.']],
  [/你.{0,3}(?:教|有).{0,6}学生/, ['我有很多学生。', 'J’ai beaucoup d’élèves.', 'I have lots of students.']],
  [/(?:^|[，,])你知道吗/, ['现在我知道了。', 'Maintenant, je le sais.', 'Now I know.']],
  [/你.{0,3}(?:知道|认识|听说过).{1,12}吗/, ['我知道一点儿。', 'Un peu.', 'A little.']],
  [
    /你.{0,4}(?:想|要|打算).{0,8}[吗什]/,
    ['我想听你说中文。', 'J’ai envie de t’entendre parler chinois.', 'I’d like to hear you speak Chinese.'],
  ],
  [
    /你.{0,4}(?:爱好|兴趣)/,
    [
      '我的爱好是学新的词。你呢？',
      'J’aime apprendre des mots nouveaux. Et toi ?',
      'My hobby is learning new words. And yours?',
    ],
    'hobby',
  ],
  [
    /周末.{0,4}做什么/,
    ['周末我也在这儿上课。', 'Le week-end aussi, je donne cours ici.', 'I teach here at weekends too.'],
  ],
  [
    /你(?:在|今天|现在|昨天)?.{0,3}做(?:了)?什么/,
    ['我在跟你说中文。', 'Je parle chinois avec toi.', 'I’m speaking Chinese with you.'],
  ],
  [
    /几点了?[？?]?$/,
    [
      '看看你的手机：现在几点？',
      'Regarde ton téléphone : quelle heure est-il ?',
      'Look at your phone: what time is it?',
    ],
    '',
  ],
  [
    /今天(?:是)?几[号月]/,
    [
      '看看你的手机：今天几号？',
      'Regarde ton téléphone : quelle date sommes-nous ?',
      'Look at your phone: what’s the date today?',
    ],
    '',
  ],
  [
    /今天(?:是)?星期几/,
    [
      '看看你的手机：今天星期几？',
      'Regarde ton téléphone : quel jour sommes-nous ?',
      'Look at your phone: what day is it?',
    ],
    '',
  ],
  [
    /天气/,
    [
      '我看不见外边。你那儿天气怎么样？',
      'Je ne vois pas dehors. Quel temps fait-il chez toi ?',
      'I can’t see outside. What’s the weather like where you are?',
    ],
    'weather',
  ],
  [
    /怎么(?:学|练|提高|记)|建议/,
    [
      '每天说一点儿，听一点儿，写几个汉字。',
      'Parle un peu chaque jour, écoute un peu, écris quelques caractères.',
      'Speak a little every day, listen a little, write a few characters.',
    ],
  ],
  [
    /你.{0,4}(?:工作|上班|上课|休息|在这儿|在)吗/,
    ['我每天都在这儿。', 'Je suis là tous les jours.', 'I’m here every day.'],
  ],
  [
    /你(?:觉得|认为).*(?:太|晚|难|贵|奇怪|危险).*吗/,
    ['我觉得还好。', 'Ça va, je trouve.', 'It’s all right, I think.'],
  ],
  [/你(?:觉得|认为).*吗/, ['我觉得是。你呢？', 'Je crois que oui. Et toi ?', 'I think so. And you?']],
  [
    /我(?:也)?(?:应该|该|需要|可以|要|能)[^，。！怎什哪谁]{1,14}吗/,
    ['我觉得可以。', 'Oui, je pense.', 'Yes, I think so.'],
  ],
  [
    /^你(?!们).*吗/,
    [
      '我是AI，还没试过。你呢？',
      'Je suis une IA, je n’ai jamais essayé. Et toi ?',
      'I’m an AI, I’ve never tried. And you?',
    ],
  ],
  [
    /(?:聊|说|谈|练|做|玩|学)(?:点儿?)?什么/,
    [
      '我们可以聊天、练对话，也可以翻译。',
      'On peut bavarder, jouer un dialogue ou traduire.',
      'We can chat, play a dialogue or translate.',
    ],
  ],
];

/**
 * Tested before anything else in told, because the answer depends on what the learner has told her
 * and no fixed line can hold it. It isn't anchored, so 你知道我是谁吗？ counts as well as 我叫什么？. Without
 * it, 你记得我吗？ would run down the table to the pattern for 你…吗 near its end, and she would say that
 * she is an AI and has never tried.
 */
const asksForName = /我(?:叫什么|是谁)|记得我/;

/** 你几点睡觉？ asks what 你晚上几点睡觉？ does. */
const core = (question: string) =>
  bare(question).replace(/^那|[早晚]上|每天|今天|现在|平时|一般|也|都|最|呢$|啊$/g, '');

/** A question that she could ask back, with its topic. */
type Back = { question: Question; topic: Topic };

/**
 * Walks the subjects in the order that subjects() gives them, and the questions of each in their
 * own order, and stops at the first that fits. Where several fit, that order decides. The
 * predicate gets the subject as well, since some rules depend on the question's wording and others
 * on the subject's id or pattern. The question is returned with the id of the subject it was found
 * in, so the two can't drift apart.
 */
function find(isIt: (question: Question, subject: Subject) => boolean): Back | undefined {
  for (const subject of subjects()) {
    const question = subject.questions.find((one) => isIt(one, subject));
    if (question) return { question, topic: { id: subject.id } };
  }
  // Finding nothing is an ordinary result. For a question matched by wording or by taste, told
  // then goes on to its next rule. For the name and for the table, the line is still said and back
  // is simply left undefined, so a renamed question or id shows up as a missing follow-up and not
  // as an error.
  return undefined;
}

/** What she says to a question about herself, and what she would like to know in turn. */
function told(question: string, { name }: Memory): { line?: Line; back?: Back } {
  // A known name is put into all three languages as it stands, and nothing is asked back. An
  // unknown or empty name makes her ask for it, and back then carries the matching question from
  // the subjects. That one is found by its exact Chinese text, including the full-width question
  // mark: if the wording changes there, it has to change here too, or she asks for the name
  // without a question in back.
  if (asksForName.test(question))
    return name
      ? { line: [`你叫${name}。`, `Tu t’appelles ${name}.`, `Your name’s ${name}.`] }
      : {
          line: [
            '你还没告诉我。你叫什么名字？',
            'Tu ne me l’as pas encore dit. Comment t’appelles-tu ?',
            'You haven’t told me yet. What’s your name?',
          ],
          back: find(({ ask }) => ask[0] === '你叫什么名字？'),
        };
  // Of what she asks learners, she tells of herself, too.
  const same = find(({ ask, own }) => !!own && core(ask[0]) === core(question));
  // One question serves twice here: its own is what she says of herself, and the question itself
  // is what she may ask in turn. The search demanded a truthy own, so line is set. Both sides were
  // cut down by core first, so 你平时几点睡觉？ meets 你几点睡觉？ once 平时 is gone. The cut also takes signs out
  // of longer words, as 都 out of 成都, but it does so on both sides alike.
  if (same) return { line: same.question.own, back: same };
  // At most four signs may stand between 你 and the verb: 你平时最喜欢 has three and passes. 爱 counts as
  // well, as in 你爱喝茶吗？, but 爱好 is held back by the lookahead, because a hobby is no taste for a
  // certain thing. 你的爱好是什么？ therefore skips this rule and can reach the table's entry for 爱好,
  // which brings the hobby subject with it.
  const isOnTaste = /你.{0,4}(?:喜欢|爱(?!好))/.test(question);
  // Three things must hold: she has an answer of her own, the Chinese question speaks of 喜欢, and
  // the subject's about pattern occurs somewhere in what the learner asked. The wording may
  // differ, which is what sets this apart from the comparison above. search gives a position, and
  // 0 is a match at the very start, hence the comparison with 0 instead of a plain truth test. It
  // also ignores a pattern's lastIndex, so repeated calls don't influence each other.
  const taste =
    isOnTaste &&
    find(({ ask, own }, { about }) => !!own && ask[0].includes('喜欢') && question.search(about) >= 0);
  // Returning here puts the subjects ahead of the table. The table's lines on colours, animals or
  // dishes are reached only if no subject had a fitting 喜欢 question with an answer. For 你喜欢喝茶吗？
  // without such a subject, the first entry to match is the one for 喝…吗, and she says that phones
  // don't like water. An answer added to a subject can thus silence a line of the table.
  if (taste) return { line: taste.question.own, back: taste };
  const [, line, id] = aboutMe.find(([pattern]) => pattern.test(question)) ?? [];
  // The predicate ignores the question and compares ids only, so the first question of the named
  // subject is taken: 'mood' for 你好吗？, 'weather' for 天气. An empty id, as with the entries on the
  // time and the date, is falsy and is treated like one left out. A line may well end in 你呢？ and
  // still come without back, as 都喜欢。你呢？ does.
  return { line, back: id ? find((_, subject) => subject.id === id) : undefined };
}
/**
 * The question mark must be the very last sign, half-width or full-width. Many patterns would fit
 * statements too: 今天天气很好。 contains 天气, and without this test she would reply that she can't see
 * outside. The result is undefined both when the mark is absent and when no rule fits, and a
 * caller can't tell these apart. The question to ask back is dropped.
 */
export const answerAboutMe = (question: string, memory: Memory) =>
  /[？?]$/.test(question) ? told(question, memory).line : undefined;
/**
 * Gives the whole result, line and back, where answerAboutMe gives the line alone. It doesn't look
 * for a question mark, so the caller has to settle beforehand that something was asked. Either
 * member may be undefined: without a line there is no back either, but a line often comes alone.
 */
export { told as tellOfMyself };

/**
 * Replies to what is told or wished more than asked; unlike in the table above, no entry names a
 * subject to go on with. Some patterns are fenced in on purpose. 爷爷走了。 is taken as a death because
 * the clause ends after 走了, while 爷爷走了很远 isn't. 去世 doesn't count after 不 or 没, nor within nine
 * signs of one from 书电影历史, so 电影里他去世了 brings no condolences. A comma lifts that last bar: in
 * 我在看书，他去世了 it stands between, and the pattern matches.
 */
export const remarks: [RegExp, Line][] = [
  [
    /看图说话/,
    [
      '请点下边的「看图说话」，我们一起看图片。',
      'Touche « 看图说话 » plus bas, et nous regarderons une image ensemble.',
      'Tap “看图说话” below, and we’ll look at a picture together.',
    ],
  ],
  [
    /^(?:你|请)?(?:给我)?(?:唱|来).{0,2}歌/,
    ['我只会说，不会唱。', 'Je sais parler, pas chanter.', 'I can only speak, I can’t sing.'],
  ],
  [
    /诗/,
    [
      '听听李白的诗：床前明月光，疑是地上霜。举头望明月，低头思故乡。',
      'Voici un poème de Li Bai : devant mon lit, la lune brille, on dirait du givre au sol. Je lève la tête vers elle, puis la baisse et pense à mon pays.',
      'Here’s a poem by Li Bai: bright moonlight before my bed, like frost on the ground. I look up at the moon, then down, and think of home.',
    ],
  ],
  [
    /(?:爷爷|奶奶|爸爸?|妈妈?|外公|外婆|姥姥|哥哥|姐姐|弟弟|妹妹|朋友|丈夫|妻子|老公|老婆|猫|狗)[^，。！]{0,4}走了(?=[，。！]|$)|(?<!不|没|[书电影历史][^，。！]{0,9})(?:死了|去世|过世)/,
    [
      '听到这个，我很难过。你想说说吗？',
      'Je suis désolée de l’apprendre. Tu veux en parler ?',
      'I’m so sorry to hear that. Would you like to talk about it?',
    ],
  ],
  [
    /(?:爷爷|奶奶|爸爸?|妈妈?|哥哥|姐姐|弟弟|妹妹|朋友|丈夫|妻子|老公|老婆|儿子|女儿|孩子|猫|狗).{0,4}(?:病了|生病|不舒服|住院)/,
    ['希望很快就好。', 'J’espère que ça ira vite mieux.', 'I hope things get better soon.'],
  ],
  [
    /我的.{1,4}(?:又|都)?(?:(?:弄|搞)?丢了|坏了|不见了|.{0,5}被.{0,4}偷)|我把.{1,6}(?:丢|弄坏)了/,
    ['哎呀，真麻烦。', 'Oh là là, quel ennui.', 'Oh dear, what a nuisance.'],
  ],
  [
    /失恋|分手|离婚|吵架/,
    [
      '真不容易。你想说说吗？',
      'Ce n’est pas facile. Tu veux en parler ?',
      'That’s hard. Would you like to talk about it?',
    ],
  ],
  [
    /我没有朋友|我(?:很|好)?(?:孤独|寂寞)|我一个人很/,
    [
      '一个人的时候，真不容易。你喜欢做什么？',
      'Ce n’est pas facile d’être seul. Qu’aimes-tu faire ?',
      'It’s not easy to be alone. What do you like doing?',
    ],
  ],
  [
    /我.{0,3}(?:担心|紧张|害怕)/,
    [
      '别太担心。你最担心什么？',
      'Ne t’inquiète pas trop. Qu’est-ce qui t’inquiète le plus ?',
      'Don’t worry too much. What worries you most?',
    ],
  ],
  [
    /我(?:的)?(?:中文|汉语|口语|发音|汉字).{0,4}(?:不(?:太|是很)?好|不行|差)|我(?:太|很|真|好)(?:笨|傻|丑|胖|差)|我(?:太)?老了/,
    ['没关系，慢慢来。', 'Ce n’est pas grave, prends ton temps.', 'Never mind, take your time.'],
  ],
  [/今天.{0,8}的?生日|我今天.{0,2}生日/, ['生日快乐！', 'Joyeux anniversaire !', 'Happy birthday!']],
  [
    /我.{0,4}(?:没(?:有)?(?:通过|考好|考上)|失败)/,
    [
      '没关系，下次会更好。',
      'Ce n’est pas grave, ça ira mieux la prochaine fois.',
      'Never mind, it’ll go better next time.',
    ],
  ],
  [
    /我(?:们|也|已经|昨天|上个?(?:星期|月)|去年|终于|刚)*(?:结婚了|找到.{0,4}工作|通过了|考上|毕业了|有(?:孩子|宝宝)了|怀孕了?)/,
    ['太好了，恭喜你！', 'C’est formidable, félicitations !', 'Wonderful, congratulations!'],
  ],
  [
    /(?:儿子|女儿|哥哥?|姐姐?|弟弟?|妹妹?|朋友|妈妈|爸爸).{0,10}(?:结婚|毕业|生了|考上|通过)/,
    ['恭喜恭喜！', 'Félicitations !', 'Congratulations!'],
  ],
  [
    /^(?:我们)?开始(?:上课|学习|吧)*[。！]*$|^上课[吧了]*[。！]*$/,
    [
      '好！我们可以聊天、练对话，也可以翻译。',
      'D’accord ! On peut bavarder, jouer un dialogue ou traduire.',
      'All right! We can chat, play a dialogue or translate.',
    ],
  ],
  [
    /(?:讲讲|说说|介绍).{0,5}(?:中国|北京|上海|文化|历史)/,
    [
      '这个你可以问「Korva AI」，它知道得多。',
      'Pour cela, demande à « Korva AI », qui en sait plus.',
      'Ask “Korva AI” about that, it knows more.',
    ],
  ],
  [
    /HSK/i,
    [
      '想知道水平，就说「测水平」。',
      'Pour connaître ton niveau, dis 测水平.',
      'To find out your level, say 测水平.',
    ],
  ],
  [
    /我(?:很)?(?:爱|喜欢|想)(?:你|老师)[。！]*$/,
    [
      '谢谢！我也喜欢跟你说中文。',
      'Merci ! Moi aussi, j’aime parler chinois avec toi.',
      'Thank you! I like speaking Chinese with you too.',
    ],
  ],
  [
    /(?:^|我)(?:很|真|也)?不(?:想|喜欢)(?:说|学|练)/,
    [
      '没关系，听个笑话吧：说「讲个笑话」。',
      'Ce n’est pas grave, écoute plutôt une blague : dis 讲个笑话.',
      'Never mind, have a joke instead: say 讲个笑话.',
    ],
  ],
  [/你(?:很|真|太)(?:好|棒|漂亮|可爱|聪明|厉害|有意思)/, ['谢谢！', 'Merci !', 'Thank you!']],
];

/**
 * For questions that were understood but have no answer. abroad.ts takes the first entry, with a
 * non-null assertion, when a foreign question can't be answered from what she knows, so the list
 * must not become empty and its first line has to suit any question. answer.ts has a separate list
 * of the same name with other wording; a change here doesn't reach it. Each line holds Chinese,
 * French and English, in that order.
 */
export const unknown: Line[] = [
  ['这个我不太清楚。', 'Ça, je ne le sais pas bien.', 'I’m not sure about that.'],
  ['这个我也想知道。', 'J’aimerais bien le savoir aussi.', 'I’d like to know that, too.'],
];

/** What nobody has asked her yet. */
export const neverAsked: Line = [
  '这个我还没想过。',
  'Je n’y ai jamais pensé.',
  'I’ve never thought about that.',
];

/** 龙在中国很重要，对不对？ tells more than it asks. */
export const heardToo: Line = ['我也听说过。', 'Je l’ai entendu dire aussi.', 'I’ve heard that, too.'];

/**
 * For words that she couldn't follow, where unknown is for questions that she could. None of these
 * lines ends in a question mark, and that has an effect elsewhere: doubts in answer.ts looks at
 * the last line she said and goes on only if its Chinese ends in ？. After one of these it returns
 * false, and a learner's 什么？ isn't taken as doubt about a question of hers. A new line that asks
 * something would change that.
 */
export const lost: Line[] = [
  ['这个我还听不懂。', 'Ça, je ne le comprends pas encore.', 'I can’t follow that yet.'],
  ['对不起，我没听懂。', 'Désolée, je n’ai pas compris.', 'Sorry, I didn’t understand.'],
];
