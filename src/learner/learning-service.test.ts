/*
 * Runs the learning service against a fake store and a fake cloud, and checks what ends up in
 * each. Tests flip `offline`, `full` or `refuses` on the fakes between calls, which works because
 * the service asks for a connection anew each time. The groups go from a cloud that takes
 * everything, over one that is out of reach, to the push-up that later brings kept records to the
 * account.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { dayKey } from '@/lib/day';
import { fakeStore } from '@/lib/device/fake-store';
import { fakeCloud } from './fake-cloud';
import { learningService } from './learning-service';
import { isoDate } from './practice';

beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

const today = dayKey();
const statsKey = 'korva_learning_stats';
const wrongKey = 'korva_learning_wrong_questions';
const practiceKey = 'korva_learning_practice_records';
const checkInKey = `korva_learning_checkin_${today}`;

function setup(kept: Record<string, unknown> = {}) {
  const store = fakeStore(kept);
  const cloud = fakeCloud();
  const service = learningService({ store, connect: () => cloud.connect() });
  return { store, cloud, service };
}

// The `Date` cases are built from local parts, so the expected day holds in whatever time zone the
// test runs. A time of 0 counts as no date.
test.each([
  ['2026-13-45', '2026-13-45'],
  [new Date(2026, 0, 5, 23, 59), '2026-01-05'],
  [new Date(2026, 0, 5).getTime(), '2026-01-05'],
  ['no date', ''],
  [0, ''],
  [undefined, ''],
])('the day of %s is "%s"', (value, day) => {
  expect(isoDate(value)).toBe(day);
});

describe('with the cloud in reach', () => {
  test('records go to the account, and nothing stays on the device', async () => {
    const { store, cloud, service } = setup();
    // `questions: 0` gives way to `done: 5`, because the service takes the first figure that isn't
    // zero.
    await service.saveCheckIn({ questions: 0, done: 5, right: 4, durationSec: 60 });
    await service.savePracticeRecord({ level: 3, day: '2026-12-21', progress: 150 });
    // The same level and day make the same `ref_key`, so this replaces the record before it, and
    // one row with 42.5 is left.
    await service.savePracticeRecord({ level: 3, day: '2026-12-21', progress: 42.5 });
    // An answer of 0 is a real answer and has to arrive as '0', not as a missing one.
    await service.saveWrongQuestion({ qid: 'q1', user_answer: 0, correct_answer: 2, score: 0, max_score: 0 });
    expect(cloud.tables).toMatchObject({
      check_in: [{ user_id: '7', day: today, questions: 5, correct: 4, duration_sec: 60, points: 0 }],
      learning_record: [{ record_type: 'practice', ref_key: 'quick-l3-2026-12-21', progress: 42.5 }],
      error_book: [
        { qid: 'q1', scene: 'daily-practice', user_answer: '0', correct_answer: '2', score: 0, max_score: 0 },
      ],
    });
    expect(cloud.tables['learning_record']).toHaveLength(1);
    // Even the totals stay empty, since the service adds to them only when a check-in fails.
    for (const key of [statsKey, wrongKey, practiceKey, checkInKey]) expect(store.read(key)).toBeNull();
  });

  test('what names no question or no day is refused', async () => {
    const { cloud, service } = setup();
    const refused = { ok: false, reason: 'BAD_PAYLOAD' };
    expect(await service.saveWrongQuestion({ qid: '' })).toEqual(refused);
    expect(await service.saveCheckIn({ day: 'some day' })).toEqual(refused);
    // Both are refused before a connection is asked for, so no table comes into being.
    expect(cloud.tables).toEqual({});
  });
});

describe('out of reach of the cloud', () => {
  test('everything stays on the device and is read from there', async () => {
    const { store, cloud, service } = setup();
    cloud.offline = true;
    // 90 seconds round to the 2 minutes below, and 7 right answers out of 9, or 77.8 percent, to
    // an accuracy of 78.
    expect(await service.saveCheckIn({ questions: 9, correct: 7, duration_sec: 90 })).toMatchObject({
      ok: true,
      source: 'local',
    });
    // One more than the list may hold: the oldest, r0, has to go, and r100 stands first.
    for (let i = 0; i < 101; i++) await service.savePracticeRecord({ ref_key: `r${i}` });
    await service.saveWrongQuestion({ qid: 'q1', user_answer: 0 });
    expect((await service.getTodayProgress()) as object).toMatchObject({ data: { questions: 9 } });
    expect(service.getLocalStats().data).toEqual({
      totalDays: 1,
      totalQuestions: 9,
      totalCorrect: 7,
      totalMinutes: 2,
      accuracy: 78,
    });
    expect(store.read(practiceKey)).toHaveLength(100);
    const recent = await service.getRecentLearning();
    expect(recent.ok && recent.data.length).toBe(10);
    expect(recent.ok && recent.data[0]).toMatchObject({ ref_key: 'r100' });
  });

  test('without a login the answer names the reason, and the record is kept all the same', async () => {
    const { store } = setup();
    const service = learningService({ store, connect: async () => ({ ok: false, reason: 'NOT_LOGGED_IN' }) });
    const reason = { ok: false, reason: 'NOT_LOGGED_IN' };
    // A kept copy turns only RDB_FAILED into a success, so these calls fail although the records
    // are on the device.
    expect(await service.saveWrongQuestion({ qid: 'q1' })).toEqual(reason);
    expect(await service.saveCheckIn({ questions: 3 })).toEqual(reason);
    expect(store.read(wrongKey)).toMatchObject([{ qid: 'q1' }]);
    expect(store.read(checkInKey)).toMatchObject({ questions: 3 });
  });

  test('a record that stands nowhere is not reported as saved', async () => {
    const { store, cloud, service } = setup();
    // With the store full, the copies can't be written either, so the cloud's error must reach the
    // caller.
    cloud.offline = store.full = true;
    for (const answer of [
      service.saveCheckIn({ questions: 1 }),
      service.savePracticeRecord(),
      service.saveWrongQuestion({ qid: 'q1' }),
    ])
      expect(await answer).toEqual({ ok: false, reason: 'RDB_FAILED', error: 'offline' });
  });

  test('an older copy never follows what the account has by now', async () => {
    const { store, cloud, service } = setup();
    cloud.offline = true;
    await service.saveWrongQuestion({ qid: 'q1', user_answer: 'old' });
    await service.saveWrongQuestion({ qid: 'q2' });
    cloud.offline = false;
    await service.saveWrongQuestion({ qid: 'q1', user_answer: 'new' });
    // Saving the new q1 takes both its own copy and the older one off the list. It also starts a
    // push-up, which nobody awaits, so q2 is still here.
    expect(store.read(wrongKey)).toMatchObject([{ qid: 'q2' }]);
  });

  test('an entry outlives a list that another page has written anew', async () => {
    const { store, cloud, service } = setup();
    cloud.offline = true;
    await service.saveWrongQuestion({ qid: 'q1' });
    // Plays another page that never saw q1 and writes the whole list. After this, q1 is left only
    // under its own key.
    store.setItem(wrongKey, JSON.stringify([{ qid: 'q2' }]));
    cloud.offline = false;
    await service.syncLocalToCloud();
    expect(cloud.tables['error_book']!.map(({ qid }) => qid).sort()).toEqual(['q1', 'q2']);
    expect(store.length).toBe(0);
  });

  test('a list that holds something else starts afresh', async () => {
    const { store, cloud, service } = setup({ [wrongKey]: { broken: true } });
    cloud.offline = true;
    await service.saveWrongQuestion({ qid: 'q1' });
    expect(store.read(wrongKey)).toMatchObject([{ qid: 'q1' }]);
  });
});

describe('the push-up', () => {
  test('sends what was kept as it would have been saved, and takes it off the device', async () => {
    const { store, cloud, service } = setup();
    const answer = {
      qid: 'q1',
      scene: 'drill',
      question_snapshot: { stem: '你好' },
      user_answer: 0,
      correct_answer: 1,
      score: 0.5,
      max_score: 2,
      analysis: 'why',
      source: 'unit',
    };
    cloud.offline = true;
    await service.saveWrongQuestion({ ...answer, user_answer: 3 });
    // Two copies of q1 and one practice record make the 3 below, though the account ends up with a
    // single row for q1, holding the later answer.
    await service.saveWrongQuestion(answer);
    await service.savePracticeRecord({ ref_key: 'r1', progress: 40, questions: 5 });
    cloud.offline = false;
    const madeAt = (store.read(wrongKey) as { saved_at: string }[])[0]!.saved_at;
    expect(await service.syncLocalToCloud()).toEqual({
      ok: true,
      synced: 3,
      total: 3,
      errors: [],
      message: '已同步 3/3 条数据到云端',
    });
    // `last_seen_at` is the time at which the answer was kept, not the time of the push-up.
    expect(cloud.tables['error_book']).toEqual([
      { user_id: '7', ...answer, user_answer: '0', correct_answer: '1', last_seen_at: madeAt },
    ]);
    expect(cloud.tables['learning_record']).toMatchObject([
      { ref_key: 'r1', progress: 40, payload: { questions: 5 } },
    ]);
    expect([store.read(wrongKey), store.read(practiceKey)]).toEqual([null, null]);
    expect(await service.syncLocalToCloud()).toMatchObject({ total: 0, message: '没有本地数据需要同步' });
  });

  test('what is refused waits for the next one, and so does what came meanwhile', async () => {
    const { store, cloud, service } = setup();
    cloud.offline = true;
    for (const qid of ['q1', 'q2', 'q3']) await service.saveWrongQuestion({ qid });
    cloud.offline = false;
    cloud.refuses = ({ qid }) => {
      // Plays a page that saves q4 while the push-up is under way. An entry written like this has
      // no key of its own, so only the list holds it, and writing back an older list would lose
      // it.
      if (qid === 'q3') store.setItem(wrongKey, JSON.stringify([{ qid: 'q4' }, ...store.read(wrongKey)]));
      return qid === 'q2';
    };
    // One refused row doesn't fail the whole: `ok` stays true, and the error names the entry.
    expect(await service.syncLocalToCloud()).toMatchObject({
      ok: true,
      synced: 2,
      total: 3,
      errors: ['wrong_q2: refused'],
    });
    expect(store.read(wrongKey)).toMatchObject([{ qid: 'q4' }, { qid: 'q2' }]);
    cloud.refuses = () => false;
    await service.syncLocalToCloud();
    expect(cloud.tables['error_book']!.map((row) => row['qid']).sort()).toEqual(['q1', 'q2', 'q3', 'q4']);
    expect(store.read(wrongKey)).toBeNull();
  });

  test('a day that was kept is added to the account, and others get a row', async () => {
    // Three days are marked, but only the first has a kept check-in whose figures can be added.
    const { store, cloud, service } = setup({
      [statsKey]: { days: { '2026-01-01': true, '2026-01-02': true, '2026-01-03': true } },
      'korva_learning_checkin_2026-01-01': { day: '2026-01-01', id: 'c1', questions: 10, correct: 9 },
    });
    cloud.tables['check_in'] = [{ user_id: '7', day: '2026-01-02', questions: 4 }];
    expect(await service.syncLocalToCloud()).toMatchObject({ synced: 3, total: 3 });
    // The id of the message joins the account's 7 and the copy's c1. Only the day with a copy
    // takes this way.
    expect(cloud.calls).toMatchObject([
      { parameters: { p_id: '7:c1', p_day: '2026-01-01', p_questions: 10, p_correct: 9, p_points: 0 } },
    ]);
    // The row of January 2 keeps its 4 questions, and January 3, known only by its mark, gets a
    // new one.
    expect(cloud.tables['check_in']).toMatchObject([{ questions: 4 }, { day: '2026-01-03' }]);
    expect(store.read('korva_learning_checkin_2026-01-01')).toBeNull();
  });

  test("a guest's exam mistakes go up once, with the marks that he set", async () => {
    const exam = (qid: string, more = {}) => ({
      qid,
      stem: `Question ${qid}`,
      correct: 'B',
      userAnswer: 'A',
      ts: Date.UTC(2026, 0, 5, 12),
      ...more,
    });
    // Of six entries one is already synced, which leaves 5 to send. The later q1 is the newer one,
    // so its answer has to win.
    const { store, cloud, service } = setup({
      korv_error_book_v2: [
        exam('q1'),
        exam('q2', { synced: true }),
        exam('q1', { userAnswer: 'B', options: ['a', 'b'] }),
        exam('q3'),
        exam('q4'),
        exam('q5'),
      ],
      korv_err_mastered: { 'Question q3': 1 },
    });
    const mastered = (qid: string, day: number) => ({
      user_id: '7',
      qid,
      mastered: true,
      last_seen_at: new Date(Date.UTC(2026, 0, day)).toISOString(),
    });
    // The mistakes date from January 5. The mark of the 4th is older and falls, that of the 6th is
    // newer and stays.
    cloud.tables['error_book'] = [mastered('q4', 4), mastered('q5', 6)];
    expect(await service.syncLocalToCloud()).toMatchObject({ synced: 5, total: 5 });
    const rows = cloud.tables['error_book'].toSorted((a, b) =>
      String(a['qid']) < String(b['qid']) ? -1 : 1,
    );
    expect(rows).toMatchObject([
      {
        qid: 'q1',
        user_answer: 'B. b',
        mastered: false,
        question_snapshot: { qid: 'q1', stem: 'Question q1', correct: 'B', options: ['a', 'b'] },
      },
      { qid: 'q3', scene: 'exam', mastered: true },
      // Marked before the mistake, and after it.
      { qid: 'q4', mastered: false },
      { qid: 'q5', mastered: true },
    ]);
    // Unlike the kept lists, this one doesn't lose its entries when they are sent; they are only
    // marked.
    expect((store.read('korv_error_book_v2') as { synced: boolean }[]).every((entry) => entry.synced)).toBe(
      true,
    );
  });
});
