/*
 * Builds the words of one level, keyed by the level's rank.
 */
import { courseWords } from '@/lessons/at-build/course-words';
import { type Level, rank } from '@/syllabus/base/official';

export const ofLevel = (level: Level) => ({ [rank(level)]: courseWords(level) });
