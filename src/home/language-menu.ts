/*
 * Waits for the runtime on window, then connects the menu: a click asks for a locale, and the
 * label follows the one reported back.
 */
import type { KorvaI18n } from '@/i18n/runtime';
import { byId } from '@/lib/by-id';
import { localeNames, localeOf } from '@/lib/locale';
import { dropDown } from '@/ui/drop-down';

/** The language menu of the top bar. It also starts the localisation runtime of the page. */
export function languageMenu(): void {
  const runtime = window.KorvaI18n;
  // Without a runtime this looks again every 60 ms, with no limit.
  if (runtime) connect(runtime);
  else setTimeout(languageMenu, 60);
}

function connect(runtime: KorvaI18n): void {
  const menu = byId('learnLangMenu');
  const items = [...menu.querySelectorAll('button')];
  const open = dropDown(byId('learnLangBtn'), menu);

  const mark = (locale: string) => {
    byId('learnLangLabel').textContent = localeNames[localeOf(locale) ?? 'zh-CN'];
    for (const item of items) item.ariaPressed = String(item.dataset['locale'] === locale);
  };

  for (const item of items)
    item.addEventListener('click', () => {
      open(false);
      runtime.setLocale(item.dataset['locale']!).then(mark, () => {});
    });
  // Listening starts before init, so a change announced meanwhile is marked too.
  document.addEventListener('korva:locale-changed', ({ detail }) => mark(detail.locale));
  runtime.init({ persist: true }).then(mark, () => {});
}
