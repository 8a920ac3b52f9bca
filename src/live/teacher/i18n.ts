/*
 * Looks up texts in the language that the store holds and switches that language. No method keeps
 * a copy of the language: each lookup reads the store again, so a change made elsewhere on the
 * site counts from the next call. `set` stores the new language, passes it to the app's own layer
 * if there is one, and then fires `korva:locale-changed`, on which the mounted buttons mark
 * themselves anew. Texts already on the page change when `apply` is called again.
 */
import { localeKey } from '@/i18n/preference';
import { readText, type Store, safeStore, writeText } from '@/lib/device/storage';
import { type Locale, localeNames, localeOf } from '@/lib/locale';
import { sha256 } from '../digest';

export type TeacherText = string | readonly string[];
export type TeacherTexts = Record<Locale, Record<string, TeacherText>>;

/** The language layer of the teachers' screens, in step with the language of the whole app. */
export interface KorvaTeacherI18n {
  current(): Locale;
  /** The text or list of texts of a key; names in single braces are filled in. */
  t(key: string, values?: Record<string, unknown>): TeacherText;
  /** Writes the texts of the elements with `data-t` and `data-t-ph`. */
  apply(root?: ParentNode): void;
  set(locale: string): void;
  /** Fills an element, or the one of that id, with the three language buttons. */
  mount(host: string | HTMLElement): void;
  dict: TeacherTexts;
  sha256Hex(text: unknown): Promise<string>;
}

declare global {
  interface Window {
    KorvaTeacherI18n?: KorvaTeacherI18n;
  }
}

/**
 * Codes are brought to one of the three languages, so `FR-ca` becomes `fr`; a missing or
 * unsupported one becomes English.
 */
const norm = (code: unknown): Locale => localeOf(String(code ?? '')) ?? 'en';

export function korvaTeacherI18n(
  dict: TeacherTexts,
  store: Store | undefined = safeStore(),
  page: Document = document,
): KorvaTeacherI18n {
  const current = () => norm(readText(store, localeKey));

  function t(key: string, values?: Record<string, unknown>): TeacherText {
    const own = dict[current()] ?? dict['zh-CN'];
    // The reader's language comes first, then Chinese, then the key itself, so a missing text
    // shows up as its key. `Object.hasOwn` keeps a key such as `toString` from finding an
    // inherited method.
    const found = [own, dict['zh-CN']].find((texts) => Object.hasOwn(texts, key))?.[key] ?? key;
    if (typeof found !== 'string' || !values) return found;
    // The value is given through a function because `replaceAll` would read signs such as `$&` in
    // a plain string as patterns.
    return Object.entries(values).reduce(
      (text, [name, value]) => text.replaceAll(`{${name}}`, () => String(value)),
      found,
    );
  }

  function set(code: string): void {
    const locale = norm(code);
    // This has to come before the event, since its listeners ask `current()` for the language.
    writeText(store, localeKey, locale);
    try {
      // Nobody waits for it.
      window.KorvaI18n?.setLocale?.(locale, { persist: true })?.catch(() => {});
    } catch {}
    page.dispatchEvent(new CustomEvent('korva:locale-changed', { detail: { locale } }));
  }

  return {
    current,
    t,
    apply(root = page) {
      for (const element of root.querySelectorAll('[data-t]')) {
        const text = t(element.getAttribute('data-t')!);
        // A list has no single element to go into, so its key is passed over here and the caller
        // renders it.
        if (typeof text === 'string') element.textContent = text;
      }
      for (const element of root.querySelectorAll('[data-t-ph]'))
        element.setAttribute('placeholder', String(t(element.getAttribute('data-t-ph')!)));
      // The language is set on the whole document, even when `root` is just a part of it.
      page.documentElement.lang = current();
    },
    set,
    mount(host) {
      const element = typeof host === 'string' ? page.getElementById(host) : host;
      if (!element) return;
      const buttons = (['zh-CN', 'en', 'fr'] as const).map((code) => {
        const button = page.createElement('button');
        Object.assign(button, { type: 'button', lang: code, textContent: localeNames[code] });
        button.dataset['loc'] = code;
        return button;
      });
      // The marks follow the stored language and not the click, so they are also right when `set`
      // is called from code.
      const mark = () => {
        for (const button of buttons) {
          const isOn = button.dataset['loc'] === current();
          button.className = isOn ? 'on' : '';
          button.setAttribute('aria-pressed', String(isOn));
        }
      };
      element.replaceChildren(...buttons);
      element.addEventListener('click', ({ target }) => {
        const code = (target as Element).closest<HTMLElement>('[data-loc]')?.dataset['loc'];
        if (code) set(code);
      });
      page.addEventListener('korva:locale-changed', mark);
      mark();
    },
    dict,
    async sha256Hex(text) {
      const digest = await sha256(String(text));
      // Without a digest the promise is rejected, so no caller can take a missing hash for a real
      // one.
      if (digest === undefined) throw new Error('SHA-256 unavailable (need HTTPS)');
      return digest;
    },
  };
}
