export type Locale = 'fr' | 'en' | 'zh-CN';
export const locales: readonly Locale[] = ['fr', 'en', 'zh-CN'];

/** Each language by its own name. */
export const localeNames: Record<Locale, string> = { fr: 'Français', en: 'English', 'zh-CN': '中文' };

/** Our language for any spelling of a code, such as `zh-Hant-TW` or `EN`. */
export function localeOf(code: string | undefined): Locale | undefined {
  return locales.find((locale) => code?.toLowerCase().startsWith(locale.slice(0, 2)));
}

/** As addresses, stored records and cloud functions write a language. */
export type Language = 'fr' | 'en' | 'zh';

export const languageOf = (locale: Locale): Language => (locale === 'zh-CN' ? 'zh' : locale);
export const localeOfLanguage = (language: Language): Locale => (language === 'zh' ? 'zh-CN' : language);

/**
 * The language of screens that do without the localisation runtime: the reader's choice, else what the browser asks for,
 * which can only be Chinese or English.
 */
export function readerLocale(choice: string, browser = navigator.language): Locale {
  if (choice) return localeOf(choice) ?? 'en';
  return localeOf(browser) === 'zh-CN' ? 'zh-CN' : 'en';
}

/** One text per language; some may be missing. */
export type LocalisedText = Partial<Record<Locale, string>>;

export function isLocale(value: unknown): value is Locale {
  return locales.includes(value as Locale);
}

/** The text in the given language, else in the one most likely to help. */
export function pick(text: LocalisedText | string | null | undefined, locale: Locale): string {
  if (typeof text === 'string') return text;
  for (const code of [locale, 'zh-CN', 'en', 'fr'] as const) if (text?.[code]) return text[code];
  return '';
}
