/** The official words as the sheets need them: each with its level, read without the marks of the list. */
import type { SyllabusRecord, SyllabusWordRecord } from './syllabus-record';

export type Word = SyllabusWordRecord & {
  lv: string;
  /** What one says and writes: 点 for 点1, 没有 for 没（有）. */
  text: string;
};

const plainWord = (w: string) => w.replace(/[\d（）]/g, '');

/** In the order of the levels, and of the document within each. */
export const allWords = ({ vocab = {} }: Partial<SyllabusRecord>): Word[] =>
  Object.entries(vocab).flatMap(([lv, words]) =>
    words.map(({ n, w = '', p = '', pos = '' }) => ({ n, w, p, pos, lv, text: plainWord(w) })),
  );
