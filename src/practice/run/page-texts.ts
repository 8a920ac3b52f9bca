/*
 * Looks up the names of the practice centre, its pages and the types of questions, asking for the
 * current locale at each call.
 */
import center from 'texts:practice.center';
import pages from 'texts:practice.pages';
import types from 'texts:practice.types';
import { currentLocale } from '@/i18n/t';
import type { PageName } from '../pages';
import { questionTypes } from '../types/table';

export const centerName = (): string => center[currentLocale()];

export const pageText = (page: PageName, part: 'title' | 'text'): string =>
  pages[currentLocale()][page][part];

/** What the given types of questions are called. */
export function typeNames(codes: string[]): string {
  // Codes that share an official code are named once, and a code without a name adds nothing.
  const names = types[currentLocale()];
  const official = codes.map((code) => questionTypes.toOfficialCode(code) ?? '');
  return [...new Set(official)].flatMap((code) => names[code] ?? []).join(' · ');
}
