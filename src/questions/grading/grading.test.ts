/*
 * Checks the graders twice: against a table of keys with right and wrong answers, then against
 * keys that hold nothing. The empty answers are appended to the wrong ones of each row, so a row
 * lists only what is wrong for its own type. What `accepted` lists must also pass `grade`, which
 * keeps the two from drifting apart.
 */
import { describe, expect, test } from 'vitest';
import type { RawAnswer } from '../record';
import { graders } from '.';

const empty: RawAnswer[] = [undefined, null, '', [], {}];

/** Per type: a key, answers that are right, answers that are wrong. */
const cases: [keyof typeof graders, key: unknown, right: RawAnswer[], wrong: RawAnswer[]][] = [
  ['select_one', 'B', ['B'], ['A', 'b', ['B']]],
  ['true_false', 'A', ['A', 'T', true, 'true'], ['B', 'F', false, 'false', 'C']],
  ['true_false', false, ['B', 'F', false, 'false'], ['A', 'T', true, 'true', 0]],
  [
    'select_multi',
    ['A', 'C'],
    [
      ['A', 'C'],
      ['C', 'A'],
    ],
    [['A'], ['A', 'B', 'C'], ['A', 'A'], 'A'],
  ],
  [
    'match',
    { L1: 'R2', L2: 'R1' },
    [{ L2: 'R1', L1: 'R2' }],
    [{ L1: 'R2' }, { L1: 'R1', L2: 'R2' }, ['R2', 'R1']],
  ],
  [
    'order',
    ['我', '是', '学生'],
    [['我', '是', '学生']],
    [['我是', '学生'], ['是', '我', '学生'], '我是学生'],
  ],
  ['type_text', '你好！', ['你好', ' 你 好。'], ['您好', '！']],
  ['type_text', ['l’été', 'an été'], ["L'ete", 'an ete'], ['été chaud']],
  ['type_text', { pinyin: 'nǚ’ér' }, ['nǚ ér', 'nv3er2', 'nü3 er2'], ['nüer', 'nu3er2', 'nü2er3', '女儿']],
  ['type_text', { keywords: ['我每天跑步', '身体很好'], minHitRate: 0.5 }, ['我每天 跑步，很快。'], ['跑步']],
  ['type_text', { keywords: ['他比我高'] }, ['他比我高。'], ['我比他高']],
];

describe.each(cases)('%s with %j', (type, key, right, wrong) => {
  test('tells right from wrong', () => {
    const { grade, accepted } = graders[type];
    for (const answer of right) expect(grade(answer, key), JSON.stringify(answer)).toBe(true);
    for (const answer of [...wrong, ...empty]) expect(grade(answer, key), JSON.stringify(answer)).toBe(false);
    for (const answer of accepted?.(key) ?? []) expect(grade(answer, key)).toBe(true);
  });
});

test('against a key that is missing, nothing is right', () => {
  for (const { grade } of Object.values(graders))
    for (const key of [undefined, null, '', [], [''], {}, { keywords: [] }, { pinyin: '' }])
      for (const answer of [...empty, 'A', [''], 'x']) expect(grade(answer, key)).toBe(false);
});
