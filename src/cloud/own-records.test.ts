/*
 * Plays out several pages and accounts sharing one fake device. `ownRecords` opens a page for a
 * learner, `handOver` changes whose device it is, and the tests then compare what the page, the
 * other page and the bare device find. A learner's records lie at their plain keys while that
 * learner has the device and under a `korva_of_` prefix otherwise, so the order of writes and
 * handovers decides where a record ends up. Storage events are delivered by hand through the
 * captured listener.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import type { Key } from '@/lib/device/keys';
import { waiting } from '@/lib/device/shared-keys';
import { idsIn, keysFrom, readText, remove, writeText } from '@/lib/device/storage';
import { serviceContext } from './context';
import { ownRecords } from './own-records';
import { handOver, learnerOf } from './owner';

const mistakes = 'korv_err_auto' as Key;
const language = 'korv_ui_locale_v1' as Key;

// `ownRecords` listens on the global `window` by default. The one that a test installs has no
// `addEventListener`, so the next page opened would throw if it stayed.
afterEach(() => void Reflect.deleteProperty(globalThis, 'window'));

test('a page goes on with the records of its learner while somebody else has the device', () => {
  const device = fakeStore({ korva_owner: '1', korv_err_auto: ['first'], korv_ui_locale_v1: 'fr' });
  const page = ownRecords(device, '1');
  handOver('2', device);
  const other = ownRecords(device, '2');
  writeText(other, waiting('b'), '{}');

  expect(readText(page, mistakes)).toBe('["first"]');
  writeText(page, mistakes, '["first","later"]');
  writeText(page, waiting('a'), '{}');
  // The language belongs to the device, not to a learner, so this write lands at the plain key and
  // the other page reads it below.
  writeText(page, language, 'en');
  expect(idsIn(page, waiting)).toEqual(['a']);
  expect(keysFrom(page, 'korv_')).toEqual(expect.arrayContaining([mistakes, language]));
  expect([readText(other, mistakes), idsIn(other, waiting), readText(other, language)]).toEqual([
    '',
    ['b'],
    'en',
  ]);

  // Handing back swaps the places: account 1's records return to the plain keys and account 2's go
  // aside, yet both pages still find their own.
  handOver('1', device);
  expect(device.read(mistakes)).toEqual(['first', 'later']);
  expect([idsIn(page, waiting), idsIn(other, waiting)]).toEqual([['a'], ['b']]);
});

test("a guest's page becomes that of the first account, and no other gets its requests", async () => {
  const device = fakeStore();
  let hear = (_: Partial<StorageEvent>) => {};
  const page = ownRecords(device, '', {
    addEventListener: (_: string, listener: typeof hear) => {
      hear = listener;
    },
  } as Window);
  let id = '1';
  const app = {
    rdb: () => ({}),
    auth: { getSession: async () => ({ data: { session: { user: { id } } } }) },
  };
  const cloud = { isConfigured: () => true, init: async () => app } as unknown as typeof window.KorvaCloud;
  Object.assign(globalThis, { window: { KorvaRecords: page } });
  writeText(page, mistakes, '["guest"]');
  handOver('1', device);
  // Ties the guest's page to account 1 before the next handover. A learner once set is not
  // replaced by later events, so account 2 can't take the page over.
  hear({ key: 'korva_learner', newValue: '1' });
  expect(await serviceContext(cloud)).toMatchObject({ ok: true });
  handOver('2', device);
  id = '2';
  // The session now says 2 while the page is still 1's, so the context is refused although the
  // login itself is valid.
  expect(await serviceContext(cloud)).toEqual({ ok: false, reason: 'NOT_LOGGED_IN' });
  expect([readText(page, mistakes), readText(device, mistakes)]).toEqual(['["guest"]', '']);
});

test('what a page writes before it hears that its learner has gone follows them', () => {
  vi.useFakeTimers();
  const device = fakeStore({ korva_owner: '1', korv_err_auto: ['first'] });
  let hear = (_: Partial<StorageEvent>) => {};
  let heard = false;
  const late = {
    ...device,
    // Only the owner's mark lags. Writes reach the real device, so the page puts its next two
    // records at plain keys that already belong to account 2.
    getItem: (key: Key) => (key === 'korva_owner' && !heard ? '1' : device.getItem(key)),
  };
  const page = ownRecords(late, '1', {
    addEventListener: (_: string, listener: typeof hear) => {
      hear = listener;
    },
  } as Window);
  handOver('2', device);
  writeText(page, mistakes, '["first","later"]');
  writeText(page, waiting('a'), '{}');
  heard = true;
  hear({ key: 'korva_owner', newValue: '2' });
  // The move has already happened, so this text goes straight to the place aside. The pending
  // clean-up looks at the plain key for the older '{}' and leaves the newer text alone.
  writeText(page, waiting('a'), '{"more":1}');
  // The copies at the plain keys go 50 ms after the move, and only if they still hold what this
  // page wrote.
  vi.runAllTimers();
  vi.useRealTimers();
  expect([readText(device, mistakes), idsIn(device, waiting)]).toEqual(['', []]);
  handOver('1', device);
  expect([device.read(mistakes), device.read(waiting('a'))]).toEqual([['first', 'later'], { more: 1 }]);
});

test('a page finds all its records while they are on their way', () => {
  const [here, aside] = [{ korv_err_auto: ['first'] }, { 'korva_of_1:korva_waiting_a': '{}' }];
  // Under either mark the page must look at both the plain key and the one aside, as its records
  // are split between them.
  for (const owner of ['1', '1>']) {
    const device = fakeStore({ korva_owner: owner, ...here, ...aside });
    const page = ownRecords(device, '1');
    expect([readText(page, mistakes), idsIn(page, waiting)]).toEqual(['["first"]', ['a']]);
    expect(readText(page, waiting('a'))).toBe('{}');
    // Removal clears both places; a copy left in one of them would make the record reappear.
    remove(page, waiting('a'));
    expect(idsIn(page, waiting)).toEqual([]);
  }
});

test('a full device loses nothing of anybody, and a page keeps what it has no room for', () => {
  const device = fakeStore({
    korva_owner: '1',
    korva_learner: '1',
    korv_err_auto: ['first'],
    korv_hsk_last_result: 'x'.repeat(200),
  });
  const page = ownRecords(device, '1');
  // Adds up the characters of keys and values, from which the device's room is set to one more
  // than is taken.
  const taken = keysFrom(device, '')
    .flatMap((key) => [key, device.getItem(key)])
    .join('').length;
  // Enough for the sign that records are on their way, and for nothing else.
  device.room = taken + 1;
  // The write reports failure, but the page holds the text in memory, where reading and listing
  // still find it.
  expect(writeText(page, waiting('a'), '{"later":1}')).toBe(false);
  expect([readText(page, waiting('a')), idsIn(page, waiting), page.isFull]).toEqual([
    '{"later":1}',
    ['a'],
    true,
  ]);

  handOver('2', device);
  const other = ownRecords(device, '2');
  expect(readText(other, mistakes)).toBe('');
  // With no room to move them, account 1's records stay where they are: their page still finds
  // them, and account 2's page must not take them for its own.
  expect(readText(page, mistakes)).toBe('["first"]');
  // The first account's records still have their place. The device is the second's, also once that login has ended.
  expect(learnerOf(device)).toBe('2');
  handOver('', device);
  const guest = ownRecords(device, learnerOf(device));
  expect(readText(guest, mistakes)).toBe('');
  device.room = 1000;
  writeText(guest, mistakes, '["guest"]');
  handOver('2', device);
  expect(readText(other, mistakes)).toBe('["guest"]');
  // A successful write makes the page try again what it had no room for, so saving a mere language
  // also stores the waiting record and empties the memory.
  writeText(page, language, 'fr');
  expect(page.isFull).toBe(false);
  handOver('1', device);
  // The waiting record is read from the device itself, which proves that it no longer lives in the
  // page alone.
  expect([device.read(mistakes), device.getItem(waiting('a'))]).toEqual([['first'], '{"later":1}']);
});
