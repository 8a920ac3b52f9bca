/*
 * Checks how explanations are taken apart and what a typed answer is shown to lack. Expected
 * pieces are written as one line with the missed ones in brackets. The cases go from single
 * characters to whole words of a translation, and end with an item that has nothing to compare by
 * words.
 */
import { describe, expect, test } from 'vitest';
import { hasChinese } from '@/lib/text';
import { partsOf } from '@/questions/explained';
import type { Piece } from '@/questions/translation/missed';
import type { Item } from '../item';
import { corrected, differences } from './reason';

/**
 * Turns pieces into a line such as 我去商[店]。
 */
const marked = (pieces: Piece[]) => pieces.map(({ text, missed }) => (missed ? `[${text}]` : text)).join('');

test.each([
  ['茶 (chá) : thé', ['茶', 'chá', 'thé']],
  ['班 (bān) : classe (groupe)', ['班', 'bān', 'classe (groupe)']],
  [
    '我没有车。 (Wǒ méi yǒu chē.) Je n’ai pas de voiture.',
    ['我没有车。', 'Wǒ méi yǒu chē.', 'Je n’ai pas de voiture.'],
  ],
  ['不 stands before the verb (always).', ['', '', '不 stands before the verb (always).']],
])('%s has its parts', (text, [zh, pinyin, meaning]) => {
  expect(partsOf(text)).toEqual({ zh, pinyin, meaning });
});

describe('what a typed answer lacks', () => {
  // One wrong letter marks its whole word, so "be" for "bā" gives [bā]. Tones, capitals and signs
  // are forgiven, and "v" is read as "ü".
  test.each([
    ['我去商店。', '我去商', '我去商[店]。'],
    ['我去商店。', '我商店', '我[去]商店。'],
    ['Nǐ hǎo ma?', 'ni ma', 'Nǐ [hǎo] ma?'],
    ['我去商店。', '我去商店', '我去商店。'],
    ['Wǒ nǚ’ér bā suì.', 'wo nver be sui', 'Wǒ nǚ’ér [bā] suì.'],
  ])('%s for %s', (right, given, shown) => expect(marked(differences(right, given))).toBe(shown));

  // Has just the fields that corrected needs. The way defaults to the model itself; Chinese is
  // given split into words, since those are what is marked.
  const item = (correct: string, way = correct) =>
    ({
      correct,
      grading: { mode: 'keywords', language: hasChinese(correct) ? 'zh' : 'fr', ways: [way] },
      materials: [],
    }) as unknown as Item;

  test.each([
    ['Mon fils a huit ans.', 'Mon fils a huit', undefined, 'Mon fils a huit [ans].'],
    ['我儿子今年八岁。', '我儿子八岁', '我 儿子 今年 八 岁', '我儿子[今年]八岁。'],
    ['昨天的课很好玩儿。', '昨天很好玩儿', '昨天 的 课 很 好玩儿', '昨天的[课]很好玩儿。'],
    // Where no word is missing, it may be a 不.
    ['坐着不舒服。', '坐着舒服', '坐 着 不 舒服', '坐着[不]舒服。'],
  ])('%s for %s', (model, given, way, shown) =>
    expect(marked(corrected(item(model, way), given))).toBe(shown),
  );

  // Without ways the characters are compared. The one character is missing, which is more than 0.6
  // of the answer, so no marks are shown.
  test('nothing, where an item has no ways to say it', () =>
    expect(corrected({ correct: '好', grading: { mode: 'exact' } } as unknown as Item, '你')).toEqual([]));
});
