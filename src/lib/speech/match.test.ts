/*
 * Checks when heard speech counts as the target: by containing it, by equal readings including
 * tones, or by enough characters in order.
 */
import { expect, test } from 'vitest';
import { heardMatches } from './match';

const readings = new Map(
  Object.entries({ 他: 'tā', 她: 'tā', 在: 'zài', 再: 'zài', 买: 'mǎi', 卖: 'mài' }).map(
    ([sign, reading]) => [sign, new Set([reading])],
  ),
);

// The nine-character target needs 7.2 in common: the first sentence has 8, the second 5.
test.each([
  ['我说，你好！', '你好', true],
  ['她在', '他再', true],
  ['卖', '买', false],
  ['你', '你好', false],
  ['', '你好', false],
  ['你好', '。', false],
  // Of a long sentence, four fifths are enough.
  ['我今天去学校上课', '我今天去学校上课了', true],
  ['我今天去上班', '我今天去学校上课了', false],
])('heard %j for %j: %j', (heard, target, matches) => {
  expect(heardMatches(heard, target, readings)).toBe(matches);
});
