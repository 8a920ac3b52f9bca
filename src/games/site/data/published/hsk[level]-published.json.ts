import { levelPackage } from '@/games/at-build/package';
import { packageName } from '@/games/packages/level-package';
import { characterFiles, grammarTextsOf, ownTextsOf } from '@/syllabus/at-build/base';
import type { Level } from '@/syllabus/at-build/official';
import { recordingFiles } from '@/syllabus/at-build/recordings';

export const reads = (level: Level) => [
  ...ownTextsOf(level),
  ...characterFiles,
  ...grammarTextsOf(level),
  ...recordingFiles,
];
export const ofLevel = (level: Level) => ({ [packageName(level)]: levelPackage(level) });
