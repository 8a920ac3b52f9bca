import { explainSilence } from '@/frame/silence';
import { lacksMandarin } from '@/lib/speech/mandarin';

/** Says so when the device has no voice for the teacher. */
export function explainMissingVoice(): void {
  const voices = window.speechSynthesis?.getVoices();
  if (!voices || lacksMandarin(voices)) explainSilence('noVoice');
}
