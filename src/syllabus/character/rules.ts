/** How the official words use a character. */
import type { SyllabusRecord } from '../syllabus-record';
import type { Word } from '../words';

/** One place in the official lists of characters: to recognise, or to write. */
export type Entry = { list: 'read' | 'write'; lv: string; n: number };

export function findChar(
  glyph: string,
  { readChars = {}, writeChars = {} }: Partial<SyllabusRecord>,
): Entry[] {
  const entriesIn = (list: Entry['list'], levels: SyllabusRecord['readChars']) =>
    Object.entries(levels).flatMap(([lv, characters]) =>
      characters.filter(({ c }) => c === glyph).map(({ n }) => ({ list, lv, n })),
    );
  return [...entriesIn('read', readChars), ...entriesIn('write', writeChars)];
}

export type Position = 'Start' | 'Mid' | 'End';
export const positions: Position[] = ['Start', 'Mid', 'End'];

/** Where a character stands in a word, each time that it does. Alone it is in the middle. */
function positionsOf(glyph: string, text: string): Position[] {
  const last = text.length - 1;
  return [...text].flatMap((sign, i) => {
    if (sign !== glyph) return [];
    if (last && i === 0) return 'Start';
    return last && i === last ? 'End' : 'Mid';
  });
}

export type Tally = Record<Position, number>;

export function tallyOf(glyph: string, words: Word[]): Tally {
  const tally = { Start: 0, Mid: 0, End: 0 };
  for (const { text } of words) for (const position of positionsOf(glyph, text)) tally[position]++;
  return tally;
}

export function dominant({ Start, Mid, End }: Tally): Position {
  if (Mid > Start && Mid > End) return 'Mid';
  return End > Start && End >= Mid ? 'End' : 'Start';
}

/** The longer words by where the character stands; one that has it twice can be in two groups. */
export const byPosition = (glyph: string, words: Word[]) =>
  positions
    .map((position) => ({
      position,
      words: words.filter(({ text }) => text.length > 1 && positionsOf(glyph, text).includes(position)),
    }))
    .filter(({ words }) => words.length);

/** The first sign of each label names its class: 动 and 介 for 动、（介）. */
const classesOf = (pos: string) =>
  pos
    .split('、')
    .map((label) =>
      label
        .replace(/[（）()]/g, '')
        .trim()
        .charAt(0),
    )
    .filter(Boolean);

export type Group = { key: string; words: Word[] };

/** Words under each of their keys, in the order in which these are first met. */
function groupsBy(words: Word[], keysOf: (word: Word) => string[]): Group[] {
  const groups = new Map<string, Word[]>();
  for (const word of words)
    for (const key of keysOf(word)) groups.set(key, [...(groups.get(key) ?? []), word]);
  return [...groups].map(([key, words]) => ({ key, words }));
}

/** The classes with the most words. */
export const topClasses = (words: Word[], count: number) =>
  groupsBy(words, ({ pos }) => classesOf(pos))
    .sort((a, b) => b.words.length - a.words.length)
    .slice(0, count);

export const byLevel = (words: Word[]) =>
  groupsBy(words, ({ lv }) => [lv]).sort((a, b) => (a.key < b.key ? -1 : 1));

/** The shortest and earliest first. */
export const commonWords = (words: Word[]) =>
  [...words].sort((a, b) => a.text.length - b.text.length || a.lv.localeCompare(b.lv)).slice(0, 6);
