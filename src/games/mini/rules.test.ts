/*
 * Checks the rules without a page: choices, records, points and clock, with a fake store and a
 * fixed time.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { settings } from './cards/settings';
import { best, clockText, keepBest, newRound, readPrefs, score, shownMs } from './rules';

// `match` is another name for `pairs`. `toString` must not pass for a mode just because objects
// inherit it. In the last row nothing in the address is valid, so the kept choices hold.
test.each([
  [{}, '', '1 memory 45 true'],
  [{ level: '7-9', mode: 'match', seconds: 30, sound: false }, '', '7-9 pairs 30 false'],
  [{ level: '8', mode: 'toString', seconds: 50 }, '', '1 memory 45 true'],
  [{ level: '3', mode: 'pairs', seconds: 60 }, '?level=2&mode=cards&time=30', '2 memory 30 true'],
  [{ level: '3', mode: 'pairs', seconds: 60 }, '?level=9&mode=bolt&time=90', '3 pairs 60 true'],
])('of the choices %j and the address "%s" a visit plays %s', (kept, address, played) => {
  const { level, mode, seconds, sound } = readPrefs(
    settings,
    fakeStore({ korv_cartes_prefs_v1: kept }),
    address,
  );
  expect(`${level} ${mode} ${seconds} ${sound}`).toBe(played);
});

test('each level and mode has a record of its own, which only a higher score beats', () => {
  const store = fakeStore({ korv_cartes_records_v1: 'nothing sound' });
  const prefs = readPrefs(settings, store);
  const pairs = { ...prefs, mode: 'pairs' };
  // 0 doesn't beat the missing record, which counts as 0, and an equal score doesn't beat 500.
  expect([0, 500, 500, 400, 600].map((points) => keepBest(settings, store, prefs, points))).toEqual([
    false,
    true,
    false,
    false,
    true,
  ]);
  expect([best(settings, store, prefs), best(settings, store, pairs)]).toEqual([600, 0]);
});

test('right answers in a row are worth more and more', () => {
  const round = newRound();
  expect([1, 2, 3].map(() => score(round, 100))).toEqual([100, 200, 300]);
  round.combo = 0;
  score(round, 50);
  // 600 from the first row, and 50 × 1 after the break.
  expect(round).toMatchObject({ score: 650, combo: 1, maxCombo: 3 });
});

test('the clock shows whole seconds, and stands before the first move, while hidden, and after the end', () => {
  const shown = (state: object) => clockText(shownMs({ ...newRound(), ...state }, 60, 10_000));
  // It is 10,000 now: 54,200 leaves 44.2 seconds, rounded up to 45. `freezeMs: 0` counts as set,
  // since only null means unset.
  expect([{}, { endAt: 54_200 }, { endAt: 9000 }, { banked: 3400 }, { freezeMs: 0 }].map(shown)).toEqual([
    '01:00',
    '00:45',
    '00:00',
    '00:04',
    '00:00',
  ]);
});
