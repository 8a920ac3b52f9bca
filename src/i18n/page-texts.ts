import { type Locale, locales } from '@/lib/locale';
import { translate } from './translate';

declare global {
  interface Window {
    /** What this page says, in the order of `locales`: the build has put it in, so that no text waits for a dictionary. */
    KorvaTexts?: Record<string, readonly string[]>;
  }
}

export const pageText = (key: string, locale: string | undefined): string | undefined =>
  window.KorvaTexts?.[key]?.[locales.indexOf(locale as Locale)];

/** Shows a page in a language that no dictionary has arrived for. */
export function showPageIn(locale: Locale, page = document): void {
  page.documentElement.lang = locale;
  translate(page, (key) => pageText(key, locale));
}
