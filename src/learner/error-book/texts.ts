import common from 'texts:learn.common';
import errorBook from 'texts:learn.errorBook';
import type { ExamCatalogue } from '@/exams/catalogue/catalogue';
import { currentLocale, t } from '@/i18n/t';
import type commonTexts from '@/i18n/texts/fr.json';
import type { Locale } from '@/lib/locale';
import type ownTexts from '../texts/fr.json';

type Own = keyof (typeof ownTexts)['learn']['errorBook'];
type Common = keyof (typeof commonTexts)['learn']['common'];

/** The screen carries its texts in all languages, so that it speaks the reader's own from its first moment. */
const builtIn = (texts: Record<Locale, Record<string, string>>, key: string) =>
  (texts[currentLocale() as Locale] ?? texts['zh-CN'])[key]!;

export function say(key: Own, variables?: Record<string, unknown>): string {
  return t(`learn.errorBook.${key}`, builtIn(errorBook, key), variables);
}

export function shared(...keys: Common[]): string {
  return keys.map((key) => t(`learn.common.${key}`, builtIn(common, key))).join('');
}

const oral: Record<string, Own> = {
  hskk_c: 'hskkBeginner',
  hskk_m: 'hskkIntermediate',
  hskk_s: 'hskkAdvanced',
};

export function levelLabel(key: string, catalogue?: ExamCatalogue): string {
  return oral[key] ? `HSKK ${say(oral[key])}` : (catalogue?.META.labels[key] ?? key);
}
