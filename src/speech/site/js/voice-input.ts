import { voiceInput } from '@/speech/input/voice-input';

// Pages can load this script twice.
if (!window.__korvaVoiceInputLoaded) {
  window.__korvaVoiceInputLoaded = true;
  const own = (document.currentScript as HTMLScriptElement | null)?.src ?? '';
  window.KorvaVoiceInput = voiceInput(own.replace(/js\/[^/]*$/, '') || '/');
}
