/*
 * Checks the reading on a calendar card with a table of deadlines and fixed clock times. Each
 * row's last cell joins number, unit and status with spaces.
 */
import { expect, test } from 'vitest';
import { readingOf } from './countdown';

test.each([
  ['2026-08-29', false, '2026-08-15T23:59', '14 天'],
  ['2026-09-01', true, '2026-08-15T00:00', '17 天'],
  ['2026-09-13', false, '2026-09-12T12:00', '1 天'],
  // The clocks change in between, in Europe and in America.
  ['2026-11-05', false, '2026-10-20T12:00', '16 天'],
  ['2026-08-29', false, '2026-08-29T08:00', '已 截止 已截止 done'],
  ['2026-09-01', true, '2026-09-01T00:00', '已 开放 进行中 open'],
  ['2026-09-01', true, '2026-11-04T20:00', '已 开放 进行中 open'],
  ['2026-09-01', true, '2026-11-05T08:00', '已 截止 已截止 done'],
  ['2026-09-13', false, '2027-01-01T12:00', '已 截止 已截止 done'],
  ['soon', false, '2026-08-15T12:00', '已 截止 已截止 done'],
])('%s (opens: %s), seen on %s, reads %s', (deadline, opens, now, text) => {
  // The last day is 2026-11-04 in every row, and that whole day still reads open; the next morning
  // reads closed.
  const { number, unit, status = [] } = readingOf(deadline, opens, new Date(now), '2026-11-04');
  expect([number, unit, ...status].join(' ')).toBe(text);
});
