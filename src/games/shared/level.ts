import { type GameLevel, gameLevels } from '../level';

export const isLevel = (value: unknown): value is GameLevel => gameLevels.includes(value as GameLevel);

/** The level of a preference or an address, which may hold anything. */
export const levelOf = (value: unknown): GameLevel => (isLevel(value) ? value : '1');

/** As learners read it, behind "HSK". */
export const levelLabel = (level: string): string => level.replace('-', '–');
