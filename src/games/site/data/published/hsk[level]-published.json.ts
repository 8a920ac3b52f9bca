/*
 * Gives each level an object with one entry, the level's package under its package name.
 */
import { levelPackage } from '@/games/at-build/package';
import { packageName } from '@/games/packages/level-package';
import type { Level } from '@/syllabus/base/official';

export const ofLevel = (level: Level) => ({ [packageName(level)]: levelPackage(level) });
