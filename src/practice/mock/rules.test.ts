/*
 * Pins down the grading rules of the practice centres, the bounded list of learning records, and
 * the reading of settings and shares. Grading runs through one table of questions and answers; the
 * storage tests use a fake store filled beforehand.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import type { MockAnswer, MockQuestion, PracticeAnswerRecord } from './contract';
import { byCentre, isRight, keepRecord, percent, readSettings } from './rules';

/**
 * Only the members that isRight reads are filled in, hence the cast.
 */
const question = (answer_mode: string, answer: MockAnswer, more: Partial<MockQuestion> = {}) =>
  ({ question_id: 'q', answer_mode, answer, ...more }) as MockQuestion;
const pinyin = { grading_mode: 'pinyin' };

// Name, question, given answer, expected verdict. The two semantic rows sit on either side of the
// limit: a text must be longer than 5 signs, so five fail and six pass. Tone marks are dropped but
// digits are not, so 'ni3' is compared with 'ni' and fails.
test.each<[string, MockQuestion, MockAnswer, boolean]>([
  ['no choice', question('choice', 'A'), undefined, false],
  ['the letters in another order', question('multi_select', ['A', 'B']), ['B', 'A'], true],
  ['a letter too many', question('multi_select', ['A', 'B']), ['A', 'B', 'C'], false],
  ['a text without its signs', question('input', '你好，李老师！'), '你好 李老师', true],
  ['a variant', question('input', '二', { answer_variants: ['两'] }), '两', true],
  ['pinyin without tones, ü as v', question('input', 'Nǚ’ér', pinyin), 'nv’er', true],
  ['tones as digits', question('input', 'nǐ', pinyin), 'ni3', false],
  ['five signs of free text', question('input', '', { grading_mode: 'semantic' }), '我很喜欢你', false],
  ['six of them', question('input', '', { grading_mode: 'semantic' }), '我很喜欢你们', true],
  ['words in another order', question('ordering', ['我', '去']), ['去', '我'], false],
  ['pairs made in another order', question('matching', { a: '1', b: '2' }), { b: '2', a: '1' }, true],
  ['a recording', question('speech', '你好'), 'recording_submitted', true],
  ['an unknown way to answer', question('drawing', 'x'), 'x', false],
])('%s', (_, asked, given, right) => expect(isRight(asked, given)).toBe(right));

test('records of the device stay within their bound, and an unreadable list stays as it is', () => {
  const key = 'korvanest_learning_records';
  // The list holds 0 to 500. One more record makes 502 entries, of which the last 500 stay: 0 and
  // 1 fall out, 2 comes first and the new record last.
  const store = fakeStore({ [key]: Array.from({ length: 501 }, (_, i) => i) });
  expect(keepRecord(store, question('choice', 'A'), true)).toBe(true);
  expect([store.read(key).length, store.read(key)[0], store.read(key).at(-1).score]).toEqual([500, 2, 1]);
  // Cut-off JSON: the call must report failure and leave the text untouched.
  const broken = fakeStore({ [key]: '[{' });
  expect(keepRecord(broken, question('choice', 'A'), true)).toBe(false);
  expect(broken.getItem(key)).toBe('[{');
});

test('settings and shares are read with sense', () => {
  // Only an explicit false switches something off, so null and a missing member both read as true.
  // 'de' is not among the languages and becomes 'en'.
  const kept = fakeStore({ korvanest_practice_settings: { showPinyin: null, currentLang: 'de' } });
  expect(readSettings(kept)).toEqual({ showPinyin: true, showTranslation: true, currentLang: 'en' });
  const results = [true, false, false].map(
    (is_correct) => ({ center: 'a', is_correct }) as PracticeAnswerRecord,
  );
  expect(byCentre(results).get('a')).toEqual({ right: 1, total: 3 });
  // A total of 0 gives a plain '0', even when a decimal is asked for.
  expect([
    percent({ right: 1, total: 3 }, 1),
    percent({ right: 2, total: 2 }, 1),
    percent({ right: 0, total: 0 }, 1),
  ]).toEqual(['33.3', '100.0', '0']);
});
