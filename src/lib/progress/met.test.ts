/*
 * Small made-up word lists stand for the course, so metOf runs without fetching anything. The
 * tests cover which words stay ahead after various records, which ones a text needs, and when
 * metAt holds nothing back.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '../device/fake-store';
import { metAt, metOf } from './met';

/**
 * The lesson without an id has no progress to look up, so 海 can only be met through a review plan.
 */
const own = {
  lessons: [
    { id: 'hsk3-1', words: ['好久', '久'] },
    { id: 'hsk3-2', words: ['没（有） 没 没有', '点'] },
    { id: '', words: ['海'] },
  ],
  names: ['上海'],
};
const below = [{ lessons: [{ id: 'hsk2-1', words: ['点'] }], names: [] }];
const plan = (state: string) => ({ state, interval: 1, nextDue: '2027-01-01', graduated: false });

test.each<[after: string, kept: object, ahead: string]>([
  ['nothing', {}, '好久 久 没（有） 点 海'],
  ['a card', { korva_lecon_progress_v1: { 'hsk3-2': { S1: { seen: { '没（有）': 1 } } } } }, '好久 久 点 海'],
  [
    'the text of a lesson',
    { korva_lecon_progress_v1: { 'hsk3-1': { _steps: { texte: 1 } } } },
    '没（有） 点 海',
  ],
  [
    'a right answer and a wrong one',
    { korv_srs_v2: { items: { 'hsk-vocab-海': plan('reviewing'), 'hsk-vocab-久': plan('learning') } } },
    '好久 久 没（有） 点',
  ],
])('after %s, the words that are left are still to come', (_, kept, ahead) => {
  expect(metOf(own, below, fakeStore({ ...kept })).ahead.join(' ')).toBe(ahead);
});

test('a text needs its own words, in any form, and not what stands in them by chance', () => {
  const { newIn } = metOf(own, below, undefined);
  // 上海 is taken whole as a name, so 海 isn't reported; 点 is known from the level below.
  expect(newIn('好久没来上海了。', '几点？')).toEqual(['好久', '没（有）']);
  // A single sign that is no word itself stands for the word it occurs in: 好 for 好久, 有 for 没（有）.
  expect(newIn('很好。', '有。')).toEqual(['好久', '没（有）']);
});

// In these cases metAt returns before it asks for a word list. Level 5 does so because lessons
// exist for 1 to 3 only.
test.each<[who: string, level: string, kept: object]>([
  ['learns at a higher level', '1', { trainLevel: '2' }],
  ['was placed there by a test', '2', { korv_level_test_result: { level: 2, mode: 'adaptive', acc: 50 } }],
  [
    'has failed a higher check since',
    '2',
    { korva_proven_level: '2', korv_level_test_result: { level: 3, mode: 'target3', acc: 40 } },
  ],
  ['has passed its check', '1', { korv_level_test_result: { level: 1, mode: 'target1', acc: 80 } }],
  ['is beyond the lessons', '5', {}],
])('who %s can be asked everything', async (_, level, kept) => {
  expect((await metAt(level, fakeStore({ ...kept }))).ahead).toEqual([]);
});
