import texts from 'texts:practice';
import { currentLocale } from '@/i18n/t';
import type { PageName } from '../pages';

export function pageText(name: 'center'): string;
export function pageText(name: PageName, part: 'title' | 'text'): string;
export function pageText(name: string, part?: string): string {
  const own = texts[currentLocale()];
  return part ? own.pages[name][part] : own[name];
}
