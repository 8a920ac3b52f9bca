import { localeNames } from '@/lib/locale';

/** The language menu of a page that has none in its header; `languageMenu` with the same `id` brings it to life. */
export const LanguageMenu = ({ id }: { id: string }) => (
  <div id={`${id}Wrap`} class="language-switcher">
    <button
      id={`${id}Btn`}
      class="language-btn"
      type="button"
      aria-haspopup="menu"
      aria-expanded="false"
      aria-controls={`${id}Menu`}
      aria-labelledby={`${id}Btn ${id}Label`}
      data-i18n-aria-label="language.choose"
    >
      <span aria-hidden="true">🌐</span>
      <span id={`${id}Label`} class="language-name" data-i18n="language.current" />
      <small aria-hidden="true">⌄</small>
    </button>
    <div id={`${id}Menu`} class="menu" role="menu" data-i18n-aria-label="language.choose" hidden>
      {(['zh-CN', 'en', 'fr'] as const).map((code) => (
        <button
          key={code}
          type="button"
          role="menuitemradio"
          aria-checked="false"
          data-locale={code}
          lang={code}
        >
          {localeNames[code]}
        </button>
      ))}
    </div>
  </div>
);
