import { expectedLocale } from '@/i18n/localisation';
import { storedLocale } from '@/i18n/preference';
import { raiseVeil } from '@/i18n/veil';
import { holdMenus } from './public-menu';

/*
 * The header and the footer are written in Chinese, the page in a language of its own. Whatever the reader would see in the
 * wrong one waits for the dictionaries.
 */
const root = document.documentElement;
const reader = expectedLocale();
const hidden: string[] = [];
if (reader !== root.lang) hidden.push('[data-i18n]');
else if (reader !== 'zh-CN')
  hidden.push('#header-placeholder [data-i18n]', '#footer-placeholder [data-i18n]');
// As long as nobody has chosen a language, the rail begins in English for the French.
if (!storedLocale()) hidden.push('.kn-rail-txt', '.knr-wrap', '.bottom-nav span');
if (hidden.length) raiseVeil(hidden);
holdMenus();
// Views that bring their own texts draw before the dictionaries arrive.
root.lang = reader;
