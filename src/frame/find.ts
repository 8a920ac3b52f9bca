import { plain } from '@/lib/text';

/** “Où sont mes fautes ?” looks for « fautes ». */
const small =
  /^(?:ou|est|sont|comment|combien|quels?|quelles?|je|j|on|le|la|les|l|un|une|des|du|de|d|mon|ma|mes|en|et|a|au|pour|where|is|are|how|do|does|what|i|the|an|my|to|in|for|of|and)$/;

/**
 * Whether a text has every word of a query, whatever the accents, the case and the ending. The 2 of “HSK 2” stands in none,
 * and small words count only where there are no others.
 */
export function matches(text: string, query: string): boolean {
  const all = plain(query).match(/\p{L}+/gu) ?? [];
  const large = all.filter((word) => !small.test(word));
  const words = large.length ? large : all;
  const stem = (word: string) =>
    word.length > 6 ? word.replace(/(s|ing)$/, '') : word.length > 3 ? word.replace(/s$/, '') : word;
  // The “ni” of “ni hao” stands within many words, and opens few.
  const has = (word: string) =>
    word.length > 3
      ? plain(text).includes(word)
      : new RegExp(`(^|\\P{Script=Latin})${word}`, 'u').test(plain(text));
  return words.every((word) => has(stem(word)));
}
