import { baseWords, type Word } from './base';
import { type Level, levels, officialWords } from './official';

const written = new Map<Level, Word[]>();

/** The words of a level, once all of them are written: a level opens for practice as a whole. */
export function writtenWords(level: Level): Word[] {
  if (!written.size)
    for (const one of levels) {
      const words = baseWords().filter((word) => word.level === one);
      const official = officialWords.filter((word) => word.level === one);
      written.set(one, words.length === official.length ? words : []);
    }
  return written.get(level)!;
}
