import { lessonsOf, teachingOrder } from '@/lessons/at-build/course';
import { wordsOf } from '@/practice/at-build/words';
import { poolTextsOf } from '@/syllabus/at-build/base';
import type { Level } from '@/syllabus/at-build/official';

export { words as guessesAt } from '@/practice/at-build/asked';

export const reads = (level: Level) => [...poolTextsOf(level), teachingOrder, lessonsOf(level)];
export const ofLevel = wordsOf;
