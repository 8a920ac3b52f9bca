/*
 * Checks the rules behind the exam, the flash round and the quiz as plain functions, without a
 * page or a player. Most tests run a table of inputs through one rule and compare the whole list
 * of results, so the place in the list tells which case failed. Where a rule needs a question or
 * an index, a cast object carries only the fields that the case is about.
 */
import { expect, test } from 'vitest';
import type { LessonIndex } from '../lesson';
import type { QuizQuestion } from './contract';
import { clock, opened, starsFor, tallyOf } from './exam/rules';
import { games, gamesOpen, points, timeOf } from './flash/rules';
import { digitOf, inOrder, pool } from './quiz/rules';

test('stars follow the score, whatever the pass mark', () => {
  // The last pair lies below its mark and still earns two stars, while 0.79 earns none.
  const stars = [
    [0.95, 0.8],
    [0.85, 0.8],
    [0.8, 0.8],
    [0.79, 0.8],
    [0.87, 0.9],
  ].map(([score, pass]) => starsFor(score!, pass!));
  expect(stars).toEqual([3, 2, 1, 0, 2]);
});

test('the clock shows what is left, and never less than nothing', () => {
  // 60,499 ms must not show as 1:01: a part of a second is not rounded up. Time below zero stays
  // at 0:00.
  expect([900_000, 61_400, 60_499, 400, -5000].map((ms) => clock(ms).text)).toEqual([
    '15:00',
    '1:01',
    '1:00',
    '0:00',
    '0:00',
  ]);
});

test('an exam is told section by section, in the order of its questions', () => {
  // A question without a section is counted under `vocab`, which is why that row expects two
  // asked.
  const asked = (section?: string) => ({ section }) as QuizQuestion;
  expect(
    tallyOf([
      [asked('text'), true],
      [asked(), false],
      [asked('text'), false],
      [asked('vocab'), true],
    ]),
  ).toEqual([
    { section: 'text', right: 1, asked: 2 },
    { section: 'vocab', right: 1, asked: 2 },
  ]);
});

test('a passed exam opens the last lesson that asks for it, or leads to the next level', () => {
  const lesson = (id: string, requires?: string) => ({ id, lesson: 1, requires });
  // Both b and c require a, and the later one is expected. Nothing requires c, so the way leads to
  // d in the next level; after d there is nothing.
  const index = {
    levels: [
      { level: '1', label: '', lessons: [lesson('a'), lesson('b', 'a'), lesson('c', 'a')] },
      { level: '2', label: '', lessons: [lesson('d')] },
    ],
  } as LessonIndex;
  expect(['a', 'c', 'd'].map((id) => opened(index, id)?.id)).toEqual(['c', 'd', undefined]);
  expect(opened(undefined, 'a')).toBeUndefined();
});

test('a talk is in order when it reads as it was said', () => {
  // The first two lines are the same, so swapping them still reads right. An unfinished order is
  // wrong even if it is right so far.
  const seq = ['你好！', '你好！', '再见！'].map((zh) => ({ speaker: '王明', zh }));
  const orders = [
    [0, 1, 2],
    [1, 0, 2],
    [2, 0, 1],
    [0, 1],
  ];
  expect(orders.map((picked) => inOrder({ seq, picked } as QuizQuestion))).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(pool({ shuffled: [2, 0, 1], picked: [0] } as QuizQuestion)).toEqual([2, 1]);
});

test('digits answer on every keyboard', () => {
  // The key's position counts where the character is no digit, as on a French keyboard, where
  // Digit3 gives a quotation mark. 0 means no answer, for the zero key as well.
  const keys = [
    ['3', 'Digit3'],
    ['"', 'Digit3'],
    ['3', 'Numpad3'],
    ['0', 'Digit0'],
    ['e', 'KeyE'],
  ];
  expect(keys.map(([key, code]) => digitOf({ key: key!, code: code! }))).toEqual([3, 3, 3, 0, 0]);
});

// For the third row, 2000 of 2500 ms leaves a fifth of the time: 10 + 2 for speed + 5 for the
// streak = 17. Past the deadline the speed part stops at 0 and takes nothing away.
test.each([
  // time taken, time allowed, right answers in a row, points
  [500, 2500, 1, 18],
  [2000, 2500, 2, 12],
  [2000, 2500, 3, 17],
  [2600, 2500, 1, 10],
])('a flash answer after %i of %i ms, number %i in a row, scores %i', (taken, time, streak, score) => {
  expect(points(taken, time, streak)).toBe(score);
});

test('games open for the levels that the page names, with the words of the lesson', () => {
  const open = [
    [' 1 , 2 ', '2'],
    ['1', '2'],
    ['all', '9'],
    ['7-9', '8'],
    ['', '4'],
  ].map(([list, level]) => gamesOpen(list, level!));
  expect(open).toEqual([true, false, true, true, true]);
  const queries = games({ id: 'hsk7-1', level: '8' }, ['你', '我']).map(({ query }) => query);
  const common = 'level=7-9&words=%E4%BD%A0%2C%E6%88%91&from=hsk7-1';
  // The last game takes only a level, not the words of the lesson.
  expect(queries).toEqual([common, common, `${common}&mode=bolt`, common, 'types=picture_speak&level=7-9']);
  expect(['', '0', 'x', '1500'].map(timeOf)).toEqual([2500, 2500, 2500, 1500]);
});
