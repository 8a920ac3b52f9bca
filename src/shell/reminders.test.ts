/*
 * Runs nextReminder at fixed moments over a fake store, then repeats each case without the login,
 * where no reminder may come whatever is due.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { settings } from '@/lib/settings';
import { nextReminder } from './reminders';

const login = { [`credentials_${settings.envId}`]: { sub: 'a-guest', refresh_token: 'x' } };
/**
 * The graduated item is due before all the others, so a case would fail if such items counted.
 */
const due = (...days: unknown[]) => ({
  'korv_srs_v2:hsk1:a-guest': {
    items: { done: { nextDue: '2026-01-01', graduated: true }, ...days.map((nextDue) => ({ nextDue })) },
  },
});

// These times name no zone and are read as local, so the cases hold wherever they run. In the
// third, 19:00 sharp is already too late for today.
test.each([
  ['2026-01-30T18:00', due('2026-02-03', '2026-01-30'), '2026-01-30T19:00'],
  ['2026-01-30T18:00', due('2026-01-02'), '2026-01-30T19:00'],
  ['2026-01-31T19:00', due('2026-01-31'), '2026-02-01T19:00'],
  ['2026-01-31T07:00', due('2026-02-01'), '2026-02-01T19:00'],
  ['2026-03-27T20:00', due('2026-04-01'), '2026-04-01T19:00'],
  ['2026-01-30T18:00', due(), undefined],
  ['2026-01-30T18:00', due(null, 'soon', 7), undefined],
  ['2026-01-30T18:00', { 'korv_srs_v2:hsk1:a-guest': '{' }, undefined],
  ['2026-01-30T18:00', {}, undefined],
])('at %s, who learns %j is reminded at %s', (now, reviews, expected) => {
  const at = nextReminder(new Date(now), fakeStore({ ...login, ...reviews }));
  expect(at).toEqual(expected && new Date(expected));
  expect(nextReminder(new Date(now), fakeStore(reviews))).toBeUndefined();
});
