/*
 * Gives a level's stories by reader under the level's rank; `storiesOf` takes the level itself as
 * well as the rank.
 */
import { forReaders } from '@/practice/at-build/readers';
import { storiesOf } from '@/practice/at-build/stories';
import { type Level, rank } from '@/syllabus/base/official';

export { stories as guessesAt } from '@/practice/at-build/asked';

export const ofLevel = (level: Level) =>
  forReaders((reader) => ({ [rank(level)]: storiesOf(level, rank(level), reader) }));
