import type { Locale } from '@/lib/locale';
import { fill } from '@/lib/text';
import { currentLocale } from './t';

/**
 * Texts that a script carries in all languages (`import texts from 'texts:…'`), so that it speaks the reader's own from its
 * first moment.
 */
export function phrases<T>(texts: Record<Locale, T>) {
  return (
    key: { [K in keyof T]: T[K] extends string ? K : never }[keyof T],
    values?: Record<string, unknown>,
  ): string => fill(texts[currentLocale()][key] as string, values);
}
