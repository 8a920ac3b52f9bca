/*
 * Puts a game into the second section unless its card says otherwise, and tells whether a filter
 * lets it through.
 */
import type { LanguageGameRecord } from './listed';

export const skills = ['listen', 'oral', 'read', 'write'] as const;
export type Skill = (typeof skills)[number];
export type Filter = 'all' | Skill;

export const sectionOf = ({ card }: LanguageGameRecord) => card?.section ?? 2;

export const isShown = ({ card }: LanguageGameRecord, filter: Filter) =>
  filter === 'all' || !!card?.skills?.includes(filter);
