import { codes } from '@/questions/at-build/plans';
import { grammarPoints } from './grammar';

/** The exams by kind and level: what each level is called, and which of them a page is about. */

export type GrammarPoint = {
  name: string;
  /** Short form, shown when there is no name. */
  s?: string;
  /** Sentences with their pinyin. */
  exs: [chinese: string, pinyin: string][];
};

/** A made-up wrong answer for demonstrations of the error book. */
export type DemoWrongAnswer = {
  c: string;
  q: string;
  opts: string[];
  ans: number;
  mine: string;
  right: string;
  analysis: string;
  date: string;
};

export type ExamCatalogue = {
  META: {
    kinds: { kind: string; name: string; levels: (number | string)[] }[];
    /** By the keys of levels and of papers. */
    labels: Record<string, string>;
    /** The keys of the levels, in the order in which a learner meets them. */
    keys: string[];
    keyOf(kind: string, level: string): string;
    resolve(): string | null;
  };
  papers: Record<string, { name: string; totalSecs: number; sections: unknown[] }>;
  grammar: Record<string, GrammarPoint[]>;
  errDemo: Record<string, DemoWrongAnswer[]>;
  /** The key of the level that the address of the page names. */
  resolve(): string | null;
};

declare global {
  interface Window {
    ExamData?: ExamCatalogue;
  }
}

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

export function keyOf(kind: string, level: string): string {
  return kind === 'hskk' || kind === 'bct' ? `${kind}_${level}` : kind + level;
}

/** Values are taken from the address as they stand; an empty one counts as absent. */
export function resolve(query: string): string | null {
  const value = (name: string) => query.match(new RegExp(`[?&]${name}=([^&]+)`))?.[1];
  const [lv, kind, level] = [value('lv'), value('kind'), value('level')];
  if (lv) return lv.startsWith('hsk') ? lv : `hsk${lv}`;
  if (!level) return null;
  return kind ? keyOf(kind, level) : `hsk${level}`;
}

export function examCatalogue(query = () => location.search): ExamCatalogue {
  const named = Object.entries(levels).flatMap(([kind, labels]) =>
    Object.entries(labels).map(([level, label]) => [keyOf(kind, level), label] as const),
  );
  const papers = Object.entries(codes).flatMap(([level, list]) => [
    [`hsk${level}_full`, `HSK ${level} · 完整卷`],
    ...list.split(' ').map((code) => [`hsk${level}_${code}`, `HSK ${level} · ${code}`]),
  ]);
  const here = () => resolve(query());
  return {
    META: {
      kinds: Object.entries(levels).map(([kind, labels]) => ({
        kind,
        name: kind.toUpperCase(),
        levels: Object.keys(labels).map((level) => Number(level) || level),
      })),
      labels: Object.fromEntries([...named, ...papers]),
      keys: named.map(([key]) => key),
      keyOf,
      resolve: here,
    },
    papers: {},
    grammar: grammarPoints(),
    errDemo: { hsk1: [demoMistake] },
    resolve: here,
  };
}
