/*
 * Holds the figures and descriptions of the levels as plain data, without any logic. Both tables
 * use the same level keys, so the `key` of a LevelEntry finds the matching row in each; the
 * descriptions are chosen by locale first. The closed guide needs the word and character counts
 * alone, while the opened details draw on both tables. The Record types make the compiler demand a
 * row for each level and a block for each locale. That check doesn't reach level.ts, which builds
 * its keys from ids with a cast, so a new level has to be added in both places.
 */
import type { Locale } from '@/lib/locale';

/*
 * What the national standard of Chinese proficiency (GF 0025—2021) says about each level, in our words: what a learner can
 * do, two sample tasks, and the topics. Counts are cumulative, and those of the official HSK lists that the app teaches.
 */

export type LevelKey = 'l1' | 'l2' | 'l3' | 'l4' | 'l5' | 'l6' | 'l7';

/**
 * The counts are strings ready for display, with a space between thousands, and look the same in
 * each language. They are not meant for arithmetic: Number('1 000') gives NaN. The separator
 * matters to barCounts, which replaces a plain space between two digits with a no-break space. For
 * level 3 in French it joins '1 000' and '655' into "1 000 mots · 655 caractères", where the line
 * can still break around the words but not inside the number.
 */
type Counts = { words: string; chars: string; gram: string };

/**
 * Each row is a running total, so the rows must not be added up, and no column may fall from one
 * level to the next. What a level adds is the difference from the row before: l2 brings 500 - 300
 * = 200 words, 371 - 246 = 125 characters and 148 - 70 = 78 grammar points. The last row stands
 * for the whole band 7–9, which explains its leap from 5 400 to 11 000 words.
 */
export const STD_NUM: Record<LevelKey, Counts> = {
  l1: { words: '300', chars: '246', gram: '70' },
  l2: { words: '500', chars: '371', gram: '148' },
  l3: { words: '1 000', chars: '655', gram: '244' },
  l4: { words: '2 000', chars: '1 096', gram: '339' },
  l5: { words: '3 600', chars: '1 527', gram: '409' },
  l6: { words: '5 400', chars: '1 940', gram: '459' },
  l7: { words: '11 000', chars: '3 088', gram: '593' },
};

/**
 * One level in one language, in the order in which LevelDetail shows it: a paragraph, a list and
 * the topic rows. The strings are rendered as text, so a tag written in them would appear on the
 * screen as typed. Subjects within a topic row are parted by " · " inside a single string, and
 * nothing splits them again. A row without a key is shown bare, while a row with one gets the word
 * for level and that number in front.
 */
type Descriptor = {
  /**
   * Self-contained prose, with nothing filled in at run time. For l7 it also quotes totals for
   * levels 7 to 9 together, typed into the sentence in each language and not taken from STD_NUM. A
   * change to one of those totals therefore has to be made by hand in each locale.
   */
  ability: string;
  /**
   * The tuple fixes the number at two, so a row with one or three tasks doesn't compile.
   * LevelDetail uses the text of a task as its list key, which means that the two tasks of a level
   * must differ.
   */
  tasks: [string, string];
  /** The band 7–9 has a row for each of its levels, with the level as key. */
  topics: { key?: '7' | '8' | '9'; text: string }[];
};

/**
 * Read as STD_TXT[locale][level.key], with no fallback from one language to another, so each block
 * has to be complete in itself. The blocks run parallel: the first task of l1 is the introduction
 * in all of them, and the second is the purchase. An edit to the meaning of one text therefore
 * belongs in the other languages too. The topics of l1 to l6 are a single row without a key,
 * whereas l7 has rows keyed '7', '8' and '9'; in English, STD_TXT.en.l7 thus gives three headed
 * paragraphs and STD_TXT.en.l1 one plain one.
 */
