import { isCantonese } from './cantonese';

/** The voice of the device for Chinese to be learned. */
export function mandarinVoice<Voice extends { lang: string }>(voices: readonly Voice[]): Voice | undefined {
  return (
    voices.find(({ lang }) => lang.toLowerCase().replace('_', '-') === 'zh-cn') ??
    voices.find((voice) => /^(zh|cmn)/i.test(voice.lang) && !isCantonese(voice))
  );
}
