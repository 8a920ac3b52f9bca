import type { Kind } from '../kept';
import type { NoticeTitle } from './notices';

export type Day = {
  kind: Kind;
  title: string;
  /** The entry, unless it has the title of the card. */
  opens?: string;
  line: string;
  /** Names the text that tells what it is and when it comes back, in the reader's language. */
  again: keyof typeof import('../texts/calendar.json')['discover']['eventsPage']['again'];
  /** The day that is counted towards. */
  deadline?: string;
  /** Something begins on that day. */
  begins?: boolean;
  /** The last day of what begins. */
  until?: string;
  /** What stands there until the days are counted. */
  number: string;
  unit: 'day' | 'month' | 'closed';
  status: 'Open' | 'Signup' | 'Preview' | 'Soon' | 'Closed';
  style: 'open' | 'hot' | 'done';
};

const event = (title: NoticeTitle<'event'>) => ({ kind: 'event', title }) as const;

export const toApplyFor: Day[] = [
  {
    kind: 'scholarship',
    title: '2026年中国政府奖学金：申请截止',
    opens: '中国政府奖学金（全额）',
    line: '2026-09-13 · 学费、宿舍和生活费',
    again: 'scholarship',
    deadline: '2026-09-13',
    number: '30',
    unit: 'day',
    status: 'Open',
    style: 'open',
  },
  {
    ...event('国际青少年科技创新大赛'),
    line: '2026-08-29 报名截止 · 给中学生',
    again: 'science',
    deadline: '2026-08-29',
    number: '15',
    unit: 'day',
    status: 'Signup',
    style: 'hot',
  },
  {
    ...event('中国国际进口博览会（上海）'),
    line: '2026-11-01 · 一共六天',
    again: 'importExpo',
    deadline: '2026-11-01',
    number: '08',
    unit: 'month',
    status: 'Preview',
    style: 'open',
  },
];

export const toTakePartIn: Day[] = [
  {
    ...event('中非青年交流营：开始招人'),
    line: '2026-10-01 · 2024年去了64个人',
    again: 'camp',
    deadline: '2026-10-01',
    number: '10',
    unit: 'month',
    status: 'Soon',
    style: 'open',
  },
  {
    ...event('广交会：海外采购商报名'),
    line: '2026-09-01 开始 · 在网上报名',
    again: 'cantonFair',
    deadline: '2026-09-01',
    begins: true,
    until: '2026-11-04',
    number: '09',
    unit: 'month',
    status: 'Soon',
    style: 'hot',
  },
  {
    ...event('非洲学生专项奖学金（春季）'),
    line: '2026年春季 · 硕士和博士',
    again: 'africa',
    number: '已',
    unit: 'closed',
    status: 'Closed',
    style: 'done',
  },
];
