/*
 * Checks the rules of the steps: what falls in them, how rain is set for them and how they are
 * judged. The pool is tested on a small made-up level whose words and sentences are built from
 * numbered characters, so a place tells the stage it belongs to. The settings are tested against
 * the real missions.
 */
import { expect, test } from 'vitest';
import type { KorvaPluie, RainLists } from '../rain/contract';
import { missions } from '../rain/missions';
import { usualMissions } from '../rain/prefs';
import { judge, poolOf, practising, settingsOf, stepOf } from './steps';

/** 70 words of one character each, then one of two. */
const characters = Array.from({ length: 71 }, (_, i) => String.fromCodePoint(0x4e00 + i));
const words = [...characters.slice(0, 70), characters[0]! + characters[70]!].map((hanzi) => ({ hanzi }));
/**
 * Places are indexes into `characters`. The id joins them, as in "0,1"; the closing "。" is outside
 * the range that `poolOf` looks at.
 */
const sentence = (...places: number[]) => {
  const chinese = `${places.map((place) => characters[place]).join('')}。`;
  return { sentence_id: places.join(), chinese };
};
/**
 * Place 29 is the last of stage 1, 30 the first of stage 2, and 69 lies in stage 3. Stage 1 can
 * thus read exactly four sentences, the fewest that `poolOf` accepts.
 */
const sentences = [sentence(0, 1), sentence(2), sentence(3), sentence(29), sentence(30, 0), sentence(69)];
const all = {
  words,
  chars: characters.map((hanzi) => ({ hanzi })),
  sentences,
  grammar: [
    { id: 'a', sents: [sentences[0], sentences[5]] },
    { id: 'b', sents: [sentences[5]] },
  ],
} as unknown as RainLists;

test('a step plays the words of its stage, in sentences that need no others', () => {
  const first = poolOf(all, stepOf(1, 1));
  expect([first.words.length, first.chars.length]).toEqual([30, 30]);
  expect(first.sentences).toEqual(sentences.slice(0, 4));
  // Point `b` is gone, because its one sentence needs place 69.
  expect(first.grammar).toMatchObject([{ id: 'a', sents: [{ sentence_id: '0,1' }] }]);

  expect(poolOf(all, stepOf(2, 4)).words).toEqual(words.slice(30, 60));
  expect(poolOf(all, stepOf(2, 4)).sentences).toEqual(sentences.slice(0, 5));
  // Step 4 has the words of its own stage; the boss, step 5, has those of stage 1 as well.
  expect(poolOf(all, stepOf(2, 5)).words).toEqual(words.slice(0, 60));
  expect(poolOf(all, stepOf(3, 1)).words).toHaveLength(11);
  // Stage 9 would begin after 240 words, so its slice is empty and all words are taken.
  expect(poolOf(all, stepOf(9, 1)).words).toHaveLength(71);
  // Where too few are left, any will do.
  const few = { ...all, sentences: all.sentences.slice(3) };
  expect(poolOf(few, stepOf(1, 3)).sentences).toEqual(few.sentences);
});

test('a step plays what the learner practises, and makes room for it', () => {
  const known = missions as unknown as KorvaPluie['missions'];
  const all = usualMissions(known);
  // "none" names no skill, so nothing is switched on and `listen` is what remains.
  const only = (skill: string) =>
    practising({ listen: false, write: false, oral: false, [skill]: true }, all, known);
  // Speed grows by 0.10 a step and 0.03 a stage: 10.5 has 0.75 + 0.40 + 0.27 = 1.42. Where only
  // `copy` is wanted, no type in 1.1 fits it, so `sentence` is added.
  for (const [n, s, wanted, expected] of [
    [1, 1, all, { modes: ['say', 'write', 'listen'], speed: 0.75, dur: 180 }],
    [10, 5, all, { modes: all, speed: 1.42, dur: 240 }],
    [3, 5, only('oral'), { modes: ['say', 'translate', 'readTranslate'], speed: 1.21 }],
    [1, 1, only('oral'), { modes: ['say'], types: ['char', 'word'] }],
    [1, 3, only('write'), { modes: ['copy'] }],
    [1, 1, ['copy'], { modes: ['copy'], types: ['char', 'word', 'sentence'] }],
    [1, 1, only('none'), { modes: ['listen'] }],
  ] as const)
    expect(settingsOf(stepOf(n, s), [...wanted], known), `${n}.${s}`).toMatchObject(expected);
});

test('a step is passed with most answers right, over the whole time, and alive', () => {
  // The rows sit on the limits: six answers, a share of 0.7, 0.85 or 0.95, and one second short of
  // the time. 6999 of 10000 fails, as the share isn't rounded.
  for (const [hits, misses, elapsed, dead, stars] of [
    [5, 0, 180, false, 0],
    [6, 0, 180, false, 3],
    [7, 3, 179, false, 1],
    [17, 3, 180, false, 2],
    [19, 1, 180, false, 3],
    [6999, 3001, 180, false, 0],
    [20, 0, 178, false, 0],
    [20, 0, 180, true, 0],
    [0, 0, 180, false, 0],
  ] as const) {
    const verdict = judge({ hits, misses, elapsed, score: 0 }, 180, dead);
    expect(verdict, `${hits} of ${hits + misses}`).toMatchObject({ stars, passed: stars > 0 });
  }
});
