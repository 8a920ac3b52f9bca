/**
 * What the assistant knows about China, its language and life there. Facts that change are left to official sources, or carry
 * their date; `{{…}}` is worked out when it is asked.
 */
import { officialWords } from '@/syllabus/base/official';

/**
 * One text per answer language, with all three keys required, so a topic that lacks a translation
 * doesn't compile. Chinese is keyed `zh` here, while a `Locale` record keys it `zh-CN`, so a
 * locale can't be used as it stands to index this type. `told` in told.ts makes that change of
 * key, and its result has this same shape: two records whose English is “Hello.” and “Bye.” give
 * “Hello. Bye.”, while 你好。 and 再见。 become 你好。再见。 with no space, as Chinese puts none between
 * sentences. Called with nothing, it gives three empty strings.
 */
export type Texts = Record<'fr' | 'en' | 'zh', string>;
/**
 * One subject with its ready answer. `about` is matched as written, with no `i` flag, so a
 * question has to be lowercased and stripped of accents first: “Visa” or “itinéraire” would find
 * nothing. The patterns carry the `g` flag, which finds all the places a topic is mentioned but
 * also makes `test` and `exec` remember where they stopped. On “visa”, `/visas?/g.test` is true
 * and leaves `lastIndex` at 4; the same call again starts there, gives false and goes back to 0.
 * Use `match` or `matchAll`, or reset `lastIndex`. `everywhere` is left out when it doesn't hold,
 * since `false` isn't allowed by the type.
 */
export type Topic = {
  /**
   * The key by which other topics point here from `near`, so it has to be unique in the list. Both
   * sides are plain strings, and the compiler doesn't notice a `near` entry that names no topic.
   * Before you rename or remove an id, search the `near` lists: `visa`, for instance, is named by
   * `itinerary`, `living`, `work`, `study` and `import`. The links needn't run both ways: `wall`
   * leads to `itinerary`, which doesn't lead back. Following them can also come round in a circle,
   * as `food` and `table` name each other, so code that walks them needs a stop.
   */
  id: string;
  /** What it is asked by: without accents and capitals, in any of the languages. */
  about: RegExp;
  /**
   * A short title without a full stop, written so that it can also stand inside a sentence: French
   * and English begin with a small letter unless the first word is a proper name or is otherwise
   * written with a capital, and French nouns mostly bring their article (“le visa”, “les tons”).
   * Keep to that when you add a topic. Names hold no `{{…}}`, so they can be shown without filling
   * anything in.
   */
  name: Texts;
  /**
   * The whole answer as plain text: `\n` starts a new line and “· ” marks a list item. The marks
   * in use are `{{spring}}`, `{{autumn}}`, `{{dragon}}`, `{{animal}}` and `{{time}}`, and a topic
   * that uses one has it in all three languages. Their values must suit each language's sentence:
   * `{{animal}}` follows “l’année” in French and “the year of” in English, and stands right before
   * 年 in Chinese. The versions needn't be literal translations: for `time`, French compares with
   * Paris (seven hours in winter, six in summer) and English with London (eight and seven).
   */
  text: Texts;
  /** What one may want to know next. */
  near: string[];
  /** It holds all over China and for every visitor. */
  everywhere?: true;
};

/**
 * Counted from the syllabus, so that the figure quoted in `start` and `hsk` follows the word list
 * instead of being typed into six texts. Levels are strings: comparing with the number 1 would
 * match nothing, and the answers would speak of 0 words. Entries are counted, not distinct words,
 * so levels '1', '2', '1' give 2, even if both level 1 entries were the same word. The count is
 * made once, when the module loads, and has to stand above `topics`: the template strings read it
 * while the array is being built, and a `const` read before its line throws.
 */
const wordsOfLevel1 = officialWords.filter(({ level }) => level === '1').length;

/**
 * Patterns overlap, so one question can match several topics: “how much is a visa” hits both
 * `visa` and `prices`. Some are narrowed on purpose. Without accents “thé” is “the”, so `tea`
 * wants a word like “du” before it, or the English article would match. `cities` skips
 * “cantonese”, which belongs to `dialects`, and `dialects` skips “in mandarin”, which names a
 * language to answer in. `facts` takes 多少人 just at the end, so 多少人民币 is left to `money`. `\b`
 * knows Latin letters, not Chinese ones: it guards “hsk” even in “hsk考试”, but can't mark off 茶, so
 * Chinese words stand bare.
 */
