/** Small words that turn a sentence round: a light turned on for one turned off, a song by her for one to her. */
import { exchanges } from './exchanged';
import type { Language, Said } from './said';

const opposites: Record<Language, RegExp[]>[] = [
  {
    zh: [],
    fr: [],
    en: [/\b(?:turn|switch)[a-z]* (?:[a-z]+ )*on\b/, /\b(?:turn|switch)[a-z]* (?:[a-z]+ )*off\b/],
  },
  { zh: [], fr: [], en: [/\bby\b/, /\b(?:for|to)\b/] },
];

export const turnsRound = (answer: Said, model: Said): boolean =>
  opposites.some((pair) => exchanges(pair, answer, model));
