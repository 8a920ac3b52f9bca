import type { Row } from '@/cloud/sdk';
import { dayKey } from '@/lib/day';
import type { LearnerKey } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import {
  idsIn,
  isRecord,
  readJson,
  readList,
  readRecord,
  remove,
  type Store,
  safeStore,
  writeJson,
} from '@/lib/device/storage';
import { keptEntries, practiceList, wrongList } from './kept-lists';
import { type Message, waitingMessages } from './outbox';
import type { UnifiedWrongRecord } from './wrong-answers';

/** What a learner did and the cloud doesn't have yet. */

export type Counts = { questions: number; correct: number; duration_sec: number; points: number };
/** `id` is there while the account hasn't taken the copy. */
export type CheckInRecord = { day: string; id?: string } & Counts;

export type Totals = {
  totalDays: number;
  totalQuestions: number;
  totalCorrect: number;
  totalMinutes: number;
  days: Record<string, true>;
};

const totalsKey = 'korva_learning_stats' as LearnerKey<'sumOverDays'>;
const checkInKey = (day: string) => `korva_learning_checkin_${day}` as LearnerKey<'sum'>;

/** Figures as numbers, whatever form they arrive in. */
export function countsOf(from: Row | undefined, prefix = ''): Counts {
  const number = (name: keyof Counts) => Number(from?.[prefix + name]) || 0;
  return {
    questions: number('questions'),
    correct: number('correct'),
    duration_sec: number('duration_sec'),
    points: number('points'),
  };
}

/** Tells the account what to add to a day. A session tells it again whenever its figures have grown. */
export const addToDay = (day: string, counts: Counts): Message => ({
  procedure: 'rpc_add_to_check_in',
  parameters: {
    p_day: day,
    p_questions: counts.questions,
    p_correct: counts.correct,
    p_duration_sec: counts.duration_sec,
    p_points: counts.points,
  },
});

export function keptCheckIn(store: Store | undefined, day: string): CheckInRecord | undefined {
  const record = readJson(store, checkInKey(day));
  return isRecord(record) ? (record as CheckInRecord) : undefined;
}

export function keepCheckIn(store: Store | undefined, record: CheckInRecord): boolean {
  return writeJson(store, checkInKey(record.day), record);
}

export const dropCheckIn = (store: Store | undefined, day: string) => remove(store, checkInKey(day));

/** What the account hasn't heard of a day yet. */
export function waitingOfDay(store: Store | undefined, day: string): CheckInRecord | undefined {
  const sessions = waitingMessages(store).filter(({ parameters }) => parameters['p_day'] === day);
  const all = [
    keptCheckIn(store, day) ?? [],
    sessions.map(({ parameters }) => countsOf(parameters, 'p_')),
  ].flat();
  if (!all.length) return undefined;
  const total = (name: keyof Counts) => all.reduce((sum, one) => sum + one[name], 0);
  return {
    day,
    questions: total('questions'),
    correct: total('correct'),
    duration_sec: total('duration_sec'),
    points: total('points'),
  };
}

export function readTotals(store: Store | undefined): Totals {
  const stored = readRecord(store, totalsKey);
  const number = (name: string) => Number(stored[name]) || 0;
  return {
    ...stored,
    totalDays: number('totalDays'),
    totalQuestions: number('totalQuestions'),
    totalCorrect: number('totalCorrect'),
    totalMinutes: number('totalMinutes'),
    days: isRecord(stored['days']) ? (stored['days'] as Totals['days']) : {},
  };
}

/** Adds to what this device has counted over all days, and marks the day. */
export function addToTotals(
  store: Store | undefined,
  { questions, correct, duration_sec }: Pick<Counts, 'questions' | 'correct' | 'duration_sec'>,
  day = dayKey(),
): boolean {
  const totals = readTotals(store);
  return writeJson(store, totalsKey, {
    ...totals,
    totalDays: totals.totalDays + (totals.days[day] ? 0 : 1),
    totalQuestions: totals.totalQuestions + questions,
    totalCorrect: totals.totalCorrect + correct,
    totalMinutes: totals.totalMinutes + Math.round(duration_sec / 60),
    days: { ...totals.days, [day]: true },
  });
}

/** Wrong answers that the account doesn't have, the newest first. An exam that waits brings its own along. */
export function unsentWrongAnswers(store: Store | undefined): UnifiedWrongRecord[] {
  const exams = idsIn(store, sharedKeys.examToSend).map((id) => readRecord(store, sharedKeys.examToSend(id)));
  const coming = new Set(exams.flatMap((exam) => exam['mistakes']));
  return (readList(store, sharedKeys.errorBook).filter(isRecord) as UnifiedWrongRecord[])
    .filter((entry) => entry.qid && !entry.synced && !coming.has(entry.qid))
    .reverse();
}

/** These entries stay in the list: the error book shows them when the cloud is out of reach. */
export function markSent(store: Store | undefined, entries: UnifiedWrongRecord[]): void {
  const sent = new Set(entries.map((entry) => JSON.stringify(entry)));
  const list = readList(store, sharedKeys.errorBook).map((entry) =>
    sent.has(JSON.stringify(entry)) ? { ...(entry as UnifiedWrongRecord), synced: true } : entry,
  );
  writeJson(store, sharedKeys.errorBook, list);
}

/** Whether anything waits to be sent. */
export function somethingWaits(store: Store | undefined = safeStore()): boolean {
  return (
    keptEntries(store, practiceList).length > 0 ||
    keptEntries(store, wrongList).length > 0 ||
    unsentWrongAnswers(store).length > 0 ||
    waitingMessages(store).length > 0 ||
    Object.keys(readTotals(store).days).some((day) => keptCheckIn(store, day))
  );
}
