/** What other parts of the app say, for an answer here. */
import type { Locale } from '@/lib/locale';

type Said = Record<Locale, string>;

/** One text after another, in each language. */
export const told = (...texts: Said[]) => ({
  fr: texts.map(({ fr }) => fr).join(' '),
  en: texts.map(({ en }) => en).join(' '),
  zh: texts.map((text) => text['zh-CN']).join(''),
});
