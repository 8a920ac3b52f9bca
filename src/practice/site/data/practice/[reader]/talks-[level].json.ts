import { ownTexts } from '@/practice/at-build/files';
import { forReaders } from '@/practice/at-build/readers';
import { talksOf } from '@/practice/at-build/talks';
import { officialFiles } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';

export const reads = [...officialFiles, ...ownTexts];
export const ofLevel = (level: Level) =>
  forReaders((reader) => ({ [rank(level)]: talksOf(rank(level), reader) }));
