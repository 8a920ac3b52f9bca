/*
 * Reads the learner's level from the store and lets only known ones through: a stored 7 becomes
 * 7-9, anything else unknown gives undefined.
 */
import { sharedKeys } from '@/lib/shared-keys';
import { readText, type Store } from '@/lib/storage';
import { levelKeys } from '@/syllabus/levels';

export type GameLevel = '1' | '2' | '3' | '4' | '5' | '6' | '7-9';
export const gameLevels = levelKeys as GameLevel[];

/** The learner's own level, once there is one. */
export function trainLevel(store: Store | undefined): GameLevel | undefined {
  const level = readText(store, sharedKeys.level).replace(/^7$/, '7-9');
  return gameLevels.find((one) => one === level);
}
