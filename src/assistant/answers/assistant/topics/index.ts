/**
 * What the assistant knows of China, its language, life there and the app. Facts that change are left to official sources, or
 * carry their date; `{{…}}` is worked out when it is asked.
 */
import type { Language } from '@/lib/locale';
import { cityTopics } from '../cities';
import type { PageName } from '../pages';
import { app } from './app';
import { culture } from './culture';
import { language } from './language';
import { living } from './living';
import { places } from './places';
import { study } from './study';
import { trade } from './trade';
import { travel } from './travel';

export type Topic = Record<Language, string> & {
  /** The notions of a question that it answers, one question after another: “visa studies, visa when”. */
  asks: string;
  /** Has more. */
  page: PageName;
};
export type Topics = Record<string, Topic>;

export const topics: Topics = {
  ...language,
  ...study,
  ...living,
  ...travel,
  ...trade,
  ...culture,
  ...places,
  ...cityTopics,
  ...app,
};
