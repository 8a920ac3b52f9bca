import { endpoint } from '@/cloud/endpoints';
import { withTimeout } from '@/cloud/time-out';
import { recordSound, release } from '@/lib/speech/recording';
import { transcribe } from '../shared/transcribe';

const recordedMs = 3000;
const patienceMs = 12_000;

/** Why there is no recording: the learner or the browser refused, or there is no microphone to use. */
export type Refusal = 'denied' | 'none';

/** Records a few seconds. Rejects with a `Refusal`. */
export async function record(): Promise<Blob> {
  const microphone = await openMicrophone();
  try {
    const recording = await new Promise<Blob>((resolve) => {
      const recorder = recordSound(microphone, resolve);
      setTimeout(() => recorder.state !== 'inactive' && recorder.stop(), recordedMs);
    });
    if (recording.size) return recording;
  } catch {
  } finally {
    release(microphone);
  }
  throw 'none' satisfies Refusal;
}

async function openMicrophone(): Promise<MediaStream> {
  try {
    if (window.MediaRecorder) return await navigator.mediaDevices.getUserMedia({ audio: true });
  } catch (error) {
    if (['NotAllowedError', 'SecurityError'].includes((error as Error).name))
      throw 'denied' satisfies Refusal;
  }
  throw 'none' satisfies Refusal;
}

export const canTranscribe = () => !!endpoint('asr');

/** What was said, perhaps nothing; `undefined` where nobody could listen to the recording. */
export const whatWasSaid = (recording: Blob): Promise<string | undefined> =>
  withTimeout(transcribe(recording), patienceMs, 'asr').catch(() => undefined);
