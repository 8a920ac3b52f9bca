/** How far a learner has come on the learning path. Its units open practice screens, which say when they are finished. */
import type { DeviceKey, LearnerKey } from '../device/keys';
import { isRecord, readJson, readRecord, remove, type Store, safeStore, writeJson } from '../device/storage';

/** `unit` counts from 0. `page` is the screen that the unit opens: finishing another one finishes no unit. */
export type PathUnit = { level: string; unit: number; page?: string };

export type PathProgress = {
  /** How many units are done without a gap from the first. */
  completed: number;
  /** The place of the first unfinished one. */
  current: number;
  /** Every finished unit. */
  done: number[];
};

const unitKey = 'korv_path_unit' as DeviceKey;
const progressKey = (level: string) => `korvanest_progress_${level}` as LearnerKey<'laterLast', 'follows'>;

const isPlace = (value: unknown): value is number => Number.isInteger(value) && Number(value) >= 0;

const learnerNow = () => globalThis.window?.KorvaRecords?.learner || undefined;

/** The learner has opened a unit of the path. */
export function openUnit(unit: PathUnit, tab: Store | undefined = safeStore('sessionStorage')): void {
  writeJson(tab, unitKey, { ...unit, learner: learnerNow() });
}

/** Whoever uses this tab next hasn't opened any. */
export const closeUnit = (tab: Store | undefined = safeStore('sessionStorage')): void => remove(tab, unitKey);

const here = () => location.pathname.replace(/^.*\/|\.html$/g, '');

/** The unit that this page belongs to at the moment. */
export function unitHere(
  page = here(),
  tab: Store | undefined = safeStore('sessionStorage'),
): PathUnit | undefined {
  const kept = readJson(tab, unitKey);
  if (!isRecord(kept) || !isPlace(kept['unit']) || !/^[1-7]$/.test(String(kept['level']))) return undefined;
  if (kept['page'] && kept['page'] !== page) return undefined;
  // Somebody else may have signed in on another tab.
  if (kept['learner'] && kept['learner'] !== learnerNow()) return undefined;
  return { level: String(kept['level']), unit: kept['unit'], page };
}

/** What follows from the finished units. */
function progressOf(finished: unknown[]): PathProgress {
  const done = [...new Set(finished.filter(isPlace))].sort((a, b) => a - b);
  const gap = done.findIndex((unit, place) => unit !== place);
  const completed = gap < 0 ? done.length : gap;
  return { completed, current: completed, done };
}

const count = (value: unknown) => (typeof value === 'number' && value > 0 ? value : 0);

/** A record may tell no more than how many units are done. `learned` are units that were finished in other ways. */
export function pathProgress(
  level: string,
  store: Store | undefined = safeStore(),
  learned: number[] = [],
): PathProgress {
  const { done, completed, current } = readRecord(store, progressKey(level));
  const length = Math.min(count(completed), 99);
  const kept = Array.isArray(done) ? done : Array.from({ length }, (_, i) => i);
  if (kept === done || learned.length) return progressOf([...kept, ...learned]);
  return { completed: count(completed), current: count(current), done: kept };
}

/** Whether so many right answers are enough to have passed a series. */
export const isEnough = ({ right, total }: { right: number; total: number }): boolean =>
  total > 0 && right / total >= 0.8;

/** A practice has come to its end: if it was passed, its unit counts as done. Tells whether there was one, and whether that is safe now. */
export function finishUnit(
  answers: { right: number; total: number },
  {
    page = here(),
    tab = safeStore('sessionStorage') as Store | undefined,
    store = safeStore() as Store | undefined,
  } = {},
): boolean {
  const unit = unitHere(page, tab);
  if (!unit || !isEnough(answers)) return false;
  const { done } = pathProgress(unit.level, store);
  const isSafe = writeJson(store, progressKey(unit.level), progressOf([...done, unit.unit]));
  if (isSafe) remove(tab, unitKey);
  return isSafe;
}
