import type { Neighbour } from '../../topic';
import { texts } from '../../words';

const emojis = {
  strategy: '🏛️',
  cooperation: '🤝',
  technology: '🏭',
  cities: '🏙️',
  culture: '🏮',
  universities: '🎓',
  scholarships: '🏆',
  competitions: '🚀',
};
export type TopicName = keyof typeof emojis;

/** The card of a topic, with the shared texts where it has none of its own. */
export function toTopic(name: TopicName, own: Partial<Neighbour> = {}): Neighbour {
  const text = texts(`discover.topics.${name}`);
  return {
    href: `${name}.html`,
    emoji: emojis[name],
    tag: text('tag'),
    title: text('title'),
    line: text('desc'),
    ...own,
  };
}

/** The eight topics, in the order of their index. */
export const allTopics = (Object.keys(emojis) as TopicName[]).map((name) => toTopic(name));

export const toCommunity: Neighbour = {
  href: 'community.html',
  emoji: '👋',
  tag: '社区交流',
  title: '中外社区分享',
  line: '看看例子，也写写你自己',
};

export const toNews: Neighbour = {
  href: 'news.html',
  emoji: '📰',
  tag: '最新动态',
  title: '权威资讯速览',
  line: '八条新闻，用简单的中文写',
};
