/** What learners ask the teacher about China: an answer that they can read. Korva AI tells more. */
import type { Language } from '@/lib/locale';
import { plain } from '@/lib/text';
import { findTopics, sureness } from './assistant/find-topics';
import { topics } from './assistant/topics';
import { partsOf } from './assistant/understand';
import { parts } from './chat/understand';
import { byTheWay, type Heard, type Line, type Reply, type Talk } from './talk';

/** Tested on the question, in plain French or English or in Chinese; the first that fits. */
const facts: [RegExp, Line][] = [
  [
    /(?:票|酒店|飞机|知道).{0,6}多少钱/,
    [
      '价钱常常变，上网看看吧。早点儿买便宜。',
      'Les prix changent souvent : regarde en ligne. Tôt, c’est moins cher.',
      'Prices change a lot, so look online. It’s cheaper early.',
    ],
  ],
  [
    /味道.{0,3}(?:怎么样|好吗|好不好)|好[吃喝]吗|好不好[吃喝]/,
    [
      '我没试过，听说很特别。',
      'Je n’ai jamais goûté ; il paraît que c’est spécial.',
      'I’ve never tried it; they say it’s special.',
    ],
  ],
  [
    /机场.{0,8}(?:怎么|到|去)|怎么.{0,8}机场/,
    [
      '坐地铁最便宜，打车快一点儿。',
      'Le métro coûte le moins ; le taxi va un peu plus vite.',
      'The metro is cheapest, a taxi a little quicker.',
    ],
  ],
  [
    /辣不辣|菜.{0,4}辣吗/,
    [
      '四川菜和湖南菜很辣，上海菜和广东菜不辣。',
      'La cuisine du Sichuan et du Hunan est épicée, celle de Shanghai et de Canton ne l’est pas.',
      'Food from Sichuan and Hunan is spicy, food from Shanghai and Guangdong isn’t.',
    ],
  ],
  [
    /拉萨|高原|\blhasa\b/,
    [
      '拉萨很高，头两天慢慢走，多喝水。',
      'Lhassa est très haut : les deux premiers jours, marche lentement et bois beaucoup.',
      'Lhasa is very high: walk slowly for the first two days, and drink a lot.',
    ],
  ],
  [
    /那[里儿]的?人?.{0,4}吃什么/,
    [
      '每个地方不一样：北方人多吃面，南方人多吃米饭。',
      'Cela dépend : au nord, on mange surtout des nouilles, au sud, du riz.',
      'It depends: people in the north eat more noodles, in the south more rice.',
    ],
  ],
  [
    /(?:带|穿)(?:什么|哪些).{0,3}(?:衣服|东西)/,
    [
      '带舒服的鞋，早上和晚上多穿一件衣服。',
      'Des chaussures confortables, et de quoi se couvrir matin et soir.',
      'Comfortable shoes, and something warm for mornings and evenings.',
    ],
  ],
  [
    /(?:那时候|那儿|那里|月|夏天|冬天).{0,6}天气/,
    [
      '九月、十月最舒服，七月、八月很热，冬天北方很冷。',
      'Septembre et octobre sont les plus agréables ; juillet et août, très chauds ; l’hiver est froid au nord.',
      'September and October are the most pleasant, July and August very hot, and winters are cold in the north.',
    ],
  ],
  [
    /(?:高铁|火车).{0,6}飞机|飞机.{0,6}(?:高铁|火车)|\btrain\b.{0,12}\b(?:plane|fly)\b|\btrain\b.{0,12}\bavion\b/,
    [
      '坐高铁吧，又快又方便。',
      'Prends le train rapide : c’est vite et pratique.',
      'Take the fast train: it’s quick and easy.',
    ],
  ],
  [
    /杭州|西湖|\bhangzhou\b/,
    [
      '杭州的西湖很漂亮，龙井茶也很有名。',
      'Le lac de l’Ouest, à Hangzhou, est très beau, et le thé Longjing est célèbre.',
      'Hangzhou’s West Lake is beautiful, and its Longjing tea is famous.',
    ],
  ],
  [
    /苏州|\bsuzhou\b/,
    [
      '苏州有很多老花园，也有很多小河。',
      'Suzhou a beaucoup de jardins anciens et de canaux.',
      'Suzhou has many old gardens and canals.',
    ],
  ],
  [
    /桂林|\bguilin\b/,
    [
      '桂林的山和水都很漂亮，可以坐船看。',
      'Les montagnes et la rivière de Guilin sont superbes, vues d’un bateau.',
      'Guilin’s hills and river are beautiful, best seen from a boat.',
    ],
  ],
  [
    /云南|\byunnan\b/,
    [
      '云南天气很好，有山，有老城，米线也好吃。',
      'Au Yunnan, il fait doux ; il y a des montagnes, de vieilles villes et de bonnes nouilles de riz.',
      'Yunnan has mild weather, mountains, old towns and good rice noodles.',
    ],
  ],
  [
    /KTV|卡拉OK|中国.{0,8}唱歌|karaoke/i,
    [
      '很多人周末和朋友去KTV唱歌。',
      'Le week-end, beaucoup vont chanter au karaoké entre amis.',
      'At weekends many people go and sing karaoke with friends.',
    ],
  ],
  [
    /中国.{0,8}(?:退休|老人|老年人)/,
    [
      '他们早上去公园跳舞、打太极拳，也帮孩子看孙子。',
      'Le matin, ils dansent ou font du taï-chi au parc, et ils gardent leurs petits-enfants.',
      'In the morning they dance or do tai chi in the park, and they look after their grandchildren.',
    ],
  ],
  [
    /喝茶.{0,8}牛奶|\btea\b.{0,20}\bmilk\b|\bthe\b.{0,12}\blait\b/,
    [
      '中国人喝茶一般不放牛奶，也不放糖。',
      'En Chine, on boit le thé sans lait ni sucre.',
      'People in China drink their tea without milk or sugar.',
    ],
  ],
  [
    /(?:带|送|买).{0,6}(?:什么|啥)?.{0,3}礼物|什么礼物|礼物.{0,4}(?:好|合适)/,
    [
      '可以带水果、茶或者酒，别送钟。',
      'Des fruits, du thé ou de l’alcool, mais pas d’horloge.',
      'Fruit, tea or something to drink, but never a clock.',
    ],
  ],
  [
    /(?:几月|什么时候|哪个季节).{0,8}(?:去|最好)|(?:去|最好).{0,6}(?:几月|什么时候|哪个季节)/,
    [
      '四月、五月和九月、十月最舒服。十月一号以后人很多。',
      'Avril-mai et septembre-octobre sont les plus agréables. Après le 1er octobre, il y a foule.',
      'April, May, September and October are the most pleasant. After 1 October it’s crowded.',
    ],
  ],
  [
    /(?:外国人|网上|怎么|哪儿|哪里).{0,12}买.{0,4}(?:票|火车票)|外国人.{0,8}网上买/,
    [
      '可以，用护照在网上买，也可以去火车站买。',
      'Oui, en ligne avec un passeport, ou à la gare.',
      'Yes, online with a passport, or at the station.',
    ],
  ],
  [
    /(?:生孩子|出生|满月|宝宝).{0,10}(?:习惯|做什么|怎么)|坐月子/,
    [
      '妈妈在家休息一个月。孩子一个月的时候，大家一起吃饭。',
      'La mère se repose un mois à la maison. Au premier mois du bébé, on mange tous ensemble.',
      'The mother rests at home for a month. When the baby is one month old, everybody eats together.',
    ],
  ],
  [
    /中国人.{0,8}(?:周末|星期天|星期六)|中国.{0,8}(?:父母|家人).{0,6}(?:一起)?吃饭/,
    [
      '很多人周末回父母家吃饭，也喜欢去公园和商场。',
      'Beaucoup vont manger chez leurs parents le week-end, ou sortent au parc et dans les magasins.',
      'Many people eat at their parents’ at weekends, or go to parks and shopping centres.',
    ],
  ],
  [
    /馒头/,
    [
      '馒头不甜也不咸，像面包，跟菜一起吃。',
      'Le 馒头 n’est ni sucré ni salé : c’est comme du pain, on le mange avec un plat.',
      '馒头 is neither sweet nor salty: it’s like bread, eaten with a dish.',
    ],
  ],
  [
    /龙(?!井|虾)|\bdragons?\b/,
    [
      '龙在中国是好动物，龙年的孩子特别多。',
      'En Chine, le dragon porte bonheur : il naît plus d’enfants les années du dragon.',
      'In China dragons are lucky: more children are born in dragon years.',
    ],
  ],
  [
    /筷子|chopsticks?|baguettes?\b.{0,20}(?:mang|chin)/,
    [
      '吃饭的时候，别把筷子插在米饭里。',
      'À table, ne plante pas tes baguettes dans le riz.',
      'At table, don’t stick your chopsticks into the rice.',
    ],
  ],
  [
    /中国.{0,8}(?:红色|颜色)/,
    [
      '红色最好，过年和结婚的时候都用。',
      'Le rouge porte bonheur : on en met au Nouvel An et aux mariages.',
      'Red is lucky: it’s used at New Year and at weddings.',
    ],
  ],
  [
    /中国.{0,8}数字|(?:八|四).{0,4}(?:数字|好不好)|(?:lucky|unlucky) number|chiffre.{0,12}(?:chance|malheur)/,
    [
      '中国人喜欢八，不喜欢四。',
      'Les Chinois aiment le 8, et pas le 4.',
      'People in China like 8, and not 4.',
    ],
  ],
  [
    /(?:中国|中国人).{0,8}(?:运动|足球|篮球|乒乓球)/,
    [
      '很多人打乒乓球和篮球，早上也有人打太极拳。',
      'Beaucoup jouent au ping-pong et au basket ; le matin, on fait aussi du taï-chi.',
      'Many people play table tennis and basketball; some do tai chi in the morning.',
    ],
  ],
  [
    /中国.{0,8}(?:早饭|早上.{0,4}吃)/,
    [
      '很多人早上吃包子、鸡蛋，喝豆浆。',
      'Le matin, beaucoup mangent des petits pains farcis et des œufs, avec du lait de soja.',
      'In the morning many people have steamed buns and eggs with soya milk.',
    ],
  ],
  [
    /中国.{0,8}(?:学生|孩子|学校).{0,8}(?:几点|忙|作业|上课)/,
    [
      '学生大概八点上课，作业很多。',
      'Les cours commencent vers huit heures, et il y a beaucoup de devoirs.',
      'School starts at about eight, and there’s a lot of homework.',
    ],
  ],
  [
    /中国.{0,6}(?:工作|上班).{0,6}(?:忙|几点|累|时间)/,
    [
      '很多人九点上班，六点下班，有的人更晚。',
      'Beaucoup travaillent de neuf heures à dix-huit heures, certains plus tard.',
      'Many people work from nine to six, some longer.',
    ],
  ],
  [
    /(?:小费|\btips?\b.{0,12}(?:chin|restaurant)|pourboire)/,
    ['在中国不用给小费。', 'En Chine, on ne laisse pas de pourboire.', 'In China you needn’t leave a tip.'],
  ],
  [
    /中国.{0,8}(?:现金|付钱|手机.{0,3}付|用什么付)|微信|支付宝/,
    [
      '大家都用手机付钱：微信或者支付宝。',
      'Tout le monde paie par téléphone, avec WeChat ou Alipay.',
      'Everybody pays by phone, with WeChat or Alipay.',
    ],
  ],
  [
    /(?:多少|几)(?:个)?汉字|how many (?:chinese )?characters|combien de caracteres/,
    [
      '认识两三千个汉字，就能看报纸。',
      'Avec deux ou trois mille caractères, on lit le journal.',
      'With two or three thousand characters you can read a newspaper.',
    ],
  ],
  [
    /中国.{0,8}(?:猫|狗)|中国人.{0,6}(?:养|喜欢).{0,4}(?:动物|宠物)/,
    [
      '很多年轻人家里有猫，也有人喜欢狗。',
      'Beaucoup de jeunes ont un chat, d’autres préfèrent les chiens.',
      'Many young people have a cat, others prefer dogs.',
    ],
  ],
  [
    /中国.{0,10}(?:热水|喝水)/,
    [
      '很多中国人喜欢喝热水，夏天也喝。',
      'Beaucoup de Chinois boivent de l’eau chaude, même en été.',
      'Many people in China drink hot water, even in summer.',
    ],
  ],
  [
    /中国.{0,8}(?:结婚|婚礼)/,
    [
      '结婚的时候，朋友们送红包。',
      'Pour un mariage, les amis offrent une enveloppe rouge.',
      'At weddings, friends give red envelopes.',
    ],
  ],
  [
    /中国.{0,8}(?:方言|语言|普通话)|四川话|上海话/,
    [
      '每个地方有自己的话，可是大家都会说普通话。',
      'Chaque région a son parler, mais presque tous parlent mandarin.',
      'Every region has its own way of speaking, but nearly everybody speaks Mandarin.',
    ],
  ],
  [
    /(?:中国|北京|上海).{0,6}天气|(?:quel temps|\bweather\b|\bmeteo\b).*(?:chin|pekin|beijing|shanghai)/,
    [
      '今天的天气我不知道。北方冬天很冷，南方夏天很热。',
      'Le temps d’aujourd’hui, je l’ignore. L’hiver est très froid au nord, l’été très chaud au sud.',
      'I don’t know today’s weather. Winters are very cold in the north, summers very hot in the south.',
    ],
  ],
  [
    /中国.{0,3}(?:地铁|高铁|火车)|\b(?:metro|subway|trains?|tgv)\b.*\bchin/,
    [
      '中国的地铁和高铁又快又便宜。',
      'En Chine, métro et trains rapides vont vite et coûtent peu.',
      'In China the metro and the fast trains are quick and cheap.',
    ],
  ],
  [
    /主席|总统|总理|政治|共产党|独立|(?:台湾|西藏|新疆).{0,3}(?:是|属于)|\bpresident\b|\bpoliti|\bcommunis|(?:taiwan|tibet|xinjiang|uighur|ouighour).*(?:part|countr|independ|chin|pays|fait)/,
    [
      '政治的事，我不聊。我们说别的吧。',
      'Je ne parle pas de politique. Parlons d’autre chose.',
      'I don’t talk about politics. Let’s talk about something else.',
    ],
  ],
  [
    /(?:中国|全国).{0,3}(?:多少|几).{0,2}人|人口|how many people|population|combien d'habitants|combien de (?:gens|personnes|chinois)/,
    ['中国有十四亿人。', 'La Chine compte 1,4 milliard d’habitants.', 'China has 1.4 billion people.'],
  ],
  [
    /首都|\bcapital/,
    ['中国的首都是北京。', 'La capitale de la Chine est Pékin.', 'China’s capital is Beijing.'],
  ],
  [
    /中国.*咖啡|coffee.*chin|chin.*coffee|cafe.*chin|chinois.*cafe/,
    [
      '现在很多年轻人喝咖啡，可是喝茶的人更多。',
      'Beaucoup de jeunes boivent du café, mais le thé reste le plus courant.',
      'Many young people drink coffee now, but tea is still more common.',
    ],
  ],
  [
    /中国.*(?:冬天|夏天|冷|热)/,
    [
      '北方冬天很冷，南方夏天很热。',
      'L’hiver est très froid au nord, l’été très chaud au sud.',
      'Winters are very cold in the north, summers very hot in the south.',
    ],
  ],
  [
    /中国.*圣诞|christmas.*chin|chin.*christmas|noel.*chin|chin.*noel/,
    [
      '圣诞节在中国不放假，春节最重要。',
      'Noël n’est pas férié en Chine ; la grande fête, c’est le Nouvel An.',
      'Christmas is no holiday in China; Spring Festival is the big one.',
    ],
  ],
  [
    /中国.*生日/,
    [
      '过生日的时候，中国人吃面条儿，也吃蛋糕。',
      'Pour un anniversaire, on mange des nouilles en Chine, et du gâteau.',
      'For birthdays people in China eat noodles, and cake too.',
    ],
  ],
  [
    /长城|great wall|grande muraille/,
    [
      '长城在中国的北方，有两万多公里长。',
      'La Grande Muraille traverse le nord de la Chine sur plus de vingt mille kilomètres.',
      'The Great Wall is in the north of China, over twenty thousand kilometres long.',
    ],
  ],
  [
    /春节|过年|红包|chinese new year|spring festival|nouvel an chinois/,
    [
      '春节是中国最大的节日，大家都回家吃饭。',
      'Le Nouvel An est la plus grande fête de Chine : tout le monde rentre manger en famille.',
      'Spring Festival is China’s biggest festival: everybody goes home to eat together.',
    ],
  ],
  [
    /中秋|月饼|mid-autumn|mi-automne|mooncake/,
    [
      '中秋节的晚上，大家看月亮，吃月饼。',
      'Le soir de la fête de la Mi-Automne, on regarde la lune et on mange des gâteaux de lune.',
      'On the evening of Mid-Autumn Festival people look at the moon and eat mooncakes.',
    ],
  ],
  [
    /熊猫|\bpandas?\b/,
    [
      '大熊猫住在四川的山里，最爱吃竹子。',
      'Les pandas géants vivent dans les montagnes du Sichuan et adorent le bambou.',
      'Giant pandas live in the mountains of Sichuan and love bamboo.',
    ],
  ],
  [
    /兵马俑|西安|\bxi'?an\b|terracotta|terre cuite/,
    [
      '西安有兵马俑，也有很好吃的面。',
      'À Xi’an, il y a l’armée de terre cuite, et de très bonnes nouilles.',
      'Xi’an has the Terracotta Army, and very good noodles too.',
    ],
  ],
  [
    /北京|故宫|\bbeijing\b|\bpekin\b|forbidden city|cite interdite/,
    [
      '在北京，可以看故宫和长城，还可以吃烤鸭。',
      'À Pékin, on peut voir la Cité interdite et la Grande Muraille, et manger du canard laqué.',
      'In Beijing you can see the Forbidden City and the Great Wall, and eat roast duck.',
    ],
  ],
  [
    /上海|\bshanghai\b|(?:最大的|biggest|largest) (?:城市|city)|plus grande ville/,
    [
      '上海是中国最大的城市，晚上的外滩很漂亮。',
      'Shanghai est la plus grande ville de Chine ; le soir, le Bund est très beau.',
      'Shanghai is China’s biggest city; the Bund is beautiful at night.',
    ],
  ],
  [
    /成都|四川|火锅|\bchengdu\b|\bsichuan\b|hot ?pot/,
    [
      '四川人爱吃辣的，成都的火锅很有名。',
      'Au Sichuan, on aime manger épicé ; la fondue de Chengdu est célèbre.',
      'People in Sichuan like spicy food; Chengdu’s hotpot is famous.',
    ],
  ],
  [
    /香港|广州|粤语|\bhong ?kong\b|\bcanton(?:ese|ais)?\b|\bguangzhou\b/,
    [
      '在香港和广州，很多人说粤语。',
      'À Hong Kong et à Canton, beaucoup de gens parlent cantonais.',
      'In Hong Kong and Guangzhou many people speak Cantonese.',
    ],
  ],
  [
    /长江|黄河|最长的河|\byangtze\b|longest river|plus long fleuve/,
    [
      '中国最长的河是长江，有六千多公里。',
      'Le plus long fleuve de Chine est le Yangtsé : plus de six mille kilomètres.',
      'China’s longest river is the Yangtze, over six thousand kilometres.',
    ],
  ],
  [
    /孔子|confuci/,
    [
      '孔子是两千五百年前的老师，他说学习很重要。',
      'Confucius enseignait il y a deux mille cinq cents ans ; pour lui, apprendre comptait beaucoup.',
      'Confucius taught two and a half thousand years ago, and said that learning matters.',
    ],
  ],
  [
    /人民币|什么钱|\bcurrency\b|\byuan\b|\bmonnaie\b/,
    [
      '中国的钱叫人民币。买东西的时候，大家说「块」。',
      'La monnaie chinoise s’appelle le renminbi. Au magasin, on dit 块.',
      'Chinese money is called renminbi. In shops people say 块.',
    ],
  ],
  [
    /中国茶|什么茶|\btea\b.*\bchin|\bthe chinois/,
    [
      '中国有绿茶、红茶和乌龙茶，绿茶喝的人最多。',
      'En Chine, il y a du thé vert, du thé noir et du oolong ; on boit surtout du thé vert.',
      'China has green tea, black tea and oolong; green tea is drunk most.',
    ],
  ],
  [
    /中国菜|中国人.{0,4}吃|chinese food|cuisine chinoise|(?:chinese people|chinois).{0,6}(?:eat|mang)/,
    [
      '每个地方不一样：北方人多吃面，南方人多吃米饭。',
      'Cela dépend : au nord, on mange surtout des nouilles, au sud, du riz.',
      'It depends: people in the north eat more noodles, in the south more rice.',
    ],
  ],
  [
    /中国.{0,3}(?:多大|大吗|大不大)|how big|la chine.{0,12}grand|taille de la chine/,
    [
      '中国很大，差不多跟欧洲一样大。',
      'La Chine est très grande, presque autant que l’Europe.',
      'China is very big, nearly as big as Europe.',
    ],
  ],
];

