/** How often each item comes back: what was missed often, what is known seldom. */

import type { Dice } from '@/lib/chance';
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';

export type ReviewStatRecord = { o: number; m: number; t: number };

const key = 'korv_pluie_stats_v1' as LearnerKey<'higher'>;

/** A damaged entry counts as none. */
const sound = (value: unknown): value is ReviewStatRecord =>
  isRecord(value) && Number.isFinite(value['o']) && Number.isFinite(value['m']);

export function reviewWeights(store: Store | undefined = safeStore(), now = Date.now) {
  const db = Object.fromEntries(
    Object.entries(readRecord(store, key)).filter((entry): entry is [string, ReviewStatRecord] =>
      sound(entry[1]),
    ),
  );
  return {
    db,
    weight(item: string): number {
      const stat = Object.hasOwn(db, item) ? db[item] : undefined;
      return stat ? Math.max(0.3, 1 + 2 * stat.m - 0.5 * stat.o) : 1.5;
    },
    record(item: string, ok: boolean): void {
      const { o, m } = db[item] ?? { o: 0, m: 0 };
      db[item] = { o: o + Number(ok), m: m + Number(!ok), t: now() };
      writeJson(store, key, db);
    },
  };
}

/** Draws one of a list, each as often as its weight says. */
export function pickW<T>(
  list: readonly T[],
  weight: (one: T) => number,
  dice: Dice = Math.random,
): T | undefined {
  const weights = list.map(weight);
  let rest = dice() * weights.reduce((sum, one) => sum + one, 0);
  return list.find((_, i) => (rest -= weights[i]!) <= 0) ?? list.at(-1);
}
