/*
 * Gives a level's pictures for the readers that `forReaders` supplies, under the level's rank as
 * the only key.
 */
import { picturesOf } from '@/practice/at-build/pictures';
import { forReaders } from '@/practice/at-build/readers';
import { type Level, rank } from '@/syllabus/base/official';

export const ofLevel = (level: Level) =>
  forReaders((reader) => ({ [rank(level)]: picturesOf(rank(level), reader) }));
