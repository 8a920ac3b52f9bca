import { isLocale, type Locale } from '../locale';

type Speech = {
  /** How speech engines name the language. */
  tag: string;
  /** Parts of the names of good voices, the best first. */
  voices: string[];
};

const languages: Record<Locale, Speech> = {
  'zh-CN': {
    tag: 'zh-CN',
    voices: 'Xiaoxiao,Yunxi,Yunyang,Huihui,Yaoyao,Kangkang,Microsoft,Google 普通话,Chinese'.split(','),
  },
  en: {
    tag: 'en-US',
    voices: 'Microsoft Aria,Microsoft Guy,Microsoft Jenny,Google US English,Samantha,Alex,English'.split(','),
  },
  fr: {
    tag: 'fr-FR',
    voices: 'Microsoft Denise,Microsoft Henri,Google français,French,Thomas,Audrey'.split(','),
  },
};

/** Callers may name any language; one that we don't know is treated like Chinese. */
export const speechOf = (language: string) => languages[isLocale(language) ? language : 'zh-CN'];

/** Among the voices for a language, those that come over the network sound best, and some of them better than others. */
export function bestVoice(
  voices: readonly SpeechSynthesisVoice[],
  language: string,
): SpeechSynthesisVoice | undefined {
  const remote = voices.filter(({ localService }) => !localService);
  const named = speechOf(language).voices.map((part) => remote.find(({ name }) => name.includes(part)));
  return named.find(Boolean) ?? remote[0] ?? voices.find((voice) => voice.default) ?? voices[0];
}
