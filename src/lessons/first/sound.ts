/** The one sound of the page: a recording, or else the voice of the device. */
import { mandarinVoice } from '@/lib/mandarin';

const mark = (button: HTMLElement, on: boolean) => button.setAttribute('data-on', on ? '1' : '0');

export function soundChannel(noVoice: () => void) {
  let current: HTMLAudioElement | undefined;
  // Browsers load their voices when they are first asked for.
  window.speechSynthesis?.getVoices();

  function stopAudio(): void {
    try {
      current?.pause();
    } catch {}
    current = undefined;
    window.speechSynthesis?.cancel();
    for (const button of document.querySelectorAll<HTMLElement>('.lc-aud')) mark(button, false);
  }

  function say(text: string, button: HTMLElement): void {
    try {
      const voice = mandarinVoice(speechSynthesis.getVoices());
      if (voice) {
        const utterance = new SpeechSynthesisUtterance(text);
        const over = () => mark(button, false);
        Object.assign(utterance, {
          voice,
          lang: voice.lang || 'zh-CN',
          rate: 0.9,
          onend: over,
          onerror: over,
        });
        mark(button, true);
        speechSynthesis.speak(utterance);
        return;
      }
    } catch {}
    mark(button, false);
    noVoice();
  }

  function speak(text: string, file: string | undefined, button: HTMLElement): void {
    stopAudio();
    if (!file || !window.Audio) {
      say(text, button);
      return;
    }
    const audio = new Audio(`../${file}`);
    current = audio;
    /** Both a broken file and a refused start come here, and neither once something else plays. */
    const instead = () => {
      if (current !== audio) return;
      current = undefined;
      say(text, button);
    };
    audio.onerror = instead;
    audio.onended = () => mark(button, false);
    mark(button, true);
    audio.play().catch(instead);
  }

  return { speak, stopAudio };
}
