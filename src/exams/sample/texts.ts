/** What the screen says. It speaks the reader's language from its first moment, and keeps to it without any dictionary. */
import { pageText } from '@/i18n/page-texts';
import type {} from '@/i18n/runtime';
import { translate } from '@/i18n/translate';
import { type Locale, localeOf } from '@/lib/locale';
import { fill } from '@/lib/text';
import type own from '../texts/sample.json';
import { fallbacks } from './fallbacks';

declare global {
  interface Window {
    __H3FB?: typeof fallbacks;
    __h3Loc?: typeof locale;
    ETT?: typeof textOf;
    __h3ApplyNav?: typeof translatePage;
  }
}

export type Text = keyof (typeof own)['learn']['hsk3Exam'];
type Values = Record<string, string | number>;

/** The page itself is first to know: it takes a new language before the dictionary has arrived. */
export const locale = (): Locale => localeOf(document.documentElement.lang) ?? 'fr';

function fromRuntime(key: string): string | undefined {
  try {
    const runtime = window.KorvaI18n;
    const text = runtime?.getLocale() === locale() ? runtime.t(key) : '';
    return text === key ? undefined : text;
  } catch {
    return undefined;
  }
}

/** The text of a key, with the values for the names in braces. */
export function textOf(key: string, fallback = '', values?: Values): string {
  const text = pageText(key, locale()) || fromRuntime(key) || fallbacks[locale()][key] || fallback;
  return fill(text, values);
}

export const say = (key: Text, values?: Values): string => textOf(`learn.hsk3Exam.${key}`, '', values);

/** Writes the texts of the fixed markup. */
export const translatePage = (): void => translate(document, (key) => textOf(key) || undefined);
