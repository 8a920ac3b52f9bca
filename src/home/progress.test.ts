/*
 * Pins down the arithmetic of level progress and of the goals of the day. Both functions are pure,
 * so plain records go in and no storage or page is needed.
 */
import { expect, test } from 'vitest';
import { dailyPlan, levelProgress } from './progress';

/**
 * A kept word list as the record holds it: `words(2)` gives `word-0` and `word-1`, each with the
 * value 1.
 */
const words = (count: number, from = 0) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`word-${from + i}`, 1]));

// Level 1 is measured against 300 words, level 3 against 500. One word rounds to 0 %, so 3
// questions of 20 give 15; two words round to 1 % and already win over 40 questions. The same
// three words on two days count as six, hence 2 %.
test.each([
  ['nothing done', {}, '1', { started: false, percent: 0 }],
  [
    'too few words for one percent',
    { d1: { 1: { q: 3, words: words(1) } } },
    '1',
    { started: true, percent: 15 },
  ],
  ['a failed exam', { d1: { 1: { q: 40, ok: 0, words: {} } } }, '1', { started: true, percent: 1 }],
  ['words win over questions', { d1: { 1: { q: 40, words: words(2) } } }, '1', { started: true, percent: 1 }],
  ['half of the words', { d1: { 1: { q: 9, words: words(150) } } }, '1', { started: true, percent: 50 }],
  [
    'a word counts once a day',
    { d1: { 1: { words: words(3) } }, d2: { 1: { words: words(3) } } },
    '1',
    { started: true, percent: 2 },
  ],
  [
    'more words than the level has',
    { d1: { 1: { words: words(400) } } },
    '1',
    { started: true, percent: 100 },
  ],
  ['another level', { d1: { 1: { q: 9 }, 3: { words: words(50) } } }, '3', { started: true, percent: 10 }],
  ['a damaged day', { d1: null, d2: { 1: 'x' } }, '1', { started: false, percent: 0 }],
])('progress with %s', (_, record, level, expected) => {
  expect(levelProgress(record, level)).toEqual(expected);
});

test('goals of the day never show more than their measure', () => {
  const day = { questions: 13, correct: 10, words: 4, ms: 90_000, rate: 77 };
  expect(dailyPlan(day, 2).map(({ value, percent, done }) => [value, percent, done])).toEqual([
    ['13 / 20', 65, false],
    ['4 / 5', 80, false],
    ['2 / 10', 20, false],
  ]);
  // Value and percent stop at the measure, though 25 questions and 6 words went in.
  expect(dailyPlan({ ...day, questions: 25, words: 6 }, 10)).toEqual([
    { name: 'q', value: '20 / 20', percent: 100, done: true },
    { name: 'w', value: '5 / 5', percent: 100, done: true },
    { name: 'm', value: '10 / 10', percent: 100, done: true },
  ]);
});
