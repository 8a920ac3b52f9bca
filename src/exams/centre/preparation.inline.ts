import examprep from 'texts:learn.examprep';
import nav from 'texts:nav';
import { find } from '@/i18n/dictionaries';
import { expectedLocale } from '@/i18n/localisation';
import { phrases } from '@/i18n/phrases';
import { storeLocale } from '@/i18n/preference';
import type { KorvaI18n } from '@/i18n/runtime';
import { translate } from '@/i18n/translate';
import { byId } from '@/lib/by-id';
import { type Locale, localeNames, localeOf } from '@/lib/locale';
import { dropDown } from '@/ui/drop-down';

declare global {
  interface Window {
    toastComingSoon?(): void;
  }
}

const button = byId('examprepLangBtn');
const menu = byId('examprepLangMenu');
const items = [...menu.querySelectorAll('button')];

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

function keep(code: string): void {
  storeLocale(code);
  const locale = localeOf(code) ?? 'zh-CN';
  byId('examprepLangLabel').textContent = localeNames[locale];
  for (const item of items) {
    const chosen = item.dataset['locale'] === locale;
    item.ariaChecked = String(chosen);
    item.classList.toggle('is-active', chosen);
  }
}

function start(runtime: KorvaI18n): void {
  const open = dropDown(button, menu);
  menu.addEventListener('click', (event) => {
    const locale = localeOf((event.target as HTMLElement).dataset['locale']);
    if (!locale) return;
    showIn(locale);
    keep(locale);
    runtime.setLocale(locale).then(keep, () => {});
    open(false);
  });
  document.addEventListener('korva:locale-changed', ({ detail }) => shortenProfile(detail.locale));
  runtime.init({ persist: true }).then(keep, () => {});
}

/** The runtime stands before this script, but a slow network can lose it. */
function whenThere(): void {
  if (window.KorvaI18n) start(window.KorvaI18n);
  else setTimeout(whenThere, 60);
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

showIn(expectedLocale());
whenThere();
