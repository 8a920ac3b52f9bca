import { localeKey } from '@/i18n/preference';
import { readText, safeStore } from '@/lib/device/storage';
import { type Locale, readerLocale } from '@/lib/locale';

/** The language in which a game opens: that of the address comes first. */
export const gameLocale = (address = location.search, store = safeStore()): Locale =>
  readerLocale(new URLSearchParams(address).get('lang') || readText(store, localeKey));
