import { describe, expect, test } from 'vitest';
import { partsOf } from '@/questions/explained';
import type { Item } from '../item';
import { corrected, differences, missingWords, type Piece } from './reason';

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
  test.each([
    ['我去商店。', '我去商', '我去商[店]。'],
    ['我去商店。', '我商店', '我[去]商店。'],
    ['Nǐ hǎo ma?', 'ni ma', 'Nǐ [hǎo] ma?'],
    ['我去商店。', '我去商店', '我去商店。'],
    ['Wǒ nǚ’ér bā suì.', 'wo nver be sui', 'Wǒ nǚ’ér [bā] suì.'],
  ])('%s for %s', (right, given, shown) => expect(marked(differences(right, given))).toBe(shown));

  test.each([
    ['Mon fils a huit ans.', 'Ma fille a 8 ans', ['fils', 'huit', 'ans'], 'Mon [fils] a [huit] ans.'],
    ['我儿子今年八岁。', '我八岁', ['儿子', '今年', '八', '岁'], '我[儿子今年]八岁。'],
  ])('%s for %s', (model, given, keywords, shown) =>
    expect(marked(missingWords(model, given, keywords))).toBe(shown),
  );

  test('of a translation with all its words, the 不 that is missing', () => {
    const item = {
      correct: '坐着不舒服。',
      grading: { mode: 'keywords', keywords: ['坐', '舒服'], minHitRate: 0.6 },
    };
    expect(marked(corrected(item as Item, '坐着舒服'))).toBe('坐着[不]舒服。');
  });
});
