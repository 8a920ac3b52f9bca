import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/fake-store';
import { fakeCloud } from './fake-cloud';
import { learningService } from './learning-service';
import { activityOf, learningTracker } from './tracker';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 10, 26, 10) });
  for (const name of ['info', 'warn'] as const) vi.spyOn(console, name).mockImplementation(() => {});
});
afterEach(() => void vi.useRealTimers());

const statsKey = 'korva_learning_stats';
const settled = () => vi.advanceTimersByTimeAsync(0);

/** A device with its own storage; several of them can share one account. */
function device(cloud = fakeCloud(), store = fakeStore(), who = '') {
  const service = learningService({ store, connect: () => cloud.connect() });
  const page = learningTracker({ store, service: () => service, who: () => who });
  async function practise(answers: number, { right = answers, seconds = 60 } = {}) {
    page.tracker.start('listening-practice', 'all');
    await settled();
    for (let i = 0; i < answers; i++) page.tracker.answerQuestion(i < right, i < right ? 10 : 0);
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    page.tracker.end();
    await settled();
  }
  return { cloud, store, page, tracker: page.tracker, practise };
}

test.each([
  ['/learn/exams.html?level=3', 'exam-test', '3'],
  ['/learn/grammar-practice.html?lv=&level=hsk4', 'grammar-practice', 'hsk4'],
  ['/learn/grammar-rolling-practice.html', 'grammar-learning', 'all'],
  ['/learn/ai-teacher.html', 'ai-teacher', 'all'],
  ['/pages/Learn.html', 'learning', 'all'],
  ['/index.html', undefined, undefined],
])('%s is about %s', (address, type, level) => {
  expect(activityOf(new URL(address, 'http://site'))).toEqual(type && { type, level });
});

describe('the totals of the device', () => {
  test.each([
    [29, 0],
    [30, 1],
    [89, 1],
    [90, 2],
  ])('%i seconds add %i minutes', async (seconds, minutes) => {
    const { store, practise } = device();
    await practise(0, { seconds });
    expect(store.read(statsKey)).toMatchObject({ totalDays: 1, totalMinutes: minutes });
  });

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
  tracker.answerQuestion(true);
  tracker.start('listening-practice');
  tracker.answerQuestion(true, 10);
  tracker.saveProgress();
  tracker.saveProgress();
  tracker.end({ questions: 12, correct: 0 });
  await settled();
  const records = cloud.tables['learning_record']!;
  expect(records.map((row) => row['payload'])).toMatchObject([
    { questions: 1 },
    { questions: 1 },
    { questions: 12 },
  ]);
  expect(records[0]!['ref_key']).toMatch(/^listening-practice-2026-11-26-\d+$/);
  expect(cloud.tables['check_in']).toMatchObject([{ questions: 1, correct: 1, points: 10 }]);
});

describe("the day's check-in", () => {
  test('grows with every session, an empty one and one on another device included', async () => {
    const phone = device();
    const laptop = device(phone.cloud);
    await phone.practise(30, { right: 20 });
    await phone.practise(0);
    await laptop.practise(10);
    await phone.practise(5);
    expect(phone.cloud.tables['check_in']).toMatchObject([
      { day: '2026-11-26', questions: 45, correct: 35, duration_sec: 240, points: 350 },
    ]);
  });

  test('loses nothing to a network that comes and goes', async () => {
    const phone = device();
    for (let session = 0; session < 6; session++) {
      phone.cloud.offline = session % 2 === 1;
      await phone.practise(10);
    }
    expect(phone.store.read('korva_learning_checkin_2026-11-26')).toMatchObject({ questions: 60 });
    phone.cloud.offline = false;
    await phone.practise(0);
    expect(phone.cloud.tables['check_in']).toMatchObject([{ questions: 60, correct: 60 }]);
    expect(phone.cloud.tables['learning_record']).toHaveLength(7);
    expect(phone.store.read('korva_learning_checkin_2026-11-26')).toBeNull();
    expect(phone.store.read(statsKey)).toMatchObject({ totalQuestions: 60, totalDays: 1 });
  });

  test('takes over what a guest left, also when the account is out of reach', async () => {
    const guest = device();
    guest.cloud.offline = true;
    await guest.practise(30);
    const learner = device(guest.cloud, guest.store, 'me');
    await learner.practise(5);
    guest.cloud.offline = false;
    await learner.practise(0);
    expect(guest.cloud.tables['check_in']).toMatchObject([{ questions: 35 }]);
  });

  test('is safe on the device when the page goes before the cloud answers', async () => {
    const { cloud, store, tracker } = device();
    cloud.connect = () => new Promise(() => {});
    tracker.start('exam-test');
    tracker.answerQuestion(true);
    tracker.end();
    expect(store.read('korva_learning_checkin_2026-11-26')).toMatchObject({ questions: 1 });
    expect(store.read('korva_learning_practice_records')).toHaveLength(1);
  });
});
