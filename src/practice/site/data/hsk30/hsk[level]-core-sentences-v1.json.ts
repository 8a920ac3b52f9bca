/*
 * Passes `coreSentences` on as `ofLevel` without calling it here.
 */
import { coreSentences } from '@/practice/grammar/at-build/core-files';

export const ofLevel = coreSentences;
