import { t } from '@/i18n/t';
import { voiceOf } from './rules';

/** Reads a line of the assistant out, in the language that it is written in. */
export function speakText(text: string): void {
  if (!window.speechSynthesis || !window.SpeechSynthesisUtterance) {
    window.showToast?.(t('service.speechUnsupported'));
    return;
  }
  speechSynthesis.cancel();
  const speech = new SpeechSynthesisUtterance(text);
  speech.lang = voiceOf(text);
  speech.rate = 0.95;
  const voices = speechSynthesis.getVoices();
  speech.voice = voices.find(({ lang }) => lang.toLowerCase().startsWith(speech.lang.slice(0, 2))) ?? null;
  speechSynthesis.speak(speech);
}
