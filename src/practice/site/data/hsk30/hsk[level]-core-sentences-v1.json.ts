import { coreSentences } from '@/practice/grammar/at-build/core-files';
import { grammarTextsOf, ownTextsOf } from '@/syllabus/at-build/base';
import type { Level } from '@/syllabus/at-build/official';

export const reads = (level: Level) => [...ownTextsOf(level), ...grammarTextsOf(level)];
export const ofLevel = coreSentences;
