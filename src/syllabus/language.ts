/**
 * The language of the syllabus screens. It is fixed when a page opens and stands on its root element; the buttons of the
 * page change it there. These screens do without the localisation runtime.
 */
import { pageText } from '@/i18n/page-texts';
import { localeKey } from '@/i18n/preference';
import { readText, type Store, safeStore } from '@/lib/device/storage';
import { type Locale, readerLocale } from '@/lib/locale';
import { fill } from '@/lib/text';
import type { TextKey } from '@/lib/text-key';

export const readLocale = (store: Store | undefined = safeStore(), browser = navigator.language): Locale =>
  readerLocale(readText(store, localeKey), browser);

export const screenLocale = () => document.documentElement.lang as Locale;

export const say = (key: TextKey, values?: Record<string, unknown>): string =>
  fill(pageText(key, screenLocale()) ?? '', values);

/** A count, grouped as the reader groups digits. Numbers that only name something aren't grouped. */
export const number = (n = 0) => n.toLocaleString(screenLocale());

/** Names a number of things, which can be one. In French, none is like one. */
export const counted = (n: number, one: TextKey, many: TextKey, values?: Record<string, unknown>) =>
  say(n === 1 || (!n && screenLocale() === 'fr') ? one : many, { ...values, n: number(n) });
