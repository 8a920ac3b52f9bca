/*
 * Runs as soon as the page is read. The page carries its own texts, and the learner's progress stands on the device: so it
 * can be read and used before any other script or dictionary has arrived.
 */
import home from 'texts:learn.home';
import chips from 'texts:learn.levelcenter';
import guide from 'texts:learn.levelGuide';
import nav from 'texts:nav';
import { normalizePublicMenu } from '@/frame/public-menu';
import { find } from '@/i18n/dictionaries';
import { storedLocale } from '@/i18n/preference';
import { currentLocale } from '@/i18n/t';
import { translate } from '@/i18n/translate';
import { byId } from '@/lib/by-id';
import { localeNames, localeOf } from '@/lib/locale';
import { paintBar } from './guide-bar';
import { storedLevel } from './level';
import { renderContinue, renderStats } from './progress-cards';

if (storedLocale()) normalizePublicMenu();
// A new visitor gets the wizard, which takes its first guess from the browser; the page behind it speaks the same language.
else document.documentElement.lang = localeOf(navigator.language) ?? 'en';

const locale = currentLocale();
const level = storedLevel();
const texts = {
  nav: nav[locale],
  learn: { home: home[locale], levelcenter: chips[locale], levelGuide: guide[locale] },
};
translate(document.body, (key) => find(texts, key));
byId('learnLangLabel').textContent = localeNames[locale];
paintBar(level);
renderContinue(level);
renderStats(level);
window.__korvaClearI18nPending?.();
