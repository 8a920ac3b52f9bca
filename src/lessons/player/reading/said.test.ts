/*
 * Checks the comparison of heard and expected text through a table of pairs, each with its marks
 * and its score. The score divides by the longer text: one surplus character in 你们好吗 costs a
 * quarter, giving 75.
 */
import { expect, test } from 'vitest';
import { guideLevenshtein, guideMarks, guideScore } from './said';

/**
 * Writes one sign after each expected character; surplus spoken ones don't show.
 */
const marks = (expected: string, said: string) =>
  guideMarks(expected, said)
    .map(({ ch, st }) => `${ch}${{ ok: '✓', sub: '~', miss: '-' }[st]}`)
    .join('');

test.each([
  ['你好吗', '你好', '你✓好✓吗-', 67],
  ['你好吗', '你号吗', '你✓好~吗✓', 67],
  ['你好吗', '你们好吗', '你✓好✓吗✓', 75],
  ['你好吗', '吗好你', '你~好✓吗~', 33],
  ['你好吗？', 'hello', '你-好-吗-', 0],
  ['“你，好！”', '你好', '你✓好✓', 100],
  // Recognisers write numbers in digits, and can't hear who is meant.
  ['她十八岁。', '他18岁', '她✓十✓八✓岁✓', 100],
  ['我买两个。', '我买2个', '我✓买✓两✓个✓', 100],
  ['二零二五年五月十号', '2025年5月10号', '二✓零✓二✓五✓年✓五✓月✓十✓号✓', 100],
  ['三百零五块', '305块', '三✓百✓零✓五✓块✓', 100],
])('%s, heard as %s', (expected, said, each, score) => {
  expect(marks(expected, said)).toBe(each);
  expect(guideScore(expected, said)).toBe(score);
});

test('a text without characters can be neither marked nor scored', () => {
  expect(guideMarks('OK!', '好')).toEqual([]);
  // Undefined, not 0, because nothing could be compared.
  expect(guideScore('OK!', '好')).toBeUndefined();
  expect(guideLevenshtein([...'kitten'], [...'sitting'])).toBe(3);
});
