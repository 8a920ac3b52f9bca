/*
 * Keeps the days, mistakes and steps in the device's store, next to a queue of the keys that the
 * account has yet to hear about. A result is added to the totals of its day, then its mistakes are
 * counted, and only then are both queued, so the queue doesn't name a record before it is written.
 * A flush reads the queue, looks up the records by key and takes off each one that has arrived.
 * Days and mistakes have upper limits, and the readers put up with missing or damaged entries.
 */
import { dayKey } from '@/lib/day';
import type { Key, LearnerKey } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import {
  isRecord,
  keysFrom,
  readRecord,
  remove,
  type Store,
  writeJson,
  writeText,
} from '@/lib/device/storage';
import type { GameResultRecord, PathStationRecord } from './contract';

/** What was played of a game at one level on one day. */
export type GameDayRecord = {
  /** Names the record where the account adds up what it is told. */
  id: string;
  game: string;
  level: string;
  day: string;
  plays: number;
  hits: number;
  misses: number;
  best: number;
  last: number;
  duration_sec: number;
  variant?: string;
};

export type LocalGameErrorRecord = {
  id: string;
  qid: string;
  game: string;
  level: string;
  text: string;
  type: string;
  answer: string;
  wrong_count: number;
  /** When it was made last, in ms. */
  last: number;
  mission?: string;
};

/** What the account doesn't know yet, by the keys of the records. */
export type GameSendQueueRecord = { rec: string[]; err: string[]; st: string[] };

const keys = {
  days: 'korva_game_days_v1' as LearnerKey<'bothPlayed'>,
  errors: 'korva_game_errors_v1' as LearnerKey<'bothPlayed'>,
  steps: 'korva_game_stations_v1' as LearnerKey<'bestSteps'>,
  queue: 'korva_game_queue_v1' as LearnerKey<'laterLast'>,
};

const maxDays = 400;
const maxErrors = 1000;

/**
 * Null, undefined and objects become an empty text, so "[object Object]" can't get into a key or a
 * message. The number 0 becomes "0".
 */
const text = (value: unknown) => (typeof value === 'object' ? '' : String(value ?? ''));
/**
 * What is missing or isn't a number counts as 0, so that one damaged field can't turn a whole
 * total into NaN.
 */
const number = (value: unknown) => Number(value) || 0;

/** The sound ones of the records that lie under a key. */
function readAll<T>(store: Store | undefined, key: Key, sound: (record: Record<string, unknown>) => T) {
  // Entries that aren't records are left out, and the others pass through the reader's own
  // function.
  const records = Object.entries(readRecord(store, key));
  return Object.fromEntries(
    records.flatMap(([name, record]) => (isRecord(record) ? [[name, sound(record)]] : [])),
  ) as Record<string, T>;
}

/**
 * Builds each day anew with its fields in a fixed order. The flush compares two readings as JSON,
 * and this way only the values can make them differ. A missing variant stays missing.
 */
export const readDays = (store: Store | undefined) =>
  readAll(
    store,
    keys.days,
    (day): GameDayRecord => ({
      id: text(day['id']),
      game: text(day['game']),
      level: text(day['level']),
      day: text(day['day']),
      plays: number(day['plays']),
      hits: number(day['hits']),
      misses: number(day['misses']),
      best: number(day['best']),
      last: number(day['last']),
      duration_sec: number(day['duration_sec']),
      ...(day['variant'] != null && { variant: text(day['variant']) }),
    }),
  );

export const readErrors = (store: Store | undefined) =>
  readAll(
    store,
    keys.errors,
    (error): LocalGameErrorRecord => ({
      id: text(error['id']),
      qid: text(error['qid']),
      game: text(error['game']),
      level: text(error['level']),
      text: text(error['text']),
      type: text(error['type']),
      answer: text(error['answer']),
      wrong_count: number(error['wrong_count']),
      last: number(error['last']),
      ...(error['mission'] != null && { mission: text(error['mission']) }),
    }),
  );

/**
 * Steps are taken as they lie in the store, without a check of their fields. Their numbers are put
 * in order when they are told.
 */
export const readSteps = (store: Store | undefined) =>
  readAll(store, keys.steps, (step) => step as PathStationRecord);

/** Pages that are open side by side overwrite each other's queue. So each entry also has a key of its own. */
const ownKey = (name: keyof GameSendQueueRecord, key: string) =>
  sharedKeys.listed(`${keys.queue}_${name}_${key}`);

export function readQueue(store: Store | undefined): GameSendQueueRecord {
  const stored = readRecord(store, keys.queue);
  const list = (name: keyof GameSendQueueRecord) => {
    const kept = Array.isArray(stored[name]) ? (stored[name] as unknown[]).map(text) : [];
    // The part that the own keys of one list have in common. Whatever follows it in a stored key
    // is the key of the record.
    const start = ownKey(name, '');
    // Joins both sources, since either may know an entry that the other lacks. The set drops those
    // that stand in both.
    return [...new Set([...kept, ...keysFrom(store, start).map((key) => key.slice(start.length))])];
  };
  return { rec: list('rec'), err: list('err'), st: list('st') };
}

export const queueLength = ({ rec, err, st }: GameSendQueueRecord) => rec.length + err.length + st.length;

