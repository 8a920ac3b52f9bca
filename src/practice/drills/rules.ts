/** How a series runs. Plain functions over a plain record; the record itself never changes. */
import { type Dice, shuffled } from '@/lib/chance';
import type { Locale } from '@/lib/locale';
import { type DrillItem, inLanguage } from './item';
import type { UnitSeriesRecord } from './series';
import { type DrillType, drillTypes } from './types';

export type UnitDrillState = {
  /** The items of the running series. */
  pool: DrillItem[];
  /** The place of the next item to show, which is the one behind the item on screen. */
  idx: number;
  score: number;
  correct: number;
  answered: boolean;
  /** The item on screen, in the language that it came up in. */
  current?: DrillItem;
  size: number;
  /** A type is on unless it is switched off here. */
  chosen: Partial<Record<DrillType, boolean>>;
  types: DrillType[];
};

export const atFirst: UnitDrillState = {
  pool: [],
  idx: 0,
  score: 0,
  correct: 0,
  answered: false,
  size: 10,
  chosen: {},
  types: [],
};

/** For a right answer. */
const points = 10;

export const chosenTypes = ({ chosen }: UnitDrillState): DrillType[] =>
  drillTypes.filter((type) => chosen[type] !== false);

export const withTypes = (state: UnitDrillState, isOn: (type: DrillType) => boolean): UnitDrillState => ({
  ...state,
  chosen: Object.fromEntries(drillTypes.map((type) => [type, isOn(type)])),
});

export const ofTypes = (items: readonly DrillItem[], types: DrillType[]): DrillItem[] =>
  items.filter(({ type }) => types.includes(type));

/** A new series; its pool is empty when there is nothing to ask. */
export function begun(state: UnitDrillState, items: readonly DrillItem[], dice?: Dice): UnitDrillState {
  const types = chosenTypes(state);
  const pool = shuffled(ofTypes(items, types), dice).slice(0, state.size);
  return {
    ...atFirst,
    size: state.size,
    chosen: state.chosen,
    types,
    pool: pool.map((item) => ({ ...item, _done: false })),
  };
}

export const isOver = ({ idx, pool }: UnitDrillState): boolean => idx >= pool.length;

/** Brings the next item on screen. */
export const advanced = (state: UnitDrillState, locale: Locale): UnitDrillState => ({
  ...state,
  current: inLanguage(state.pool[state.idx]!, locale),
  answered: false,
  idx: state.idx + 1,
});

export const judged = (state: UnitDrillState, right: boolean): UnitDrillState => ({
  ...state,
  answered: true,
  score: state.score + (right ? points : 0),
  correct: state.correct + (right ? 1 : 0),
  current: state.current && { ...state.current, _done: true },
  pool: state.pool.map((item, place) => (place === state.idx - 1 ? { ...item, _done: true } : item)),
});

/** Takes the item on screen off the series: nobody could answer it. */
export const skipped = (state: UnitDrillState): UnitDrillState => ({
  ...state,
  current: undefined,
  idx: state.idx - 1,
  pool: state.pool.filter((_, place) => place !== state.idx - 1),
});

export const percent = (part: number, whole: number): number =>
  whole ? Math.round((part / whole) * 100) : 0;

export const doneCount = ({ pool }: UnitDrillState): number => pool.filter(({ _done }) => _done).length;

/** A kept series, without the items that can't be asked any more. Nothing when none is left. */
export function restored(
  state: UnitDrillState,
  { qids, done, idx, size, score, correct, types }: UnitSeriesRecord,
  items: readonly DrillItem[],
): UnitDrillState | undefined {
  const byId = new Map(items.map((item) => [item.id, item]));
  const kept = qids.flatMap((id, place) => {
    const item = byId.get(id);
    return item ? { place, item: { ...item, _done: !!done[place] } } : [];
  });
  if (!kept.length) return;
  return {
    ...withTypes(state, (type) => types.includes(type)),
    pool: kept.map(({ item }) => item),
    idx: kept.filter(({ place }) => place < idx).length,
    size: size || kept.length,
    score,
    correct,
    types: types as DrillType[],
    answered: false,
    current: undefined,
  };
}
