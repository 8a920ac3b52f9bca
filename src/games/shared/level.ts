import { levelKeys } from '@/syllabus/levels';

export const isLevel = (value: unknown): value is string => levelKeys.includes(value as string);

/** The level of a preference or an address, which may hold anything. */
export const levelOf = (value: unknown): string => (isLevel(value) ? value : '1');

/** As learners read it, behind "HSK". */
export const levelLabel = (level: string): string => level.replace('-', '–');
