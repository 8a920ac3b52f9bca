/** The file behind the syllabus screens: the official lists as they stand, and our sentences for the points of grammar. */

import { levels, officialWords, table } from '../base/official';
import type { SyllabusRecord } from '../syllabus-record';
import { checkBase } from './check';

/**
 * Groups rows by their first cell, the level, and keeps their order. A level without rows gets no
 * key at all, unlike in `vocab`, where it would have an empty list.
 */
const byLevel = <T>(rows: string[][], make: (row: string[]) => T) => {
  const lists: Record<string, T[]> = {};
  for (const row of rows) (lists[row[0]!] ??= []).push(make(row));
  return lists;
};
/**
 * Skips the level cell: `['1', '5', '爱']` becomes `{ c: '爱', n: 5 }`.
 */
const character = ([, n, c = '']: string[]) => ({ c, n: Number(n) });

export function syllabus(): SyllabusRecord {
  const { grammar, problems } = checkBase();
  // Nothing is returned while the base has a single problem; the error carries them all in
  // `problems`, one line of text each.
  if (problems.length)
    throw Object.assign(new Error('the base of words has faults'), {
      problems: problems.map(({ place, problem }) => `${place}: ${problem}`),
    });
  // Several points may belong to one official row, so the sentences of all of them are gathered,
  // one to a line. A row without a point gives an empty text.
  const examples = (row: number) =>
    grammar.flatMap((point) => (point.row === row ? point.sentences.map(({ zh }) => zh) : [])).join('\n');
  return {
    source: {
      title: 'HSK 考试大纲（词汇·汉字·语法）1—9级',
      publisher: '中外语言交流合作中心 / 汉考国际',
      published: '2025-11',
      effective: '2026-07',
    },
    vocab: Object.fromEntries(
      levels.map((level) => [
        level,
        officialWords
          .filter((word) => word.level === level)
          .map(({ n, word, pinyin, classes }) => ({ n, w: word, p: pinyin, pos: classes })),
      ]),
    ),
    readChars: byLevel(table('characters-read'), character),
    writeChars: byLevel(table('characters-write'), character),
    grammar: byLevel(table('grammar'), ([, n, cat = '', name = '', item = '', content = '']) => ({
      cat,
      name,
      item,
      content,
      examples: examples(Number(n)),
    })),
  };
}
