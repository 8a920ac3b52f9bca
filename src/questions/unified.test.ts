import { expect, test } from 'vitest';
import { graders } from './grading';
import type { ExamQuestionRecord, RawAnswer } from './record';
import { serverKey } from './server-key';
import { unify } from './unified';

type Layers = { type: string; options?: unknown[]; mode: string; schema?: object; texts?: string[] };

const question = ({ type, options, mode, schema, texts = [] }: Layers) =>
  ({
    id: 'hsk2_x_r_1',
    title: { en: 'Q1' },
    template: { name: 'x' },
    content: { type: 'text', items: texts.map((text) => ({ kind: 'text', text })) },
    interaction: { type, options },
    scoring: { mode, correct_answer_schema: schema, explanation: { fr: 'parce que' } },
    behavior: {},
  }) as unknown as ExamQuestionRecord;

const letters = ['A', 'B', 'C'].map((key) => ({ key, value: key, label: `${key}. ${key}${key}` }));
const sides = { type: 'match', mode: 'ordered_match', schema: { values: { L1: 'R2', L2: 'R1' } } };

/** Every form that papers use, with the answer that the controls collect. */
const forms: [name: string, layers: Layers, right: RawAnswer, wrong: RawAnswer, sent?: RawAnswer][] = [
  [
    'true or false by value',
    {
      type: 'true_false',
      mode: 'true_false',
      schema: { value: false },
      options: [
        { key: 'T', value: true, label: '对' },
        { key: 'F', value: false, label: '错' },
      ],
    },
    'B',
    'A',
    'F',
  ],
  [
    'true or false scored as one choice',
    {
      type: 'true_false',
      mode: 'single_choice',
      schema: { key: 'true', value: '正确' },
      options: [
        { key: 'true', label: '正确' },
        { key: 'false', label: '错误' },
      ],
    },
    'A',
    'B',
  ],
  [
    'one option by value',
    { type: 'select_one', mode: 'single_choice', schema: { value: 'C' }, options: letters },
    'C',
    'A',
  ],
  [
    'an order of sentences, chosen as one option',
    {
      type: 'ordering',
      mode: 'single_choice',
      schema: { key: 'B', value: 'CAB' },
      options: [
        { key: 'A', label: 'BCA' },
        { key: 'B', label: 'CAB' },
      ],
    },
    'B',
    'A',
  ],
  [
    'pairs',
    {
      ...sides,
      texts: ['R1: x\nR2: y'],
      options: [
        { key: 'L1', label: 'L1: a' },
        { key: 'L2', label: 'L2: b' },
      ],
    },
    { L1: 'R2', L2: 'R1' },
    { L1: 'R1', L2: 'R2' },
  ],
  [
    'a written sentence',
    { type: 'writing', mode: 'keywords', schema: { value: { keywords: ['我是学生'], minHitRate: 0.5 } } },
    '我 是学生。',
    '学生是我',
  ],
];

test.each(forms)(
  '%s is judged alike on the page and on the server',
  (_, layers, right, wrong, sent = right) => {
    const record = question(layers);
    const { responseMode, correct, analysis, level } = unify(record, 'hsk', '', 'en');
    expect([analysis, level]).toEqual(['parce que', 'hsk2']);
    expect(graders[responseMode].grade(right, correct)).toBe(true);
    expect(graders[responseMode].grade(wrong, correct)).toBe(false);
    const { accepted, keywords, minHits, snapshots } = serverKey(record);
    if (keywords) expect([keywords, minHits]).toEqual([['我是学生'], 1]);
    else {
      expect(accepted).toContainEqual(sent);
      expect(accepted).not.toContainEqual(wrong);
      expect(snapshots.fr.correct).toEqual(sent);
    }
  },
);

test.each([
  [['A. 喝 (hē)', 'B. 写 (xiě)'], '喝 (hē)'],
  [['A ABC', 'B ACB'], 'ABC'],
  // A word may carry the letter that it has in a larger list.
  [['A 竟然', 'B 乘坐', 'C 抱歉', 'E 坚持'], '竟然'],
  [['A cat', 'A dog'], 'A cat'],
  [['ABC', 'BAC'], 'ABC'],
  [['A', 'B'], 'A'],
])('of the options %j, the first reads "%s"', (labels, first) => {
  const options = labels.map((label, place) => ({ key: 'ABCD'[place], label }));
  const { options: shown } = unify(
    question({ type: 'ordering', mode: 'single_choice', options }),
    '',
    '',
    'en',
  );
  expect(shown[0]).toMatchObject({ key: 'A', content: first });
});

test('without a key nothing is right, on the page or on the server', () => {
  const record = question({ type: 'select_one', mode: 'single_choice', options: letters });
  expect(unify(record, 'hsk', '', 'en').correct).toBeUndefined();
  expect(serverKey(record).accepted).toEqual([]);
});

test('what one chooses stands in the controls, and only there', () => {
  const pictures = question({
    type: 'select_one',
    mode: 'single_choice',
    schema: { value: 'A' },
    options: [{ key: 'A', label: { en: 'A' } }],
  });
  pictures.content.items = [
    { kind: 'image', src: 'cup.jpg', label: 'A: 杯子' },
    { kind: 'audio', src: '', label: '杯子' },
  ];
  const unified = unify(pictures, 'hsk', '', 'en');
  expect(unified.options).toEqual([{ key: 'A', content: 'A', image: 'cup.jpg' }]);
  expect(unified.materials.map((item) => item.kind)).toEqual(['audio']);

  const pairs = unify(
    question({
      ...sides,
      texts: ['读一读', 'L1: a', 'R1: x  y\nR2: z'],
      options: [{ key: 'L1', label: 'L1: a' }],
    }),
    'hsk',
    '',
    'en',
  );
  expect(pairs.materials).toEqual([{ kind: 'text', text: '读一读' }]);
  expect(pairs.options).toEqual([{ key: 'L1', content: 'a' }]);
  expect(pairs.partners).toEqual([
    { key: 'R1', content: 'x  y' },
    { key: 'R2', content: 'z' },
  ]);
});
