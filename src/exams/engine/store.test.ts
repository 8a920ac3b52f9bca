/*
 * Checks that a stored last result without a numeric score, or in broken JSON, reads as none, and
 * that malformed wrongs and sections are repaired.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { lastResult } from './store';

test.each([
  ['{}', undefined],
  ['[1]', undefined],
  ['{broken', undefined],
  [
    { pct: 40, wrongs: [null, { q: 'one' }], sections: 3 },
    { pct: 40, wrongs: [{ q: 'one' }], sections: {} },
  ],
])('the last result, stored as %j', (stored, read) => {
  expect(lastResult(fakeStore({ korv_hsk_last_result: stored }))).toEqual(read);
});
