/** Finished exams stay on the device until the server has graded them, each under its own attempt number. */

import type { Result } from '@/cloud/result';
import * as sharedKeys from '@/lib/device/shared-keys';
import {
  idsIn,
  isRecord,
  readList,
  readRecord,
  readText,
  remove,
  type Store,
  safeStore,
  writeJson,
} from '@/lib/device/storage';
import type { GradedExam } from './records';
import type { Submission } from './service';

const keyOf = sharedKeys.examToSend;

export type ExamToSend = Submission & {
  /** When it was begun tells it from all others. */
  startedAt: string;
  /** 0 until the server has told the next number. */
  attempt: number;
  /** Ids of the questions that the error book has from it. */
  mistakes: string[];
};

type Service = {
  getNextAttempt(paperKey: string): Promise<Result<{ attempt: number }>>;
  submitExam(exam: Submission): Promise<Result<{ data: GradedExam }>>;
};

/** Tells whether the exam is safe now. */
export const keepExam = (store: Store | undefined, exam: ExamToSend) =>
  writeJson(store, keyOf(exam.startedAt), exam);

export const forgetExam = (store: Store | undefined, { startedAt }: ExamToSend) =>
  remove(store, keyOf(startedAt));

/** Sends one exam. However often it is sent, the server grades it once. */
export async function sendExam(service: Service, exam: ExamToSend, store: Store | undefined = safeStore()) {
  const isKept = !!readText(store, keyOf(exam.startedAt));
  const next = await service.getNextAttempt(exam.paperKey);
  if (!next.ok) throw new Error(next.reason);
  const numbered = { ...exam, attempt: exam.attempt || next.attempt };
  if (isKept) keepExam(store, numbered);

  const answer = await service.submitExam(numbered);
  if (answer.ok) {
    forgetExam(store, exam);
    markGraded(store, exam.mistakes);
  }
  return answer;
}

/** Notes which entries of the error book the account has by now, so that they are not sent to it again. */
function markGraded(store: Store | undefined, mistakes: string[]): void {
  const book = readList(store, sharedKeys.errorBook);
  const isGraded = (entry: unknown) => isRecord(entry) && mistakes.includes(String(entry['qid']));
  if (!book.some(isGraded)) return;
  const marked = book.map((entry) => (isGraded(entry) ? { ...(entry as object), synced: true } : entry));
  writeJson(store, sharedKeys.errorBook, marked);
}

export async function sendKeptExams(service: Service, store: Store | undefined = safeStore()): Promise<void> {
  for (const startedAt of idsIn(store, keyOf).sort()) {
    const exam = readRecord(store, keyOf(startedAt));
    if (!exam['paperKey'] || !exam['answers']) remove(store, keyOf(startedAt));
    else
      await sendExam(service, { mistakes: [], ...exam } as unknown as ExamToSend, store).catch((error) =>
        console.warn('[exam-service] kept for later:', error),
      );
  }
}
