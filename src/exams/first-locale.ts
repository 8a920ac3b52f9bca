import { browserLocale } from '@/i18n/localisation';
import { storedLocale } from '@/i18n/preference';
import scope from '@/i18n/site/locales/language-scope.json';
import { type Locale, localeOf } from '@/lib/locale';

/** The language that the localisation runtime will choose, known before it loads: no exam begins in an unread one. */
export const firstLocale = (): Locale =>
  localeOf(storedLocale() || browserLocale(navigator.languages, scope)) ?? 'fr';
