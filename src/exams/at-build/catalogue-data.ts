/*
 * Gathers the plain data from which createCatalogue builds the catalogue. Level names are written
 * here, paper names come from `codes`, and grammar points are grouped by level with pinyin for
 * their sentences. The three share one form of key, such as `hsk3`, so a level finds its papers
 * and its grammar.
 */
import { codes, paperNumber } from '@/questions/at-build/plans';
import { readGrammar } from '@/syllabus/base';
import { levels as hskLevels, rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import type { CatalogueData, DemoWrongAnswer } from '../catalogue/catalogue';

/**
 * Keys that are whole numbers are listed in ascending order, so 79 follows 6.
 */
const levels = {
  hsk: {
    1: 'HSK 1 · 一级',
    2: 'HSK 2 · 二级',
    3: 'HSK 3 · 三级',
    4: 'HSK 4 · 四级',
    5: 'HSK 5 · 五级',
    6: 'HSK 6 · 六级',
    79: 'HSK 7-9 级',
  },
  hskk: { c: 'HSKK 初级', m: 'HSKK 中级', s: 'HSKK 高级' },
  bct: { a: 'BCT A · 商务入门', b: 'BCT B · 商务进阶' },
  yct: { 1: 'YCT 1 · 快乐入门', 2: 'YCT 2 · 日常交际', 3: 'YCT 3 · 三级', 4: 'YCT 4 · 四级' },
};

/**
 * `ans` is an index into `opts`: 0 is apple, the same as `right`.
 */
const demoMistake: DemoWrongAnswer = {
  c: 'vocab',
  q: '「苹果」是什么？',
  opts: ['apple', 'tea', 'book'],
  ans: 0,
  mine: 'tea',
  right: 'apple',
  analysis: '苹果 (píngguǒ) = apple',
  date: '2026/1/5',
};

export function catalogueData(): CatalogueData {
  const points = readGrammar(() => undefined);
  // Without its hyphen, a level 7-9 gives `hsk79`, the key that keyOf makes from 79.
  return {
    levels,
    papers: Object.fromEntries(
      Object.entries(codes).flatMap(([level, list]) => [
        [`hsk${level}_full`, `HSK ${level} · 完整卷`],
        ...list
          .split(' ')
          .map((code) => [`hsk${level}_${code}`, `HSK ${level} · ${paperNumber(Number(level), code)}`]),
      ]),
    ),
    grammar: Object.fromEntries(
      hskLevels.map((level) => [
        `hsk${level.replace('-', '')}`,
        points
          .filter((point) => point.level === level)
          .map(({ name, sentences }) => ({
            name,
            exs: sentences.map(({ source, zh }): [string, string] => [zh, pinyinOf(source, rank(level))]),
          })),
      ]),
    ),
    errDemo: { hsk1: [demoMistake] },
  };
}
