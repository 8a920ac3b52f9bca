import { itemTexts } from '@/practice/at-build/files';
import { wordsOf } from '@/practice/at-build/words';

export const reads = itemTexts;
export const ofLevel = wordsOf;
