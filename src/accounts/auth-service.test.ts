/*
 * Checks the sign-in service against clouds made by hand: none at all, or one whose `auth` has
 * just the methods that a test needs. The service gets its cloud from the function passed to
 * `authService`, so no test touches a network. Together they fix what callers can rely on, above
 * all that failures arrive as an object with `code` and `message`.
 */
import { expect, test, vi } from 'vitest';
import type { KorvaCloud } from '@/cloud/cloudbase';
import { authService } from './auth-service';

const tokens = { access_token: 'a', refresh_token: 'r' };
const user = { id: '7', email: 'li@example.com' };
const account = { email: 'li@example.com', password: 'secret12' };

/**
 * The stub is only part of a cloud, hence the cast through `unknown`. A method that a test leaves
 * out is undefined.
 */
const serviceWith = (auth: object) =>
  authService(() => ({ isConfigured: () => true, init: async () => ({ auth }) }) as unknown as KorvaCloud);

test('without a cloud, account operations fail and questions about the session answer', async () => {
  const service = authService(() => undefined);
  // `toBe` asks for the very object in `NOT_CONFIGURED`, so callers may compare by identity.
  for (const operation of [service.register(account), service.login(account), service.logout()])
    await expect(operation).rejects.toBe(service.NOT_CONFIGURED);
  expect(await service.getCurrentUser()).toBeNull();
  // Without a cloud there must still be a subscription to end; a missing one would throw here and
  // fail the test.
  (await service.onAuthStateChange(() => {})).data.subscription.unsubscribe();
});

test('a sign-in stores the login', async () => {
  const setSession = vi.fn(async () => ({ data: { session: { ...tokens, user } } }));
  const signInWithPassword = vi.fn(async () => ({ data: { session: { ...tokens, user } } }));
  const stored = await serviceWith({ signInWithPassword, setSession }).login(account);
  // Exactly the two tokens are handed over; passing the whole session, with its user, would fail.
  expect(setSession).toHaveBeenCalledWith(tokens);
  expect(stored.session?.user).toBe(user);
});

test.each([
  ['an SDK error', { error: { code: 'invalid-password', message: 'no' } }, 'invalid-password', 'no'],
  ['an error without a code', { error: { code: '', message: 'odd' } }, 'UNKNOWN', 'odd'],
  ['an error without anything', { error: {} }, 'UNKNOWN', '认证服务未知错误'],
  [
    'a session without its refresh token',
    { data: { session: { access_token: 'a', user } } },
    'CLOUDBASE_SESSION_MISSING',
    '登录未返回有效的 CloudBase session',
  ],
])('a sign-in fails on %s', async (_, answer, code, message) => {
  // The stub has no `setSession`, so the row without a refresh token also shows that the session
  // is checked before it is stored.
  const login = serviceWith({ signInWithPassword: async () => answer }).login(account);
  await expect(login).rejects.toEqual({ code, message });
});

test('the anonymous login is a session without a user', async () => {
  const session = { ...tokens, user: { id: 'anon-1', is_anonymous: true } };
  const service = serviceWith({ getSession: async () => ({ data: { session } }) });
  expect(await service.getSession()).toBe(session);
  expect(await service.getCurrentUser()).toBeNull();
});
