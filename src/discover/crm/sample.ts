/** The customers that the workbench shows whoever may not see real ones. All of them are made up. */
import { techData } from '../technology/data';
import type {
  AdaptationResult,
  AiCheck,
  ChatLog,
  CrmStats,
  Customer,
  SopItem,
  TrainingScenario,
} from './records';

/**
 * Positions matter here: items names entries by place, so moving or removing one changes what the
 * conversations, checks and scenarios below say. The console also finds its keywords by these
 * texts without 是否, so a new wording needs a new key there.
 */
const sop: SopItem[] = [
  { id: 'sop-001', text: '是否询问产品技术参数', required: true, category: '产品信息' },
  { id: 'sop-002', text: '是否询问目标非洲国家', required: true, category: '市场信息' },
  { id: 'sop-003', text: '是否询问产品在中国落地依赖条件', required: true, category: '技术评估' },
  { id: 'sop-004', text: '是否了解成本预算', required: false, category: '商务信息' },
  { id: 'sop-005', text: '是否收集企业顾虑痛点', required: false, category: '需求挖掘' },
  { id: 'sop-006', text: '是否约定下次跟进时间', required: true, category: '跟进管理' },
];

/**
 * '是否了解成本预算' becomes '了解成本预算', the form that conversations and checks use. Only a 是否 at the start
 * is cut.
 */
export const itemName = ({ text }: Pick<SopItem, 'text'>): string => text.replace(/^是否/, '');
/** Items by their places in the checklist, from 1. */
const items = (...places: number[]) => places.map((place) => itemName(sop[place - 1]!));

/**
 * The part written by hand for each customer. The id, the technology and the email are derived
 * further down; mail is what stands before the @, and result is left out where nothing was
 * assessed.
 */
type Lead = Pick<
  Customer,
  | 'name'
  | 'country'
  | 'region'
  | 'industry'
  | 'status'
  | 'contact'
  | 'phone'
  | 'createdAt'
  | 'lastFollow'
  | 'notes'
> & { mail: string; result?: AdaptationResult };

/**
 * The order is used: a lead's place gives its id and its technology, and the conversations refer
 * to it by place. The statistics at the end repeat counts of these entries, so a changed region,
 * status or result has to be carried over there.
 */
const leads: Lead[] = [
  {
    name: '绿原农场（示例）',
    country: '尼日利亚',
    region: '西非',
    industry: '农业',
    status: '跟进中',
    contact: 'Chidi（示例）',
    phone: '+234-800-000-0001',
    mail: 'chidi',
    createdAt: '2026-08-15',
    lastFollow: '2026-09-01',
    notes: '有两百公顷水田。想先种一公顷，看看收成。',
  },
  {
    name: '晨光太阳能（示例）',
    country: '肯尼亚',
    region: '东非',
    industry: '新能源',
    status: '意向强烈',
    contact: 'Wanjiru（示例）',
    phone: '+254-700-000-002',
    mail: 'wanjiru',
    createdAt: '2026-08-20',
    lastFollow: '2026-09-02',
    notes: '正在比较三家的价格，最关心电池坏了谁来修。',
    result: { level: 'yellow', score: 62, date: '2026-09-02' },
  },
  {
    name: '尼罗支付（示例）',
    country: '埃及',
    region: '北非',
    industry: '金融科技',
    status: '初步接触',
    contact: 'Mona（示例）',
    phone: '+20-100-000-0003',
    mail: 'mona',
    createdAt: '2026-09-01',
    lastFollow: '2026-09-01',
    notes: '想知道需要哪些许可，还没有谈价格。',
  },
  {
    name: '塞内加尔河菜园（示例）',
    country: '塞内加尔',
    region: '西非',
    industry: '农业',
    status: '跟进中',
    contact: 'Awa（示例）',
    phone: '+221-77-000-0004',
    mail: 'awa',
    createdAt: '2026-08-10',
    lastFollow: '2026-08-28',
    notes: '有水源，没有稳定的电。打算先装五公顷滴灌。',
    result: { level: 'green', score: 75, date: '2026-08-25' },
  },
  {
    name: '海角公交（示例）',
    country: '南非',
    region: '南部非洲',
    industry: '交通',
    status: '意向强烈',
    contact: 'Thabo（示例）',
    phone: '+27-60-000-0005',
    mail: 'thabo',
    createdAt: '2026-07-28',
    lastFollow: '2026-09-02',
    notes: '想先买十辆电动公交车，晚上在车站充电。',
    result: { level: 'green', score: 82, date: '2026-08-15' },
  },
  {
    name: '高原学堂（示例）',
    country: '埃塞俄比亚',
    region: '东非',
    industry: '教育',
    status: '初步接触',
    contact: 'Selam（示例）',
    phone: '+251-91-000-0006',
    mail: 'selam',
    createdAt: '2026-09-02',
    lastFollow: '2026-09-02',
    notes: '有八所学校，网不太好，想要能下载的课。',
  },
];

