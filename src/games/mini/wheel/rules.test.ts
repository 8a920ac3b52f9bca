/*
 * Checks the rules of the game without a page: which words make puzzles, how tiles move, where the
 * wheel stops and which questions may be asked. Fixed dice cover the edges of shuffling, while the
 * questions are drawn at random many times over.
 */
import { expect, test } from 'vitest';
import type { GameWord } from '../words';
import { nextQuestion } from './bolt';
import { isSolved, makePuzzle, place, takeBack } from './puzzle';
import { landingRotation } from './spin';

/**
 * Holds just the fields that the rules read; without a French text the word has no translation at
 * all.
 */
const word = (hanzi: string, pinyin: string, fr = '') =>
  ({ key: `1#${hanzi}`, hanzi, pinyin, trans: fr ? { fr, en: '' } : null }) as GameWord;

test('words are put together from characters or pinyin, and never into another word', () => {
  const spelled = ['dōu', 'duō', 'chá', 'shéi', 'yīhuìr'];
  const cut = (hanzi: string, pinyin: string) => {
    const puzzle = makePuzzle(word(hanzi, pinyin), spelled);
    return puzzle && `${puzzle.kind} ${puzzle.target.join('')}`;
  };
  // 都 fails because duō has the same letters. 爱 has two letters where three are needed,
  // `chuānghuhuhu` has twelve where ten are allowed, and the tiles of 哈哈哈 are all alike.
  for (const [hanzi, pinyin, expected] of [
    ['中学生', 'zhōngxuéshēng', 'hz 中学生'],
    ['有（一）点儿', 'yǒu(yì)diǎnr', 'hz 有一点儿'],
    ['没（有）', 'méi(yǒu)', 'py méiyǒu'],
    ['女儿', 'nǚ’ér', 'py nǚér'],
    ['谁', 'shéi/shuí', 'py shéi'],
    ['茶', 'chá', 'py chá'],
    ['都', 'dōu', undefined],
    ['爱', 'ài', undefined],
    ['双胞胎', 'shuāngbāotāi', 'hz 双胞胎'],
    ['窗户', 'chuānghuhuhu', undefined],
    ['哈哈哈', 'hāhāhā', undefined],
  ])
    expect(cut(hanzi!, pinyin!), hanzi).toBe(expected);
});

test('no puzzle lies solved; tiles with the same letter can change places, and any can be taken back', () => {
  for (const dice of [() => 0, () => 0.5, () => 0.999, Math.random]) {
    const puzzle = makePuzzle(word('您', 'nín'), [], dice)!;
    expect(puzzle.tiles.map(({ ch }) => ch).join('')).not.toBe('nín');
    const tile = (ch: string) => puzzle.tiles.findLast((one) => one.ch === ch)!;
    // The slots hold í n; once í is taken back, n moves to the front, and í and the other n
    // complete n í n.
    for (const ch of 'ín') place(puzzle, tile(ch));
    takeBack(puzzle, puzzle.placed[0]!);
    for (const ch of 'ín') place(puzzle, tile(ch));
    expect([puzzle.tiles.length, isSolved(puzzle)]).toEqual([0, true]);
  }
});

test('the wheel turns forward until its slice stands under the pointer', () => {
  // The middle of slice 2 of 8 is at 112.5°, so the wheel needs 360 − 112.5 = 247.5° and five
  // whole turns of 1800° in all.
  expect(landingRotation(0, 2, 8)).toBe(2047.5);
  expect(landingRotation(0, 2, 8, true)).toBe(247.5);
  expect(landingRotation(247.5, 2, 8)).toBe(247.5 + 1800);
  // The middle is at 45° and the wheel at 320°, which leaves −5°. Turning only forward, that is
  // 355°, and 320 + 355 = 675.
  expect(landingRotation(320, 0, 4, true)).toBe(675);
});

test('a wrong question is wrong beyond doubt', () => {
  const alike = (a: string, b: string) => [a, b].sort().join() === ['爱', '喜欢'].sort().join();
  const isReading = (pinyin: string, hanzi: string) => hanzi === '得' && /^(de|dé|děi)$/.test(pinyin);
  const words = [
    word('爱', 'ài', 'aimer'),
    word('喜欢', 'xǐhuan', 'aimer bien'),
    word('得', 'děi', 'devoir'),
    word('的', 'de', 'de'),
    word('德', 'dé', 'devoir'),
    word('学生', 'xuésheng', 'élève, étudiant'),
    word('大学生', 'dàxuéshēng', 'étudiant (à l’université)'),
  ];
  const shown = new Set<string>();
  // So many draws make it all but certain that a pair which is allowed turns up, and that a
  // forbidden one would.
  for (let time = 0; time < 3000; time++)
    for (const kind of ['trans', 'py'] as const) {
      const { word, gloss, ok } = nextQuestion(words, kind, 'fr', alike, isReading)!;
      expect(ok).toBe(word === gloss);
      shown.add(`${kind} ${word.hanzi}${gloss.hanzi}`);
    }
  // 爱 and 喜欢 are alike, 得 and 德 share a meaning here, 大学生 contains 学生, and de and dé are both
  // readings of 得.
  for (const never of ['trans 爱喜欢', 'trans 得德', 'trans 大学生学生', 'py 得的', 'py 得德'])
    expect(shown, never).not.toContain(never);
  // Shared characters rule a pair out for meanings only, so 大学生 may appear with the pinyin of 学生.
  for (const tempting of ['trans 爱得', 'py 大学生学生']) expect(shown).toContain(tempting);
  expect(nextQuestion(words.slice(0, 1), 'py', 'fr', alike, isReading)).toBeNull();
});
