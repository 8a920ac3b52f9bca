import { cut } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { officialWords, rank } from '@/syllabus/base/official';
import { type Entry, inChinese } from './entry';

/** Official words by the forms in which they stand in texts. A form of several words belongs to the first. */
const wordOf = new Map(
  officialWords
    .flatMap(({ text, level }) =>
      formsOf(text).map(([form]) => [form, { text, level: rank(level) }] as const),
    )
    .reverse(),
);

/** The official words that decide a question: of those in it, the ones that its explanation speaks of. */
export function testedWords({ say, read, answer, pairs, why }: Entry, level: number): string[] {
  const wordsOf = (text: string) =>
    cut(text, level).flatMap(({ text }) => {
      const word = wordOf.get(text);
      return word && word.level <= level ? word.text : [];
    });
  const asked = new Set(
    [say ?? [], read ?? [], answer ? inChinese(answer) : [], pairs ?? []].flat(2).flatMap(wordsOf),
  );
  const explained = new Set(wordsOf(why.en));
  const decisive = [...asked].filter((word) => explained.has(word));
  return decisive.length ? decisive : [...asked];
}
