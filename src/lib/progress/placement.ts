/** The result of the last finished test, as the device keeps it. */

import type { Tallies } from '@/levels/placement/rules';
import type { LearnerKey } from '../device/keys';
import { readRecord, readText, type Store, safeStore, writeText } from '../device/storage';

/** What confirms a checked level, in percent. */
export const passMark = 70;

export const resultKey = 'korv_level_test_result' as LearnerKey<'later', 'follows'>;

export type PlacementResultRecord = {
  level: number;
  deep: false;
  right: number;
  total: number;
  acc: number;
  bySkill: Tallies;
  /** `adaptive`, `quick`, or `target4` for the check of one level. */
  mode: string;
  /** When it was finished. */
  at: string;
};

/** What is broken counts as no result. */
export function lastResult(
  store: Store | undefined = safeStore(),
): Pick<PlacementResultRecord, 'level' | 'at' | 'mode' | 'acc'> | undefined {
  const { level, at, mode, acc } = readRecord(store, resultKey);
  return Number.isInteger(level) && Number(level) >= 1 && Number(level) <= 7
    ? { level: Number(level), at: String(at ?? ''), mode: String(mode ?? ''), acc: Number(acc) || 0 }
    : undefined;
}

/** The last result that found a level. A check that wasn't passed finds none. */
export function lastFound(store?: Store): ReturnType<typeof lastResult> {
  const result = lastResult(store);
  return result?.mode.startsWith('target') && result.acc < passMark ? undefined : result;
}

const provenKey = 'korva_proven_level' as LearnerKey<'higher', 'follows'>;

/**
 * The level whose words a test has shown to be known, else 0: that at which one should start is the next one, as a rule. A check
 * that fails later takes nothing back.
 */
export function provenLevel(store?: Store): number {
  const kept = readText(store, provenKey);
  if (kept) return Number(kept) || 0;
  // Results from before tell no more than their share of right answers.
  const found = lastFound(store);
  return found ? found.level - Number(found.acc < 50) : 0;
}

export const keepProven = (store: Store | undefined, level: number): boolean =>
  writeText(store, provenKey, String(level));
