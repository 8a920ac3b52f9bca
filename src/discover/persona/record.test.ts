/*
 * Checks that saving a persona keeps foreign fields in the shared record, and that the behaviour
 * log is bounded and closed to unknown kinds. Time and store are passed in, so results are exact.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { logBehaviour, readPersona, savePersona } from './record';

const key = 'korvanest_user_profile';
const now = new Date('2027-01-01T08:00:00Z');

test('what a visitor tells stands beside what the first visit has kept', () => {
  const store = fakeStore({ [key]: { level: 'hsk2', onboarded: true } });
  expect(readPersona(store).createdAt).toBeUndefined();
  savePersona({ ...readPersona(store), identity: 'student' }, now, store);
  expect(store.read(key)).toEqual({
    level: 'hsk2',
    onboarded: true,
    identity: 'student',
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
  });
});

test('the log keeps the last hundred entries of each kind', () => {
  const store = fakeStore({});
  // Writes 101 entries, pages 0 to 100, so page 0 drops out and page 1 leads. The caller's own
  // `timestamp` must lose to the real one.
  for (let i = 0; i <= 100; i++) logBehaviour('views', { page: i, timestamp: 'mine' }, now, store);
  logBehaviour('searches', { word: '茶' }, now, store);
  // An unknown kind adds no log, though the record is still saved.
  logBehaviour('elsewhere', {}, now, store);
  const { behavior, createdAt } = readPersona(store);
  expect(behavior!.views).toHaveLength(100);
  expect(behavior!.views[0]).toEqual({ page: 1, timestamp: now.toISOString() });
  expect(behavior!.searches).toHaveLength(1);
  expect(Object.keys(behavior!)).not.toContain('elsewhere');
  expect(createdAt).toBe(now.toISOString());
});
