import { currentLocale } from '@/i18n/t';
import { type LocalisedText, localeOf, pick } from '@/lib/locale';

/** The text in the reader's language, else in the one most likely to help. */
export function localised(text: LocalisedText | string | null | undefined, locale = currentLocale()): string {
  return pick(text ?? undefined, localeOf(locale) ?? 'zh-CN');
}
