/*
 * Follows the tracker from an answer on the page to the totals on the device and the calls to the
 * account. `device` joins a tracker, a learning service, a fake store and a fake cloud, and fake
 * timers let sessions last minutes without waiting. The tests cover the activity read from an
 * address, the counting of time and answers, practice records, and messages that wait while the
 * account can't be reached.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { fakeCloud } from './fake-cloud';
import { learningService } from './learning-service';
import { waitingMessages } from './outbox';
import { activityOf, learningTracker } from './tracker';

beforeEach(() => {
  // Months count from 0, so this is 26 November 2026 at ten, local time. The tests below expect
  // that day as "2026-11-26".
  vi.useFakeTimers({ now: new Date(2026, 10, 26, 10) });
  for (const name of ['info', 'warn'] as const) vi.spyOn(console, name).mockImplementation(() => {});
});
afterEach(() => void vi.useRealTimers());

const statsKey = 'korva_learning_stats';
/**
 * Moves the clock by nothing, but lets pending promises and timers already due run.
 */
const settled = () => vi.advanceTimersByTimeAsync(0);

/**
 * The service and the tracker must share one store, or the messages of the one wouldn't be seen by
 * the other.
 */
function device(cloud = fakeCloud(), store = fakeStore()) {
  const service = learningService({ store, connect: () => cloud.connect() });
  const page = learningTracker({ store, service: () => service });
  return { cloud, store, page, tracker: page.tracker };
}

// An empty `lv` is passed over in favour of `level`, no level at all means "all", and capitals in
// the file name don't matter.
test.each([
  ['/learn/exams.html?level=3', 'exam-test', '3'],
  ['/learn/grammar-practice.html?lv=&level=hsk4', 'grammar-practice', 'hsk4'],
  ['/learn/grammar-rolling-practice.html', 'grammar-learning', 'all'],
  ['/learn/ai-teacher.html', 'ai-teacher', 'all'],
  ['/pages/Learn.html', 'learning', 'all'],
  ['/index.html', undefined, undefined],
])('%s is about %s', (address, type, level) => {
  // Without a type the expected value is undefined and not an object with empty members.
  expect(activityOf(new URL(address, 'http://site'))).toEqual(type && { type, level });
});

describe('the totals of the device', () => {
  // Minutes are rounded to the nearest: 29 seconds are 0.48 of a minute and give 0, 30 give 1, 89
  // are 1.48 and give 1, 90 give 2.
  test.each([
    [29, 0],
    [30, 1],
    [89, 1],
    [90, 2],
  ])('%i seconds add %i minutes', async (seconds, minutes) => {
    const { store, tracker } = device();
    tracker.start('listening-practice');
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    tracker.end();
    expect(store.read(statsKey)).toMatchObject({ totalDays: 1, totalMinutes: minutes });
  });

  // Both `leave` and `end` close a session, and a page may cause both in either order. The five
  // answers must not become ten.
  test.each(['before', 'after'])(
    'a page that is left counts once, its own end coming %s ours',
    async (order) => {
      const { store, page, tracker } = device();
      tracker.start('exam-test');
      for (let i = 0; i < 5; i++) tracker.answerQuestion(true);
      if (order === 'before') tracker.end();
      page.leave();
      if (order === 'after') tracker.end();
      expect(store.read(statsKey)).toMatchObject({ totalQuestions: 5, totalCorrect: 5 });
    },
  );

  // Coming back takes up the same type and level without a call to `start`. The answers before and
  // after the break add up: two questions, one correct.
  test('a page that comes back goes on in a new session', async () => {
    const { store, page, tracker } = device();
    tracker.start('quick-practice', '2');
    tracker.answerQuestion(true);
    page.leave();
    page.comeBack();
    tracker.answerQuestion(false);
    tracker.end();
    expect(store.read(statsKey)).toMatchObject({ totalQuestions: 2, totalCorrect: 1 });
    expect(tracker.getStats()).toMatchObject({ activityType: 'quick-practice', activityLevel: '2' });
  });
});

test('each save makes a practice record of its own', async () => {
  const { cloud, tracker } = device();
  // Given before any session has started, this answer must not show up in the figures below.
  tracker.answerQuestion(true);
  tracker.start('listening-practice');
  tracker.answerQuestion(true, 10);
  tracker.saveProgress();
  tracker.saveProgress();
  // Figures handed to `end` go into the practice record, but the account's count stays at the one
  // answer given.
  tracker.end({ questions: 12, correct: 0 });
  await settled();
  const records = cloud.tables['learning_record']!;
  expect(records.map((row) => row['payload'])).toMatchObject([
    { questions: 1 },
    { questions: 1 },
    { questions: 12 },
  ]);
  // The digits at the end keep the keys apart; saves with one key would share a single record.
  expect(records[0]!['ref_key']).toMatch(/^listening-practice-2026-11-26-\d+$/);
  expect(cloud.calls).toMatchObject([{ parameters: { p_questions: 1, p_correct: 1, p_points: 10 } }]);
});

/**
 * What the outbox still holds, cut down to the parameters of each message.
 */
const waiting = (store: Storage) => waitingMessages(store).map(({ parameters }) => parameters);

// Nothing is awaited here, so the message must have been stored during the calls themselves. The
// second answer updates it instead of adding another: 2 questions, 1 correct, 10 points.
test('each answer is safe at once, whatever becomes of the page', () => {
  const { store, tracker } = device();
  tracker.start('exam-test');
  tracker.answerQuestion(true, 10);
  tracker.answerQuestion(false);
  expect(waiting(store)).toMatchObject([{ p_day: '2026-11-26', p_questions: 2, p_correct: 1, p_points: 10 }]);
});

test('with a full storage an answer goes to the account at once', async () => {
  const { cloud, store, tracker } = device();
  // Set before the session starts, so nothing of it can be kept on the device.
  store.full = true;
  tracker.start('exam-test');
  tracker.answerQuestion(true);
  await settled();
  expect(cloud.calls).toMatchObject([{ parameters: { p_questions: 1 } }]);
});

test('a session tells its figures under one name until the account has the last of them', async () => {
  const { cloud, store, tracker } = device();
  tracker.start('exam-test');
  tracker.answerQuestion(true);
  // From here the account can't be reached, so the figures of the session must stay on the device.
  cloud.offline = true;
  // A null summary must be accepted like a missing one.
  tracker.end(null as never);
  await settled();
  expect(waiting(store)).toHaveLength(1);
  cloud.offline = false;
  // A second session gives the waiting message its chance to be sent.
  tracker.start('exam-test');
  tracker.end();
  await settled();
  expect(waiting(store)).toEqual([]);
  const [first, again, next] = cloud.calls.map(({ parameters }) => parameters['p_id']);
  // The repeated message has the `p_id` of the first, by which the two can be known as one; a new
  // session gets another.
  expect(again).toBe(first);
  expect(next).not.toBe(first);
});
