/*
 * Tests what learners and visitors can read and change in the database, and how its procedures
 * count. Requests are turned into statements with the database's catalogue, run under a caller
 * through db.as, and come back as JSON text. All tests share one database in memory, so rows stay
 * from test to test, and a fresh caller for each keeps them apart. Setup that a learner has no
 * right to do goes through db.query, which names no caller. The last test widens the learner's
 * rights for good, so tests that count on narrower ones belong before it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { planAfter } from '../src/lib/progress/review-plans.ts';
import { type Caller, type Database, openDatabase } from './database.ts';
import { procedureStatement, type TableRequest, tableStatements } from './statements.ts';

let db: Database;
beforeAll(async () => {
  db = await openDatabase('memory');
});
afterAll(() => db.close());

/** Another caller for each test. */
let last = 0;
/**
 * Learners get the ids '1', '2' and so on, while every anonymous caller is the same 'anon-1'.
 */
function somebody(anonymous = false) {
  const caller: Caller = { id: anonymous ? 'anon-1' : String(++last), anonymous };
  const rows = async (statements: ReturnType<typeof tableStatements>) =>
    JSON.parse(await db.as(caller, 'en', statements));
  return {
    id: caller.id,
    // The statements are built before there is a promise, so an error in building them is thrown
    // at once and not as a rejection.
    ask: (request: TableRequest) => rows(tableStatements(db.catalogue, request)),
    // A procedure's answer comes as the first entry of a list, which is unwrapped here.
    call: async (name: string, parameters = {}) =>
      (await rows([procedureStatement(db.catalogue, name, parameters)]))[0],
  };
}

test('an upsert changes only the columns that it sends, row by row', async () => {
  const { id, ask } = somebody();
  const upsert = (...rows: object[]) =>
    ask({
      table: 'error_book',
      action: 'upsert',
      onConflict: 'user_id,qid',
      rows: rows.map((row) => ({ user_id: id, ...row })),
    });
  await upsert({ qid: 'a', mastered: true, wrong_count: 4, analysis: 'first' });
  // The same key comes twice in one request, which a single Postgres upsert statement would
  // refuse. The last row sends nothing but its key and must not reset 'second' or the count of 4
  // to defaults; the new row 'b' does get the defaults.
  await upsert({ qid: 'a', analysis: 'second' }, { qid: 'b', question_snapshot: 'text' }, { qid: 'a' });
  const rows = await ask({
    table: 'error_book',
    action: 'select',
    columns: 'qid, mastered, wrong_count, analysis, question_snapshot',
    order: [['qid', true]],
  });
  expect(rows).toEqual([
    { qid: 'a', mastered: true, wrong_count: 4, analysis: 'second', question_snapshot: {} },
    { qid: 'b', mastered: false, wrong_count: 1, analysis: '', question_snapshot: 'text' },
  ]);
});

test('every row comes without a limit, ids and days as text', async () => {
  const { ask } = somebody();
  // Larger than 2 ** 53, so as a JSON number it would be rounded to another id. That is why ids
  // must come as text.
  const user_id = '1900000000000000007';
  const owner: Caller = { id: user_id, anonymous: false };
  // Days past the end of January roll over into the next months, which gives 300 different days.
  const rows = Array.from({ length: 300 }, (_, i) => ({
    user_id,
    day: new Date(Date.UTC(2025, 0, 1 + i)).toISOString().slice(0, 10),
  }));
  await db.as(owner, 'fr', tableStatements(db.catalogue, { table: 'check_in', action: 'insert', rows }));
  const read = tableStatements(db.catalogue, {
    table: 'check_in',
    action: 'select',
    columns: 'user_id, day',
  });
  expect(JSON.parse(await db.as(owner, 'fr', read))).toEqual(rows);
  // Another learner asks for the same table and gets an empty list, not an error: the row rules
  // hide what belongs to others.
  expect(await ask({ table: 'check_in', action: 'select' })).toEqual([]);
});

