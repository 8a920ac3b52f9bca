import { coreSentences } from '@/practice/grammar/at-build/core-files';
import { grammarFiles, textsOf } from '@/syllabus/at-build/base';
import type { Level } from '@/syllabus/at-build/official';

export const reads = (level: Level) => [...textsOf(level), ...grammarFiles];
export const ofLevel = coreSentences;
