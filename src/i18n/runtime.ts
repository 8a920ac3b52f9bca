/*
 * Describes the contract between the localisation runtime and the code that reaches it through
 * window.KorvaI18n. That property is optional because the runtime may arrive after its callers,
 * which either use optional chaining or wait in runtimeOfPage.
 */
import type { Locale } from '@/lib/locale';

export type LanguageEntry = { direction: string; status: string; userSelectable: boolean };
export type LanguageScope = {
  defaultLocale: string;
  fallbackLocale: string;
  locales: Record<string, LanguageEntry>;
};

/** The localisation runtime of a page. */
export interface KorvaI18n {
  version: string;
  init(options?: { locale?: string; root?: ParentNode; persist?: boolean }): Promise<string>;
  /**
   * Resolves to the language really shown, which can be the fallback; an overtaken request
   * resolves to the outcome of the latest one.
   */
  setLocale(
    locale: string,
    options?: { root?: ParentNode; persist?: boolean; fromInit?: boolean },
  ): Promise<string>;
  apply(root?: ParentNode): void;
  /** The text, or the key itself when no dictionary has it. */
  t(key: string, variables?: Record<string, unknown>): string;
  /**
   * Undefined until a first change has got its dictionary.
   */
  getLocale(): string | undefined;
  getAvailableLocales(): Promise<(LanguageEntry & { code: string })[]>;
  getScope(): Promise<LanguageScope>;
  preloadAllLocales(): Promise<void>;
}

export type LocaleChange = CustomEvent<{ locale: Locale; direction: 'ltr' | 'rtl' }>;

declare global {
  interface Window {
    KorvaI18n?: KorvaI18n;
  }
  interface DocumentEventMap {
    'korva:locale-changed': LocaleChange;
  }
}
