/*
 * Follows a unit from opening to finishing over two separate fake stores: the tab holds which unit
 * is open, the other store holds what is done. A unit has to be opened before each finish, because
 * a successful one removes the tab's entry.
 */
import { expect, test, vi } from 'vitest';
import { fakeStore } from '../device/fake-store';
import { finishUnit, openUnit, pathProgress, unitHere } from './path';

/**
 * 4 / 5 is exactly 0.8, the lowest share that passes.
 */
const passed = { right: 4, total: 5 };

test('units count as done once, and without a gap from the first', () => {
  const [tab, store] = [fakeStore(), fakeStore()];
  const finish = (unit: number) => {
    openUnit({ level: '2', unit, page: 'story-practice' }, tab);
    return finishUnit(passed, { page: 'story-practice', tab, store });
  };
  expect([finish(0), finish(2), finish(2)]).toEqual([true, true, true]);
  // In [0, 2] the value at place 1 is 2, so the run without a gap has length 1.
  expect(store.read('korvanest_progress_2')).toEqual({ completed: 1, current: 1, done: [0, 2] });
  finish(1);
  expect(pathProgress('2', store)).toEqual({ completed: 3, current: 3, done: [0, 1, 2] });
  // The finish of unit 1 has emptied the tab, so no unit is left to count.
  expect(finishUnit(passed, { page: 'story-practice', tab, store })).toBe(false);
});

test('neither another page nor too many mistakes finish a unit, and a full device keeps it open', () => {
  const [tab, store] = [fakeStore(), fakeStore()];
  openUnit({ level: '7', unit: 0, page: 'story-practice' }, tab);
  expect(finishUnit(passed, { page: 'flash-practice', tab, store })).toBe(false);
  // 3 / 4 is 0.75, just too low; a total of 0 fails before the division.
  for (const answers of [
    { right: 3, total: 4 },
    { right: 0, total: 0 },
  ])
    expect(finishUnit(answers, { page: 'story-practice', tab, store })).toBe(false);
  // When the write fails, the tab's entry must stay, or the learner couldn't finish the unit
  // again.
  store.full = true;
  expect(finishUnit(passed, { page: 'story-practice', tab, store })).toBe(false);
  expect(unitHere('story-practice', tab)).toMatchObject({ level: '7', unit: 0 });
});

test('a unit that somebody else has opened in this tab is not the next learner’s', () => {
  const tab = fakeStore();
  const isOpenFor = (learner: string) => {
    vi.stubGlobal('window', { KorvaRecords: { learner } });
    return !!unitHere('story-practice', tab);
  };
  isOpenFor('1');
  openUnit({ level: '5', unit: 3 }, tab);
  // An empty learner is read as undefined, which differs from the '1' kept with the unit.
  expect([isOpenFor('1'), isOpenFor('2'), isOpenFor('')]).toEqual([true, false, false]);
  vi.unstubAllGlobals();
});

test.each([null, 'broken', { level: '9', unit: 0 }, { level: '1', unit: -1 }])('%j is no unit', (kept) => {
  expect(unitHere('training', fakeStore({ korv_path_unit: kept }))).toBeUndefined();
});
