import type { Article } from '../article';
import { type Heading, type Screen, titles } from './titles';

/** The hours of the pictures of China, behind what stands for an article. */
const lights = {
  dawn: '#bfeae2, #eafaf4 55%, #ffedcd',
  frost: '#a9cdf0, #dcebfa 55%, #fff3df',
  noon: '#7fd3e0, #c9f0ee 55%, #f6fbe9',
  blossom: '#c9c6fb, #f0e8fb 55%, #ffe9df',
  evening: '#f2a65a, #ffd08a 55%, #fff0cf',
};

/** An article as its writer leaves it; tag, picture and date come from the table of titles. */
type Written = Pick<Article, 'key' | 'paras' | 'rel'> & {
  light: keyof typeof lights;
  /** Where another picture tells more than the icon of the lists. */
  emoji?: string;
};

/** Somebody who is learning reads about a hundred characters a minute. */
const minutes = (paras: readonly string[]) => Math.max(1, Math.round(paras.join('').length / 100));

/** The articles of a screen, every one of its titles among them. */
export function written<S extends Screen>(
  screen: S,
  texts: Record<keyof (typeof titles)[S], Written>,
): Record<string, Article> {
  const headings: Record<string, Heading> = titles[screen];
  return Object.fromEntries(
    Object.entries<Written>(texts).map(([title, { light, emoji, key, paras, rel }]) => {
      const { icon, tag, date } = headings[title]!;
      return [
        title,
        {
          tag,
          source: `KorvaNest · ${date} · ${minutes(paras)}分钟`,
          emoji: emoji ?? icon,
          bg: `linear-gradient(${lights[light]})`,
          key,
          paras,
          rel,
        },
      ];
    }),
  );
}
