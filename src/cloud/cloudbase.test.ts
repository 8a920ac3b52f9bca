/*
 * Drives the cloud wrapper against a page object that already holds `cloudbase`, so loading
 * resolves at once and no script is added. `setup` gives a test its own instance with an empty
 * cache, and tests swap parts of the mocked `auth` or of the SDK's `init`. Timers are fake, so the
 * pause after an anonymous login and the time limits pass only when a test moves them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { defaults } from '@/lib/settings';
import { korvaCloud } from './cloudbase';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const user = { id: '7' };

/**
 * The given `auth` is spread last, so a test's own `getSession` replaces the default, which
 * reports nobody signed in.
 */
function setup({ auth = {}, settings = {} }: { auth?: object; settings?: object } = {}) {
  const init = vi.fn(() => ({ auth: { getSession: async () => ({ data: {}, error: null }), ...auth } }));
  const page = { cloudbase: { init } } as unknown as Window;
  return { init, cloud: korvaCloud({ ...defaults, envId: 'env', ...settings }, page) };
}

test('callers share one app, and a visitor gets one anonymous login', async () => {
  const signInAnonymously = vi.fn(async () => ({}));
  const { cloud, init } = setup({ auth: { signInAnonymously } });
  const both = Promise.all([cloud.init(), cloud.init()]);
  // The login pauses for 500 ms after signing in, so awaiting `both` before moving the timers
  // would hang.
  await vi.runAllTimersAsync();
  const [a, b] = await both;
  expect(a).toBe(b);
  expect(init.mock.calls).toEqual([[{ env: 'env', region: 'ap-shanghai', persistence: 'local' }]]);
  expect(signInAnonymously).toHaveBeenCalledTimes(1);
});

test('a login that the SDK holds is kept', async () => {
  const signInAnonymously = vi.fn();
  const getSession = async () => ({ data: { session: { user }, user } });
  await setup({ auth: { signInAnonymously, getSession } }).cloud.init();
  expect(signInAnonymously).not.toHaveBeenCalled();
});

test.each([
  ['is refused', { signInAnonymously: () => Promise.reject(new Error('no')) }],
  ['never answers', { signInAnonymously: () => new Promise(() => {}) }],
  ['is not offered', {}],
])('an anonymous login that %s does not stop the app', async (_, auth) => {
  const app = setup({ auth }).cloud.init();
  // The login step alone may take 6000 ms, half the limit of the whole start, so the silent login
  // is given up first.
  await vi.advanceTimersByTimeAsync(6000);
  expect(await app).toBeTruthy();
});

test('after a failure the next call starts afresh', async () => {
  const { cloud, init } = setup();
  init.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  await expect(cloud.init()).rejects.toThrow('broken');
  // No anonymous login is offered here, hence no pause, and the call settles without moving
  // timers.
  expect(await cloud.init()).toBeTruthy();
});

test('only the environment decides whether the cloud is configured', () => {
  expect(setup({ settings: { envId: '', publishableKey: 'key' } }).cloud.isConfigured()).toBe(false);
  expect(setup().cloud.isConfigured()).toBe(true);
});

test('no table is asked again once somebody else has signed in', async () => {
  let account = '7';
  vi.stubGlobal('localStorage', { getItem: () => JSON.stringify({ sub: account }) });
  vi.stubGlobal('window', { KorvaRecords: { learner: '7' } });
  const table = { select: vi.fn(), insert: vi.fn(), upsert: vi.fn(), update: vi.fn() };
  const { cloud, init } = setup();
  init.mockImplementation(() => ({ rdb: () => ({ from: () => table, rpc: vi.fn() }) }) as never);
  const requirement = (await cloud.init()).rdb()!.from('requirement');
  requirement.select('id');
  account = '8';
  // The table was fetched while account 7 was still there: the learner is checked at each request,
  // not when the table is handed out.
  expect(() => requirement.insert({ title: 'Rice' })).toThrow();
  expect([table.select.mock.calls.length, table.insert.mock.calls.length]).toEqual([1, 0]);
  vi.unstubAllGlobals();
});
