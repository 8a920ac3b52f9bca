import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { atMost, readBody, refuse } from './http.ts';
import { Refusal } from './refusal.ts';

/** This server can't recognise speech and says so. For tests, `KORVA_HEARS` is what it hears whatever is said. */
export const hears = () => process.env['KORVA_HEARS'] ?? '';

const unavailable = new Refusal('recognition-unavailable', 'Speech recognition is not available here.', 503);

/** The text of a recording: base64 of a WAV file with one channel, 16,000 samples a second and 16 bits each. */
export function transcribe(audio: unknown): string {
  if (!hears()) throw unavailable;
  const file = Buffer.from(String(audio), 'base64');
  const isWav = file.length > 44 && file.toString('latin1', 0, 4) === 'RIFF';
  if (
    !isWav ||
    file.readUInt16LE(22) !== 1 ||
    file.readUInt32LE(24) !== 16000 ||
    file.readUInt16LE(34) !== 16
  )
    throw new Refusal('bad-request', 'The sound is not a mono WAV file of 16 kHz and 16 bits.');
  return hears();
}

/** Speech recognition for pages that do without the cloud SDK. */
export function recognitionRoutes() {
  const routes = new Hono();
  routes.use('/asr', cors(), atMost(512 * 1024));
  routes.onError(refuse);
  routes.post('/asr', async (c) => c.json({ text: transcribe((await readBody(c))['audioWavBase64']) }));
  return routes;
}
