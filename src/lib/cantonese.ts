/** Engines list Cantonese voices as Chinese too, but they would teach another pronunciation. */
export const isCantonese = ({ lang }: { lang: string }): boolean => /^(yue|zh[-_](hk|yue))/i.test(lang);
