import { expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { readWritten } from '@/questions/at-build/written';
import { buildPlain } from './at-build/build-plain';
import { readSamples } from './at-build/papers';
import { repeatsInSamples } from './at-build/repeats';
import type { SampleExam } from './exam';
import { keepToOpenLevels } from './gate';
import { addToHistory, figuresOf, type Hsk3HistoryRecord, readHistory } from './history';
import { levelFromAddress } from './levels';
import { type Asked, pictureOf, questionsOf, type SampleQuestion, stemOf, wayToAnswer } from './paper';
import { grade } from './scoring';
import { linesOf } from './speech';

/**
 * The spread comes last, so a case can replace the defaults as well as add to them.
 */
const question = (more: Partial<Asked> = {}): Asked => ({
  sectionName: '听力',
  partName: '第一部分',
  ...more,
});

// Comparing the joined lists with an empty one, not just their length, makes a failure print the
// problems and repeats themselves.
test('the sample paper can be put before a learner', async () => {
  const { problems } = await readSamples();
  expect([...problems, ...(await repeatsInSamples())]).toEqual([]);
});

test('plain text becomes questions of every kind', () => {
  // Braces mark the words that the explanation quotes: `{去北京}` loses its braces in the dialogue
  // and returns as “去北京” in the English explanation. The right option 北京 is written first here.
  const text = `
# heard
女：你去哪儿？ 男：{去北京}。 | 男的去哪儿？ | 北京 | 上海 | 学校 | 医院
# read
{小林每天走路}。 | 小林坐车。 | 错
# in order
我想去爬山 / 可是下雨了 / 只好在家看书
# put into Chinese
Il pleut. | It’s raining. | 下雨了。`;
  // The parts of this plan follow the order of the `#` blocks above, and each count of 1 fits the
  // single entry of its block. The destructuring below relies on that order.
  const { sections } = buildPlain(
    readWritten(text),
    { title: '', duration: 1, totalScore: 1 },
    {
      listening: { minutes: 1, parts: [{ kind: 'asked', count: 1 }] },
      reading: {
        minutes: 1,
        parts: [
          { kind: 'judged', count: 1 },
          { kind: 'clauses', count: 1 },
        ],
      },
      translation: { minutes: 1, parts: [{ kind: 'intoChinese', count: 1 }] },
    },
  );
  const [heard, judged, order, free] = sections.flatMap(questionsOf);
  // An option reads like `A. 北京`. The answer's letters find it, and `slice(3)` cuts the letter,
  // the point and the space.
  const rightOf = ({ options = [], answer }: SampleQuestion) =>
    options.find((option) => option.startsWith(`${answer}`))?.slice(3);
  expect([heard!.dialogue, rightOf(heard!), heard!.by?.en?.explanation]).toEqual([
    '女：你去哪儿？\n男：去北京。',
    '北京',
    'One hears: “去北京”.',
  ]);
  expect([judged!.passage, judged!.question, judged!.answer]).toEqual([
    '小林每天走路。',
    '小林坐车。',
    false,
  ]);
  // Each clause shows on its own line behind a label of two characters, which `slice(2)` removes.
  // The right option is a run of letters: if it were BCA, the lookup would take the clauses at 1,
  // 2 and 0. So the test holds in whatever order the clauses are shown.
  const shown = order!.question!.split('\n').map((line) => line.slice(2));
  expect([...rightOf(order!)!].map((key) => shown['ABC'.indexOf(key)])).toEqual([
    '我想去爬山',
    '可是下雨了',
    '只好在家看书',
  ]);
  expect([wayToAnswer(free!), free!.by?.fr?.question, free!.model]).toEqual([
    'write',
    'Traduisez en chinois\u00a0:\nIl pleut.',
    '下雨了。',
  ]);
});

test('an address names a level in many ways', () => {
  // Case matters for the top band: `HSK7-9` gives the number 7, `hsk7-9` the text '7-9'. `hsk10`
  // gives 1, and the last four entries, from '3' to null, name no level.
  const levels = ['beginner', 'hsk1', 'HS3', 'hsk10', 'HSK7-9', 'hsk7-9', '7-9', '3', 'level3', '', null];
  expect(levels.map(levelFromAddress)).toEqual([1, 1, 3, 1, 7, '7-9', '7-9', ...Array(4).fill(undefined)]);
});

test('only the open level can be chosen, however often the gate is set', () => {
  const selectLevel = vi.fn();
  // The spy becomes the inner `selectLevel`. It must see two calls, both with the number 1: levels
  // 3 and '7-9' are stopped, the text '1' arrives as a number, and the second gate doubles
  // nothing.
  const exam = { selectLevel } as unknown as SampleExam;
  keepToOpenLevels(exam);
  keepToOpenLevels(exam);
  for (const level of [3, '7-9', '1', 1]) exam.selectLevel(level);
  expect(selectLevel.mock.calls).toEqual([[1], [1]]);
});

test('what shows of a question follows from what it has', () => {
  const spoken = { question: '他在喝茶。' };
  // With nothing beside it, the question text of a listening question is what gets spoken, so no
  // stem shows. A passage or a dialogue takes over that part, and the question may then be read.
  expect(
    [
      question(spoken),
      question({ ...spoken, passage: '今天很热。' }),
      question({ ...spoken, dialogue: '男：你好！' }),
      { ...question({ sentence: '他在喝茶。' }), sectionName: '阅读' },
    ].map((one) => stemOf(one)),
  ).toEqual([undefined, '他在喝茶。', '他在喝茶。', '他在喝茶。']);
  // The type `summary` and a boolean answer both outweigh the options. Having neither options nor
  // an answer still means judging, while an empty list with a letter as its key leaves no way to
  // answer.
  expect(
    [
      { type: 'summary', options: ['A. 茶'] },
      { options: ['A. 茶'], answer: false },
      {},
      { options: ['A. 茶'], answer: 'A' },
      { options: [], answer: 'A' },
    ].map(wayToAnswer),
  ).toEqual(['write', 'judge', 'judge', 'choose', 'none']);
  // A slash or a file ending makes a picture, also in capitals and with a query behind it; plain
  // words and blanks do not.
  expect(['图片 2', 'apple', ' ', 'pics/a', 'a.PNG?v=2'].map((image) => pictureOf({ image }))).toEqual([
    undefined,
    undefined,
    undefined,
    'pics/a',
    'a.PNG?v=2',
  ]);
});

test('two voices read a dialogue, one reads everything else', () => {
  // The last five characters of each name double as its language. The zh-HK voice stands first, so
  // it would turn up in the results if the first voice were simply taken.
  const voices = ['Hong Kong male zh-HK', 'Ting female zh-CN', 'Kang male zh-CN'].map((name) => ({
    name,
    lang: name.slice(-5),
  }));
  const read = (of: Partial<Asked>, two = true, having = voices) =>
    linesOf(question(of), having, two).map(({ text, pitch, voice }) => [
      text,
      pitch,
      voice?.name.split(' ')[0],
    ]);
  // This mixes both kinds of colon, an empty line and a line without a speaker. The empty line is
  // dropped, and 再见！ stays with the voice of the speaker before it.
  const dialogue = '男:你好！\n\n女：你好！\n再见！';
  expect(read({ dialogue })).toEqual([
    ['你好！', 0.8, 'Kang'],
    ['你好！', 1.2, 'Ting'],
    ['再见！', 1.2, 'Ting'],
  ]);
  expect(read({ dialogue }, true, voices.slice(1, 2)).map(([, , name]) => name)).toEqual([
    'Ting',
    'Ting',
    'Ting',
  ]);
  // With one voice the dialogue is read in one piece at pitch 1: the speakers' labels stay, and
  // each line break becomes a comma.
  expect(read({ dialogue }, false)).toEqual([['男:你好！，，女：你好！，再见！', 1, 'Ting']]);
  expect(read({ passage: 'A.茶\nB.水', question: '？' }, true, [])).toEqual([['茶，水', 1, undefined]]);
  expect(read({ passage: ' ' })).toEqual([]);
});

test('a score counts all questions, its accuracy those that were answered', () => {
  const of = (answers: (string | undefined)[], keys: Asked['answer'][], total = 100) => {
    const questions = keys.map((answer) => question({ answer }));
    const { score, accuracy, correct, wrong, unanswered, duration } = grade(
      questions,
      Object.fromEntries(answers.map((answer, i) => [i, answer!])),
      total,
      29_000,
    );
    return [score, accuracy, correct, wrong, unanswered, duration];
  };
  expect(of(['B', 'true', 'false'], ['B', true, 'false', 'A'])).toEqual([75, 100, 3, 0, 1, 0]);
  // One of four on a scale of 10 is 2.5, which rounds to 3. The 29 seconds passed to `grade` round
  // to 0 minutes.
  expect(of(['A'], ['A', 'A', 'A', 'A'], 10)).toEqual([3, 100, 1, 0, 3, 0]);
  // Two of four questions are right, which gives 50, but two of the three answered, which gives
  // 67. '好。' differs from its key '好' and is wrong; the empty text counts as unanswered.
  expect(of(['A', 'A', '好。', ''], ['A', 'A', '好', undefined])).toEqual([50, 67, 2, 1, 1, 0]);
  expect(of([], ['A', undefined])).toEqual([0, 0, 0, 0, 2, 0]);
  // Nobody judges what is written freely.
  const written = [question({ type: 'summary', model: '好。' }), question({ answer: 'A' })];
  expect(grade(written, { 0: '很好', 1: 'A' }, 100, 0)).toMatchObject({
    score: 100,
    wrong: 0,
    unanswered: 0,
  });
});

test('the history keeps the fifty latest results, and never writes over what it can’t read', () => {
  const record = (id: number) => ({ id, score: id, accuracy: id }) as Hsk3HistoryRecord;
  const store = fakeStore();
  for (let id = 1; id <= 51; id++) addToHistory(store, record(id));
  const kept = readHistory(store);
  expect([kept.length, kept[0]!.id, kept.at(-1)!.id]).toEqual([50, 51, 2]);
  // The ids 2 to 51 remain, and their mean of 26.5 rounds to 27.
  expect(figuresOf(kept)).toEqual({ count: 50, average: 27, best: 51, accuracy: 27 });
  expect(figuresOf([])).toEqual({ count: 0, average: 0, best: 0, accuracy: 0 });

  vi.spyOn(console, 'error').mockImplementation(() => {});
  const odd = fakeStore({ hsk3_exam_history: { not: 'a list' } });
  // The list is evaluated in order, so the last entry shows the stored value after the refused
  // write.
  expect([addToHistory(odd, record(1)), readHistory(odd), odd.read('hsk3_exam_history')]).toEqual([
    false,
    [],
    { not: 'a list' },
  ]);
});
