import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readRecord, type Store, writeJson } from '@/lib/device/storage';
import type { StationRow } from '../save/contract';

/** How far a learner has come on the HSK 1 path of word rain: 10 stages of 5 steps. */
export type PathStepProgressRecord = {
  /** 0 to 3; from one on the step is passed. */
  stars: number;
  /** The best share of right answers, 0 to 100. */
  best: number;
  plays: number;
  /** When it was played last, in ms. */
  at: number;
};
export type PathProgress = Record<string, PathStepProgressRecord>;

export const pathKey = 'korva_pluie_parcours_v1' as LearnerKey<'bestSteps', 'follows'>;
/** A step in the account is called by this and its id. */
export const stepPrefix = 'pluie:hsk1:';

/** "1.1" to "10.5", in the order in which they open. */
export const pathSteps: readonly string[] = Array.from(
  { length: 50 },
  (_, i) => `${Math.floor(i / 5) + 1}.${(i % 5) + 1}`,
);

const number = (value: unknown) => Number(value) || 0;

export function readPath(store: Store | undefined): PathProgress {
  const kept = readRecord(store, pathKey)['hsk1'];
  const steps = isRecord(kept) ? kept : {};
  return Object.fromEntries(
    pathSteps.flatMap((id) => {
      const step = steps[id];
      if (!isRecord(step)) return [];
      const { stars, best, plays, at } = step;
      return [[id, { stars: number(stars), best: number(best), plays: number(plays), at: number(at) }]];
    }),
  );
}

/** Levels beside HSK 1 stay as they are. */
export const writePath = (store: Store | undefined, steps: PathProgress): boolean =>
  writeJson(store, pathKey, { ...readRecord(store, pathKey), hsk1: steps });

export const isPassed = (steps: PathProgress, id: string): boolean => (steps[id]?.stars ?? 0) >= 1;

export const passedSteps = (steps: PathProgress) => pathSteps.filter((id) => isPassed(steps, id));
/** The first step without a star; none at the end of the path. */
export const nextStep = (steps: PathProgress) => pathSteps.find((id) => !isPassed(steps, id));

/** Takes over what the account knows from other devices. It only ever raises what stands here; tells whether it did. */
export function joinPath(store: Store | undefined, rows: readonly StationRow[]): boolean {
  const steps = readPath(store);
  let changed = false;
  for (const { ref_key, progress, payload } of rows) {
    const id = ref_key.slice(stepPrefix.length);
    if (!ref_key.startsWith(stepPrefix) || !pathSteps.includes(id)) continue;
    const there = isRecord(payload) ? payload : {};
    const here = steps[id] ?? { stars: 0, best: 0, plays: 0, at: 0 };
    const stars = Math.max(here.stars, number(there['stars']));
    const best = Math.max(here.best, number(there['best'] ?? progress));
    if (stars === here.stars && best === here.best) continue;
    steps[id] = {
      stars,
      best,
      plays: Math.max(here.plays, number(there['plays'])),
      at: here.at || Date.now(),
    };
    changed = true;
  }
  return changed && writePath(store, steps);
}
