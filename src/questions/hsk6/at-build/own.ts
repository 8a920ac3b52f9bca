/** Questions that only one paper has: `hsk6-own.txt`. */
import { readWritten, type Written } from '../../at-build/written';

/** By the codes of the papers and the numbers that their lines begin with. */
export function readOwn(source: string): Map<string, Map<number, Written>> {
  return new Map(
    readWritten(source).map(({ title, questions }) => [
      title,
      new Map(
        questions.map(({ text, ...question }) => {
          const [number = ''] = text.split(' ', 1);
          return [Number(number), { ...question, text: text.slice(number.length + 1) }];
        }),
      ),
    ]),
  );
}
