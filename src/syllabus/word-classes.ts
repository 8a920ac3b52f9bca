import texts from 'texts:syllabus.classes';
import type { Locale } from '@/lib/locale';

const inBrackets = /[（(][^）)]*[）)]/g;

/** The names of a word's classes, from official labels like "动、（介）": those in brackets only where there are no others. */
export function classNames(labels: string, locale: Locale): string {
  const main = labels.replace(inBrackets, '') || labels.replace(/[（）()]/g, '');
  const names = main.split('、').filter(Boolean);
  return [...new Set(names.map((name) => texts[locale][name[0]!] ?? name))].join(', ');
}
