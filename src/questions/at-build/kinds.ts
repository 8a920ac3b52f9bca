/** The kinds of questions in plain texts that are written alike for several exams, and what holds for each. */
import { beyond } from '@/syllabus/base/cut';
import { pictures } from '../pictures';
import { repeatedWords } from './giveaways';
import { gapsIn, isClosed, unmarked, withGaps } from './marks';
import { answerFaults, byText, type Faults, lengthFault, type Tell } from './text-rules';
import type { Block, Written } from './written';

type Kind = {
  /** How many fields a line has, with the text before them. */
  fields: number;
  /** The fields that are Chinese, from the text on; all unless it says so. */
  chinese?: number[];
  /** The text has the words that prove the answer. */
  isProved?: boolean;
  faultsOf?(question: Written): Faults;
};

const answers = ({ fields }: Written) => answerFaults(fields.slice(-4));
const asks = ({ fields: [ask = '', right = '', ...wrong] }: Written) => {
  const told = repeatedWords(ask, right, wrong);
  return [
    !/[？：]$/.test(ask) && `the question “${ask}” ends with ？ or ：`,
    told.length > 0 && `the right answer alone repeats “${told.join(', ')}” of the question`,
  ];
};
const parts = (text: string, least: number, most: number) => {
  const count = text.split(' / ').length;
  return (count < least || count > most) && `needs ${least} to ${most} parts, parted by “ / ”`;
};

export const kinds = {
  /** A statement about the text, right or wrong: 对, 错. */
  judged: {
    fields: 3,
    isProved: true,
    faultsOf: ({ fields: [, verdict = ''] }) => [!/^[对错]$/.test(verdict) && 'ends with 对 or 错'],
  },
  /** A question about the text, and four answers. */
  asked: { fields: 6, isProved: true, faultsOf: (question) => [...asks(question), ...answers(question)] },
  /** Four statements, of which one agrees with the text. */
  agrees: { fields: 5, isProved: true, faultsOf: (question) => answers(question) },
  /** A text with gaps, and four words for each. */
  gaps: { fields: 1, isProved: true },
  /** Three sentences to put in their order. */
  clauses: { fields: 1, faultsOf: ({ text }) => [parts(text, 3, 3)] },
  /** The words of a sentence to put in their order. */
  words: { fields: 1, faultsOf: ({ text }) => [parts(text, 4, 7)] },
  /** A word to write a sentence with, or several for a text; then a model that has them all. */
  use: {
    fields: 2,
    faultsOf({ text, fields: [model = ''] }) {
      const missing = text.split(' / ').filter((word) => !model.includes(word));
      return [missing.length > 0 && `the model lacks ${missing.join(', ')}`];
    },
  },
  /** A task to write about, and a model. */
  essay: { fields: 2 },
  /** The name of a picture to write about, and a model. */
  picture: {
    fields: 2,
    chinese: [1],
    faultsOf: ({ text }) => [
      !(text in pictures) && `there is no picture “${text}” in src/questions/pictures.ts`,
    ],
  },
  /** A text to sum up, and a model. */
  summary: { fields: 2 },
  /** Chinese, then its translation into French and English. */
  fromChinese: { fields: 3, chinese: [0] },
  /** French and English, then the Chinese. */
  intoChinese: { fields: 3, chinese: [2] },
} satisfies Record<string, Kind>;

export type KindName = keyof typeof kinds;

/** What a block of a text holds. */
export type BlockPlan = {
  kind: KindName;
  /** Questions, or gaps. */
  count: number;
  /** Texts that share these questions; without it, each has its own. */
  texts?: number;
  /** Characters of each text. */
  length?: [least: number, most: number];
  /** Characters of a model. */
  model?: [least: number, most: number];
};

/** The questions of a block, those about one text together. */
export const groupsIn = (block: Block, { kind, texts }: BlockPlan): Written[][] =>
  texts && kind !== 'gaps' ? byText(block) : block.questions.map((question) => [question]);

function faultsOfGaps(text: string): Faults {
  return gapsIn(text).flatMap((words) => answerFaults(words));
}

/** What is wrong with the text of a group of questions. */
function faultsOfText(source: string, count: number, { kind, length }: BlockPlan): Faults {
  const { text, proofs } = unmarked(source);
  const of: Kind = kinds[kind];
  const missing = Array.from({ length: count }, (_, i) => i + 1).filter((n) => !proofs[n - 1]?.length);
  return [
    !isClosed(source) && 'has a brace without its other half',
    of.isProved &&
      missing.length > 0 &&
      `mark the words that prove ${count > 1 ? `answer ${missing.join(', ')}, like {${missing[0]}…}` : 'the answer, like {…}'}`,
    proofs.length > count &&
      `has a mark {${proofs.length}…}, but ${count} ${count > 1 ? 'questions' : 'question'}`,
    of.chinese === undefined && /\d/.test(text) && 'writes numbers in digits instead of Chinese characters',
    length &&
      lengthFault('the text', withGaps(text, ([right = '']) => right).replaceAll(' / ', ''), ...length),
  ];
}

/** `isFirst` of those about its text, which is checked with it. */
function faultsOfLine(
  question: Written,
  { kind, model }: BlockPlan,
  level: number,
  isFirst: boolean,
): Faults {
  const of: Kind = kinds[kind];
  const all = [unmarked(question.text).text, ...question.fields];
  const checked = (of.chinese ?? [...all.keys()]).filter((field) => field || isFirst);
  const late = checked.flatMap((field) => beyond(all[field] ?? '', level));
  return [
    all.length !== of.fields && `has ${all.length} fields instead of ${of.fields}, parted by “ | ”`,
    all.some((field) => !field) && 'has an empty field',
    model && lengthFault('the model', all.at(-1)!, ...model),
    late.length > 0 &&
      `${[...new Set(late.map(({ text }) => text))].join(', ')} is beyond HSK ${level === 7 ? '7-9' : level}; names may stand in src/syllabus/everyday.txt`,
    ...(of.faultsOf?.(question) ?? []),
  ];
}

const countIn = (kind: KindName, group: Written[]) =>
  kind === 'gaps' ? gapsIn(group[0]!.text).length : group.length;

/** Tells what is wrong with a text, and where. */
export function checkPlain(blocks: Block[], plan: BlockPlan[], level: number, tell: Tell): void {
  if (blocks.length !== plan.length)
    tell(blocks.at(-1)?.line ?? 1, `the text has ${blocks.length} blocks instead of ${plan.length}`);
  for (const [i, block] of blocks.entries()) {
    const of = plan[i];
    if (!of) continue;
    const groups = groupsIn(block, of);
    const counts = groups.map((group) => countIn(of.kind, group));
    const count = counts.reduce((sum, one) => sum + one, 0);
    if (count !== of.count) tell(block.line, `the block has ${count} questions instead of ${of.count}`);
    if (of.texts && groups.length !== of.texts)
      tell(block.line, `the block has ${groups.length} texts instead of ${of.texts}`);
    for (const [n, group] of groups.entries()) {
      // A text stands above its first question.
      const line =
        group.length > 1 || of.texts ? group[0]!.line - Number(of.kind !== 'gaps') : group[0]!.line;
      const faults = faultsOfText(group[0]!.text, counts[n]!, of);
      if (of.kind === 'gaps') faults.push(...faultsOfGaps(group[0]!.text));
      for (const fault of faults) if (fault) tell(line, fault);
      for (const [i, question] of group.entries())
        for (const fault of faultsOfLine(question, of, level, i === 0)) if (fault) tell(question.line, fault);
    }
  }
}