test('a visitor reads what is published and nothing of learners', async () => {
  const { ask, call } = somebody(true);
  // Not marked as published, so it must be missing from what the visitor reads below.
  await db.query(`insert into lesson (stable_key, hsk_level) values ('draft', '1')`);
  const lessons = await ask({
    table: 'lesson',
    action: 'select',
    columns: 'is_published, lesson_sentence(*)',
  });
  // Without this check an empty answer would pass the loop below unnoticed.
  expect(lessons.length).toBeGreaterThan(0);
  for (const lesson of lessons)
    expect(lesson).toEqual({
      is_published: true,
      lesson_sentence: expect.arrayContaining([expect.anything()]),
    });
  // Here the visitor lacks the right to the table itself, so the request fails, where a learner
  // would get an empty list.
  for (const table of ['check_in', 'learning_record', 'error_book', 'user_profile', 'exam_result'])
    await expect(ask({ table, action: 'select' })).rejects.toThrow('permission denied');
  // The procedure may be called without an account, and it answers with a reason instead of
  // throwing.
  expect(await call('rpc_learning_stats')).toEqual({ ok: false, reason: 'not_logged_in' });
});

test('the progress of one account takes no more than its share of the room', async () => {
  // Each record holds 3.9 million characters: three make 11.7 million and are refused, two make
  // 7.8 million and fit. The refused statement leaves nothing behind, or the two records that
  // follow would come on top of it.
  const keep = (records: number) =>
    db.query(`insert into progress_record
      select 1, n::text, repeat('x', 3900000), '1' from generate_series(1, ${records}) n`);
  await expect(keep(3)).rejects.toThrow('no room');
  await keep(2);
  // An account that is nearly full must still be able to replace its records with smaller ones.
  await db.query(`update progress_record set record = 'less' where user_id = 1`);
});

test('the question bank gives its answers to accounts alone', async () => {
  const [visitor, learner] = [somebody(true), somebody()];
  await db.query(
    `insert into question_bank (id, level, question_type, presentation_type, prompt, correct_answer)
     values ('draft', '1', 'fillBlank', 'grammar', '"?"', 'a')`,
  );
  const bank = { table: 'question_bank', action: 'select', limit: 3 } as const;
  const [row] = await learner.ask(bank);
  expect(row).toMatchObject({ correct_answer: expect.any(String), explanation: expect.any(Object) });
  // The visitor finds the very question that the learner got, as long as the answer column isn't
  // touched.
  expect(await visitor.ask({ ...bank, columns: 'id, prompt', filters: [['id', row.id]] })).toHaveLength(1);
  for (const { ask } of [visitor, learner])
    expect(await ask({ ...bank, columns: 'id', filters: [['id', 'draft']] })).toEqual([]);
  // The first request names no columns and so asks for all of them, the answer included. The
  // second shows only ids but filters by the answer, which would give it away through the rows
  // that come back.
  for (const closer of [{}, { columns: 'id', filters: [['correct_answer', 'a']] as [string, unknown][] }])
    await expect(visitor.ask({ ...bank, ...closer })).rejects.toThrow('permission denied');
});

// Each case replaces part of a valid request for error_book, so that the replaced part is what
// causes the refusal. Several carry SQL in a name or a limit, which must be turned down and not
// reach a statement.
test.each<[string, Partial<TableRequest>]>([
  ['a table that is not there', { table: 'accounts.account' }],
  ['a column that is not there', { columns: 'qid, 1 as one' }],
  ['a filter on a made-up column', { filters: [['qid = qid or 1', 1]] }],
  ['an order by a made-up column', { order: [['qid desc; drop table lesson', true]] }],
  ['a limit that is no number', { limit: '1; drop table lesson' as never }],
  ['a table that is not related', { columns: 'lesson(*)' }],
  ['a filter that is none', { filters: [null as never] }],
  ['an unknown action', { action: 'delete' as never, rows: [{ qid: 'a' }] }],
  ['a write without rows', { action: 'insert', rows: [] }],
])('%s is refused', async (_, request) => {
  const { ask } = somebody();
  // The async function turns an error thrown while the statements are built into a rejection;
  // passed directly, the call would throw before expect could look at it.
  await expect(async () => ask({ table: 'error_book', action: 'select', ...request })).rejects.toMatchObject({
    code: expect.stringMatching(/^(unknown|bad)-/),
  });
});

