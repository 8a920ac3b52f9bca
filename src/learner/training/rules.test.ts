/*
 * Checks which steps a learner is offered, and in what order, from a beginner to someone beyond
 * the course. Each row gives a level and what differs from a learner who reads French and has
 * nothing due.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { lessonNow } from '@/lib/progress/lesson-now';
import { type Known, stepsFor } from './rules';

test.each<[who: string, trainLevel: string, known: Partial<Known>, steps: string]>([
  ['a beginner', '1', {}, 'lesson listening reading papers'],
  ['a beginner without French', '1', { readsFrench: false }, 'lesson words listening reading papers'],
  [
    'a learner of the third day',
    '1',
    { due: 12, mistakes: 2 },
    'lesson due mistakes listening reading papers',
  ],
  ['who came with HSK 2', '2', {}, 'lesson listening reading check'],
  ['who is beyond the course', '5', { due: 4 }, 'due drills map check listening reading'],
])('%s is offered what helps most', (_, trainLevel, known, steps) => {
  // The lesson comes from the real lessonNow, with the level as all that is stored.
  const lesson = lessonNow(fakeStore({ trainLevel }));
  expect(stepsFor({ lesson, readsFrench: true, due: 0, mistakes: 0, ...known }).join(' ')).toBe(steps);
});
