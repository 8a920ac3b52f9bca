import { startLanguageButtons } from '@/i18n/language-buttons';
import { localeKey } from '@/i18n/preference';
import { safeStore, writeText } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { readLocale } from '../language';

/** Draws the moving parts of a syllabus screen, and draws them again whenever the reader chooses another language. */
export function startScreen(draw: () => void): void {
  startLanguageButtons({
    read: readLocale,
    keep: (locale) => writeText(safeStore(), localeKey, locale),
    draw,
  });

  // Back to the same place in a list, where the learner comes from one.
  byId('backLink').addEventListener('click', (event) => {
    if (history.length < 2 || !document.referrer.startsWith(`${location.origin}/`)) return;
    event.preventDefault();
    history.back();
  });
}
