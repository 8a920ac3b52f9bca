/*
 * Describes the topic of industry and new technology. Its rows are articles whose icon, tag, date
 * and length come from toRead, with a count of reads added by hand. The related cards lead to
 * other topics with lines worded for this one.
 */
import type { Topic } from '../../topic';
import { toTopic } from './neighbours';
import { toRead } from './rows';

/**
 * The reads are fixed numbers that nothing here updates. A row given only reads keeps all that
 * toRead found, because the extra values are spread last and replace just what they name. Likewise
 * the card of cooperation changes its line but keeps the shared tag.
 */
export const technology: Topic = {
  lead: '太阳能、电动汽车、机器人：很多新东西，中国的工厂先做，中国人先用。想买、想卖、想合作的人，可以在这里看看，哪一种适合自己的国家。',
  figures: [
    ['1', '号产业引擎：新质生产力'],
    // hogan-lovells-lead.paperturn-view.com/wemo-2025-complet (2024): of solar panels, wind turbines and battery cells
    ['60%+', '全球新能源份额'],
    // hurun.au/blog/hurun-global-unicorn-index-2024
    ['300+', '独角兽企业'],
  ],
  rows: [
    toRead('新质生产力：从概念到产业化的中国路径', '这五个字看起来很难，意思却不难。', {
      reads: 3560,
    }),
    toRead('新能源汽车产业链国际合作进入新阶段', '在路口听一听：车很多，声音却不大。', {
      reads: 4020,
    }),
    toRead('人工智能与大模型：场景落地与开放平台', '一位爷爷问手机：今天晚上吃什么？', {
      reads: 3310,
    }),
    toRead('农业科技出海：种业、农机与节水灌溉合作', '种子出国了，机器也出国了，还有老师。', {
      reads: 2540,
    }),
    toRead('智能制造与高端装备：从工厂自动化到工业互联', '工厂里没有灯，机器却还在工作。', {
      reads: 2180,
    }),
  ],
  facts: [
    {
      emoji: '🎯',
      title: '重点领域',
      text: '和外国合作最多的有七个：农业、新能源、电动汽车、机器、手机和网络、医药、教育。',
    },
    {
      emoji: '🔍',
      title: '合作窗口',
      text: '可以去展会、工业园区和大学的研究所，也可以在 KorvaNest 写下你要找什么。',
    },
    {
      emoji: '📚',
      title: '获取渠道',
      text: '先看工业和信息化部的网站。行业协会的报告和展会的名单，很多都不用花钱。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      text: '怎么知道一种技术适合我的国家？——先看当地要不要它，有没有电、水和路，再去展会问做它的公司。',
    },
  ],
  related: [
    toTopic('strategy', { tag: '顶层设计', line: '产业政策的规划源头' }),
    toTopic('cooperation', { line: '产业合作的跨境网络' }),
    toTopic('universities', { tag: '人才培养', line: '理工科深造与联合培养' }),
    toTopic('competitions', { tag: '创业机遇', line: '科创大赛与技术成果转化' }),
  ],
};
