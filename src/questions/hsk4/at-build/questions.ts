/** The hundred questions of an HSK 4 paper, before they take its form. */
import { answersIn, mixed, scrambled } from '../../at-build/mixed';
import type { Block, Written } from '../../at-build/written';
import { letter } from '../../in-words';
import type { PictureName } from '../../pictures';
import { gap, wordIn } from './text-rules';

export type Kind = 'judged' | 'heard' | 'gap' | 'order' | 'read' | 'sentence' | 'picture';

export type Question = {
  kind: Kind;
  /** What is heard or read, with （） for a gap. */
  text: string;
  /** A statement, a question or a word. */
  ask: string;
  /** Answers, words, clauses or parts of a sentence, as they are shown. */
  options: string[];
  right: string;
  /** What the word is to be written about. */
  picture?: PictureName;
};

/** What the ten blocks of a text hold. */
const kinds: Kind[] = [
  'judged',
  'heard',
  'heard',
  'heard',
  'gap',
  'gap',
  'order',
  'read',
  'sentence',
  'picture',
];

/** The blocks of paper `n` come from different texts, so that papers differ although they share them. */
export function blocksOf(n: number, texts: Map<string, Block[]>): Block[] {
  const all = [...texts].filter(([name]) => name.startsWith('hsk4')).map(([, blocks]) => blocks);
  return kinds.map((_, block) => all[((Math.floor(n / 5) + 1) * block + n) % all.length]![block]!);
}

/** The words for the five gaps of a block, and one that fits none, at a place where learners know it. */
function bankOf({ questions, more }: Block, isFirst: boolean, spare: number): string[] {
  const words = questions.map(({ text }) => wordIn(text));
  return mixed(words, 'bank').toSpliced(isFirst ? 3 : 2, 0, more[spare]!);
}

export function questionsOf(blocks: Block[], paper: string, spare = 0): Question[] {
  let number = 0;
  return blocks.flatMap((block, i) => {
    const kind = kinds[i]!;
    const bank = kind === 'gap' ? bankOf(block, kinds[i - 1] !== 'gap', spare) : [];
    const make = ({ text, fields }: Written): Omit<Question, 'kind'> => {
      const [ask = '', ...more] = fields;
      const name = `${paper} ${++number}`;
      const parts = text.split(' / ');
      switch (kind) {
        case 'judged':
          return { text, ask, options: [], right: more[0]! };
        case 'heard':
        case 'read':
          return { text, ask, ...answersIn(more, number, paper) };
        case 'gap':
          return { text: text.replace(gap, '（）'), ask: '', options: bank, right: wordIn(text) };
        case 'order': {
          const options = mixed(parts, name);
          const right = parts.map((part) => letter(options.indexOf(part))).join('');
          return { text: '', ask: '', options, right };
        }
        case 'sentence':
          return { text: '', ask: '', options: scrambled(parts, name), right: parts.join('') };
        case 'picture':
          return { text: '', ask: text, options: [], right: ask, picture: more[0] as PictureName };
      }
    };
    return block.questions.map((written) => ({ kind, ...make(written) }));
  });
}

/** The orders of three clauses. */
export const orders = ['ABC', 'ACB', 'BAC', 'BCA', 'CAB', 'CBA'];
