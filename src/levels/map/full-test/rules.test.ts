/*
 * Tests the rules of the full test: which questions are picked, when a village counts as passed,
 * and when a test that was left can be taken up again. Whole runs are made by feeding answers one
 * by one to `answered`.
 */
import { expect, test } from 'vitest';
import type { Entry } from '../bank';
import { typeKeys } from '../level-data';
import { answered, type FullTest, foundIn, justFinished, newTest, restored, resultOf } from './rules';

/**
 * Three questions of each type, one more than the test takes, so that picking has a choice.
 */
const villageOf = (v: number) =>
  typeKeys.flatMap((type) => [0, 1, 2].map((n) => ({ v, id: `${type}:${n}`, item: { type } }) as Entry));

/** Each village has 16 questions, of which so many are answered right. */
const after = (...rights: number[]): FullTest =>
  rights
    .flatMap((right) => Array.from({ length: 16 }, (_, i) => i < right))
    .reduce(answered, newTest([0, 1, 2].map(villageOf)));

// Three villages with eight types and two questions each make 48; a village without questions adds
// none, which leaves 16.
test('asks two questions of each type from every village', () => {
  const { items } = after();
  expect([items.length, new Set(items).size]).toEqual([48, 48]);
  expect(items.filter((name) => name.startsWith('1/sort'))).toHaveLength(2);
  expect(newTest([villageOf(0), []]).items).toHaveLength(16);
});

// The line lies between 12 and 13 right of 16. In [16, 12, 16] the second village fails, so both
// results point to 1 although the third went well.
test.each([
  [[12], 0, 0],
  [[13], undefined, 1],
  [[16, 12, 16], 1, 1],
  [[16, 16, 13], undefined, 3],
])('with %j right answers, found in %s, it goes on at %i', (rights, found, result) => {
  expect([foundIn(after(...rights)), resultOf(after(...rights))]).toEqual([found, result]);
});

test('goes on where it was left, unless its questions have changed', () => {
  // One answer into the second village, so no village has just been finished.
  const left = answered(after(16), true);
  expect([justFinished(left), justFinished(after(16))?.v]).toEqual([undefined, 0]);
  // Goes through JSON to show that a stored copy comes back equal.
  expect(restored(JSON.parse(JSON.stringify(left)), () => true)).toEqual(left);
  expect([restored(left, (name) => name !== left.items[0]), restored({ items: 3 }, () => true)]).toEqual([
    undefined,
    undefined,
  ]);
  // With all 48 questions answered there is nothing left to go on with.
  expect(restored(after(16, 16, 16), () => true)).toBeUndefined();
});
