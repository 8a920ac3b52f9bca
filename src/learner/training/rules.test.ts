import { expect, test } from 'vitest';
import { type Known, stepsFor } from './rules';

const beginner: Known = {
  level: '1',
  lesson: { begun: false, level: '1' } as Known['lesson'],
  due: 0,
  mistakes: 0,
};
const inLesson = { begun: true, level: '1' } as Known['lesson'];

test.each<[who: string, known: Partial<Known>, first: string]>([
  ['a beginner', {}, 'lesson listening'],
  ['a learner of the third day', { lesson: inLesson, due: 12, mistakes: 2 }, 'lesson due mistakes'],
  ['who came with HSK 3', { level: '3' }, 'words listening reading lesson'],
  ['who came with HSK 3 and has learned words since', { level: '3', due: 4 }, 'due listening'],
])('%s is offered what helps most', (_, known, first) => {
  expect(stepsFor({ ...beginner, ...known }).join(' ')).toMatch(new RegExp(`^${first}`));
});
