import * as sharedKeys from '@/lib/device/shared-keys';
import { readText, type Store } from '@/lib/device/storage';
import { levelKeys } from '@/syllabus/levels';

export type GameLevel = '1' | '2' | '3' | '4' | '5' | '6' | '7-9';
export const gameLevels = levelKeys as GameLevel[];

export const isLevel = (value: unknown): value is GameLevel => gameLevels.includes(value as GameLevel);

/** The level of a preference or an address, which may hold anything. */
export const levelOf = (value: unknown): GameLevel => (isLevel(value) ? value : '1');

/** The learner's own level, once there is one. */
export function trainLevel(store: Store | undefined): GameLevel | undefined {
  const level = readText(store, sharedKeys.level).replace(/^7$/, '7-9');
  return isLevel(level) ? level : undefined;
}
