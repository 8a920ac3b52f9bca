/*
 * Holds the records of technologies, regions and levels of infrastructure, and hands them out
 * through techData. The ids tie everything together: they select the translated names, the rows of
 * the scoring tables and the photos of the cards. Lists come out as fresh arrays and single
 * records by exact id, with null for an id that is not there. The types name the allowed ids and
 * categories, so that tables keyed by them elsewhere have to be complete.
 */
import type { TextBelow } from '@/lib/text-key';

/** Six Chinese technologies that other countries ask about, and four regions of Africa. All texts are Chinese in every language. */
export type TechType = '农业' | '新能源' | '软件/互联网' | '制造/交通' | '教育';

export type Technology = {
  /**
   * Typed as a key of the translated names, because nameOf builds `names.${id}` from it. It has to
   * begin with tech-, by which nameOf tells technologies from regions.
   */
  id: TextBelow<'discover.techAdaptation.names'>;
  name: string;
  type: TechType;
  icon: string;
  /** Six digits: screens add two more for its opacity. */
  color: `#${string}`;
  /**
   * Cards cut it after 60 characters; the tests keep it between 35 and 59, so that it appears
   * whole.
   */
  description: string;
  /**
   * The same four keys as the conditions of an assessment; the comparison table joins the two by
   * them.
   */
  chinaConditions: Record<'infrastructure' | 'cost' | 'talent' | 'effect', string>;
  /**
   * A search looks through all of them, but a card shows the first three, so the most telling ones
   * belong in front.
   */
  keywords: readonly string[];
};

/**
 * The id is also the key of the region numbers in the scoring tables and of the expected income
 * and effect in the result. A new id needs an entry in each, besides its translated name and
 * countries.
 */
export type Region = {
  id: 'west' | 'east' | 'south' | 'north';
  name: string;
  countries: string;
  conditions: Record<'electricity' | 'economy' | 'talent' | 'internet', string>;
};

/**
 * The id alone enters the score; name and desc are words for the reader.
 */
export type InfraLevel = { id: 'low' | 'medium' | 'high'; name: string; desc: string };

/**
 * The order matters: the first record is what the assessment falls back to, and the categories
 * appear as tabs in the order in which they first occur here. The type must be one of the five
 * that have offsets and weights in the rules.
 */
const MOCK_TECHS: readonly Technology[] = [
  {
    id: 'tech-001',
    name: '杂交水稻高产栽培技术',
    type: '农业',
    icon: '🌾',
    color: '#4CAF50',
    description: '用杂交种子，再加上一整套种法：先育苗，再插秧，按时浇水、施肥，也防病和虫子。',
    chinaConditions: {
      infrastructure: '田要平，浇水要方便，农机能开到田边。',
      cost: '每亩每季几百到一千多元：种子、肥料、农药和人工。',
      talent: '村里有农技员，也有种得好的大户先做给大家看。',
      // Record plot in Hunan: globaltimes.cn/page/201912/1173002.shtml (Dec 2019)
      effect: '高产田每亩能收一千公斤，比普通品种多20%左右。',
    },
    keywords: ['水稻', '杂交', '高产', '栽培', '农业技术'],
  },
  {
    id: 'tech-002',
    name: '光伏离网发电系统',
    type: '新能源',
    icon: '☀️',
    color: '#FF9800',
    description: '给没有电网的地方用：太阳能板白天发电，电池晚上供电，逆变器和智能管理系统看着它们。',
    chinaConditions: {
      infrastructure: '要有好太阳、一块不被挡住的地方和简单的维护。',
      cost: '一套三千瓦的系统要几万元，包括安装和两年维护。',
      talent: '要有会接电的安装工，用的人也要学怎么保养。',
      effect: '够一家人点灯、充手机、看电视，再用一个小冰箱。',
    },
    keywords: ['光伏', '离网', '新能源', '太阳能', '电力'],
  },
  {
    id: 'tech-003',
    name: '移动支付与数字金融平台',
    type: '软件/互联网',
    icon: '📱',
    color: '#2196F3',
    description: '一个手机平台，可以付款、转账、借小钱，还有数字钱包；智能手机和老式手机都能用。',
    chinaConditions: {
      infrastructure: '要有3G或4G网络、很多人有手机，还要连上银行账户。',
      cost: '开发和推广平台，开始就要几百万到几千万元。',
      talent: '要有程序员、做运营的人，还有懂金融规定的人。',
      // ifupo.com/forum.php?goto=lastpost&mod=redirect&tid=230 (2020)
      effect: '2020年，上网的人里有86%用手机付钱，每天都用很多次。',
    },
    keywords: ['移动支付', '数字金融', '互联网', '金融科技', '支付'],
  },
  {
    id: 'tech-004',
    name: '节水滴灌系统',
    type: '农业',
    icon: '💧',
    color: '#00BCD4',
    description: '水从水源出来，经过水管和滴头，一滴一滴到根边；智能控制的水里还可以加上肥料。',
    chinaConditions: {
      infrastructure: '要有水源和电，地最好比较平，水里不能有太多沙子。',
      cost: '每亩大约几百到一千多元，水管能用三到八年。',
      talent: '要有人安装，也要有人告诉农民什么时候浇多少。',
      // Sources: the articles 滴灌技术 and 水肥一体化技术
      effect: '种小麦，水少用23%，氮肥少用10%以上，收成多37%。',
    },
    keywords: ['滴灌', '节水', '农业', '水肥一体化', '灌溉'],
  },
  {
    id: 'tech-005',
    name: '新能源电动汽车',
    type: '制造/交通',
    icon: '🚗',
    color: '#9C27B0',
    description: '用电池开的小汽车、公交车和货车，有电机、电控和智能联网功能，也有给它们充电的设备。',
    chinaConditions: {
      infrastructure: '要有充电的地方、够用的电网和比较好的路。',
      cost: '小汽车几万到三十万元，公交车和货车更贵。',
      talent: '要有会修电车的师傅、管充电的人和回收电池的人。',
      // news.metal.com/newscontent/103720172 (Jan 2026)
      effect: '产量连续十一年世界第一，各种零件在国内都能找到。',
    },
    keywords: ['新能源', '电动汽车', '制造', '交通', '三电系统'],
  },
  {
    id: 'tech-006',
    name: '在线教育与远程学习平台',
    type: '教育',
    icon: '📚',
    color: '#E91E63',
    description: '在网上上课：有直播，有录好的课，有练习，也有AI辅导。中小学、职业学校和学语言的人都能用。',
    chinaConditions: {
      infrastructure: '要有宽带、手机或者电脑，还要有做好的数字课程。',
      cost: '做平台、做课程和运营，开始要几十万到几百万元。',
      talent: '要有老师、程序员、做课程的人和管平台的人。',
      // reportify.ai/news/1216977548165124096 (end of 2025)
      effect: '2025年年底，中国有三亿两千多万人在网上学习。',
    },
    keywords: ['在线教育', '远程学习', '教育', 'AI辅导', '数字内容'],
  },
];

