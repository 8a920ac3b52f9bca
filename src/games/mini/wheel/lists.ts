/** What the official lists tell of the words of all levels, so that no answer is refused that is right as well. */
import { displayHanzi } from '../../shared/word';
import type { Library } from '../words';
import { lettersOf } from './puzzle';

export type Lists = {
  /** How every word is spelled. */
  spelled: readonly string[];
  isReading(pinyin: string, hanzi: string): boolean;
};

export function readLists({ syllabus }: Library): Lists {
  const words = Object.values(syllabus.vocab).flat();
  return {
    spelled: words.map(({ p }) => lettersOf(p ?? '')),
    isReading: (pinyin, hanzi) => words.some(({ w, p }) => p === pinyin && displayHanzi(w) === hanzi),
  };
}
