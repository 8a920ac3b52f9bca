import { itemTexts, packsOf } from '@/practice/at-build/files';

export { items as guessesAt } from '@/practice/at-build/asked';

export const reads = itemTexts;
export const ofLevel = packsOf;
