import { isLocale } from '@/lib/locale';
import { readText, safeStore } from '@/lib/storage';
import { badgeText, unreadCount } from './bell';
import { levelGuide } from './guide';
import { languageMenu } from './language-menu';
import { storedLevel } from './level';
import { renderContinue, renderStats } from './progress-cards';

let level = storedLevel();
const repaint = levelGuide((selected) => {
  level = selected;
  renderContinue(level);
  renderStats(level);
});

const badge = document.getElementById('bellBadge')!;
badge.textContent = badgeText(unreadCount(safeStore()));
badge.hidden = !badge.textContent;

// Everything stands in the chosen language by now. Without a choice the texts wait for the runtime to settle on one.
if (isLocale(readText(safeStore(), 'korv_ui_locale_v1'))) window.__korvaClearI18nPending?.();

document.addEventListener('korva:stats-changed', () => renderStats(level));
document.addEventListener('korva:locale-changed', repaint);
// Answers given on another page, or a new day, show when the learner comes back.
addEventListener('pageshow', () => setTimeout(repaint, 250));
document.addEventListener('visibilitychange', repaint);

languageMenu();
