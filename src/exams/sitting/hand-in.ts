import { withTimeout } from '@/cloud/time-out';
import type {} from '@/home/study-stats';
import type { LearnerKey } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import { remove, safeStore, writeJson } from '@/lib/device/storage';
import { wordKey } from '@/lib/progress/review-key';
import type { ExamSession } from '../engine/session';
import { persistResult } from '../engine/store';
import type { ExamResultRecord, GradedExam } from '../records';
import type {} from '../service';
import { type ExamToSend, forgetExam, keepExam, sendExam } from '../to-send';
import { answerMap, serverResult } from './submission';
import { say } from './texts';

const reportKey = 'korv_exam_report' as LearnerKey<'later'>;
/** A learner waits no longer for the server. */
const patience = 10_000;

/**
 * Grades a sitting on the device and by the server, and gives the address of its result. Gives none when neither could
 * keep it: then the sitting must go on.
 */
export async function handIn(session: ExamSession): Promise<string | undefined> {
  const { paperKey } = session;
  const store = safeStore();
  let local: ExamResultRecord | undefined;
  try {
    local = session.submit();
  } catch (error) {
    console.error('[exam-test] local submit failed', error);
  }

  const exam: ExamToSend = {
    paperKey,
    attempt: 0,
    answers: answerMap(session.flatItems, session.answers),
    startedAt: new Date(session.startTime).toISOString(),
    submittedAt: new Date().toISOString(),
    mistakes: (local?.wrongs ?? []).flatMap(({ question_id }) => question_id ?? []),
  };
  const finish = () => {
    remove(store, sharedKeys.sitting(paperKey));
    if (local) addToStatistics(session, local);
  };
  const isSafe = !!local && session.stored && keepExam(store, exam);
  // Whoever closes the page from here on has handed in.
  if (isSafe) finish();

  const graded = await gradeByServer(exam);
  if (!graded && !isSafe) {
    forgetExam(store, exam);
    return undefined;
  }
  if (!isSafe) finish();
  if (graded) {
    persistResult(serverResult(graded, session, local));
    writeJson(store, reportKey, {
      result_id: graded.result_id,
      paper_key: paperKey,
      attempt: graded.attempt ?? graded.result?.attempt ?? 1,
      at: Date.now(),
    });
    window.showToast?.(say('submitServerOK'));
    return `hsk-result.html?result_id=${encodeURIComponent(String(graded.result_id))}`;
  }
  remove(store, reportKey);
  return 'hsk-result.html';
}

async function gradeByServer(exam: ExamToSend): Promise<GradedExam | undefined> {
  const service = window.KorvaExamService;
  if (!service?.isConfigured()) return undefined;
  try {
    const answer = await withTimeout(sendExam(service, exam), patience, 'grade_exam');
    if (answer.ok) return answer.data;
    window.showToast?.(`${say('toastServerFail')} · ${answer.reason}`);
  } catch (error) {
    console.warn('[exam-test] server submit failed:', error);
    window.showToast?.(say('toastServerFail'));
  }
  return undefined;
}

/** Answers count for the day's figures once the paper is handed in, unless they wait for a person. */
function addToStatistics(session: ExamSession, { durationSec }: ExamResultRecord): void {
  const ms = (durationSec * 1000) / session.total;
  session.verdicts.forEach((correct, index) => {
    if (!session.isAnswered(index) || correct === null) return;
    const word = session.getQuestion(index)?.scoring?.word;
    window.KorvaStats?.add({ level: String(session.level), correct, ms, vocab: word ? [wordKey(word)] : [] });
  });
}
