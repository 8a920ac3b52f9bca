/** The results of the exams taken on this device, the newest first. */
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, remove, type Store, writeJson } from '@/lib/device/storage';
import type { Level } from './levels';
import type { ExamResults } from './scoring';

/**
 * Reading, writing and clearing must all use this one key; under a changed one, the results
 * already on a device would no longer be found.
 */
const key = 'hsk3_exam_history' as LearnerKey<'laterFirst'>;
/**
 * With 50 records stored, a new one makes 51, and the last of the list, the oldest, is cut off.
 */
const kept = 50;

/**
 * This is the stored form. Reading checks only that an entry is a record, not its fields, so code
 * that calculates with them must bear missing or odd values.
 */
export type Hsk3HistoryRecord = {
  id: number;
  level: Level['num'];
  levelName: string;
  score: number;
  totalScore: number;
  correct: number;
  wrong: number;
  unanswered: number;
  accuracy: number;
  duration: number;
  totalQuestions: number;
  date: string;
  dateStr: string;
};

/**
 * One moment gives the id and both dates, so they agree. The id is in milliseconds and serves as
 * the key of the table row.
 */
export const historyRecord = (
  { score, correct, wrong, unanswered, accuracy, duration, results }: ExamResults,
  { num, name }: Level,
  totalScore: number,
  now = new Date(),
): Hsk3HistoryRecord => ({
  id: now.getTime(),
  level: num,
  levelName: name,
  score,
  totalScore,
  correct,
  wrong,
  unanswered,
  accuracy,
  duration,
  totalQuestions: results.length,
  date: now.toISOString(),
  dateStr: now.toLocaleString('zh-CN', { hour12: false }),
});

/** Throws where something else than a list is stored, so that nobody writes over it. */
function stored(store: Store | undefined): unknown[] {
  // No store, or nothing under the key, counts as an empty list. Text that isn't JSON throws here
  // already.
  const list = JSON.parse(store?.getItem(key) ?? '[]');
  if (!Array.isArray(list)) throw new TypeError('the history is no list');
  return list;
}

/** Tells whether the record is kept. */
export function addToHistory(store: Store | undefined, record: Hsk3HistoryRecord): boolean {
  // The old list is read before anything is written, so if it can't be read, the error comes first
  // and the stored text stays as it was.
  try {
    if (writeJson(store, key, [record, ...stored(store)].slice(0, kept))) return true;
    console.error('[H3] the result is not kept: no room');
  } catch (error) {
    console.error('[H3] the result is not kept:', error);
  }
  return false;
}

/**
 * Unlike adding, reading goes on after a failure: the caller gets an empty list, and the storage
 * is left untouched. Entries that are no records are left out.
 */
export function readHistory(store: Store | undefined): Hsk3HistoryRecord[] {
  try {
    return stored(store).filter((record): record is Hsk3HistoryRecord => isRecord(record));
  } catch (error) {
    console.error('[H3] the history can’t be read:', error);
    return [];
  }
}

export const clearHistory = (store: Store | undefined): void => remove(store, key);

/** All levels together. */
export function figuresOf(records: readonly Hsk3HistoryRecord[]) {
  // A value that is no number counts as 0 but still as a record in the divisor. Accuracies of 80
  // and 85 make 165 / 2 = 82.5, rounded to 83. Without records, 0 avoids a division by zero.
  const average = (of: 'score' | 'accuracy') =>
    records.length
      ? Math.round(records.reduce((sum, record) => sum + Number(record[of] || 0), 0) / records.length)
      : 0;
  // The 0 in front of the scores matters for an empty list, where `Math.max` alone would give
  // -Infinity.
  return {
    count: records.length,
    average: average('score'),
    best: Math.max(0, ...records.map(({ score }) => Number(score) || 0)),
    accuracy: average('accuracy'),
  };
}
