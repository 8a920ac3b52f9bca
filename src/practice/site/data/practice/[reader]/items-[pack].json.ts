import { itemTexts, packsOf } from '@/practice/at-build/files';

export const reads = itemTexts;
export const ofLevel = packsOf;
