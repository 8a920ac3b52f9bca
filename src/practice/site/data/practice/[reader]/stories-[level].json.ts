import { lessonsOf } from '@/lessons/at-build/course';
import { ownTexts } from '@/practice/at-build/files';
import { forReaders } from '@/practice/at-build/readers';
import { storiesOf } from '@/practice/at-build/stories';
import { officialFiles } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';

export { stories as guessesAt } from '@/practice/at-build/asked';

export const reads = (level: Level) => [...officialFiles, ...ownTexts, lessonsOf(level)];
export const ofLevel = (level: Level) =>
  forReaders((reader) => ({ [rank(level)]: storiesOf(level, rank(level), reader) }));
