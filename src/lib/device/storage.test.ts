/*
 * Drives `writeText` against one nearly full store, where each write meets what the earlier ones
 * left, so their order matters.
 */
import { expect, test } from 'vitest';
import { fakeStore } from './fake-store';
import type { DeviceKey } from './keys';
import { replaceable } from './room';
import { writeText } from './storage';

const answer = 'answer' as DeviceKey;

test('a full storage lets go of what can be had again, and of nothing else', () => {
  const mistakes = [{ qid: 'q1', synced: true }, { qid: 'q2' }];
  const store = fakeStore({
    korva_events: 'x'.repeat(100),
    korv_error_book_v2: mistakes,
    korv_err_auto: [{ qid: 'q1' }, { qid: 'q2' }, { q: 'older' }],
  });
  store.room = 250;
  expect(writeText(store, answer, 'y'.repeat(90))).toBe(true);
  expect(store.read('korva_events')).toBeNull();
  expect(store.read('korv_error_book_v2')).toEqual(mistakes);

  // With the events gone, `makeRoom` turns to the synced mistakes: q1 leaves both lists, while the
  // entry without a `qid` stays.
  expect(writeText(store, answer, 'y'.repeat(150))).toBe(true);
  expect(store.read('korv_error_book_v2')).toEqual([{ qid: 'q2' }]);
  expect(store.read('korv_err_auto')).toEqual([{ qid: 'q2' }, { q: 'older' }]);

  // A replaceable key never displaces anything; for `answer`, only the unsynced q2 is left, so its
  // old value stays.
  expect(writeText(store, replaceable.audience, 'z'.repeat(90))).toBe(false);
  expect(writeText(store, answer, 'y'.repeat(200))).toBe(false);
  expect(store.getItem(answer)).toHaveLength(150);
});
