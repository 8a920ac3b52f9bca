/** The grammar points of HSK 1, each opening to its explanation, its examples and its exercises. */
import { render } from 'preact';
import { languageMenu } from '@/i18n/language-menu';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { canHear, speak } from '@/lib/speech/chinese-voice';
import type { PublishedPoint } from '../point';
import { PointList } from './view';

const listFile = '../data/published/parts/hsk1-pilot/grammar_points.json';

/**
 * A bad status and a body without a list both throw, so the caller has one path for every failure.
 * With no-cache the browser asks the server before it reuses a stored copy.
 */
async function fetchPoints(): Promise<PublishedPoint[]> {
  const answer = await fetch(listFile, { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`${listFile}: ${answer.status}`);
  const { items } = await answer.json();
  if (!Array.isArray(items)) throw new Error(`${listFile}: no items`);
  return items;
}

export function startGrammarList(): void {
  // A string here means that there is no list to show; drawing tells the cases apart by that type.
  let points: PublishedPoint[] | 'loading' | 'failed' = 'loading';
  // Holds positions counted from 1, not ids. It is changed in place, so each change needs a draw
  // to show.
  const open = new Set<number>();
  const container = byId('grammarList');

  function toggle(n: number): void {
    // Deleting returns false when the entry was closed, and only then is it added.
    if (!open.delete(n)) open.add(n);
    draw();
  }

  function draw(): void {
    render(
      typeof points === 'string' ? (
        <p class="soft" role="status">
          {t(points === 'loading' ? 'learn.grammarlist.loading' : 'learn.grammarlist.loadFail')}
        </p>
      ) : (
        <PointList
          points={points}
          open={open}
          toggle={toggle}
          say={canHear() ? (text) => speak(text) : undefined}
        />
      ),
      container,
    );
  }

  languageMenu({ id: 'glLang' });
  followLocale(draw);
  // Voices can arrive after the first draw; drawing again then brings the buttons for listening.
  window.speechSynthesis?.addEventListener?.('voiceschanged', draw);
  fetchPoints()
    .then((items) => {
      points = items;
    })
    .catch((error) => {
      console.warn('[grammar-list]', error);
      points = 'failed';
    })
    .then(draw);
}
