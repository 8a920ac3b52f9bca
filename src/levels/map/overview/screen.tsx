/*
 * Draws the list of villages and the card of one of them from the stored progress, and redraws
 * both on a choice, a change of language or newly arrived progress. The store is the single
 * source: cloud history is first written into it by adopt, then read back by renew. Until the
 * learner chooses a village, the card follows the current one.
 */
import { render } from 'preact';
import { followLocale } from '@/i18n/t';
import type {} from '@/learner/level-profile';
import { safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenReady } from '@/lib/page/ready';
import { whenProgressArrives } from '@/lib/progress/arrived';
import { adopt, type Progress, readProgress } from '../progress';
import { sayOnMap as say } from '../texts';
import { Card, type Village, Villages } from './view';

export function startMap(villages: Village[]): void {
  const store = safeStore();
  const [list, card] = [byId('villages'), byId('villageCard')];
  let progress: Progress;
  let chosen: number | undefined;

  function draw(): void {
    const at = chosen ?? progress.current;
    const shared = { villages, progress, chosen: at, say };
    render(<Villages {...shared} choose={choose} />, list);
    render(<Card {...shared} />, card);
    // Counts afresh in each land, since every one has its own legs: with current 3, legs 0, 1 and
    // 2 are walked.
    for (const land of document.querySelectorAll('.land'))
      for (const [to, leg] of land.querySelectorAll('.leg').entries())
        leg.classList.toggle('is-walked', to < progress.current);
  }
  function choose(v: number, byKey: boolean): void {
    chosen = v;
    draw();
    // Must follow draw, which puts the link for this village into the card. An unwritten village
    // has no link, so the focus then stays put.
    if (byKey) document.getElementById('villageGo')?.focus({ preventScroll: true });
  }
  /** The village where the learner is stands in the middle of the screen. */
  function bringUp(): void {
    list
      .querySelectorAll('li')
      [chosen ?? progress.current]?.scrollIntoView({ block: 'center', behavior: 'instant' });
  }

  // Has to run its callback at once: bringUp below already reads progress.
  followLocale(() => {
    progress = readProgress(store);
    draw();
  });
  bringUp();

  function renew(): void {
    // The old place is kept before rereading, so the page scrolls only if the learner has moved
    // and nothing is chosen.
    const { current } = progress;
    progress = readProgress(store);
    draw();
    if (chosen === undefined && progress.current !== current) bringUp();
  }
  whenProgressArrives(renew);
  whenReady(async () => {
    const history = await window.KorvaLevelProfile?.getHistory(50);
    if (history?.source !== 'cloud') return;
    adopt(store, history.data);
    renew();
  });
}
