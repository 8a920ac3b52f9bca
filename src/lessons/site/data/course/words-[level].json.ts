import { teachingOrder } from '@/lessons/at-build/course';
import { courseWords } from '@/lessons/at-build/course-words';
import { officialFiles } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';

export const reads = [...officialFiles, teachingOrder];
export const ofLevel = (level: Level) => ({ [rank(level)]: courseWords(level) });
