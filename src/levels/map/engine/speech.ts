import { mandarinVoice } from '@/lib/mandarin';

/** Reads Chinese aloud, or does nothing where the device can't. */
export function speech(synthesis: SpeechSynthesis | undefined = globalThis.speechSynthesis) {
  return function speak(text: string): void {
    if (!synthesis || !text) return;
    try {
      synthesis.cancel();
      const utterance = new SpeechSynthesisUtterance(text);
      utterance.lang = 'zh-CN';
      utterance.rate = 0.85;
      const voice = mandarinVoice(synthesis.getVoices());
      if (voice) utterance.voice = voice;
      synthesis.speak(utterance);
    } catch {}
  };
}
