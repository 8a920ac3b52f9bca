import type { Locale } from '@/lib/locale';
import { currentLocale } from './t';

const spellings: Record<Locale, string> = { fr: 'fr', en: 'en-GB', 'zh-CN': 'zh-CN' };

/** How the reader's language writes dates and times. */
export const spelling = (): string => spellings[currentLocale()];

/** The month has its name, so that nobody takes it for the day. */
export const dateAndTime = (date: Date): string =>
  date.toLocaleString(spelling(), { dateStyle: 'medium', timeStyle: 'short' });

export const dateInWords = (date: Date): string =>
  date.toLocaleDateString(spelling(), { dateStyle: 'medium' });

/** A day that is kept in the Chinese form, `2026/1/5`, as the reader writes it; any other text as it is. */
export function dayInWords(day: string): string {
  const locale = currentLocale();
  if (locale === 'zh-CN' || !/^\d+\/\d+\/\d+$/.test(day)) return day;
  return dateInWords(new Date(day));
}
