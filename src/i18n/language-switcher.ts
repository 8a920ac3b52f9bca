/*
 * Builds a floating language menu and hands it to bindLanguages, which opens it, marks the shown
 * language and calls choose after a click. The menu works without window.KorvaI18n: current then
 * falls back to storage and the browser, and choose announces the change itself.
 */
import { type Locale, localeNames, localeOf, locales } from '@/lib/locale';
import { addStyle } from '@/ui/add-style';
import { bindLanguages } from './language-menu';
import style from './language-switcher.css' with { type: 'text' };
import { storedLocale, storeLocale } from './preference';

declare global {
  interface Window {
    __korvaLangSwitch?: boolean;
  }
}

const id = 'knLangSwitch';

/** The language of the page: the runtime's, else the stored one, else the browser's, else French. */
const current = (): Locale =>
  localeOf(window.KorvaI18n?.getLocale()) ??
  localeOf(storedLocale()) ??
  localeOf(navigator.languages?.[0] ?? navigator.language) ??
  'fr';

/** A floating menu of languages, for pages with or without the localisation runtime. */
export function addLanguageSwitcher(page = document): void {
  // The parts are found by fixed ids, so a second block would duplicate them; a repeated call does
  // nothing.
  if (page.getElementById(id)) return;
  const entries = locales.map(
    (code) =>
      `<button type="button" role="menuitemradio" aria-checked="false" data-locale="${code}" lang="${code}">${localeNames[code]}</button>`,
  );
  const block = page.createElement('div');
  block.id = id;
  block.className = 'kn-lang-switch';
  addStyle('knLangStyle', style);
  block.innerHTML = `<button type="button" class="ls-btn btn btn-secondary btn-small" id="knLangBtn" aria-haspopup="menu" aria-expanded="false"
      aria-label="Changer de langue / Change language / 切换语言" aria-labelledby="knLangBtn knLangLabel"><span class="ls-ico" aria-hidden="true">🌐</span>
      <span id="knLangLabel"></span><span aria-hidden="true">⌄</span></button>
    <div class="ls-menu menu" id="knLangMenu" role="menu" hidden>${entries.join('')}</div>`;
  // The block has to be in the page before bindLanguages runs, since that looks up knLangBtn and
  // knLangMenu by id.
  (page.body ?? page.documentElement).append(block);

  bindLanguages({
    id: 'knLang',
    current,
    async choose(code) {
      // The runtime may settle on a fallback language, so its answer counts. Without a runtime, or
      // after a failure, the requested code stands.
      const shown = await window.KorvaI18n?.setLocale(code).catch(() => code);
      const locale = localeOf(shown) ?? code;
      storeLocale(locale);
      // Without a runtime nothing else sends this event, and bindLanguages moves its mark only
      // when it hears it.
      page.dispatchEvent(new CustomEvent('korva:locale-changed', { detail: { locale, direction: 'ltr' } }));
    },
  });
}
