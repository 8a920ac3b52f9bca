/** Families, tables and feasts: what surprises people among the Chinese, and what to do then. */
import type { Topics } from '.';

/**
 * Keeps trilingual replies on customs as static strings, so whatever reads an entry picks a
 * language field and takes its link target from `page`. That value is `culture` throughout except
 * in `compliments`, which uses `lessons`, so it can't be assumed from the object an entry sits in.
 * `springLength` is the one entry with a gap to fill: `{{spring}}` is ordinary text in a quoted
 * string, not interpolation, and stays visible until a reader of the data replaces it. The marker
 * must keep the same spelling in all three languages. Other time-bound wording, such as the ages
 * 20 to 45 in `oneChild`, is fixed and doesn't move with the calendar.
 */
export const society: Topics = {
  sittingMonth: {
    page: 'culture',
    fr: 'Oui, une vraie et vieille tradition, 坐月子 (zuò yuèzi) : pendant un mois, la jeune mère reste au chaud, mange des soupes, et d’autres s’occupent de la maison. Beaucoup de Chinoises la suivent, en l’assouplissant : douche chaude, petites sorties. Rien ne vous y oblige. Gardez ce qui fait du bien, et dites pour le reste que votre médecin conseille de marcher un peu chaque jour.',
    en: 'Yes, a real and old tradition, 坐月子 (zuò yuèzi): for a month the new mother stays warm, eats soups, and others look after the house. Many Chinese women follow it in a gentler form, with hot showers and short walks. Nothing obliges you. Keep what does you good, and for the rest say that your doctor advises a little walking every day.',
    zh: '是真的传统，叫坐月子：妈妈生完孩子，在家休息一个月，喝汤，家务别人做。现在很多人也洗热水澡、出去走走。你不一定要照做，可以说医生建议每天走一走。',
  },
  meetParents: {
    page: 'culture',
    fr: 'Souvent, oui : en Chine, on présente quelqu’un à ses parents quand la relation est sérieuse, et ils penseront peut-être au mariage. Parfois, ils sont simplement curieux. Demandez-lui ce que cela veut dire pour elle ou pour lui. Si vous y allez : fruits ou thé à deux mains, 叔叔好，阿姨好 (shūshu hǎo, āyí hǎo), et des réponses simples sur votre travail et votre famille.',
    en: 'Often, yes: in China you introduce somebody to your parents when it’s serious, and they may be thinking of marriage. Sometimes they’re simply curious. Ask what it means to your girlfriend or boyfriend. If you go: fruit or tea, given with both hands, 叔叔好，阿姨好 (shūshu hǎo, āyí hǎo), and simple answers about your work and family.',
    zh: '常常是认真的意思：在中国，关系稳定了才见父母，他们可能会想到结婚。有时候也只是好奇。先问问对方怎么想。去的时候带水果或者茶，说“叔叔好，阿姨好”，简单说说工作和家人。',
  },
  nap: {
    page: 'culture',
    fr: 'Oui, c’est très courant : après le déjeuner, de midi à 13 h 30 ou 14 h, on éteint la lumière, et beaucoup dorment sur leur bureau ou un lit pliant. Cela s’appelle 午休 (wǔxiū). Les écoles le font aussi. N’appelez pas à cette heure-là, et parlez bas si vous restez au bureau. Les magasins, eux, restent ouverts.',
    en: 'Yes, it’s very common: after lunch, from noon to half past one or two, the lights go out and many sleep at their desk or on a folding bed. It’s called 午休 (wǔxiū). Schools do it, too. Don’t phone at that time, and speak softly if you stay in the office. Shops stay open.',
    zh: '很常见，叫午休：吃完午饭，到一点半或者两点，办公室关灯，很多人在桌子上或者折叠床上睡一会儿，学校也一样。这个时候别打电话，说话小声一点。',
  },
  personalQuestions: {
    page: 'culture',
    fr: 'C’est normal, et bien intentionné : âge, salaire, mariage et enfants sont des sujets ordinaires, qui montrent de l’intérêt. Vous n’êtes pas obligé de répondre. Pour le salaire : 还可以 (hái kěyǐ, « ça va »). Pour le mariage : 不着急 (bù zháojí, « rien ne presse »). Puis retournez la question : 你呢？ (nǐ ne).',
    en: 'It’s normal there, and kindly meant: age, pay, marriage and children are ordinary topics that show interest. You needn’t answer. About pay: 还可以 (hái kěyǐ, “not bad”). About marriage: 不着急 (bù zháojí, “there’s no hurry”). Then give the question back: 你呢？ (nǐ ne).',
    zh: '很平常，是关心你，没有恶意。不想回答也可以：问工资，说“还可以”；问结婚，说“不着急”；然后问对方“你呢？”',
  },
  toasts: {
    page: 'culture',
    fr: 'Attendez que l’hôte porte le premier toast, puis remerciez-le à votre tour. Tenez le verre à deux mains, un peu plus bas que celui d’une personne plus âgée ou plus haut placée. Deux phrases suffisent : merci pour l’accueil, et à notre coopération, 合作愉快 (hézuò yúkuài). 干杯 (gānbēi) invite à vider le verre ; 随意 (suíyì) permet une gorgée. Mangez un peu avant, et trinquez au thé si vous préférez.',
    en: 'Wait for the host’s first toast, then thank them with one of your own. Hold your glass with both hands, a little lower than that of anybody older or more senior. Two sentences will do: thanks for the welcome, and to working together, 合作愉快 (hézuò yúkuài). 干杯 (gānbēi) invites you to empty the glass, 随意 (suíyì) allows a sip. Eat something first, and toast with tea if you prefer.',
    zh: '等主人先敬酒，再回敬。双手拿杯子，比长辈和领导的低一点。说两句就够了：“谢谢您的招待，合作愉快。”“干杯”是喝完，“随意”是喝一点。先吃点儿东西，不喝酒可以用茶。',
  },
  otherFeasts: {
    page: 'culture',
    fr: 'Chez les familles concernées seulement ; Noël, lui, décore surtout les magasins. L’Aïd est fêté par environ vingt millions de musulmans, et férié au Ningxia et au Xinjiang. Pâques se fête à l’église. Diwali n’existe guère que dans les familles indiennes. Halloween amuse les jeunes et les parcs d’attractions. Votre consulat ou une association sait où l’on se réunit.',
    en: 'Only by the families concerned; Christmas is mostly decorations in shops. Eid is kept by about twenty million Muslims, and is a holiday in Ningxia and Xinjiang. Easter is celebrated in churches. Diwali is hardly known outside Indian families. Halloween amuses young people and theme parks. Your consulate or an association knows where people meet.',
    zh: '只有一部分人过，圣诞节主要是商店里有装饰。开斋节有大约两千万穆斯林过，在宁夏和新疆放假。复活节在教堂过。排灯节主要是印度人过。万圣节是年轻人玩的。',
  },
  dating: {
    page: 'culture',
    fr: 'On s’écrit beaucoup, chaque jour, et l’on sort manger ou voir un film. Au début, l’homme paie souvent, et l’autre offre le thé ou le prochain repas. On se tient la main en public, on s’embrasse peu. Se dire en couple est un vrai pas : 做我女朋友吧 ou 做我男朋友吧. Beaucoup cherchent tôt une relation sérieuse : dites honnêtement ce que vous voulez.',
    en: 'People write to each other a lot, every day, and go out to eat or see a film. At first the man often pays, and the other buys the tea or the next meal. Couples hold hands in public but hardly kiss. Calling yourselves a couple is a real step: 做我女朋友吧 or 做我男朋友吧. Many look for something serious early on, so say honestly what you want.',
    zh: '每天发消息，一起吃饭、看电影。开始的时候常常是男生付钱，下次对方请。在外面可以牵手，很少接吻。很多人想认真谈，所以要说清楚自己怎么想。',
  },
  bridePrice: {
    page: 'culture',
    fr: 'C’est le 彩礼 (cǎilǐ), l’argent que la famille du marié donne à celle de la mariée. La coutume vit encore, surtout à la campagne ; la somme va d’un geste à plusieurs années de salaire, et les parents en rendent souvent une partie au jeune couple. Avec un étranger, beaucoup de familles y renoncent. Demandez d’abord à votre fiancée ce que ses parents attendent ; rien n’est dû par la loi.',
    en: 'It’s 彩礼 (cǎilǐ), money that the groom’s family gives to the bride’s. The custom lives on, above all in the country; the sum goes from a gesture to several years’ pay, and the parents often give part of it back to the young couple. With a foreigner many families do without. Ask your fiancée first what her parents expect; the law demands nothing.',
    zh: '彩礼是男方家给女方家的钱，农村现在还很常见。有的只是一点心意，有的是好几年的工资，父母常常还给小两口一部分。先问问未婚妻她父母怎么想，法律没有要求。',
  },
  oneChild: {
    page: 'culture',
    fr: 'Non, elle est finie : la politique de l’enfant unique a duré d’environ 1980 à 2015. Depuis 2016 un couple peut avoir deux enfants, et depuis 2021 trois. L’État aide même les familles, car les naissances baissent : un enfant coûte cher, et les jeunes se marient tard. Beaucoup d’adultes de 20 à 45 ans sont donc enfants uniques.',
    en: 'No, that’s over: the one-child policy lasted from about 1980 to 2015. Since 2016 a couple may have two children, and since 2021 three. The state now even supports families, as fewer babies are born: a child costs a lot, and young people marry late. So many adults between 20 and 45 have no brothers or sisters.',
    zh: '没有了：独生子女政策大概从1980年到2015年。2016年开始可以生两个，2021年开始可以生三个。现在生孩子的人少了，国家还给补贴。',
  },
  springLength: {
    page: 'culture',
    fr: 'La fête dure quinze jours, jusqu’à celle des Lanternes. Bureaux et banques ferment environ huit jours ; les usines s’arrêtent deux à quatre semaines, et les commandes prennent du retard dès le mois d’avant. Trains et hôtels sont pleins. Le prochain Nouvel An est le {{spring}} : commandez et réservez au moins un mois et demi plus tôt.',
    en: 'The festival lasts fifteen days, up to the Lantern Festival. Offices and banks close for about eight days; factories stop for two to four weeks, and orders run late from the month before. Trains and hotels are full. The next New Year is on {{spring}}: order and book at least six weeks ahead.',
    zh: '从初一到元宵节一共十五天。公司和银行大概放八天假，工厂停两到四个星期，前一个月订单就会慢。火车和酒店也很满。下一个春节是{{spring}}，最好提前一个半月下单、订票。',
  },
  firstNewYear: {
    page: 'culture',
    fr: 'Arrivez avec des fruits, du thé ou une bonne bouteille, en nombre pair, et portez du rouge. Saluez d’abord les plus âgés : 过年好 (guònián hǎo). Préparez des enveloppes rouges pour les enfants de la famille, et demandez la somme à votre partenaire. Proposez d’aider à plier les raviolis : c’est là qu’on devient de la famille. On mange, on regarde le gala à la télévision, on veille jusqu’à minuit.',
    en: 'Bring fruit, tea or a good bottle, in even numbers, and wear something red. Greet the oldest first: 过年好 (guònián hǎo). Have red envelopes ready for the children of the family, and ask your partner how much. Offer to help fold the dumplings: that’s where you become one of them. People eat, watch the gala on television and stay up until midnight.',
    zh: '带水果、茶或者酒，要双数，穿红一点。先跟长辈说“过年好”，给孩子准备红包，给多少问问你的爱人。一起包饺子，吃年夜饭，看春晚，守岁到半夜。',
  },
  ownYear: {
    page: 'culture',
    fr: 'C’est l’année de votre propre signe, 本命年 (běnmìngnián), qui revient tous les douze ans : à 12, 24, 36 ans… On la dit agitée. Pour se protéger, on porte du rouge toute l’année, un bracelet, une ceinture, des chaussettes ou des sous-vêtements, de préférence offerts par quelqu’un d’autre. C’est surtout un jeu, et un bon prétexte de cadeau.',
    en: 'It’s the year of your own animal, 本命年 (běnmìngnián), which comes round every twelve years: at 12, 24, 36… It’s said to be a restless one. For protection people wear red all year, a bracelet, belt, socks or underwear, best of all given by somebody else. It’s mostly fun, and a good excuse for a present.',
    zh: '本命年就是你自己属相的那一年，十二年一次。听说那一年不太顺利，所以大家穿红袜子、红内衣，或者戴红绳，最好是别人送的。',
  },
  solstice: {
    page: 'culture',
    fr: 'Au solstice d’hiver, 冬至 (Dōngzhì), vers le 21 décembre, les jours recommencent à s’allonger, et la famille mange ensemble : des raviolis dans le Nord, pour ne pas avoir froid aux oreilles, dit-on, et des boulettes de riz sucrées, 汤圆, dans le Sud. Ce n’est pas un jour férié.',
    en: 'At the winter solstice, 冬至 (Dōngzhì), around 21 December, the days begin to grow longer and families eat together: dumplings in the north, so that your ears won’t freeze, people say, and sweet rice balls, 汤圆, in the south. It isn’t a public holiday.',
    zh: '冬至在12月21日左右，从那天起白天越来越长。北方人吃饺子，说吃了耳朵不会冻；南方人吃汤圆。那天不放假。',
  },
  teacherGift: {
    page: 'culture',
    fr: 'Une carte écrite par l’enfant, des fleurs ou une petite spécialité de chez vous, surtout le 10 septembre, fête des professeurs. Rien de cher : les enseignants n’ont pas le droit d’accepter de gros cadeaux ni d’argent. Le plus beau est un mot en chinois : 老师，您辛苦了，谢谢您 (lǎoshī, nín xīnkǔ le, xièxie nín).',
    en: 'A card written by the child, flowers or a small speciality from home, above all on 10 September, Teachers’ Day. Nothing expensive: teachers may not accept large presents or money. Best of all is a line in Chinese: 老师，您辛苦了，谢谢您 (lǎoshī, nín xīnkǔ le, xièxie nín).',
    zh: '孩子自己写的卡片、花或者家乡的小点心就很好，9月10日是教师节。不要送贵的东西和钱，老师不能收。可以写“老师，您辛苦了，谢谢您”。',
  },
  newHomeGift: {
    page: 'culture',
    fr: 'Une plante verte, un beau service à thé, des bols ou un panier de fruits, à deux mains, avec 恭喜搬新家 (gōngxǐ bān xīn jiā, « félicitations pour la nouvelle maison »). Un poisson en tableau ou en céramique souhaite l’abondance. Pas d’horloge, pas de couteaux, et rien qui aille par quatre.',
    en: 'A green plant, a nice tea set, bowls or a basket of fruit, given with both hands, and 恭喜搬新家 (gōngxǐ bān xīn jiā, “congratulations on your new home”). A fish as a picture or in porcelain wishes plenty. No clock, no knives, and nothing in fours.',
    zh: '可以送绿色植物、茶具、碗或者水果，说“恭喜搬新家”。有鱼的画也很好，意思是“年年有余”。不要送钟和刀，也不要送四个。',
  },
  compliments: {
    page: 'lessons',
    fr: 'Avec modestie et un sourire : 哪里哪里 (nǎlǐ nǎlǐ, « mais non ») ou 还差得远呢 (hái chà de yuǎn ne, « j’en suis encore loin »). Entre jeunes, un simple 谢谢 (xièxie) suffit aujourd’hui. Rendez ensuite le compliment : 你的英语也很好 (nǐ de Yīngyǔ yě hěn hǎo).',
    en: 'Modestly and with a smile: 哪里哪里 (nǎlǐ nǎlǐ, “not at all”) or 还差得远呢 (hái chà de yuǎn ne, “I’ve a long way to go”). Among young people a simple 谢谢 (xièxie) will do today. Then return the compliment: 你的英语也很好 (nǐ de Yīngyǔ yě hěn hǎo).',
    zh: '可以客气地说“哪里哪里”或者“还差得远呢”。现在年轻人也直接说“谢谢”。',
  },
  tapTable: {
    page: 'culture',
    fr: 'C’est un merci silencieux : quand on vous sert du thé, vous tapez deux fois la table avec deux doigts repliés. On raconte qu’un empereur, voyageant sans se faire connaître, servit le thé à son serviteur, qui ne pouvait pas s’agenouiller et le fit avec ses doigts. L’usage vient de Canton ; ailleurs, 谢谢 convient aussi.',
    en: 'It’s a silent thank-you: when somebody pours you tea, you tap the table twice with two bent fingers. The story goes that an emperor who travelled in disguise poured tea for his servant, who couldn’t kneel and let his fingers do it. The custom comes from Guangdong; elsewhere 谢谢 will do, too.',
    zh: '这是不说话的“谢谢”：别人给你倒茶，你用两个弯着的手指敲两下桌子。听说皇帝微服出门，给仆人倒茶，仆人不能下跪，就用手指代替。这个习惯从广东来，在别的地方说“谢谢”也行。',
  },
  leftHanded: {
    page: 'culture',
    fr: 'Exactement de la même façon, en miroir : la baguette du bas repose au creux du pouce gauche et sur l’annulaire, celle du haut bouge entre le pouce, l’index et le majeur. Cela ne choque personne ; à une table serrée, prenez la place de gauche, pour que les coudes ne se touchent pas. Pour écrire des caractères aussi, la main gauche convient, en gardant le même ordre des traits.',
    en: 'In exactly the same way, mirrored: the lower chopstick rests in the crook of your left thumb and on the ring finger, the upper one moves between thumb, index and middle finger. Nobody minds; at a crowded table take the seat on the left, so that elbows don’t touch. You can write characters with your left hand, too: keep the same order of strokes.',
    zh: '跟右手一样，只是左右相反：下面的筷子放在左手虎口和无名指上，上面的用拇指、食指和中指动。没有人会介意，人多的时候坐在最左边。用左手写汉字也可以，笔顺一样。',
  },
  tattoos: {
    page: 'culture',
    fr: 'Oui, sans souci dans la rue, à la piscine ou à l’hôtel : les jeunes Chinois en ont aussi. Les plus âgés les trouvent parfois durs : couvrez-les pour rencontrer des beaux-parents, dans un temple ou à un entretien. Le visage du Bouddha ou un drapeau sur la peau peuvent blesser.',
    en: 'That’s fine in the street, at the pool or in a hotel: young Chinese people have them, too. Older people sometimes find them rough, so cover them up to meet in-laws, in a temple or at an interview. A Buddha’s face or a flag on the skin can hurt feelings.',
    zh: '没关系，中国年轻人也有纹身。有些老人不喜欢，所以见对方父母、去寺庙或者面试的时候最好遮一下。',
  },
};
