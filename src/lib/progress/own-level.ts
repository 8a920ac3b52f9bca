/**
 * The level that learners have chosen or that a test has found last, "1" to "7"; empty before that. What shows a learner's
 * level asks `./lesson-now`, which also knows their lessons.
 */
import type { LearnerKey } from '../device/keys';
import * as sharedKeys from '../device/shared-keys';
import { readRecord, readText, remove, type Store, writeJson, writeText } from '../device/storage';

/** The level of a check that wasn't passed, and the learner's own one. */
const failedKey = 'korva_failed_check' as LearnerKey<'later'>;

export function ownLevel(store: Store | undefined): string {
  const training = readText(store, sharedKeys.level).match(/^[1-7]/)?.[0] ?? '';
  const { level, own } = readRecord(store, failedKey);
  return level === training && typeof own === 'string' ? own : training;
}

export function setLevel(store: Store | undefined, level: string): boolean {
  remove(store, failedKey);
  return writeText(store, sharedKeys.level, level);
}

/** The level map tells a level by the first of its villages. */
export const villageOf = (level: number): number => [0, 0, 3, 5, 7, 8, 9, 10][level] ?? 0;

/** Training takes up a level that was checked in vain, but it isn't the learner's own. */
export function trainAfterFailing(store: Store | undefined, level: string): void {
  const own = ownLevel(store);
  if (setLevel(store, level)) writeJson(store, failedKey, { level, own });
}
