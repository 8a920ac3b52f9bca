/*
 * Supplies the wording of the error book: its own texts, the ones it shares with other learner
 * pages, and the names of levels.
 */
import common from 'texts:learn.common';
import errorBook from 'texts:learn.errorBook';
import type { ExamCatalogue } from '@/exams/catalogue/catalogue';
import { phrases } from '@/i18n/phrases';
import { currentLocale } from '@/i18n/t';
import type commonTexts from '@/i18n/texts/fr.json';
import type ownTexts from '../texts/fr.json';

type Own = (typeof ownTexts)['learn']['errorBook'];
type Common = (typeof commonTexts)['learn']['common'];

export const say = phrases<Own>(errorBook);

const one = phrases<Common>(common);
/**
 * Joined without a space, so several keys form one run of text.
 */
export const shared = (...keys: (keyof Common)[]) => keys.map((key) => one(key)).join('');

const oral: Record<string, keyof Own> = {
  hskk_c: 'hskkBeginner',
  hskk_m: 'hskkIntermediate',
  hskk_s: 'hskkAdvanced',
};

/**
 * Oral levels have texts of their own; others use the catalogue's label or, failing that, the key.
 * Outside Chinese, "HSK 3 三级" would become "HSK 3".
 */
export function levelLabel(key: string, catalogue?: ExamCatalogue): string {
  if (oral[key]) return `HSKK ${say(oral[key])}`;
  const label = catalogue?.META.labels[key] ?? key;
  // The name of the level stands behind its number, in Chinese.
  return currentLocale() === 'zh-CN' ? label : label.replace(/[ ·]*\p{Script=Han}+$/u, '');
}
