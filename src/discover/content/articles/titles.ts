/** What stands beside an article wherever it is listed. */
export type Heading = { icon: string; tag: string; date: string };

/**
 * Every article under its exact title, by the screen that lists it. Lists take titles, icons, tags and dates from here, so that no
 * link misses. Each adds what the article is about; the build tells which list lacks one.
 */
export const titles = {
  agriculture: {
    滴灌技术: { icon: '💧', tag: '节水灌溉', date: '2026-09' },
    水肥一体化技术: { icon: '🧪', tag: '水肥管理', date: '2026-09' },
    植保无人机: { icon: '🛸', tag: '智慧农业', date: '2026-09' },
    土壤墒情监测与智能灌溉: { icon: '📡', tag: '智慧农业', date: '2026-09' },
    地膜覆盖栽培技术: { icon: '🪞', tag: '旱作农业', date: '2026-09' },
    智能温室大棚: { icon: '🏠', tag: '设施农业', date: '2026-09' },
    秸秆还田与保护性耕作: { icon: '🌱', tag: '土壤健康', date: '2026-09' },
    生物防治技术: { icon: '🐞', tag: '绿色防控', date: '2026-09' },
    节水抗旱玉米品种选育: { icon: '🌽', tag: '品种技术', date: '2026-09' },
    联合收割机与农机社会化服务: { icon: '🚜', tag: '农机装备', date: '2026-09' },
  },
  cities: {
    '第一次去中国：签证、手机和钱': { icon: '🛂', tag: '政策解读', date: '2026-06-12' },
    '海南，一个不一样的岛': { icon: '🏝️', tag: '政策解读', date: '2026-05-30' },
    一个周末看荆州: { icon: '🍜', tag: '文旅推荐', date: '2026-05-16' },
    '深圳，一座很年轻的城市': { icon: '🌆', tag: '产业动态', date: '2026-04-24' },
    '早上广州，中午深圳，晚上香港': { icon: '🚄', tag: '区域发展', date: '2026-04-10' },
  },
  strategy: {
    '新的五年，中国想做什么？': { icon: '📊', tag: '政策解读', date: '2026-06-20' },
    '2035年的中国会是什么样？': { icon: '🎯', tag: '规划解读', date: '2026-06-08' },
    从月亮背面带回来的土: { icon: '⚡', tag: '产业动态', date: '2026-05-25' },
    '外国公司来中国，门开得多大？': { icon: '🤝', tag: '合作公告', date: '2026-05-08' },
    从上海开始的一张新地图: { icon: '🗺️', tag: '政策解读', date: '2026-04-20' },
  },
  cooperation: {
    一年两万列火车: { icon: '🚢', tag: '合作公告', date: '2026-06-16' },
    '中国和非洲一起开会，说了什么？': { icon: '🏛️', tag: '政策解读', date: '2026-06-02' },
    '十五个国家，一个大市场': { icon: '🌐', tag: '政策解读', date: '2026-05-18' },
    '你的包裹为什么这么快？': { icon: '💼', tag: '产业动态', date: '2026-05-04' },
    肯尼亚的咖啡来中国: { icon: '🌍', tag: '合作公告', date: '2026-04-15' },
  },
  culture: {
    八个传统节日: { icon: '🎉', tag: '传统民俗', date: '2026-06-10' },
    '一次旅行，五个世界遗产': { icon: '🏯', tag: '世界遗产', date: '2026-05-28' },
    一张纸上的中国历史: { icon: '📜', tag: '历史脉络', date: '2026-05-12' },
    '丝绸之路，五千公里': { icon: '🎭', tag: '中外交流', date: '2026-04-28' },
    '一把剪刀，一张红纸': { icon: '🏮', tag: '非遗技艺', date: '2026-04-12' },
  },
  universities: {
    '中国最有名的大学在哪儿？': { icon: '🎓', tag: '留学政策', date: '2026-06-15' },
    '去中国留学，学什么？': { icon: '📚', tag: '专业选择', date: '2026-06-01' },
    '从申请到开学，一步一步来': { icon: '🛫', tag: '申请流程', date: '2026-05-15' },
    '一个专业，两个国家': { icon: '🌐', tag: '国际合作', date: '2026-05-02' },
    在中国读研究生: { icon: '🔬', tag: '深造科研', date: '2026-04-18' },
  },
  technology: {
    '新质生产力：从概念到产业化的中国路径': { icon: '🚀', tag: '政策解读', date: '2026-06-02' },
    新能源汽车产业链国际合作进入新阶段: { icon: '🚗', tag: '产业动态', date: '2026-05-22' },
    '人工智能与大模型：场景落地与开放平台': { icon: '🤖', tag: '前沿技术', date: '2026-05-06' },
    '农业科技出海：种业、农机与节水灌溉合作': { icon: '🌾', tag: '产业动态', date: '2026-04-18' },
    '智能制造与高端装备：从工厂自动化到工业互联': { icon: '🏭', tag: '产业动态', date: '2026-04-01' },
  },
  competitions: {
    '广交会和进博会，去哪一个？': { icon: '🏟️', tag: '行业展会', date: '2026-05-20' },
    '在中国开公司，谁能帮你？': { icon: '🏢', tag: '政策解读', date: '2026-04-30' },
    '想在中国创业？先看签证': { icon: '🛂', tag: '政策解读', date: '2026-04-08' },
  },
  /** Each technology of the catalogue, under its name there. */
  technologies: {
    杂交水稻高产栽培技术: { icon: '🌾', tag: '农业', date: '2026-09' },
    光伏离网发电系统: { icon: '☀️', tag: '新能源', date: '2026-09' },
    移动支付与数字金融平台: { icon: '📱', tag: '软件/互联网', date: '2026-09' },
    节水滴灌系统: { icon: '💧', tag: '农业', date: '2026-09' },
    新能源电动汽车: { icon: '🚗', tag: '制造/交通', date: '2026-09' },
    在线教育与远程学习平台: { icon: '📚', tag: '教育', date: '2026-09' },
  },
  /** The news also open 新能源汽车产业链国际合作进入新阶段. */
  news: {
    '「十五五」规划纲要正式发布': { icon: '📜', tag: '政策解读', date: '2026-10-16' },
    中非合作新一批项目落地: { icon: '🤝', tag: '合作公告', date: '2026-09-10' },
    '外国人来华工作许可与居留新政：一网通办流程上线': { icon: '🪪', tag: '政策解读', date: '2026-09-20' },
    '国际青年科创大赛面向全球报名，获奖项目可直通孵化计划': {
      icon: '🏆',
      tag: '申报通知',
      date: '2026-10-11',
    },
    第140届广交会海外采购商开始报名: { icon: '🎫', tag: '申报通知', date: '2026-09-29' },
  },
  /** The universities that the cities lead to, on a page of their own. */
  schools: {
    北京大学: { icon: '🎓', tag: '北京', date: '2026-06-15' },
    中山大学: { icon: '🎓', tag: '广州', date: '2026-06-15' },
    深圳大学: { icon: '🎓', tag: '深圳', date: '2026-06-15' },
    武汉大学: { icon: '🌸', tag: '武汉', date: '2026-06-15' },
    华中科技大学: { icon: '🔬', tag: '武汉', date: '2026-06-15' },
  },
} satisfies Record<string, Record<string, Heading>>;

