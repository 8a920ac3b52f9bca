/*
 * Tests the study record through its public methods, on a fake store, a page that only notes
 * events and a clock that each test can move. Every test starts with an empty store on the same
 * late evening.
 */
import { beforeEach, expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { figuresOfToday, studyStats } from './study-stats';

let store: ReturnType<typeof fakeStore>;
let today: Date;
let events: unknown[];
let stats: ReturnType<typeof studyStats>;

beforeEach(() => {
  store = fakeStore();
  // Month 10 is November. So late in the evening a day taken in UTC instead of local time would
  // already be the next one well west of Greenwich.
  today = new Date(2026, 10, 22, 23, 30);
  events = [];
  const page = { dispatchEvent: (event: Event) => events.push((event as CustomEvent).detail) };
  // The clock reads today at each call, so a test can move the day, and gives a copy, because add
  // changes the date it receives.
  stats = studyStats(store, page as unknown as Document, () => new Date(today));
});

test('an answer counts for today and its level, with its time capped and its words once', () => {
  const bucket = stats.add({ level: 3, correct: true, ms: 200_000, vocab: ['a', 'a', 'b', ''] });
  expect(bucket).toEqual({ q: 1, ok: 1, ms: 180_000, words: { a: 1, b: 1 } });
  stats.add({ level: '3', correct: false, ms: '1500', vocab: ['c'] });
  stats.add({ level: '3', ms: -10 });
  stats.add({ level: '3', ms: 'soon' });
  // The times add up to 180,000 + 1,500; the negative one and the word count as nothing. One right
  // answer of four gives 25, and the word c of a wrong answer is left out.
  expect(stats.get(3)).toEqual({ questions: 4, correct: 1, words: 2, ms: 181_500, rate: 25 });
  expect(events[0]).toEqual({ level: '3' });

  stats.add();
  expect(stats.get()).toEqual({ questions: 1, correct: 0, words: 0, ms: 0, rate: 0 });
  expect(stats.levels()).toEqual(['1', '3']);
});

test('rates and minutes round halves up', () => {
  for (let i = 0; i < 8; i++) stats.add({ correct: i === 0 });
  // One of eight is 12.5 percent.
  expect(stats.get().rate).toBe(13);
  expect([29_999, 30_000, 90_000].map(stats.fmtMinutes)).toEqual([0, 1, 2]);
});

test('a new day starts at nothing, totals go on, and days older than 120 days go', () => {
  stats.add({ correct: true, vocab: ['a'] });
  today.setDate(today.getDate() + 1);
  expect(stats.get().questions).toBe(0);
  stats.add({ correct: true, vocab: ['a', 'b'] });
  expect(stats.total('1')).toMatchObject({ questions: 2, days: 2, wordCount: 2 });

  today.setDate(today.getDate() + 120);
  stats.add();
  // The first day now lies 121 days back and is gone; the second lies exactly 120 back and stays.
  expect(stats.get('1', '2026-11-22').questions).toBe(0);
  expect(stats.get('1', '2026-11-23').questions).toBe(1);
});

test('words of earlier days are no new ones', () => {
  stats.add({ correct: true, vocab: ['a', 'b'] });
  today.setDate(today.getDate() + 1);
  stats.add({ correct: true, vocab: ['a', 'c'] });
  stats.add({ level: 2, correct: true, vocab: ['b', 'c', 'd'] });
  // Today has a, b, c and d over both levels, but a and b were met the day before.
  expect(figuresOfToday(store, stats.dateKey())).toMatchObject({ questions: 2, words: 2 });
});

test('a damaged or refused store costs the record, never the page', () => {
  store.setItem(stats.KEY, '{half');
  expect(stats.get().questions).toBe(0);
  stats.add({ correct: true });
  expect(stats.get().questions).toBe(1);
  stats.clear();
  expect(store.length).toBe(0);

  const denied = () => {
    throw new Error('denied');
  };
  const locked = studyStats({ getItem: denied, setItem: denied, removeItem: denied }, {
    dispatchEvent: () => true,
  } as unknown as Document);
  // The answer is counted in the bucket handed back, though nothing could be stored, so the next
  // reading finds zero.
  expect(locked.add({ correct: true }).q).toBe(1);
  expect(locked.get().questions).toBe(0);
});
