import { plain } from '@/lib/text';

/** Whether a text has every word of a query, whatever the accents, the case and the ending. The 2 of “HSK 2” stands in none. */
export function matches(text: string, query: string): boolean {
  const words = plain(query).match(/\p{L}+/gu) ?? [];
  const stem = (word: string) =>
    word.length > 6 ? word.replace(/(s|ing)$/, '') : word.length > 3 ? word.replace(/s$/, '') : word;
  // The “ni” of “ni hao” stands within many words, and opens few.
  const has = (word: string) =>
    word.length > 3
      ? plain(text).includes(word)
      : new RegExp(`(^|\\P{Script=Latin})${word}`, 'u').test(plain(text));
  return words.every((word) => has(stem(word)));
}
