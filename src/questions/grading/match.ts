import { isRecord } from '@/lib/storage';
import type { RawAnswer } from '../record';
import type { Grader } from './grader';

/** A record from left to right; every pair must be right. */
export const match: Grader = {
  accepted: (key) => (isRecord(key) && Object.keys(key).length ? [key as RawAnswer] : []),
  grade(answer, key) {
    if (!isRecord(answer) || !isRecord(key)) return false;
    const lefts = Object.keys(key);
    return (
      lefts.length > 0 &&
      lefts.length === Object.keys(answer).length &&
      lefts.every((left) => answer[left] === key[left])
    );
  },
};
