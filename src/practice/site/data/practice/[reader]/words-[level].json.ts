/*
 * Passes on `wordsOf` as `ofLevel` and `words` as `guessesAt`, calling neither.
 */
import { wordsOf } from '@/practice/at-build/words';

export { words as guessesAt } from '@/practice/at-build/asked';

export const ofLevel = wordsOf;
