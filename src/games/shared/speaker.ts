/** The Chinese that a game says: a recording, or else the voice of the device. One thing at a time. */
import { unlockSpeech } from '@/lib/speech/first-sound';
import { mandarinVoice } from '@/lib/speech/mandarin';
import { utter } from '@/lib/speech/utter';

/** What learners hear: a person, the device, or nothing, because it has no Chinese voice. */
export type Source = 'recording' | 'voice' | 'none';

type Speech = {
  text: string;
  /** A path from the root of the site. */
  recording?: string | null;
  /** Called when it is clear who speaks, and again where a recording can't be played. */
  onSource?(source: Source): void;
  /** Called when nothing is to be heard any more; never when something else has taken its place. */
  onEnd?(): void;
};

export function speaker(synthesis: SpeechSynthesis | undefined = window.speechSynthesis) {
  /** Whatever belongs to an earlier speech than this one comes too late to matter. */
  let current: Speech | undefined;
  let player: HTMLAudioElement | undefined;
  // Browsers load their voices when they are first asked for.
  synthesis?.getVoices();
  unlockSpeech();

  function stop(): void {
    current = undefined;
    player?.pause();
    player?.removeAttribute('src');
    player = undefined;
    synthesis?.cancel();
  }

  function end(speech: Speech, source?: Source): void {
    if (speech !== current) return;
    current = undefined;
    if (source) speech.onSource?.(source);
    speech.onEnd?.();
  }

  async function synthesise(speech: Speech): Promise<void> {
    if (speech !== current) return;
    const voice = mandarinVoice(synthesis?.getVoices() ?? []);
    if (!synthesis || !voice || !speech.text) return end(speech, 'none');
    speech.onSource?.('voice');
    const heard = await utter(synthesis, speech.text, { voice, rate: 0.92 });
    end(speech, heard ? undefined : 'none');
  }

  return {
    stop,
    speak(speech: Speech) {
      stop();
      current = speech;
      if (!speech.recording) return void synthesise(speech);
      // A file that is missing both fails and refuses to start.
      let failed = false;
      const fail = () => {
        if (!failed) void synthesise(speech);
        failed = true;
      };
      player = new Audio(`../${speech.recording}`);
      player.preload = 'auto';
      player.onended = () => end(speech);
      player.onerror = fail;
      speech.onSource?.('recording');
      player.play().catch(fail);
    },
  };
}
