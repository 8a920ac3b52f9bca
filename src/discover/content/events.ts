import chinese from 'chinese:discover.evd';
import { dayKey } from '@/lib/day';
import { settings } from '@/lib/settings';
import { hasEnded, isOver } from '../opportunity/apply';
import { entriesOf, type Opportunity } from '../opportunity/entries';
import { event } from '../opportunity/kinds';

const table = entriesOf(event, 'discover.evd', chinese, [
  {
    // tr.xmclub.cn/xinwendongtai/60847.html (2024)
    emoji: '🚀',
    bg: 'linear-gradient(150deg, #bfeae2, #ffedcd)',
    fields: { deadline: '2026-09-30', contact: settings.contactEmail },
  },
  {
    emoji: '🎓',
    bg: 'linear-gradient(150deg, #c9c6fb, #ffe9df)',
    fields: { deadline: '2026-10-15', contact: settings.contactEmail },
  },
  {
    // m.d-black.cn/news/fz/3083805.html (2025)
    emoji: '🛍️',
    bg: 'linear-gradient(150deg, #ffd08a, #fff0cf)',
    fields: { deadline: '2026-11-05', contact: settings.contactEmail },
  },
  {
    // standard.gm/china-africa-year-of-people-to-people-exchanges-launched-at-au-headquarters (Jan 2026),
    // chinaafricanews.com/china-africa-peoples-movement-begins (2026)
    emoji: '🎭',
    bg: 'linear-gradient(150deg, #a9cdf0, #fff3df)',
    fields: { contact: settings.contactEmail },
    steps: ['① 等下一届的通知', '② 选一天，报名', '③ 去看，去听，去聊天'],
  },
]);
const ended = table.find(hasEnded)!.fields['status']!;

/** The events as they stand on a day: after its last one for registration, an event has ended. */
export const eventsOn = (today = dayKey()): Opportunity[] =>
  table.map((item) => {
    const { status, contact, org } = item.fields;
    // Where the deployment has no address for questions, the organiser answers them.
    const now = { status: isOver(item, today) ? ended : status!, contact: contact || org! };
    return { ...item, fields: { ...item.fields, ...now } };
  });
