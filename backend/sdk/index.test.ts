/*
 * Checks that a request refused for an expired login isn't repeated with the token of another user
 * who signs in during the renewal.
 */
import { expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { login } from '@/lib/device/shared-keys';
import { sdk } from './index.ts';

const loginOf = (sub: string) =>
  JSON.stringify({
    sub,
    user: { id: sub },
    access_token: `token of ${sub}`,
    refresh_token: `more for ${sub}`,
  });

test('what was refused is never sent again for somebody who has signed in meanwhile', async () => {
  const store = fakeStore();
  store.setItem(login('here'), loginOf('anna'));
  // Has to stand before `init`, which listens on the window for changes of the storage.
  vi.stubGlobal('window', { KorvaRecords: store, addEventListener() {} });
  const senders: (string | null)[] = [];
  vi.stubGlobal('fetch', async (address: string, { headers }: RequestInit) => {
    // Bruno signs in just while Anna's login is being renewed. The renewal then finds his login in
    // the store, so Anna's first answer is returned.
    if (address.endsWith('auth/refresh')) store.setItem(login('here'), loginOf('bruno'));
    else senders.push(new Headers(headers).get('authorization'));
    return Response.json({ data: null, error: { code: 'login-expired', message: '' } });
  });

  const { error } = await sdk.init({ env: 'here', region: '', persistence: 'local' }).rdb!()!.rpc(
    'rpc_learning_stats',
    {},
  );
  expect(error?.code).toBe('login-expired');
  // A second entry would be Anna's request sent as Bruno.
  expect(senders).toEqual(['Bearer token of anna']);
});
