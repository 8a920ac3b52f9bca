/*
 * Passes on `packsOf` as `ofLevel` and `items` as `guessesAt`, calling neither.
 */
import { packsOf } from '@/practice/at-build/files';

export { items as guessesAt } from '@/practice/at-build/asked';

export const ofLevel = packsOf;