test('a review changes its counters in place and keeps the last wrong answer', async () => {
  const { id, ask, call } = somebody();
  const row = { user_id: id, qid: 'q', user_answer: 'A', correct_answer: 'B', analysis: 'why' };
  await ask({ table: 'error_book', action: 'insert', rows: [row] });
  // Sent together on purpose: if the procedure read the counter and wrote it back in separate
  // steps, one of the two reviews could be lost.
  await Promise.all([
    call('rpc_error_review', { p_qid: 'q', p_wrong: true, p_user_answer: 'C', p_mastered: null }),
    call('rpc_error_review', { p_qid: 'q', p_wrong: true, p_user_answer: 'C' }),
  ]);
  const { row: reviewed } = await call('rpc_error_review', {
    p_qid: 'q',
    p_wrong: false,
    p_user_answer: 'B',
    p_mastered: true,
  });
  // The new row starts with a wrong_count of 1, and two wrong reviews make it 3. All three reviews
  // count in review_count, but the right answer 'B' doesn't replace the wrong 'C'.
  expect(reviewed).toMatchObject({
    ...row,
    user_answer: 'C',
    wrong_count: 3,
    review_count: 3,
    mastered: true,
  });
  // The question is in another learner's book, so for this caller it doesn't exist.
  expect(await somebody().call('rpc_error_review', { p_qid: 'q' })).toEqual({
    ok: false,
    reason: 'not_found',
  });
});

test('devices add up in a day, and what arrives again counts once', async () => {
  const { id, ask, call } = somebody();
  // The figures are a session's totals so far, not what was added since the last call. The id
  // names the session, so that a repeated call can be told from a new one.
  const add = (session: string, p_questions: number, p_correct = 0) =>
    call('rpc_add_to_check_in', {
      p_id: `${id}:${session}`,
      p_day: '2026-03-01',
      p_questions,
      p_correct,
      p_duration_sec: 60,
      p_points: 0,
    });
  await Promise.all([add('phone', 10, 7), add('laptop', 10), add('phone', 10, 7)]);
  await add('phone', 12, 8);
  // An older total that arrives late, 11 after 12, must not take anything back.
  await add('phone', 11, 7);
  const day = { table: 'check_in', action: 'select', columns: 'questions, correct, duration_sec' } as const;
  // The phone's highest total of 12 and the laptop's 10 make 22 questions. The 8 right answers are
  // all the phone's, and 60 seconds for each session make 120.
  expect(await ask(day)).toEqual([{ questions: 22, correct: 8, duration_sec: 120 }]);

  await ask({ table: 'error_book', action: 'insert', rows: [{ user_id: id, qid: 'q' }] });
  const review = { p_qid: 'q', p_wrong: true, p_id: `${id}:review` };
  await call('rpc_error_review', review);
  // The second call carries the same id, so wrong_count goes from 1 to 2 and no further.
  expect((await call('rpc_error_review', review)).row).toMatchObject({ wrong_count: 2, review_count: 1 });
  const stranger = somebody();
  // An id that one account has used can't be used by another, which gets an error and not the
  // usual 'not_found'.
  await expect(stranger.call('rpc_error_review', review)).rejects.toThrow('another account');
});

