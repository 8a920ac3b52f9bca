/** Finished exams stay on the device until the server has graded them, each under its own attempt number. */
import { sharedKeys } from '@/lib/shared-keys';
import { isRecord, readList, remove, type Store, safeStore, writeJson } from '@/lib/storage';
import type { KorvaExamService, Submission } from './service';

const key = 'korv_exams_to_send';

export type ExamToSend = Submission & {
  /** When it was begun tells one sitting of a paper from another. */
  startedAt: string;
  /** 0 until the server has told the next number. */
  attempt: number;
  /** Ids of the questions that the error book has from it. */
  mistakes: string[];
};

type Service = Pick<KorvaExamService, 'getNextAttempt' | 'submitExam'>;

export const examsToSend = (store: Store | undefined) =>
  readList(store, key).filter((exam) => isRecord(exam) && isRecord(exam['answers'])) as ExamToSend[];

const isSame = (exam: ExamToSend) => (other: ExamToSend) =>
  other.paperKey === exam.paperKey && other.startedAt === exam.startedAt;

/** Tells whether the exam is safe now. */
export function keepExam(store: Store | undefined, exam: ExamToSend): boolean {
  const others = examsToSend(store).filter((other) => !isSame(exam)(other));
  return writeJson(store, key, [...others, exam]);
}

export function forgetExam(store: Store | undefined, exam: ExamToSend): void {
  const left = examsToSend(store).filter((other) => !isSame(exam)(other));
  if (left.length) writeJson(store, key, left);
  else remove(store, key);
}

/** Sends one exam. However often it is sent, the server grades it once. */
export async function sendExam(service: Service, exam: ExamToSend, store: Store | undefined = safeStore()) {
  const isKept = () => examsToSend(store).some(isSame(exam));
  const wasKept = isKept();
  let { attempt } = exam;
  if (!attempt) {
    const next = await service.getNextAttempt(exam.paperKey);
    if (!next.ok) throw new Error(next.reason);
    // The records of another learner are put aside when the login changes.
    if (wasKept && !isKept()) throw new Error('the login has changed');
    attempt = next.attempt;
    if (wasKept) keepExam(store, { ...exam, attempt });
  }
  const answer = await service.submitExam({ ...exam, attempt });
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
  if (book.some(isGraded))
    writeJson(
      store,
      sharedKeys.errorBook,
      book.map((entry) => (isGraded(entry) ? { ...(entry as object), synced: true } : entry)),
    );
}

export async function sendKeptExams(service: Service, store: Store | undefined = safeStore()): Promise<void> {
  for (const exam of examsToSend(store))
    await sendExam(service, exam, store).catch((error) =>
      console.warn('[exam-service] kept for later:', error),
    );
}
