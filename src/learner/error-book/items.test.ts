/*
 * Checks how the two lists of mistakes on a device, and the rows of an account, merge into cards,
 * and how those cards are then filtered, counted and grouped. auto makes an entry as it was shown,
 * book makes a question that can be asked again, and device puts both into a new fakeStore and
 * reads them back through localItems. No entries pass from one test to another.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { localItems, rightPlace, withAccount } from './items';
import { groups, levelKeys, quoted, shownItems, tally } from './rules';

const auto = (q: string, more = {}) => ({
  c: 'exam',
  date: '自动',
  key: 'hsk1',
  q,
  mine: 'C',
  right: 'A',
  ...more,
});
const book = (qid: string, stem: string, more = {}) => ({
  qid,
  stem,
  options: ['a', 'b'],
  correct: 'B',
  ...more,
});
const device = (autos: object[], questions: object[] = []) =>
  localItems(fakeStore({ korv_err_auto: autos, korv_error_book_v2: questions }));

// A letter counts from A, so 'B' is 66 - 65 = 1. Numbers are places already, counted from 0, and
// other text is compared with the options: '茶' is the fourth, at 3.
test.each([
  ['B', 1],
  [2, 2],
  [' 2 ', 2],
  ['茶', 3],
  ['none of them', -1],
  [undefined, -1],
])('the right answer %s stands at place %i', (correct, place) => {
  expect(rightPlace(correct, ['水', '饭', '菜', '茶'])).toBe(place);
});

test('a mistake is one card, with its latest answer in its first place', () => {
  const items = device(
    [auto('one'), auto('two'), auto('one', { mine: 'D' })],
    [
      book('q2', 'two'),
      book('q3', 'three'),
      book('q4', 'three'),
      book('q3', 'three', { userAnswer: ['x', 'y'] }),
    ],
  );
  // The third entry replaces the first under the name 'one' but keeps its slot, so D leads. Both
  // cards called 'three' stay because q3 and q4 are different questions.
  expect(items.map(({ q, mine }) => [q, mine])).toEqual([
    ['one', 'D'],
    ['two', 'C'],
    ['three', 'x、y'],
    ['three', ''],
  ]);
  // The shown entry has no options or place of its own and takes them from q2, where 'B' gives 1.
  // Its date '自动' gives way to the question's, which is empty here.
  expect(items[1]).toMatchObject({ opts: ['a', 'b'], ans: 1, right: 'A', date: '' });
});

test('a question that was wrong in two languages is one card, under the level of its paper', () => {
  const items = device(
    [
      auto('Écoute', { key: 'hsk1_full', qid: 'q1' }),
      auto('Lecture'),
      auto('Listening', { key: 'hsk1_full', qid: 'q1' }),
    ],
    [book('q1', 'Listening', { level: 'hsk1', paper: 'hsk1_full', answer: 'A' })],
  );
  // Both entries share q1, so the later text wins in the first place. The level of the question,
  // hsk1, outranks the paper hsk1_full as key.
  expect(items.map(({ q, key, paper, answer }) => [q, key, paper, answer])).toEqual([
    ['Listening', 'hsk1', 'hsk1_full', 'A'],
    ['Lecture', 'hsk1', undefined, undefined],
  ]);
});

// T and F turn into A and B only for true-or-false tasks, and only as a letter standing alone:
// 'TF' and 'T恤' stay as they are.
test.each([
  ['判断对错 · 1', 'T', 'F', 'A', 'B'],
  ['true_false', 'T 对', 'F．错误', 'A 对', 'B．错误'],
  ['判断正误', 'TF', 'T恤', 'TF', 'T恤'],
  ['选择', 'T', 'F', 'T', 'F'],
])('letters of %s: %s and %s', (q, mine, right, shownMine, shownRight) => {
  expect(device([auto(q, { mine, right })])[0]).toMatchObject({ mine: shownMine, right: shownRight });
});

test('unreadable lists are empty ones', () => {
  const store = fakeStore({ korv_err_auto: { no: 'list' } });
  store.setItem('korv_error_book_v2', '{broken');
  expect(localItems(store)).toEqual([]);
});

test("the account's rows come first, and what only the device has stays", () => {
  const local = device(
    [auto('sent'), auto('waiting'), auto('in both'), auto('without a twin')],
    [book('q1', 'sent', { synced: true }), book('q2', 'waiting'), book('q3', 'in both')],
  );
  const row = {
    qid: 'q3',
    question_snapshot: {
      q: 'autre langue',
      cat: 'exam',
      level: 'hsk1',
      options: [{ key: 'A', label: '水' }],
    },
    mastered: true,
    last_seen_at: new Date(2026, 0, 5).toISOString(),
  };
  const items = withAccount([row, { ...row, mastered: false }, { question_snapshot: {} }], local);
  // The synced 'sent' is left out, and 'in both' yields to the row with its id q3 although the
  // texts differ. The second q3 row and the row without a qid are dropped.
  expect(items.map(({ q, _pg }) => [q, !!_pg])).toEqual([
    ['autre langue', true],
    ['waiting', false],
    ['without a twin', false],
  ]);
  // The date is built and read in local time, so it is 2026/1/5 in every time zone.
  expect(items[0]).toMatchObject({ opts: ['水'], key: 'hsk1', date: '2026/1/5', _mastered: true });
  expect(withAccount([], local)).toHaveLength(3);
});

test('filters, figures and groups agree', () => {
  const items = device([
    auto('1', { key: 'hsk2', c: 'reading' }),
    auto('2', { key: 'paper' }),
    auto('3', { key: '12' }),
    auto('4', { key: 'hsk1' }),
    auto('5', { key: '' }),
    auto('6', { key: '5' }),
    auto('7', { key: 'hsk2' }),
  ]);
  const marks = { 7: 1 };
  const keys = ['hsk1', 'hsk2', 'hsk3'];
  const all = shownItems(items, marks, { level: '', category: 'all' });
  expect(levelKeys(items, keys)).toEqual(['hsk1', 'hsk2', 'hsk3', 'paper', '12', '5']);
  // Item 7 is mastered and missing. Keys outside the given levels share the last group, and '5632'
  // shows that later entries come first.
  expect(groups(all, keys).map(({ key, items }) => [key, items.map(({ q }) => q).join('')])).toEqual([
    ['hsk1', '4'],
    ['hsk2', '1'],
    ['', '5632'],
  ]);
  // One of seven is 14.28 percent, given as 14.
  expect(tally(items, marks)).toEqual({ total: 7, mastered: 1, pending: 6, rate: 14 });
  expect(all).toHaveLength(6);
  const exam = device([], [book('a', '1', { asked: { items: [], section: 'listening' } }), book('b', '2')]);
  // Neither question names a type, so both have the category 'exam'; the section under asked is
  // what lets the first one through.
  expect(shownItems(exam, {}, { level: '', category: 'listening' }).map(({ q }) => q)).toEqual(['1']);
  expect(shownItems(items, marks, { level: 'hsk2', category: 'reading' }).map(({ q }) => q)).toEqual(['1']);
});

test('the first passage in corner brackets can be heard', () => {
  expect([quoted('「你好」和「再见」'), quoted('「」「再见」'), quoted('你好')]).toEqual([
    '你好',
    '再见',
    '',
  ]);
});

test('damaged entries leave the others readable', () => {
  const items = device(
    [auto('one', { key: { level: 1 }, opts: 'abc' }), 5 as never, auto('two', { q: 2, analysis: null })],
    [book('q3', 'three', { options: 7, materials: {}, asked: 'x', level: [] }), book('q4', 'four')],
  );
  // The number 5 is no entry and vanishes, while damaged fields are only emptied or turned into
  // text: the key object becomes '' and the question 2 becomes '2'.
  expect(items.map(({ q, key }) => [q, key])).toEqual([
    ['one', ''],
    ['2', 'hsk1'],
    ['three', ''],
    ['four', ''],
  ]);
});
