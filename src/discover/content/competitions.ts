import chinese from 'chinese:discover.cpd';
import { entriesOf } from '../opportunity/entries';
import { competition } from '../opportunity/kinds';

export const competitions = entriesOf(competition, 'discover.cpd', chinese, [
  {
    // m.feiying-china.com/news/2025070110176087.html (July 2025), tr.xmclub.cn/xinwendongtai/60847.html (2024)
    emoji: '🚀',
    bg: 'linear-gradient(150deg, #bfeae2, #ffedcd)',
    fields: { deadline: '2026-09-30' },
  },
  // prnewswire.com, "China International College Students Innovation Competition 2025 finals" (Oct 2025),
  // scribd.com/document/719304561 (rules of 2024)
  { emoji: '💡', bg: 'linear-gradient(150deg, #ffd08a, #fff0cf)' },
  // finanznachrichten.de, 24th Chinese Bridge (Aug 2025), bridge.chinese.cn/c12/article/2013-03/19/content_500559.htm (2013)
  { emoji: '🌉', bg: 'linear-gradient(150deg, #a9cdf0, #fff3df)' },
  // microntec.org (2022), pressreader.com/usa/china-daily-usa/20230630/281676849352826 (2023)
  { emoji: '🛒', bg: 'linear-gradient(150deg, #c9c6fb, #ffe9df)' },
]);
