import type { Locale } from '@/lib/locale';

const spellings: Record<Locale, string> = { fr: 'fr-FR', en: 'en-GB', 'zh-CN': 'zh-CN' };
const beijing = 'Asia/Shanghai';

type Parts = Intl.DateTimeFormatOptions;
/** Without a zone, the reader's own. */
const say = (at: string, locale: Locale, parts: Parts, timeZone?: string) =>
  new Intl.DateTimeFormat(spellings[locale], { ...parts, timeZone }).format(new Date(at));

/** 13:30 */
export const timeOf = (at: string, locale: Locale, zone?: string) =>
  say(at, locale, { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' }, zone);

/** mardi 5 janvier */
export const dayOf = (at: string, locale: Locale) =>
  say(at, locale, { weekday: 'long', day: 'numeric', month: 'long' });

/** mardi 5 janvier, 13:30 */
export const dayAndTime = (at: string, locale: Locale) =>
  `${dayOf(at, locale)}${locale === 'zh-CN' ? ' ' : ', '}${timeOf(at, locale)}`;

export const weekdayOf = (at: string, locale: Locale) => say(at, locale, { weekday: 'short' });
export const dateOf = (at: string, locale: Locale) =>
  String(new Date(at).getDate()) + (locale === 'zh-CN' ? '日' : '');

/** Beijing time, with its weekday where that is another one. */
export function inBeijing(at: string, locale: Locale): string {
  const weekday = say(at, locale, { weekday: 'short' }, beijing);
  const time = timeOf(at, locale, beijing);
  return weekday === weekdayOf(at, locale) ? time : `${weekday} ${time}`;
}

/** The name of the reader's time, such as “Central European Time”. */
export function zoneName(locale: Locale): string {
  const parts = new Intl.DateTimeFormat(spellings[locale], { timeZoneName: 'longGeneric' }).formatToParts();
  return parts.find(({ type }) => type === 'timeZoneName')?.value ?? '';
}

/** Times by the reader's own day. */
export function byDay(times: string[]): Map<string, string[]> {
  const days = new Map<string, string[]>();
  for (const at of times) {
    const day = new Date(at).toDateString();
    days.set(day, [...(days.get(day) ?? []), at]);
  }
  return days;
}
