/*
 * Runs the pure series functions over four one-word items and compares the ids, score or record
 * that come out. Each step returns a new series, so the tests can share one start without
 * disturbing it. A JSON round trip plays the part of a series read back from storage.
 */
import { describe, expect, test } from 'vitest';
import type { Item } from '../item';
import { begin, isOver, judged, next, restored, score, withLength, without } from './series';

const items = ['a', 'b', 'c', 'd'].map((id) => ({ id, materials: [], words: [id] }) as unknown as Item);
const ids = ({ items }: { items: Item[] }) => items.map(({ id }) => id).join('');
const start = begin(items, '1', 'fr');
const right = { answer: 'A', right: true };

test('an answer counts once, and those without a verdict not at all', () => {
  // Place 0 already has its result, so the second verdict is dropped.
  const first = judged(judged(start, right), { answer: 'B', right: false });
  const second = judged(next(first, 1), { answer: 'text', right: null });
  expect(score(second)).toEqual({ right: 1, total: 1 });
});

test('when the time is up, the open question is the last one', () => {
  const answered = { ...judged(start, right), spent: 600 };
  // 600 of 600 spent cuts the items to one, and place 1 lies past it; with 601 allowed all four
  // stay.
  expect(isOver(next(answered, 600))).toBe(true);
  expect(ids(next(answered, 601))).toBe('abcd');
});

test('what can’t be asked here is left out, and another length keeps what is done', () => {
  expect(ids(without(start))).toBe('bcd');
  const second = next(judged(start, right), 1e9);
  expect(ids(withLength(second, 1, []))).toBe('ab');
  // Five are wanted, but after a, b and c only d is new among the spare ones.
  expect(ids(withLength(withLength(second, 3, []), 5, items))).toBe('abcd');
});

describe('a kept series', () => {
  const kept = JSON.parse(JSON.stringify(judged(start, right)));
  test('goes on where it was', () => expect(restored(kept)).toMatchObject({ at: 0, results: [right] }));
  test.each([
    ['is finished', { at: 4, results: [right, right, right, right] }],
    ['lost its answers', { at: 3 }],
    ['holds something else', { items: [{}, 'x'] }],
    ['is no series', { items: undefined }],
  ])('that %s begins anew', (_, damage) => expect(restored({ ...kept, ...damage })).toBeUndefined());
});