// Electricity in 2020: indexmundi.com/facts/indicators/eg.elc.accs.zs/rankings/africa
// Income in 2024 and people online in 2023: github.com/open-numbers/ddf--gapminder--systema_globalis (World Bank data)
const AFRICA_REGIONS: readonly Region[] = [
  {
    id: 'west',
    name: '西非',
    countries: '尼日利亚、加纳、科特迪瓦、塞内加尔等',
    conditions: {
      electricity: '低-中：城里多半有电，农村少得多；四国有电的人从55%到86%。',
      economy: '中：四国每人一年大约1500到2400美元。',
      talent: '低-中：上大学的人不多，有技术的人多在大城市。',
      internet: '低-中：能上网的人从39%到70%，城市里4G比较常见。',
    },
  },
  {
    id: 'east',
    name: '东非',
    countries: '肯尼亚、坦桑尼亚、乌干达、埃塞俄比亚等',
    conditions: {
      electricity: '低：有些国家一半以上的人没有电，停电也常见。',
      economy: '低-中：四国每人一年大约900到1900美元。',
      talent: '低：上大学的人很少，有技术的人多在首都。',
      internet: '中：用手机付钱的人很多，能上网的人还不到一半。',
    },
  },
  {
    id: 'south',
    name: '南部非洲',
    countries: '南非、博茨瓦纳、纳米比亚、赞比亚等',
    conditions: {
      electricity: '中：南非84%的人有电，赞比亚不到一半。',
      economy: '中：每人一年从1300到6900美元，国家之间差别很大。',
      talent: '中：南非的大学比较多，别的国家要出国学。',
      internet: '中：南非和博茨瓦纳有四分之三以上的人上网。',
    },
  },
  {
    id: 'north',
    name: '北非',
    countries: '埃及、摩洛哥、阿尔及利亚、突尼斯等',
    conditions: {
      electricity: '中-高：四国差不多每家都有电。',
      economy: '中：四国每人一年大约3500到4800美元。',
      talent: '中：大学生不少，很多人懂法语或者英语。',
      internet: '中-高：70%到90%的人能上网，4G很常见。',
    },
  },
];

/**
 * The limits in these texts are not worked with anywhere in the rules. Choosing low takes 10
 * points from infrastructure and from cost, medium changes nothing, and high adds 10 to both.
 */
const INFRA_LEVELS: readonly InfraLevel[] = [
  { id: 'low', name: '基础薄弱', desc: '电力/网络覆盖率<30%，人均GDP<1000美元' },
  { id: 'medium', name: '中等水平', desc: '电力/网络覆盖率30-60%，人均GDP 1000-3000美元' },
  { id: 'high', name: '基础较好', desc: '电力/网络覆盖率>60%，人均GDP>3000美元' },
];

/**
 * Compares exactly, so “TECH-001”, an empty string and undefined all give null. What it returns is
 * the stored record, not a copy.
 */
const withId = <T extends { id: string }>(list: readonly T[], id?: string): T | null =>
  list.find((entry) => entry.id === id) ?? null;

/** Every list is the caller's own. */
export const techData = Object.freeze({
  // The copy is shallow: sorting or reversing it leaves the stored order alone, but the records
  // inside are shared, and a change to one would show everywhere.
  getTechs: () => [...MOCK_TECHS],
  // The caller has to deal with null; the assessment page takes the first technology instead.
  getTechById: (id?: string) => withId(MOCK_TECHS, id),
  getRegions: () => [...AFRICA_REGIONS],
  // The empty value of an unchosen select ends up here and gives null, which the assessment page
  // answers with a message.
  getRegionById: (id?: string) => withId(AFRICA_REGIONS, id),
  getInfraLevels: () => [...INFRA_LEVELS],
});

declare global {
  interface Window {
    /**
     * Optional, so code that reads it from the window has to allow for its absence.
     */
    MockTechData?: typeof techData;
  }
}
