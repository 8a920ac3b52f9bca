import type { AutoWrongRecord } from '@/learner/wrong-answers';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readRecord, readText, type Store, safeStore, writeJson } from '@/lib/device/storage';
import { type ExamResultRecord, type ExamWrongRecord, lastResultKey, type Tally } from '../records';

/** Tells whether the result now stands on the device. */
export function persistResult(result: ExamResultRecord, store: Store | undefined = safeStore()): boolean {
  return writeJson(store, lastResultKey, result);
}

/** The last result on this device; a record without a score is none. */
export function lastResult(store: Store | undefined = safeStore()): ExamResultRecord | undefined {
  const kept = readRecord(store, lastResultKey);
  if (typeof kept['pct'] !== 'number') return undefined;
  return {
    ...(kept as ExamResultRecord),
    wrongs: (Array.isArray(kept['wrongs']) ? kept['wrongs'] : []).filter(isRecord) as ExamWrongRecord[],
    sections: isRecord(kept['sections']) ? (kept['sections'] as Record<string, Tally>) : {},
  };
}

/** Adds to the list of wrong answers. A stored text that is no list stays as it is. */
export function pushToErrorBook(entries: AutoWrongRecord[], store: Store | undefined = safeStore()): void {
  if (!entries.length) return;
  unmark(entries, store);
  try {
    const kept: unknown = JSON.parse(readText(store, sharedKeys.wrongAnswers) || '[]');
    if (Array.isArray(kept)) writeJson(store, sharedKeys.wrongAnswers, [...kept, ...entries]);
  } catch {}
}

/** Whoever had marked a question as mastered and is wrong again has something to learn again. */
function unmark(entries: AutoWrongRecord[], store: Store | undefined): void {
  const marks = readRecord(store, sharedKeys.mastered);
  const before = Object.keys(marks).length;
  for (const { q = '' } of entries) delete marks[q];
  if (Object.keys(marks).length < before) writeJson(store, sharedKeys.mastered, marks);
}
