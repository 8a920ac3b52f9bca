type Voice = { lang: string };

/** Engines list Cantonese voices as Chinese too, but they would teach another pronunciation. */
export const isCantonese = ({ lang }: Voice): boolean => /^(yue|zh[-_](hk|yue))/i.test(lang);

export const isMandarin = (voice: Voice): boolean => /^(zh|cmn)/i.test(voice.lang) && !isCantonese(voice);

/** The voice of the device for Chinese to be learned. */
export const mandarinVoice = <V extends Voice>(voices: readonly V[]): V | undefined =>
  voices.find(({ lang }) => lang.toLowerCase().replace('_', '-') === 'zh-cn') ?? voices.find(isMandarin);

/** Whether the device is known to have no such voice. An empty list proves nothing: some devices never fill it. */
export const lacksMandarin = (voices: readonly Voice[]): boolean =>
  voices.length > 0 && !voices.some(isMandarin);
