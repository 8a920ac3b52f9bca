import { expect, test, vi } from 'vitest';
import type { ServiceContext } from '@/cloud/context';
import type { Answer, Database } from '@/cloud/sdk';
import { examService } from './service';

// Holds for the whole file, so the failures provoked below leave no warnings in the test output.
vi.spyOn(console, 'warn').mockImplementation(() => {});

/** A database that answers every request alike and notes what it was asked. */
function service(answer: Partial<Answer<unknown>>) {
  const asked: unknown[][] = [];
  // Typed unknown because the proxy's own handler returns it, which leaves TypeScript no type to
  // infer.
  const query: unknown = new Proxy(
    {},
    {
      // Awaiting the query reads then, which hands over the answer. Another name gives a function
      // that notes its call and returns the same query, so chains of any length work.
      get: (_, name) =>
        name === 'then'
          ? (done: (a: unknown) => void) => done({ data: null, error: null, ...answer })
          : (...values: unknown[]) => {
              asked.push([name, ...values]);
              return query;
            },
    },
  );
  const context = { rdb: query as Database, user: { id: 7 } } as ServiceContext;
  return { asked, exams: examService({ connect: async () => ({ ok: true, ...context }) }) };
}

const paper = { paperKey: 'hsk1', attempt: '2', answers: {} };

test('a submission is checked before anything is sent', async () => {
  // The answer is a good one, so a refusal can only come from the check of the submission.
  const { exams, asked } = service({ data: [{ result_id: 5 }] });
  for (const [sent, reason] of [
    [undefined, 'BAD_PAYLOAD'],
    [{ ...paper, answers: undefined }, 'BAD_PAYLOAD'],
    [{ ...paper, attempt: 0 }, 'BAD_ATTEMPT'],
    [{ ...paper, attempt: 'x' }, 'BAD_ATTEMPT'],
  ] as const)
    expect(await exams.submitExam(sent as never)).toEqual({ ok: false, reason });
  expect(asked).toEqual([]);

  expect(await exams.submitExam(paper)).toEqual({ ok: true, data: { result_id: 5 } });
  // The attempt goes in as '2' and must arrive as the number 2. The time of submission is left
  // out, as it defaults to the current moment.
  expect(asked[0]).toMatchObject([
    'rpc',
    'grade_exam',
    { p_paper_key: 'hsk1', p_attempt: 2, p_started_at: null, p_answers: {} },
  ]);
});

test('a reply without a result is a failure', async () => {
  // No data, an empty list and a database error each take another way to the same reason; only the
  // error text tells them apart.
  for (const [answer, error] of [
    [{ data: null }, 'empty rpc result'],
    [{ data: [] }, 'malformed rpc result'],
    [{ error: { code: '42501', message: 'permission denied' } }, 'permission denied'],
  ] as const)
    expect(await service(answer).exams.submitExam(paper)).toEqual({ ok: false, reason: 'RDB_FAILED', error });
});

test('attempts go on from the last one', async () => {
  expect(await service({ data: [{ attempt: 3 }] }).exams.getNextAttempt('hsk1')).toEqual({
    ok: true,
    attempt: 4,
  });
  // Without a row the last attempt counts as 0, so the first one is 1.
  expect(await service({ data: [] }).exams.getNextAttempt('hsk1')).toEqual({ ok: true, attempt: 1 });
});
