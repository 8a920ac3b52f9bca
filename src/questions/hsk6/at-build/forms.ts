/** The forms in which papers of HSK 6 print their questions. Options that have no text are empty. */
import { letter } from '../../in-words';

const listed = (options: string[], sign = '. ') =>
  options.map((option, i) => `${letter(i)}${sign}${option}`).join('\n');

const task = '请选出有语病的一项';

/** Four sentences, one of them faulty. */
export const errors = {
  sentences: (options: string[]) => listed(options, ' '),
  listed: (options: string[]) => `${task}。\n${listed(options)}`,
  listedAfterColon: (options: string[]) => `${task}：\n${listed(options)}`,
  listedBelow: (options: string[]) => `${task}。\n\n${listed(options)}`,
  alone: () => `${task}。`,
};

/** Breaks a text where the width of a printed line runs out, also within a word, but not beside a blank or before a sign. */
function printed(text: string, width: number, last: number, lengthOf: (text: string) => number): string {
  if (lengthOf(text) <= last) return text;
  let end = width;
  while (lengthOf(text.slice(0, end)) < width || text[end - 1] === ' ' || /[ ，。、”：；]/.test(text[end]!))
    end++;
  return `${text.slice(0, end)}\n${printed(text.slice(end), width, last, lengthOf)}`;
}
const withBlanks = (text: string) => text.length;
const withoutBlanks = (text: string) => text.replaceAll(' ', '').length;

export type Cloze = {
  gap: string;
  between: string;
  /** Options show the word for the first gap only. */
  firstOnly?: boolean;
  print(passage: string, options: string[], rows: string[][]): string;
};
const six = { gap: ' '.repeat(6), between: ' '.repeat(5) };
const one = { gap: ' ', between: ' ' };
const passage = (text: string) => text;
const passageAndOptions = (text: string, options: string[]) => `${text}\n\n${listed(options)}`;

/** A text with gaps, and a row of words for each option. */
export const cloze = {
  wide: { ...six, print: passage },
  wideAndListed: { ...six, print: passageAndOptions },
  wideOnLongLines: { ...six, print: (text) => printed(text, 34, 44, withBlanks) },
  wideOnShortLines: { ...six, print: (text) => printed(text, 30, 31, withoutBlanks) },
  narrow: { ...one, print: passage },
  narrowAndListed: { ...one, print: passageAndOptions },
  underscored: { gap: '____', between: '  ', print: (text) => `${text}\n\n选词填空：` },
  /** All words but those for the first gap follow, gap by gap. */
  unmarked: {
    gap: '',
    between: '',
    firstOnly: true,
    print: (text, _, rows) =>
      [text, ...rows[0]!.slice(1).flatMap((_, i) => rows.map((row) => row[i + 1]!))].join(' '),
  },
  /** All words follow, a line each, option by option. */
  unmarkedOnLines: {
    gap: '',
    between: '',
    firstOnly: true,
    print: (text, _, rows) =>
      [
        printed(text, 34, 44, withBlanks),
        ...rows.flatMap(([first, ...more], i) => [letter(i) + first, ...more]),
      ].join('\n'),
  },
} satisfies Record<string, Cloze>;

/** A question on a text. */
export const reading = {
  starred: (_: string, ask: string) => `★${ask}`,
  listed: (_: string, ask: string, options: string[]) => `${ask}\n\n${listed(options)}`,
  belowText: (text: string, ask: string, options: string[]) => `${text}\n\n${ask}\n\n${listed(options)}`,
};

/** A story with numbers in place of five clauses. */
export const insertion = {
  listed: (story: string, clauses: string[]) => ({
    text: `${story.replaceAll(' / ', '')}\n\n${listed(clauses)}`,
    labels: clauses,
  }),
  /** A blank parts paragraphs. Behind a number, the one that stands there does. */
  inText: (story: string, clauses: string[], first: number) => {
    const whole = story.replaceAll(/ [。！？] \/ /g, ' ').replaceAll(' / ', ' ');
    const toChoose = clauses.map((clause, i) => letter(i) + clause).join(' ');
    const lead = first === 71 ? '71-80题：选句填空。 71-75. ' : '';
    return {
      text: `${lead}${whole} ${toChoose}\n\n${listed(clauses.map(() => ''))}`,
      labels: clauses.map((_, i) => letter(i)),
    };
  },
};
