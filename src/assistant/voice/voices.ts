import { explainSilence } from '@/frame/silence';
import { lacksMandarin } from '@/lib/mandarin';

/** Says so when the device has no voice for the teacher. */
export function explainMissingVoice(): void {
  const voices = window.speechSynthesis?.getVoices();
  if (!voices || lacksMandarin(voices)) explainSilence('noVoice');
}

/** iPhones speak only after a tap has made them speak once. */
export function unlockSpeech(): void {
  const speakOnce = () => window.speechSynthesis?.speak(new SpeechSynthesisUtterance(''));
  addEventListener('click', speakOnce, { once: true, capture: true });
}
