/** Whether what lessons teach comes again in those that follow, and whether grammar is explained before it is used. */
import { basename } from 'node:path';
import type { Problem } from '@/syllabus/at-build/check';
import { cut, shown } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { type Level, rank } from '@/syllabus/base/official';
import type { Lesson } from './course';
import { finder, tagged } from './in-use';
import { type Base, wordsOf } from './lesson-file';

/** So many lessons later a word has to have come again; what the last lessons of a level teach can't. */
const soon = 3;
const last = 5;

const linesOf = ({ story, scenes, song }: Lesson) =>
  [story, ...scenes, song].flatMap((block) => block?.lines ?? []);

export type Returns = {
  level: string;
  /** How many words of the level were looked at, and how many of them come again. */
  words: number;
  soon: number;
  twice: number;
  /** By lesson, the words that don’t. */
  missing: { lesson: Lesson; soon: string[]; twice: string[] }[];
};

export function wordsReturning(lessons: Lesson[], { words }: Pick<Base, 'words'>): Returns[] {
  const texts = lessons.map(
    (lesson) =>
      new Set(
        linesOf(lesson).flatMap(({ source }) =>
          cut(source, rank(lesson.level as Level)).map(({ text }) => text),
        ),
      ),
  );
  /** 电话 comes again in 打电话, too, while 学 is another word than 学生. */
  const standsIn = (text: string, pieces: ReadonlySet<string>) =>
    formsOf(text).some(
      ([form]) => pieces.has(form) || (form.length > 1 && [...pieces].some((piece) => piece.includes(form))),
    );

  return [...new Set(lessons.map(({ level }) => level))].map((level) => {
    const own = lessons.filter((lesson) => lesson.level === level).slice(0, -last);
    const missing = own.map((lesson) => {
      const later = texts.slice(lessons.indexOf(lesson) + 1);
      const taught = wordsOf(lesson, words);
      const without = (count: number, among: typeof later) =>
        taught
          .filter(({ text }) => among.filter((pieces) => standsIn(text, pieces)).length < count)
          .map(({ text }) => text);
      return { lesson, soon: without(1, later.slice(0, soon)), twice: without(2, later) };
    });
    const count = own.flatMap((lesson) => wordsOf(lesson, words)).length;
    const all = (key: 'soon' | 'twice') => count - missing.flatMap((one) => one[key]).length;
    return { level, words: count, soon: all('soon'), twice: all('twice'), missing };
  });
}

/** Once may pass for a set phrase. */
const mostBefore = 1;

/** Points of grammar that the texts of their level use before it explains them. */
export function usedTooEarly(lessons: Lesson[]): Problem[] {
  const points = lessons.flatMap((lesson, i) =>
    lesson.grammar.map((point) => ({ ...point, level: lesson.level, i, find: finder(point.seenAs) })),
  );
  const lines = lessons.flatMap((lesson, i) =>
    linesOf(lesson).map((line) => {
      const text = tagged(line.source, rank(lesson.level as Level));
      const explained = points.filter((point) => point.i <= i).flatMap(({ find }) => find(text));
      return { ...line, level: lesson.level, i, text, explained };
    }),
  );
  return points.flatMap(({ id, place, level, pattern, i, find }) => {
    const before = lines.filter(
      (line) =>
        line.level === level &&
        line.i < i &&
        find(line.text).some(
          ([start, end]) => !line.explained.some(([from, to]) => from <= start && end <= to),
        ),
    );
    const [first] = before;
    if (!first || before.length <= mostBefore) return [];
    const where = `${before.length} earlier lines, first in ${basename(first.place)}: ${shown(first.source)}`;
    return [{ place, problem: `${id}, ${pattern}, stands in ${where}` }];
  });
}
