import { itemTexts } from '@/practice/at-build/files';
import { quickScript } from '@/practice/at-build/quick';
import { type Level, rank } from '@/syllabus/at-build/official';

export const reads = itemTexts;
export const ofLevel = (level: Level) => ({ [rank(level)]: quickScript(level) });
