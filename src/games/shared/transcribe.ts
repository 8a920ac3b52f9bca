import { endpoint } from '@/cloud/endpoints';
import { toBase64 } from '@/lib/base64';
import { toWav16k } from '@/lib/speech/wav';

/** What the web route for speech hears in a recording, perhaps nothing. Rejects where it doesn't answer. */
export async function transcribe(recording: Blob): Promise<string> {
  const audioWavBase64 = toBase64(await toWav16k(await recording.arrayBuffer()));
  const answer = await fetch(endpoint('asr'), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ audioWavBase64 }),
  });
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  const { text, result } = await answer.json();
  return String(text || result || '').trim();
}