/**
 * Places count from 0 and ids from 1: number('cust', 0) gives 'cust-001'.
 */
const number = (prefix: string, place: number) => `${prefix}-${String(place + 1).padStart(3, '0')}`;

/**
 * The default turns a result left out into null, as the record's type asks. mail is taken out of
 * the rest, so it doesn't appear in the customer.
 */
const customers: Customer[] = leads.map(({ mail, result = null, ...lead }, place) => {
  // Pairs the lead with the technology at the same place. This runs while the module loads, so
  // there must be at least as many technologies as leads, or reading undefined throws.
  const { id, name } = techData.getTechs()[place]!;
  return {
    id: number('cust', place),
    ...lead,
    interestTech: name,
    techId: id,
    email: `${mail}@example.com`,
    adaptationResult: result,
  };
});

/**
 * customer is a place in customers, counted from 0. Id and name are taken from there, so a
 * conversation agrees with its customer.
 */
const talk = (
  place: number,
  customer: number,
  date: string,
  content: string,
  sopCompleted: string[],
  sopMissing: string[],
): ChatLog => ({
  id: number('chat', place),
  customerId: customers[customer]!.id,
  customerName: customers[customer]!.name,
  date,
  followPerson: '周晴（示例）',
  content,
  sopCompleted,
  sopMissing,
});

/**
 * The first argument has to be the entry's own place, since check looks a conversation up by that
 * number. The first entry, with 0 and 1, becomes chat-001 with cust-002.
 */
const chats: ChatLog[] = [
  talk(
    0,
    1,
    '2026-09-02',
    '客户问三千瓦的系统能不能带一个冰箱，电池能用几年。我们说明了中国农村的用法，答应明天寄参数表。价格和她的担心还没有谈。',
    items(1, 2, 3),
    items(4, 5),
  ),
  talk(
    1,
    4,
    '2026-09-02',
    '客户想知道公交车晚上充电要多久，需要多大的电。我们谈了十辆车的预算，约好下周二看充电站的图。',
    items(1, 2, 3, 4),
    items(5),
  ),
  talk(
    2,
    0,
    '2026-09-01',
    '客户问杂交水稻每公顷能收多少，种子是不是每年都要买。我们答应先寄一份种植说明。',
    items(1, 2),
    items(3, 4, 5),
  ),
  talk(
    3,
    3,
    '2026-08-28',
    '客户介绍了菜园的水源和土，担心沙子堵住滴头。我们建议加过滤器，也谈了五公顷的预算，约好九月去现场。',
    items(1, 2, 3, 4, 5),
    [],
  ),
];

/**
 * A check belongs to the conversation at the same place: place gives its id, the chat's id and,
 * through the chat, the customer's name. It can therefore run only once chats is filled.
 */
