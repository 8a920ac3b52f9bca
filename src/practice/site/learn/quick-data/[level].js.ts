/*
 * Gives a level's quick script under the level's rank, the name by which the page later asks for
 * it.
 */
import { quickScript } from '@/practice/at-build/quick';
import { type Level, rank } from '@/syllabus/base/official';

export { quickCards as guessesAt } from '@/practice/at-build/asked';

export const ofLevel = (level: Level) => ({ [rank(level)]: quickScript(level) });
