/*
 * Describes the topic of paying for study in China. All its rows are of the kind scholarship, but
 * they open two sorts of target: the first two name a scholarship under another title, and the
 * rest open a notice under the very title they show.
 */
import type { Topic } from '../../topic';
import { toNews, toTopic } from './neighbours';
import { toNotice } from './rows';

/**
 * The first two rows are written out because toNotice uses one title for both title and opens.
 * Here they differ: the first shows 中国政府奖学金：一月开始申请 but opens 中国政府奖学金（全额）. The titles given to
 * toNotice must stand under scholarship in the notices, or they don't compile. Dates and reads are
 * typed in for every row, since no article supplies them.
 */
export const scholarships: Topic = {
  lead: '去中国学习，不一定要花很多钱。国家、省市、大学和公司都有奖学金：有的付学费，有的连宿舍和生活费也付。看看哪一种适合你，早点儿开始准备。',
  figures: [
    // archive.shine.cn/nation/International-students (2018): 63,000 students
    ['60,000+', '政府奖学金名额'],
    ['100+', '省市专项项目'],
    ['200+', '高校自设奖学金'],
  ],
  rows: [
    {
      emoji: '🏛️',
      tag: '申报通知',
      title: '中国政府奖学金：一月开始申请',
      line: '每年都有，三月底以前截止。',
      kind: 'scholarship',
      opens: '中国政府奖学金（全额）',
      date: '2026-06-18',
      reads: 5120,
    },
    {
      emoji: '🏙️',
      tag: '省市专项',
      title: '上海、江苏和别的地方，也给奖学金',
      line: '先选城市，再问那里的大学。',
      kind: 'scholarship',
      opens: '地方政府奖学金',
      date: '2026-05-28',
      reads: 2860,
    },
    toNotice('scholarship', '直接向大学申请：全额和半额奖学金', {
      emoji: '🎓',
      tag: '高校项目',
      line: '不用等国家的通知，给大学写一封信。',
      date: '2026-05-10',
      reads: 3340,
    }),
    toNotice('scholarship', '给非洲学生的奖学金', {
      emoji: '🌍',
      tag: '非洲专项',
      line: '有的名额，只留给从非洲来的学生。',
      date: '2026-04-26',
      reads: 2720,
    }),
    toNotice('scholarship', '怎么申请奖学金：材料和常见的错', {
      emoji: '📋',
      tag: '申请指南',
      line: '最难的不是写，是早点儿开始。',
      date: '2026-04-12',
      reads: 4050,
    }),
  ],
  facts: [
    {
      emoji: '📅',
      title: '申请时间线',
      // jizqo.online/2025/06 (2025), panda-admission.com/blog/2946 (2024)
      text: '秋天选学校，冬天准备材料，一月到三月底申请国家奖学金，夏天等结果，九月开学。',
    },
    {
      emoji: '📄',
      title: '材料清单',
      text: '护照、毕业证、成绩单、推荐信、学习计划。会中文的话，再加HSK成绩。',
    },
    {
      emoji: '📈',
      title: '提升成功率',
      text: '学习计划里写清楚：为什么是这所大学，为什么是这个专业，以后想做什么。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      text: '没学过中文，能申请吗？——能。有的专业用英语上课，有的先学一年中文。',
    },
  ],
  related: [
    toTopic('universities', { line: '选学校，选专业，再到九月开学' }),
    toTopic('competitions', { line: '用中文，或者用你的想法，去中国' }),
    toTopic('cooperation', { line: '火车、船、包裹和咖啡' }),
    toNews,
  ],
};
