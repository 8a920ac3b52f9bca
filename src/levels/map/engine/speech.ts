/*
 * Makes a `speak` function bound to the device's speech synthesis, unlocking sound once when it is
 * made.
 */
import { unlockSpeech } from '@/lib/speech/first-sound';
import { mandarinVoice } from '@/lib/speech/mandarin';
import { utter } from '@/lib/speech/utter';

/** Reads Chinese aloud, or does nothing where the device can't. */
export function speech(synthesis: SpeechSynthesis | undefined = globalThis.speechSynthesis) {
  if (synthesis) unlockSpeech();
  return function speak(text: string): void {
    if (!synthesis || !text) return;
    // Stops what is still being read, so texts don't queue up. Voices are looked up at each call
    // because browsers may load them late.
    synthesis.cancel();
    void utter(synthesis, text, { voice: mandarinVoice(synthesis.getVoices()) ?? null, rate: 0.85 });
  };
}
