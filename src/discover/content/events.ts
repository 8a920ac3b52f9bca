import chinese from 'chinese:discover.evd';
import { settings } from '@/lib/settings';
import { entriesOf } from '../opportunity/entries';
import { event } from '../opportunity/kinds';

/** Where questions go: to the support of the deployment, else to an address that shows how one looks. */
const desk = (name: string) => settings.contactEmail || `${name}@example.com`;

export const events = entriesOf(event, 'discover.evd', chinese, [
  {
    // tr.xmclub.cn/xinwendongtai/60847.html (2024)
    emoji: '🚀',
    bg: 'linear-gradient(150deg, #bfeae2, #ffedcd)',
    fields: { deadline: '2026-09-30', contact: desk('service') },
  },
  {
    emoji: '🎓',
    bg: 'linear-gradient(150deg, #c9c6fb, #ffe9df)',
    fields: { deadline: '2026-10-15', contact: desk('study') },
  },
  {
    // m.d-black.cn/news/fz/3083805.html (2025)
    emoji: '🛍️',
    bg: 'linear-gradient(150deg, #ffd08a, #fff0cf)',
    fields: { deadline: '2026-11-05', contact: desk('fair') },
  },
  {
    // standard.gm/china-africa-year-of-people-to-people-exchanges-launched-at-au-headquarters (Jan 2026),
    // chinaafricanews.com/china-africa-peoples-movement-begins (2026)
    emoji: '🎭',
    bg: 'linear-gradient(150deg, #a9cdf0, #fff3df)',
    fields: { contact: desk('culture') },
    steps: ['① 等下一届的通知', '② 选一天，报名', '③ 去看，去听，去聊天'],
  },
]);