export const STD_TXT: Record<Locale, Record<LevelKey, Descriptor>> = {
  fr: {
    l1: {
      ability:
        'Vous échangez quelques phrases courtes sur les sujets les plus familiers, surtout quand votre interlocuteur vous aide. Cela suffit pour les besoins les plus simples : saluer, se présenter, demander, remercier.',
      tasks: [
        'Vous présenter et demander à quelqu’un son nom et son pays.',
        'Demander un prix et acheter à boire ou à manger.',
      ],
      topics: [{ text: 'Identité · Famille · Vie quotidienne · Repas · Loisirs · Date et heure' }],
    },
    l2: {
      ability:
        'Vous tenez une conversation brève sur des sujets connus et menez à bien des échanges simples : convenir d’un rendez-vous, faire des courses, dire ce que vous ressentez.',
      tasks: [
        'Commander un repas et dire ce que vous aimez ou ne mangez pas.',
        'Raconter votre semaine de cours et proposer une heure pour vous voir.',
      ],
      topics: [{ text: 'Relations · Vie de famille · Emploi du temps · Achats · Restaurant · Sentiments' }],
    },
    l3: {
      ability:
        'Vous communiquez sur les sujets courants de la vie, des études et du travail. Vous reliez vos phrases pour raconter, expliquer une raison et donner un avis simple.',
      tasks: [
        'Raconter un voyage, avec ce qui s’est bien et mal passé.',
        'Expliquer une fête de votre pays et la comparer à une fête chinoise.',
      ],
      topics: [{ text: 'Voyages · Cours · Culture et sport · Fêtes et coutumes · Éducation · Métiers' }],
    },
    l4: {
      ability:
        'Vous abordez des situations plus complexes avec des propos suivis et à peu près complets. Vous décrivez, comparez et justifiez, et l’on vous suit sans effort.',
      tasks: [
        'Décrire des symptômes à un médecin et comprendre ses conseils.',
        'Écrire un message à un collègue pour répartir un travail.',
      ],
      topics: [{ text: 'Vie de quartier · Santé · Campus · Bureau · Animaux · Plantes' }],
    },
    l5: {
      ability:
        'Vous traitez des sujets complexes de la vie, des études et du travail de façon claire et fluide. Vous développez un point de vue et réagissez à celui des autres.',
      tasks: [
        'Débattre des avantages de la vie en ville et à la campagne.',
        'Résumer un article sur l’environnement et dire ce que vous en pensez.',
      ],
      topics: [
        {
          text: 'Relations humaines · Modes de vie · Méthodes d’étude · Environnement · Faits de société',
        },
      ],
    },
    l6: {
      ability:
        'Vous vous exprimez avec richesse et à propos, y compris sur des questions générales de votre domaine. Vous adaptez votre ton à la situation.',
      tasks: [
        'Présenter un projet à des partenaires et répondre à leurs objections.',
        'Suivre un reportage et comparer son sujet avec la situation de votre pays.',
      ],
      topics: [
        { text: 'Vie sociale · Entreprise · Différends · Actualité · Comparaisons Chine et étranger' },
      ],
    },
    l7: {
      ability:
        'Vous maniez un chinois précis, nuancé et adapté à chaque registre, jusque dans les échanges savants et professionnels. Les indicateurs chiffrés du stade avancé ne sont pas répartis par niveau : 11 092 mots, 3 000 caractères et 572 points de grammaire valent pour l’ensemble des niveaux 7 à 9.',
      tasks: [
        'Exposer les résultats d’une recherche et en discuter avec des spécialistes.',
        'Négocier un accord et en rédiger les termes.',
      ],
      topics: [
        {
          key: '7',
          text: 'Usages et étiquette · Sciences et techniques · Arts · Sport · Psychologie · Cours spécialisés',
        },
        { key: '8', text: 'Langue et écriture · Politique et économie · Droit · Philosophie · Histoire' },
        {
          key: '9',
          text: 'Recherche universitaire · Lois et politiques publiques · Commerce · Affaires internationales',
        },
      ],
    },
  },
  en: {
    l1: {
      ability:
        'You exchange a few short sentences on the most familiar subjects, above all when the other person helps you along. That is enough for the simplest needs: to greet, introduce yourself, ask and thank.',
      tasks: [
        'Introduce yourself and ask someone’s name and country.',
        'Ask for a price and buy something to eat or drink.',
      ],
      topics: [{ text: 'Personal details · Family · Daily life · Food · Hobbies · Dates and times' }],
    },
    l2: {
      ability:
        'You hold a brief conversation on subjects you know and manage simple exchanges: making an appointment, going shopping, saying how you feel.',
      tasks: [
        'Order a meal and say what you like or don’t eat.',
        'Tell a friend about your week of classes and suggest a time to meet.',
      ],
      topics: [
        { text: 'Getting to know people · Home life · Study plans · Shopping · Eating out · Feelings' },
      ],
    },
    l3: {
      ability:
        'You communicate on everyday subjects of life, study and work. You link your sentences to tell a story, give a reason and offer a simple opinion.',
      tasks: [
        'Tell the story of a trip, with what went well and what went wrong.',
        'Explain a festival of your country and compare it with a Chinese one.',
      ],
      topics: [{ text: 'Travel · Courses · Culture and sport · Festivals and customs · Education · Jobs' }],
    },
    l4: {
      ability:
        'You take on more complex situations in connected and largely complete speech. You describe, compare and give grounds, and people follow you with ease.',
      tasks: [
        'Describe symptoms to a doctor and understand the advice.',
        'Write to a colleague to share out a piece of work.',
      ],
      topics: [{ text: 'Neighbourhood · Health · Campus · Office work · Animals · Plants' }],
    },
    l5: {
      ability:
        'You deal with complex subjects of life, study and work clearly and fluently. You develop a point of view and respond to those of others.',
      tasks: [
        'Debate the advantages of life in the city and in the country.',
        'Sum up an article on the environment and say what you think of it.',
      ],
      topics: [
        { text: 'Relationships · Ways of life · Study methods · Natural environment · Social issues' },
      ],
    },
    l6: {
      ability:
        'You express yourself richly and aptly, also on general questions of your own field, and you suit your tone to the occasion.',
      tasks: [
        'Present a project to partners and answer their objections.',
        'Follow a news report and compare its subject with the situation in your country.',
      ],
      topics: [{ text: 'Social life · Business · Disputes · News · China and other countries compared' }],
    },
    l7: {
      ability:
        'You use precise and nuanced Chinese in every register, up to scholarly and professional exchange. The figures of the advanced stage are not split by level: 11 092 words, 3 000 characters and 572 grammar points apply to levels 7 to 9 as a whole.',
      tasks: [
        'Present research findings and discuss them with specialists.',
        'Negotiate an agreement and draft its terms.',
      ],
      topics: [
        {
          key: '7',
          text: 'Etiquette · Science and technology · The arts · Sport · Psychology · Specialised courses',
        },
        { key: '8', text: 'Language and writing · Politics and economy · Law · Philosophy · History' },
        { key: '9', text: 'Academic research · Law and public policy · Trade · International affairs' },
      ],
    },
  },
  'zh-CN': {
    l1: {
      ability:
        '能围绕最熟悉的话题说几句简短的话，在对方帮助下完成交流，满足最基本的需要：打招呼、介绍自己、提问和道谢。',
      tasks: ['介绍自己，并询问对方的姓名和国家。', '问价钱，买一点儿吃的或喝的。'],
      topics: [{ text: '个人信息 · 家庭 · 日常起居 · 饮食 · 兴趣爱好 · 日期和时间' }],
    },
    l2: {
      ability: '能就比较熟悉的话题进行简短的交谈，完成简单的交际：约时间、购物、说出自己的感受。',
      tasks: ['点菜，并说明自己喜欢什么、不吃什么。', '说说一周的学习安排，并和朋友约定见面时间。'],
      topics: [{ text: '基本社交 · 家庭生活 · 学习安排 · 购物 · 用餐 · 个人感受' }],
    },
    l3: {
      ability: '能就生活、学习和工作中的常见话题进行交流，会把句子连起来讲述经过、说明原因、表达简单的看法。',
      tasks: ['讲一次旅行的经历，说说顺利和不顺利的地方。', '介绍自己国家的一个节日，并和中国的节日比较。'],
      topics: [{ text: '出行经历 · 课程情况 · 文体活动 · 节日习俗 · 教育 · 职业' }],
    },
    l4: {
      ability: '能应对较为复杂的情境，表达基本完整、连贯；会描述、比较并说明理由，别人听起来不费力。',
      tasks: ['向医生说明症状，并听懂医生的建议。', '给同事写消息，商量工作分工。'],
      topics: [{ text: '社区生活 · 健康状况 · 校园生活 · 日常办公 · 动物 · 植物' }],
    },
    l5: {
      ability: '能清楚、流畅地谈论生活、学习和工作中的复杂话题，展开自己的观点，并回应别人的观点。',
      tasks: ['讨论城市生活和乡村生活各有什么好处。', '概括一篇关于环境的文章，并谈谈自己的看法。'],
      topics: [{ text: '人际关系 · 生活方式 · 学习方法 · 自然环境 · 社会现象' }],
    },
    l6: {
      ability: '表达较为丰富、得体，也能谈论自己专业领域的一般问题，并根据场合调整语气。',
      tasks: ['向合作方介绍一个项目，并回应对方的疑问。', '看懂一则新闻报道，并和自己国家的情况比较。'],
      topics: [{ text: '社会交往 · 公司事务 · 矛盾纷争 · 社会新闻 · 中外比较' }],
    },
    l7: {
      ability:
        '能在各种语体中准确、细致地使用中文，胜任学术和专业交流。高等阶段的量化指标不按级别拆分：11 092 个词、3 000 个汉字和 572 个语法点适用于七至九级整体。',
      tasks: ['报告研究成果，并与专业人士讨论。', '商谈一份协议，并起草条款。'],
      topics: [
        { key: '7', text: '社交礼仪 · 科学技术 · 文艺 · 体育 · 心理情感 · 专业课程' },
        { key: '8', text: '语言文字 · 政治经济 · 法律事务 · 哲学 · 历史' },
        { key: '9', text: '学术研究 · 政策法规 · 商业贸易 · 国际事务' },
      ],
    },
  },
};
