import { levelPackage } from '@/games/at-build/package';
import { packageName } from '@/games/packages/level-package';
import { recordingFiles } from '@/syllabus/at-build/recordings';
import { characterFiles, grammarTextsOf, textsOf } from '@/syllabus/base';
import type { Level } from '@/syllabus/base/official';

export const reads = (level: Level) => [
  ...textsOf(level),
  ...characterFiles,
  ...grammarTextsOf(level),
  ...recordingFiles,
];
export const ofLevel = (level: Level) => ({ [packageName(level)]: levelPackage(level) });
