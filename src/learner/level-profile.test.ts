/*
 * Runs the level and profile service against an in-memory device store and a fake cloud, so each
 * test can compare what the service answers with what both sides hold afterwards. Most saves go
 * through the device first and the account second, and the tests switch either side off to see
 * which half still counts. Two table tests cover the pure level conversions on their own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { fakeCloud } from './fake-cloud';
import { hskNumberFromLabel, levelProfile, villageToHsk } from './level-profile';

// Failed cloud calls are logged as warnings, which these tests provoke on purpose.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

/**
 * The default id is made of digits, so it counts as an account; `kept` is what the device already
 * holds before the service starts.
 */
function setup({ id = '7', kept = {} }: { id?: string; kept?: Record<string, unknown> } = {}) {
  const store = fakeStore(kept);
  const cloud = fakeCloud({ id });
  return { store, cloud, service: levelProfile({ store, connect: () => cloud.connect() }) };
}

// 3.9 is cut to 3, and 25 is capped at the last village, 10. What is negative or no number falls
// back to level 1.
test.each([
  [-1, 1],
  ['none', 1],
  [0, 1],
  [3.9, 2],
  [8, 5],
  [10, 7],
  [25, 7],
])('village %s stands for HSK %s', (village, level) => {
  expect(villageToHsk(village)).toBe(level);
});

// The first digit from 1 to 7 decides, so "7-9" gives 7, while "Level 8" has no such digit and
// names nothing.
test.each([
  ['零基础 0', 0],
  ['HSK 7-9', 7],
  ['Level 8', undefined],
  [undefined, undefined],
])('the label %s names level %s', (label, level) => {
  expect(hskNumberFromLabel(label)).toBe(level);
});

test('a level goes to the device and the account, and leaves the preferences of others alone', async () => {
  const { store, cloud, service } = setup({ kept: { korv_level_progress: { villages: { 1: 'done' } } } });
  // The preferences stand here as JSON text, and the service has to merge into them as well as
  // into an object.
  cloud.tables['user_profile'] = [
    { user_id: '7', preferences: '{"game_prefs":{"trainLevel":2},"city":"Lyon"}' },
  ];
  const first = await service.saveLevel(12, { source: 'placement', acc: 80 });
  expect(first).toMatchObject({ ok: true, synced: true, entry: { to: 12, hsk: 7, source: 'placement' } });
  // The key `from` exists with the value undefined on a first level; `expect.anything()` doesn't
  // match undefined, so this still passes.
  expect(first).not.toHaveProperty('entry.from', expect.anything());
  await service.saveLevel('4');
  expect(store.read('korv_level_progress')).toEqual({ current: 4, villages: { 1: 'done' } });
  expect(cloud.tables['user_profile']).toMatchObject([
    { hsk_level: 2, preferences: { game_prefs: { trainLevel: 2 }, city: 'Lyon', level_village: 4 } },
  ]);
  expect(await service.getHistory()).toMatchObject({
    source: 'cloud',
    data: [{ to: 4, from: 12 }, { to: 12 }],
  });
  // Saving refuses what `villageToHsk` would quietly turn into level 1.
  expect(await service.saveLevel('none')).toEqual({ ok: false, reason: 'BAD_VILLAGE' });
});

test('preferences that cannot be read are not written', async () => {
  const { store, cloud, service } = setup();
  const row = { user_id: '7', preferences: { goals: ['exam'] } };
  cloud.tables['user_profile'] = [{ ...row }];
  cloud.offline = true;
  expect(await service.saveLevel(3)).toMatchObject({ ok: true, synced: false, reason: 'CLOUD_FAILED' });
  expect(await service.saveProfile({ city: 'Nice' })).toMatchObject({ ok: true, synced: false });
  // With the device full and the cloud offline, the interests stand nowhere, so `ok` turns false.
  store.full = true;
  expect(await service.saveInterests(['food'])).toMatchObject({ ok: false, synced: false });
  expect(cloud.tables['user_profile']).toEqual([row]);
});

test('only accounts have a profile in the cloud; everybody has one on the device', async () => {
  const { store, cloud, service } = setup({ id: 'anon-1' });
  // Villages 0 to 50 make 51 changes, one more than the history holds.
  for (let village = 0; village < 51; village++) await service.saveLevel(village);
  const interests = 'abcdefghij'.split('');
  expect(await service.saveInterests(interests)).toMatchObject({
    synced: false,
    reason: 'INVALID_UID',
    interests: interests.slice(0, 8),
  });
  expect(await service.ensureProfile()).toEqual({ ok: false, reason: 'INVALID_UID' });
  expect(store.read('korva_level_profile').history).toHaveLength(50);
  expect(cloud.tables).toEqual({});
});

test('a profile is read from the account, and what only the device has goes there', async () => {
  const { store, cloud, service } = setup();
  cloud.offline = true;
  await service.saveProfile({ nickname: 'Léa', goals: ['exam'] });
  cloud.offline = false;
  // The row is looked up before the device's fields are sent, so this call still answers from the
  // device although it creates the row.
  expect(await service.getProfile()).toMatchObject({ source: 'local', reason: 'NO_CLOUD_ROW' });
  expect(cloud.tables['user_profile']).toMatchObject([
    { user_id: '7', nickname: 'Léa', preferences: { goals: ['exam'] } },
  ]);
  await service.saveProfile({
    city: 'Lyon',
    bio: '',
    hskLevel: 'HSK 3',
    interests: ['food'],
    role: 'student',
  });
  // The draft calls the nickname `name`, and it survives a later save that doesn't mention it.
  expect(store.read('korv_profile_draft_v1')).toMatchObject({ name: 'Léa', city: 'Lyon', bio: '' });
  expect(cloud.tables['user_profile']).toMatchObject([{ user_id: '7', hsk_level: 3, bio: '' }]);
  expect(await service.getProfile()).toMatchObject({
    source: 'cloud',
    data: {
      nickname: 'Léa',
      city: 'Lyon',
      goals: ['exam'],
      interests: ['food'],
      hskLevel: 3,
      role: 'student',
    },
  });
});

test('after a sign-in the account gets a name, unless it has one', async () => {
  const { store, cloud, service } = setup({ kept: { korv_profile_draft_v1: { name: 'Léa' } } });
  store.setItem('korv_ui_locale_v1', 'en');
  await service.ensureProfile();
  expect(cloud.tables['user_profile']).toEqual([{ user_id: '7', preferred_lang: 'en', nickname: 'Léa' }]);
  // The other name on the device must not replace the one in the account, while the changed
  // language must get through.
  store.setItem('korv_profile_draft_v1', '{"name":"Guest"}');
  store.setItem('korv_ui_locale_v1', 'fr');
  await service.ensureProfile();
  expect(cloud.tables['user_profile']).toEqual([{ user_id: '7', preferred_lang: 'fr', nickname: 'Léa' }]);
});

test('nothing given is an answer like any other', async () => {
  // Values of the wrong shape on the device have to read as empty lists.
  const { service } = setup({ kept: { korva_level_profile: { history: 5, interests: {} } } });
  expect(await service.saveLevel(3, null as never)).toMatchObject({ ok: true, entry: { source: 'manual' } });
  expect(await service.saveProfile(null as never)).toMatchObject({ ok: true });
  expect(service.getInterests()).toEqual([]);
});
