import type { Grader } from './grader';

/** Every right option and no other, in any order. */
export const selectSeveral: Grader = {
  grade(answer, key) {
    if (!Array.isArray(answer) || !Array.isArray(key)) return false;
    const right = key.filter(Boolean);
    const given = new Set(answer);
    return right.length > 0 && given.size === right.length && right.every((one) => given.has(one));
  },
};
