/*
 * Runs as soon as the page is read: the page carries its own texts, so that it speaks the learner's language before any
 * dictionary has arrived.
 */
import home from 'texts:learn.home';
import chips from 'texts:learn.levelcenter';
import guide from 'texts:learn.levelGuide';
import nav from 'texts:nav';
import { find } from '@/i18n/dictionaries';
import { currentLocale } from '@/i18n/t';
import { translate } from '@/i18n/translate';
import { isLocale } from '@/lib/locale';
import { languageNames } from './language-menu';

const locale = currentLocale();
if (isLocale(locale)) {
  const learn = { home: home[locale], levelcenter: chips[locale], levelGuide: guide[locale] };
  const texts = { nav: nav[locale], learn };
  translate(document, (key) => find(texts, key));
  document.getElementById('learnLangLabel')!.textContent = languageNames[locale];
}
