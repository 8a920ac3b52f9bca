/** A set of questions, each answered once. */
import type { SkillItem, Tab } from './item';

export const titles: Record<Tab, string> = { rc: '阅读理解', lp: '听力练习', fe: '改错' };
/**
 * Own keys only: with `in`, an inherited name such as `toString` would pass for a tab. A missing,
 * empty or unknown code gives `rc`.
 */
export const tabOf = (code: string | null): Tab =>
  code && Object.hasOwn(titles, code) ? (code as Tab) : 'rc';

export type SkillSet = {
  items: readonly SkillItem[];
  index: number;
  /** The key picked for each question so far. */
  picked: readonly (string | undefined)[];
  startedAt: number;
};

export const started = (items: readonly SkillItem[], startedAt: number): SkillSet => ({
  items,
  index: 0,
  picked: [],
  startedAt,
});

/**
 * An empty set is finished from the start, so whoever draws it has to look for that case first.
 */
export const isFinished = ({ index, items }: SkillSet): boolean => index >= items.length;

/** The first pick counts. */
export function withPick(set: SkillSet, key: string): SkillSet {
  if (set.picked[set.index] !== undefined) return set;
  // Copied, so the set that was passed in keeps its own picks.
  const picked = [...set.picked];
  picked[set.index] = key;
  return { ...set, picked };
}

export const isRight = ({ items, picked }: SkillSet, place: number): boolean =>
  picked[place] === items[place]!.correct;

export const percentOf = (part: number, whole: number): number =>
  whole ? Math.round((part / whole) * 100) : 0;

export function resultOf(set: SkillSet, now: number) {
  const count = set.items.length;
  const right = set.items.filter((_, place) => isRight(set, place)).length;
  // Rounded before it is split, so the seconds never show 60: 119,600 ms becomes 120 seconds, thus
  // 2 minutes and 0 seconds.
  const seconds = Math.round((now - set.startedAt) / 1000);
  return {
    right,
    count,
    accuracy: percentOf(right, count),
    minutes: Math.floor(seconds / 60),
    seconds: seconds % 60,
  };
}