/** Whether a French or English message asks something. */
const asksAbroad =
  /\?|^(?:how|what|who|which|where|when|why|is|are|do|does|did|can|tell me|quel|qui|que|quoi|combien|ou|quand|pourquoi|comment|est-ce|y a|parle[- ](?:moi|de)|raconte)\b/;

/**
 * A Chinese message asks something when parts finds at least one question in it. A French or
 * English one needs a question mark anywhere or an opening word from asksAbroad, so “tell me about
 * pandas” counts without any mark. asksAbroad has no i flag and spells its words in lower case
 * without accents, which is why it is tested on what plain returns and not on the raw text. An
 * empty zh falls through to the French and English test.
 */
export const asksSomething = ({ zh, text }: Heard): boolean =>
  zh ? parts(zh).questions.length > 0 : asksAbroad.test(plain(text).replace(/’/g, "'"));

/** What learners ask the teacher about herself is no fact about China: 你住在北京吗？ */
export const isPersonal = (question: string) =>
  /^你(?!们|(?:知道|觉得|认为|听说(?!过)|(?:能|可以)?(?:给我|跟我)).{2,})|岚溪/.test(question);

/** 我应该带雨伞去上海吗？ wants to know nothing of the town. */
const towns = /杭州|苏州|桂林|云南|拉萨|西安|北京|上海|成都|四川|香港|广州/;
/**
 * Words that show a question really is about the town it names. 上海大吗 has 大吗 and passes, and 去过西安吗
 * passes by 过, two characters and 吗. 我应该带雨伞去上海吗 has none of them, so the town there is only where
 * somebody is going.
 */
