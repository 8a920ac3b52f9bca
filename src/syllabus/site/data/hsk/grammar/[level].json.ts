/*
 * Makes one list for each level, with an entry for each row of the official grammar table that
 * belongs to it. An entry holds the uses of all points that name this row, with pinyin added to
 * their sentences.
 */
import { grammarFiles, readGrammar } from '@/syllabus/at-build/base';
import { levels, rank, table } from '@/syllabus/at-build/official';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import type { PointUseRecord } from '@/syllabus/syllabus-record';

export const reads = grammarFiles;

const points = readGrammar(() => undefined);

/**
 * The table has its row numbers as text, so "12" must become 12 to match. A row that no point
 * names gives an empty list, which keeps later entries in their places.
 */
const usesOf = (row: string): PointUseRecord[] =>
  points
    .filter((point) => point.row === Number(row))
    .map(({ name, fr, en, level, sentences }) => ({
      name,
      fr,
      en,
      sentences: sentences.map(({ source, zh, fr, en }) => ({
        zh,
        py: pinyinOf(source, rank(level)),
        fr,
        en,
      })),
    }));

/** How each point of a level is used, in the order of the official list. */
export default Object.fromEntries(
  levels.map((level) => [
    level,
    table('grammar').flatMap(([of, row = '']) => (of === level ? [usesOf(row)] : [])),
  ]),
);
