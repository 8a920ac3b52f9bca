/*
 * Holds the farming topic as plain data: a lead, figures, facts and cards to other pages. Short
 * labels are looked up through text, while the lead and the longer fact texts stand here in
 * Chinese. The related cards are written out with texts of this topic, so a change under
 * discover.topics doesn't reach them.
 */
import type { Topic } from '../../topic';
import { texts } from '../../words';

const text = texts('discover.agri');

/**
 * Typed without rows, so this is not yet a whole Topic: whoever needs one has to add the rows.
 */
export const agriculture: Omit<Topic, 'rows'> = {
  lead: '种地，最重要的是水、土、种子和时间。中国的农民怎么省水，怎么照顾土，怎么在冬天种出西红柿？这里有十个办法，每个都能用简单的中文读懂。',
  figures: [
    [text('statWater'), text('statWaterT')],
    [text('statSmart'), text('statSmartT')],
    [text('statYield'), text('statYieldT')],
  ],
  facts: [
    {
      emoji: '🧭',
      title: text('info1'),
      text: '先看你那里缺什么：缺水，缺人，还是缺好种子？再从一小块地开始试。',
    },
    {
      emoji: '📊',
      title: text('info2'),
      text: '用“适配评估工具”，看看一项技术在非洲的四个地区能不能用。',
    },
    { emoji: '🤝', title: text('info3'), text: '需要机器或者老师？写下你的需求，发给KorvaNest。' },
    {
      emoji: '🔎',
      title: text('info4'),
      text: '数字来自公开的研究和新闻。它们能帮你了解情况，不是投资建议。',
    },
  ],
  related: [
    {
      href: 'tech-adaptation.html',
      emoji: '📊',
      tag: text('evalTool'),
      title: text('topic1'),
      line: text('topic1d'),
    },
    {
      href: 'technology.html',
      emoji: '🏭',
      tag: text('industry'),
      title: text('topic2'),
      line: text('topic2d'),
    },
    {
      href: 'cooperation.html',
      emoji: '🌍',
      tag: text('cooperation'),
      title: text('topic3'),
      line: text('topic3d'),
    },
    {
      href: 'community.html',
      emoji: '👋',
      tag: text('community'),
      title: text('topic4'),
      line: text('topic4d'),
    },
  ],
};
