import { mandarinVoice } from '@/lib/mandarin';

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

/** A voice that hasn't begun after so many milliseconds never will. */
const patience = 3000;

export type Speech = { over: Promise<void>; interrupt(): void };

/** Says a line. It is over, too, when the device can't say it or doesn't tell that it has. */
export function speak(line: string): Speech {
  let finish = () => {};
  const over = new Promise<void>((resolve) => {
    finish = resolve;
  });
  try {
    speechSynthesis.cancel();
    const utterance = new SpeechSynthesisUtterance(spokenPart(line));
    const voice = mandarinVoice(speechSynthesis.getVoices());
    Object.assign(utterance, { lang: 'zh-CN', rate: 1, pitch: 1.05, ...(voice && { voice }) });
    utterance.onend = utterance.onerror = finish;
    const begin = setTimeout(finish, patience);
    utterance.onstart = () => clearTimeout(begin);
    speechSynthesis.speak(utterance);
    const poll = setInterval(() => isSpeaking() || finish(), 200);
    const limit = setTimeout(finish, 12_000);
    void over.then(() => {
      clearTimeout(begin);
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
