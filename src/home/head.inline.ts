/* Runs before anything shows: which language the page speaks, its title, and the veil over texts that still wait for it. */
import { meetLearner } from '@/cloud/visit';
import { holdMenus } from '@/frame/public-menu';
import { localeKey, storedLocale, storeLocale } from '@/i18n/preference';
import { raiseVeil } from '@/i18n/veil';
import type { Locale } from '@/lib/locale';
import { readText, safeStore } from '@/lib/storage';

const titles: Partial<Record<string, string>> = {
  fr: 'KorvaNest — Apprendre le chinois',
  en: 'KorvaNest — Learn Chinese',
  'zh-CN': '首页',
} satisfies Record<Locale, string>;
const titleIn = (locale: string) => {
  document.title = titles[locale] ?? document.title;
};

// This page shows the learner's figures before the cloud is there.
meetLearner();

const root = document.documentElement;
const chosen = readText(safeStore(), localeKey);
if (chosen) storeLocale(chosen);
root.lang = storedLocale() || 'fr';

titleIn(chosen || 'fr');
document.addEventListener('korva:locale-changed', ({ detail }) => titleIn(detail.locale));

raiseVeil([
  // The level guide has its texts from the start.
  ...['[data-i18n]', '[data-i18n-title]', '[data-i18n-aria-label]'].map(
    (marked) => `${marked}:not(#hskGuide *)`,
  ),
  '#learnLangLabel',
  '#contBtn',
  '#statsRate',
  '#domainBlock',
]);
holdMenus();
root.setAttribute('data-hsk-bar-pending', '');
setTimeout(() => root.removeAttribute('data-hsk-bar-pending'), 8000);
