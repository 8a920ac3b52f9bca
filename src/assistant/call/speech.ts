import { mandarinVoice } from '@/lib/speech/mandarin';
import { utter } from '@/lib/speech/utter';

/** Pinyin and other Latin letters are for the eye. */
function spokenPart(line: string): string {
  const spoken = line
    .replace(/[A-Za-z\u0100-\u01ff]+/g, '')
    .replace(/\s{2,}/g, ' ')
    .trim();
  return spoken || line;
}

/** Some devices know their voices only some time after they are first asked. */
export function preloadVoices(): void {
  const synthesis = window.speechSynthesis;
  if (!synthesis || synthesis.getVoices().length) return;
  synthesis.addEventListener?.('voiceschanged', () => synthesis.getVoices(), { once: true });
}

export const hush = () => window.speechSynthesis?.cancel();

const isSpeaking = () => speechSynthesis.speaking || speechSynthesis.pending;

export type Speech = { over: Promise<void>; interrupt(): void };

/** Says a line. It is over, too, when the device can't say it or doesn't tell that it has. */
export function speak(line: string): Speech {
  let finish = () => {};
  const over = new Promise<void>((resolve) => {
    finish = resolve;
  });
  try {
    speechSynthesis.cancel();
    const voice = mandarinVoice(speechSynthesis.getVoices()) ?? null;
    void utter(speechSynthesis, spokenPart(line), { voice, rate: 1, pitch: 1.05 }).then(finish);
    const poll = setInterval(() => isSpeaking() || finish(), 200);
    const limit = setTimeout(finish, 12_000);
    void over.then(() => {
      clearInterval(poll);
      clearTimeout(limit);
    });
  } catch {
    finish();
  }
  return {
    over,
    interrupt() {
      hush();
      finish();
    },
  };
}
