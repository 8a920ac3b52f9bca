import home from 'texts:learn.home';
import chips from 'texts:learn.levelcenter';
import nav from 'texts:nav';
import { find } from '@/i18n/dictionaries';
import { currentLocale } from '@/i18n/t';
import { translate } from '@/i18n/translate';
import { isLocale } from '@/lib/locale';
import { readText, safeStore } from '@/lib/storage';
import { badgeText, unreadCount } from './bell';
import { levelGuide } from './guide';
import { languageMenu } from './language-menu';
import { storedLevel } from './level';
import { renderContinue, renderStats } from './progress-cards';
import { labelQuickLinks } from './quick-links';

// The page carries its own texts, so that it speaks the learner's language before any dictionary has arrived.
const locale = currentLocale();
if (isLocale(locale)) {
  const texts = { nav: nav[locale], learn: { home: home[locale], levelcenter: chips[locale] } };
  translate(document, (key) => find(texts, key));
}

let level = storedLevel();
const repaint = levelGuide((selected) => {
  level = selected;
  renderContinue(level);
  renderStats(level);
});
labelQuickLinks();
const badge = document.getElementById('bellBadge')!;
badge.textContent = badgeText(unreadCount(safeStore()));
badge.hidden = !badge.textContent;

if (isLocale(readText(safeStore(), 'korv_ui_locale_v1'))) window.__korvaClearI18nPending?.();

document.addEventListener('korva:stats-changed', () => renderStats(level));
document.addEventListener('korva:locale-changed', () => {
  repaint();
  labelQuickLinks();
});
// Answers given on another page, or a new day, show when the learner comes back.
addEventListener('pageshow', () => setTimeout(repaint, 250));
document.addEventListener('visibilitychange', repaint);

languageMenu();
