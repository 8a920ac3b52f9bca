/*
 * Runs the report and review services against a fake cloud, whose tables and procedure answers the
 * tests fill and whose recorded calls they inspect. Covered are the shapes a procedure may answer
 * in, the filters and order of the error book, the parameters that are sent, and the answers
 * without a cloud.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeCloud } from './fake-cloud';
import { reportService } from './report-service';
import { reviewService } from './review-service';

// Keeps the warnings of expected failures out of the test output.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

/**
 * Each test gets its own cloud, so rows and calls don't leak into the next; the two services share
 * it.
 */
function setup() {
  const cloud = fakeCloud();
  const connect = () => cloud.connect();
  return { cloud, report: reportService({ connect }), review: reviewService({ connect }) };
}

// The first two cases must give the same result though the second is wrapped in a member. The last
// names no `raw`, since toMatchObject allows further members.
test.each([
  ['the row itself', [{ ok: true, stats: { days: 3 } }], { ok: true, stats: { days: 3 } }],
  ['its only member', [{ rpc: { ok: true, stats: { days: 3 } } }], { ok: true, stats: { days: 3 } }],
  ['a refusal', [{ ok: false, reason: 'not_logged_in' }], { ok: false, reason: 'not_logged_in' }],
  [
    'something else',
    [{ a: 1, b: 2 }],
    { ok: false, reason: 'UNEXPECTED_RPC_RESPONSE', raw: [{ a: 1, b: 2 }] },
  ],
  ['nothing', [], { ok: false, reason: 'UNEXPECTED_RPC_RESPONSE' }],
])('the answer of a procedure is %s', async (_, answer, result) => {
  const { cloud, report } = setup();
  cloud.procedures['rpc_learning_stats'] = answer;
  expect(await report.getLearningStats()).toMatchObject(result);
});

test('the error book is read by question, scene, mark and page', async () => {
  const { cloud, report } = setup();
  // The number sets both name and day: q3 was seen last, on 3 January.
  const row = (n: number, mastered: boolean) => ({
    qid: `q${n}`,
    scene: 'exam',
    mastered,
    last_seen_at: `2026-01-0${n}`,
  });
  // Stored out of order, so that the expected order can come only from sorting.
  cloud.tables['error_book'] = [row(1, false), row(3, true), row(2, false)];
  // A failed answer gives false, which equals none of the expected lists.
  const read = async (...query: Parameters<typeof report.getErrorBook>) => {
    const answer = await report.getErrorBook(...query);
    return answer.ok && answer.data.map(({ qid }) => qid);
  };
  expect(await read()).toEqual(['q3', 'q2', 'q1']);
  // Unmastered are q2 and q1, newest first; the offset skips q2. The limit is text on purpose.
  expect(await read({ mastered: false, limit: '1', offset: 1 })).toEqual(['q1']);
  expect(await read({ qid: 'q3', scene: 'exam' })).toEqual(['q3']);
  expect(await report.markMastered('q1', true)).toMatchObject({
    ok: true,
    data: { qid: 'q1', mastered: true },
  });
  // An update that meets no row is still a success.
  expect(await report.markMastered('none', true)).toEqual({ ok: true, data: undefined });
  // Stays offline from here on, so it comes last.
  cloud.offline = true;
  expect(await report.markMastered('q2', true)).toEqual({
    ok: false,
    reason: 'RDB_FAILED',
    error: 'offline',
  });
});

test('procedures get every parameter in its own form', async () => {
  const { cloud, report, review } = setup();
  await report.getRecentActivities(0);
  await report.reviewError({ qid: 'q1', wrong: true });
  // `isCorrect` is left out and must arrive as false; the negative duration must become 0.
  await review.recordAttempt({ questionId: 'q1', itemKeys: ['vocab:1'], durationMs: -20 });
  // A missing limit becomes 50, 500 is cut to 200 and -5 is raised to 1.
  for (const limit of [undefined, 500, -5]) await review.getDueItems(undefined, limit);
  const none = { p_mastered: null, p_user_answer: null, p_correct_answer: null, p_analysis: null };
  // The list must agree in length and order. `p_answered_at` is left out because it changes with
  // each run.
  expect(cloud.calls.map(({ parameters }) => parameters)).toMatchObject([
    {},
    { p_qid: 'q1', ...none, p_wrong: true },
    {
      p_question_id: 'q1',
      p_item_keys: ['vocab:1'],
      p_level: null,
      p_is_correct: false,
      p_duration_ms: 0,
      p_answer_payload: {},
      p_session_id: null,
      p_source: 'practice',
      p_grade: null,
    },
    { p_level: null, p_limit: 50 },
    { p_level: null, p_limit: 200 },
    { p_level: null, p_limit: 1 },
  ]);
});

test('without a cloud the two services say so each in its way', async () => {
  // Refuses as a page without a configured cloud would.
  const connect = async () => ({ ok: false, reason: 'NOT_CONFIGURED' }) as const;
  expect(await reportService({ connect }).getErrorBook()).toEqual({ ok: false, reason: 'NOT_CONFIGURED' });
  // The report service passes NOT_CONFIGURED on, while the review service turns it into
  // NOT_LOGGED_IN.
  expect(await reviewService({ connect }).getDueItems()).toEqual({ ok: false, reason: 'NOT_LOGGED_IN' });
  // The attempt is checked before the connection, so its own fault is the one reported.
  expect(await reviewService({ connect }).recordAttempt()).toEqual({ ok: false, reason: 'BAD_PAYLOAD' });
});
