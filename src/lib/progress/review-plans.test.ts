/*
 * Checks that the kept count of due words is used again only while day and plans are the same.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '../device/fake-store';
import { plansKey, wordsDue } from './review-plans';

test('the words that are due are those of the day and of the plans by now', () => {
  const plan = (nextDue: string) => ({ state: 'reviewing', interval: 3, nextDue, graduated: false });
  const store = fakeStore();
  const keep = (items: object) => store.setItem(plansKey, JSON.stringify({ items }));
  const due = (day: number) => wordsDue(store, new Date(2027, 0, day));
  keep({
    'hsk-vocab-茶': plan('2027-01-01'),
    'hsk-vocab-水': plan('2027-01-02'),
    gram_1: plan('2027-01-01'),
  });
  // The second call finds its count kept; `gram_1` is due as well, but lacks the prefix of words.
  expect([due(1), due(1), due(2)]).toEqual([1, 1, 2]);
  keep({ 'hsk-vocab-茶': plan('2027-01-04') });
  expect(due(2)).toBe(0);
});
