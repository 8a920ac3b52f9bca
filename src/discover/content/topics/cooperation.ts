/*
 * Describes the topic of trade and agreements between countries. Each row is an article title with
 * a line of its own, and toRead fills in the icon, tag, date and length from that article.
 */
import type { Topic } from '../../topic';
import { toTopic } from './neighbours';
import { toRead } from './rows';

/**
 * A row's title is also the key of its article, so it can't be reworded here alone: toRead would
 * find no heading and throw while the module loads. In related, the tag and line are replaced to
 * suit this page, and technology gets another title as well; the address still follows from the
 * topic's name.
 */
export const cooperation: Topic = {
  lead: '火车、船、包裹、咖啡：中国和别的国家，每天都在交换东西。这里说的是谁和谁说好了什么。如果你也想做一点儿生意，也知道可以从哪儿开始。',
  figures: [
    // bastillepost.com/global/article/5565687 (2026)
    ['150+', '和中国签了“一带一路”文件的国家'],
    // newtimes.co.rw/article/33350 (2026)
    ['53', '东西进中国不用交关税的非洲国家'],
    // app.croneri.co.uk, "New agreement to create world’s largest trading bloc" (2020)
    ['15', '一起用RCEP协定的国家'],
  ],
  rows: [
    toRead('一年两万列火车', '车上没有乘客，它从中国一直开到欧洲。'),
    toRead('中国和非洲一起开会，说了什么？', '五十三个非洲国家的人，在北京开了三天会。'),
    toRead('十五个国家，一个大市场', '一件衬衫过了好几次国界，它会贵多少？'),
    toRead('你的包裹为什么这么快？', '你付钱的时候，它已经在你的国家了。'),
    toRead('肯尼亚的咖啡来中国', '从2026年5月开始，这条路便宜了。'),
  ],
  facts: [
    {
      emoji: '📜',
      title: '合作机制',
      text: '国家先签协定，公司再签合同。看了协定，就知道要交多少关税。',
    },
    {
      emoji: '🙋',
      title: '参与方式',
      // en.people.cn/n3/2024/0415/c90000-20157043.html, en.people.cn/n3/2025/1029/c90000-20383409.html
      text: '先去展会看看：广州的广交会，春天和秋天都有；上海的进博会，每年11月5日开始。',
    },
    {
      emoji: '🏦',
      title: '金融支持',
      text: '要用钱的时候，先问两家：你的银行，还有你们国家在中国的商会。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      text: '第一次买东西，要注意什么？——先买一点儿样品，用几天。满意了，再签合同。',
    },
  ],
  related: [
    toTopic('strategy', { tag: '顶层设计', line: '新的五年和2035年' }),
    toTopic('technology', { tag: '产业发展', title: '产业与科技体系', line: '六种技术，能不能带回家？' }),
    toTopic('cities', { tag: '区域发展', line: '六座城市，哪一座适合你？' }),
    toTopic('competitions', { tag: '创业机遇', line: '有想法，就来试试' }),
  ],
};