const asksOfTown =
  /有(?:什么|哪些|名)|怎么样|好玩|漂亮|大吗|大不大|介绍|看什么|去哪|知道[^，。]{2,6}吗|听说|注意|是什么|在哪|最大|真的吗|过.{2,4}吗/;

/**
 * Gives the line of the first entry that fits, so the order of facts decides: 北京天气怎么样 meets the
 * weather entry before the one on 北京. An entry whose own pattern names one of the towns, read from
 * about.source, must pass asksOfTown as well once the question names a town; a rejected entry
 * doesn't end the search. Only the Chinese names are in towns, so “shanghai” in an English
 * question skips this check. A new town entry needs its Chinese name in towns too, or the check
 * won't apply to it. Undefined when nothing fits.
 */
export const factAbout = (question: string): Line | undefined =>
  facts.find(
    ([about]) =>
      about.test(question) &&
      (!towns.test(about.source) || !towns.test(question) || asksOfTown.test(question)),
  )?.[1];

/** No more than fits into a talk. */
const longest = { zh: 45, fr: 160, en: 160 };
/**
 * The least sureness that knowledge accepts: 2.6 for a question that isOnChina recognises, 3.9 for
 * one it doesn't. A match of 3.0 is therefore told when the question mentions tones, and dropped
 * when nothing in it points to China or Chinese. A value equal to the bar passes.
 */
