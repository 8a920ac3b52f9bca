import { type Locale, type LocalisedText, localeOf, pick } from '@/lib/locale';
import { whenBack } from '@/lib/page/when-back';
import { fill } from '@/lib/text';
import type { TextKey, TextValues } from '@/lib/text-key';
import { pageText } from './page-texts';
import { storedLocale } from './preference';
import type {} from './runtime';
import { translate } from './translate';

/** The text of a key in the current language. */
function textOf(key: string): string {
  const runtime = window.KorvaI18n;
  const text = runtime?.getLocale() ? runtime.t(key) : window.KorvaTexts && pageText(key, currentLocale());
  return text && text !== key ? text : '';
}

type Variables = Record<string, unknown>;
type Filled<Key extends TextKey> = Key extends keyof TextValues
  ? [Record<TextValues[Key], unknown>]
  : [Variables?];

/** The text of a key in the current language, else the caller's built-in text if it has one. */
export function t<Key extends TextKey>(key: Key, ...values: Filled<Key>): string;
export function t<Key extends TextKey>(key: Key, fallback: string, ...values: Filled<Key>): string;
export function t(key: TextKey, second?: string | Variables, third?: Variables): string {
  const [fallback, variables] = typeof second === 'string' ? [second, third] : [key, second];
  return fill(textOf(key) || fallback, variables);
}

/** Writes the texts of marked elements that a script has put into the page. */
export const translatePart = (part: ParentNode): void => translate(part, (key) => textOf(key) || undefined);

/** The language shown now; before the dictionaries arrive, the stored one. */
export function currentLocale(): Locale {
  const code = window.KorvaI18n?.getLocale() || storedLocale() || document.documentElement.lang;
  return localeOf(code) ?? 'fr';
}

/** The text in the current language, else in the one most likely to help. */
export const localised = (text: LocalisedText | string | null | undefined): string =>
  pick(text, currentLocale());

/**
 * Draws a view: at once, and again when the reader changes the language or comes back to the page. The dictionaries, which
 * arrive in the language shown already, change nothing in it.
 */
export function followLocale(draw: () => void): void {
  let shown = currentLocale();
  draw();
  document.addEventListener('korva:locale-changed', () => {
    if (shown === currentLocale()) return;
    shown = currentLocale();
    draw();
  });
  whenBack(draw);
}

/** For pages whose questions speak the reader's language: another language opens the page anew, and so does coming back. */
export function reloadWithLocale(): void {
  let isNew = true;
  followLocale(() => {
    if (!isNew) location.reload();
    isNew = false;
  });
}
