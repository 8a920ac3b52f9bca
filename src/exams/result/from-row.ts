/*
 * Turns a result row from the server, with the meta of its paper, into the record that the result
 * screen shows. `resultFromRow` computes the score, then joins each wrongly answered question with
 * its snapshot and the learner's answer by `qid`. Both the given and the right answer go through
 * `answerText` with the same mode and snapshot, so the two read alike. Absent counts, names and
 * snapshots get fallbacks, so a sparse row still yields a full record.
 */
import { dateAndTime } from '@/i18n/date';
import { localised } from '@/i18n/t';
import { isRecord } from '@/lib/device/storage';
import type { RawAnswer } from '@/questions/record';
import { hasAnswer } from '../engine/session';
import {
  type ExamResultRecord,
  type ExamResultRow,
  examAddress,
  numberOf,
  type PaperMeta,
  type QuestionSnapshot,
  talliesOf,
} from '../records';
import { say } from './texts';

/** A result as the server keeps it, in the form that the screen shows. */
export function resultFromRow(row: ExamResultRow, meta: PaperMeta = {}): ExamResultRecord {
  const grading = row.grading_meta ?? {};
  const total = numberOf(row.total_count);
  // Without a maximum score each question counts one point: 30 points of 40 questions make 75
  // percent. A maximum of zero gives 0 instead of dividing by it.
  const highest = numberOf(row.max_score ?? total);
  const pct = highest ? Math.round((numberOf(row.total_score) / highest) * 100) : 0;
  // `??` keeps a pass mark of 0, which `||` would turn into 60.
  const passPct = Number(meta.pass_pct ?? 60);
  const finished = row.submitted_at || row.created_at;
  return {
    paper: localised(meta.name) || row.paper_key || 'HSK',
    paperKey: row.paper_key,
    key: row.paper_key,
    kind: meta.exam_family || 'hsk',
    level: String(meta.level ?? ''),
    variant: meta.variant || '',
    href: examAddress(row.paper_key ?? ''),
    total,
    pending: numberOf(grading.pending),
    correct: numberOf(row.correct_count),
    pct,
    passPct,
    passed: pct >= passPct,
    sections: talliesOf(grading.sections),
    wrongs: (grading.per_question ?? [])
      .filter(({ correct }) => correct === false || correct === 'false')
      .map(({ qid, mode }) => {
        // A question without a snapshot stays in the list, with empty text and the wording for no
        // answer as its right one.
        const question = row.questions_snapshot?.find((entry) => entry.qid === qid);
        const { title, stem, correct, analysis, asked } = question?.snapshot ?? {};
        const read = (answer: RawAnswer) => answerText(answer, mode || question?.mode, question?.snapshot);
        return {
          sect: question?.section_key ?? '',
          q: [title, stem].filter(Boolean).join('  '),
          mine: read(row.answers?.[qid]),
          right: read(correct),
          analysis: analysis || say('noAnalysis'),
          question_id: qid,
          answer: row.answers?.[qid],
          asked,
        };
      }),
    time: finished ? dateAndTime(new Date(finished)) : '',
    durationSec: numberOf(grading.duration_sec),
    provider: row.grading_provider || 'grade_exam_v1',
    serverId: row.id,
  };
}

export function answerText(
  answer: RawAnswer,
  mode?: string,
  snapshot?: QuestionSnapshot['snapshot'],
): string {
  const option = (value: unknown) => {
    // Keys are compared as text, so a number matches too; a value without an option stands for
    // itself.
    const found = snapshot?.options?.find(({ key }) => key === String(value));
    return found ? found.label || found.key : String(value);
  };
  if (!hasAnswer(answer)) return say('noAnswer');
  if (Array.isArray(answer)) return answer.map(option).join('、');
  if (isRecord(answer))
    return Object.entries(answer)
      .map(([left, right]) => `${left} → ${option(right)}`)
      .join('，');
  // Only the two judging modes read T and F as true and false; elsewhere they may be option keys.
  if (mode !== 'true_false' && mode !== 'boolean') return option(answer);
  return answer === 'T' ? say('tfTrue') : answer === 'F' ? say('tfFalse') : String(answer);
}
