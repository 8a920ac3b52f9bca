/*
 * Checks the path from written villages to judged answers: `checkedVillages` supplies questions
 * and texts, `readable` makes the learner's copy, and `kindOf` judges it. The first test runs over
 * the real villages, the others over one made-up dictation. Options are shuffled with real chance,
 * so the assertions must hold for any order.
 */
import { expect, test } from 'vitest';
import { checkedVillages } from './at-build/village';
import { readable } from './bank';
import { kindOf } from './engine/kinds';
import type { DictationItem, LevelMapItemRecord } from './level-data';

const { villages } = checkedVillages();

/** What a learner who knows it would hold. */
const rightAnswer = (item: LevelMapItemRecord) =>
  item.type === 'dictation' || item.type === 'sort'
    ? item.answer
    : item.type === 'illSent'
      ? item.valid
      : item.ans;

// The right answer is taken from the copy, not from the source item, because `readable` moves
// `ans` along with the shuffled options.
test('each question accepts the answer that it shows, in every language and order', () => {
  for (const { bank, french, english } of villages)
    for (const item of Object.values(bank).flat())
      for (const language of [french, english]) {
        // Texts are matched to questions by type and position; `indexOf` compares identity, so
        // `item` must be the very object from the bank.
        const texts = language[item.type][bank[item.type].indexOf(item as never)]!;
        const asked = readable(item, texts, true);
        expect(kindOf(asked).isRight(rightAnswer(asked), asked)).toBe(true);
        if (!('opts' in item) || !('opts' in asked)) continue;
        // Turns places into option texts, for one place or several. Both sides are sorted because
        // shuffling changes the order but must not change which texts are right.
        const right = (one: typeof item, opts: string[]) => [one.ans].flat().map((place) => opts[place]);
        expect(right(asked, asked.opts).sort()).toEqual(right(item, texts.opts ?? item.opts).sort());
      }
});

const ex = { word: '', trans: '', def: '', tip: '' };
const heard: DictationItem = {
  type: 'dictation',
  cat: '听写',
  ex,
  hint: '',
  speak: '一定有个机会，不是吗',
  answer: 'yídìng yǒu ge jīhuì, bú shì ma',
  alt: ['yiding you ge jihui, bu shi ma', '一定有个机会，不是吗'],
};

// The typed variants pass through the spellings that `readable` adds to `alt`. `yī` is added
// beside the written `yí`, but `yì` is not, so the last case fails.
test.each([
  ['Yídìng yǒu ge jīhuì, bú shì ma?', true],
  ['yīdìng yǒu gè jīhuì bù shì ma', true],
  ['yiding you ge jihui bu shi ma.', true],
  ['一定有个机会,不是吗？', true],
  ['yídìng yǒu ge jīhui, bú shì ma', true],
  ['yìdìng yǒu ge jīhuì, bú shì ma', false],
])('a dictation written as %s: %s', (typed, right) => {
  const asked = readable(heard, {}, true);
  expect(kindOf(asked).isRight(typed, asked)).toBe(right);
});

// Without hearing, the text stands in the question itself, so copying it must no longer count;
// `readable` drops it from the accepted answers.
test('who can’t hear reads the text, and has to write how it sounds', () => {
  const asked = readable(heard, {}, false);
  expect(asked).toMatchObject({ q: heard.speak });
  expect(kindOf(asked).isRight(heard.speak, asked)).toBe(false);
  expect(kindOf(asked).isRight(heard.answer, asked)).toBe(true);
});
