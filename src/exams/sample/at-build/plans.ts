/** Sections, minutes and parts of the samples, and how many questions each part has. */
import type { BlockPlan } from '@/questions/at-build/kinds';
import type { Level } from '../levels';

/**
 * These keys tie a plan to what is built from it: `buildSample` looks up the written entries of a
 * section under the same key, and `buildPlain` treats `listening` as heard, which decides whether
 * a text becomes a dialogue or a passage. The keys also go into the text by which answers are
 * mixed, so they are more than labels.
 */
export type SectionName = 'listening' | 'reading' | 'writing' | 'translation';
/** Their names in a paper. */
export const parts = ['第一部分', '第二部分', '第三部分', '第四部分', '第五部分'];
/**
 * A full record, unlike the plans below: a new section name won't compile until it has a Chinese
 * name here. Both builders copy that name into the finished paper, while the key itself stays out
 * of it.
 */
export const sections: Record<SectionName, string> = {
  listening: '听力',
  reading: '阅读',
  writing: '书写',
  translation: '翻译',
};

/**
 * `Part` is a bare number of questions for the explained levels and a `BlockPlan` for the plain
 * ones. A level lists only the sections it has, and their order matters: both builders follow it,
 * and plain text has to bring its blocks in the same order. Level 5 has 3 listening, 3 reading and
 * 4 writing parts, so the seventh block is the first of writing. A section can have at most five
 * parts, as `parts` names no more. A level found in `explained` is read as TypeScript, so `plain`
 * must cover the levels that are not there.
 */
type Plan<Part> = Partial<Record<SectionName, { minutes: number; parts: Part[] }>>;

/** Written like `level-1.ts`, with the number of questions in each part. */
export const explained: Partial<Record<Level['num'], Plan<number>>> = {
  1: {
    listening: { minutes: 20, parts: [6, 5, 5, 5] },
    reading: { minutes: 20, parts: [5, 5, 5, 5] },
  },
  2: {
    listening: { minutes: 30, parts: [10, 5, 10, 5] },
    reading: { minutes: 30, parts: [5, 10, 5, 10] },
  },
  3: {
    listening: { minutes: 35, parts: [10, 10, 10] },
    reading: { minutes: 33, parts: [10, 10, 10] },
    writing: { minutes: 15, parts: [5, 5] },
  },
};

/** Written as plain text, a block for each part. */
export const plain: Partial<Record<Level['num'], Plan<BlockPlan>>> = {
  4: {
    listening: {
      minutes: 35,
      parts: [
        { kind: 'judged', count: 10, length: [30, 90] },
        { kind: 'asked', count: 10 },
        { kind: 'asked', count: 10, texts: 5, length: [60, 160] },
      ],
    },
    reading: {
      minutes: 35,
      parts: [
        { kind: 'gaps', count: 10, texts: 2, length: [100, 220] },
        { kind: 'agrees', count: 10, length: [40, 100] },
        { kind: 'asked', count: 10, texts: 5, length: [100, 220] },
      ],
    },
    writing: {
      minutes: 15,
      parts: [
        { kind: 'clauses', count: 5 },
        { kind: 'gaps', count: 5, texts: 1, length: [80, 200] },
      ],
    },
  },
  5: {
    listening: {
      minutes: 35,
      parts: [
        { kind: 'asked', count: 10 },
        { kind: 'asked', count: 10 },
        { kind: 'asked', count: 10, texts: 5, length: [90, 220] },
      ],
    },
    reading: {
      minutes: 45,
      parts: [
        { kind: 'gaps', count: 10, texts: 2, length: [120, 280] },
        { kind: 'agrees', count: 10, length: [60, 130] },
        { kind: 'asked', count: 12, texts: 3, length: [220, 450] },
      ],
    },
    writing: {
      minutes: 30,
      parts: [
        { kind: 'clauses', count: 5 },
        { kind: 'use', count: 3 },
        { kind: 'use', count: 1, model: [80, 130] },
        { kind: 'picture', count: 1, model: [80, 130] },
      ],
    },
  },
  6: {
    listening: {
      minutes: 40,
      parts: [
        { kind: 'agrees', count: 10, length: [60, 140] },
        { kind: 'asked', count: 10, texts: 2, length: [250, 600] },
        { kind: 'asked', count: 15, texts: 5, length: [130, 350] },
      ],
    },
    reading: {
      minutes: 50,
      parts: [
        { kind: 'gaps', count: 10, texts: 2, length: [150, 320] },
        { kind: 'agrees', count: 10, length: [70, 160] },
        { kind: 'asked', count: 20, texts: 5, length: [300, 600] },
      ],
    },
    writing: {
      minutes: 35,
      parts: [
        { kind: 'use', count: 5 },
        { kind: 'summary', count: 1, length: [350, 700], model: [100, 200] },
        { kind: 'essay', count: 1, model: [200, 320] },
      ],
    },
  },
  '7-9': {
    listening: {
      minutes: 30,
      parts: [
        { kind: 'agrees', count: 10, length: [80, 180] },
        { kind: 'asked', count: 15, texts: 3, length: [300, 700] },
        { kind: 'asked', count: 15, texts: 5, length: [180, 450] },
      ],
    },
    reading: {
      minutes: 60,
      parts: [
        { kind: 'gaps', count: 12, texts: 3, length: [150, 350] },
        { kind: 'agrees', count: 10, length: [90, 200] },
        { kind: 'asked', count: 25, texts: 5, length: [400, 850] },
      ],
    },
    writing: {
      minutes: 55,
      parts: [
        { kind: 'summary', count: 1, length: [500, 1000], model: [150, 300] },
        { kind: 'essay', count: 1, model: [300, 500] },
      ],
    },
    translation: {
      minutes: 65,
      parts: [
        { kind: 'fromChinese', count: 5 },
        { kind: 'intoChinese', count: 4 },
      ],
    },
  },
};
