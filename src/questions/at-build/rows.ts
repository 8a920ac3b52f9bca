/** Every exam paper as the server grades it, made from the keys that the pages grade with. */
import type { ExamQuestionRecord } from '../record';
import { serverKey } from '../server-key';
import { readPapers } from './papers';

const { records } = await readPapers();
// On a page all questions share one list of names, and the last one stands.
const questions: Record<string, ExamQuestionRecord> = Object.assign(
  {},
  ...Object.values(records).map((record) => record.questions),
);

export const examPapers = Object.entries(records).map(([paper_key, { paper }]) => ({
  paper_key,
  paper_meta: {
    name: paper.name,
    exam_family: paper.exam_family?.toLowerCase(),
    level: paper.level,
    variant: paper.variant,
    pass_pct: paper.pass_pct,
  },
  questions: paper.sections.flatMap((section) =>
    section.parts.flatMap(({ question_ids = [] }) =>
      question_ids.map((id) => serverKey(questions[id]!, section, `hsk${paper.level}`)),
    ),
  ),
}));

export const rows = [['exam_paper', examPapers]];
