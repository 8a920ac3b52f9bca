import type { Store } from '@/lib/device/storage';
import { isPassed } from '@/lib/progress/lesson-now';
import { type PathProgress, pathProgress } from '@/lib/progress/path';
import { LESSONS, UNITS, type Unit } from './units';

export type UnitState = 'completed' | 'current' | 'todo';
export type PathLevel = {
  units: (Unit & { state: UnitState })[];
  done: number;
  total: number;
  /** Above 100 when more units are kept as done than there are. */
  percent: number;
};

/** How far a level has come. A unit that was done before its turn is done as well. */
export function levelOnPath(key: string, store?: Store): PathLevel {
  const units = UNITS[key] ?? UNITS['1']!;
  const learned = (LESSONS[key] ?? []).flatMap((lessons, place) =>
    lessons.every((lesson) => isPassed(lesson, store)) ? place : [],
  );
  const { completed, current, done }: PathProgress = pathProgress(key, store, learned);
  const stateOf = (place: number): UnitState =>
    place < completed || done.includes(place)
      ? 'completed'
      : place === current && completed > 0
        ? 'current'
        : 'todo';
  const count = Math.max(completed, done.length);
  return {
    units: units.map((unit, place) => ({ ...unit, state: stateOf(place) })),
    done: count,
    total: units.length,
    percent: Math.round((100 * count) / units.length),
  };
}
