/** Every exam paper as the server grades it, made from the keys that the pages grade with. */
import { readPapers } from '../src/questions/at-build/papers.ts';
import type { ExamQuestionRecord } from '../src/questions/record.ts';
import { serverKey } from '../src/questions/server-key.ts';

export async function examPapers(): Promise<Record<string, unknown>[]> {
  const { records } = await readPapers();
  // On a page all questions share one list of names, and the last one stands.
  const questions: Record<string, ExamQuestionRecord> = Object.assign(
    {},
    ...Object.values(records).map((record) => record.questions),
  );
  return Object.entries(records).map(([paper_key, { paper }]) => ({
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
}