/**
 * Taken from the table itself, so a new screen is added there and nowhere else. It works because
 * titles is checked with satisfies: an annotation as Record<string, ...> would widen the keys to
 * string, and neither screens nor titles could be checked by name any more.
 */
export type Screen = keyof typeof titles;
/**
 * The condition is there to make TypeScript go through a union of screens one by one. Plain keyof
 * on the union of the tables would leave only the titles that all of them share, and they share
 * none, so the result would be never. Taken one by one, 'competitions' gives its three titles,
 * 'news' gives its five, and the results are joined. The part after the colon isn't reached for a
 * real Screen.
 */
type TitlesOf<S> = S extends Screen ? keyof (typeof titles)[S] & string : never;
/**
 * The titles of all screens as one union of exact strings, so a misspelt title fails when the code
 * is built. It grows with the tables by itself. It doesn't say which screen a title belongs to;
 * written asks for the keys of a single table instead.
 */
export type ArticleTitle = TitlesOf<Screen>;

/**
 * One flat table for finding a heading when only the title is known: headings['北京大学'].tag is '北京'.
 * The empty object comes first because Object.assign writes into its first argument, which would
 * otherwise be the agriculture table. A title has to be unique across all screens, since a later
 * table replaces an earlier entry without a word. A title that isn't in the tables gives undefined
 * at run time, so look before using the result.
 */
export const headings: Record<string, Heading> = Object.assign({}, ...Object.values(titles));
