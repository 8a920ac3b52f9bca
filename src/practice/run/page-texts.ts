import texts from 'texts:practice';
import { currentLocale } from '@/i18n/t';
import type { PageName } from '../pages';
import { questionTypes } from '../types/table';

export function pageText(name: 'center'): string;
export function pageText(name: PageName, part: 'title' | 'text'): string;
export function pageText(name: string, part?: string): string {
  const own = texts[currentLocale()];
  return part ? own.pages[name][part] : own[name];
}

/** What the given types of questions are called. */
export function typeNames(codes: string[]): string {
  const names = texts[currentLocale()].types;
  const official = codes.map((code) => questionTypes.toOfficialCode(code) ?? '');
  return [...new Set(official)].flatMap((code) => names[code] ?? []).join(' · ');
}
