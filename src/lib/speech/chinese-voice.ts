/** The Chinese that learners hear: a recording where there is one, else the voice of the device. */
import type {} from '@/speech/player/korva-audio';
import type {} from '@/speech/voice/service';

/** A Chinese voice is known to be there. Some browsers tell their voices only after a moment. */
export function canHear(): boolean {
  const service = window.KorvaVoiceService;
  return !!service?.getVoices().length && !service.lacksVoice('zh-CN');
}

/** Resolves as soon as the voices are known, or when nobody should wait for them any longer. */
export function voicesKnown(patience: number): Promise<void> {
  return new Promise((resolve) => {
    if (canHear()) return resolve();
    const synthesis = window.speechSynthesis;
    const end = () => {
      synthesis?.removeEventListener?.('voiceschanged', end);
      resolve();
    };
    synthesis?.addEventListener?.('voiceschanged', end);
    setTimeout(end, patience);
  });
}

/** Until the first press on a page, browsers keep it silent. */
export const maySpeak = (): boolean => navigator.userActivation?.hasBeenActive ?? true;

export function speak(
  text: string,
  { slow = false, recording = '', onEnd = (_silent?: boolean) => {} } = {},
): void {
  window.KorvaAudio?.play(
    { refId: recording, text, lang: 'zh-CN' },
    { rate: slow ? 0.65 : 0.9, playbackRate: slow ? 0.75 : 1, onEnd },
  );
}

export const hush = (): void => window.KorvaAudio?.stop();
