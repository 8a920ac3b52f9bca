/** Questions that only one paper has: `hsk6-own.txt`. */
import type { Block } from '../../at-build/written';
import type { Source } from './items';

/** Each paper has a block, whose lines begin with the numbers of its questions. */
export const readOwn = (blocks: Block[]): Source['own'] =>
  new Map(
    blocks.map(({ title, questions }) => [
      title,
      new Map(
        questions.map(({ text, ...question }) => {
          const [number = ''] = text.split(' ', 1);
          return [Number(number), { ...question, text: text.slice(number.length + 1) }];
        }),
      ),
    ]),
  );