test('games of two devices add up, and the best of a step stays', async () => {
  const { id, ask, call } = somebody();
  // As with check-ins, plays and hits are a device's totals for the day, so a later call replaces
  // that device's earlier share.
  const play = (device: string, p_plays: number, p_hits: number, best: number) =>
    call('rpc_add_game_day', {
      p_id: `${id}:${device}`,
      p_ref_key: 'game:pluie-de-mots:hsk1:2026-03-01',
      p_plays,
      p_hits,
      p_misses: 1,
      p_duration_sec: 60,
      p_payload: { game: 'pluie-de-mots', best, last: best },
    });
  await Promise.all([play('phone', 1, 4, 500), play('laptop', 1, 3, 300)]);
  await play('phone', 2, 7, 400);
  // The laptop repeats what it sent before, so neither the sums nor the last result may change.
  await play('laptop', 1, 3, 300);

  const miss = (device: string, p_wrong_count: number, p_last_seen_at = '2026-03-01T10:00:00Z') =>
    call('rpc_add_game_mistake', {
      p_id: `${id}:${device}-mistake`,
      p_qid: 'game:pluie-de-mots:w1',
      p_source: 'pluie-de-mots',
      p_question_snapshot: { text: '茶' },
      p_correct_answer: '茶',
      p_wrong_count,
      p_last_seen_at,
    });
  // The phone's 2, sent twice but counted once, and the laptop's 1 make 3.
  await Promise.all([miss('phone', 2), miss('laptop', 1), miss('phone', 2)]);
  await call('rpc_error_review', { p_qid: 'game:pluie-de-mots:w1', p_mastered: true });
  // This mistake adds 1 to the count, but its default time has to lie before the review above, so
  // the word stays mastered.
  await miss('tablet', 1);

  const step = (p_progress: number, stars: number) =>
    call('rpc_keep_game_step', {
      p_ref_key: 'pluie:hsk1:1.1',
      p_progress,
      p_duration_sec: 180,
      p_payload: { stars, last: { acc: p_progress } },
    });
  await step(90, 2);
  // A worse second try: progress and stars keep their best, while last takes the new result.
  await step(40, 0);

  const records = await ask({ table: 'learning_record', action: 'select', order: [['ref_key', true]] });
  // Sorted by ref_key, 'game:' comes before 'pluie:'. The phone's 2 plays and 7 hits and the
  // laptop's 1 and 3 make 3 plays and 10 hits. With one miss from each device that is 12
  // questions, and 10 of 12 gives a progress of 83.
  expect(records).toMatchObject([
    {
      record_type: 'practice',
      progress: 83,
      duration_sec: 120,
      payload: { plays: 3, hits: 10, misses: 2, best: 500, last: 400, questions: 12, correct: 10 },
    },
    { record_type: 'level_station', progress: 90, payload: { stars: 2, last: { acc: 40 } } },
  ]);
  const mistakes = { table: 'error_book', action: 'select', columns: 'wrong_count, mastered' } as const;
  expect(await ask(mistakes)).toEqual([{ wrong_count: 4, mastered: true }]);
  // The tablet's total rises from 1 to 2, so the sum is 2 + 1 + 2 = 5. Seen after the review, this
  // mistake also takes the mastery back.
  await miss('tablet', 2, new Date(Date.now() + 1000).toISOString());
  expect(await ask(mistakes)).toEqual([{ wrong_count: 5, mastered: false }]);
});

test('an answer that arrives late is planned from when it was given', async () => {
  const { id, call } = somebody();
  const ago = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
  const answer = (name: string, days: number) =>
    call('rpc_record_review_attempt', {
      p_question_id: 'q',
      p_item_keys: ['vocab:茶'],
      p_is_correct: true,
      p_id: `${id}:${name}`,
      p_answered_at: ago(days),
    });
  await answer('first', 5);
  // The same id again, so this counts as one answer and not as a second one.
  await answer('first', 5);
  const { items } = await answer('second', 2);
  // The first answer, 5 days ago, made the item due a day later, so the one from 2 days ago came
  // in time and moved it on to 3 days. Planned from their arrival, the two would be moments apart,
  // and the second would count as ahead of time.
  expect(items).toMatchObject([{ interval_days: 3 }]);
  // Three days from an answer given 2 days ago is tomorrow, so nothing is due yet.
  expect((await call('rpc_due_review_items')).items).toEqual([]);
});

test('right answers space the reviews of an item out, a wrong one brings it back at once', async () => {
  const { id, call } = somebody();
  const key = 'vocab:茶';
  const answer = async (p_is_correct: boolean) => {
    // The key is listed twice, yet the answers below hold one interval: an item moves once for
    // each attempt.
    const attempt = { p_question_id: 'q', p_item_keys: [key, key], p_is_correct, p_level: 1 };
    const { items } = await call('rpc_record_review_attempt', attempt);
    return items.map((item: { interval_days: number }) => item.interval_days);
  };
  // Makes the item due now, in place of waiting for days.
  const wait = () =>
    db.query('update review_item set due_at = now() where user_id = $1 and item_key = $2', [id, key]);
  const due = async (p_level: number) =>
    (await call('rpc_due_review_items', { p_level })).items.map(
      (item: { item_key: string }) => item.item_key,
    );

  expect(await answer(true)).toEqual([1]);
  // The item isn't due before tomorrow, so a right answer now must not lengthen its interval.
  expect(await answer(true), 'ahead of time').toEqual([1]);
  expect(await due(1)).toEqual([]);
  // The device plans its words by the same steps.
  let plan = planAfter(undefined, true, new Date());
  for (let i = 0; i < 4; i++) {
    await wait();
    expect(await due(1)).toEqual([key]);
    // Noon in local time keeps the date on the planned day in whichever time zone the test runs.
    // The server's interval must then match the device's at each step.
    plan = planAfter(plan, true, new Date(`${plan.nextDue}T12:00`));
    expect(await answer(true)).toEqual([plan.interval]);
  }
  await wait();
  expect(plan.graduated).toBe(true);
  // After the first right answer and four more in time the item has graduated, and it stays away
  // even though its date has come.
  expect(await due(1)).toEqual([]);
  expect(await answer(false)).toEqual([0]);
  await wait();
  expect(await due(1)).toEqual([key]);
  // The attempts were recorded for level 1, so a request for level 2 doesn't bring the item up.
  expect(await due(2)).toEqual([]);
  // After a wrong answer the steps start again at one day; the earlier progress is gone.
  expect(await answer(true)).toEqual([1]);
});

