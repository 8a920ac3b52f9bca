/*
 * Checks when a segment is cut, by feeding a loudness curve to `noteLevel` and `isDue` in steps of
 * 20 ms.
 */
import { expect, test } from 'vitest';
import { isDue, noteLevel, type Pauses } from './segments';

/** How loud it is, every 20 ms. */
const endOf = (loudness: (ms: number) => number) => {
  const pauses: Pauses = { startedAt: 0 };
  for (let ms = 0; ; ms += 20) {
    noteLevel(pauses, loudness(ms), ms);
    if (isDue(pauses, ms)) return ms;
  }
};

// 760 is the first step over 750. Silence from 400 on is long enough by 640, but no pause cuts
// before the age passes 700, hence 720.
test.each([
  ['speech without a pause is cut after 750 ms', () => 0.1, 760],
  ['silence too', () => 0, 760],
  ['a pause ends the segment sooner', (ms: number) => (ms < 400 ? 0.1 : 0), 720],
  ['a short pause does not', (ms: number) => (ms > 500 && ms < 700 ? 0 : 0.1), 760],
])('%s', (_, loudness, end) => expect(endOf(loudness)).toBe(end));
