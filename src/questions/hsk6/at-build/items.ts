/** The questions of a paper, before they take its form. */
import { mixed } from '../../at-build/mixed';
import { spread } from '../../at-build/spread';
import type { Block, Written } from '../../at-build/written';
import { type Paper, papers } from './papers';
import { askTitle, clause, gap, wordsAt } from './text-rules';

export type Item = {
  /** What is read, with （） for each gap. */
  text: string;
  ask: string;
  /** In the order of their letters; rows of words with a / between them. */
  options: string[];
  right: number;
};

/** The numbers of `15-17 20`. */
export const numbersIn = (list = ''): number[] =>
  list.split(' ').flatMap((part) => {
    const [first = 0, last = first] = part.split('-').map(Number);
    return first ? Array.from({ length: last - first + 1 }, (_, i) => first + i) : [];
  });

export const blockNumbers = ['1-15', '16-30', '31-50', '51-60', '61-70', '71-80', '81-100', '101'].map(
  numbersIn,
);

const blockOf = (n: number) => blockNumbers.findIndex((numbers) => numbers.includes(n));

/** The blocks of a paper come from five texts, so that papers differ although they share them. */
export function textFor({ code, own }: Paper, block: number): string {
  const place = papers.findIndex((paper) => paper.code === code);
  const n = Math.floor(place / 5) % 5;
  return `hsk6-${own && block < 5 ? own : ((n * block + place + Math.floor(place / 25) * block ** 2) % 5) + 1}`;
}

/** What papers are made from: all texts, and the lines that only one paper has, by its code and their numbers. */
export type Source = { texts: Map<string, Block[]>; own: Map<string, Map<number, Written>> };

function writtenAt(paper: Paper, n: number, { texts, own }: Source): Written | undefined {
  const block = blockOf(n);
  const line = own.get(paper.code)?.get(n);
  const questions = texts.get(textFor(paper, block))?.[block]?.questions;
  const written = questions?.[n - blockNumbers[block]![0]!];
  // Below its own question, a paper shows the text that the others are about.
  return line && n > 80
    ? { ...line, text: written?.text ?? '', fields: [line.text, ...line.fields] }
    : (line ?? written);
}

/** With its answers, the right one first. */
type Open = Pick<Item, 'text' | 'ask'> & { answers: string[] };

/** Texts have five gaps. Where a paper has fewer, the words of the last ones stand there. */
function withGaps(text: string, count: number): Open {
  const used = wordsAt(text).slice(0, count);
  let left = count;
  return {
    text: text.replace(gap, (_, words: string) => (left-- > 0 ? '（）' : words.split('/')[0]!)),
    ask: '',
    answers: [0, 1, 2, 3].map((row) => used.map((words) => words[row]).join('/')),
  };
}

/** The first question on a text is about its second paragraph. */
function worded(paper: Paper, n: number, ask: string): string {
  const asks = (list?: string) => numbersIn(list).includes(n);
  if (ask === askTitle && asks(paper.main)) return '上文主要谈的是：';
  const paragraph = ((n - 81) % 4) + 2;
  const about = paper.spaced ? ` ${paragraph} ` : paragraph;
  const lead = asks(paper.paragraph) ? `根据第${about}段，` : asks(paper.text) ? '根据上文，' : '';
  return `${lead}${ask}${asks(paper.what) ? '什么？' : '：'}`;
}

function open(paper: Paper, n: number, { text, fields }: Written): Open {
  if (n <= 15) return { text: '', ask: '', answers: fields };
  if (n <= 50) return { text: '', ask: '', answers: fields.slice(1) };
  if (n <= 60) return { text: '', ask: '', answers: [text, ...fields] };
  if (n <= 70) return withGaps(text, Number(paper.gaps[n - 61]));
  const [ask = '', ...answers] = fields;
  return {
    text: text.replaceAll(' / ', '\n'),
    ask: /[：？]$/.test(ask) ? ask : worded(paper, n, ask),
    answers,
  };
}

