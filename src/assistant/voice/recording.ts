import { recordSound, release } from '@/lib/speech/recording';

export type Recording = { microphone: MediaStream; stop(): void };

/** Rejects where there is no microphone or the learner refuses it. */
export const askForMicrophone = async () =>
  release(await navigator.mediaDevices.getUserMedia({ audio: true }));

/**
 * Records until it is stopped, then gives the microphone back and hands over what it recorded. Rejects where there is no
 * microphone or the learner refuses it. Without `wanted` any more when the learner has agreed, it gives nothing.
 */
export async function record(
  onEnd: (sound: Blob) => void,
  audio: MediaTrackConstraints | true = true,
  wanted = () => true,
): Promise<Recording | undefined> {
  const microphone = await navigator.mediaDevices.getUserMedia({ audio });
  try {
    if (!wanted()) {
      release(microphone);
      return undefined;
    }
    const recorder = recordSound(microphone, (sound) => {
      release(microphone);
      onEnd(sound);
    });
    return { microphone, stop: () => recorder.state !== 'inactive' && recorder.stop() };
  } catch (error) {
    release(microphone);
    throw error;
  }
}
