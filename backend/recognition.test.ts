/*
 * Checks the ways into speech recognition with a database in memory. `ask` calls the cloud
 * function directly with a made-up call, while `post` goes through the HTTP route, and both send
 * the same tone unless told otherwise. What is heard comes from an environment variable, so a test
 * that needs a recogniser sets it first.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { tone } from '../tests/kit/fakes.ts';
import { type Database, openDatabase } from './database.ts';
import { aiRouter } from './functions/ai-router/index.ts';
import type { CloudCall } from './functions/index.ts';
import { recognitionRoutes } from './recognition.ts';
import { liveRecognition } from './recognition-socket.ts';

let database: Database;
beforeAll(async () => {
  database = await openDatabase('memory');
});
afterAll(() => database.close());

const audioWavBase64 = tone().toString('base64');
const ask = (action: string, sound = audioWavBase64) =>
  aiRouter({ action, audioWavBase64: sound }, { origin: 'http://localhost:8080', database } as CloudCall);
const post = () =>
  recognitionRoutes().request('/asr', { method: 'POST', body: JSON.stringify({ audioWavBase64 }) });

afterEach(() => {
  // The variable outlives a test, and `hears` reads it at every call. It has to be deleted:
  // assigning undefined would leave the text "undefined", which counts as something heard.
  delete process.env['KORVA_HEARS'];
});

test('without a recogniser every way of asking says so', async () => {
  expect(ask('asr')).toMatchObject({ ok: false, error: expect.any(String) });
  expect(await ask('ws_ticket')).toEqual({ error: expect.any(String) });
  expect((await post()).status).toBe(503);
});

test('a script answers every way of asking, for sound in the right form', async () => {
  process.env['KORVA_HEARS'] = '你好';
  expect(ask('asr')).toEqual({ ok: true, text: '你好' });
  // Twelve characters of base64 hold nine bytes at most, too few for the header of a WAV file.
  expect(ask('asr', 'bm8gc291bmQ=')).toMatchObject({ ok: false });
  expect(await (await post()).json()).toEqual({ text: '你好' });
});

test('a ticket opens one socket', async () => {
  process.env['KORVA_HEARS'] = '你好';
  const { url } = (await ask('ws_ticket')) as { url: string };
  expect(url).toMatch(/^ws:\/\/localhost:8080\//);
  const socket = { on() {}, close: vi.fn(), send() {} };
  // Both sockets come with the same ticket, so one is admitted and the other closed. The refusal
  // is sent before the close, hence the empty `send`, and comes from a promise, hence the waiting
  // below.
  for (let i = 0; i < 2; i++) liveRecognition(database)(socket as never, new URL(url));
  await vi.waitFor(() => expect(socket.close).toHaveBeenCalledOnce());
});
