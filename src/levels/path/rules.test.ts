import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/fake-store';
import { levelOnPath } from './rules';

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

test('a lesson that was passed finishes the unit on its subject', () => {
  const store = fakeStore({
    korva_lecon_progress_v1: {
      'lecon-1': { _summary: { passed: true } },
      'lecon-3': { _summary: { pct: 90 } },
    },
  });
  expect(levelOnPath('1', store).units.map(({ state }) => state)).toEqual([
    'completed',
    'current',
    'todo',
    'todo',
    'todo',
  ]);
});