/** A number counts as one character, and quantities of the same length stand in their order. */
const lengthOf = (text: string) =>
  text.replace(/ ?-?\d[\d-]* ?/g, '一').replace(/[“”《》]/g, '').length +
  (/^\d/.test(text) ? Number.parseInt(text, 10) / 1000 : 0);

/** From the shortest to the longest. Among equal ones the right answer may take any place. */
function order(answers: string[]) {
  const [right = '', ...wrong] = answers;
  wrong.sort((a, b) => lengthOf(a) - lengthOf(b));
  const shorter = wrong.filter((one) => lengthOf(one) < lengthOf(right)).length;
  const equal = wrong.filter((one) => lengthOf(one) === lengthOf(right)).length;
  return { right, wrong, places: Array.from({ length: equal + 1 }, (_, i) => shorter + i) };
}

/** As evenly as the lengths of the answers allow. */
function evenly(places: number[][]): number[] {
  for (let most = Math.ceil(places.length / 4); ; most++) {
    const found = spread(places, [most, most, most, most]);
    if (found) return found;
  }
}

function prepare(paper: Paper, numbers: number[], source: Source) {
  const questions = numbers.map((n) => {
    const written = writtenAt(paper, n, source);
    if (!written) throw new Error(`There is no text for question ${n} of ${paper.code}`);
    const question = open(paper, n, written);
    return { n, ...question, ...order(question.answers) };
  });
  const places = questions.map((one) => mixed(one.places, `${paper.code} ${one.n}`));
  return { questions, places };
}

/** All questions with four answers by their numbers. `taken` are those that an earlier paper has, too. */
export function itemsOf(paper: Paper, source: Source, taken: Map<number, Item>): Map<number, Item> {
  const told = Object.entries(paper.right ?? {}).map(([list, most]) => ({ numbers: numbersIn(list), most }));
  const isTold = (n: number) => told.some(({ numbers }) => numbers.includes(n));
  const others = blockNumbers
    .filter((_, block) => block < 5 || block === 6)
    .map((numbers) => ({ numbers: numbers.filter((n) => !taken.has(n) && !isTold(n)), most: undefined }));

  const items = new Map(taken);
  for (const { numbers, most } of [...told, ...others]) {
    const { questions, places } = prepare(paper, numbers, source);
    const found = (most && spread(places, most)) ?? evenly(places);
    for (const [i, { n, text, ask, right, wrong }] of questions.entries())
      items.set(n, { text, ask, options: wrong.toSpliced(found[i]!, 0, right), right: found[i]! });
  }
  return items;
}

/** Where the answers of a text have lengths that a paper can't use. */
export function checkLetters(source: Source, tell: (text: string, line: number, problem: string) => void) {
  for (const paper of papers)
    for (const [list, most] of Object.entries(paper.right ?? {})) {
      const numbers = numbersIn(list);
      const text = textFor(paper, blockOf(numbers[0]!));
      if (!numbers.every((n) => writtenAt(paper, n, source))) continue;
      if (!spread(prepare(paper, numbers, source).places, most))
        tell(
          text,
          source.texts.get(text)![blockOf(numbers[0]!)]!.line,
          `paper ${paper.code} needs right answers of other lengths: from the shortest to the longest, they stand first, second, third and last ${most.join(', ')} times; equally long ones can take each other’s place`,
        );
    }
}

/** The five clauses that a story lacks, mixed, and the story with the numbers of their places. */
export function insertionOf(code: string, { text }: Written, first: number) {
  const clauses = [...text.matchAll(clause)].map((found) => found[1]!);
  const shown = mixed(clauses, `${code} ${first}`);
  let n = first;
  return {
    story: text.replace(clause, () => `（${n++}） `),
    clauses: shown,
    right: clauses.map((one) => shown.indexOf(one)),
  };
}
