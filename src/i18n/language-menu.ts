import { type Locale, localeNames, localeOf } from '@/lib/locale';
import { byId } from '@/lib/page/by-id';
import type { TextKey } from '@/lib/text-key';
import { dropDown } from '@/ui/drop-down';
import { storeLocale } from './preference';
import type {} from './runtime';
import { runtimeOfPage, startTexts } from './start';
import { currentLocale } from './t';

type Wiring = {
  /** How the ids of its parts begin: `lpLang` for `lpLangBtn`, `lpLangMenu` and, if there is one, `lpLangLabel`. */
  id: string;
  /** Everything that offers a language, when the menu is not the only place. */
  options?: string;
  /** The language that shows. */
  current?(): Locale;
  /** Changes it. */
  choose(locale: Locale): unknown;
};

/** Wires a menu of languages; it always marks the language that shows, whoever has changed it. */
export function bindLanguages({
  id,
  options = `#${id}Menu [data-locale]`,
  current = currentLocale,
  choose,
}: Wiring): void {
  const button = byId(`${id}Btn`);
  const menu = byId(`${id}Menu`);
  const label = document.getElementById(`${id}Label`);
  const items = [...document.querySelectorAll<HTMLElement>(options)];
  const open = dropDown(button, menu);

  const mark = () => {
    const shown = current();
    if (label) label.textContent = localeNames[shown];
    for (const item of items) {
      const chosen = item.dataset['locale'] === shown;
      item.classList.toggle('is-active', chosen);
      for (const state of ['aria-checked', 'aria-pressed'])
        if (item.hasAttribute(state)) item.setAttribute(state, String(chosen));
    }
  };
  for (const item of items)
    item.addEventListener('click', () => {
      const locale = localeOf(item.dataset['locale']);
      if (!locale) return;
      open(false);
      // Kept at once: the learner may leave the page before the dictionary is there.
      storeLocale(locale);
      choose(locale);
    });
  document.addEventListener('korva:locale-changed', mark);
  mark();
}

export type LanguageMenuSettings = {
  id: string;
  /** Key of the window's title, where it differs from the one that the page is authored with. */
  title?: TextKey;
  /** Runs when the reader has chosen, before the dictionary is there. */
  chosen?(locale: Locale): void;
};

/** The language menu of a page. It starts the texts of the page as well. */
export function languageMenu({ id, title, chosen }: LanguageMenuSettings): void {
  bindLanguages({
    id,
    async choose(locale) {
      chosen?.(locale);
      await (await runtimeOfPage()).setLocale(locale).catch(() => {});
    },
  });
  if (title)
    document.addEventListener('korva:locale-changed', () => {
      const text = window.KorvaI18n!.t(title);
      if (text !== title) document.title = `${text} | KorvaNest`;
    });
  startTexts().catch(() => {});
}
