/** The HSK 1 skill questions: one set a tab, in Chinese. Nothing is kept or sent. */
import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { metAll, metAt } from '@/lib/progress/met';
import { canHear, hush, voicesKnown } from '@/lib/speech/chinese-voice';
import { understood } from '../understood';
import type { SkillItem, Tab } from './item';
import type { Reading } from './read-along';
import { isFinished, type SkillSet, started, tabOf, withPick } from './rules';
import { Nothing, QuestionCard, ResultCard } from './view';

const folder = '../data/hsk1/skills';
const DATA: Record<Tab, string> = {
  rc: `${folder}/rc.json`,
  lp: `${folder}/lp.json`,
  fe: `${folder}/fe.json`,
};
const READING_JSON = `${folder}/reading.json`;
const READING_MANIFEST = `${folder}/manifest.json`;

/** Some browsers tell their voices only after a moment; nobody waits longer for them. */
const patience = 400;

/**
 * A failed answer throws, while one whose `items` isn't an array counts as an empty list.
 */
async function itemsOf<T>(address: string): Promise<T[]> {
  const answer = await fetch(address, { cache: 'no-store' });
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
  const { items } = await answer.json();
  return Array.isArray(items) ? items : [];
}

/** Without a Chinese voice, what only the device can say is left out. */
const canAsk = ({ materials = [] }: SkillItem) =>
  canHear() || !materials.some((material) => material.kind === 'audio' && !material.audioUrl);

export function startSkills(): void {
  const stage = byId('stage');
  const lists = new Map<Tab, SkillItem[]>();
  const tabs = document.querySelectorAll<HTMLElement>('.tab[data-t]');
  let tab: Tab = 'rc';
  let set: SkillSet | undefined;
  let reading: Reading | undefined;
  // Started once for all tabs. A failure is caught here, so `start` can wait for it and still open
  // the tabs that need no reading text.
  const readingLoaded = loadReading().catch((error) => console.warn('[skills]', error));
  // Kept apart from the clock, so that drawing the results again doesn't lengthen the time taken.
  let finishedAt = 0;

  /** What one has to understand for an answer. */
  function textsOf({ stem, materials = [], options, sourceRef }: SkillItem): string[] {
    // Needs `reading`, which is why `start` waits for `readingLoaded` before it sifts the
    // questions; without it a passage adds no words to the list.
    const passage = materials.some(({ kind }) => kind === 'passage')
      ? (reading?.texts.find(({ id }) => id === sourceRef)?.paragraphs ?? [])
      : [];
    return [
      stem,
      ...materials.flatMap((one) => ('text' in one ? one.text : 'say' in one ? (one.say ?? '') : [])),
      ...passage.map(({ zh }) => zh),
      ...options.map(({ content }) => content),
    ];
  }

  function draw(): void {
    if (!set) return;
    // Asked before `isFinished`, which is also true of an empty set. If the tab has questions this
    // device can ask, `understood` has left them all out and the reason is `tooEarly`; otherwise
    // it is `noVoice`.
    if (!set.items.length)
      render(<Nothing why={lists.get(tab)?.some(canAsk) ? 'tooEarly' : 'noVoice'} />, stage);
    else if (isFinished(set))
      render(<ResultCard tab={tab} set={set} now={finishedAt} restart={() => start(tab)} />, stage);
    else
      render(
        <QuestionCard
          tab={tab}
          set={set}
          reading={reading}
          pick={(key) => {
            // The new set must be in place before `draw`, which opens the analysis that is then
            // scrolled into view.
            set = withPick(set!, key);
            draw();
            stage.querySelector('.sk-analysis')?.scrollIntoView({ block: 'nearest' });
          }}
          next={next}
          restart={() => start(tab)}
        />,
        stage,
      );
  }

  function show(): void {
    draw();
    scrollTo({ top: 0, behavior: 'instant' });
  }

  function next(): void {
    hush();
    set = { ...set!, index: set!.index + 1 };
    // Written at each step, but shown only once a step has gone past the last question.
    finishedAt = Date.now();
    show();
    stage.querySelector<HTMLElement>('h2')?.focus({ preventScroll: true });
  }

  // Begins a fresh set when the page opens, a tab is clicked or a set is restarted. `tab` changes
  // before the first wait, so a load that ends late can tell that it is no longer wanted.
  async function start(wanted: Tab): Promise<void> {
    hush();
    tab = wanted;
    for (const button of tabs) {
      const isHere = button.dataset['t'] === tab;
      button.classList.toggle('active', isHere);
      button.setAttribute('aria-pressed', String(isHere));
    }
    try {
      // A list fetched before is used again. If the met words can't be had, `metAll` takes their
      // place, so that failure alone doesn't lead to the error message.
      const [items, met] = await Promise.all([
        lists.get(wanted) ?? itemsOf<SkillItem>(DATA[wanted]),
        metAt('1').catch(() => metAll),
        voicesKnown(patience),
        readingLoaded,
      ]);
      // Kept even if the tab has changed, so coming back needs no second fetch.
      lists.set(wanted, items);
      // Another tab was chosen meanwhile.
      if (tab !== wanted) return;
      set = started(understood(items.filter(canAsk), textsOf, met), Date.now());
      show();
    } catch (error) {
      console.warn('[skills]', error);
      if (tab === wanted)
        render(
          <p class="run-body" role="alert">
            加载失败，请检查网络。
          </p>,
          stage,
        );
    }
  }

  async function loadReading(): Promise<void> {
    const [texts, sounds] = await Promise.all([
      itemsOf<Reading['texts'][number]>(READING_JSON),
      itemsOf<Reading['sounds'][number]>(READING_MANIFEST),
    ]);
    reading = { texts, sounds };
    draw();
  }

  for (const button of tabs) button.addEventListener('click', () => void start(tabOf(button.dataset['t']!)));
  addEventListener('pagehide', hush);
  void start(tabOf(new URLSearchParams(location.search).get('t')));
}
