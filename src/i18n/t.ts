import { fill } from '@/lib/text';
import type { TextKey } from '@/lib/text-key';
import { storedLocale } from './preference';
import type {} from './runtime';

/** The text of a key in the current language, else the caller's built-in text. */
export function t(key: TextKey, fallback: string, variables?: Record<string, unknown>): string {
  const runtime = window.KorvaI18n;
  const text = runtime?.getLocale() ? runtime.t(key, variables) : '';
  return text && text !== key ? text : fill(fallback, variables);
}

/** The language shown now; before the dictionaries arrive, the stored one. */
export function currentLocale(): string {
  return window.KorvaI18n?.getLocale() || storedLocale() || document.documentElement.lang || 'fr';
}

/** Draws a view at once, and again whenever the language changes. */
export function followLocale(draw: (locale: string) => void): void {
  draw(currentLocale());
  document.addEventListener('korva:locale-changed', (event) => draw(event.detail.locale));
}
