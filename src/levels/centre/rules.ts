/** What the level centre knows of the learner. */
import type { LevelHistoryRecord } from '@/learner/level-profile';
import type { lastFound } from '@/lib/progress/placement';

export type Source = 'placement' | 'target' | 'level-map' | 'manual';
export type Change = { at: number; level: number; how: Source; acc?: number };

const levelOf = (value: unknown): number | undefined => {
  const level = Number(value);
  return Number.isInteger(level) && level >= 1 && level <= 7 ? level : undefined;
};

const isSource = (source: unknown): source is Source =>
  ['placement', 'target', 'level-map', 'manual'].includes(String(source));

/** The changes of level as kept, the latest first. */
export const changesOf = (history: LevelHistoryRecord[]): Change[] =>
  history.flatMap(({ ts, hsk, source, acc }) => {
    const level = levelOf(hsk);
    return level
      ? { at: Number(ts), level, how: isSource(source) ? source : 'manual', acc: acc ?? undefined }
      : [];
  });

type Known = {
  /** The learner's level on this device. */
  stored: string;
  changes: Change[];
  /** The last test on this device. The check of one level leaves no other trace. */
  test: ReturnType<typeof lastFound>;
};

/** The level and how it was found, if anybody knows. */
export function levelNow({ stored, changes, test }: Known): { level?: number; found?: Change } {
  const tested: Change[] = test
    ? [
        {
          at: Date.parse(test.at),
          level: test.level,
          how: test.mode.startsWith('target') ? 'target' : 'placement',
          acc: test.acc,
        },
      ]
    : [];
  const level = levelOf(stored) ?? changes[0]?.level;
  const found = [...changes, ...tested].sort((a, b) => b.at - a.at).find((change) => change.level === level);
  return { level, found };
}

/** The clocks of a device and of its account may differ by so much. */
const skew = 10 * 60_000;

type Here = {
  /** What was taken note of before. */
  seen: number;
  /** The changes that this device made. */
  own: Change[];
  test: Known['test'];
};

/** Whether the account's latest change comes from another device, and nothing here has overtaken it. */
export const isNews = (latest: Change, { seen, own, test }: Here): boolean =>
  latest.at > seen &&
  !(test && Date.parse(test.at) > latest.at) &&
  !own.some(
    ({ at, level, how }) => level === latest.level && how === latest.how && Math.abs(at - latest.at) < skew,
  );
