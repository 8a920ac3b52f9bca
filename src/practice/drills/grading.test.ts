/*
 * Checks grading by a table of items, each with answers that must pass and answers that must fail,
 * and then how the right answer reads. `window` is replaced before any test runs, because a
 * dictation looks there for the assist and the pinyin of its sentence.
 */
import { expect, test, vi } from 'vitest';
import { answerAssist } from './assist';
import { correctText, exactMatch, grade } from './grading';
import type { DrillItem } from './item';

/**
 * Only `s1` has pinyin, so the same dictation with `s2` refuses `wo hen hao`.
 */
const map = { s1: 'Wǒ hěn hǎo.' };
vi.stubGlobal('window', { KorvAssist: answerAssist, KORV_PY: map });

const options = ['茶', '咖啡', '水'].map((content, i) => ({ key: 'ABC'[i]!, content }));
const typed = (type: string, correct: string, more = {}) => ({ type, rm: 'type_text', correct, ...more });
/**
 * Without a rate the usual share of 0.7 holds. Two of three words make 0.67, which fails, but
 * passes once the rate is 0.6.
 */
const keywords = (words: string[], minHitRate?: number) =>
  typed('translate_cn_to_foreign_input', '', {
    grading: { mode: 'keywords', keywords: words, minHitRate },
  });

// A typed string never passes as `set_match`, which compares lists, and an unknown mode accepts
// nothing. In `order_match` even the case of a letter counts.
test.each<[item: object, right: (string | string[])[], wrong: (string | string[])[]]>([
  [
    typed('write_pinyin_input', 'Wǒ ài nǐ.'),
    ['wo ai ni', 'WO AI NI', 'wo3 ai4 ni3', 'Wǒ a\u0300i nǐ'],
    ['wo ai', '我爱你', '。'],
  ],
  [typed('write_pinyin_input', 'Èr shí'), ['er shi'], ['er si']],
  [typed('write_pinyin_input', 'nǚ'), ['nv', 'nü', 'nu\u0308'], ['nu']],
  [
    typed('listen_dictation_input', '我很好。', { sourceRef: 's1' }),
    ['我很好', '我 很 好！', 'wo hen hao'],
    ['我好', 'w', 'wo hao'],
  ],
  [typed('listen_dictation_input', '我很好。', { sourceRef: 's2' }), ['我很好'], ['wo hen hao']],
  [typed('listen_dictation_input', '十三个人等了三分钟。'), ['13个人等了3分钟'], ['13个人等了30分钟']],
  [typed('other', 'I’m fine.'), ["i'm fine", ' I’m Fine. '], ['I fine']],
  [
    keywords(['Beijing', '北京', 'capital']),
    ['beijing, 北京, a capital'],
    ['I live in beijing', 'Beijing is the capital'],
  ],
  [keywords(['Beijing', '北京', 'capital'], 0.6), ['Beijing is the capital'], ['Beijing']],
  [keywords(['sœur', 'été', '椅子'], 1), ['Ma soeur, cet ete, 椅 子'], ['sœur, été']],
  [keywords([]), [], ['x']],
  [typed('other', 'x', { grading: { mode: 'order_match' } }), ['x'], ['X']],
  [typed('other', 'x', { grading: { mode: 'set_match' } }), [], ['x']],
  [typed('other', 'x', { grading: { mode: 'new' } }), [], ['x']],
  [{ rm: 'select_one', correct: 'B', options }, ['B'], ['A']],
  [
    { rm: 'select_multi', correct: ['A', 'C'], options },
    [['C', 'A']],
    [['A', 'B', 'C'], ['A'], ['A', 'A'], []],
  ],
  [
    { rm: 'order', correct: ['人', '不', '人'] },
    [['人', '不', '人']],
    [
      ['人', '人', '不'],
      ['人', '不'],
    ],
  ],
])('%o', (item, right, wrong) => {
  // The second argument of `expect` names the answer that failed, as one row tries several.
  for (const answer of right) expect(grade(item as DrillItem, answer), `${answer}`).toBe(true);
  for (const answer of wrong) expect(grade(item as DrillItem, answer), `${answer}`).toBe(false);
});

test('without the assist, a dictation is written in Chinese', () => {
  // Null and not undefined, which would bring back the default, the assist on `window`.
  const item = typed('listen_dictation_input', '我很好。', { sourceRef: 's1' }) as DrillItem;
  expect(exactMatch(item, 'wo hen hao', null as never)).toBe(false);
});

// Keys are read in the order of `correct`, so C and A give 水、茶. A key without an option stands for
// itself, and a missing answer reads as empty.
test.each([
  [{ rm: 'select_one', correct: 'B', options }, '咖啡'],
  [{ rm: 'select_one', correct: 'X', options }, 'X'],
  [{ rm: 'select_multi', correct: ['C', 'A'], options }, '水、茶'],
  [{ rm: 'order', correct: ['我', '去。'] }, '我去。'],
  [{ rm: 'type_text' }, ''],
])('%o reads %s', (item, text) => {
  expect(correctText(item as DrillItem)).toBe(text);
});
