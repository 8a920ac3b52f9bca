/** The browser's own recogniser, which many browsers lack. */
import { storedLocale } from '@/i18n/preference';
import { localeOf } from '@/lib/locale';
import { speechOf } from '@/lib/speech/languages';
import { recogniserOf } from '@/lib/speech/recogniser';

/** The language that the learner is expected to speak in a free conversation. */
export const knSrLang = (): string =>
  speechOf(localeOf(window.KorvaI18n?.getLocale() ?? storedLocale()) ?? 'en').tag;

export const canRecognise = () => !!recogniserOf();

type Ears = {
  language: string;
  /** Goes on after a pause. */
  continuous: boolean;
  /** Everything heard so far. */
  onText(text: string): void;
  onEnd?(failed: boolean): void;
};

/** Listens until it is stopped by the function that it gives; nothing is given where it can't. */
export function recognise({ language, continuous, onText, onEnd }: Ears): (() => void) | undefined {
  const Recogniser = recogniserOf();
  if (!Recogniser) return undefined;
  try {
    const recogniser = new Recogniser();
    recogniser.lang = language;
    recogniser.continuous = continuous;
    recogniser.interimResults = true;
    recogniser.onresult = ({ results }) =>
      onText(Array.from(results, (result) => result[0]?.transcript ?? '').join(''));
    recogniser.onerror = () => onEnd?.(true);
    recogniser.onend = () => onEnd?.(false);
    recogniser.start();
    return () => {
      try {
        recogniser.stop();
      } catch {}
    };
  } catch {
    return undefined;
  }
}

export type Sentence = { text: Promise<string>; stop(): void };

/** Hears one sentence, or what there is of it after so many milliseconds; nothing when it fails. */
export function hearSentence(
  language: string,
  longest: number,
  onText: (text: string) => void,
): Sentence | undefined {
  let heard = '';
  let finish = (_: string) => {};
  const text = new Promise<string>((resolve) => {
    finish = resolve;
  });
  const stop = recognise({
    language,
    continuous: false,
    onText(text) {
      heard = text;
      onText(text);
    },
    onEnd: (failed) => finish(failed ? '' : heard.trim()),
  });
  if (!stop) return undefined;
  const limit = setTimeout(() => finish(heard.trim()), longest);
  void text.then(() => {
    clearTimeout(limit);
    stop();
  });
  return { text, stop: () => finish('') };
}
