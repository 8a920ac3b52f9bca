/** All answers to the drill of a level, ever. */
import type { LearnerKey } from '@/lib/device/keys';
import { readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';

/** Answers given, and right ones. */
export type UnitStatsRecord = { a: number; c: number };

const statsKey = (level: string) => `korv_${level}unit_stats` as LearnerKey<'sum'>;

export function unitStats(level: string, store: Store | undefined = safeStore()) {
  const key = statsKey(level);
  // Number(undefined) is NaN, which falls back to 0, so a missing count reads as 0.
  const read = (): UnitStatsRecord => {
    const { a, c } = readRecord(store, key);
    return { a: Number(a) || 0, c: Number(c) || 0 };
  };
  return {
    read,
    // Reads the stored counts again for each answer, as nothing is held between calls. After a
    // wrong answer { a: 4, c: 3 } becomes { a: 5, c: 3 }.
    add(right: boolean): void {
      const { a, c } = read();
      writeJson(store, key, { a: a + 1, c: c + (right ? 1 : 0) });
    },
  };
}
