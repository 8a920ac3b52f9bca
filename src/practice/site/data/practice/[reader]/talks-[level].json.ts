/*
 * Gives a level's talks by reader, under the level's rank as the only key.
 */
import { forReaders } from '@/practice/at-build/readers';
import { talksOf } from '@/practice/at-build/talks';
import { type Level, rank } from '@/syllabus/base/official';

export const ofLevel = (level: Level) =>
  forReaders((reader) => ({ [rank(level)]: talksOf(rank(level), reader) }));
