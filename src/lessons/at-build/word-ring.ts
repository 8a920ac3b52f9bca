/** What stands around each word of a lesson on its map. */

import type { Word } from '@/syllabus/base';
import type { CharacterEntry } from '@/syllabus/base/characters';

type RingItem = { kind: 'word' | 'char'; t: string; py?: string; fr?: string; ref?: string };

export const signsOf = (text: string) => [...new Set(text.match(/[\u4e00-\u9fff]/g))];

/** A phone has room for so many words. */
const room = 5;

/**
 * The words of the lesson that share a character with a word, then those that it is mostly said with, and its characters.
 * `said` holds the words of each line of the lesson.
 */
export function ringOf(
  word: Word,
  lesson: Word[],
  said: ReadonlySet<string>[],
  characters: ReadonlyMap<string, CharacterEntry>,
): RingItem[] {
  const signs = signsOf(word.text);
  const together = ({ text }: Word) => said.filter((line) => line.has(word.text) && line.has(text)).length;
  const nearness = (other: Word) =>
    signs.some((sign) => other.text.includes(sign)) ? said.length + 1 : together(other);
  const near = lesson
    .filter((other) => other !== word && nearness(other))
    .sort((a, b) => nearness(b) - nearness(a))
    .slice(0, room);
  const shown = new Set([word, ...near].map(({ text }) => text));
  return [
    ...near.map(({ id, text, pinyin, fr }): RingItem => ({ kind: 'word', t: text, py: pinyin, fr, ref: id })),
    ...signs
      .filter((sign) => !shown.has(sign))
      .map((sign): RingItem => ({ kind: 'char', t: sign, fr: characters.get(sign)?.fr })),
  ];
}
