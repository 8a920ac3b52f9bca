import { coreSentences } from '@/practice/grammar/at-build/core-files';
import { grammarTextsOf, ownTextsOf } from '@/syllabus/base';
import type { Level } from '@/syllabus/base/official';

export const reads = (level: Level) => [...ownTextsOf(level), ...grammarTextsOf(level)];
export const ofLevel = coreSentences;
