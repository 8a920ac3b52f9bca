/** The cards below an article. Their addresses are those seen from the Discover folder. */

import { entry } from '../../title';
import type { Related } from '../article';
import { type ArticleTitle, headings } from './titles';

export const articleHref = (title: ArticleTitle) => entry('article-detail', title);

export function toArticle(title: ArticleTitle): Related {
  const { icon, tag } = headings[title]!;
  return { href: articleHref(title), icon, tag, t: title };
}

const to =
  (page: string, icon: string, tag: string) =>
  (title: string): Related => ({ href: entry(page, title), icon, tag, t: title });

export const toCity = to('city-detail', '🏙️', '城市');
export const toScholarship = to('scholarship-detail', '🎓', '奖学金');
export const toCompetition = to('competition-detail', '🚀', '竞赛活动');

/** Whether a technology would work in another country, by its id. */
export const toAssessment = (tech: string): Related => ({
  href: `tech-adaptation.html?tech=${tech}`,
  icon: '🌍',
  tag: '评估工具',
  t: '技术适配评估',
});
