import { coreSentences } from '@/practice/grammar/at-build/core-files';
import { grammarFiles } from '@/syllabus/at-build/base';

export const reads = grammarFiles;
export const ofLevel = coreSentences;
