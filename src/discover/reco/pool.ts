/*
 * Lists the pages that the hub can recommend, with their wording in three languages and the facts
 * that rank them. In pick, scoreOf turns lv, topics and hot into points, the entries are sorted by
 * score, and cat decides which slot an entry can fill; draw then shows the words, the image and
 * the link. The order of the list counts, because sorting leaves equals as they stand: for the
 * newcomer of the tests, cities and news both reach 7 points, and cities is shown because it comes
 * first.
 */
import type { Locale } from '@/lib/locale';
import type { PhotographName } from '../pictures';

/**
 * The topics that topicsOf can find in a path. A new one needs a label in topicLabels, which the
 * compiler demands, and a row in words in the rules, which it does not: without that row no page
 * is ever counted for the topic. The topics of a recommendation are plain text, so their spelling
 * is not checked against this list, and a word from outside it, such as "speaking", adds no
 * points.
 */
export type Topic =
  | 'learn'
  | 'business'
  | 'cities'
  | 'culture'
  | 'tech'
  | 'agriculture'
  | 'study'
  | 'news'
  | 'event'
  | 'community'
  | 'health';

/** Something worth a visit. */
export type Recommendation = {
  /**
   * Must be unique, since it is the key of the card in the row. It also goes into the daily 0 to 3
   * points of turn, so renaming an entry can change its rank, and the tests look up scores by it.
   */
  id: string;
  /**
   * Chooses the slot in pick, where each slot gives at most one card: learn; tour or culture; biz,
   * tech or agri; and the rest together. An entry whose cat is in no slot is scored but never
   * shown. It is not a topic: the culture page has the cat "tour" and the topic "culture". It also
   * names the colour class of the tag, and "learn" lets a card give the learner's level as its
   * reason.
   */
  cat: string;
  /** Shown as it stands, whatever the language. */
  tag: string;
  /** The HSK level that it suits best. */
  lv: number;
  /** Who has looked at pages of one of these topics is likely to care; some have no pages yet. */
  topics: readonly string[];
  /**
   * Adds 3 points, as much as one HSK level nearer to the learner. It also allows the reason
   * "popular", but only when no topic reason applies and no earlier card has used it.
   */
  hot?: boolean;
  /**
   * Only names from photographs compile here, because draw builds the address itself as folder,
   * name and ".jpg". A plain drawing such as "terraces" is therefore refused, while "rec-agri",
   * which is cut from it, fits.
   */
  img: PhotographName;
  /** From the hub. */
  href: string;
} & Record<Locale, readonly [name: string, meta: string, desc: string]>;

