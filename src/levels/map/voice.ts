import { isCantonese } from '@/lib/cantonese';

/** Whether Chinese can be heard here. An empty list of voices proves nothing: some devices never fill it. */
export function canHear(synthesis: SpeechSynthesis | undefined = window.speechSynthesis): boolean {
  if (!synthesis) return false;
  const voices = synthesis.getVoices();
  return !voices.length || voices.some((voice) => /^(zh|cmn)/i.test(voice.lang) && !isCantonese(voice));
}
