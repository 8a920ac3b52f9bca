/*
 * Lets one button start and stop a recording: a call asks for the microphone and records, and the
 * next one stops it. Only after the stop does the sound reach `take`.
 */
import { recordSound, release } from '@/lib/speech/recording';

export type VoiceNoteState = 'unsupported' | 'refused' | 'recording' | 'done';

/** Records one voice note at a time. What it gives begins a recording or ends the one that runs. */
export function voiceNotes(tell: (state: VoiceNoteState) => void, take: (audio: Blob) => void) {
  let running: MediaRecorder | undefined;
  // True while the browser asks for the microphone. Without it, a second press would open a second
  // stream.
  let asking = false;

  function record(microphone: MediaStream): void {
    running = recordSound(microphone, (sound) => {
      running = undefined;
      release(microphone);
      tell('done');
      take(sound);
    });
    tell('recording');
  }

  return async (): Promise<void> => {
    if (running) return running.stop();
    if (asking) return;
    if (!navigator.mediaDevices?.getUserMedia || !window.MediaRecorder) return tell('unsupported');
    asking = true;
    let microphone: MediaStream | undefined;
    try {
      microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
      record(microphone);
    } catch {
      // The microphone was granted but the recording didn't begin, so it has to be released here.
      if (microphone) release(microphone);
      tell('refused');
    } finally {
      asking = false;
    }
  };
}
