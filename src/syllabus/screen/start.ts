import { showPageIn } from '@/i18n/page-texts';
import { localeKey } from '@/i18n/preference';
import { byId } from '@/lib/by-id';
import { type Locale, localeOf } from '@/lib/locale';
import { safeStore, writeText } from '@/lib/storage';
import { whenBack } from '@/lib/when-back';
import { readLocale, screenLocale } from '../language';

/** Draws the moving parts of a syllabus screen, and draws them again whenever the reader chooses another language. */
export function startScreen(draw: () => void): void {
  const buttons = [...document.querySelectorAll<HTMLElement>('#langSw button')];
  const localeAt = (button: HTMLElement) => localeOf(button.dataset['lang'])!;

  function show(locale: Locale): void {
    showPageIn(locale);
    for (const button of buttons) {
      const isOn = localeAt(button) === locale;
      button.classList.toggle('on', isOn);
      button.setAttribute('aria-pressed', String(isOn));
    }
    draw();
  }

  for (const button of buttons)
    button.addEventListener('click', () => {
      writeText(safeStore(), localeKey, localeAt(button));
      show(localeAt(button));
    });
  // A page that the browser brings back may be in the language of before.
  whenBack(() => {
    if (readLocale() !== screenLocale()) show(readLocale());
  });
  show(readLocale());

  // Back to the same place in a list, where the learner comes from one.
  byId('backLink').addEventListener('click', (event) => {
    if (history.length < 2 || !document.referrer.startsWith(`${location.origin}/`)) return;
    event.preventDefault();
    history.back();
  });
}
