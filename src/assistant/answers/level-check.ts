/*
 * Runs a short level test as a conversation: three open questions, then an estimated HSK level
 * with some of the learner's own words as proof. The state carries the answers and the Chinese
 * text of the questions put so far, and the number of answers alone decides what comes next. Each
 * accepted answer leads to another question through `ask`, until the third leads to `result`.
 */
import { levelOf } from './reading/level';
import { dontKnow, foreignDontKnow, skip } from './reading/short';
import { type Line, type Reply, subject } from './talk';

const first: Line = ['第一个：请介绍一下你自己。', 'Un : présente-toi.', 'One: introduce yourself.'];
const second: Line = [
  '第二个：你昨天做了什么？',
  'Deux : qu’as-tu fait hier ?',
  'Two: what did you do yesterday?',
];
/** The last question lets somebody who can do it say more. */
const third: Line[] = [
  [
    '第三个：你为什么学中文？',
    'Trois : pourquoi apprends-tu le chinois ?',
    'Three: why are you learning Chinese?',
  ],
  [
    '第三个：你觉得住在大城市好，还是住在小地方好？为什么？',
    'Trois : vaut-il mieux vivre dans une grande ville ou dans un petit endroit ? Pourquoi ?',
    'Three: is it better to live in a big city or in a small place? Why?',
  ],
];
const hints = ['我叫安娜，我是法国人，我家有四口人……', '昨天上午我……，下午我……', '因为我……，所以我……'];

type State = { answers: string[]; asked: string[] };

/**
 * The question has to be the last line, since only that line's Chinese is recorded in `asked`. The
 * hint goes by the number of answers: none yet gives the first.
 */
const ask = (state: State, ...lines: Line[]): Reply<State> => ({
  lines,
  hint: hints[state.answers.length],
  state: { ...state, asked: [...state.asked, lines.at(-1)![0]] },
});

function result({ answers, asked }: State): Reply<State> {
  const { level, words } = levelOf(answers, asked);
  // The four longest words serve as proof; with no words this is an empty string, which selects
  // the other line below.
  const proof = words
    .toSorted((a, b) => b.length - a.length)
    .slice(0, 4)
    .join('、');
  const lines: Line[] = [
    [
      `你现在的水平大概是HSK${level}。`,
      `Ton niveau est d’environ HSK ${level}.`,
      `Your level is about HSK ${level}.`,
    ],
    proof
      ? [`你用了这些词：${proof}。`, `Tu as employé ces mots : ${proof}.`, `You used these words: ${proof}.`]
      : [
          '写长一点儿，我能看得更清楚。',
          'Avec des réponses plus longues, je verrais mieux.',
          'With longer answers I could tell better.',
        ],
  ];
  return { lines, level, goOn: true };
}

/** Three open questions, judged by the level of the words that the answers use. */
export const levelCheck = subject<State>({
  asked: /测.{0,6}水平|做.{0,5}测试|水平.{0,4}(?:怎么样|是多少|测)|我(?:的中文)?(?:是)?(?:几级|什么水平)/,
  askedAbroad: /\b(?:my|chinese) level\b|\b(?:mon|de) niveau\b/,
  open: () =>
    ask(
      { answers: [], asked: [] },
      [
        '好！我有三个问题，你多写一点儿。',
        'D’accord ! Trois questions, écris-en un peu long.',
        'All right! Three questions, write a little more than usual.',
      ],
      first,
    ),
  hear({ heard: { text, zh } }, state) {
    const gaveUp = dontKnow.test(zh) || skip.test(zh) || foreignDontKnow.test(text);
    // The state goes back unchanged, so the same question stays open.
    if (!zh && !gaveUp)
      return {
        lines: [
          [
            '请用中文写，一两个词也可以。',
            'Écris en chinois, un ou deux mots suffisent.',
            'Write in Chinese, a word or two will do.',
          ],
        ],
        hint: hints[state.answers.length],
        state,
      };
    // Giving up counts as an empty answer: the test moves on, and the words of the refusal are not
    // judged.
    const now = { ...state, answers: [...state.answers, gaveUp ? '' : zh] };
    if (now.answers.length === 1) return ask(now, second);
    // The first two answers choose the last question: level 3 gets the one about cities, level 2
    // the simpler one.
    if (now.answers.length === 2) return ask(now, third[levelOf(now.answers).level > 2 ? 1 : 0]!);
    return result(now);
  },
});
