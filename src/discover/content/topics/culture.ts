/*
 * Describes the topic of festivals, heritage and crafts. The rows are articles completed by
 * toRead, and the related cards are shared topic cards with a tag and line of their own, apart
 * from toCommunity, which is used as it stands.
 */
import type { Topic } from '../../topic';
import { toCommunity, toTopic } from './neighbours';
import { toRead } from './rows';

/**
 * Figures are plain strings, so a value can hold 约 or a unit, but nothing can be calculated from
 * them. The festival dates are fixed text for 2027 and 2028 and don't move with the calendar, so
 * they need new years added by hand.
 */
export const culture: Topic = {
  lead: '这里没有要背的年份。我们先过八个节日，再坐火车去看老房子，然后跟着骆驼走一段路。最后，用一把剪刀做一条鱼。',
  figures: [
    // china-coop.dpsgo.com (July 2025)
    ['约60', '世界遗产'],
    // thatsmags.com/gba/post/38424 (December 2024)
    ['44', '联合国教科文组织名单上的手艺和习惯（2024年）'],
    // elgaronline.com/view/9781785363085/12_overview.xhtml
    ['约4000年', '从夏朝到今天'],
  ],
  rows: [
    toRead('八个传统节日', '每个节日都有自己的味道。'),
    toRead('一次旅行，五个世界遗产', '坐火车从东往西，一站一站地看。'),
    toRead('一张纸上的中国历史', '画一条长长的线，你也写上几个字。'),
    toRead('丝绸之路，五千公里', '两千一百多年前，有一个人往西走。'),
    toRead('一把剪刀，一张红纸', '剪刀走了几步，一条鱼在对你笑。'),
  ],
  facts: [
    {
      emoji: '📅',
      title: '节日时间表',
      // topmarks.co.uk/ChineseNewYear, chinatravel.com/culture/dragon-boat-festival-date; 中秋节 computed by the new moons
      text: '2027年：春节2月6日，端午节6月9日，中秋节9月15日。2028年：1月26日，5月28日，10月3日。',
    },
    {
      emoji: '📖',
      title: '文化术语',
      text: '“遗产”是从前的人留给我们的东西。“非遗”是手艺、音乐和习惯，要一个人教一个人。',
    },
    {
      emoji: '✍️',
      title: '学习建议',
      text: '一个节日先记三个词：吃什么，做什么，说什么。中秋节就是月饼、看月亮、“中秋快乐”。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      // sst-thinkquest-chineseculture.blogspot.com/p/chinese-etiquette.html
      text: '去朋友家过节，带什么？——水果或者茶都很好。别送钟，“送钟”听起来像“送终”，会让人想到去世。',
    },
  ],
  related: [
    toTopic('cities', { tag: '区域发展', line: '去看看这些故事发生的地方' }),
    toTopic('universities', { tag: '留学深造', line: '在中国住一年，过一次春节' }),
    toCommunity,
    toTopic('scholarships', { tag: '留学资助', line: '学费和宿舍，谁来付？' }),
  ],
};
