/*
 * Checks how kept progress turns into unit states and a percentage, and that the table of lessons
 * agrees with the course. The first two tests feed `levelOnPath` from a fake store, once with a
 * level's counters and once with passed lessons; the last compares `LESSONS` with `readCourse` and
 * `UNITS`.
 */
import { expect, test } from 'vitest';
import { readCourse } from '@/lessons/at-build/course';
import { fakeStore } from '@/lib/device/fake-store';
import { levelOnPath } from './rules';
import { LESSONS, UNITS } from './units';

test.each([
  ['1', { completed: 2, current: 2 }, 'completed completed current todo todo', 40],
  ['1', { completed: 0, current: 0 }, 'todo todo todo todo todo', 0],
  ['2', { completed: 3, current: 1 }, 'completed completed completed todo', 75],
  ['2', { completed: 0, current: 0, done: [2] }, 'todo todo completed todo', 25],
  ['5', { completed: 6 }, 'completed completed completed', 200],
  ['7', 'broken', 'todo todo todo', 0],
  ['7', { completed: 'two', current: null }, 'todo todo todo', 0],
])('HSK %s with %j done', (level, kept, states, percent) => {
  const path = levelOnPath(level, fakeStore({ [`korvanest_progress_${level}`]: kept }));
  expect(path.units.map(({ state }) => state).join(' ')).toBe(states);
  expect(path.percent).toBe(percent);
});

test('the lessons of a unit finish it once all of them are passed', () => {
  const passed = (...lessons: string[]) => {
    const progress = Object.fromEntries(lessons.map((id) => [id, { _summary: { passed: true } }]));
    const { units, percent } = levelOnPath('1', fakeStore({ korva_lecon_progress_v1: progress }));
    return [percent, ...units.flatMap(({ state }, place) => (state === 'completed' ? place + 1 : []))];
  };
  // Unit 1 needs lessons 1, 2 and 4, so the first three finish nothing.
  expect(passed('lecon-1', 'lecon-2', 'lecon-3')).toEqual([0]);
  expect(passed('lecon-1', 'lecon-2', 'lecon-3', 'lecon-4', 'lecon-5', 'lecon-6')).toEqual([20, 1]);
});

// Sorted lists keep duplicates, so a lesson put in two units fails here.
test('each lesson belongs to one unit of its level', () => {
  const taught = readCourse(() => undefined).flatMap(({ id, level }) => (LESSONS[level] ? id : []));
  expect(Object.values(LESSONS).flat(2).sort()).toEqual(taught.sort());
  for (const [level, units] of Object.entries(LESSONS)) expect(units).toHaveLength(UNITS[level]!.length);
});
