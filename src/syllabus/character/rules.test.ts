/*
 * Checks how words are counted by the place of a character and by class. Words are built by
 * `allWords` from a small syllabus, so they have the form that the rules meet on the page.
 */
import { expect, test } from 'vitest';
import { allWords } from '../words';
import { byPosition, dominant, tallyOf, topClasses } from './rules';

const wordsOf = (...list: string[]) =>
  allWords({ vocab: { '1': list.map((w, n) => ({ n, w, p: '', pos: '' })) } });

// A lone 看 counts as Mid but is in no group. In the last row 看1 counts as such a lone 看, so Mid is
// 2 while 不看电视 alone makes the group.
test.each([
  [['看'], { Start: 0, Mid: 1, End: 0 }, ''],
  [['看看'], { Start: 1, Mid: 0, End: 1 }, 'Start End'],
  [['看1', '看见', '不看电视'], { Start: 1, Mid: 2, End: 0 }, 'Start Mid'],
])('看 stands in %j at %j', (list, tally, groups) => {
  const words = wordsOf(...list);
  expect(tallyOf('看', words)).toEqual(tally);
  expect(
    byPosition('看', words)
      .map(({ position }) => position)
      .join(' '),
  ).toBe(groups);
});

// On a tie Start goes before End, and End before Mid; with no words at all it is Start.
test.each([
  [3, 1, 3, 'Start'],
  [1, 2, 2, 'End'],
  [0, 1, 0, 'Mid'],
  [0, 0, 0, 'Start'],
])('with %i, %i and %i words the common position is %s', (Start, Mid, End, position) => {
  expect(dominant({ Start, Mid, End })).toBe(position);
});

// 动 and 介 have two words each and keep the order in which they are met; 名, with one, is cut off.
test('a word counts under each of its classes, also under those in brackets', () => {
  const pos = ['动、（介）', '名、动', '介'];
  const words = allWords({ vocab: { '1': pos.map((pos, n) => ({ n, w: '对', p: '', pos })) } });
  expect(topClasses(words, 2).map(({ key, words }) => [key, words.length])).toEqual([
    ['动', 2],
    ['介', 2],
  ]);
});
