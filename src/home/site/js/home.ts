/** Starts what moves on the home page, and keeps its figures fresh. */

import { badgeText, unreadCount } from '@/home/bell';
import { levelGuide } from '@/home/guide';
import { levelHere } from '@/home/level';
import { renderContinue, renderStats } from '@/home/progress-cards';
import { languageMenu } from '@/i18n/language-menu';
import { safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { whenProgressArrives } from '@/lib/progress/arrived';

let level = levelHere();
const repaint = levelGuide((selected) => {
  level = selected;
  renderContinue();
  renderStats(level);
});

function ring(): void {
  const badge = byId('bellBadge');
  badge.textContent = badgeText(unreadCount(safeStore()));
  badge.hidden = !badge.textContent;
}
ring();
whenBack(ring);

document.addEventListener('korva:stats-changed', () => renderStats(level));
document.addEventListener('korva:locale-changed', repaint);
whenProgressArrives(repaint);
// Answers given on another page, or a new day, show when the learner comes back.
addEventListener('pageshow', () => setTimeout(repaint, 250));
document.addEventListener('visibilitychange', repaint);

languageMenu({ id: 'learnLang' });
