/** The one sound of the page: a recording, or else the voice of the device. */
import { mandarinVoice } from '@/lib/speech/mandarin';
import { utter } from '@/lib/speech/utter';

const mark = (button: HTMLElement, on: boolean) => button.setAttribute('data-on', on ? '1' : '0');

export function soundChannel(noVoice: () => void) {
  let current: HTMLAudioElement | undefined;
  /** A speech that was cancelled ends late, when its button may speak again. */
  let turn = 0;
  // Browsers load their voices when they are first asked for.
  window.speechSynthesis?.getVoices();

  function stopAudio(): void {
    turn++;
    try {
      current?.pause();
    } catch {}
    current = undefined;
    window.speechSynthesis?.cancel();
    for (const button of document.querySelectorAll<HTMLElement>('.lc-aud')) mark(button, false);
  }

  async function say(text: string, button: HTMLElement): Promise<void> {
    const synthesis: SpeechSynthesis | undefined = window.speechSynthesis;
    const voice = mandarinVoice(synthesis?.getVoices() ?? []);
    mark(button, !!voice);
    if (!synthesis || !voice) return noVoice();
    const mine = turn;
    await utter(synthesis, text, { voice, rate: 0.9 });
    if (mine === turn) mark(button, false);
  }

  function speak(text: string, file: string | undefined, button: HTMLElement): void {
    stopAudio();
    if (!file || !window.Audio) {
      void say(text, button);
      return;
    }
    const audio = new Audio(`../${file}`);
    current = audio;
    /** Both a broken file and a refused start come here, and neither once something else plays. */
    const instead = () => {
      if (current !== audio) return;
      current = undefined;
      void say(text, button);
    };
    audio.onerror = instead;
    audio.onended = () => mark(button, false);
    mark(button, true);
    audio.play().catch(instead);
  }

  return { speak, stopAudio };
}
