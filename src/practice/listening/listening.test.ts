/*
 * Checks the path from raw sentences to a finished run: building the bank, asking questions,
 * offering options, judging answers and going round the speeds. The tests share one small bank and
 * change nothing in it, so their order does not matter. Questions come shuffled, hence the tests
 * count, sort or search them instead of relying on their places.
 */
import { expect, test } from 'vitest';
import { bankOf, type ListeningFile } from './bank';
import { generateOptions, generateQuestions, type Mode } from './questions';
import { accuracyOf, answered, currentOf, isOver, lengthOf, newRun, nextSpeed, wentOn } from './rules';

/**
 * The three sentences differ in what they lack: the first has both meanings, the second no French,
 * the third no meaning at all.
 */
const file: ListeningFile = {
  level: 'hsk1',
  sentences: [
    { zh: '我喝茶。', pinyin: 'Wǒ hē chá.', en: 'I drink tea.', fr: 'Je bois du thé.' },
    { zh: '他叫Tom！', en: 'His name is Tom!' },
    { zh: '你好吗？' },
  ],
};
const grammar = {
  hsk1: [{ name: '是', exs: [['他是老师。', '']] as [string, string][] }],
  hsk4: [
    {
      name: '简直',
      exs: [
        ['太美了', ''],
        ['好的', ''],
        ['太美了', ''],
      ] as [string, string][],
    },
    {
      name: '',
      s: '难道',
      exs: [
        ['太美了', ''],
        ['难道不是吗', ''],
      ] as [string, string][],
    },
  ],
  hsk7: [{ name: '别名', exs: [['这是别名', '']] as [string, string][] }],
};
const bank = bankOf([undefined, file], grammar);

// The file wins at hsk1, so 是 adds nothing there. At hsk4 the repeated 太美了 counts once, under the
// first grammar that has it.
test('fills levels without a file from their grammar', () => {
  expect(bank.official).toEqual({ hsk1: 3 });
  expect(bank.byLevel['hsk4']!.map(({ zh, grammar }) => [zh, grammar])).toEqual([
    ['太美了', '简直'],
    ['难道不是吗', '难道'],
  ]);
  expect(Object.keys(bank.byLevel)).toEqual(['hsk1', 'hsk4']);
  expect(bank.totalSentences).toBe(5);
});

// One hsk1 sentence has no meaning, so zh2en asks 2 and mixed 2 + 3 = 5. Over all levels the two
// hsk4 sentences add 4, with their grammar name as meaning.
test.each<[Mode, string, number]>([
  ['zh2en', 'hsk1', 2],
  ['zh2zh', 'hsk1', 3],
  ['dictation', 'hsk1', 3],
  ['mixed', 'hsk1', 5],
  ['mixed', 'all', 9],
  ['zh2zh', 'hsk2', 0],
])('asks in mode %s at level %s %i questions', (mode, level, count) => {
  expect(generateQuestions(bank, { mode, level, locale: 'en' })).toHaveLength(count);
});

test('offers the answer once among others, in the language of the reader', () => {
  const choice = { mode: 'zh2en', level: 'hsk1', locale: 'fr' } as const;
  const question = generateQuestions(bank, choice).find(({ zh }) => zh === '我喝茶。')!;
  expect(question.answer).toBe('Je bois du thé.');
  expect(generateOptions(bank, choice, question).sort()).toEqual(['His name is Tom!', 'Je bois du thé.']);
});

test('judges each question once and ends after the fifteenth', () => {
  const dictation = generateQuestions(bank, { mode: 'dictation', level: 'hsk1', locale: 'en' }, ({ zh }) =>
    zh.includes('Tom'),
  );
  let run = newRun(Array.from({ length: 40 }, () => dictation[0]!));
  // Spaces, case and the closing mark do not count in a dictation. The second answer is ignored,
  // as the question already has one.
  run = answered(answered(run, ' 他叫 tom'), '别的');
  expect(run).toMatchObject({ right: true, score: 10, count: 1, given: ' 他叫 tom' });
  expect(currentOf(run)).toBe(dictation[0]);
  run = answered(wentOn(answered(wentOn(run), '她叫Tom')), '他叫Tom。');
  // Right, wrong, right: 2 of 3 is 66.7, rounded to 67.
  expect(accuracyOf(run)).toBe('67%');
  while (!isOver(run)) run = answered(wentOn(run), '他叫Tom');
  expect([run.count, lengthOf(run), lengthOf(newRun(dictation))]).toEqual([15, 15, 1]);
});

test('goes round the speeds', () => {
  // 3 is not in the list, so its index is -1 and the next one is 0, the slowest speed.
  expect([0.8, 1, 1.2, 3].map(nextSpeed)).toEqual([1, 1.2, 0.8, 0.8]);
});
