import { lessonsOf, teachingOrder } from '@/lessons/at-build/course';
import { wordsOf } from '@/practice/at-build/words';
import { poolTextsOf } from '@/syllabus/base';
import type { Level } from '@/syllabus/base/official';

export { words as guessesAt } from '@/practice/at-build/asked';

export const reads = (level: Level) => [...poolTextsOf(level), teachingOrder, lessonsOf(level)];
export const ofLevel = wordsOf;
