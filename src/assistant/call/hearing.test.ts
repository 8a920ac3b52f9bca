/*
 * Drives `hear` with a made-up clock in steps of 100 milliseconds, so no microphone or waiting is
 * needed. `turn` collects when each outcome first came, and the table compares that with what is
 * expected.
 */
import { expect, test } from 'vitest';
import { hear } from './hearing';

/** Listens from 0 on, with somebody speaking between the given milliseconds; tells what happened when. */
function turn(from: number, to: number) {
  const hearing = { startedAt: 0 };
  const told: string[] = [];
  for (let now = 100; now < 12_000; now += 100) {
    const heard = hear(hearing, now >= from && now <= to ? 0.3 : 0.01, now);
    // "silent" comes back at every step while nobody speaks, so only its first time is kept.
    if (heard && !told.some((one) => one.startsWith(heard))) told.push(`${heard} ${now}`);
    if (heard === 'finished') break;
  }
  return told;
}

// Limits must be exceeded, not reached: after speech until 2000, 3100 is exactly 1100 later and
// still goes on, so the turn finishes at 3200. In the same way 6000 gives 6100 and 9000 gives
// 9100.
test.each([
  ['a pause after speech', 500, 2000, ['finished 3200']],
  ['steady noise', 0, 12_000, ['finished 9100']],
  ['silence', -2, -1, ['silent 6100', 'finished 9100']],
  ['a late beginning', 8000, 12_000, ['silent 6100', 'finished 9100']],
])('listening ends with %s', (_, from, to, told) => {
  expect(turn(from, to)).toEqual(told);
});
