import { endpoint } from '@/cloud/endpoints';
import { withTimeout } from '@/cloud/time-out';
import { toBase64 } from '@/lib/base64';
import { settings } from '@/lib/settings';
import { toWav16k } from '@/lib/speech/wav';
import type { VoiceBar } from './bar';
import type { SpeechCloud } from './cloud';
import { type Field, writeBack } from './field';
import { dlog } from './log';
import { type Message, msg } from './messages';

/** What the segments of one recording have in common: what they came to so far. */
export type Take = { outcome?: Message; endLiveText?(): void };

/** A piece of a recording, with its duration in milliseconds and the field that was in use then. */
export type Segment = { audio: Blob; duration: number; field: Field | undefined; take: Take };

type Reply = { ok?: boolean; text?: string; result?: string; error?: string };

const MIN_MS = 400;
const MIN_BYTES = 512;
const ASR_TIMEOUT = 15000;
/** About 9 seconds, the most that the service takes. */
const ASR_MAX_B64 = 400000;

export const asrUrl = () => endpoint('asr') || `${settings.gatewayOrigin}/asr`;

/** Turns recorded speech into text in the field, one segment after the other. */
export function transcription({ ask }: SpeechCloud, bar: VoiceBar) {
  let queue = Promise.resolve();

  async function askFunction(audioWavBase64: string): Promise<Reply> {
    const reply = await ask<Reply>({ action: 'asr', audioWavBase64 });
    if (reply?.text == null) throw new Error(reply?.error || 'fn empty');
    if (reply.ok === false) throw new Error(reply.error || 'fn not ok');
    return reply;
  }

  async function askRoute(audioWavBase64: string): Promise<Reply> {
    const answer = await fetch(asrUrl(), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ audioWavBase64 }),
    });
    if (!answer.ok) throw new Error(`http ${answer.status}`);
    return answer.json();
  }

  function asrCall(audioWavBase64: string): Promise<Reply> {
    return withTimeout(askFunction(audioWavBase64), 12000, 'asr fn').catch((error: Error) => {
      dlog(`asr fn fail: ${error.message}`);
      return askRoute(audioWavBase64);
    });
  }

  /** The recognised text, or nothing when the recording is too long to be sent. */
  async function textOf(audio: Blob): Promise<string | undefined> {
    const wav = toBase64(await toWav16k(await audio.arrayBuffer()));
    if (wav.length > ASR_MAX_B64) return;
    dlog(`asr ${asrUrl()}`);
    const { text, result } = await asrCall(wav);
    return String(text || result || '').trim();
  }

  /** A silent end says nothing about the words before it. */
  function nothingHeard(take: Take, milliseconds: number): void {
    take.endLiveText?.();
    bar.toast(msg(take.outcome ?? 'empty'), milliseconds);
  }

  async function handleBlob({ audio, duration, field: own, take }: Segment): Promise<void> {
    dlog(`segment ${Math.round(duration)} ms ${audio.size} bytes`);
    if (duration < MIN_MS || audio.size < MIN_BYTES) {
      dlog('skip short');
      return nothingHeard(take, 1600);
    }
    bar.setLabel(msg('working'));
    try {
      const text = await withTimeout(textOf(audio), ASR_TIMEOUT, 'asr');
      if (text === undefined) return bar.toast(msg('toolong'));
      if (!text) return nothingHeard(take, 1800);
      dlog(`text ${text.slice(0, 20)}`);
      take.outcome ??= 'done';
      const field = bar.field(own);
      if (field) writeBack(field, text);
      bar.toast(msg('done'), 1500);
    } catch (error) {
      dlog(`asr error ${(error as Error).message}`);
      console.warn('[voice-input]', error);
      take.outcome = 'net';
      bar.toast(msg('net'));
    }
  }

  return {
    asrCall,
    add(segment: Segment): void {
      queue = queue.then(() => handleBlob(segment));
    },
  };
}