/** In the order that decides between equals. */
export const pool: readonly Recommendation[] = [
  {
    id: 'exam',
    cat: 'learn',
    tag: 'Apprendre',
    lv: 3,
    topics: ['learn', 'exam'],
    hot: true,
    img: 'edu-banner',
    href: '../learn/exam-center.html',
    fr: [
      'Examens blancs HSK',
      'Chronométrés · Corrigés aussitôt',
      'Une épreuve entière, puis ce qu’il reste à revoir.',
    ],
    en: ['HSK mock exams', 'Timed · Marked at once', 'Sit a whole paper, then see what is left to revise.'],
    'zh-CN': ['HSK模拟考试', '计时 · 马上出分', '做一套完整的题，看看还有什么要复习。'],
  },
  {
    id: 'tutor',
    cat: 'learn',
    tag: 'Apprendre',
    lv: 2,
    topics: ['learn', 'speaking'],
    hot: true,
    img: 'hero-from-ref',
    href: '../learn/ai-teacher.html',
    fr: [
      'Parler avec le professeur IA',
      'À l’écrit · De vive voix',
      'Une phrase, une réponse, et les fautes corrigées.',
    ],
    en: [
      'Talk with the AI teacher',
      'In writing · Out loud',
      'Say a sentence: it answers, and corrects mistakes.',
    ],
    'zh-CN': ['和AI老师聊天', '打字 · 说话', '你说一句，它回答一句，也告诉你哪儿说错了。'],
  },
  {
    id: 'biz',
    cat: 'biz',
    tag: 'Entreprise',
    lv: 5,
    topics: ['business', 'entreprise', 'agriculture'],
    img: 'agriculture-machinery',
    href: '../discover/companies.html',
    fr: [
      'Entreprises en Chine',
      'Usines · Salons · Contacts',
      'Qui fabrique quoi, et ce qu’il faut vérifier avant de payer.',
    ],
    en: [
      'Companies in China',
      'Factories · Fairs · Contacts',
      'Who makes what, and what to check before you pay.',
    ],
    'zh-CN': ['中国企业', '工厂 · 展会 · 联系', '谁生产什么，付钱以前要先看什么。'],
  },
  {
    id: 'cities',
    cat: 'city',
    tag: 'Ville',
    lv: 4,
    topics: ['cities', 'life'],
    hot: true,
    img: 'discover-shanghai',
    href: '../discover/cities.html',
    fr: [
      'Villes de Chine',
      'Coût de la vie · Transports',
      'Où aller, à quelle saison, et si la vie y est chère.',
    ],
    en: [
      'Cities of China',
      'Cost of living · Transport',
      'Where to go, in which season, and how dear life is there.',
    ],
    'zh-CN': ['中国城市', '生活费 · 交通', '去哪儿，什么时候去，那里贵不贵？'],
  },
  {
    id: 'culture',
    cat: 'tour',
    tag: 'Culture',
    lv: 3,
    topics: ['culture', 'travel'],
    img: 'yangtze-three-gorges',
    href: '../discover/culture.html',
    fr: ['La culture en bref', 'Fêtes · Patrimoine', 'Huit fêtes, et ce que l’on y fait.'],
    en: ['Culture in brief', 'Festivals · Heritage', 'Eight festivals, and what people do at each.'],
    'zh-CN': ['中国文化入门', '节日 · 遗产', '八个节日，大家都做什么？'],
  },
  {
    id: 'tech',
    cat: 'tech',
    tag: 'Technologie',
    lv: 5,
    topics: ['tech', 'agriculture', 'business'],
    img: 'discover-agritech',
    href: '../discover/technology.html',
    fr: [
      'Technologies chinoises',
      'Eau · Énergie · Récoltes',
      'Six technologies, et ce qu’il leur faut ailleurs.',
    ],
    en: [
      'Chinese technology',
      'Water · Energy · Harvests',
      'Six technologies, and what they need elsewhere.',
    ],
    'zh-CN': ['中国技术', '水 · 能源 · 收成', '六种技术，在别的国家用得上吗？'],
  },
  {
    id: 'agri',
    cat: 'agri',
    tag: 'Agriculture',
    lv: 5,
    topics: ['agriculture', 'business'],
    img: 'rec-agri',
    href: '../discover/agriculture.html',
    fr: [
      'L’agriculture chinoise',
      'Arrosage · Drones · Semences',
      'Dix techniques pour mieux récolter, souvent avec moins d’eau.',
    ],
    en: [
      'Farming in China',
      'Watering · Drones · Seeds',
      'Ten techniques for better harvests, often with less water.',
    ],
    'zh-CN': ['中国农业', '浇水 · 无人机 · 种子', '十种技术，收得更多，用水常常更少。'],
  },
  {
    id: 'scholar',
    cat: 'study',
    tag: 'Études',
    lv: 4,
    topics: ['study', 'cities'],
    img: 'discover-scholarship',
    href: '../discover/scholarships.html',
    fr: [
      'Bourses pour la Chine',
      'Études · Logement · Délais',
      'Ce que chaque bourse paie, pour qui, et quand la demander.',
    ],
    en: [
      'Scholarships for China',
      'Tuition · Housing · Deadlines',
      'What each scholarship pays, for whom, and when to apply.',
    ],
    'zh-CN': ['中国奖学金', '学费 · 住宿 · 时间', '每种奖学金给什么、给谁、什么时候申请。'],
  },
  {
    id: 'news',
    cat: 'news',
    tag: 'Actualité',
    lv: 4,
    topics: ['news', 'business'],
    hot: true,
    img: 'news-banner',
    href: '../discover/news.html',
    fr: [
      'Nouvelles de Chine',
      'Courtes · En chinois simple',
      'Huit nouvelles que l’on comprend avec le HSK 3.',
    ],
    en: ['News from China', 'Short · In simple Chinese', 'Eight news items you can follow with HSK 3.'],
    'zh-CN': ['中国新闻', '很短 · 很简单', '八条新闻，学到HSK 3就能看懂。'],
  },
  {
    id: 'event',
    cat: 'event',
    tag: 'Événement',
    lv: 3,
    topics: ['event', 'cities'],
    img: 'competition-banner',
    href: '../discover/competitions.html',
    fr: [
      'Concours et événements',
      'Parler · Créer · Entreprendre',
      'Pour monter sur scène, en chinois ou avec un projet.',
    ],
    en: [
      'Contests and events',
      'Speak · Create · Start up',
      'A stage for your Chinese, or for your project.',
    ],
    'zh-CN': ['比赛和活动', '说 · 做 · 创业', '用中文，或者用你的想法，上一次台。'],
  },
  {
    id: 'community',
    cat: 'community',
    tag: 'Communauté',
    lv: 2,
    topics: ['community', 'learn'],
    img: 'community-banner',
    href: '../discover/community.html',
    fr: ['Communauté KorvaNest', 'Exemples · Vos notes', 'Des récits de Chine, et une place pour le vôtre.'],
    en: ['KorvaNest community', 'Examples · Your notes', 'Sample stories from China, and room for your own.'],
    'zh-CN': ['KorvaNest社区', '例子 · 笔记', '看看示例故事，也写下你自己的。'],
  },
  {
    id: 'health',
    cat: 'health',
    tag: 'Santé',
    lv: 4,
    topics: ['health', 'life'],
    img: 'health-banner',
    href: '../discover/health.html',
    fr: [
      'Se soigner en Chine',
      'Urgences · Hôpital · Pharmacie',
      'Le 120, l’accueil de l’hôpital, et les mots pour dire où l’on a mal.',
    ],
    en: [
      'Health care in China',
      'Emergencies · Hospital · Pharmacy',
      'Dialling 120, checking in at a hospital, and words to say where it hurts.',
    ],
    'zh-CN': ['在中国看病', '急救 · 医院 · 药店', '怎么打120、怎么挂号、哪儿疼怎么说。'],
  },
];
