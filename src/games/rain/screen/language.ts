/** The language of the page, which the learner changes on the page itself. */
import { startLanguageButtons } from '@/i18n/language-buttons';
import { recallLocale, storeLocale } from '@/i18n/preference';
import { readerLocale } from '@/lib/locale';
import { byId } from '@/lib/page/by-id';
import { bandOf } from '@/syllabus/levels';
import type { Game, OverlayKind } from '../game';
import { iconOf } from '../missions/tasks';
import { missionText, say } from '../texts';

/** Where the words come from, and how many there are. */
function drawSource({ data }: Game): void {
  const { w, c, g } = data.counts;
  const { title: t = '', published: p = '' } = data.src;
  const extra = data.level === '1' && data.rawPilot ? say('srcPilot') : '';
  byId('srcLine').textContent = t && say('src', { t, p, lv: bandOf(data.level), w, c, g, extra });
  for (const [id, count] of Object.entries({ stWords: w, stChars: c, stGram: g }))
    byId(id).textContent = String(count);
}

/** Writes everything that depends on the language or the level. */
export function drawTexts(game: Game): void {
  const { data, state, screen, field } = game;
  const lv = bandOf(data.level);
  document.title = `${say('title')} HSK ${lv} · KorvaNest`;
  field.stage.setAttribute('aria-label', say('stage'));
  byId('heroKicker').textContent = say('kicker', { lv });
  screen.settings();
  screen.hud();
  drawSource(game);
  game.ear.showStatus();
  for (const { el, m } of state.items) {
    const task = el.querySelector('.pl-task');
    if (task && m) task.textContent = `${iconOf(m)} ${missionText(m.id, 'name')}`;
  }
  if (state.running) screen.buttons();
  // Before the words have come, and if they don't, it says what it said.
  else screen.overlay(data.words.length ? 'ready' : (byId('overlay').dataset['kind'] as OverlayKind));
}

export function followLanguage(game: Game): void {
  startLanguageButtons({
    read: () => readerLocale(recallLocale()),
    keep(locale) {
      storeLocale(locale);
      void window.KorvaI18n?.setLocale(locale);
      document.dispatchEvent(
        new CustomEvent('korva:locale-changed', { detail: { locale, direction: 'ltr' } }),
      );
    },
    draw: () => drawTexts(game),
  });
}
