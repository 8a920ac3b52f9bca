import { currentLocale } from '@/i18n/t';
import { type LocalisedText, pick } from '@/lib/locale';

/** The text in the reader's language, else in the one most likely to help. */
export function localised(text: LocalisedText | string | null | undefined, locale = currentLocale()): string {
  const known = locale.startsWith('en') ? 'en' : locale.startsWith('fr') ? 'fr' : 'zh-CN';
  return pick(text ?? undefined, known);
}
