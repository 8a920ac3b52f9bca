import type { KorvaI18n } from '@/i18n/runtime';
import { isLocale, localeNames } from '@/lib/locale';

/** The language menu of the top bar. It also starts the localisation runtime of the page. */
export function languageMenu(): void {
  const runtime = window.KorvaI18n;
  if (runtime) connect(runtime);
  else setTimeout(languageMenu, 60);
}

function connect(runtime: KorvaI18n) {
  const wrap = document.getElementById('learnLangWrap')!;
  const button = document.getElementById('learnLangBtn')!;
  const menu = document.getElementById('learnLangMenu')!;
  const entries = [...menu.querySelectorAll<HTMLElement>('[data-locale]')];

  const show = (open: boolean) => {
    menu.hidden = !open;
    button.setAttribute('aria-expanded', String(open));
  };
  const mark = (locale: string) => {
    document.getElementById('learnLangLabel')!.textContent = localeNames[isLocale(locale) ? locale : 'zh-CN'];
    for (const entry of entries)
      entry.setAttribute('aria-pressed', String(entry.dataset['locale'] === locale));
  };

  button.addEventListener('click', (event) => {
    event.stopPropagation();
    show(menu.hidden === true);
  });
  for (const entry of entries)
    entry.addEventListener('click', () => {
      show(false);
      void runtime.setLocale(entry.dataset['locale']!).then(mark, () => {});
    });
  document.addEventListener('click', ({ target }) => {
    if (!wrap.contains(target as Node)) show(false);
  });
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') show(false);
  });
  document.addEventListener('korva:locale-changed', ({ detail }) => mark(detail.locale));
  void runtime.init({ persist: true }).then(mark, () => {});
}
