/** Looks whether readers find every article. */
import type { Article } from '../content/article';
import { type Screen, titles } from '../content/articles/titles';
import { cities as cityPages } from '../content/cities';
import { news } from '../content/news';
import { cities } from '../content/topics/cities';
import { competitions } from '../content/topics/competitions';
import { cooperation } from '../content/topics/cooperation';
import { culture } from '../content/topics/culture';
import { strategy } from '../content/topics/strategy';
import { technology } from '../content/topics/technology';
import { universities } from '../content/topics/universities';
import { techData } from '../technology/data';

/** Where the articles of a screen are listed, and the list itself. */
const lists: Record<Screen, [file: string, list: unknown]> = {
  agriculture: ['site/discover/agriculture.page.tsx', titles.agriculture],
  cities: ['content/topics/cities.ts', cities],
  strategy: ['content/topics/strategy.ts', strategy],
  cooperation: ['content/topics/cooperation.ts', cooperation],
  culture: ['content/topics/culture.ts', culture],
  universities: ['content/topics/universities.ts', universities],
  technology: ['content/topics/technology.ts', technology],
  competitions: ['content/topics/competitions.ts', competitions],
  technologies: ['technology/data.ts', techData.getTechs()],
  news: ['content/news.ts', news],
  schools: ['content/cities.ts', cityPages],
};

/** The articles, if each stands in the list of its screen, by its title or by its address. */
export function listed(articles: Record<string, Article>): Record<string, Article> {
  const problems = Object.entries(lists).flatMap(([screen, [file, list]]) => {
    const text = JSON.stringify(list);
    return Object.keys(titles[screen as Screen])
      .filter((title) => !text.includes(title) && !text.includes(encodeURIComponent(title)))
      .map((title) => `src/discover/${file}: nothing leads to the article “${title}”; add a line for it`);
  });
  if (problems.length) throw Object.assign(new Error('articles that nobody finds'), { problems });
  return articles;
}
