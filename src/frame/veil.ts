import { storedLocale } from '@/i18n/preference';
import { raiseVeil } from '@/i18n/veil';

/*
 * The header and the footer are written in Chinese, the page in a language of its own. Whatever the reader would see in the
 * wrong one waits for the dictionaries.
 */
const fromBrowser = navigator.languages.some((language) => /^(en|zh)/i.test(language));
const reader = storedLocale() || (fromBrowser ? '' : 'fr');
const texts = '[data-i18n]';
if (reader !== 'zh-CN')
  raiseVeil(
    reader === document.documentElement.lang
      ? [`#header-placeholder ${texts}`, `#footer-placeholder ${texts}`]
      : [texts],
  );
