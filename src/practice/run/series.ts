/** A series of items that a learner goes through, and how far it has come. Plain functions over a plain record. */

import { isRecord } from '@/lib/device/storage';
import type { Locale } from '@/lib/locale';
import type { RawAnswer } from '@/questions/record';
import type { Item } from '../item';

export type Result = { answer: RawAnswer; right: boolean | null };

export type Series = {
  locale: Locale;
  level: string;
  items: Item[];
  /** The place of the item on screen. */
  at: number;
  /** What was answered, by place. The last one belongs to the item on screen once it is judged. */
  results: Result[];
  /** Time spent so far, in ms. */
  spent: number;
};

export const begin = (items: Item[], level: string, locale: Locale): Series => ({
  locale,
  level,
  items,
  at: 0,
  results: [],
  spent: 0,
});

/** The place of the first text from below the level of the series, which has none yet. Texts train no words by themselves. */
export const firstFromBelow = ({ items, level }: Series): number =>
  items.findIndex((item) => !item.words.length && item.level < Number(level));

export const current = ({ items, at }: Series): Item | undefined => items[at];
export const isJudged = ({ results, at }: Series): boolean => results.length > at;

/** Whether the text that the item on screen is about has come before, to be read or heard. */
export const isPassageKnown = ({ items, at }: Series): boolean =>
  !!items[at]?.passage && items.slice(0, at).some(({ sourceRef }) => sourceRef === items[at]!.sourceRef);

export const judged = (series: Series, result: Result): Series =>
  isJudged(series) ? series : { ...series, results: [...series.results, result] };

/** The next item. When the time is up there is none, and what was left is taken off. */
export function next(series: Series, longest: number): Series {
  const at = series.at + 1;
  return { ...series, at, items: series.spent >= longest ? series.items.slice(0, at) : series.items };
}

export const isOver = ({ at, items }: Series): boolean => at >= items.length;

/** Takes the item on screen off the series, for a device that can't ask it. */
export const without = (series: Series): Series => ({
  ...series,
  items: series.items.filter((_, place) => place !== series.at),
});

/** Another length: what is answered or on screen stays. */
export function withLength(series: Series, length: number, spare: Item[]): Series {
  const kept = series.items.slice(0, Math.max(series.at + 1, length));
  const known = new Set(kept.map(({ id }) => id));
  const more = spare.filter(({ id }) => !known.has(id)).slice(0, Math.max(0, length - kept.length));
  return { ...series, items: [...kept, ...more] };
}

/** Other items in the places that nobody has come to yet. */
export const withOthers = (series: Series, others: Item[]): Series =>
  withLength({ ...series, items: series.items.slice(0, series.at + 1) }, series.items.length, others);

/** Answers that count: all but those that only the learner could judge. */
export function score({ results }: Series): { right: number; total: number } {
  const counted = results.filter(({ right }) => right !== null);
  return { right: counted.filter(({ right }) => right).length, total: counted.length };
}

/** The words of a series in the order in which they came. */
export const wordsOf = ({ items, results }: Series): string[] => [
  ...new Set(results.flatMap((_, place) => items[place]?.words ?? [])),
];

/** A series as it was kept, if it can go on. */
export function restored(kept: unknown): Series | undefined {
  if (!isRecord(kept)) return undefined;
  const { items, results, at, spent, level, locale } = kept;
  const sound =
    Array.isArray(items) &&
    items.every((item) => isRecord(item) && item['id'] && Array.isArray(item['materials'])) &&
    Array.isArray(results) &&
    results.every(isRecord) &&
    Number.isInteger(at) &&
    typeof level === 'string' &&
    (results.length === at || results.length === Number(at) + 1);
  if (!sound || Number(at) >= items.length) return undefined;
  return { items, results, at: Number(at), spent: Number(spent) || 0, level, locale } as unknown as Series;
}
