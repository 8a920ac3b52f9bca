/*
 * Hands a fake store from one account to the next and checks which records then lie under their
 * own names. The first test follows a chain of sign-ins, the second starts in the middle of an
 * interrupted hand-over, and the table joins an account's record with a guest's. The owner is kept
 * in the store itself, so within a test each call builds on the ones before it.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { handOver } from './owner';

const mistakes = 'korv_err_auto';

test("each account finds its own records, and a guest's go to the first that signs in", () => {
  const store = fakeStore();
  const signIn = (account: string) => handOver(account, store);
  // Appends to whatever list lies in place, so its content shows whose record that is. After
  // `null` a new list begins.
  const add = (q: string) => store.setItem(mistakes, JSON.stringify([...(store.read(mistakes) ?? []), q]));
  add('guest');
  // Nobody owns the store yet, so nothing is put aside and the guest's list becomes that of
  // account 1.
  signIn('1');
  add('first');
  store.setItem('korv_hsk_session_hsk1', '{"answers":{"q1":"A"}}');
  // The records of account 1 move to keys beginning with `korva_of_1:`, which leaves their own
  // names free.
  signIn('2');
  expect(store.read(mistakes)).toBeNull();
  expect(store.getItem('korv_hsk_session_hsk1')).toBeNull();
  add('second');
  signIn('');
  expect(store.read(mistakes)).toBeNull();
  add('guest again');
  // What was put aside counts as the earlier record: `guest` and `first` come before `guest
  // again`.
  signIn('1');
  expect(store.read(mistakes)).toEqual(['guest', 'first', 'guest again']);
  expect(store.read('korv_hsk_session_hsk1')).toEqual({ answers: { q1: 'A' } });
  signIn('2');
  expect(store.read(mistakes)).toEqual(['second']);
});

test('a record that was copied when the browser died counts once', () => {
  const day = { questions: 5 };
  const store = fakeStore({
    korva_owner: '1>',
    'korva_learning_checkin_2027-01-01': day,
    'korva_of_1:korva_learning_checkin_2027-01-01': day,
  });
  // The mark `>` is dropped from `1>`, so the records of account 1 are put aside once more. Both
  // copies are equal and one is kept unjoined, which leaves 5 questions.
  handOver('2', store);
  handOver('1', store);
  expect(store.read('korva_learning_checkin_2027-01-01')).toEqual(day);
});

// Each row holds a key, the account's record, the guest's and the expected one. In `korvaStats_v1`
// day 1 adds up to 3 + 2 = 5, while `totalDays` stays 2 because both records share `tue`.
// `damaged` can't be parsed, so the later record wins.
test.each([
  ['trainLevel', '5', '1', '5'],
  [
    'korv_profile_draft_v1',
    { name: 'Léa', city: '' },
    { name: 'Me', city: 'Lyon' },
    { name: 'Léa', city: 'Lyon' },
  ],
  [
    'korvaStats_v1',
    { day: { 1: { q: 3, words: { a: 1 } } } },
    { day: { 1: { q: 2 }, 2: { q: 1 } } },
    { day: { 1: { q: 5, words: { a: 1 } }, 2: { q: 1 } } },
  ],
  [
    'korva_learning_stats',
    { totalDays: 2, totalQuestions: 5, days: { mon: true, tue: true } },
    { totalDays: 1, totalQuestions: 1, days: { tue: true } },
    { totalDays: 2, totalQuestions: 6, days: { mon: true, tue: true } },
  ],
  ['korva_learning_wrong_questions', [{ qid: 'old' }], [{ qid: 'new' }], [{ qid: 'new' }, { qid: 'old' }]],
  ['korv_err_mastered', 'damaged', { q: 1 }, { q: 1 }],
  ['korv_hsk_last_result', { wrongs: [1], pending: 1 }, { wrongs: [2] }, { wrongs: [2] }],
  [
    'korv_srs_v2',
    { items: { a: { interval: 8 }, b: { interval: 1 } } },
    { items: { a: { interval: 1 }, b: { interval: 3 }, c: { interval: 0 } } },
    { items: { a: { interval: 8 }, b: { interval: 3 }, c: { interval: 0 } } },
  ],
  ['korv_hsk_session_hsk1', { answers: ['A', 'B'] }, { answers: ['C', null] }, { answers: ['A', 'B'] }],
])('%s of an account and of a guest become one record', (key, accounts, guests, joined) => {
  // Strings go in as they stand: quoting them would turn `damaged` into valid JSON.
  const text = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
  const store = fakeStore({ korva_owner: '1', [key]: accounts });
  // Puts the account's record aside first, or the guest's would overwrite it instead of being
  // joined with it.
  handOver('', store);
  store.setItem(key, text(guests));
  handOver('1', store);
  // Compares text, so the order of members counts as well.
  expect(store.getItem(key)).toBe(text(joined));
});
