import { dayKey } from '../day';
import type { LearnerKey } from '../device/keys';
import { replaceable } from '../device/room';
import { isRecord, readJson, readRecord, readText, type Store, writeJson } from '../device/storage';
import { sumOf } from '../device/sum-of';
import { wordKey } from './review-key';

/** Where the device keeps them. */
export const plansKey = 'korv_srs_v2' as LearnerKey<'furtherPlans', 'follows'>;

/** When something learned comes back. What has no plan yet is new. */
export type Plan = {
  state: 'learning' | 'reviewing' | 'mastered';
  /** Days from the last right answer in time to the next review. */
  interval: number;
  /** The day of the next review, `YYYY-MM-DD`. */
  nextDue: string;
  /** It needs no more review. */
  graduated: boolean;
};
export type VocabState = 'new' | Plan['state'];

/** An interval from here on proves that it stays. */
const lasting = 30;

/** The database plans by the same steps, in `rpc_record_review_attempt`. */
const intervalAfter = (interval: number) =>
  interval < 1 ? 1 : interval < 3 ? 3 : Math.round(interval * 2.5);

function planned(interval: number, now: Date): Plan {
  const graduated = interval >= lasting;
  return {
    state: graduated ? 'mastered' : interval ? 'reviewing' : 'learning',
    interval,
    nextDue: dayKey(new Date(now.getFullYear(), now.getMonth(), now.getDate() + interval)),
    graduated,
  };
}

/** The plan after an answer. A right one ahead of its day proves little and changes nothing. */
export function planAfter(plan: Plan | undefined, isRight: boolean, now: Date): Plan {
  if (!isRight) return planned(0, now);
  if (plan && plan.nextDue > dayKey(now)) return plan;
  return planned(intervalAfter(plan?.interval ?? 0), now);
}

/** The plan of what a learner or an older record calls so; its own plan stays when it is called that already. */
export function planFor(state: Plan['state'], plan: Plan | undefined, now: Date): Plan {
  return plan?.state === state ? plan : planned({ learning: 0, reviewing: 1, mastered: lasting }[state], now);
}

export const isDue = (plan: Plan, now: Date) => !plan.graduated && plan.nextDue <= dayKey(now);

/** The plans of a stored record, as far as they make sense. */
export function plansOf(record: unknown): Map<string, Plan> {
  const items = isRecord(record) && isRecord(record['items']) ? record['items'] : {};
  return new Map(Object.entries(items).flatMap(([key, item]) => (isPlan(item) ? [[key, item]] : [])));
}

const isPlan = (item: unknown): item is Plan =>
  isRecord(item) &&
  /^(learning|reviewing|mastered)$/.test(String(item['state'])) &&
  typeof item['interval'] === 'number' &&
  /^\d{4}-\d\d-\d\d$/.test(String(item['nextDue']));

/**
 * Thousands of plans take a phone long to read. So it counts again only when they have changed, or on another day, and keeps the
 * count beside the sum of what it was made of.
 */
export function wordsDue(store?: Store, now = new Date()): number {
  const made = `${dayKey(now)} ${sumOf(readText(store, plansKey))}`;
  const counted = readRecord(store, replaceable.wordsDue);
  if (counted['made'] === made) return Number(counted['due']);
  const due = [...plansOf(readJson(store, plansKey))].filter(
    ([key, plan]) => key.startsWith(wordKey('')) && isDue(plan, now),
  ).length;
  writeJson(store, replaceable.wordsDue, { made, due });
  return due;
}
