/*
 * Checks how lesson records are cleaned when read and merged when written, using a fake store in
 * place of the device's. The tests write through writeLesson or plant raw JSON under progressKey,
 * then compare what the readers give back. The last one goes through joined, which merges the
 * stored text of a guest with that of an account. Each test makes its own data, so none depends on
 * another.
 */
import { expect, test } from 'vitest';
import { joined } from '@/cloud/owner';
import { fakeStore } from '@/lib/device/fake-store';
import type { Key } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import type { GuideScore } from './progress';
import { progressKey, readLesson, readSummaries, writeLesson } from './progress-store';

test('two tabs take nothing back from each other, nor from other lessons', () => {
  const store = fakeStore();
  writeLesson('lecon-2', { _steps: { texte: 1 } }, store);
  const first = { S1: { seen: { 你好: 5 }, best: 0.9, runs: 1 } };
  // This stands for a second tab that never saw the first one's word: its seen holds only 再见, and
  // its best is lower.
  const second = {
    S1: { seen: { 再见: 7 }, best: 0.4, runs: 1 },
    _exam: { best: 1, runs: 1, last: 1, passed: true, stars: 3 },
  };
  writeLesson('lecon-1', first, store);
  writeLesson('lecon-1', second, store);
  // The third write brings a worse exam. Its last of 0.5 is taken, but best, passed and the three
  // stars stay from the write before.
  const later = writeLesson(
    'lecon-1',
    { ...first, _exam: { best: 0.5, runs: 1, last: 0.5, stars: 0 } },
    store,
  );
  expect(later).toEqual({
    S1: { seen: { 你好: 5, 再见: 7 }, best: 0.9, runs: 1 },
    _exam: { best: 1, runs: 1, last: 0.5, passed: true, stars: 3 },
  });
  expect(readLesson('lecon-1', store)).toEqual(later);
  expect(readLesson('lecon-2', store)).toEqual({ _steps: { texte: 1 } });
});

test('what is heard last holds, and a best score of reading aloud is never taken back', () => {
  const store = fakeStore();
  const write = (score: GuideScore) =>
    writeLesson('lecon-1', { _guide: { texte: { at: 1, scores: { 'block:0': score } } } }, store)._guide!
      .texte!.scores['block:0'];
  // The first score has an error status and something heard; the next write has neither, and both
  // are gone from the result. The best of 85, the higher count of 2 tries and the history remain.
  write({ pct: 85, tries: 2, status: 'error', said: '你', history: [{ pct: 85, at: 1 }] });
  expect(write({ pct: 40, last: 40, tries: 1 })).toEqual({
    pct: 85,
    last: 40,
    tries: 2,
    history: [{ pct: 85, at: 1 }],
  });
});

test('whatever stands in the store, there is a sound record', () => {
  // In turn: a list for the whole store, a number for a lesson, wrong values inside a lesson, and
  // text that is no JSON. In the third, S1 and _exam vanish, but _guide is itself a record and
  // stays, emptied of its scope.
  for (const value of [
    '[1]',
    '{"lecon-1":3}',
    '{"lecon-1":{"S1":[1],"_exam":"x","_guide":{"texte":{"scores":5}}}}',
    '{',
  ])
    expect(readLesson('lecon-1', fakeStore({ [progressKey]: value }))).toEqual(
      value.includes('_guide') ? { _guide: {} } : {},
    );
  const store = fakeStore({
    [progressKey]: '{"a":{"_summary":{"pct":"x","passed":1}},"b":{"S1":{"seen":7}}}',
  });
  // A pct that is no number becomes 0, and passed must be exactly true, so 1 doesn't count. Lesson
  // b has no summary and is left out.
  expect(readSummaries(store)).toEqual({ a: { pct: 0, passed: false, stars: 0 } });
  expect(readLesson('b', store)).toEqual({ S1: { seen: {} } });
});

test('lessons done as a guest join those of the account, and the place further on holds', () => {
  const join = (key: Key, accounts: unknown, guests: unknown) =>
    JSON.parse(joined(key, JSON.stringify(accounts), JSON.stringify(guests)));
  const passed = { _exam: { best: 0.9, runs: 1, passed: true }, S1: { seen: { 你好: 5 } } };
  // The better exam of the account holds, the words seen are put together, and a lesson that only
  // the guest has is added.
  expect(
    join(
      progressKey,
      { a: passed },
      { a: { _exam: { best: 0.4, runs: 1 }, S1: { seen: { 我: 7 } } }, b: {} },
    ),
  ).toEqual({ a: { ...passed, S1: { seen: { 你好: 5, 我: 7 } } }, b: {} });
  expect(join(sharedKeys.lessonNow, { place: 7 }, { place: 2 })).toEqual({ place: 7 });
});