const [sure, certain] = [2.6, 3.9];
/**
 * Despite the name, this catches the learner's own “I” and “my” as well as “you”, in both
 * languages. It expects lower case and a straight apostrophe, as in j', which tellFact has put in
 * before it calls knowledge.
 */
const isAboutHer = /\b(?:you|your|tu|ton|ta|tes|toi|vous|votre|je|i|my|mon|ma|mes)\b|\bj'/;
/**
 * The question word has to open the sentence, after at most some punctuation or spaces and one
 * “and”, “et”, “but” or “mais”. “And why is the sky blue?” fits; a statement with a question mark
 * behind it doesn't. The bare qu is there for “qu'est-ce que”, where the apostrophe ends the word.
 */
const asksOfAnybody =
  /^\W*(?:and |et |but |mais )?(?:what|how|why|where|when|which|who|is|are|do|does|can|comment|pourquoi|quel|quelle|ou|quand|combien|est-ce|il y a|qu)\b/;
/** What the assistant knows of the application or of buying and selling is no small talk. */
const isOnChina =
  /中国|北京|上海|西安|成都|香港|广州|武汉|深圳|杭州|南京|苏州|桂林|重庆|云南|四川|外国人|汉字|声调|中文|汉语|\b(?:chin|character|caractere|pinyin|tones?\b|tons?\b|mandarin)/;

