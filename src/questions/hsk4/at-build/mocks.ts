/** The nineteen mocks of HSK 4, and how each of them words its questions. */
import { mixed } from '../../at-build/mixed';
import { letter } from '../../in-words';
import { type Kind, orders, type Question } from './questions';

type Text = (question: Question, n: number) => string | undefined;
type Texts = Record<Kind, Text>;
type Recording = (n: number) => string;

export type Mock = {
  /** What one reads of each kind, or nothing. */
  texts: Texts;
  /** Whether answers begin with their letter. */
  lettered: boolean;
  /** How many questions of a kind it has, where it lacks some. */
  only: Partial<Record<Kind, number>>;
  /** The orders to choose from, as they are shown. */
  orders(right: string, n: number): string[];
  /** Of the words in a bank, a question shows four. */
  fourWords: boolean;
  /** Which of the two words that fit no gap stands in the bank. */
  spare: number;
  /** Recordings from a question on, and questions without one. */
  recordings: Record<number, Recording>;
  silent: number[];
  folder: string;
  /** Of a model sentence in two parts, one is enough unless it has to be whole. */
  wholeSentences: boolean;
};

const none: Text = () => undefined;
const clauses = ({ options }: Question, between: string) =>
  options.map((clause, i) => `${letter(i)} ${clause}`).join(between);
const withGap = (text: string, betweenSpeakers: string) =>
  text.replace('（）', '（ ）').replace(' B：', `${betweenSpeakers}B：`);

const plain: Texts = {
  judged: ({ ask }) => `★ ${ask}`,
  heard: ({ ask }) => ask,
  gap: ({ text }) => withGap(text, ''),
  order: (question) => `请将下列句子按正确顺序排列：\n${clauses(question, '\n')}`,
  read: ({ text, ask }) => text + ask,
  sentence: ({ options }) => options.join(' '),
  picture: ({ ask }) => `看图，用"${ask}"造句。`,
};
const newer: Texts = {
  ...plain,
  gap: ({ text }) => withGap(text, '\n'),
  order: (question) => `请将下列句子正确排序：${clauses(question, ' ')}`,
  sentence: ({ options }) => `请将下列词语组成正确的句子：${options.join(' ')}`,
  picture: ({ ask }) => `看图，用“${ask}”造句。`,
};

/** Begins each text with the number of its question. */
const numbered = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([kind, text]): [string, Text] => [
      kind,
      (question, n) => {
        const words = text(question, n);
        return words && `${n}. ${words}`;
      },
    ]),
  ) as Texts;

const track =
  (name: string, added: number, ending = '.wav'): Recording =>
  (n) =>
    `${name}${String(n + added).padStart(2, '0')}${ending}`;
/** Each part of the listening section begins with a recording that belongs to no question. */
const tracks = (name: string, first = 0, ending = '.wav') => ({
  1: track(name, first, ending),
  11: track(name, first + 1, ending),
  26: track(name, first + 2, ending),
});

const early: Mock = {
  texts: numbered(plain),
  lettered: true,
  only: {},
  orders: () => orders,
  fourWords: false,
  spare: 0,
  recordings: {},
  silent: [],
  folder: '2025/07',
  wholeSentences: false,
};

/** Answers without their letters, and four orders to choose from: the first is always ABC. */
const bare: Mock = {
  ...early,
  lettered: false,
  folder: '2025/08',
  texts: numbered({
    ...newer,
    heard: ({ ask }) => `问题：${ask}`,
    gap: ({ text }) => withGap(text, ' ').replace(/^A：/, '对话：A：'),
    order: (question) => `排列句子顺序：${clauses(question, ' ')}`,
  }),
  orders(right, n) {
    const [first = '', ...others] = orders;
    const wrong = mixed(
      others.filter((order) => order !== right),
      `${n}`,
    );
    return [first, ...mixed(right === first ? wrong.slice(0, 3) : [right, ...wrong.slice(0, 2)], `${n}`)];
  },
};

const late: Mock = {
  ...early,
  texts: numbered(newer),
  orders: () => orders.map((order, i) => `${letter(i)} ${order}`),
};
const withoutStar: Mock = { ...late, texts: numbered({ ...newer, judged: ({ ask }) => ask }) };

const writing = ({ sentence, picture }: Texts) => ({ sentence, picture });

