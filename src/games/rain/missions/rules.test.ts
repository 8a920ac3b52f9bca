/*
 * Checks the rules of three missions without a page or a game: which typed copies count, which
 * words may serve as wrong answers, and which falling item is chosen to listen for.
 */
import { expect, test } from 'vitest';
import type { RainItemRecord, RainWordRecord } from '../contract';
import { isCopy } from './copy/rules';
import { targetOf } from './listen/target';
import { isOther } from './translate/rules';

// The full stop alone is no answer, because nothing comparable is left of it. 你好嘛 has no letters
// to compare as pinyin and differs in its last character.
test.each([
  ['你好吗', true],
  ['nǐ hǎo ma?', true],
  ['Ni hao ma', true],
  ['你好嘛', false],
  ['。', false],
  ['', false],
])('a typed copy: %s', (typed, right) => expect(isCopy(typed, '你好吗？', 'Nǐ hǎo ma?')).toBe(right));

// Both texts are empty once reduced to letters; without the check for empty pinyin they would be
// equal and any Chinese text would pass.
test('accepts no empty pinyin for a sentence without any', () => {
  expect(isCopy('你们好', '你好。')).toBe(false);
});

test('a word that means the same is no wrong answer', () => {
  const word = (hanzi: string, fr: string) => ({ hanzi, trans: { fr } }) as RainWordRecord;
  const father = word('爸爸', 'papa, père');
  const alike = (a: string, b: string) => a === '爸爸' && b === '家长';
  expect(isOther(father, word('妈妈', 'maman'), alike)).toBe(true);
  // Turned down in turn for a shared meaning despite the capital, for being alike, and for being
  // the same word.
  for (const other of [word('父亲', 'Père'), word('家长', 'parent'), father])
    expect(isOther(father, other, alike)).toBe(false);
});

test('asks to listen for what can still be found, and heard', () => {
  const falling = (text: string, y: number) => ({ text, y }) as RainItemRecord;
  const choice = {
    height: 100,
    since: 0,
    hasVoice: true,
    hasRecording: ({ text }: RainItemRecord) => text === '二',
  };
  // Dice that give 0 take the first of the pool, so each result is certain.
  const target = (change: object) => targetOf({ ...choice, fillers: [], ...change }, () => 0)?.text;
  const [one, two, low] = [falling('一', 10), falling('二', 20), falling('三', 70)];
  expect(target({ fillers: [one] })).toBeUndefined();
  expect(target({ fillers: [one], since: 2 })).toBe('一');
  expect(target({ fillers: [low, one, two] })).toBe('一');
  expect(target({ fillers: [low, one, two], hasVoice: false })).toBe('二');
  // With a height of 100 the limits are 56 and 72: an item at 70 is taken only when nothing is
  // above 56.
  expect(target({ fillers: [low], since: 2 })).toBe('三');
});
