/** The three lists of the official syllabus: words, characters, points of grammar. */
import { type ComponentChildren, render, type VNode } from 'preact';
import { byId } from '@/lib/page/by-id';
import { Mixed } from '@/ui/mixed';
import { number, say } from '../language';
import { levelKeys, levelLabel } from '../levels';
import { fetchJSON } from '../load';
import type { View } from '../screen/page';
import { sourceLine } from '../screen/source';
import { startScreen } from '../screen/start';
import type { SyllabusRecord } from '../syllabus-record';
import { type Kind, levelsOf, type Row, rowsOf, search } from './rules';
import { Slice, type Tab, Tabs } from './view';

/** How many rows are added at a time, and how many answer a search before the rest follows. */
const size = 200;
const glance = 40;

type Chosen = { kind: Kind; level?: string; query: string; shown: number };

/** How the list was left, for whoever comes back from a word. Web views don't keep the page itself. */
const leftAs = (): Partial<Chosen> => {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return (visit?.type === 'back_forward' && history.state?.list) || {};
};

export function showList(): void {
  const { view, level: asked } = document.body.dataset as { view: View; level?: string };
  const left = leftAs();
  const chosen: Omit<Chosen, 'shown'> = {
    kind: view === 'chars' ? 'read' : view,
    /** Without one, all levels. */
    level: levelKeys.find((key) => key === asked),
    query: '',
    ...left,
  };
  let syllabus: SyllabusRecord | undefined;
  let hasFailed = false;
  let all: Row[] = [];
  let matching: Row[] = [];
  let shown = left.shown ?? size;
  /** What stands in the list. Drawn again, these views cost nothing. */
  let slices: VNode[] = [];
  let rest = 0;

  const ofLevel = () => all.filter(({ lv }) => !chosen.level || lv === chosen.level);
  const draw = (content: ComponentChildren) => render(content, byId('list'));

  /** What has numbers or comes with the file. */
  function drawTexts(): void {
    const about = document.querySelector<HTMLElement>('.hero-text')!;
    render(<Mixed text={say(`syllabus.list.header.${view}.text`, about.dataset)} />, about);
    if (syllabus) render(<Mixed text={sourceLine(syllabus.source)} />, byId('srcLine'));
  }

  function drawTabs(): void {
    const { kind, level = 'all' } = chosen;
    const counted = (key: string) => all.filter(({ lv }) => lv === key).length || undefined;
    const levels: Tab[] = [
      { key: 'all', label: say('syllabus.list.all'), count: all.length, name: 'lv all' },
      ...levelsOf(kind).map((key) => ({ key, label: levelLabel(key), count: counted(key), name: 'lv' })),
    ];
    render(<Tabs tabs={levels} chosen={level} mark="level" onChoose={chooseLevel} />, byId('levels'));
    if (view !== 'chars') return;
    const lists = (['read', 'write'] as const).map((key) => ({
      key,
      label: say(`syllabus.list.sub.${key}`),
      name: 'sub',
    }));
    render(<Tabs tabs={lists} chosen={kind} mark="sub" onChoose={chooseKind} />, byId('subSwitch'));
  }

  /** Begins the list anew, as long as `shown` says. While somebody types, it first draws what can be seen. */
  function drawList(typing = false): void {
    if (hasFailed) drawFailure();
    if (!syllabus) return;
    const rows = ofLevel();
    matching = search(rows, chosen.query);
    shown = Math.min(shown, matching.length);
    slices = [];
    clearTimeout(rest);
    observer.disconnect();
    if (!shown) draw(<Empty />);
    else if (typing && shown > glance) {
      draw(sliceOf(0, glance));
      rest = window.setTimeout(() => add(0), 100);
    } else add(0);
    drawCounts();

    const { kind, level, query } = chosen;
    const values = {
      n: number(rows.length),
      level: level ? levelLabel(level) : say('syllabus.list.allLv'),
      total: number(all.length),
    };
    const found = query && ` · ${say('syllabus.list.qres', { n: number(matching.length), q: query })}`;
    byId('countLine').textContent = say(`syllabus.list.count.${kind}`, values) + found;
  }

  function drawFailure(): void {
    draw(<Empty />);
    byId('more').textContent = say('syllabus.common.notLoaded');
  }

  const sliceOf = (from: number, to: number) => (
    <Slice key={slices.length} kind={chosen.kind} rows={matching.slice(from, to)} ofAll={!chosen.level} />
  );

  function add(from: number): void {
    slices.push(sliceOf(from, shown));
    draw([...slices]);
    // Asks for a new report, even where the end of the list is still in reach.
    observer.disconnect();
    if (shown < matching.length) observer.observe(byId('more'));
  }

  const remember = () => history.replaceState({ ...history.state, list: { ...chosen, shown } }, '');

  /** For a list with other rows: it is read from its beginning. */
  function restart(typing = false): void {
    const section = byId('list').parentElement!;
    const isLeft = section.getBoundingClientRect().top < 0;
    shown = size;
    drawList(typing);
    remember();
    if (isLeft) section.scrollIntoView({ behavior: 'instant' });
  }

  function drawCounts(): void {
    const put = (name: string, text: string) => {
      const element = document.querySelector(`[data-stat="${name}"]`);
      if (element) element.textContent = text;
    };
    const rows = ofLevel();
    put('level', number(chosen.level ? rows.length : shown));
    put('levelLabel', say(chosen.level ? 'syllabus.list.lvl' : 'syllabus.list.rows'));
    if (view === 'grammar') {
      const categories = new Set((rows as Row<'grammar'>[]).map(({ of }) => of.cat).filter(Boolean));
      if (categories.size) put('cats', number(categories.size));
    }
    const more = byId('more');
    const left = matching.length - shown;
    more.className = left ? 'feed' : 'feed done';
    more.textContent = left
      ? say('syllabus.list.feed.rest', { n: number(left) })
      : say('syllabus.list.feed.done', {
          n: number(matching.length),
          unit: say(`syllabus.list.unit.${view}`),
        });
  }

  function chooseLevel(key: string): void {
    chosen.level = key === 'all' ? undefined : key;
    drawTabs();
    restart();
  }

  function chooseKind(key: string): void {
    chosen.kind = key as Kind;
    all = rowsOf(chosen.kind, syllabus!);
    chooseLevel('all');
  }

  // Above the window, too, where a fast scroll has left the end of the list behind.
  const observer = new IntersectionObserver(
    (entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
      const from = shown;
      shown = Math.min(shown + size, matching.length);
      add(from);
      drawCounts();
      remember();
    },
    { rootMargin: '900px 0px 0px 0px' },
  );

  byId<HTMLInputElement>('search').value = chosen.query;
  byId<HTMLInputElement>('search').addEventListener('input', ({ target }) => {
    chosen.query = (target as HTMLInputElement).value.trim();
    restart(true);
  });

  startScreen(() => {
    drawTexts();
    if (syllabus) drawTabs();
    drawList();
  });

  fetchJSON<SyllabusRecord>('hsk/syllabus.json').then(
    (file) => {
      syllabus = file;
      all = rowsOf(chosen.kind, file);
      drawTexts();
      drawTabs();
      drawList();
    },
    (error) => {
      console.error('[hsk-reference]', error);
      hasFailed = true;
      drawFailure();
    },
  );
}

const Empty = () => <p class="empty app-state">{say('syllabus.list.empty')}</p>;
