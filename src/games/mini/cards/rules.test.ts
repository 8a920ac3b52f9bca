/*
 * Checks the rules of the cards without a page: which words may share a board, and what a sequence
 * of turns does to the tiles.
 */
import { expect, test } from 'vitest';
import type { GameWord } from '../words';
import { drawWords, layBack, makeTiles, turn } from './rules';

/**
 * Without a French meaning the word gets no translation at all, which makes it unfit for a board
 * of meanings.
 */
const word = (hanzi: string, pinyin: string, fr = '') =>
  ({ key: `1#${hanzi}`, hanzi, pinyin, trans: fr ? { fr, en: '' } : null }) as GameWord;

// The words hold one clash of each sort: alike in meaning, the same pinyin, the same characters,
// and no translation. Asking for 9 leaves the clashes alone to limit the draw.
test('no two words of a board can be taken for each other', () => {
  const words = [
    word('爱', 'ài', 'aimer'),
    word('喜欢', 'xǐhuan', 'aimer bien'),
    word('茶', 'chá', 'thé'),
    word('查', 'chá', 'vérifier'),
    word('还', 'hái', 'encore'),
    word('还', 'huán', 'rendre'),
    word('书', 'shū', ''),
  ];
  const alike = (a: string, b: string) => [a, b].sort().join() === ['爱', '喜欢'].sort().join();
  // Which word of a clashing pair survives depends on the shuffle. Writing both as the same
  // character and sorting makes the result equal either way.
  const drawn = (kind: 'trans' | 'py') =>
    drawWords(words, 9, kind, 'fr', alike)
      .map(({ hanzi }) => hanzi.replace('喜欢', '爱').replace('查', '茶'))
      .sort()
      .join('');
  // The order is random, so one lucky draw would prove little.
  for (let time = 0; time < 20; time++) {
    // 茶 and 查 differ in meaning and both stay, while 书 drops out for want of one.
    expect(drawn('trans')).toBe([...'爱茶茶还'].sort().join(''));
    // By pinyin 爱 and 喜欢 both stay, but 茶 and 查 share chá and leave one place.
    expect(drawn('py')).toBe([...'爱爱茶还书'].sort().join(''));
  }
});

test('two cards of a word stay up; others turn back', () => {
  // The fixed dice give the same order at each run. The test needs both cards of 茶 first and a
  // card of 书 third.
  const tiles = makeTiles([word('茶', 'chá'), word('书', 'shū')], true, () => 0.99);
  const [tea, cha, book] = tiles as [(typeof tiles)[0], (typeof tiles)[0], (typeof tiles)[0]];
  expect([turn(tiles, tea, true), turn(tiles, tea, true), tea.down]).toEqual(['open', 'closed', true]);
  expect([turn(tiles, tea, true), turn(tiles, book, true)]).toEqual(['open', 'miss']);
  // The wrong pair is still marked and picked, and must be laid back before the next turn.
  layBack(tiles, true);
  expect(tiles.every(({ down, bad, selected }) => down && !bad && !selected)).toBe(true);
  expect([turn(tiles, cha, true), turn(tiles, tea, true)]).toEqual(['open', 'pair']);
  layBack(tiles, true);
  expect(tiles.map(({ down, done }) => [down, done])).toEqual([
    [false, true],
    [false, true],
    [true, false],
    [true, false],
  ]);
});
