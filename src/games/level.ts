import { levelKeys } from '@/syllabus/levels';

export type GameLevel = '1' | '2' | '3' | '4' | '5' | '6' | '7-9';
export const gameLevels = levelKeys as GameLevel[];

/** The level that a text names, "7" being the band 7-9. */
export const gameLevelOf = (text: string | null | undefined): GameLevel | undefined =>
  gameLevels.find((level) => level === text || (level === '7-9' && text === '7'));
