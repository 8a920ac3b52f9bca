import { plain } from '@/lib/text';

/** Whether a text has every word of a query, whatever the accents, the case and a final s. */
export function matches(text: string, query: string): boolean {
  const words = plain(query).match(/[\p{L}\p{N}]+/gu) ?? [];
  return words.every((word) => plain(text).includes(word.length > 3 ? word.replace(/s$/, '') : word));
}
