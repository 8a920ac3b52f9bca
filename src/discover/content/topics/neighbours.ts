import type { Neighbour } from '../../topic';
import { texts, type Words } from '../../words';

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
export function toTopic(name: TopicName, own: { emoji?: string; tag?: Words; line?: Words } = {}): Neighbour {
  const text = texts(`discover.topics.${name}`);
  return {
    href: `${name}.html`,
    emoji: own.emoji ?? emojis[name],
    tag: own.tag ?? text('tag'),
    title: text('title'),
    line: own.line ?? text('desc'),
  };
}

/** The eight topics, in the order of their index. */
export const allTopics = (Object.keys(emojis) as TopicName[]).map((name) => toTopic(name));
