/** The running series of each level, kept on the device so that a learner can go on with it. */
import type { LearnerKey } from '@/lib/device/keys';
import { readRecord, remove, type Store, safeStore, writeJson } from '@/lib/device/storage';
import type { DrillItem } from './item';

export type UnitSeriesRecord = {
  v: 1;
  /** When it was kept, in ms. */
  at: number;
  types: string[];
  size: number;
  /** The place of the item to go on with. */
  idx: number;
  score: number;
  correct: number;
  qids: string[];
  /** 1 for each answered item. */
  done: number[];
};

/** What is kept of a drill. */
export type SeriesState = {
  pool?: DrillItem[];
  /** The place behind the item on screen. */
  idx: number;
  current?: DrillItem;
  types?: string[];
  size: number;
  score?: number;
  correct?: number;
};

const keyOf = (level: string) => `korv_series_${level || 'hsk'}` as LearnerKey<'later'>;

export function saveSeries(
  level: string,
  { pool, idx, current, types, size, score, correct }: SeriesState,
  store: Store | undefined = safeStore(),
  now = Date.now(),
): void {
  if (!pool?.length) return;
  const isOpen = current && !current._done;
  const series: UnitSeriesRecord = {
    v: 1,
    at: now,
    types: types ?? [],
    size,
    idx: Math.max(0, isOpen ? idx - 1 : idx),
    score: score ?? 0,
    correct: correct ?? 0,
    qids: pool.map(({ id }) => id),
    done: pool.map(({ _done }) => (_done ? 1 : 0)),
  };
  writeJson(store, keyOf(level), series);
}

const numbers = ['size', 'idx', 'score', 'correct'] as const;

/** A kept series; members that are missing or make no sense are nought or empty. */
export function loadSeries(
  level: string,
  store: Store | undefined = safeStore(),
): UnitSeriesRecord | undefined {
  const kept = readRecord(store, keyOf(level));
  const list = (name: string) => (Array.isArray(kept[name]) ? (kept[name] as unknown[]) : []);
  if (!list('qids').length) return undefined;
  const figures = Object.fromEntries(numbers.map((name) => [name, Number(kept[name]) || 0]));
  return {
    ...kept,
    ...figures,
    types: list('types'),
    qids: list('qids'),
    done: list('done'),
  } as UnitSeriesRecord;
}

export const clearSeries = (level: string, store: Store | undefined = safeStore()): void =>
  remove(store, keyOf(level));
