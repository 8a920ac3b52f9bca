import type { Grader } from './grader';

/** The words of a sentence, put in order. Two equal words may change places. */
export const order: Grader = {
  grade: (answer, key) =>
    Array.isArray(answer) &&
    Array.isArray(key) &&
    key.join('') !== '' &&
    answer.join('\n') === key.join('\n'),
};
