/*
 * Checks how long a series left in the middle can be taken up: a story still on the next day, a
 * vocabulary series on its own day alone.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { keptSeries } from './kept';
import { begin } from './series';

test.each([
  ['story-practice', 1, 1],
  ['vocab-center', 1, 0],
  ['vocab-center', 0, 1],
])('%s left in the middle %i days ago goes on: %i', (page, days, goesOn) => {
  const store = fakeStore();
  const on = (day: number) =>
    keptSeries(page, new URLSearchParams(), store, () => +new Date(2027, 0, day, 12));
  // Kept at noon some days before the 5th, then read at noon on the 5th.
  on(5 - days).keep(begin([{ id: 'one', materials: [] } as never], '1', 'fr'));
  expect(on(5).read() ? 1 : 0).toBe(goesOn);
});
