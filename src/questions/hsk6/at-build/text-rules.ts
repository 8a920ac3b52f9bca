/*
 * Checks the texts from which papers are made, and holds the patterns for gaps and clauses by
 * which items.ts cuts the same texts up. Control starts in checkText: it hands the blocks to
 * checkBlocks with a list of rules, then looks at what a single question can't show, such as the
 * grouping of questions, the length of the story and words offered twice. A rule returns a list of
 * faults, in which a passed check can leave false.
 */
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

/** Words to choose from, the right one first. */
export const gap = /（(.+?)）/g;
/**
 * Counting with match needs the g flag: without it, the result would be the first find and its
 * group, so 2 for any number of clauses.
 */
export const clause = /\[(.+?)\]/g;
export const wordsAt = (text: string) => [...text.matchAll(gap)].map((found) => found[1]!.split('/'));
const filled = (text: string) => text.replace(gap, (_, words: string) => words.split('/')[0]!);

const others = (text: string, allowed: string) =>
  [...new Set(text)].filter((sign) => !/\p{Script=Han}/u.test(sign) && !allowed.includes(sign));
const signFault = (text: string, allowed = '') =>
  others(text, allowed).length > 0 &&
  `“${text}” has ${others(text, allowed).join(' ')}, and only characters${allowed && ` and ${allowed}`} may stand here`;

const answers = (texts: string[], least: number, most: number): Faults => [
  ...answerFaults(texts),
  ...texts.flatMap((text) => [lengthFault('the answer', text, least, most), signFault(text)]),
];

const heard = ({ fields: [ask = '', ...texts] }: Written): Faults => [
  !/？$/.test(ask) && 'needs a question, then four answers',
  ...answers(texts, 4, 9),
];

function sentences({ text, fields }: Written): Faults {
  const all = [text, ...fields];
  // The sum is a rule of its own: four sentences of 19 characters each would make only 76.
  return [
    (all.length !== 4 || new Set(all).size !== 4) && 'needs four sentences, the faulty one first',
    all.join('').length < 83 && 'has four sentences with less than 83 characters together',
    ...all.flatMap((sentence) => [
      lengthFault('the sentence', sentence, 19, 25),
      !/^[^。]+。$/.test(sentence) && `“${sentence}” needs one 。, at its end`,
      sentence.split('，').length > 3 && `“${sentence}” has more than two commas`,
      signFault(sentence, '，。'),
    ]),
  ];
}

function gaps({ text }: Written): Faults {
  const found = wordsAt(text);
  // With the right words filled in, brackets and slashes don't count towards the length, and a
  // bracket left over from a broken gap turns up as a wrong sign.
  const whole = filled(text);
  return [
    found.length !== 5 && `has ${found.length} gaps instead of 5`,
    /^（|）（/.test(text) && 'has a gap at its start or beside another one',
    lengthFault('the text', whole, 84, 96),
    signFault(whole, '，。、“”'),
    !/。”?$/.test(whole) && 'ends with 。',
    ...found.map(
      (words) =>
        (new Set(words).size !== 4 ||
          words.some((word) => word.length !== words[0]!.length || word.length > 4)) &&
        `${words.join('/')} needs four different words of the same length, 4 characters at most`,
    ),
  ];
}

function clauses({ text }: Written): Faults {
  const found = [...text.matchAll(clause)].map((one) => one[1]!);
  return [
    found.length !== 5 && `has ${found.length} clauses in [ ] instead of 5`,
    /\](?![，。；！？])/.test(text) && 'has a clause in [ ] without a sign behind it',
    ...found.flatMap((one) => [lengthFault('the clause', one, 10, 13), signFault(one)]),
  ];
}

/** Every text ends with it. Some papers ask for its main point instead, which the same answers have to fit. */
export const askTitle = '最适合做上文标题的是';

/**
 * The question stands without a sign at its end, because `worded` in items.ts adds ： or 什么？ as the
 * paper needs it.
 */
const read = ({ text, fields: [ask = '', ...texts] }: Written): Faults => [
  text.split(' / ').length !== 4 && 'needs four paragraphs, parted by “ / ”',
  !ask.endsWith('是') && `the question “${ask}” ends with 是`,
  lengthFault('the question', ask, 9, 10),
  signFault(ask),
  ...answers(texts, 4, 9),
];

/**
 * The order is that of `blockNumbers` in items.ts, which finds a block by its place. The two
 * stories with five clauses each make questions 71 to 80.
 */
const rules: Rules = [
  [15, ({ fields }) => answers(fields, 6, 11)],
  [15, heard],
  [20, heard],
  [10, sentences],
  [10, gaps],
  [2, clauses],
  [20, read],
  // A story, a paragraph a line.
  [undefined, () => []],
];

/** Which of the clauses in [ ] end one of four paragraphs. */
function clausesAtEnd(text: string): string | undefined {
  const paragraphs = text.split(' / ');
  if (paragraphs.length !== 4) return;
  // Counts the clauses up to the end of each paragraph. Paragraphs with 1, 2, 1 and 1 clauses give
  // 1, 3, 4, 5; if only the second and the third end with a clause, “3,4” is left.
  const ends = paragraphs.map(
    (_, i) =>
      paragraphs
        .slice(0, i + 1)
        .join('')
        .match(clause)?.length ?? 0,
  );
  return ends.filter((_, i) => /\][。！？]$/.test(paragraphs[i]!)).join();
}

/** Three texts only have what must stand in no other paper. */
const isShort = (n: number) => n > 5;

export function checkText(blocks: Block[], tell: Tell, n: number): void {
  // Short texts stop after five blocks, as `textFor` takes no later block from a paper's own text.
  // The checks below pass over blocks that are absent.
  checkBlocks(blocks, isShort(n) ? rules.slice(0, 5) : rules, tell);
  const sizes = (block: number) => blocks[block] && byText(blocks[block]).map((group) => group.length);
  if (sizes(1)?.some((size) => size !== 5)) tell(blocks[1]!.line, 'each interview has five questions');
  if (sizes(2)?.some((size) => size < 3 || size > 4))
    tell(blocks[2]!.line, 'each talk has three or four questions');
  for (const group of blocks[6] ? byText(blocks[6]) : [])
    if (group.length !== 4 || group.at(-1)!.fields[0] !== askTitle)
      tell(group[0]!.line, `each text has four questions, and the last one is “${askTitle}”`);
  const story = blocks[7]?.questions.map(({ text }) => text).join('');
  if (story && (story.length < 850 || story.length > 1200))
    tell(blocks[7]!.line, `the story has ${story.length} characters instead of 850 to 1200`);
  const insertion = blocks[5]?.questions[1];
  if (insertion && clausesAtEnd(insertion.text) !== '3,4')
    tell(insertion.line, 'has four paragraphs, and its third and fourth clause each end one');

  // Right and wrong words count alike, also within one question. Each find replaces the line, so a
  // third use names the second.
  const seen = new Map<string, number>();
  for (const { text, line } of blocks[4]?.questions ?? [])
    for (const word of wordsAt(text).flat()) {
      if (seen.has(word)) tell(line, `${word} is offered in line ${seen.get(word)}, too`);
      seen.set(word, line);
    }
}
