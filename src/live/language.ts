import type { Locale } from '@/lib/locale';

/** As the screens of a lesson write a language in their addresses and tables. */
export type Language = 'fr' | 'zh' | 'en';

export const languageOf = (locale: Locale): Language => (locale === 'zh-CN' ? 'zh' : locale);
export const localeOfLanguage = (language: Language): Locale => (language === 'zh' ? 'zh-CN' : language);

/** The language that an address names, else the browser's, else French. */
export function languageHere(search = location.search, browser = navigator.language): Language {
  const named = search.match(/lang=(fr|zh|en)/)?.[1] as Language | undefined;
  if (named) return named;
  const code = (browser || 'fr').toLowerCase();
  return code.startsWith('zh') ? 'zh' : code.startsWith('en') ? 'en' : 'fr';
}
