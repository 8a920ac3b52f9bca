/*
 * Checks that `unitsOf` drops rows of the wrong shape instead of failing on them, and sorts the
 * sentences of those that remain.
 */
import { expect, test } from 'vitest';
import { unitsOf } from './rules';

test('units are read whatever else was kept, their sentences in order', () => {
  const unit = (hsk_level: string, ...order: number[]) => ({
    hsk_level,
    title: { fr: 'Se saluer' },
    lesson_sentence: order.map((sort_order) => ({ sort_order })),
  });
  const read = unitsOf([1, null, {}, unit('1', 2, 1)]);
  expect(read.map(({ lesson_sentence }) => lesson_sentence)).toEqual([
    [{ sort_order: 1 }, { sort_order: 2 }],
  ]);
});
