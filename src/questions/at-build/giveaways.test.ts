/*
 * Checks the ways in which an answer can be guessed without understanding: by its place in what is
 * heard, by its length, by characters it shares with the question, and by verdicts that come again
 * at the same place in many papers. Small entries and papers are made up for it, each with one
 * such flaw or none.
 */
import { expect, test } from 'vitest';
import type { PaperSource } from '../paper-format';
import type { Entry } from './entry';
import { habitsOf, repeated } from './giveaways';
import { sameJudgements } from './true-false';

/**
 * What is heard and the question are separate lines, as the habits look for options only in the
 * lines before the last.
 */
const entry = (heard: string, asked: string, answer: string, ...wrong: string[]) =>
  ({ say: [heard, asked], answer, wrong }) as Entry;
/**
 * 两点 is heard after 五点, in another clause of the same line, so this one entry shows two habits.
 * All options are equally long, which keeps the third out.
 */
const last = entry('火车五点开，飞机两点开。', '飞机几点开？', '两点', '五点', '七点');
const longest = entry('我有六个苹果，吃了四个。', '还有几个？', '还有两个', '四个', '六个');
/**
 * None of the options is heard, and all have three characters, so no habit applies.
 */
const fair = entry('这件太大了，多少钱？', '他在做什么？', '买衣服', '卖衣服', '买水果');

test.each([
  ['the answer heard last, and two things told apart', last, [/hears last/, /A does this/]],
  ['the longest answer', longest, [/longest/]],
  ['what has to be understood', fair, []],
])('twice in five is no habit, three times is: %s', (_, one, problems) => {
  // Of five questions two may share a habit, as five times two fifths is 2; the next line has
  // three and goes over it.
  expect(habitsOf([one, one, fair, fair, fair])).toEqual([]);
  expect(habitsOf([one, fair, one, fair, one])).toEqual(problems.map((text) => expect.stringMatching(text)));
});

test('a right answer is not found by what it shares with the question', () => {
  // Without common characters the question leaves 要, 杯 and 茶, of which only the right answer has
  // 杯. Below, a wrong answer has it too, so it tells nothing.
  expect(repeated('您要几杯茶？', '两杯，谢谢。', ['两杯，谢谢。', '在学校。'])).toEqual(['杯']);
  expect(repeated('您要几杯茶？', '两杯，谢谢。', ['两杯，谢谢。', '那个杯子很漂亮。'])).toEqual([]);
});

test('no place is true or false in nearly every paper', () => {
  // Each sign becomes one judged entry: T fits and F doesn't.
  const paper = (judged: string) =>
    ({
      audio_true_false_with_image: [...judged].map((sign) => ({ fits: sign === 'T' })),
    }) as unknown as PaperSource;
  const papers = (...judged: string[]) =>
    Object.fromEntries(judged.map((one, i) => [`p${i + 1}`, paper(one)]));
  expect(sameJudgements(papers('TFTFF', 'FTFTF', 'TFFTT'))).toEqual([]);
  // Read down the columns: the third place is T, T, T, F and the fourth F four times. The first
  // two places are even, two against two, and aren't told.
  const told = sameJudgements(papers('TTTFF', 'FTTFF', 'TFTFT', 'FFFFF'));
  expect(told.map(({ problem }) => problem)).toEqual([
    expect.stringContaining('p4 has 0 of 5 true'),
    expect.stringContaining('question 3 is true in 3 of 4 papers'),
    expect.stringContaining('question 4 is false in 4 of 4 papers'),
    expect.stringContaining('question 5 is false in 3 of 4 papers'),
  ]);
});
