/** Buttons, keys, and what happens to the page around the game. */
import { byId } from '@/lib/page/by-id';
import { followArrows } from '../../shared/focus';
import { prefersStill } from '../fall/effects';
import type { Game } from '../game';

/**
 * A range input doesn't count as typing, so the keys still work while the speed slider has the
 * focus.
 */
const isTyping = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input:not([type="range"]), textarea, [contenteditable]');

/**
 * Adds its listeners to the page and never removes them, so it is meant to run once per page.
 */
export function listenToPage(game: Game): void {
  const { state, run, tasks, field } = game;
  const onClick = (id: string, act: () => void) => byId(id).addEventListener('click', act);

  // Outside an active run target is false and nothing is spoken.
  const replay = () => {
    const target = run.isActive() && tasks.target();
    if (target) game.audio.speak(target);
  };
  onClick('startBtn', run.start);
  // One button serves two cases: it resumes a paused run, otherwise it starts a new one.
  onClick('ovStart', () => (state.paused ? run.pause(false) : run.start()));
  onClick('ovCfg', () =>
    byId('settings').scrollIntoView({ block: 'start', behavior: prefersStill() ? 'auto' : 'smooth' }),
  );
  onClick('pauseBtn', () => run.pause(!state.paused));
  onClick('stopBtn', run.end);
  onClick('saidBtn', tasks.said);
  onClick('replayBtn', replay);

  // The first press anywhere: at the start of a run the words would stumble over it.
  document.addEventListener('pointerdown', game.screen.unlockSound, { capture: true, once: true });

  followArrows(field.stage);
  document.addEventListener('keydown', (event) => {
    if (isTyping(event.target) || event.ctrlKey || event.metaKey || event.altKey) return;
    const key = event.key.toLowerCase();
    // Space keeps its usual effect unless something can be said.
    if (key === ' ' && run.isActive() && tasks.canBeSaid()) {
      event.preventDefault();
      // A held key repeats; the repeats are still kept from scrolling but don't answer again.
      if (!event.repeat) tasks.said();
    } else if (key === 'p' || key === 'escape') run.pause(!state.paused);
    else if (key === 'r') replay();
  });
  // Coming back doesn't resume the run; the learner does that.
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) run.pause(true);
  });

  // The keyboard of a phone covers the lower part of the window; the stage moves above it.
  const view = window.visualViewport;
  const fit = () => {
    // The 80 pixels let small changes, such as a browser bar, pass. In a window of 800 a view of
    // 450 counts as covered, and the stage becomes 450 - 96 = 354 pixels high; it never gets less
    // than 220.
    const isCovered = view!.height + view!.offsetTop < innerHeight - 80;
    document.body.classList.toggle('pl-typing', isCovered);
    field.stage.style.height = isCovered ? `${Math.max(220, Math.round(view!.height - 96))}px` : '';
  };
  view?.addEventListener('resize', fit);
  view?.addEventListener('scroll', fit);

  // The style is written in the next frame, outside the observer's own callback, so that it can't
  // set off a resize loop. A bar without height counts as 64 pixels.
  const bar = document.querySelector<HTMLElement>('.pl-controls');
  if (bar)
    new ResizeObserver(() =>
      requestAnimationFrame(() =>
        document.documentElement.style.setProperty('--plc', `${bar.offsetHeight || 64}px`),
      ),
    ).observe(bar);
}
