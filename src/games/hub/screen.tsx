import { render } from 'preact';
import { currentLocale, followLocale } from '@/i18n/t';
import { safeStore } from '@/lib/device/storage';
import { whenReady } from '@/lib/page/ready';
import { readPath } from '../path/progress';
import { trainLevel } from '../shared/level';
import { ownWords } from './own-words';
import type { Filter } from './rules';
import { HubView } from './view';

declare global {
  interface Window {
    /** Draws the list of games anew. */
    renderLanguageGames?: () => void;
  }
}

/** Draws the hub now, and whenever the language or the learner's records may have changed. */
export function showHub(): void {
  const store = safeStore();
  let filter: Filter = 'all';
  /** The dictionaries have come, or nobody should wait for them any longer. */
  let ready = false;
  let words: string[] = [];

  function draw(): void {
    const list = document.getElementById('gamesList');
    if (!list) return;
    list.classList.toggle('hb-wait', !ready && currentLocale() !== 'fr');
    render(
      <HubView
        games={window.KORVA_LANGUAGE_GAMES ?? []}
        filter={filter}
        level={trainLevel(store)}
        words={words}
        path={readPath(store)}
        choose={(chosen) => {
          filter = chosen;
          draw();
        }}
      />,
      list,
    );
  }

  function getReady(): void {
    ready = true;
    document.getElementById('gamesList')?.classList.remove('hb-wait');
  }

  window.renderLanguageGames = draw;
  document.addEventListener('korva:locale-changed', getReady);
  setTimeout(getReady, 8000);
  whenReady(() => followLocale(draw));
  ownWords(trainLevel(store) ?? '1', store).then(
    (own) => {
      words = own;
      draw();
    },
    // Without them, all of the level is played.
    () => {},
  );
}
