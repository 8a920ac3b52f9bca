import { toBase64 } from '@/lib/base64';
import { wavFile } from '@/lib/speech/wav';
import type { AiRouterReplyRecord } from '../router';
import type {} from '../service/ai-service';

const rate = 16000;

/** Every so many samples, as they are: recognisers don't mind, and a phone is done at once. */
export function thinned(samples: Float32Array, from: number, duration: number): Int16Array {
  return Int16Array.from({ length: Math.floor(duration * rate) }, (_, i) => {
    const sample = samples[Math.floor((i * from) / rate)] ?? 0;
    return Math.max(-32768, Math.min(32767, Math.round(sample * 32767)));
  });
}

/** A recording in the form that the cloud's recognition takes. */
export async function korvWavBase64(recording: Blob): Promise<string> {
  const decoder = new AudioContext();
  try {
    const sound = await decoder.decodeAudioData(await recording.arrayBuffer());
    return toBase64(wavFile(thinned(sound.getChannelData(0), sound.sampleRate, sound.duration)));
  } finally {
    void decoder.close();
  }
}

export const korvTranscribe = async (recording: Blob): Promise<AiRouterReplyRecord> =>
  window.KorvaAIService!.transcribe(await korvWavBase64(recording));

/** What was said in a recording: what the browser has heard already, else what the cloud hears, else nothing. */
export async function wordsOf(recording: Blob, heard: string): Promise<string> {
  if (heard.trim()) return heard.trim();
  try {
    const { ok, text } = await korvTranscribe(recording);
    return (ok && text?.trim()) || '';
  } catch {
    return '';
  }
}