test('statistics and activities come from days, records and exams', async () => {
  const { id, ask, call } = somebody();
  // The clock of the database counts milliseconds, and the latest activity comes first.
  const nextMoment = () => new Promise((done) => setTimeout(done, 3));
  const day = (ago: number) => new Date(Date.now() - ago * 86_400_000).toISOString().slice(0, 10);
  // Today, yesterday and three days ago: the gap before yesterday ends the streak at 2, while the
  // study days come to 3.
  await ask({
    table: 'check_in',
    action: 'insert',
    rows: [0, 1, 3].map((ago) => ({
      user_id: id,
      day: day(ago),
      questions: 10,
      correct: 7,
      duration_sec: 90,
    })),
  });
  await nextMoment();
  // The questions in this payload are no number, and the statistics below must cope with that: the
  // total stays at the 30 of the check-ins.
  await ask({
    table: 'learning_record',
    action: 'insert',
    rows: [
      {
        user_id: id,
        record_type: 'practice',
        ref_key: 'quick-l1',
        progress: 42.5,
        payload: { questions: 'x' },
      },
    ],
  });
  await nextMoment();
  // Written directly, because a learner can't insert exam results, as the last test shows.
  await db.query(
    `insert into exam_result (user_id, exam_key, paper_key, attempt, total_count, correct_count, max_score,
      total_score, grading_provider) values ($1, 'hsk1', 'hsk1', 1, 40, 30, 100, 75, 'test')`,
    [id],
  );
  const { stats } = await call('rpc_learning_stats');
  // 21 right answers out of 30 give an accuracy of 70, and 75 of 100 points the best exam.
  expect(stats).toMatchObject({
    study_days: 3,
    streak_days: 2,
    questions: 30,
    accuracy: 70,
    best_exam_pct: 75,
  });
  // Fails when a figure is added or dropped, even one that isn't compared above.
  expect(Object.keys(stats)).toHaveLength(13);
  const { items } = await call('rpc_recent_activities');
  expect(items.map((item: { kind: string; progress: number }) => [item.kind, item.progress])).toEqual([
    ['exam', 75],
    ['practice', 42.5],
    ['check_in', 70],
    ['check_in', 70],
    ['check_in', 70],
  ]);
  expect((await call('rpc_recent_activities', { p_limit: 2 })).items).toHaveLength(2);
});

test('a host that grants everything shows no more than the row rules let through', async () => {
  // With table rights out of the way, only row-level security is left to hold rows back.
  await db.query('grant all on all tables in schema public to learner');
  const { id, ask } = somebody();
  // An exam result of another learner is left from the test before, so an empty answer shows that
  // the rule works and not just that the table is empty.
  for (const table of ['exam_paper', 'usage_event', 'error_report', 'exam_result'])
    expect(await ask({ table, action: 'select' }), table).toEqual([]);
  const result = { user_id: id, exam_key: 'x', paper_key: 'x', attempt: 1, grading_provider: 'me' };
  const figures = { total_count: 1, correct_count: 1, max_score: 1, total_score: 1 };
  // Even a result under the learner's own id is refused, so nobody can grant themselves a score.
  const forge = ask({ table: 'exam_result', action: 'insert', rows: [{ ...result, ...figures }] });
  await expect(forge).rejects.toThrow('row-level security');
  // Lists the tables of the public schema without row-level security. A new table that lacks it
  // fails here, even if no other test knows it.
  const open = `select relname from pg_class
    where relnamespace = 'public'::regnamespace and relkind = 'r' and not relrowsecurity`;
  expect(await db.query(open)).toEqual([]);
});