export const mocks: Mock[] = [
  {
    ...early,
    texts: {
      ...numbered(plain),
      judged: ({ ask }, n) => (n === 4 ? ask : undefined),
      heard: ({ ask }, n) =>
        n === 29
          ? '[Audio file missing in source data — please skip this question or use the answer key for reference.]'
          : n === 26 || (n > 35 && n % 2)
            ? ask
            : undefined,
    },
    // The last talks have one recording for two questions.
    recordings: {
      ...tracks('hsk4-1-', 1),
      38: track('hsk4-1-', 2),
      40: track('hsk4-1-', 1),
      42: track('hsk4-1-', 0),
      44: track('hsk4-1-', -1),
    },
    silent: [37, 39, 41, 43, 45],
  },
  {
    ...early,
    texts: { ...numbered(plain), judged: none, heard: none },
    recordings: { 1: track('hsk41000-', 1), 11: track('hsk41000-', 2) },
  },
  {
    ...early,
    texts: {
      ...numbered(plain),
      heard: ({ ask }, n) => `${n === 41 ? '41002-41题\n\n' : ''}${n}. ${ask}`,
    },
    recordings: {
      1: track('hsk41002-', 3),
      38: track('41002-', 0, '题.mp3'),
      42: track('h4100-', 0, '.mp3'),
      43: track('41002-', 0, '.mp3'),
    },
    silent: [41],
  },
  {
    ...early,
    texts: {
      ...plain,
      heard: ({ ask }) => `★ ${ask}`,
      order: (question) => `排序：${clauses(question, ' ')}`,
      read: ({ text, ask }, n) => `${text}${n < 79 ? '★ ' : ''}${ask}`,
      ...writing(numbered(plain)),
    },
    only: { heard: 34 },
    recordings: {
      1: track('hsk41002-', 0, '-1.wav'),
      11: track('hsk41002-', 1, '-1.wav'),
      26: track('hsk41002-', 2, '-1.wav'),
      35: track('hsk41002-', 3, '-1.wav'),
    },
  },
  {
    ...early,
    texts: numbered({
      ...plain,
      gap: ({ text, options }, n) => {
        const [first, second] = withGap(text, '').split(/(?=B：)/);
        const bank = options.map((word, i) => `${letter(i)} ${word}`).join(' ');
        // Of the last two dialogues, one reads what A says.
        return `选词填空：${bank}。${first}${n < 54 && second ? second : ''}`;
      },
      order: (question) => clauses(question, ' '),
      read: ({ text, ask }, n) => (n === 66 ? `${ask}（文章：${text}）` : text + ask),
    }),
    recordings: tracks('hsk41005-'),
  },
  {
    ...early,
    texts: numbered({ ...plain, gap: ({ text }) => text }),
    recordings: { ...tracks('hsk41006-'), 1: () => 'hsk41006-1.mp3', 2: track('hsk41006-', 0) },
  },
  {
    ...early,
    texts: {
      ...plain,
      gap: ({ text }) => withGap(text, '\n'),
      order: (question) => `请按正确顺序排列：\n${clauses(question, '\n')}`,
      read: ({ text, ask }, n) => `${text}${n < 46 ? '\n\n★ ' : ''}${ask}`,
      ...writing(numbered(plain)),
    },
    only: { judged: 5, heard: 16 },
    spare: 1,
    recordings: { 1: track('hsk41007-', 26) },
  },
  {
    ...bare,
    texts: {
      ...bare.texts,
      heard: ({ ask }, n) => `${n}. ${n > 35 ? '问题：' : ''}${ask}`,
    },
    recordings: tracks('hsk41008-'),
    folder: '2025/07',
  },
  { ...bare, recordings: tracks('hsk41009-') },
  {
    ...bare,
    texts: { ...bare.texts, picture: (_, n) => `${n}. 看图造句` },
    recordings: tracks('hsk41010-'),
    wholeSentences: true,
  },
  { ...bare, recordings: tracks('h41111-') },
  {
    ...late,
    texts: {
      ...newer,
      gap: ({ text }) => withGap(text, ''),
      order: (question) => clauses(question, ' '),
      read: ({ text, ask }) => `${text}★ ${ask}`,
    },
    orders(right, n) {
      const [first = '', ...middle] = orders;
      const last = middle.pop()!;
      const shown = mixed(middle, `${n}`).sort((a, b) => Number(b === right) - Number(a === right));
      return [first, ...shown.slice(0, 2).sort(), last].map((order, i) => `${letter(i)}. ${order}`);
    },
    fourWords: true,
    recordings: { 1: track('h41112-', 4, '.mp3'), 33: track('h41112-', 5, '.mp3') },
    folder: '2025/08',
  },
  late,
  late,
  withoutStar,
  late,
  late,
  withoutStar,
  late,
];
