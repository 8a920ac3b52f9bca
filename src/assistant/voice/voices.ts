import { isCantonese } from '@/lib/cantonese';
import { explainSilence } from '@/speech/silence';

/** Parts of the languages and names of voices that speak Chinese. */
const chinese = /zh|chinese|xiaoxiao|huihui|yaoyao|kangkang|tingting/i;

export const chineseVoice = <V extends Pick<SpeechSynthesisVoice, 'lang' | 'name'>>(voices: readonly V[]) =>
  voices.find((voice) => chinese.test(`${voice.lang} ${voice.name}`) && !isCantonese(voice));

/** Says so when the device has no voice for the teacher. An empty list proves nothing: some devices never fill it. */
export function explainMissingVoice(): void {
  const voices = window.speechSynthesis?.getVoices();
  if (!voices || (voices.length && !chineseVoice(voices))) explainSilence('noVoice');
}

/** iPhones speak only after a tap has made them speak once. */
export function unlockSpeech(): void {
  const speakOnce = () => window.speechSynthesis?.speak(new SpeechSynthesisUtterance(''));
  addEventListener('click', speakOnce, { once: true, capture: true });
}
