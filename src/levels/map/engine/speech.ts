import { isCantonese } from '@/lib/cantonese';

/** Reads Chinese aloud, or does nothing where the device can't. */
export function speech(synthesis: SpeechSynthesis | undefined = globalThis.speechSynthesis) {
  return function speak(text: string): void {
    if (!synthesis || !text) return;
    try {
      synthesis.cancel();
      const utterance = new SpeechSynthesisUtterance(text);
      utterance.lang = 'zh-CN';
      utterance.rate = 0.85;
      const voice = synthesis
        .getVoices()
        .find((one) => /zh|chinese/i.test(one.lang + one.name) && !isCantonese(one));
      if (voice) utterance.voice = voice;
      synthesis.speak(utterance);
    } catch {}
  };
}
