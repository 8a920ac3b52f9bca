/*
 * Checks, with a fake clock, that an answer counts only the time since the last one: 60 s, then 10
 * s, and not 70 s for the second.
 */
import { expect, test, vi } from 'vitest';
import type { Player } from './contract';
import { report } from './report';

test('what a learner looked at or read before an answer counts as study', () => {
  const add = vi.fn();
  vi.stubGlobal('window', { KorvaStats: { add } });
  vi.useFakeTimers();
  const player = { lesson: { level: '1' }, countedAt: Date.now() } as Player;
  for (const seconds of [60, 10]) {
    vi.advanceTimersByTime(1000 * seconds);
    report(player, undefined, true);
  }
  expect(add.mock.calls.map(([{ ms }]) => ms)).toEqual([60_000, 10_000]);
});