export const topics: Topic[] = [
  {
    id: 'greeting',
    about: /greet|say hello|saluer|dire bonjour|salutation|打招呼|问好/g,
    name: { fr: 'les salutations', en: 'greetings', zh: '打招呼' },
    text: {
      fr: 'Le plus simple : 你好 (nǐ hǎo), à toute heure. À une personne plus âgée ou à un client, dites 您好 (nín hǎo). Le matin, on dit aussi 早上好 (zǎoshang hǎo). Entre amis, on demande souvent 吃了吗？ (chī le ma, « tu as mangé ? ») : répondez 吃了 (chī le), cela suffit. Pour partir : 再见 (zàijiàn).',
      en: 'The simplest is 你好 (nǐ hǎo), at any time of day. To somebody older or to a customer, say 您好 (nín hǎo). In the morning people also say 早上好 (zǎoshang hǎo). Friends often ask 吃了吗？ (chī le ma, “have you eaten?”): 吃了 (chī le) is all the answer it needs. When you leave: 再见 (zàijiàn).',
      zh: '最简单的是「你好」，什么时候都可以说。对长辈或者客人说「您好」。早上可以说「早上好」。熟人之间常问「吃了吗？」，回答「吃了」就行。离开的时候说「再见」。',
    },
    near: ['politeness', 'tones'],
  },
  {
    id: 'itinerary',
    everywhere: true,
    about:
      /(?:which|what) cities|quelles villes|cit(?:y|ies)|villes?|itinerary|itineraire|10 (?:days|jours)|dix jours|(?:two|deux) (?:weeks|semaines)|trip|going to china|any tips|(?:pars|vais|aller) en chine|voyage|visit(?:er)?|哪些城市|去哪玩|十天|10天|行程|旅行|旅游/g,
    name: { fr: 'un voyage de dix jours', en: 'a ten-day trip', zh: '十天的行程' },
    text: {
      fr: 'Pour dix jours, trois villes suffisent :\n· Pékin, 4 jours : Cité interdite, temple du Ciel, Grande Muraille.\n· Xi’an, 2 jours : l’armée de terre cuite et les remparts.\n· Shanghai, 3 jours : le Bund, les jardins, et Suzhou en excursion.\nLe dernier jour reste pour les trajets, en train à grande vitesse. Si vous préférez la nature, remplacez Shanghai par Guilin et ses montagnes, ou par Chengdu et ses pandas.',
      en: 'Three cities are enough for ten days:\n· Beijing, 4 days: the Forbidden City, the Temple of Heaven, the Great Wall.\n· Xi’an, 2 days: the Terracotta Army and the city wall.\n· Shanghai, 3 days: the Bund, the gardens, and a day trip to Suzhou.\nThat leaves a day for travelling, by high-speed train. If you prefer nature, swap Shanghai for Guilin and its mountains, or for Chengdu and its pandas.',
      zh: '十天去三个城市就够了：\n· 北京四天：故宫、天坛、长城。\n· 西安两天：兵马俑和城墙。\n· 上海三天：外滩、豫园，再去一天苏州。\n剩下一天坐高铁。喜欢自然的话，可以把上海换成桂林看山水，或者换成成都看大熊猫。',
    },
    near: ['season', 'trains', 'visa'],
  },
  {
    id: 'living',
    everywhere: true,
    about:
      /liv(?:e|ing) in china|life in china|vivre en chine|vie en chine|s'installer|expat|move to china|在中国生活|中国生活|搬到中国/g,
    name: { fr: 'vivre en Chine', en: 'living in China', zh: '在中国生活' },
    text: {
      fr: '· Visa : il dépend du motif (études, travail, famille). Les règles changent : seule l’ambassade de Chine, ou visaforchina.cn, fait foi.\n· Logement : on loue souvent meublé, avec une caution. Hors de l’hôtel, on se déclare à la police dans les 24 heures qui suivent l’arrivée.\n· Coût de la vie : le loyer pèse le plus. Pékin, Shanghai et Shenzhen sont les villes les plus chères ; à l’intérieur du pays, on dépense bien moins. Comparez des annonces récentes avant de décider.',
      en: '· Visa: it depends on why you come (study, work, family). The rules change, so rely only on the Chinese embassy or visaforchina.cn.\n· Housing: flats are often let furnished, with a deposit. If you don’t stay in a hotel, you register with the police within 24 hours of arriving.\n· Cost of living: rent weighs most. Beijing, Shanghai and Shenzhen are the most expensive; inland cities cost much less. Compare recent adverts before you decide.',
      zh: '· 签证：要看你来做什么（学习、工作、探亲）。规定常常变，请以中国大使馆或 visaforchina.cn 为准。\n· 住房：出租的房子多半带家具，要交押金。不住酒店的话，到达后24小时内要去派出所登记。\n· 生活费：房租最多。北京、上海、深圳最贵，内地城市便宜不少。决定以前，先看看最近的租房信息。',
    },
    near: ['visa', 'renting', 'work'],
  },
  {
    id: 'visa',
    everywhere: true,
    about: /visas?|passport|passeport|entry rules|签证|护照|入境/g,
    name: { fr: 'le visa', en: 'visas', zh: '签证' },
    text: {
      fr: 'Les règles de visa changent souvent, et dépendent de votre nationalité et de la durée du séjour. Je ne veux pas vous donner une information périmée : vérifiez auprès de l’ambassade de Chine dans votre pays ou sur visaforchina.cn, le site des centres officiels de demande. Votre passeport doit en général être valable encore six mois.',
      en: 'Visa rules change often, and depend on your nationality and how long you stay. I’d rather not tell you something out of date: check with the Chinese embassy in your country or on visaforchina.cn, the site of the official application centres. As a rule, your passport should be valid for another six months.',
      zh: '签证的规定常常变，也要看你的国籍和停留时间。我不想告诉你过时的消息，请问中国驻你国家的大使馆，或者看官方签证中心的网站 visaforchina.cn。护照一般还要有六个月以上的有效期。',
    },
    near: ['living', 'study', 'work'],
  },
  {
    id: 'prices',
    everywhere: true,
    about:
      /cost of living|prices?|expensive|budget|cout de la vie|prix|\bcher\b|combien coute|how much|\bcosts?\b|生活费|物价|多少钱|贵不贵/g,
    name: { fr: 'le coût de la vie', en: 'the cost of living', zh: '生活费' },
    text: {
      fr: 'Je ne donne pas de prix, car ils vieillissent vite. Ce qui reste vrai : le logement est la plus grosse dépense, les grandes villes de la côte sont les plus chères, et manger local, prendre le métro ou le bus revient bon marché. Pour des chiffres à jour, regardez des annonces de logement récentes et le site du Bureau national des statistiques, stats.gov.cn.',
      en: 'I don’t quote prices, as they soon go out of date. What stays true: housing costs most, the big coastal cities are the most expensive, and local food, the metro and buses are cheap. For current figures, look at recent housing adverts and at the National Bureau of Statistics, stats.gov.cn.',
      zh: '价格变得很快，我就不说数字了。不变的是：房租花得最多，沿海的大城市最贵，在小饭馆吃饭、坐地铁和公交车都比较便宜。想看最新的数字，可以看最近的租房信息和国家统计局的网站 stats.gov.cn。',
    },
    near: ['renting', 'money'],
  },
  {
    id: 'renting',
    everywhere: true,
    about:
      /rent(?:ing|al)?|flat|apartment|housing|landlord|logement|loyer|louer|appartement|租房|房租|住房|房子/g,
    name: { fr: 'la location d’un logement', en: 'renting a flat', zh: '租房' },
    text: {
      fr: 'Demandez un contrat écrit, et vérifiez que le bailleur est bien le propriétaire. On paie le plus souvent une caution et plusieurs mois d’avance : 押一付三 (yā yī fù sān) veut dire un mois de caution et trois mois de loyer. Dans les 24 heures après l’emménagement, déclarez votre adresse au poste de police du quartier.\nUne phrase utile : 房租一个月多少钱？ (Quel est le loyer mensuel ?)',
      en: 'Ask for a written contract, and check that the landlord really owns the flat. You usually pay a deposit and several months in advance: 押一付三 (yā yī fù sān) means one month’s deposit and three months’ rent. Once you’ve moved in, register your address at the local police station within 24 hours.\nA useful sentence: 房租一个月多少钱？ (How much is the rent a month?)',
      zh: '一定要签书面合同，也要看看房东是不是真的业主。一般要交押金，再先付几个月的房租：「押一付三」就是一个月押金、三个月房租。住进去以后，24小时内到附近的派出所登记。',
    },
    near: ['living', 'prices'],
  },
  {
    id: 'work',
    everywhere: true,
    about: /\bwork(?:ing)?\b|\bjobs?\b|travail(?:ler)?|emploi|工作|上班|找工作/g,
    name: { fr: 'travailler en Chine', en: 'working in China', zh: '在中国工作' },
    text: {
      fr: 'Pour travailler, il faut un permis de travail, que l’employeur demande pour vous, puis un visa de travail (type Z) et un titre de séjour une fois sur place. On ne travaille pas avec un visa de tourisme. Les conditions exactes sont à vérifier auprès de l’ambassade de Chine. Parler chinois élargit beaucoup le choix, même avec un niveau moyen.',
      en: 'To work you need a work permit, which the employer applies for, then a work visa (type Z), and a residence permit once you’re there. You can’t work on a tourist visa. Check the exact conditions with the Chinese embassy. Speaking Chinese, even at a middling level, opens many more doors.',
      zh: '在中国工作要有工作许可，由公司帮你申请，然后办工作签证（Z字签证），到了以后再办居留许可。旅游签证不能工作。具体条件请问中国大使馆。会说中文，机会多很多。',
    },
    near: ['visa', 'business'],
  },
  {
    id: 'study',
    everywhere: true,
    about:
      /stud(?:y|ying) in china|universit(?:y|e)|scholarships?|bourses?|etudier (?:en [a-z]+ )?en chine|etudes|留学|奖学金|大学/g,
    name: { fr: 'étudier en Chine', en: 'studying in China', zh: '来中国留学' },
    text: {
      fr: 'On s’inscrit directement auprès de l’université, ou par le portail officiel campuschina.org, qui présente aussi les bourses du gouvernement chinois. Les dossiers se déposent en général plusieurs mois avant la rentrée de septembre. Les cours en chinois demandent le plus souvent un certificat HSK ; il existe aussi des cursus en anglais.',
      en: 'You apply to the university itself, or through the official portal campuschina.org, which also lists the Chinese government scholarships. Applications usually close several months before term begins in September. Courses taught in Chinese mostly ask for an HSK certificate; there are degrees taught in English too.',
      zh: '可以直接向大学申请，也可以通过官方网站 campuschina.org，上面还有中国政府奖学金的介绍。一般九月开学，要提前几个月申请。用中文上课的专业多半要HSK证书，也有用英语上课的专业。',
    },
    near: ['hsk', 'visa'],
  },
  {
    id: 'start',
    about:
      /(?:learn|start|begin|study)(?:ing)? (?:to learn )?(?:chinese|mandarin)|apprendre le (?:chinois|mandarin)|(?:commencer|debuter)(?: le chinois)?|how (?:can|do|should) i learn|怎么学(?:中文|汉语|$)|学(?:中文|汉语)/g,
    name: { fr: 'apprendre le chinois', en: 'learning Chinese', zh: '怎么学中文' },
    text: {
      fr: `Commencez par le pinyin et les quatre tons : une semaine bien employée. Ensuite, apprenez des phrases entières plutôt que des mots isolés, à voix haute, un peu chaque jour. Le premier niveau officiel compte ${wordsOfLevel1} mots : de quoi se présenter, commander et demander son chemin. Dans KorvaNest, ouvrez « Apprendre » pour les leçons, et parlez dès le début avec le professeur IA.`,
      en: `Begin with pinyin and the four tones: a week well spent. Then learn whole sentences rather than single words, out loud, a little every day. The first official level has ${wordsOfLevel1} words: enough to introduce yourself, order a meal and ask the way. In KorvaNest, open “Learn” for the lessons, and talk with the AI teacher from the start.`,
      zh: `先学拼音和四个声调，大概一个星期。然后大声学整句话，不要只背单词，每天学一点儿。一级一共有${wordsOfLevel1}个词，够你介绍自己、点菜和问路。在 KorvaNest 里打开「学中文」，从第一天就可以跟AI老师说话。`,
    },
    near: ['tones', 'characters', 'hsk'],
  },
  {
    id: 'tones',
    about: /\btones?\b|\btons?\b|pronunciation|pronounce|prononciation|accent|声调|四声|发音/g,
    name: { fr: 'les tons', en: 'tones', zh: '声调' },
    text: {
      fr: 'Le mandarin a quatre tons et un ton neutre. L’exemple classique :\n· 妈 mā, haut et plat : maman\n· 麻 má, montant : chanvre\n· 马 mǎ, bas, puis remontant : cheval\n· 骂 mà, descendant : gronder\nEntraînez-vous par paires de syllabes : c’est ainsi qu’on les rencontre. Et devant un troisième ton, un autre troisième ton se dit comme un deuxième : 你好 se prononce ní hǎo.',
      en: 'Mandarin has four tones and a neutral one. The classic example:\n· 妈 mā, high and level: mum\n· 麻 má, rising: hemp\n· 马 mǎ, low, then rising: horse\n· 骂 mà, falling: to scold\nPractise them in pairs of syllables, as that’s how you meet them. And before a third tone, another third tone is said like a second: 你好 sounds like ní hǎo.',
      zh: '普通话有四个声调，还有轻声：妈（mā）、麻（má）、马（mǎ）、骂（mà）。最好两个字两个字地练。两个三声在一起的时候，第一个读二声：「你好」读 ní hǎo。',
    },
    near: ['pinyin', 'start'],
  },
  {
    id: 'pinyin',
    about: /pinyin|romani[sz]ation|transcription|拼音/g,
    name: { fr: 'le pinyin', en: 'pinyin', zh: '拼音' },
    text: {
      fr: 'Le pinyin écrit les sons du mandarin en lettres latines ; la Chine l’a adopté en 1958. On s’en sert pour apprendre, et pour taper au clavier : vous écrivez nihao, et vous choisissez 你好. Attention à quelques lettres : q se dit à peu près « tch » mouillé, x « ch » mouillé, zh « dj », c « ts », et u après j, q, x, y se lit ü.',
      en: 'Pinyin writes the sounds of Mandarin in Latin letters; China adopted it in 1958. It’s used for learning, and for typing: you write nihao and pick 你好. A few letters need care: q is close to “ch” in cheese, x lies between “s” and “sh”, zh is close to “j” in jug, c is “ts”, and u after j, q, x and y is ü.',
      zh: '拼音用拉丁字母写普通话的音，1958年开始推行。学发音要用它，打字也要用它：输入 nihao，再选「你好」。注意：j、q、x、y 后面的 u 读 ü。',
    },
    near: ['tones', 'characters'],
  },
  {
    id: 'characters',
    about:
      /characters?|hanzi|ideogram|caracteres?|ideogrammes?|simplified|traditional|simplifie|traditionnel|汉字|简体|繁体/g,
    name: { fr: 'les caractères', en: 'characters', zh: '汉字' },
    text: {
      fr: 'La plupart des caractères réunissent une partie qui indique le sens et une autre qui indique le son : dans 妈 (mā, maman), 女 est la femme et 马 (mǎ) donne le son. Avec environ 2 500 caractères, on lit l’essentiel d’un journal. La Chine continentale et Singapour écrivent en simplifié, Taïwan, Hong Kong et Macao en traditionnel. Commencez par reconnaître, puis écrivez-en quelques-uns chaque jour.',
      en: 'Most characters join a part for the meaning and a part for the sound: in 妈 (mā, mum), 女 is woman and 马 (mǎ) gives the sound. With about 2,500 characters you can read most of a newspaper. Mainland China and Singapore use simplified characters; Taiwan, Hong Kong and Macao use traditional ones. Learn to recognise them first, then write a few every day.',
      zh: '大部分汉字有一边表示意思，一边表示读音：「妈」字里，「女」是意思，「马」是读音。认识2500个常用字，就能看懂报纸的大部分内容。中国大陆和新加坡用简体字，台湾、香港和澳门用繁体字。',
    },
    near: ['pinyin', 'start'],
  },
  {
    id: 'hsk',
    about: /\bhsk\b|exam|certificat|考试|证书|水平/g,
    name: { fr: 'le HSK', en: 'the HSK exam', zh: 'HSK考试' },
    text: {
      fr: `Le HSK est l’examen officiel de chinois pour les étrangers. La norme en vigueur depuis 2021 prévoit neuf niveaux. Le niveau 1 demande ${wordsOfLevel1} mots. Les dates, les centres et les frais sont sur le site officiel, chinesetest.cn. Dans KorvaNest, vous pouvez passer des examens blancs et suivre la liste des mots de chaque niveau.`,
      en: `HSK is the official Chinese exam for foreigners. The standard in force since 2021 has nine levels. Level 1 asks for ${wordsOfLevel1} words. Dates, test centres and fees are on the official site, chinesetest.cn. In KorvaNest you can take mock exams and work through the word list of each level.`,
      zh: `HSK是给外国人的汉语水平考试。2021年开始的标准有九级。一级要会${wordsOfLevel1}个词。考试时间、考点和费用请看官网 chinesetest.cn。在 KorvaNest 里可以做模拟考试，也可以看每一级的词表。`,
    },
    near: ['start', 'study'],
  },
  {
    id: 'measures',
    about: /measure words?|classifiers?|classificateurs?|specificatifs?|量词/g,
    name: { fr: 'les spécificatifs', en: 'measure words', zh: '量词' },
    text: {
      fr: 'Entre un nombre et un nom, il faut un spécificatif : 一个人 (une personne), 两本书 (deux livres), 三只猫 (trois chats), 四张票 (quatre billets), 五杯茶 (cinq tasses de thé). En cas de doute, 个 (gè) passe presque toujours. Devant un spécificatif, « deux » se dit 两, pas 二.',
      en: 'Between a number and a noun stands a measure word: 一个人 (one person), 两本书 (two books), 三只猫 (three cats), 四张票 (four tickets), 五杯茶 (five cups of tea). When in doubt, 个 (gè) nearly always does. Before a measure word, “two” is 两, not 二.',
      zh: '数字和名词中间要有量词：一个人、两本书、三只猫、四张票、五杯茶。不知道用哪个的时候，「个」大多可以用。量词前面说「两」，不说「二」。',
    },
    near: ['grammar', 'numbers'],
  },
  {
    id: 'grammar',
    about:
      /grammar|grammaire|(?:chinese|chinois|mandarin).{0,12}(?:hard|difficult|easy|difficile|dur|facile)|中文难|tenses?|conjugat|conjugaison|plural|pluriel|word order|ordre des mots|语法|语序/g,
    name: { fr: 'la grammaire', en: 'grammar', zh: '语法' },
    text: {
      fr: 'Bonne nouvelle : pas de conjugaison, pas de genre, presque pas de pluriel. C’est l’ordre qui compte : sujet, moment, lieu, verbe, objet. 我明天在家吃饭 : moi – demain – à la maison – manger. Pour une question, ajoutez 吗 à la fin. Pour ce qui est accompli, on ajoute souvent 了 après le verbe. KorvaNest a une liste des points de grammaire de chaque niveau.',
      en: 'Good news: no conjugation, no gender, hardly any plural. Order is what counts: subject, time, place, verb, object. 我明天在家吃饭: I – tomorrow – at home – eat. For a question, add 吗 at the end. For something completed, 了 often follows the verb. KorvaNest lists the grammar points of each level.',
      zh: '中文的动词不变化，最重要的是顺序：谁、什么时候、在哪儿、做什么。比如：我明天在家吃饭。问问题的时候，最后加「吗」。KorvaNest 里有每一级的语法表。',
    },
    near: ['measures', 'start'],
  },
  {
    id: 'numbers',
    about:
      /\bnumbers?|\bcount(?:ing)?\b|chiffres?|nombres?|compter|porte.(?:bonheur|malheur)|(?:un)?lucky|数字|吉利/g,
    name: { fr: 'les nombres', en: 'numbers', zh: '数字' },
    text: {
      fr: 'De un à dix : 一 yī, 二 èr, 三 sān, 四 sì, 五 wǔ, 六 liù, 七 qī, 八 bā, 九 jiǔ, 十 shí. Ensuite, on assemble : 十一 (onze), 二十 (vingt), 二十三 (vingt-trois). Après mille vient 万 (wàn), dix mille : cent mille se dit 十万. Le 8 porte chance, car il sonne comme « prospérer » ; on évite le 4, proche de « mourir ».',
      en: 'One to ten: 一 yī, 二 èr, 三 sān, 四 sì, 五 wǔ, 六 liù, 七 qī, 八 bā, 九 jiǔ, 十 shí. Then you put them together: 十一 (eleven), 二十 (twenty), 二十三 (twenty-three). After a thousand comes 万 (wàn), ten thousand: a hundred thousand is 十万. 8 is lucky because it sounds like “prosper”; 4 is avoided, as it sounds like “death”.',
      zh: '一、二、三、四、五、六、七、八、九、十。后面的数字拼起来就行：十一、二十、二十三。「千」的后面是「万」：十万就是 100,000。中国人喜欢「八」，因为像「发」；不太喜欢「四」，因为像「死」。',
    },
    near: ['measures', 'money'],
  },
  {
    id: 'dialects',
    about: /dialects?|dialectes?|cantonese|cantonais|(?<!\b(?:in|en) )mandarin|方言|粤语|普通话/g,
    name: {
      fr: 'le mandarin et les autres langues chinoises',
      en: 'Mandarin and other Chinese languages',
      zh: '普通话和方言',
    },
    text: {
      fr: 'Le mandarin standard, 普通话 (pǔtōnghuà), est la langue de l’école, des médias et de l’administration ; c’est lui que vous apprenez ici. Le cantonais (Canton, Hong Kong), le shanghaïen ou le minnan s’en distinguent autant que l’italien du français à l’oral. Avec le mandarin, on se fait comprendre presque partout en Chine.',
      en: 'Standard Mandarin, 普通话 (pǔtōnghuà), is the language of schools, media and offices, and the one you learn here. Cantonese (Guangzhou, Hong Kong), Shanghainese and Hokkien differ from it in speech as much as Italian does from French. With Mandarin you can make yourself understood nearly everywhere in China.',
      zh: '普通话是学校、电视和办公时用的语言，你在这里学的就是它。粤语、上海话和闽南话听起来很不一样。会说普通话，在中国差不多哪儿都能用。',
    },
    near: ['tones', 'characters'],
  },
  {
    id: 'food',
    everywhere: true,
    about:
      /\bfood\b|cuisine|dish(?:es)?|\beat(?:ing)?\b|restaurants?|plats?|manger|specialites?|vegetarian|vegetarien|中国菜|好吃|吃什么|菜系|美食/g,
    name: { fr: 'la cuisine', en: 'food', zh: '中国菜' },
    text: {
      fr: 'Chaque région a sa cuisine : épicée au Sichuan (mapo doufu), douce et légère à Canton (dim sum), à base de blé dans le Nord (raviolis, nouilles), canard laqué à Pékin. Pour commander : 我要这个 (wǒ yào zhège, « je prends ceci »). Sans piment : 不要辣 (bú yào là). Végétarien : 我吃素 (wǒ chī sù).',
      en: 'Each region has its own: spicy in Sichuan (mapo tofu), light and delicate in Guangdong (dim sum), wheat-based in the north (dumplings, noodles), roast duck in Beijing. To order: 我要这个 (wǒ yào zhège, “I’d like this one”). Not spicy: 不要辣 (bú yào là). Vegetarian: 我吃素 (wǒ chī sù).',
      zh: '每个地方的菜都不一样：四川菜辣，广东菜清淡，北方人爱吃饺子和面条，北京有烤鸭。点菜可以说「我要这个」，不吃辣就说「不要辣」，吃素就说「我吃素」。',
    },
    near: ['table', 'tea'],
  },
  {
    id: 'table',
    everywhere: true,
    about: /chopsticks?|baguettes?|table manners|a table|toast|筷子|餐桌|干杯/g,
    name: { fr: 'les manières de table', en: 'table manners', zh: '餐桌礼仪' },
    text: {
      fr: 'Les plats sont au milieu et chacun se sert. Ne plantez pas les baguettes dans le riz : cela rappelle les offrandes aux morts. On sert d’abord les aînés et les invités. Pour trinquer, tenez votre verre un peu plus bas que celui d’un aîné, et dites 干杯 (gānbēi). En général, celui qui invite paie pour tous.',
      en: 'The dishes stand in the middle and everybody helps themselves. Don’t stand your chopsticks upright in the rice: it recalls offerings to the dead. Elders and guests are served first. When you toast, hold your glass a little lower than an elder’s, and say 干杯 (gānbēi). Whoever invites usually pays for everybody.',
      zh: '菜放在中间，大家一起吃。不要把筷子插在米饭上。先请长辈和客人吃。干杯的时候，杯子比长辈的低一点儿。一般谁请客，谁付钱。',
    },
    near: ['food', 'gifts'],
  },
  {
    id: 'tea',
    about: /\bteas?\b|\b(?:le|du|un|au|de|quel) the\b|\bthes\b|茶/g,
    name: { fr: 'le thé', en: 'tea', zh: '茶' },
    text: {
      fr: 'La Chine distingue six familles de thé : vert, blanc, jaune, oolong, noir (appelé 红茶, « thé rouge ») et sombre, comme le pu’er. Le longjing de Hangzhou est un vert célèbre. Le thé vert aime une eau à 80 °C environ, les autres une eau plus chaude. Quand on vous sert, tapoter la table de deux doigts veut dire merci, surtout dans le Sud.',
      en: 'China knows six families of tea: green, white, yellow, oolong, black (called 红茶, “red tea”) and dark, such as pu’er. Longjing from Hangzhou is a famous green one. Green tea likes water at about 80 °C, the others hotter. When somebody fills your cup, tapping two fingers on the table means thank you, above all in the south.',
      zh: '中国茶有六大类：绿茶、白茶、黄茶、乌龙茶、红茶和黑茶。杭州的龙井是有名的绿茶。泡绿茶用80度左右的水，别的茶可以更热。别人给你倒茶的时候，用两个手指敲敲桌子表示谢谢，南方人常这样做。',
    },
    near: ['food', 'table'],
  },
  {
    id: 'gifts',
    everywhere: true,
    about: /gifts?|presents?|\bred\b|\brouge\b|红色|cadeaux?|offrir|礼物|送礼/g,
    name: { fr: 'les cadeaux', en: 'gifts', zh: '送礼' },
    text: {
      fr: 'Un produit de votre région fait toujours plaisir. Donnez et recevez à deux mains ; on ouvre souvent le cadeau plus tard. Évitez les horloges (送钟, « offrir une horloge », sonne comme accompagner un mourant), les parapluies, qui évoquent la séparation, et les poires à partager. Le rouge est la couleur de la fête, le blanc celle du deuil.',
      en: 'Something from your own region is always welcome. Give and take with both hands; gifts are often opened later. Avoid clocks (送钟, “to give a clock”, sounds like seeing off the dying), umbrellas, which suggest parting, and pears to share. Red is for celebrations, white for mourning.',
      zh: '带一点儿家乡的东西最好。用两只手送，也用两只手接，很多人过后才打开。不要送钟和伞，因为「送钟」像「送终」，「伞」像「散」。红色表示喜庆，白色跟丧事有关。',
    },
    near: ['table', 'politeness'],
  },
  {
    id: 'politeness',
    everywhere: true,
    about:
      /polite(?:ness)?|rude|impoli|politesse|poli(?:e|ment)?\b|etiquette|manners|customs|coutumes|礼貌|礼仪|习惯/g,
    name: { fr: 'la politesse', en: 'politeness', zh: '礼貌' },
    text: {
      fr: 'On salue d’un signe de tête ou d’une poignée de main légère, rarement d’une bise. Les cartes de visite et les objets se donnent à deux mains. On appelle les gens par leur nom et leur fonction : 王老师, « professeur Wang ». Refuser une ou deux fois avant d’accepter est de bon ton, et on évite de faire perdre la face en public.',
      en: 'People greet with a nod or a light handshake, hardly ever with a kiss. Business cards and other things are handed over with both hands. You call people by surname and position: 王老师, “teacher Wang”. It’s good form to decline once or twice before you accept, and nobody should lose face in public.',
      zh: '见面点点头或者握握手就可以。名片和东西要用两只手给。称呼别人用姓加职务，比如「王老师」。别人请你的时候，先客气一两次再接受。不要当着大家批评人。',
    },
    near: ['gifts', 'names'],
  },
  {
    id: 'names',
    about:
      /(?:chinese|first|family|last) names?|surnames?|prenoms?|noms? (?:chinois|de famille)|中文名|姓名|起名字/g,
    name: { fr: 'les noms chinois', en: 'Chinese names', zh: '中国人的名字' },
    text: {
      fr: 'Le nom de famille vient en premier : dans 王小明, Wang est le nom et Xiaoming le prénom. Les plus répandus sont 王, 李 et 张. Une femme garde son nom en se mariant. Pour votre nom chinois, prenez un nom de famille proche du vôtre par le son, et demandez à un ami chinois de vérifier le prénom.',
      en: 'The family name comes first: in 王小明, Wang is the family name and Xiaoming the given name. The most common are 王, 李 and 张. Women keep their name when they marry. For a Chinese name of your own, take a family name that sounds like yours, and have a Chinese friend check the rest.',
      zh: '中国人的姓在前，名在后：「王小明」姓王，名小明。最常见的姓是王、李、张。女人结婚以后不改姓。想起中文名，可以选一个跟你的名字声音差不多的姓，再请中国朋友看一看。',
    },
    near: ['politeness', 'greeting'],
  },
  {
    id: 'money',
    everywhere: true,
    about:
      /money|\bpay(?:ment|ing)?\b|\bcash\b|alipay|wechat|currency|yuan|\btip\b|tipping|credit cards?|argent|payer|paiement|monnaie|especes|pourboires?|carte bancaire|付款|支付|现金|小费|人民币|换钱/g,
    name: { fr: 'payer en Chine', en: 'paying in China', zh: '付钱' },
    text: {
      fr: 'La monnaie est le yuan, ou renminbi (人民币) ; à l’oral, on dit 块 (kuài). Presque tout se paie par téléphone, avec Alipay (支付宝) ou WeChat (微信) : installez l’une des deux applications avant le départ et reliez-y votre carte bancaire. Gardez un peu d’espèces, que les commerces doivent accepter. On ne laisse pas de pourboire.',
      en: 'The currency is the yuan, or renminbi (人民币); in speech people say 块 (kuài). Nearly everything is paid by phone, with Alipay (支付宝) or WeChat (微信): install one of them before you leave and link your bank card. Keep a little cash, which shops have to accept. There’s no tipping.',
      zh: '中国用人民币，口语里说「块」。差不多到处都用手机付钱：支付宝或者微信。来以前先装好，绑定你的银行卡。也带一点儿现金，商店应该收。在中国不用给小费。',
    },
    near: ['numbers', 'internet'],
  },
  {
    id: 'trains',
    everywhere: true,
    about:
      /trains?|(?:(?:get|go|travel) from|aller de) (?:pekin|beijing|shanghai|xi'?an|chengdu|canton|guangzhou|hong kong|wuhan|shenzhen|hangzhou|nanjing|suzhou|guilin|chongqing|jingzhou|tianjin|harbin|kunming|qingdao)\b[a-z' -]* (?:to|a) [a-z' -]+|railway|metro|subway|transport|taxis?|airport|aeroport|get around|deplacer|高铁|火车|地铁|机场|交通|车票/g,
    name: { fr: 'les transports', en: 'getting around', zh: '交通' },
    text: {
      fr: 'Le train à grande vitesse relie presque toutes les grandes villes ; Pékin–Shanghai prend environ quatre heures et demie. On achète son billet sur le site officiel 12306.cn ou en gare, avec son passeport, qui sert ensuite de billet. Réservez tôt pour les fêtes. En ville, le métro est simple, et annoncé aussi en anglais.\nUne phrase utile : 去火车站 (qù huǒchēzhàn, « à la gare »).',
      en: 'High-speed trains link nearly all big cities; Beijing to Shanghai takes about four and a half hours. You buy tickets on the official site 12306.cn or at the station, with your passport, which then serves as your ticket. Book early for holidays. In town the metro is easy, with announcements in English too.\nA useful sentence: 去火车站 (qù huǒchēzhàn, “to the railway station”).',
      zh: '高铁连着差不多所有的大城市，北京到上海大概四个半小时。可以在官网 12306.cn 或者车站买票，要用护照，进站也刷护照。节日的票要早点儿买。城里坐地铁最方便。',
    },
    near: ['itinerary', 'money'],
  },
  {
    id: 'internet',
    everywhere: true,
    about: /internet|wi-?fi|\bvpn\b|google(?: maps)?|whatsapp|sim cards?|carte sim|reseau|上网|网络|电话卡/g,
    name: { fr: 'Internet et le téléphone', en: 'internet and phones', zh: '上网' },
    text: {
      fr: 'Beaucoup de services étrangers, comme Google ou WhatsApp, ne s’ouvrent pas depuis un réseau de Chine continentale. Avec l’itinérance de votre opérateur, ils fonctionnent en général. Avant de partir, téléchargez une carte hors ligne et un traducteur. Une carte SIM locale s’achète avec le passeport, à l’aéroport ou en boutique.',
      en: 'Many foreign services, such as Google or WhatsApp, don’t open from networks in mainland China. With roaming from your own operator they usually work. Before you leave, download an offline map and a translator. A local SIM card is sold on your passport, at the airport or in a shop.',
      zh: '在中国大陆的网络上，很多外国网站打不开。用你自己国家的电话卡漫游，一般可以用。来以前先下载离线地图和翻译软件。中国的电话卡要用护照买，机场和营业厅都有。',
    },
    near: ['money', 'emergency'],
  },
  {
    id: 'season',
    everywhere: true,
    about:
      /when (?:to|should i) (?:go|travel|visit)|\bwear\b|clothes|s'habiller|vetements|best (?:time|season)|weather|climate|\bhot\b|\bcold\b|temperature|chaud|froid|quand partir|meilleure (?:periode|saison)|meteo|climat|什么时候去|天气|气候|季节/g,
    name: { fr: 'la meilleure saison', en: 'the best season', zh: '什么时候去' },
    text: {
      fr: 'Avril, mai, septembre et octobre sont les mois les plus doux dans la plupart des régions. L’été est chaud et humide, l’hiver froid et sec dans le Nord. Évitez la première semaine d’octobre et le Nouvel An chinois : toute la Chine voyage, trains et hôtels sont pleins.',
      en: 'April, May, September and October are the mildest months in most regions. Summer is hot and humid, and winter is cold and dry in the north. Avoid the first week of October and Chinese New Year: the whole country travels, and trains and hotels are full.',
      zh: '大部分地方四月、五月、九月和十月最舒服。夏天又热又湿，北方冬天又冷又干。十月第一个星期和春节人最多，火车和酒店都很满，最好不要去。',
    },
    near: ['itinerary', 'spring'],
  },
  {
    id: 'spring',
    about:
      /(?:chinese|lunar) new year|spring festival|nouvel an(?: chinois| lunaire)?|fete du printemps|春节|过年|新年/g,
    name: { fr: 'le Nouvel An chinois', en: 'Chinese New Year', zh: '春节' },
    text: {
      fr: 'Le prochain Nouvel An chinois tombe le {{spring}} ; commence alors l’année {{animal}}. La veille, on dîne en famille, avec des raviolis dans le Nord. Les enfants reçoivent des enveloppes rouges, 红包 (hóngbāo). Pour souhaiter la bonne année : 新年快乐 (xīnnián kuàilè).',
      en: 'The next Chinese New Year is on {{spring}}, when the year of {{animal}} begins. On the eve, families have dinner together, with dumplings in the north. Children get red envelopes, 红包 (hóngbāo). To wish a happy new year: 新年快乐 (xīnnián kuàilè).',
      zh: '下一个春节是{{spring}}，那时候是{{animal}}年。前一天晚上，全家一起吃年夜饭，北方人吃饺子。孩子会收到红包。见面说「新年快乐」。',
    },
    near: ['autumn', 'zodiac'],
  },
  {
    id: 'autumn',
    about: /mid-?autumn|moon ?cakes?|moon festival|mi-automne|gateaux? de lune|fete de la lune|中秋|月饼/g,
    name: { fr: 'la fête de la Mi-Automne', en: 'the Mid-Autumn Festival', zh: '中秋节' },
    text: {
      fr: 'La prochaine fête de la Mi-Automne tombe le {{autumn}}, à la pleine lune du huitième mois lunaire. On se réunit en famille, on regarde la lune et on mange des gâteaux de lune, 月饼 (yuèbing). On se souhaite 中秋快乐 (Zhōngqiū kuàilè).',
      en: 'The next Mid-Autumn Festival is on {{autumn}}, at the full moon of the eighth lunar month. Families get together, look at the moon and eat mooncakes, 月饼 (yuèbing). People wish each other 中秋快乐 (Zhōngqiū kuàilè).',
      zh: '下一个中秋节是{{autumn}}，农历八月十五。那天全家在一起，看月亮，吃月饼，说「中秋快乐」。',
    },
    near: ['spring', 'dragon'],
  },
  {
    id: 'dragon',
    about: /dragon boat|bateaux?-dragons?|zongzi|端午|粽子|龙舟/g,
    name: { fr: 'la fête des Bateaux-dragons', en: 'the Dragon Boat Festival', zh: '端午节' },
    text: {
      fr: 'La prochaine fête des Bateaux-dragons tombe le {{dragon}}, le cinquième jour du cinquième mois lunaire. On y mange des zongzi, du riz gluant dans des feuilles de bambou, et on regarde les courses. Elle rappelle le poète Qu Yuan, mort il y a plus de 2 200 ans.',
      en: 'The next Dragon Boat Festival is on {{dragon}}, the fifth day of the fifth lunar month. People eat zongzi, sticky rice in bamboo leaves, and watch the races. It recalls the poet Qu Yuan, who died more than 2,200 years ago.',
      zh: '下一个端午节是{{dragon}}，农历五月初五。大家吃粽子，看龙舟比赛，纪念两千多年前的诗人屈原。',
    },
    near: ['autumn', 'spring'],
  },
  {
    id: 'zodiac',
    about:
      /zodiac|chinese sign|year of the|zodiaque|signe (?:chinois|astrologique)|annee du|生肖|属相|属什么/g,
    name: { fr: 'le zodiaque chinois', en: 'the Chinese zodiac', zh: '十二生肖' },
    text: {
      fr: 'Douze animaux se suivent : rat, bœuf, tigre, lapin, dragon, serpent, cheval, chèvre, singe, coq, chien, cochon. L’année {{animal}} commence le {{spring}}. Pour une naissance en janvier ou en février, regardez la date du Nouvel An de cette année-là. Pour demander son signe à quelqu’un : 你属什么？ (nǐ shǔ shénme).',
      en: 'Twelve animals take turns: rat, ox, tiger, rabbit, dragon, snake, horse, goat, monkey, rooster, dog, pig. The year of {{animal}} begins on {{spring}}. If you were born in January or February, look up the date of New Year in your year. To ask somebody’s sign: 你属什么？ (nǐ shǔ shénme).',
      zh: '十二生肖是：鼠、牛、虎、兔、龙、蛇、马、羊、猴、鸡、狗、猪。{{animal}}年从{{spring}}开始。一月、二月出生的人，要看那一年春节是哪天。',
    },
    near: ['spring', 'numbers'],
  },
  {
    id: 'wall',
    about: /great wall|grande muraille|长城/g,
    name: { fr: 'la Grande Muraille', en: 'the Great Wall', zh: '长城' },
    text: {
      fr: 'Près de Pékin, Mutianyu est bien restaurée et moins fréquentée que Badaling ; Jinshanling plaît aux marcheurs. Comptez une journée, de bonnes chaussures et de l’eau. L’essentiel de ce qu’on visite date des Ming (1368–1644). Et non, on ne la voit pas à l’œil nu depuis la Lune.',
      en: 'Near Beijing, Mutianyu is well restored and less crowded than Badaling; Jinshanling is for walkers. Allow a day, and take good shoes and water. Most of what you visit dates from the Ming dynasty (1368–1644). And no, you can’t see it from the Moon with the naked eye.',
      zh: '北京附近，慕田峪修得很好，人比八达岭少；喜欢走路的人可以去金山岭。要用一天时间，穿舒服的鞋，带水。现在看到的长城大部分是明代（1368—1644年）修的。',
    },
    near: ['beijing', 'itinerary'],
  },
  {
    id: 'beijing',
    about: /beijing|pekin|hutongs?|forbidden city|cite interdite|北京|故宫/g,
    name: { fr: 'Pékin', en: 'Beijing', zh: '北京' },
    text: {
      fr: 'À ne pas manquer à Pékin : la Cité interdite (réservez en ligne, fermée en général le lundi), le temple du Ciel tôt le matin, quand les gens y font leur gymnastique, le palais d’Été, et une promenade dans les hutong, les vieilles ruelles. Gardez une journée pour la Grande Muraille, et une soirée pour le canard laqué.',
      en: 'Not to be missed in Beijing: the Forbidden City (book online, usually closed on Mondays), the Temple of Heaven early in the morning, when people exercise there, the Summer Palace, and a walk through the hutongs, the old lanes. Keep a day for the Great Wall and an evening for roast duck.',
      zh: '在北京一定要看：故宫（先在网上预约，星期一一般不开）、早上的天坛、颐和园和老胡同。留一天去长城，留一个晚上吃烤鸭。',
    },
    near: ['wall', 'trains'],
  },
  {
    id: 'shanghai',
    about: /shanghai|上海/g,
    name: { fr: 'Shanghai', en: 'Shanghai', zh: '上海' },
    text: {
      fr: 'Promenez-vous sur le Bund le soir, face aux tours de Pudong, puis dans l’ancienne concession française et ses platanes. Le jardin Yu et le musée de Shanghai valent la visite. Goûtez les xiaolongbao, petits pains vapeur au bouillon. Suzhou et ses jardins sont à une demi-heure de train.',
      en: 'Walk along the Bund in the evening, facing the towers of Pudong, then under the plane trees of the former French Concession. Yu Garden and the Shanghai Museum are worth a visit. Try xiaolongbao, steamed buns with broth inside. Suzhou and its gardens are half an hour away by train.',
      zh: '晚上去外滩看浦东的高楼，白天去老街和豫园走走，也可以看上海博物馆。一定要吃小笼包。坐火车半个小时就到苏州。',
    },
    near: ['itinerary', 'trains'],
  },
  {
    id: 'xian',
    about: /xi.?an\b|terracotta|terre cuite|西安|兵马俑/g,
    name: { fr: 'Xi’an', en: 'Xi’an', zh: '西安' },
    text: {
      fr: 'L’armée de terre cuite, découverte en 1974, garde le tombeau du premier empereur, mort en 210 avant notre ère. En ville, faites le tour des remparts à vélo, et allez le soir dans le quartier musulman pour les nouilles et les brochettes. Deux jours suffisent.',
      en: 'The Terracotta Army, found in 1974, guards the tomb of the first emperor, who died in 210 BC. In town, cycle round the city wall, and go to the Muslim Quarter in the evening for noodles and skewers. Two days are enough.',
      zh: '兵马俑是1974年发现的，守着秦始皇的墓。在城里可以骑自行车逛城墙，晚上去回民街吃面和羊肉串。两天就够了。',
    },
    near: ['itinerary', 'history'],
  },
  {
    id: 'cities',
    about:
      /guilin|hangzhou|suzhou|canton(?! ?ais)(?!ese)|guangzhou|hong ?kong|macao|harbin|lijiang|yunnan|shenzhen|桂林|杭州|苏州|广州|香港|澳门|哈尔滨|丽江|云南|深圳/g,
    name: { fr: 'd’autres villes', en: 'other cities', zh: '别的城市' },
    text: {
      fr: '· Guilin : montagnes de karst et descente de la rivière Li jusqu’à Yangshuo.\n· Hangzhou : le lac de l’Ouest et le thé longjing.\n· Suzhou : jardins classiques et canaux.\n· Canton : dim sum au petit déjeuner et vieilles maisons de thé.\n· Hong Kong : le port, les sommets et leurs sentiers ; ses règles d’entrée sont les siennes.\n· Harbin : sculptures de glace en janvier.\n· Lijiang, au Yunnan : vieille ville au pied des montagnes.',
      en: '· Guilin: karst mountains, and a boat down the Li River to Yangshuo.\n· Hangzhou: West Lake and longjing tea.\n· Suzhou: classical gardens and canals.\n· Guangzhou: dim sum for breakfast and old tea houses.\n· Hong Kong: the harbour, the peaks and their trails; it has entry rules of its own.\n· Harbin: ice sculptures in January.\n· Lijiang in Yunnan: an old town below the mountains.',
      zh: '· 桂林：山水，坐船去阳朔。\n· 杭州：西湖和龙井茶。\n· 苏州：园林和小河。\n· 广州：早茶和老茶楼。\n· 香港：海港和山上的小路，入境规定跟内地不一样。\n· 哈尔滨：一月有冰雕。\n· 云南丽江：雪山下的古城。',
    },
    near: ['itinerary', 'trains'],
  },
  {
    id: 'pandas',
    about: /pandas?|chengdu|sichuan|熊猫|成都|四川/g,
    name: { fr: 'Chengdu et les pandas', en: 'Chengdu and the pandas', zh: '成都和大熊猫' },
    text: {
      fr: 'Au centre de recherche de Chengdu, arrivez à l’ouverture : les pandas mangent le matin et dorment l’après-midi. La ville est aussi celle des maisons de thé et de la fondue épicée, 火锅 (huǒguō). Le Bouddha géant de Leshan, haut de 71 mètres, se visite dans la journée.',
      en: 'At the Chengdu research base, arrive when it opens: pandas eat in the morning and sleep in the afternoon. The city is also known for its tea houses and spicy hotpot, 火锅 (huǒguō). The giant Buddha of Leshan, 71 metres high, makes a day trip.',
      zh: '去成都的大熊猫基地要早：大熊猫上午吃，下午睡。成都还有茶馆和火锅。乐山大佛高71米，一天可以来回。',
    },
    near: ['food', 'itinerary'],
  },
  {
    id: 'facts',
    about:
      /population|inhabitants|how many (?:people|chinese)|combien (?:de |d')(?:gens|personnes|chinois|habitants)|how (?:big|large)|capital|superficie|provinces?|人口|多少人(?=[？?]?$)|首都|面积|省/g,
    name: { fr: 'la Chine en quelques chiffres', en: 'China in a few figures', zh: '中国概况' },
    text: {
      fr: 'Capitale : Pékin. Population : environ 1,41 milliard d’habitants à la fin de 2024. Superficie : environ 9,6 millions de km².',
      en: 'Capital: Beijing. Population: about 1.41 billion at the end of 2024. Area: about 9.6 million km².',
      zh: '首都：北京。人口：2024年底约14.1亿。面积：约960万平方公里。',
    },
    near: ['history', 'dialects'],
  },
  {
    id: 'time',
    about:
      /what time is it(?: in \w+)?|time (?:zone|difference)|quelle heure est-il|decalage|fuseau|时差|现在几点/g,
    name: { fr: 'l’heure en Chine', en: 'the time in China', zh: '中国时间' },
    text: {
      fr: 'À Pékin, il est {{time}}. Toute la Chine vit à la même heure, UTC+8 : sept heures de plus que Paris en hiver, six en été.',
      en: 'In Beijing it’s {{time}}. The whole of China keeps the same time, UTC+8: eight hours ahead of London in winter, seven in summer.',
      zh: '现在是北京时间{{time}}。全国都用这个时间，比巴黎冬天早七个小时，夏天早六个小时。',
    },
    near: ['facts', 'season'],
  },
  {
    id: 'safety',
    everywhere: true,
    about:
      /\bsafe(?:ty)?\b|dangerous|danger(?:eux|euse)?|securite|\bsure pour\b|\bsur\b.{0,12}voyage|安全|危险/g,
    name: { fr: 'la sécurité', en: 'safety', zh: '安全' },
    text: {
      fr: 'Les agressions de voyageurs sont rares. Méfiez-vous plutôt de la circulation, même sur les trottoirs, et des inconnus qui vous invitent à une cérémonie du thé : l’addition est salée. Pour la situation du moment, lisez les conseils aux voyageurs de votre ministère des Affaires étrangères.',
      en: 'Attacks on travellers are rare. Watch the traffic instead, even on pavements, and be wary of strangers who invite you to a tea ceremony: the bill will be steep. For the situation now, read the travel advice of your foreign ministry.',
      zh: '游客很少遇到危险。过马路要小心，也要小心陌生人请你去喝茶，账单可能很贵。最新的情况，请看你国家外交部的旅行提醒。',
    },
    near: ['emergency', 'health'],
  },
  {
    id: 'health',
    everywhere: true,
    about: /vaccin(?:e|ation)?s?|vaccins?|medicines?|medicaments?|insurance|assurance|疫苗|保险|药/g,
    name: { fr: 'la santé', en: 'health', zh: '健康' },
    text: {
      fr: 'Parlez des vaccins à votre médecin ou à un centre de voyage au moins un mois avant le départ : cela dépend de la région et de la saison. Emportez vos médicaments dans leur boîte, avec l’ordonnance. Une assurance voyage est utile, car les hôpitaux demandent souvent à être payés d’avance.',
      en: 'Ask your doctor or a travel clinic about vaccines at least a month before you leave: it depends on the region and the season. Take your medicines in their boxes, with the prescription. Travel insurance is useful, as hospitals often want to be paid in advance.',
      zh: '出发前至少一个月问问医生要不要打疫苗，这跟地区和季节有关。药要带原来的盒子和处方。最好买旅行保险，因为医院常常要先付钱。',
    },
    near: ['emergency', 'water'],
  },
  {
    id: 'english',
    everywhere: true,
    about: /speak english|parlent? (?:anglais|francais)|do (?:people|they) speak|会说英语|说英语吗/g,
    name: { fr: 'se faire comprendre', en: 'being understood', zh: '语言交流' },
    text: {
      fr: 'Dans les grands hôtels et chez les jeunes des grandes villes, on parle un peu anglais ; ailleurs, rarement. Ayez une application de traduction hors ligne, et l’adresse de l’hôtel en caractères pour le taxi. Quelques phrases ouvrent toutes les portes : commencez par 你好 et 谢谢.',
      en: 'In big hotels, and among young people in large cities, some English is spoken; elsewhere hardly any. Have an offline translator, and your hotel’s address in characters for the taxi. A few sentences open every door: start with 你好 and 谢谢.',
      zh: '大酒店和大城市的年轻人会说一点儿英语，别的地方很少。最好带一个能离线用的翻译软件，也把酒店的中文地址存在手机里。',
    },
    near: ['greeting', 'start'],
  },
  {
    id: 'driving',
    everywhere: true,
    about: /driv(?:e|ing)|licen[cs]e|conduire|permis|rent a car|louer une voiture|开车|驾照|租车/g,
    name: { fr: 'conduire en Chine', en: 'driving in China', zh: '在中国开车' },
    text: {
      fr: 'Le permis étranger et le permis international ne suffisent pas en Chine continentale : il faut un permis chinois, provisoire pour un court séjour. La police routière locale dit quels papiers apporter. Entre les villes, le train est plus simple ; en ville, le métro et le taxi.',
      en: 'Foreign and international licences aren’t enough in mainland China: you need a Chinese one, which can be temporary for a short stay. The local traffic police tell you which papers to bring. Between cities the train is easier; in town, the metro and taxis.',
      zh: '在中国大陆，外国驾照和国际驾照不能直接用，要办中国驾照，短期可以办临时的。需要什么材料，问当地的交警。去别的城市坐火车更方便。',
    },
    near: ['trains', 'money'],
  },
  {
    id: 'thinkers',
    about: /confuci(?:us|anism|anisme)|lao ?(?:zi|tzu|tseu)|tao(?:ism|isme)?\b|philosoph|孔子|老子|道教|儒/g,
    name: { fr: 'Confucius et Laozi', en: 'Confucius and Laozi', zh: '孔子和老子' },
    text: {
      fr: 'Confucius, 孔子 (551–479 avant notre ère), enseignait le respect, l’étude et le sens du devoir ; ses propos sont réunis dans les Entretiens, 论语. À Laozi, 老子, on attribue le Dao de jing, qui conseille de suivre le cours naturel des choses. Les deux marquent encore la façon de penser et d’éduquer.',
      en: 'Confucius, 孔子 (551–479 BC), taught respect, learning and duty; his sayings are collected in the Analects, 论语. Laozi, 老子, is said to have written the Dao De Jing, which advises going along with the natural course of things. Both still shape how people think and teach.',
      zh: '孔子（公元前551—前479年）重视尊敬、学习和责任，他说的话在《论语》里。老子据说写了《道德经》，讲要顺其自然。今天的中国人还受他们影响。',
    },
    near: ['history', 'politeness'],
  },
  {
    id: 'history',
    about:
      /histor(?:y|ical)|\bmao\b|dynast(?:y|ies)|emperors?|histoire|dynasties?|empereurs?|历史|朝代|皇帝/g,
    name: { fr: 'l’histoire', en: 'history', zh: '历史' },
    text: {
      fr: 'Quelques repères : l’écriture apparaît sous les Shang, il y a plus de 3 000 ans. En 221 avant notre ère, Qin Shi Huang unifie le pays. Les Tang (618–907) sont l’âge d’or de la poésie, les Ming (1368–1644) bâtissent la Cité interdite, les Qing règnent jusqu’en 1912. En 1949, Mao Zedong proclame la République populaire.',
      en: 'A few landmarks: writing appears under the Shang, more than 3,000 years ago. In 221 BC Qin Shi Huang unifies the country. The Tang (618–907) are the golden age of poetry, the Ming (1368–1644) build the Forbidden City, and the Qing rule until 1912. In 1949 Mao Zedong proclaims the People’s Republic.',
      zh: '三千多年前的商代有了汉字。公元前221年，秦始皇统一中国。唐代（618—907年）的诗最有名，明代（1368—1644年）修了故宫，清代到1912年结束。1949年，毛泽东宣布中华人民共和国成立。',
    },
    near: ['xian', 'wall'],
  },
  {
    id: 'emergency',
    everywhere: true,
    about:
      /emergenc(?:y|ies)|\b(?:lost|stolen|perdu|vole)\b|丢了|被偷|police|ambulance|hospital|doctor|urgences?|hopital|medecin|secours|报警|急救|医院|看病/g,
    name: { fr: 'les urgences', en: 'emergencies', zh: '紧急情况' },
    text: {
      fr: 'Police : 110. Ambulance : 120. Pompiers : 119. Les grands hôpitaux publics ont souvent un service international ; prenez votre passeport et une assurance voyage. Passeport perdu ou volé : déclarez-le à la police, puis appelez votre ambassade.\nDeux phrases utiles : 请帮帮我 (qǐng bāngbang wǒ, « aidez-moi »), 我要去医院 (wǒ yào qù yīyuàn, « je dois aller à l’hôpital »).',
      en: 'Police: 110. Ambulance: 120. Fire: 119. Big public hospitals often have an international department; take your passport, and travel insurance. If your passport is lost or stolen, report it to the police, then call your embassy.\nTwo useful sentences: 请帮帮我 (qǐng bāngbang wǒ, “please help me”), 我要去医院 (wǒ yào qù yīyuàn, “I need to go to hospital”).',
      zh: '报警打110，急救打120，火警打119。大的公立医院常有国际部，要带护照，最好有旅行保险。护照丢了，先报警，再联系你的大使馆。',
    },
    near: ['internet', 'money'],
  },
  {
    id: 'water',
    everywhere: true,
    about: /(?:tap |drink(?:ing)? (?:the )?)water|eau (?:du robinet|potable)|boire l'eau|自来水|喝水/g,
    name: { fr: 'l’eau du robinet', en: 'tap water', zh: '自来水' },
    text: {
      fr: 'On ne boit pas l’eau du robinet telle quelle : faites-la bouillir, ou prenez de l’eau en bouteille. Chaque chambre d’hôtel a une bouilloire, et les gares et les trains ont de l’eau chaude gratuite. Beaucoup de Chinois boivent d’ailleurs de l’eau chaude toute la journée : 热水 (rèshuǐ).',
      en: 'Tap water isn’t drunk as it comes: boil it, or take bottled water. Hotel rooms have a kettle, and stations and trains have free hot water. Many people in China drink hot water all day long anyway: 热水 (rèshuǐ).',
      zh: '自来水不能直接喝，要烧开，或者买瓶装水。酒店房间里有热水壶，火车站和火车上有免费的热水。',
    },
    near: ['tea', 'emergency'],
  },
  {
    id: 'plugs',
    everywhere: true,
    about:
      /plugs?|adapters?|adaptors?|voltage|electricity|\bprises?\b|adaptateurs?|electricite|插头|插座|电压/g,
    name: { fr: 'les prises électriques', en: 'plugs', zh: '插座' },
    text: {
      fr: 'Le courant est de 220 V, 50 Hz. Les prises acceptent le plus souvent deux fiches plates (type A) ou trois fiches obliques (type I) ; beaucoup prennent aussi les fiches rondes européennes sans terre. Un adaptateur universel évite les surprises.',
      en: 'The supply is 220 V, 50 Hz. Sockets mostly take two flat pins (type A) or three slanted ones (type I). British plugs need an adaptor; a universal one avoids surprises.',
      zh: '中国的电压是220伏，50赫兹。插座多半是两个扁孔或者三个斜孔。带一个万能转换插头最方便。',
    },
    near: ['internet', 'money'],
  },
  {
    id: 'business',
    everywhere: true,
    about:
      /business|guanxi|关系|negotiat|meeting|partners?|affaires|negoci|reunion|partenaires?|生意|商务|谈判|合作/g,
    name: { fr: 'les affaires', en: 'doing business', zh: '商务' },
    text: {
      fr: 'La confiance et les relations, 关系 (guānxi), viennent avant le contrat : prenez le temps d’un repas. Donnez votre carte de visite à deux mains et lisez celle que l’on vous tend. Un « oui » veut parfois dire « j’ai entendu » ; confirmez par écrit. Commencez par 您好, et appelez les gens par leur titre : 李经理 (directeur Li).',
      en: 'Trust and connections, 关系 (guānxi), come before the contract, so make time for a meal. Hand over your business card with both hands, and read the one you’re given. “Yes” sometimes means “I’ve heard you”, so confirm in writing. Begin with 您好, and call people by their title: 李经理 (manager Li).',
      zh: '先有关系和信任，再谈合同，一起吃顿饭很重要。名片用两只手给，拿到以后先看一看。谈好的事情最好再写下来确认。称呼用姓加职务，比如「李经理」。',
    },
    near: ['politeness', 'import'],
  },
  {
    id: 'import',
    everywhere: true,
    about:
      /\bimport(?:er|ing|ation|s)?\b[^?.!]*|(?:find|need|look(?:ing)? for|trouver|cherche) (?:an? |une? )?(?:chinese |good |bon(?:ne)? )?(?:suppliers?|factor(?:y|ies)|manufacturers?|fournisseurs?|usines?|fabricants?)[^?.!]*|进口.*|找?(?:供应商|厂家)/g,
    name: { fr: 'acheter à une usine chinoise', en: 'buying from a Chinese factory', zh: '从中国进口' },
    text: {
      fr: 'Comparez plusieurs fournisseurs et demandez d’abord des échantillons. Avant de payer, renseignez-vous auprès de la douane de votre pays sur les droits, les normes et les papiers. L’équipe KorvaNest peut vous aider : décrivez votre projet sous « Services en Chine » ; elle le lit, puis vous répond dans « Messages ».',
      en: 'Compare several suppliers, and ask for samples first. Before you pay, ask the customs office of your country about duties, standards and papers. The KorvaNest team can help: describe your project under “Services in China”; the team reads it and answers under “Messages”.',
      zh: '多比较几家供应商，先要样品。付钱以前，问问你们国家的海关：要交多少税，有什么标准，要准备哪些文件。KorvaNest 团队也可以帮忙：在「中国服务」里写下你的计划，我们看过以后，会在「消息」里回复你。',
    },
    near: ['business', 'visa'],
  },
  {
    id: 'app',
    about:
      /korvanest|\bfree\b|gratuite?|免费|\bmy account|\bmon compte|\b(?:the|this) app\b|(?:cette |l')appli(?:cation)?|(?:book|reserver|choisir|find|trouver).{0,12}(?:teachers?|tutor|professeur)|mock exams?|examens? blancs?|lessons?|lecons?|这个(?:应用|软件|app)|怎么用|(?:约|预约|订|找).{0,4}老师/g,
    name: { fr: 'KorvaNest', en: 'KorvaNest', zh: 'KorvaNest' },
    text: {
      fr: 'KorvaNest vous fait apprendre le chinois : leçons, exercices, jeux, listes de mots et de caractères, examens blancs, et un professeur IA avec qui parler. Tout part de la page « Apprendre » ; sous « Professeurs », vous réservez un cours en vidéo. L’application ne demande aucun paiement. Ici, vous pouvez me demander un mot, faire vérifier une phrase en chinois ou poser une question sur la Chine.',
      en: 'KorvaNest teaches you Chinese: lessons, practice, games, lists of words and characters, mock exams, and an AI teacher to talk with. It all starts from the “Learn” page; under “Teachers” you can book a video lesson. The app asks for no payment. Here you can ask me about a word, have a Chinese sentence checked, or ask something about China.',
      zh: 'KorvaNest 帮你学中文：课程、练习、游戏、词表、汉字、模拟考试，还有可以说话的AI老师，都在「学中文」那一页；在「老师」那一页可以预约视频课。本应用不收取任何费用。在这里，你可以问我一个词，让我看看你写的中文，也可以问中国的事。',
    },
    near: ['start', 'hsk'],
  },
];