const check = (
  place: number,
  sopCompletionRate: number,
  completed: string[],
  missing: string[],
  aiSuggestion: string,
): AiCheck => ({
  id: number('check', place),
  chatId: chats[place]!.id,
  customerName: chats[place]!.customerName,
  sopCompletionRate,
  completed,
  missing,
  aiSuggestion,
});

/**
 * The rates are written by hand and must follow the lists: 3 of 6 is 50, 5 of 6 is 83, 2 of 6 is
 * 33. In each check the completed and missing items together name all six once.
 */
const checks: AiCheck[] = [
  check(
    0,
    50,
    items(1, 2, 3),
    items(4, 5, 6),
    '技术讲得很清楚。下次先问预算和最担心的事，最后定好再联系的日子。',
  ),
  check(1, 83, items(1, 2, 3, 4, 6), items(5), '准备得很好。还可以问一句：“这件事里，您最不放心的是什么？”'),
  check(
    2,
    33,
    items(1, 2),
    items(3, 4, 5, 6),
    '只回答了问题，还没有了解客户。下次问水从哪儿来、想花多少钱、担心什么。',
  ),
  check(3, 100, items(1, 2, 3, 4, 5, 6), [], '六项都问到了，客户的担心也有了办法。可以当作新同事的例子。'),
];

/**
 * The console's greeting is made from these names: it replaces 初次接触 and 商务谈判, so '农业技术初次接触' speaks
 * as 农业技术客户. A name without either phrase would stand in the greeting whole.
 */
const scenarios: TrainingScenario[] = [
  {
    id: 'scene-001',
    name: '农业技术初次接触',
    description: '第一次和西非的农业公司谈话，练习介绍技术，找到客户真正需要什么。',
    customerPersona:
      '尼日利亚一家农业公司的采购经理，对中国的水稻种植技术感兴趣，担心不适合当地的水和土，预算也不多。',
    expectedSOP: items(1, 2, 3, 4, 5),
  },
  {
    id: 'scene-002',
    name: '新能源商务谈判',
    description: '和东非的清洁能源公司谈生意，练习报价，也练习回答不同意见。',
    customerPersona:
      '肯尼亚一家清洁能源公司的总经理，正在比较几家的光伏报价，很看重价格，也很看重卖出以后的服务。',
    expectedSOP: items(1, 2, 4, 5, 6),
  },
];

/**
 * Not computed from the lists, so it must be kept in step by hand: six leads, four conversations,
 * 66.5 as the mean of 50, 83, 33 and 100, and 3 pending for the leads without a result.
 */
const stats: CrmStats = {
  totalCustomers: 6,
  customersByStatus: { 初步接触: 2, 跟进中: 2, 意向强烈: 2 },
  customersByRegion: { 西非: 2, 东非: 2, 南部非洲: 1, 北非: 1 },
  customersByIndustry: { 农业: 2, 新能源: 1, 金融科技: 1, 交通: 1, 教育: 1 },
  totalChats: 4,
  avgSopCompletionRate: 66.5,
  sopCompletionByMonth: [
    { month: '2026-07', rate: 55 },
    { month: '2026-08', rate: 68 },
    { month: '2026-09', rate: 72 },
  ],
  adaptationResults: { green: 2, yellow: 1, red: 0, pending: 3 },
};

/** Every list is the caller's own, and so are the statistics. */
export const sampleCrm = Object.freeze({
  // The array is new but its records are shared: sorting the list touches nobody else, while
  // changing a customer's field would show in later reads.
  getCustomers: () => [...customers],
  // Answers at once, without a promise, and gives null for an unknown id.
  getCustomerById: (id: string) => customers.find((customer) => customer.id === id) ?? null,
  getChatLogs: () => [...chats],
  getChatLogsByCustomer: (customerId: string) => chats.filter((chat) => chat.customerId === customerId),
  getSopTemplate: () => [...sop],
  getAiCheckResults: () => [...checks],
  getTrainingScenarios: () => [...scenarios],
  // Copied in depth, because a shallow copy would share the nested counts and months.
  getStats: () => structuredClone(stats),
});
