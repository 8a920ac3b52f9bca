import { baseWords } from './base';
import { type Level, officialWords } from './official';

/** The words of a level, once all of them are written: a level opens for practice as a whole. */
export function writtenWords(level: Level) {
  const words = baseWords().filter((word) => word.level === level);
  const official = officialWords.filter((word) => word.level === level);
  return words.length === official.length ? words : [];
}
