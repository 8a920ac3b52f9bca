import { type Locale, localeOf } from '@/lib/locale';
import { fill } from '@/lib/text';
import { type Dictionary, find, type LocaleFiles } from './dictionaries';
import { pageText } from './page-texts';
import { recallLocale, storedLocale, storeLocale } from './preference';
import type { KorvaI18n, LanguageScope } from './runtime';
import ownScope from './site/locales/language-scope.json';
import { translate } from './translate';

const usable = (scope: LanguageScope, code: string) =>
  Object.hasOwn(scope.locales, code) &&
  scope.locales[code]!.status === 'phase-1' &&
  scope.locales[code]!.userSelectable === true;

const resolve = (scope: LanguageScope, code = '') =>
  usable(scope, code) ? code : scope.defaultLocale || 'zh-CN';

/** The first language of the browser that we take from it: Chinese or English. */
export function browserLocale(
  scope: LanguageScope,
  languages = navigator.languages?.length ? navigator.languages : [navigator.language],
): string | undefined {
  return languages.map(localeOf).find((code) => code && code !== 'fr' && usable(scope, code));
}

/** The language in which the runtime is about to start, for what a page shows before. */
export const expectedLocale = () => resolve(ownScope, storedLocale() || browserLocale(ownScope)) as Locale;

export function localisation(files: LocaleFiles, page = document): KorvaI18n {
  let locale: string | undefined;
  let texts: Dictionary | undefined;
  let backup: Dictionary | undefined;
  /** A language picked on this page; it outranks what is stored. */
  let picked = '';
  let requests = 0;
  let latest: Promise<string>;

  const textOf = (key: string) => pageText(key, locale) ?? find(texts, key) ?? find(backup, key);
  const apply = (root: ParentNode = page) => translate(root, textOf);

  /** Only the latest request reaches the page; those it overtakes end with its outcome. */
  async function change(
    code: string,
    { root, persist }: { root?: ParentNode; persist?: boolean },
    isLatest: () => boolean,
  ): Promise<string> {
    const scope = await files.scope();
    const fallback = scope.fallbackLocale || scope.defaultLocale || 'zh-CN';
    const asked = resolve(scope, code);
    let next = asked;
    const loaded = await files.dictionary(next).catch(() => {
      // A page that brings its texts needs no dictionary to speak the reader's language. Without a choice it stays as it is.
      if (window.KorvaTexts) {
        if (!code) next = page.documentElement.lang;
        return undefined;
      }
      next = fallback;
      return files.dictionary(fallback);
    });
    if (!isLatest()) return latest;
    locale = next;
    texts = loaded;
    const second = loaded && (await files.dictionary(fallback, 'low').catch(() => loaded));
    if (!isLatest()) return latest;
    backup = second;

    const direction = scope.locales[next]?.direction === 'rtl' ? 'rtl' : 'ltr';
    page.documentElement.lang = next;
    page.documentElement.dir = direction;
    apply(root);
    // A dictionary that failed changes what is shown, and not what the learner has chosen.
    if (persist === false || !(code || loaded)) recallLocale();
    else storeLocale(asked);
    page.dispatchEvent(new CustomEvent('korva:locale-changed', { detail: { locale: next, direction } }));
    return next;
  }

  const runtime: KorvaI18n = {
    version: '1.0.0',

    async init({ locale: asked, root, persist } = {}) {
      const scope = await files.scope();
      const code = asked || picked || recallLocale() || browserLocale(scope) || '';
      const start = runtime.setLocale(code, {
        root,
        persist: persist === true || picked !== '',
        fromInit: true,
      });
      // The other languages wait until the reader's own stands.
      start.then(runtime.preloadAllLocales, runtime.preloadAllLocales);
      return start;
    },

    setLocale(code, options = {}) {
      if (code && !options.fromInit) picked = code;
      const request = ++requests;
      latest = change(code, options, () => request === requests);
      return latest;
    },

    apply,

    t(key, variables) {
      const text = textOf(key);
      return text === undefined ? key : fill(text, variables);
    },

    getLocale: () => locale,

    getScope: () => files.scope(),

    async getAvailableLocales() {
      const scope = await files.scope();
      return Object.entries(scope.locales)
        .filter(([code]) => usable(scope, code))
        .map(([code, entry]) => ({ code, ...entry }));
    },

    async preloadAllLocales() {
      const available = await runtime.getAvailableLocales();
      await Promise.allSettled(available.map(({ code }) => files.dictionary(code, 'low')));
    },
  };
  return runtime;
}
