import { type Language, languageOf, localeOf } from '@/lib/locale';

/** The language that an address names, else the browser's, else French. */
export const languageHere = (search = location.search, browser = navigator.language): Language =>
  (search.match(/lang=(fr|zh|en)/)?.[1] as Language | undefined) ?? languageOf(localeOf(browser) ?? 'fr');
