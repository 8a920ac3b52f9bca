/*
 * Pins down when a room lets people in and which times of a teacher are free. Both functions are
 * given `now`, so the results don't depend on the day of the run.
 */
import { expect, test } from 'vitest';
import { door } from './door.ts';
import { freeTimes } from './times.ts';

const minute = 60_000;
const now = Date.parse('2027-01-04T10:00:00Z');

test('a room opens 20 minutes before the lesson and closes 10 minutes after its end, unless the teacher is still there', () => {
  // Negative minutes mean that the lesson has already begun. A room without a duration has to be
  // passed as `{}`, since undefined brings back the 30 minutes.
  const at = (minutes: number, status = 'confirmed', room: object | undefined = { duration_min: 30 }) =>
    door({ slot_at: new Date(now + minutes * minute).toISOString(), status }, room, now);
  // With 30 minutes, the room is still open at 30 + 10 = 40 and closed at 41. A lesson 65 minutes
  // ahead leaves 65 − 20 = 45 to wait.
  const cases: [ReturnType<typeof at>, object][] = [
    [at(65), { state: 'early', minutes: 45 }],
    [at(20), { state: 'open', live: false }],
    [at(-40), { state: 'open' }],
    [at(-41), { state: 'closed' }],
    [at(-69, 'confirmed', {}), { state: 'open' }],
    [at(-25, 'live', { duration_min: 10 }), { state: 'closed' }],
    [at(-25, 'live', { duration_min: 10, status: 'live' }), { state: 'open', live: true }],
    [at(5, 'cancelled'), { state: 'none' }],
    [at(5, 'missed'), { state: 'none' }],
    [door({ slot_at: 'soon' }, undefined, now), { state: 'open' }],
  ];
  for (const [found, expected] of cases) expect(found).toMatchObject(expected);
});

test('free times come from the weekly hours in Beijing, without what is taken or too soon', () => {
  // Monday, 18:00 in Beijing.
  const offer = { hours: ['Mon 17:00-20:10', 'Tue 00:00-01:00'], minutes: 30, notice: 1 };
  const free = (taken: Parameters<typeof freeTimes>[1] = []) =>
    freeTimes(offer, taken, now).map((time) => new Date(time).toISOString().slice(5, 16));
  // Shown in UTC: 11:30 is 19:30 in Beijing. A lesson at 20:00 would run past 20:10, so Tuesday's
  // 00:00 follows.
  expect(free().slice(0, 4)).toEqual(['01-04T11:30', '01-04T16:00', '01-04T16:30', '01-11T09:00']);
  // Exactly 14 days after `now`.
  expect(free().at(-1)).toBe('01-18T10:00');
  // Lasts until 16:30, so it blocks the time at 16:00, while the one at 16:30 merely touches it.
  const taken = { slot_at: '2027-01-04T16:15:00Z', minutes: 15 };
  expect(free([taken]).slice(0, 2)).toEqual(['01-04T11:30', '01-04T16:30']);
  // These hours run past midnight, the first from Sunday into Monday.
  const night = { ...offer, hours: ['Sun 23:00-19:10', 'Mon 23:30-00:30'] };
  expect(
    freeTimes(night, [], now - 60 * minute)
      .map((time) => (time - now) / minute)
      .slice(0, 3),
  ).toEqual([30, 330, 360]);
});
