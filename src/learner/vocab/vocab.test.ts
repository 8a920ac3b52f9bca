/*
 * Follows words through spaced repetition with a fake store and a calendar that the tests move by
 * hand. One test walks a single word from its first mistake until it is mastered; the others cover
 * lists and statistics, the extra record for the reminder, and storage that is damaged, full or
 * absent.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { settings } from '@/lib/settings';
import { vocab } from './vocab';

const tea = 'hsk-vocab-茶';
/** A learner on a device, day by day. */
function learner(start = {}) {
  const store = fakeStore(start);
  let day = 1;
  // The clock reads the day at each call, so goOn also moves a vocab that already exists. Days
  // past 31 run into the next months: day 38 is 7 February.
  return { store, srs: vocab(store, () => new Date(2026, 0, day, 20)), goOn: (to: number) => (day = to) };
}

test('a word comes back later and later, until it stays', () => {
  const { srs, goOn } = learner();
  // The day of January, the answer, and what follows from it.
  const answers = [
    [1, false, 'learning', '2026-01-01'],
    [1, true, 'reviewing', '2026-01-02'],
    [1, true, 'reviewing', '2026-01-02'], // One evening proves little.
    [2, true, 'reviewing', '2026-01-05'],
    [6, true, 'reviewing', '2026-01-14'],
    [6, false, 'learning', '2026-01-06'],
    [6, true, 'reviewing', '2026-01-07'],
    [7, true, 'reviewing', '2026-01-10'],
    [10, true, 'reviewing', '2026-01-18'],
    [18, true, 'reviewing', '2026-02-07'],
    [38, true, 'mastered', '2026-03-29'],
  ] as const;
  // Right answers on later days lead to gaps of 1, 3, 8, 20 and 50 days, counted from the day of
  // the answer: the word due on the 5th but answered on the 6th comes back on the 14th. A mistake
  // starts the row again at 1.
  for (const [day, isRight, state, nextDue] of answers) {
    goOn(day);
    expect(srs.review(tea, isRight), `on day ${day}`).toMatchObject({ state, nextDue });
    // A missed word is due again the same day, a known one is not.
    expect(srs.getDueQueue()).toEqual(isRight ? [] : [tea]);
  }
  // Day 200 is 19 July, long after the last due date, and the mastered word still doesn't return.
  goOn(200);
  expect(srs.getEntry(tea)).toMatchObject({ graduated: true });
  expect(srs.getDueQueue()).toEqual([]);
});

test('keys are asked for alone or in lists, and can be given a state', () => {
  const { srs, goOn } = learner();
  srs.setStatus('a', 'reviewing');
  srs.setStatus('b', 'learning');
  srs.setStatus('c', 'mastered');
  srs.setStatus('d', 'learning');
  // Going back to "new" removes the plan, so there is no entry below.
  srs.setStatus('d', 'new');
  expect(['a', 'b', 'c', 'd'].map(srs.getStatus)).toEqual(['reviewing', 'learning', 'mastered', 'new']);
  expect(srs.getEntry('d')).toBeNull();
  goOn(2);
  // Sorted by due date and not by when they were added, as "a" came first.
  expect(srs.getDueQueue()).toEqual(['b', 'a']);
  expect(srs.getDueQueue(['a', 'c', 'd'])).toEqual(['a']);
  // An empty list asks about no word, whereas leaving the list out asks about all.
  expect(srs.getDueQueue([])).toEqual([]);
  const none = { new: 0, learning: 0, reviewing: 0, mastered: 0, total: 0, due: 0 };
  expect(srs.getStats()).toEqual({ ...none, learning: 1, reviewing: 1, mastered: 1, total: 3, due: 2 });
  // A key without a plan counts as new when it is listed.
  expect(srs.getStats(['a', 'd'])).toEqual({ ...none, new: 1, reviewing: 1, total: 2, due: 1 });
  expect(srs.getStats([])).toEqual(none);
});

test('the reminder learns of the words of HSK 1, also of those from before the login', () => {
  const { srs, store } = learner();
  // One word of HSK 1, one word beyond it and a grammar point; the reminder may get the first
  // alone.
  for (const key of [tea, 'hsk-vocab-经济', 'gram_hsk1_量词']) srs.review(key, false);
  store.setItem(`credentials_${settings.envId}`, '{"sub":"a-guest","refresh_token":"x"}');
  // Nothing is reviewed after the login, so it is the new vocab itself that has to write the
  // reminder.
  vocab(store);
  expect(store.read('korv_srs_v2:hsk1:a-guest')).toEqual({ items: { [tea]: srs.getEntry(tea) } });
});

// Broken JSON, a number, a list in place of the record, and entries that are null, in an unknown
// state or incomplete: none of them may count as a word.
test.each(['{', '7', '{"items":[]}', '{"items":{"a":null,"b":{"state":"known"},"c":{"state":"learning"}}}'])(
  'whatever is stored, learning goes on: %s',
  (text) => {
    const { srs, store } = learner({ korv_srs_v2: text });
    expect(srs.getStats().total).toBe(0);
    expect(srs.review('a', true)).toMatchObject({ interval: 1 });
    // With the store full the answer can't be kept, but the plan still comes back.
    store.full = true;
    expect(srs.review('b', true)).toMatchObject({ interval: 1 });
    expect(vocab(undefined).getDueQueue()).toEqual([]);
  },
);
