import { readText, type Store, safeStore, writeJson } from '@/lib/storage';
import { type AutoWrongRecord, type ExamResultRecord, lastResultKey, wrongAnswersKey } from '../records';

/** Tells whether the result now stands on the device. */
export function persistResult(result: ExamResultRecord, store: Store | undefined = safeStore()): boolean {
  return writeJson(store, lastResultKey, result);
}

/** Adds to the list of wrong answers. A stored text that is no list stays as it is. */
export function pushToErrorBook(entries: AutoWrongRecord[], store: Store | undefined = safeStore()): void {
  if (!entries.length) return;
  try {
    const kept: unknown = JSON.parse(readText(store, wrongAnswersKey) || '[]');
    if (Array.isArray(kept)) writeJson(store, wrongAnswersKey, [...kept, ...entries]);
  } catch {}
}
