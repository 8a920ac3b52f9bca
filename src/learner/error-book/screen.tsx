/*
 * Holds the state of the error book and connects its views to the device storage, the account and
 * the page. Items, marks, filters and the current run live in the closure of `showErrorBook`, and
 * a change becomes visible once `draw` runs. The page begins with the local items; an answer from
 * the account is merged into them later. While a run is set its view shows and the list stays in
 * the page, hidden.
 */
import { type ComponentChildren, render } from 'preact';
import type {} from '@/exams/catalogue/catalogue';
import type {} from '@/frame/dialogs';
import type {} from '@/home/study-stats';
import { followLocale } from '@/i18n/t';
import * as sharedKeys from '@/lib/device/shared-keys';
import { readRecord, safeStore, writeJson } from '@/lib/device/storage';
import type {} from '../report-service';
import { type Item, localItems, withAccount } from './items';
import { List } from './list';
import { type Filters, type Run, runAt, shownItems } from './rules';
import { Practice, Redo } from './run';
import { say, shared } from './texts';

/** Draws the error book into an element, first with what the device knows, then with the learner's account. */
export function showErrorBook(root: Element): void {
  const store = safeStore();
  const catalogue = window.ExamData;
  const report = window.KorvaReportService;
  // Kept apart from `items`, because the account's answer is merged with these.
  const local = localItems(store, catalogue);
  let marks = readRecord(store, sharedKeys.mastered);
  const filters: Filters = { level: levelOfAddress(), category: 'all' };
  let items: Item[] = local;
  // Also decides whether the account is asked at all, which is why `loadAccount` may take `report`
  // for granted.
  let loading = !!report?.isConfigured();
  let run: Run | undefined;
  /** Where the learner left the list. */
  let left = { top: 0, at: document.activeElement };

  function levelOfAddress(): string {
    // An address that can't be resolved must not stop the page; an empty level means no filter.
    try {
      return catalogue?.META.resolve() ?? '';
    } catch {
      return '';
    }
  }

  async function loadAccount(): Promise<void> {
    const answer = await report!.getErrorBook({ limit: 500 });
    // A failed answer leaves the local items in place, and loading ends all the same.
    if (answer.ok) items = withAccount(answer.data, local);
    loading = false;
    await drawAll();
  }

  const shown = () => shownItems(items, marks, filters);
  const toast = (text: string) => window.showToast?.(text);

  /** A walk keeps the items it began with; the account may have answered since. */
  const current = (item: Item) => items.find(({ _qid }) => _qid && _qid === item._qid) ?? item;

  /** Only the account counts reviews. */
  function reviewed(item: Item, wrong = false): void {
    const { _pg, _qid } = current(item);
    if (_pg && _qid) void report?.reviewError({ qid: _qid, wrong });
  }

  /** Tells whether the mark is safe: in the account, or on the device for what is only there. */
  async function master(item: Item): Promise<boolean> {
    const now = current(item);
    let safe: boolean;
    // The result is written onto the item itself, so the next draw counts it as mastered without
    // another request.
    if (now._pg) safe = now._mastered = !!(await report?.markMastered(now._qid, true))?.ok;
    else {
      // Read afresh from the device, so marks stored since the page opened aren't overwritten.
      // `marks` follows only after a successful write; otherwise the item would leave the list and
      // return on the next visit.
      const all = { ...readRecord(store, sharedKeys.mastered), [now.q]: 1 };
      safe = writeJson(store, sharedKeys.mastered, all);
      if (safe) marks = all;
    }
    if (!safe) toast(say('toastFail'));
    return safe;
  }

  function filter(change: Partial<Filters>): void {
    Object.assign(filters, change);
    draw();
  }

  function show(next: Run | undefined): void {
    // Worked out before `run` changes. Going from one question to the next is neither, so the
    // place remembered on leaving the list survives the whole walk.
    const [entering, leaving] = [!run && next, run && !next];
    if (entering) left = { top: scrollY, at: document.activeElement };
    run = next;
    draw();
    if (entering) scrollTo({ top: 0, behavior: 'smooth' });
    if (!leaving) return;
    // Must come after `draw`, as a hidden list can be neither scrolled to nor focused.
    // `preventScroll` keeps the focus from moving the restored position.
    scrollTo({ top: left.top, behavior: 'instant' });
    (left.at as HTMLElement | null)?.focus({ preventScroll: true });
  }

  const toList = () => show(undefined);

  /** Puts a question. One that shows its answer at once counts as reviewed. */
  function ask(next: Run): void {
    if (next.solved) reviewed(next.items[next.at]!);
    show(next);
    root.querySelector<HTMLElement>('.eb-run')!.focus({ preventScroll: true });
  }

  // Of 3 items, place 1 leads on to place 2, and place 2 calls `finish`.
  function next({ kind, items, at }: Run, finish: () => void): void {
    if (at + 1 < items.length) ask(runAt(kind, items, at + 1));
    else finish();
  }

  function finish(what: 'practiceDone' | 'redoDone', { items }: Run): void {
    window.openModal?.(say(`${what}Title`), say(`${what}Body`, { n: items.length }), toList, undefined, {
      confirmText: shared('backToList'),
      showCancel: false,
    });
  }

  function practise(): void {
    const items = shown();
    if (items.length) ask(runAt('practice', items, 0));
    else toast(say('toastEmpty'));
  }

  function redo(item: Item): void {
    const items = shown();
    // The walk covers all shown items, starting at the chosen one. An item that isn't among them
    // gives -1, which becomes the first place.
    ask(runAt('redo', items, Math.max(0, items.indexOf(item))));
  }

  function answer(run: Run, place: number): void {
    if (run.solved) return;
    const item = run.items[run.at]!;
    const correct = place === item.ans;
    reviewed(item, !correct);
    // "hsk3" gives "3"; oral keys such as "hskk_c" have no digit there and give no level.
    const level = item.key.match(/^hsk([1-7])/)?.[1];
    window.KorvaStats?.add({ level, correct, ms: Date.now() - run.since });
    if (correct) {
      toast(say('toastCorrect'));
      // A right answer moves straight on, while a wrong one stays to show the solution.
      next(run, () => finish('redoDone', run));
    } else show({ ...run, solved: true, picked: place });
  }

  async function masterInList(item: Item): Promise<void> {
    if (!(await master(item))) return;
    toast(say('toastMastered1'));
    draw();
  }

  async function masterInRedo(from: Run): Promise<void> {
    if (!(await master(from.items[from.at]!))) return;
    toast(say('toastMastered2'));
    // The learner may have moved on while the mark was being saved. Each question put is a new
    // object, so this skips ahead only if the same one is still showing.
    if (run === from) next(from, toList);
  }

  let list: ComponentChildren;

  // `now` fixes the run for the handlers drawn with it, even after `run` has changed.
  function draw(): void {
    const now = run;
    // Hundreds of cards take their time, so the list is only drawn while it shows.
    if (!now)
      list = (
        <List
          items={items}
          marks={marks}
          filters={filters}
          catalogue={catalogue}
          loading={loading}
          onFilter={filter}
          onPractise={practise}
          onRedo={redo}
          onMaster={masterInList}
        />
      );
    // Showing an answer puts the same question again, solved because it has no options. Trying
    // again forces `solved` to false and restarts the clock, without counting as a review.
    render(
      <>
        <div id="errListView" class="stack" hidden={!!now}>
          {list}
        </div>
        {now?.kind === 'practice' && (
          <Practice run={now} onNext={() => next(now, () => finish('practiceDone', now))} onExit={toList} />
        )}
        {now?.kind === 'redo' && (
          <Redo
            run={now}
            onAnswer={(place) => answer(now, place)}
            onShow={() => ask(runAt('redo', now.items, now.at))}
            onRetry={() => ask({ ...runAt('redo', now.items, now.at), solved: false })}
            onMaster={() => masterInRedo(now)}
            onNext={() => next(now, toList)}
            onExit={toList}
          />
        )}
      </>,
      root,
    );
  }

  /** Mistakes of sittings in another language follow a little later. */
  async function drawAll(): Promise<void> {
    draw();
    if (await window.KorvaMistakes?.fetch(items.map((item) => ({ ...item, qid: item._qid })))) draw();
  }

  followLocale(drawAll);
  if (loading) void loadAccount();
}
