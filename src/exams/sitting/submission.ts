/** What goes to the server when a paper is handed in, and the result that is made of its reply. */
import { dateAndTime } from '@/i18n/date';
import { localised } from '@/i18n/t';
import type { ExamQuestionRecord, RawAnswer } from '@/questions/record';
import { sentAnswer } from '@/questions/sent';
import { type ExamSession, hasAnswer } from '../engine/session';
import { type ExamResultRecord, examAddress, type GradedExam, talliesOf } from '../records';

/** Answers by question. What was left out counts as wrong there. */
export function answerMap(questions: ExamQuestionRecord[], answers: RawAnswer[]): Record<string, RawAnswer> {
  const map: Record<string, RawAnswer> = {};
  questions.forEach((question, index) => {
    const answer = answers[index];
    if (question.id && hasAnswer(answer)) map[question.id] = sentAnswer(question, answer);
  });
  return map;
}

/** The server's totals, with the mistakes as this device has explained them. */
export function serverResult(
  reply: GradedExam,
  session: Pick<ExamSession, 'paperKey' | 'total' | 'startTime'>,
  local: ExamResultRecord | undefined,
  now = Date.now(),
): ExamResultRecord {
  const { paperKey } = session;
  const graded = reply.result ?? {};
  const meta = reply.paper?.paper_meta ?? {};
  const sections = talliesOf(graded.sections);
  return {
    paper: localised(meta.name) || local?.paper || paperKey.toUpperCase(),
    paperKey,
    key: paperKey,
    kind: meta.exam_family || local?.kind || 'hsk',
    level: String(meta.level ?? local?.level ?? '1'),
    variant: meta.variant || local?.variant || '',
    href: examAddress(paperKey),
    total: graded.total ?? local?.total ?? session.total,
    ...(graded.pending && { pending: graded.pending }),
    correct: graded.correct ?? local?.correct ?? 0,
    pct: Math.round(graded.pct ?? local?.pct ?? 0),
    passPct: Number(meta.pass_pct ?? local?.passPct ?? 60),
    passed: graded.passed === true || graded.passed === 'true',
    wrongs: local?.wrongs ?? [],
    sections: Object.keys(sections).length ? sections : (local?.sections ?? {}),
    time: dateAndTime(new Date(now)),
    durationSec: local?.durationSec ?? (session.startTime ? Math.round((now - session.startTime) / 1000) : 0),
    provider: graded.grading_provider || 'grade_exam_v1',
    serverId: reply.result_id,
  };
}
