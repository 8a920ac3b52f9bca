import { expect, test } from 'vitest';
import { phoneClock } from './phone-clock.ts';

const task = (ts: number, tdur: number, dur = tdur) => ({ name: 'RunTask', pid: 1, tid: 1, ts, dur, tdur });
const begin = { name: 'navigationStart', pid: 1, tid: 1, ts: 0 };

test('a phone computes four times as long, and what it asks for later comes later', () => {
  const requests = [{ sent: 5, come: 85 }];
  const quiet = phoneClock([task(0, 10), task(85, 2)], begin, requests);
  // The first task ends at 40. Half of it asks, at 20 in place of 5, so the answer comes at 100.
  expect([5, 50, 90].map(quiet)).toEqual([40, 80, 111]);
  // A machine that is busy with something else holds the first task up, and the phone knows nothing of it.
  const busy = phoneClock([task(0, 10, 30), task(95, 2)], begin, [{ sent: 15, come: 95 }]);
  expect(busy(97)).toBe(quiet(87));
});
