import { readRecord, readText, type Store, safeStore, writeJson } from '@/lib/storage';
import {
  type AutoWrongRecord,
  type ExamResultRecord,
  lastResultKey,
  masteredKey,
  wrongAnswersKey,
} from '../records';

/** Tells whether the result now stands on the device. */
export function persistResult(result: ExamResultRecord, store: Store | undefined = safeStore()): boolean {
  return writeJson(store, lastResultKey, result);
}

/** Adds to the list of wrong answers. A stored text that is no list stays as it is. */
export function pushToErrorBook(entries: AutoWrongRecord[], store: Store | undefined = safeStore()): void {
  if (!entries.length) return;
  unmark(entries, store);
  try {
    const kept: unknown = JSON.parse(readText(store, wrongAnswersKey) || '[]');
    if (Array.isArray(kept)) writeJson(store, wrongAnswersKey, [...kept, ...entries]);
  } catch {}
}

/** Whoever had marked a question as mastered and is wrong again has something to learn again. */
function unmark(entries: AutoWrongRecord[], store: Store | undefined): void {
  const marks = readRecord(store, masteredKey);
  const before = Object.keys(marks).length;
  for (const { q } of entries) delete marks[q];
  if (Object.keys(marks).length < before) writeJson(store, masteredKey, marks);
}
