/*
 * Builds one small text of a hundred questions, takes it through readWritten and realPaper, and
 * then asks the grader about the result. Most lines repeat within their block, so what is expected
 * can be told from the number of a question alone. The checks go from the shape of the paper,
 * through its right answers and the order of shown parts, to the marks for given answers.
 */
import { expect, test } from 'vitest';
import { readWritten } from '../at-build/written';
import { grade, rightAnswer } from '../grader';
import type { RawAnswer } from '../record';
import { type UnifiedQuestion, unify } from '../unified';
import { realPaper } from './at-build/real-paper';

const lines = (count: number, line: string) => Array(count).fill(line).join('\n');
const choice = '他明天去哪儿？ | 北京 | 上海 | 学校 | 医院';
/**
 * The word in brackets is there on purpose: only gap questions may lose it, and a passage has to
 * keep it.
 */
const talk = `他明天坐飞机去北京（出差）。\n? ${choice}`;
const text = `
# 1-10
${lines(10, '他明天去北京。 | 他要去北京。 | 对')}
# 11-25
${lines(15, `女：你去哪儿？ 男：去北京。 | ${choice}`)}
# 26-35
${lines(10, `女：你去哪儿？ 男：去北京。 | ${choice}`)}
# 36-45
${lines(5, `${talk}\n? ${choice}`)}
# 46-50
${['重', '热', '冷', '新', '大'].map((word) => `这个箱子太（${word}）了。`).join('\n')}
+ 坚持 | 温度
# 51-55
${['贵', '小', '忙', '累', '晚'].map((word) => `A：怎么了？ B：太（${word}）了。`).join('\n')}
+ 坚持 | 温度
# 56-65
${lines(10, '我想去爬山 / 可是下雨了 / 只好在家看书')}
# 66-85
${lines(20, talk)}
# 86-95
${lines(10, '这本书 / 对我 / 很重要')}
# 96-100
${lines(5, '累 | 他太累了。 | tired')}`;

/** Without its letter. */
const rightText = (question: UnifiedQuestion) => rightAnswer(question).slice(3);

test('a hundred written lines make a paper whose right answers are right', () => {
  const { paper, questions } = realPaper(new Map([['hsk4-1', readWritten(text)]]));
  const { sections } = paper;
  expect(sections.map(({ parts }) => parts.map((part) => part.question_ids!.length))).toEqual([
    [10, 15, 20],
    [10, 10, 20],
    [10, 5],
  ]);
  // Ids run on through all sections, so index 45 is question 46, the first of the reading section.
  const ids = sections.flatMap(({ parts }) => parts.flatMap((part) => part.question_ids!));
  expect([ids[0], ids[45], ids[99]]).toEqual(['hsk4_41001_l_1', 'hsk4_41001_r_46', 'hsk4_41001_w_100']);

  const asked = (number: number) => unify(questions[ids[number - 1]!]!, 'hsk', 'hsk4', 'zh-CN');
  // All four questions share the same written choice, so a set with one entry shows that the right
  // answer was still found after mixing.
  const right = new Set([11, 36, 37, 66].map((number) => rightText(asked(number))));
  expect([...right]).toEqual(['北京']);
  // Six options are the five words of the block and one that fits no gap.
  expect([46, 51].map((number) => [rightText(asked(number)), asked(number).options.length])).toEqual([
    ['重', 6],
    ['贵', 6],
  ]);
  expect(asked(66).stem).toContain('（出差）');
  // The right answer is a row of clause letters. Each letter picks a line of the stem, whose first
  // two characters, letter and space, are cut off, and the lines must come out in their written
  // order.
  const order = asked(56);
  const shown = order.stem.split('\n').map((line) => line.slice(2));
  expect([...rightText(order)].map((key) => shown['ABC'.indexOf(key)])).toEqual([
    '我想去爬山',
    '可是下雨了',
    '只好在家看书',
  ]);
  // Ten copies of one sentence are cut and scrambled under different names, and none may show its
  // parts already in the right order.
  const toSort = Array.from({ length: 10 }, (_, i) => asked(86 + i).stem.replace(/\s/g, ''));
  expect(toSort).not.toContain('这本书对我很重要');
  const verdict = (number: number, answer: RawAnswer) => {
    const { correct, pending } = grade(asked(number), answer);
    return pending ? 'pending' : correct;
  };
  // A full stop at the end does no harm, but parts in a wrong order do. A sentence about a picture
  // stays pending, since no machine marks it.
  expect([
    verdict(1, 'A'),
    verdict(86, '这本书对我很重要。'),
    verdict(86, '对我这本书很重要'),
    verdict(96, '我累。'),
  ]).toEqual([true, true, false, 'pending']);
});
