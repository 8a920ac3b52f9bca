/*
 * Checks a written HSK 4 text and reports each fault with its line through `tell`. The rules stand
 * in the order of the blocks, each with a number of questions and a function that lists faults,
 * where false means that a check found nothing. checkText runs them first and then looks at what a
 * single question cannot show: the words of a bank, the places of gaps and how many questions
 * share a text. `gap` and `wordIn` also serve the building of questions, so a gap is found there
 * just as it is here.
 */
import { beyond } from '@/syllabus/base/cut';
import {
  answerFaults,
  byText,
  checkBlocks,
  type Faults,
  lengthFault,
  type Rules,
  type Tell,
} from '../../at-build/text-rules';
import type { Block, Written } from '../../at-build/written';
import { pictures } from '../../pictures';

/**
 * Takes the shortest stretch between full-width brackets, and at least one character. Without the
 * g flag, replace changes only the first gap, and test keeps no position between calls.
 */
export const gap = /（(.+?)）/;
export const wordIn = (text: string) => text.match(gap)?.[1] ?? '';

/**
 * Names each late word once, however often it occurs, and gives false when there is none.
 */
const lateIn = (...texts: string[]): string | false => {
  const late = texts.flatMap((text) => beyond(text, 4)).map((piece) => piece.text);
  return late.length > 0 && `${[...new Set(late)].join(', ')} is beyond HSK 4`;
};

/**
 * The common base of `heard` and `passage`, which add their own demands on how the question ends
 * and how long the text is.
 */
const asked = ({ text, fields: [ask = '', ...answers] }: Written): Faults => [
  lateIn(text, ask, ...answers),
  lengthFault('the question', ask, 6, 15),
  ...answerFaults(answers),
];
const heard = (question: Written): Faults => [
  ...asked(question),
  !/？$/.test(question.fields[0]!) && 'needs a question that ends with ？',
];
const passage = (question: Written): Faults => [
  ...asked(question),
  !/[？：]$/.test(question.fields[0]!) && 'needs a question that ends with ？ or ：',
  lengthFault('the passage', question.text, 40, 90),
];
const withGap = ({ text }: Written): Faults => [lateIn(text), !gap.test(text) && 'needs a word in （ ）'];

/**
 * The position in this list is the block it applies to, so entries cannot be moved without moving
 * the blocks of the texts. In the sentence pattern, three or four parts each followed by “ / ” and
 * then a last one make four or five.
 */
const rules: Rules = [
  [
    10,
    ({ text, fields: [claim = '', verdict = ''] }) => [
      lateIn(text, claim),
      !/^[对错]$/.test(verdict) && 'ends with 对 or 错',
    ],
  ],
  [15, heard],
  [10, heard],
  [10, heard],
  [5, withGap],
  [5, withGap],
  [10, ({ text }) => [lateIn(text), text.split(' / ').length !== 3 && 'needs three parts']],
  [20, passage],
  [10, ({ text }) => [lateIn(text), !/^([^/]+ \/ ){3,4}[^/]+$/.test(text) && 'needs four or five parts']],
  [
    5,
    ({ text, fields: [sentence = '', picture = ''] }) => [
      lateIn(text, sentence),
      sentence.split('，').length > 2 && 'has more than one comma',
      !(picture in pictures) && `there is no picture “${picture}”`,
    ],
  ],
];

/** Where the gap stands in some of the five sentences, and in some of the five dialogues. */
const places: [block: number, place: number, pattern: RegExp, told: string][] = [
  [4, 1, /"[^"]*（[^"]*"/, 'the gap stands inside straight quotation marks'],
  [4, 3, /^（/, 'the gap stands at the start'],
  [5, 1, /B：（/, 'the gap stands at the start of what B says'],
  [5, 3, /^A：[^B]*（/, 'the gap stands in what A says'],
  [5, 4, /^A：[^B]*（/, 'the gap stands in what A says'],
];
/** Both are the same in all texts. */
const spare = ['允许', '流利'];

export function checkText(blocks: Block[], tell: Tell): void {
  checkBlocks(blocks, rules, tell);
  for (const [i, first] of spare.entries()) {
    const { line, questions, more } = blocks[4 + i] ?? { line: 1, questions: [], more: [] };
    const words = [...questions.map(({ text }) => wordIn(text)), ...more];
    if (more.length !== 2 || more[0] !== first)
      tell(line, `the block ends with “+ ${first} | ”, then one word more`);
    // Answers are later found by the place of their word in the bank, so a repeated word would
    // leave two options that read alike.
    if (new Set(words).size < words.length) tell(line, 'a word stands twice in the bank');
  }
  for (const [block, place, pattern, told] of places) {
    const question = blocks[block]?.questions[place];
    if (question && !pattern.test(question.text)) tell(question.line, `here ${told}`);
  }
  // Writes the sizes of the groups that byText makes as one string, to compare a whole block at
  // once: five talks with two questions each give 2,2,2,2,2.
  const groups = (block: number) =>
    blocks[block]
      ? byText(blocks[block])
          .map((group) => group.length)
          .join()
      : '';
  if (groups(3) !== '2,2,2,2,2') tell(blocks[3]?.line ?? 1, 'each of the five talks has two questions');
  // Fourteen passages with one question and three with two make 14 + 6 = 20 questions.
  if (groups(7) !== `${'1,'.repeat(14)}2,2,2`)
    tell(blocks[7]?.line ?? 1, 'each passage has one question, and the last three have two');
}
