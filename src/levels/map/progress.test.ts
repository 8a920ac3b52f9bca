/*
 * Checks the stored progress through its public functions, each test with a fake store of its own.
 * Records are written in raw form, changed by keepVerdict, adopt or standAt, and read back with
 * readProgress, so writing and repairing are tested together. Times are passed in as small numbers
 * to make their order plain.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { adopt, keepVerdict, readProgress, scoreOf, standAt } from './progress';

const key = 'korv_level_progress';
/**
 * The right ones come first: verdicts(2, 1) gives sort:0 and sort:1 a 1, and sort:2 a 0.
 */
const verdicts = (right: number, wrong: number) =>
  Object.fromEntries(Array.from({ length: right + wrong }, (_, i) => [`sort:${i}`, i < right ? 1 : 0]));
const storeOf = (record: object) => fakeStore({ [key]: record });

// The rows stand on both sides of each limit. 58 + 1 = 59 answers are too few even if all are
// right; with 60, 48 right (80%) clear the village and 47 (78.3%) don't.
test.each([
  [59, 0, true, true],
  [59, 0, false, true],
  [58, 0, true, false],
  [47, 12, true, true],
  [47, 12, false, false],
])('%i right and %i wrong answers, then a right one (%s): cleared %s', (right, wrong, answer, cleared) => {
  const store = storeOf({ current: 2, villages: { 0: { items: verdicts(right, wrong) } } });
  // An id not among the stored ones, so the count grows by one.
  const kept = keepVerdict(store, 0, 'read:1', answer, 1000);
  expect([kept.isNew, readProgress(store).villages[0]!.cleared]).toEqual([
    cleared,
    cleared ? 1000 : undefined,
  ]);
  // The same question answered wrongly replaces its verdict; a village already cleared is never
  // new again.
  expect(keepVerdict(store, 0, 'read:1', false).isNew).toBe(false);
  expect(readProgress(store).current).toBe(2);
});

test('whoever is new to the map begins at the village of their level', () => {
  const startAt = (trainLevel: string, more = {}) => readProgress(fakeStore({ trainLevel, ...more })).current;
  expect(['', '1', '3', '7-9'].map((level) => startAt(level))).toEqual([0, 0, 5, 10]);
  // A place stored on the map counts before the level.
  expect(startAt('3', { [key]: { current: 1 } })).toBe(1);
});

test('reads a sound record whatever stands there', () => {
  // 99 is out of range, so the place falls back to the level's village; the string and the 'x' are
  // dropped, the sound verdict stays.
  const store = storeOf({
    current: 99,
    villages: { 1: 'done', 2: { items: { 'sort:1': 'x', 'sort:2': 1 } } },
  });
  const { current, villages } = readProgress(store);
  expect([current, villages.length, scoreOf(villages[1]!), villages[2]!.items]).toEqual([
    0,
    11,
    { done: 0, right: 0 },
    { 'sort:2': 1 },
  ]);
});

test('takes over what was reached on another device, and never goes back behind a cleared village', () => {
  const store = storeOf({ villages: { 3: { items: {}, cleared: 5 } } });
  // Latest first, as adopt expects. Reaching 2 from the map clears village 1 at time 20; a
  // placement clears nothing, so village 0 stays open.
  const changes = [
    { ts: 20, to: 2, source: 'level-map' },
    { ts: 10, to: 1, source: 'placement' },
  ];
  adopt(store, changes);
  const { current, villages } = readProgress(store);
  expect([current, ...villages.slice(0, 4).map(({ cleared }) => cleared)]).toEqual([
    2,
    undefined,
    20,
    undefined,
    5,
  ]);
  // Village 3 is cleared here already, so this newer change doesn't move the learner.
  adopt(store, [{ ts: 30, to: 3, source: 'placement' }, ...changes]);
  expect(readProgress(store).current).toBe(2);
});

test('a checked level moves the learner on the map, and outlasts what was found before', () => {
  const store = storeOf({ current: 7 });
  standAt(store, 2, 50);
  // Older than the check at 50, so it is ignored; the one at 60 counts. Village 4 belongs to level
  // 2 as well, so the last check leaves the learner there.
  adopt(store, [{ ts: 40, to: 7, source: 'placement' }]);
  expect(readProgress(store).current).toBe(3);
  adopt(store, [{ ts: 60, to: 4, source: 'level-map' }]);
  standAt(store, 2, 70);
  expect(readProgress(store).current).toBe(4);
});
