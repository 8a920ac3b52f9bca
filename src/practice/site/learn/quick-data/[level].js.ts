import { teachingOrder } from '@/lessons/at-build/course';
import { quickScript } from '@/practice/at-build/quick';
import { poolTextsOf } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';

export { quickCards as guessesAt } from '@/practice/at-build/asked';

export const reads = (level: Level) => [...poolTextsOf(level), teachingOrder];
export const ofLevel = (level: Level) => ({ [rank(level)]: quickScript(level) });
