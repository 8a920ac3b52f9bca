/*
 * Plays whole rounds of touches through `touched`, handing each result to the next touch, and
 * checks what `pairs` makes of the final answer.
 */
import { expect, test } from 'vitest';
import type { RawAnswer } from '@/questions/record';
import type { Item } from '../item';
import { pairs, touched } from './pairs';

const correct = { A: '1', B: '2' };
const item = { options: [{ key: 'A' }, { key: 'B' }], words: ['茶', '水'], correct } as unknown as Item;

const touch = (...keys: string[]) =>
  keys.reduce<[RawAnswer, string?]>(([answer, held], key) => touched(correct, answer, held, key), [null]);

// In the second round B takes the place of A, as both are words. In the third, A with 2 is refused
// and leaves `!A` behind, so the round ends complete but not right.
test.each([
  ['both found', ['A', '1', '2', 'B'], true, []],
  ['another word taken up first', ['A', 'B', '2', '1', 'A'], true, []],
  ['one missed, then found', ['A', '2', 'A', '1', 'B', '2'], false, ['茶']],
])('%s', (_, keys, right, missed) => {
  const [answer] = touch(...keys);
  expect(pairs.isComplete(answer, item, new Map())).toBe(true);
  expect(pairs.judge(answer, item, new Map())).toBe(right);
  expect(pairs.missed!(answer, item)).toEqual(missed);
});
