import type { Article } from './article';
import { agriculture } from './articles/agriculture';
import { cities } from './articles/cities';
import { competitions } from './articles/competitions';
import { cooperation } from './articles/cooperation';
import { culture } from './articles/culture';
import { news } from './articles/news';
import { schools } from './articles/schools';
import { strategy } from './articles/strategy';
import { technologies } from './articles/technologies';
import { technology } from './articles/technology';
import { universities } from './articles/universities';

/** What the article screen can show, by exact title. */
export const articles: Record<string, Article> = {
  ...agriculture,
  ...cities,
  ...strategy,
  ...cooperation,
  ...culture,
  ...universities,
  ...technology,
  ...technologies,
  ...competitions,
  ...news,
  ...schools,
};