function enqueue(store: Store | undefined, more: Partial<GameSendQueueRecord>): void {
  const queue = readQueue(store);
  const join = (name: keyof GameSendQueueRecord) => {
    // The own key is written before the shared list, so the entry is still found if another page
    // overwrites that list.
    for (const key of more[name] ?? []) writeText(store, ownKey(name, key), '1');
    return [...new Set([...queue[name], ...(more[name] ?? [])])];
  };
  writeJson(store, keys.queue, { rec: join('rec'), err: join('err'), st: join('st') });
}

/** Takes off the queue what has arrived. */
export function dequeue(store: Store | undefined, name: keyof GameSendQueueRecord, key: string): void {
  // Has to go first. Reading the queue joins the own keys to the list, so one that still existed
  // would bring the entry straight back.
  remove(store, ownKey(name, key));
  // Read afresh each time, because other entries may have been queued since the flush began.
  const queue = readQueue(store);
  writeJson(store, keys.queue, { ...queue, [name]: queue[name].filter((one) => one !== key) });
}

/**
 * The time and up to eight random characters, both in base 36, so that two devices hardly ever
 * make the same id.
 */
const newId = (now: number) => now.toString(36) + Math.random().toString(36).slice(2, 10);

export function keepResult(store: Store | undefined, result: GameResultRecord, now = Date.now()): void {
  const { game, variant, score, hits, misses, duration_sec } = result;
  const level = text(result.level) || '1';
  const day = dayKey(new Date(now));
  // For example "game:pluie-de-mots:hsk7-9:" and the day. The variant isn't part of it, so both
  // variants of a game add up in one record.
  const key = `game:${game}:hsk${level}:${day}`;

  const days = readDays(store);
  const before = days[key];
  // Scores of 300 and then 100 give 2 plays, a best of 300 and a last of 100. The first id is
  // kept, since the account knows the day by it. Seconds are rounded for each round and never
  // taken away.
  days[key] = {
    id: before?.id || newId(now),
    game,
    level,
    day,
    plays: (before?.plays ?? 0) + 1,
    hits: (before?.hits ?? 0) + number(hits),
    misses: (before?.misses ?? 0) + number(misses),
    best: Math.max(before?.best ?? 0, number(score)),
    last: number(score),
    duration_sec: (before?.duration_sec ?? 0) + Math.max(0, Math.round(number(duration_sec))),
    ...((variant ?? before?.variant) && { variant: variant ?? before?.variant }),
  };
  const { rec } = readQueue(store);
  // The day just played isn't queued yet, so it is added by hand.
  const unsent = new Set([...rec, key]);
  // What the account has goes first; this game's day is never let go.
  const spare = Object.keys(days).sort(
    (a, b) => Number(unsent.has(a)) - Number(unsent.has(b)) || (a < b ? -1 : 1),
  );
  // With 401 days one goes, with 400 or fewer none. Told days stand first, in the order of their
  // keys, so within one game and level the oldest goes first. Days not yet told go only when there
  // aren't enough told ones.
  for (const name of spare.filter((name) => name !== key).slice(0, Math.max(0, spare.length - maxDays)))
    delete days[name];
  writeJson(store, keys.days, days);

  const missed = keepErrors(store, result, level, now);
  // Comes after both writes, so that a flush which finds these keys also finds their records.
  enqueue(store, { rec: [key], err: missed });
}

/** Gives the ids of the mistakes. */
function keepErrors(
  store: Store | undefined,
  { game, errors }: GameResultRecord,
  level: string,
  now: number,
): string[] {
  // A mistake without a key can't be recognised again and is skipped, as is an empty entry in the
  // list.
  const made = (Array.isArray(errors) ? errors : []).filter((error) => error?.key);
  if (!made.length) return [];
  const known = readErrors(store);
  // A key that occurs twice in one round counts twice. Its id is then returned twice, too, and
  // joining the queue drops the repetition.
  const qids = made.map((error) => {
    const qid = `game:${game}:${error.key}`;
    const before = known[qid];
    const mission = error.mission ?? before?.mission;
    // The level, text, type and answer of the first time stay. The count and the time move on, and
    // so does the mission if the new mistake names one.
    known[qid] = {
      id: before?.id || newId(now),
      qid,
      game,
      level: before?.level ?? level,
      text: before?.text ?? text(error.text),
      type: before?.type ?? text(error.type),
      answer: before?.answer ?? text(error.answer ?? error.text),
      wrong_count: (before?.wrong_count ?? 0) + 1,
      last: now,
      ...(mission && { mission }),
    };
    return qid;
  });
  const oldest = Object.values(known).sort((a, b) => a.last - b.last);
  // Beyond 1000 mistakes, those that were made longest ago go. The ones of this round carry the
  // present time and so stand at the end.
  for (const { qid } of oldest.slice(0, Math.max(0, oldest.length - maxErrors))) delete known[qid];
  writeJson(store, keys.errors, known);
  return qids;
}

export function keepStep(store: Store | undefined, step: PathStationRecord): void {
  // Replaces the earlier record of the step as a whole. Unlike a day, nothing is added up here, so
  // the caller hands over the full state.
  writeJson(store, keys.steps, { ...readSteps(store), [step.ref_key]: step });
  enqueue(store, { st: [step.ref_key] });
}
