/*
 * Fetches the index of lessons and draws the catalogue from it, then draws it again when the level
 * or the progress changes. The state is `done` and `chosen`, shared by the inner functions: a
 * click or newly arrived progress sets one of them and calls `draw`, which works out the rest
 * afresh. If the index can't be had, a message with a retry button takes the place of the grid,
 * and no listener is set up.
 */
import { type ComponentChildren, render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { whenProgressArrives } from '@/lib/progress/arrived';
import { lessonNow } from '@/lib/progress/lesson-now';
import type { LessonIndex } from '../lesson';
import { readSummaries } from '../progress-store';
import { toaster } from '../toast';
import { lessonToDo, levelOf, totals } from './rules';
import { Info, Lessons, Tabs } from './view';

/** Shows the lessons that there are and will be, at the level of the address. */
export async function showCatalogue(): Promise<void> {
  const put = (id: string, content: ComponentChildren) => render(content, byId(id));
  let done = readSummaries();
  const toast = toaster();

  // A network failure, a bad status and unreadable JSON all end as undefined, so one test below
  // covers them.
  const index = (await fetch('../data/lecon/index.json', { cache: 'no-cache' })
    .then((answer) => (answer.ok ? answer.json() : undefined))
    .catch(() => undefined)) as LessonIndex | undefined;
  if (!index?.levels) {
    put(
      'ctGrid',
      <div class="app-state">
        <p>Impossible de charger l’index des leçons (data/lecon/index.json).</p>
        <button type="button" class="btn" onClick={() => location.reload()}>
          Réessayer
        </button>
      </div>,
    );
    return;
  }

  let chosen = new URLSearchParams(location.search).get('level');

  function draw(): void {
    const { id: here, level: own } = lessonNow();
    const asked = chosen ?? levelOf(index!, own);
    // A level that the index lacks falls back to `all`, which has a tab of its own. So one tab
    // carries the class `on`, and the query for it below finds an element.
    const level = index!.levels.some((one) => one.level === asked) ? asked : 'all';
    put(
      'ctMeta',
      totals(index!.levels).map((part) => <span key={part}>{part}</span>),
    );
    put('ctLevels', <Tabs index={index!} level={level} />);
    put('ctLevelInfo', <Info index={index!} level={level} />);
    byId('ctGrid').className = level === 'all' ? 'lm-allsec' : 'lm-lessons';
    const now = lessonToDo(index!.levels, done, here);
    put('ctGrid', <Lessons index={index!} level={level} done={done} now={now} />);
    const strip = byId('ctLevels');
    const tab = strip.querySelector<HTMLElement>('.on')!;
    // Centres the chosen tab: at offset 300 and 100 wide, in a strip of 400, it gives 300 - 150 =
    // 150.
    strip.scrollLeft = Math.max(0, tab.offsetLeft - (strip.clientWidth - tab.offsetWidth) / 2);
  }

  function choose(next: string): void {
    chosen = next;
    draw();
    try {
      history.replaceState(null, '', `?level=${encodeURIComponent(next)}`);
    } catch {}
    if (next !== 'all' && scrollY > 260) scrollTo({ top: 0, behavior: 'smooth' });
  }

  document.addEventListener('click', ({ target }) => {
    const button = (target as Element | null)?.closest<HTMLElement>('[data-level], [data-msg]');
    if (button?.dataset['level']) choose(button.dataset['level']);
    else if (button?.dataset['msg']) toast(button.dataset['msg']);
  });
  const renew = () => {
    done = readSummaries();
    draw();
  };
  // Back from a lesson, its progress is new.
  whenBack(renew);
  whenProgressArrives(renew);
  draw();
  // Whoever is far into a level begins where they are.
  const now = document.querySelector('.lm-lesson.is-now');
  // The first card of its list needs no scrolling, so the page then stays at its top.
  if (now && now !== now.parentElement!.firstElementChild) now.scrollIntoView({ block: 'center' });
}
