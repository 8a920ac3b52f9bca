import type { Locale } from '@/lib/locale';
import { currentLocale } from './t';

/**
 * Texts that a script carries in all languages (`import texts from 'texts:…'`), so that it speaks the reader's own from its
 * first moment. Names in braces are filled in; the texts of exams have them in single ones.
 */
export function phrases<T>(texts: Record<Locale, T>) {
  return (
    key: { [K in keyof T]: T[K] extends string ? K : never }[keyof T],
    values: Record<string, unknown> = {},
  ): string =>
    (texts[currentLocale()][key] as string).replace(/\{?\{(\w+)\}\}?/g, (whole, name) =>
      Object.hasOwn(values, name) ? String(values[name]) : whole,
    );
}
