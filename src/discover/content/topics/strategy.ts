/*
 * Describes the topic of the five-year plans, from articles completed by toRead and cards made by
 * toTopic. The lead, figures and fact texts are written here in Chinese, while the titles of the
 * facts are keys of texts shared between topics.
 */
import type { Topic } from '../../topic';
import { toTopic } from './neighbours';
import { toRead } from './rows';

/**
 * Most related cards take everything from the shared texts. Technology only swaps its emoji:
 * toTopic spreads the given values last, so ⚡ replaces 🏭 and the rest stays.
 */
export const strategy: Topic = {
  lead: '中国每五年写一份计划：先做什么，后做什么。现在的这一份，从2026年到2030年。想去中国学习、工作或者做生意，可以在里面看看以后的机会。',
  figures: [
    ['5年', '一份计划的时间'],
    // prnewswire.com, "Beijing Review: Wisdom without borders" (2026)
    ['1953', '第一份计划从这一年开始'],
    // ecns.cn/news/politics/2026-03-05/detail-ihfaizcc2501037.shtml
    ['109', '新计划里的大项目（2026年3月草案）'],
  ],
  rows: [
    toRead('新的五年，中国想做什么？', '科学家、毕业生、经理和一位老奶奶：四个人，四个数字。'),
    toRead('2035年的中国会是什么样？', '能源、铁路、月亮：已经写在纸上的目标。'),
    toRead('从月亮背面带回来的土', '以前，没有一个国家做到过。'),
    toRead('外国公司来中国，门开得多大？', '一张越来越短的单子，写着什么不能做。'),
    toRead('从上海开始的一张新地图', '2013年只有一个地方，现在有二十多个。'),
  ],
  facts: [
    {
      emoji: '📅',
      title: { key: 'discover.discoverShared.infoPlan' },
      text: '一份计划五年。现在是第十五份，所以新闻里叫它“十五五”。',
    },
    {
      emoji: '🔎',
      title: { key: 'discover.discoverShared.infoChannel' },
      text: '中国政府网（gov.cn）上有全文，也有英文网页。',
    },
    {
      emoji: '💡',
      title: { key: 'discover.discoverShared.infoTips' },
      text: '不用都看。先找到跟你的专业有关的那一页，记下五个新词。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      text: '计划和法律一样吗？——不一样。计划说想去哪儿，法律说路上不能做什么。',
    },
  ],
  related: [
    toTopic('cooperation'),
    toTopic('technology', { emoji: '⚡' }),
    toTopic('cities'),
    toTopic('universities'),
  ],
};
