/*
 * Checks the procedure grade_exam by calling it as several learners and reading back what they may
 * see of the results and the error book. All tests share one database in memory, so each takes
 * learner ids of its own; otherwise rows of one would change the counts of another. The right
 * answers come from the grading rules in the database, which keeps the tests independent of the
 * wording of the paper.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Caller, type Database, openDatabase } from './database.ts';
import { procedureStatement, tableStatements } from './statements.ts';

type Question = { qid: string; section: string; rule: { accepted: unknown[] } };

let db: Database;
let questions: Question[];
beforeAll(async () => {
  db = await openDatabase('memory');
  // The paper holds only a list of question ids, which is unfolded here to fetch the questions.
  // The first test takes the two rows at the front and expects both in the listening section.
  questions =
    await db.query(`select exam_question.* from exam_paper, jsonb_array_elements_text(questions) as id
    join exam_question on qid = id where paper_key = 'hsk1'`);
});
afterAll(() => db.close());

/**
 * Takes the first accepted answer of each question. The essay added later has no rule, and isn't
 * in this list.
 */
const rightAnswers = () => Object.fromEntries(questions.map(({ qid, rule }) => [qid, rule.accepted[0]]));

function learner(id: string, language = 'fr') {
  // An id of digits only is an account; "anon-1" is a visitor.
  const caller: Caller = { id, anonymous: !/^\d+$/.test(id) };
  const run = async (...statements: ReturnType<typeof tableStatements>) =>
    JSON.parse(await db.as(caller, language, statements));
  return {
    // The default sitting lasts from 10:00 to 10:20, which is the 1200 seconds expected below.
    grade: async (answers: object, attempt = 1, started = '2026-11-22T10:00:00Z', paper = 'hsk1') =>
      (
        await run(
          procedureStatement(db.catalogue, 'grade_exam', {
            p_paper_key: paper,
            p_attempt: attempt,
            p_started_at: started,
            p_submitted_at: '2026-11-22T10:20:00Z',
            p_answers: answers,
          }),
        )
      )[0],
    read: (table: string) => run(...tableStatements(db.catalogue, { table, action: 'select', columns: '*' })),
  };
}

test('the server grades the answers itself and explains the mistakes in the language of the learner', async () => {
  const { grade, read } = learner('71');
  const [unanswered, wrong] = questions as [Question, Question];
  const answers: Record<string, unknown> = { ...rightAnswers(), [wrong.qid]: 'nonsense' };
  // One question is left out and one answered wrongly, so two points are missing, both from
  // listening, which is half the paper.
  delete answers[unanswered.qid];
  const reply = await grade(answers);
  const total = questions.length;
  expect(reply).toMatchObject({
    attempt: 1,
    result: { total, correct: total - 2, passed: true, sections: { listening: { correct: total / 2 - 2 } } },
    paper: { paper_meta: { exam_family: 'hsk', pass_pct: 60 } },
  });

  const [row] = await read('exam_result');
  expect(row).toMatchObject({ id: reply.result_id, total_score: total - 2, exam_key: 'hsk1' });
  expect(row.grading_meta.duration_sec).toBe(1200);
  expect(Object.keys(row.grading_meta.sections)).toEqual(['listening', 'reading']);

  const book = await read('error_book');
  // The question without an answer is in the book, too.
  expect(book).toHaveLength(2);
  expect(book.find(({ qid }: { qid: string }) => qid === wrong.qid)).toMatchObject({
    scene: 'exam',
    user_answer: 'nonsense',
    correct_answer: 'Vrai',
    question_snapshot: {
      cat: 'exam',
      level: 'hsk1',
      stem: expect.stringContaining('🎧  HSK1 Écoute'),
      options: ['Vrai', 'Faux'],
      correct: 'A',
      paper: 'hsk1',
      answer: 'nonsense',
      asked: { locale: 'fr', section: 'listening' },
    },
  });

  // Wrong again later: one entry, to be learnt again.
  await grade({}, 2, '2026-11-23T10:00:00Z');
  // An empty sitting gets every question wrong. The two from before are counted up instead of
  // added again, so the book has total entries, not total + 2.
  expect(await read('error_book')).toHaveLength(total);
  expect((await read('error_book')).find(({ qid }: { qid: string }) => qid === wrong.qid).wrong_count).toBe(
    2,
  );
});

test('an answer that waits for a person is neither right nor wrong', async () => {
  await db.query(
    `insert into exam_question select (jsonb_populate_record(question, '{"qid": "essay"}')).*
    from exam_question as question where qid = $1`,
    [questions[0]!.qid],
  );
  // Without a rule the server can't grade the question, so an answer to it stays pending.
  await db.query(`update exam_question set rule = null where qid = 'essay'`);
  await db.query(`insert into exam_paper (paper_key, questions) values ('essays', $1)`, [
    JSON.stringify([questions[0]!.qid, 'essay']),
  ]);
  const { grade, read } = learner('75');
  // These answers cover the whole hsk1 paper, but only the two questions of the paper "essays"
  // count.
  const answers = { ...rightAnswers(), essay: '我的一天' };
  // The pending essay is left out of the total: 1 right of 1 makes 100 per cent.
  expect(await grade(answers, 1, undefined, 'essays')).toMatchObject({
    result: { total: 1, correct: 1, pending: 1, pct: 100, sections: { listening: { total: 1, pending: 1 } } },
  });
  expect(await read('error_book')).toEqual([]);
  // Left out, it is wrong.
  expect(await grade(rightAnswers(), 2, '2026-11-22T12:00:00Z', 'essays')).toMatchObject({
    result: { total: 2, correct: 1, pending: 0 },
  });
});

test('a sitting has one result, whatever number it is sent under, and another sitting takes the next number', async () => {
  const { grade, read } = learner('72');
  const first = await grade(rightAnswers());
  // The start time tells sittings apart. Sent again with the same start, even empty answers bring
  // back the first result.
  for (const attempt of [1, 2, 3]) expect(await grade({}, attempt)).toEqual(first);
  const second = await grade({}, 1, '2026-11-22T11:00:00Z');
  expect(second).toMatchObject({ attempt: 2, result: { correct: 0, passed: false } });
  // Still sent as attempt 1, the second sitting is found by its start. Six calls have left two
  // rows.
  expect(await grade({}, 1, '2026-11-22T11:00:00Z')).toEqual(second);
  expect(await read('exam_result')).toHaveLength(2);
});

test('results belong to their learner, and a visitor has none', async () => {
  await learner('73').grade({});
  // Rows of others are silently left out, whereas the papers, which lead to the answers, are
  // refused outright.
  expect(await learner('74').read('exam_result')).toEqual([]);
  await expect(learner('anon-1').grade({})).rejects.toThrow('permission denied');
  await expect(learner('73').read('exam_paper')).rejects.toThrow('permission denied');
  await expect(learner('73').grade({}, 1, undefined, 'hsk9')).rejects.toThrow('no exam paper "hsk9"');
});
