import { currentLocale } from '@/i18n/t';
import type { Locale } from '@/lib/locale';

/**
 * Texts that a script carries in all languages, so that it speaks the reader's own from its first moment. Names in single
 * braces are filled in, each once.
 */
export function phrases<T>(texts: Record<Locale, T>) {
  return (
    key: { [K in keyof T]: T[K] extends string ? K : never }[keyof T],
    values: Record<string, string | number> = {},
  ) => {
    const own = texts[currentLocale() as Locale] ?? texts['zh-CN'];
    return Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`{${name}}`, () => String(value)),
      own[key] as string,
    );
  };
}
