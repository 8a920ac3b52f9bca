import examprep from 'texts:learn.examprep';
import nav from 'texts:nav';
import { find } from '@/i18n/dictionaries';
import { languageMenu } from '@/i18n/language-menu';
import { expectedLocale } from '@/i18n/localisation';
import { phrases } from '@/i18n/phrases';
import { translate } from '@/i18n/translate';
import type { Locale } from '@/lib/locale';

declare global {
  interface Window {
    toastComingSoon?(): void;
  }
}

/** Shows the page in a language before the dictionaries have come. */
function showIn(locale: Locale): void {
  const texts = { nav: nav[locale], learn: { examprep: examprep[locale] } };
  document.documentElement.lang = locale;
  translate(document, (key) => find(texts, key));
  shortenProfile(locale);
}

/** The bar has room for one word. */
const profile: Record<Locale, string> = { fr: 'Compte', en: 'Account', 'zh-CN': '个人中心' };

function shortenProfile(locale: Locale): void {
  const label = document.querySelector('.bottom-nav [data-i18n="nav.profile"]');
  // The rail's script takes the labels over once it runs.
  if (label) label.textContent = profile[locale];
}

window.toastComingSoon = () => {
  const bubble = document.createElement('div');
  bubble.className = 'prep-toast';
  bubble.setAttribute('role', 'status');
  bubble.textContent = phrases<{ jsComingSoon: string }>(examprep)('jsComingSoon');
  document.body.append(bubble);
  setTimeout(() => bubble.remove(), 2200);
};
for (const card of document.querySelectorAll('[data-later]'))
  card.addEventListener('click', () => window.toastComingSoon!());

document.addEventListener('korva:locale-changed', ({ detail }) => shortenProfile(detail.locale));
showIn(expectedLocale());
languageMenu({ id: 'examprepLang', chosen: showIn });
