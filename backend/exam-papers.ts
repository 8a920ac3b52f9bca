/** Every exam paper as the server grades it, made from the keys that the pages grade with. */
import type { Locale } from '../src/lib/locale.ts';
import { readPapers } from '../src/questions/at-build/papers.ts';
import { letter } from '../src/questions/in-words.ts';
import type { ExamQuestionRecord } from '../src/questions/record.ts';
import { type QuestionSnapshot, serverKey } from '../src/questions/server-key.ts';

const icons = { listening: '🎧', reading: '📖', writing: '✍️' };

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
    questions: paper.sections
      .flatMap(({ parts }) => parts.flatMap(({ question_ids }) => question_ids ?? []))
      .map((id) => gradable(questions[id]!)),
  }));
}

function gradable(question: ExamQuestionRecord) {
  const { snapshots, ...key } = serverKey(question);
  const texts = (Object.entries(snapshots) as [Locale, QuestionSnapshot][]).map(([locale, snapshot]) => {
    const { title, stem, options, correct, analysis } = snapshot;
    const right = options.findIndex((option) => option.key === correct);
    const named = options.map((option, place) => ({
      key: option.key,
      label: option.label === letter(place) ? option.label : `${letter(place)}. ${option.label}`,
    }));
    /** How the error book keeps a question, here and on the device. */
    const book = {
      stem: [icons[key.section], title, stem].join('  '),
      materials: [],
      options: options.map((option) => option.label),
      correct: right < 0 ? '' : letter(right),
      level: question.id.match(/^hsk\d/)?.[0],
      cat: 'exam',
      analysis,
    };
    return [locale, { snapshot: { ...snapshot, options: named }, book }];
  });
  return { ...key, texts: Object.fromEntries(texts) };
}
