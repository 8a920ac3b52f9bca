import { ownTexts } from '@/practice/at-build/files';
import { picturesOf } from '@/practice/at-build/pictures';
import { forReaders } from '@/practice/at-build/readers';
import { officialFiles } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';

export const reads = [...officialFiles, ...ownTexts];
export const ofLevel = (level: Level) =>
  forReaders((reader) => ({ [rank(level)]: picturesOf(rank(level), reader) }));
