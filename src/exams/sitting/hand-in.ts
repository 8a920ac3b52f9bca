import { withTimeout } from '@/cloud/time-out';
import type {} from '@/home/study-stats';
import { sharedKeys } from '@/lib/shared-keys';
import { readJson, remove, safeStore, writeJson } from '@/lib/storage';
import type { ExamSession } from '../engine/session';
import { persistResult } from '../engine/store';
import type { ExamResultRecord, GradedExam } from '../records';
import type {} from '../service';
import { answerMap, markSynced, serverResult } from './submission';
import { say } from './texts';

const reportKey = 'korv_exam_report';
/** A learner waits no longer for the server. */
const patience = 10_000;

/**
 * Grades a sitting on the device and by the server, and gives the address of its result. Gives none when neither could
 * keep a result: then the sitting must go on.
 */
export async function handIn(session: ExamSession): Promise<string | undefined> {
  const store = safeStore();
  let local: ExamResultRecord | undefined;
  try {
    local = session.submit();
  } catch (error) {
    console.error('[exam-test] local submit failed', error);
  }

  const graded = await gradeByServer(session);
  if (graded) {
    persistResult(serverResult(graded, session, local));
    writeJson(store, reportKey, {
      result_id: graded.result_id,
      paper_key: session.paperKey,
      attempt: graded.attempt ?? graded.result?.attempt ?? 1,
      at: Date.now(),
    });
    const ids = (local?.wrongs ?? []).flatMap(({ question_id }) => question_id ?? []);
    const book = markSynced(readJson(store, sharedKeys.errorBook), ids);
    if (book) writeJson(store, sharedKeys.errorBook, book);
    window.showToast?.(say('submitServerOK'));
  } else if (local && session.stored) remove(store, reportKey);
  else return undefined;

  if (local) addToStatistics(session, local);
  return graded
    ? `hsk-result.html?result_id=${encodeURIComponent(String(graded.result_id))}`
    : 'hsk-result.html';
}

async function gradeByServer(session: ExamSession): Promise<GradedExam | undefined> {
  const service = window.KorvaExamService;
  if (!service?.isConfigured()) return undefined;
  const { paperKey, startTime } = session;
  const submittedAt = new Date().toISOString();
  const ask = async () => {
    const next = await service.getNextAttempt(paperKey);
    if (!next.ok) throw new Error(next.reason);
    return service.submitExam({
      paperKey,
      attempt: next.attempt,
      answers: answerMap(session.flatItems, session.answers),
      startedAt: startTime ? new Date(startTime).toISOString() : null,
      submittedAt,
    });
  };
  try {
    const answer = await withTimeout(ask(), patience, 'grade_exam');
    if (answer.ok) return answer.data;
    window.showToast?.(`${say('toastServerFail')} · ${answer.reason}`);
  } catch (error) {
    console.warn('[exam-test] server submit failed:', error);
    window.showToast?.(say('toastServerFail'));
  }
  return undefined;
}

/** Answers count for the day's figures once the paper is handed in. */
function addToStatistics(session: ExamSession, { wrongs, durationSec }: ExamResultRecord): void {
  const wrong = new Set(wrongs.map((entry) => entry.question_id));
  const ms = (durationSec * 1000) / session.total;
  session.flatItems.forEach(({ id }, index) => {
    if (session.isAnswered(index))
      window.KorvaStats?.add({ level: String(session.level), correct: !wrong.has(id), ms });
  });
}
