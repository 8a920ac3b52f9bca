import type { RawAnswer } from '../record';

export type Grader = {
  /** Pure. An empty answer is never right, and against an empty or unknown key nothing is. */
  grade(answer: RawAnswer, key: unknown): boolean;
  /** Every raw answer that is right, for types where they can be listed: what the server compares with. */
  accepted?(key: unknown): RawAnswer[];
};
