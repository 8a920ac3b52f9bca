import { cut } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { officialWords, rank } from '@/syllabus/base/official';
import { type Entry, inChinese } from './entry';

/** Official words by the forms in which they stand in texts. A form of several words belongs to the first. */
const wordOf = new Map(
  officialWords
    .flatMap(({ text, level, classes }) =>
      formsOf(text).map(([form]) => [form, { text, level: rank(level), classes }] as const),
    )
    .reverse(),
);

/**
 * The official word that a question asks for, the only one that a right answer proves: of those in the answer, or else in the
 * question, one that its explanation speaks of.
 */
export function askedWord({ say, read, answer, pairs, why }: Entry, level: number): string | undefined {
  const wordsOf = (text: string) =>
    cut(text, level).flatMap(({ text }) => {
      const word = wordOf.get(text);
      return word && word.level <= level ? word : [];
    });
  const explained = new Set(wordsOf(why.en));
  /** What names things, deeds and qualities, the longest; of equal ones the last, which carries the sense in Chinese. */
  const weight = ({ text, classes }: { text: string; classes: string }) =>
    Number(explained.has(wordOf.get(text)!)) * 100 + Number(/^[名动形]/.test(classes)) * 10 + text.length;
  const heaviest = (texts: string[]) =>
    texts
      .flatMap(wordsOf)
      .reverse()
      .sort((a, b) => weight(b) - weight(a))[0]?.text;
  const found = answer && heaviest([inChinese(answer)]);
  return found || heaviest([say ?? [], read ?? [], pairs ?? []].flat(2));
}
