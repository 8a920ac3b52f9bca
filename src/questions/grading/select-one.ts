import type { Grader } from './grader';

/** The key is that of the right option. */
const accepted = (key: unknown) => (typeof key === 'string' && key ? [key] : []);

export const selectOne: Grader = {
  accepted,
  grade: (answer, key) => accepted(key).includes(answer as string),
};
