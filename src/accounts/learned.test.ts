/*
 * Checks the three figures of `learned` against a fake store that holds both lesson progress and
 * exercise statistics.
 */
import { expect, test } from 'vitest';
import { studyStats } from '@/home/study-stats';
import { fakeStore } from '@/lib/device/fake-store';
import { learned } from './learned';

test('tells the words met in lessons and exercises of a level, the lessons passed and the days', () => {
  const store = fakeStore({
    korva_lecon_progress_v1: {
      'lecon-1': { _summary: { pct: 100, passed: true } },
      'hsk2-1': { _summary: { pct: 10 } },
      'hsk2-2': 'x',
    },
    korvaStats_v1: {
      '2026-11-01': { 1: { q: 2, ok: 1, words: { 'hsk-vocab-我': 1, 'hsk-vocab-点': 1 } } },
      '2026-11-03': { 2: { q: 1, ok: 1, words: { 'hsk-vocab-离': 1 } } },
    },
  });
  const stats = studyStats(store, new EventTarget() as Document);
  // 我 occurs in both sources and counts once, so 你好, 我 and 点 make 3. One lesson is marked as
  // passed, and the two dates make 2 days whatever the level.
  expect(learned('1', ['你好', '我'], stats, store)).toEqual({ words: 3, lessons: 1, days: 2 });
  expect(learned('2', ['回来'], stats, store)).toEqual({ words: 2, lessons: 1, days: 2 });
  expect(learned('5', [], undefined, fakeStore())).toEqual({ words: 0, lessons: 0, days: 0 });
});
