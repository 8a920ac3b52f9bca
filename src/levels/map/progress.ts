/** What a learner has done on the map: the latest verdict on each question, and the villages cleared. */
import { type LevelHistoryRecord, villageToHsk } from '@/learner/level-profile';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readRecord, type Store, writeJson } from '@/lib/device/storage';
import { lessonNow } from '@/lib/progress/lesson-now';
import { villageOf } from '@/lib/progress/own-level';
import { clearing } from './level-data';

/** `items` has questions by type and place: "single:3". `cleared` is a time. */
export type VillageProgress = { items: Record<string, 0 | 1>; cleared?: number };
export type Progress = { current: number; villages: VillageProgress[] };

const key = sharedKeys.levelMap;
export const last = 10;

function sound(kept: unknown): VillageProgress {
  if (!isRecord(kept)) return { items: {} };
  const items = isRecord(kept['items']) ? Object.entries(kept['items']) : [];
  return {
    items: Object.fromEntries(items.filter(([, right]) => right === 0 || right === 1)) as Record<
      string,
      0 | 1
    >,
    ...(Number(kept['cleared']) > 0 && { cleared: Number(kept['cleared']) }),
  };
}

export const isVillage = (v: unknown): v is number =>
  Number.isInteger(v) && Number(v) >= 0 && Number(v) <= last;

/** Whoever is new to the map begins at the first village of their level. */
export function readProgress(store: Store | undefined): Progress {
  const kept = readRecord(store, key);
  const villages = isRecord(kept['villages']) ? kept['villages'] : {};
  return {
    current: isVillage(kept['current'])
      ? kept['current']
      : villageOf(Number(lessonNow(store).level.charAt(0))),
    villages: Array.from({ length: last + 1 }, (_, v) => sound(villages[v])),
  };
}

/** What others have written beside it stays. */
function write(
  store: Store | undefined,
  changed: Record<number, VillageProgress>,
  place: { current?: number; checked?: number } = {},
): void {
  const kept = readRecord(store, key);
  const villages = isRecord(kept['villages']) ? kept['villages'] : {};
  writeJson(store, key, {
    ...kept,
    ...place,
    villages: { ...villages, ...changed },
  });
}

/** Where the learner stands after clearing a village, and how that is told to the account. */
export const clearedFrom = 'level-map';
export const nextOf = (v: number): number => Math.min(v + 1, last);

/** Takes over what the learner has reached on other devices; `changes` begin with the latest. */
export function adopt(store: Store | undefined, changes: readonly LevelHistoryRecord[]): void {
  const { current, villages } = readProgress(store);
  const changed: Record<number, VillageProgress> = {};
  for (const { source, to, ts } of changes)
    if (source === clearedFrom && isVillage(to) && to > 0 && !villages[to - 1]!.cleared)
      changed[to - 1] = { ...villages[to - 1]!, cleared: ts };
  const { to, ts = 0 } = changes[0] ?? {};
  const isNews = ts > (Number(readRecord(store, key)['checked']) || 0);
  // Whoever has cleared that village here has come further without the account knowing.
  const isFurther = isVillage(to) && isNews && !villages[to]!.cleared && to !== current;
  if (isFurther || Object.keys(changed).length) write(store, changed, isFurther ? { current: to } : {});
}

/** Whoever has had a level checked stands in one of its villages from then on, whatever was found before. */
export function standAt(store: Store | undefined, level: number, now = Date.now()): void {
  const { current } = readProgress(store);
  write(store, {}, { current: villageToHsk(current) === level ? current : villageOf(level), checked: now });
}

export type Score = { done: number; right: number };

export function scoreOf({ items }: VillageProgress): Score {
  const verdicts = Object.values(items);
  return { done: verdicts.length, right: verdicts.filter(Boolean).length };
}

export const isEnough = ({ done, right }: Score): boolean =>
  done >= clearing.answers && right >= clearing.accuracy * done;

/** Keeps a verdict. The village is cleared by the answer that makes it enough, and stays so. */
export function keepVerdict(
  store: Store | undefined,
  v: number,
  id: string,
  right: boolean,
  now = Date.now(),
): VillageProgress & { isNew: boolean } {
  const before = readProgress(store).villages[v]!;
  const village: VillageProgress = { ...before, items: { ...before.items, [id]: right ? 1 : 0 } };
  const isNew = !before.cleared && isEnough(scoreOf(village));
  if (isNew) village.cleared = now;
  write(store, { [v]: village });
  return { ...village, isNew };
}