/** What the assistant knows, in its first words; beginners read it in their own language. */
export function knowledge(question: string, { heard, language, memory }: Talk): Line | undefined {
  // Topics are searched in the language the learner has just used, which may differ from the
  // language of the answer chosen further down.
  const asked = heard.zh ? 'zh' : language;
  // Only the tests on wording use this plain form; isPersonal and the topic search get the
  // question as it came.
  const said = plain(question);
  // Being on China does two things below: it lets the question past the tests for personal or
  // unusual wording, and it lowers the bar for a match. The Latin words are mostly beginnings, so
  // chin covers “china”, “chinese” and “chinois”.
  const isOn = isOnChina.test(said);
  // « Je voudrais un croissant ? » is no question on beliefs.
  const isPlain = !isAboutHer.test(said) && asksOfAnybody.test(said);
  // A Chinese question goes on only if it names something from isOnChina. A French or English one
  // may also go on without that, provided it is about nobody in the talk and opens like a
  // question: “How does memory work?” passes, “Can you cook?” doesn't. isPersonal is asked again
  // although tellFact has asked it, because there it saw the whole message, and its 你 counts only
  // at the very start; here it sees the single question picked out of it.
  if (isPersonal(question) || (!isOn && (heard.zh || !isPlain))) return undefined;
  // partsOf prepares the question for the topic search. It comes from another module than parts,
  // which tellFact uses to split a Chinese message into what is told and what is asked, so the two
  // can't be swapped.
  const found = findTopics(partsOf(question), asked);
  // This must stay ahead of the lookup below: found[0]! relies on an empty result staying under
  // both bars.
  if (sureness(found) < (isOn ? sure : certain)) return undefined;
  // Only the first topic found is told; later ones count for nothing here beyond what sureness may
  // make of them.
  const topic = topics[found[0]!.id]!;
  // Cuts a topic down to its first sentence, or its first two if they fit together within longest
  // for that language. In English, 90 and 60 characters make 151 with the space and both are said;
  // 90 and 70 make 161, and only the first is.
  const brief = (reader: Language): string => {
    // Chinese is cut straight after 。！？, since no space follows there. French and English are cut
    // at a space that stands between an end mark and a capital letter, so neither “1.4 billion”
    // nor an abbreviation before a small letter is torn apart. The lookbehind leaves the end mark
    // on its sentence, while the space itself is lost. \p{Lu} needs the u flag, and takes in
    // accented capitals such as É.
    const [first = '', ...more] = topic[reader].split(/(?<=[。！？])|(?<=[.!?]) (?=\p{Lu})/u);
    // A topic of one sentence has no second; the empty string keeps “undefined” out of the text
    // joined below.
    const [second = ''] = more;
    // Puts back the space that the split took out of French and English. Chinese sentences follow
    // each other without one.
    const both = first + (reader === 'zh' ? '' : ' ') + second;
    // The limit decides only about the second sentence: a first sentence that is too long by
    // itself is still returned whole. The trim removes the space left behind when there was no
    // second sentence.
    return both.length > longest[reader] ? first : both.trim();
  };
  // Both are needed whatever the learner reads, because a Line carries French second and English
  // third, after the text that is told.
  const [fr, en] = [brief('fr'), brief('en')];
  // Chinese is told only to somebody who asked in Chinese and whose level is 3 or higher. At level
  // 2, a question in Chinese is answered in French if that is the learner's language, and
  // otherwise in English. The first place of the Line may therefore hold the same text as the
  // second or third.
  const told = heard.zh && memory.level > 2 ? brief('zh') : language === 'fr' ? fr : en;
  // A text with {{ in it is not told at all, and the question counts as unanswered. The test comes
  // after the shortening, so braces in a sentence that brief has dropped do no harm.
  return /\{\{/.test(told) ? undefined : [told, fr, en];
}

/**
 * Answers a question with one fact, or returns undefined when it has none to give. It makes sure
 * that something is asked, picks out one question, tries the fixed facts, then the assistant's
 * topics, and hands the line to byTheWay to make the reply.
 */
export function tellFact(talk: Talk): Reply | undefined {
  // asksSomething has to come first: for Chinese it proves that there is at least one question,
  // which the at(-1)! below depends on. The other two tests apply to Chinese alone, as isPersonal
  // looks only for 你 and 岚溪.
  const { zh, text } = talk.heard;
  // Whoever tells something, too, is answered to both in the talk.
  if (!asksSomething(talk.heard) || (zh && (parts(zh).told || isPersonal(zh)))) return undefined;
  // The patterns in facts write “combien d'habitants” with a straight apostrophe, and accented
  // words such as “caracteres” without their accents. A curly apostrophe left in the message would
  // make such an entry miss.
  const abroad = plain(text).replace(/’/g, "'");
  const question = zh ? parts(zh).questions.at(-1)! : (abroad.match(/[^.!?]+\?/)?.[0] ?? abroad);
  // The hand-written facts go first, and the topics are searched only when none of them fits.
  // “What is the capital of China?” stops at the entry on 首都 and never reaches knowledge.
  const fact = factAbout(question) ?? knowledge(question, talk);
  // Without a fact this passes on undefined and not an empty reply.
  return fact && byTheWay(talk, [fact]);
}
