/** The Chinese that a game says: a recording, or else the voice of the device. One thing at a time. */
import { mandarinVoice } from '@/lib/mandarin';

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

/** A voice that hasn't begun after so many milliseconds never will. */
const patience = 4000;

export function speaker(synthesis: SpeechSynthesis | undefined = window.speechSynthesis) {
  /** Whatever belongs to an earlier speech than this one comes too late to matter. */
  let current: Speech | undefined;
  let player: HTMLAudioElement | undefined;
  /** Some browsers forget an utterance that nobody holds, and never end it. */
  let utterance: SpeechSynthesisUtterance | undefined;
  // Browsers load their voices when they are first asked for.
  synthesis?.getVoices();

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

  function synthesise(speech: Speech) {
    if (speech !== current) return;
    const voice = mandarinVoice(synthesis?.getVoices() ?? []);
    if (!synthesis || !voice || !speech.text) return end(speech, 'none');
    utterance = new SpeechSynthesisUtterance(speech.text);
    Object.assign(utterance, { voice, lang: voice.lang || 'zh-CN', rate: 0.92 });
    const watch = setTimeout(() => end(speech, 'none'), patience);
    utterance.onstart = () => clearTimeout(watch);
    utterance.onend = () => end(speech);
    utterance.onerror = () => end(speech, 'none');
    speech.onSource?.('voice');
    synthesis.speak(utterance);
  }

  return {
    stop,
    speak(speech: Speech) {
      stop();
      current = speech;
      if (!speech.recording) return synthesise(speech);
      // A file that is missing both fails and refuses to start.
      let failed = false;
      const fail = () => {
        if (!failed) synthesise(speech);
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
