/*
 * Checks the contract of `aiService` against small clouds built in place, without a network.
 * `answering` records the data of each call and gives back one fixed result, while `cloudWith`
 * supplies any app, or an `Error` that makes `init` reject. The tests cover what is sent, how
 * failures come back as values instead of exceptions, and how a signed-in user is recognised.
 */
import { expect, test } from 'vitest';
import type { KorvaCloud } from '@/cloud/cloudbase';
import { aiService } from './ai-service';

/** A cloud whose app has these members. */
const cloudWith = (app: object | Error | undefined) =>
  ({
    isConfigured: () => true,
    init: async () => (app instanceof Error ? Promise.reject(app) : app),
  }) as never;
const answering = (result: unknown) => {
  const asked: unknown[] = [];
  const callFunction = async (call: { data: unknown }) => {
    asked.push(call.data);
    return { result };
  };
  return { asked, service: aiService(() => cloudWith({ callFunction })) };
};

test('requests hold what was given and nothing else, and answers come back as they are', async () => {
  const limited = { ok: false, reason: 'RATE_LIMITED_DAY' };
  const { asked, service } = answering(limited);
  // `toBe` asks for the very same object, so the service may not copy or reshape an answer, not
  // even a refusal.
  expect(await service.sendTeacherMessage('你好')).toBe(limited);
  await service.sendTeacherMessage('好', 'teacher-1', {
    mode: 'call',
    history: [],
    image_caption: undefined,
  });
  // An empty session id counts like a missing one: both are sent as 'teacher-default'.
  await service.getTeacherHistory('');
  await service.transcribe('UklG');
  expect(asked).toEqual([
    { scene: 'teacher', message: '你好', session_id: 'teacher-default' },
    { scene: 'teacher', message: '好', session_id: 'teacher-1', mode: 'call', history: [] },
    { scene: 'teacher', action: 'history', session_id: 'teacher-default' },
    { action: 'asr', audioWavBase64: 'UklG' },
  ]);
});

test('each way to fail is an answer', async () => {
  const late = new Error('too late');
  // Never settles, so the service has to give up by itself; the 20 passed below keeps that wait
  // short.
  const endless = { callFunction: () => new Promise(() => {}) };
  for (const [cloud, answer] of [
    [undefined, { ok: false, reason: 'NOT_CONFIGURED' }],
    [{ isConfigured: () => false }, { ok: false, reason: 'NOT_CONFIGURED' }],
    [cloudWith(undefined), { ok: false, reason: 'NOT_CONFIGURED' }],
    [cloudWith({}), { ok: false, reason: 'CALL_FUNCTION_UNSUPPORTED' }],
    [cloudWith({ callFunction: async () => ({}) }), { ok: false, reason: 'EMPTY_RESPONSE' }],
    [cloudWith(late), { ok: false, reason: 'CALL_FUNCTION_FAILED', error: 'too late' }],
    [cloudWith(endless), { ok: false, reason: 'CALL_FUNCTION_FAILED', error: expect.any(String) }],
  ] as [KorvaCloud | undefined, object][])
    expect(await aiService(() => cloud, 20).sendTeacherMessage('你好')).toEqual(answer);
});

test('the diagnostics find a user in every form in which SDKs give one', async () => {
  const session = (user?: object) => async () => ({ data: { session: user ? { user } : null } });
  const id = { id: '7' };
  // Compares by position, so the order of the fields in the diagnostics is part of what is tested.
  const look = async (auth: object) =>
    Object.values(await aiService(() => cloudWith({ auth })).getAuthDiagnostics());
  for (const current of [id, { user: id }, { data: { user: id } }])
    expect(await look({ getSession: session(), getCurrentUser: async () => current })).toEqual([
      true,
      true,
      true,
      false,
    ]);
  // A user in the session is enough, even when `getCurrentUser` finds none; only then is the
  // fourth value true.
  expect(await look({ getSession: session(id), getCurrentUser: async () => null })).toEqual([
    true,
    true,
    true,
    true,
  ]);
  expect(await look({ getSession: session() })).toEqual([true, false, false, false]);
  // An `auth` without these methods means no user, not an exception.
  expect(await look({})).toEqual([true, false, false, false]);
  expect(Object.values(await aiService(() => undefined).getAuthDiagnostics())).toEqual([
    false,
    false,
    false,
    false,
  ]);
});
