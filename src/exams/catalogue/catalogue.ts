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

/** What the build knows of the exams. */
export type CatalogueData = {
  /** The levels of each kind with their names. */
  levels: Record<string, Record<string, string>>;
  /** The names of the papers by their keys. */
  papers: Record<string, string>;
  grammar: ExamCatalogue['grammar'];
  errDemo: ExamCatalogue['errDemo'];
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

/** Runs on the page as it stands here, so it uses nothing from around it. */
export function createCatalogue(data: CatalogueData, query = () => location.search): ExamCatalogue {
  const keyOf = (kind: string, level: string) =>
    kind === 'hskk' || kind === 'bct' ? `${kind}_${level}` : kind + level;

  /** Values are taken from the address as they stand; an empty one counts as absent. */
  function resolve(): string | null {
    const value = (name: string) => query().match(new RegExp(`[?&]${name}=([^&]+)`))?.[1];
    const [lv, kind, level] = [value('lv'), value('kind'), value('level')];
    if (lv) return lv.startsWith('hsk') ? lv : `hsk${lv}`;
    if (!level) return null;
    return kind ? keyOf(kind, level) : `hsk${level}`;
  }

  const named = Object.entries(data.levels).flatMap(([kind, labels]) =>
    Object.entries(labels).map(([level, label]) => [keyOf(kind, level), label] as const),
  );
  return {
    META: {
      kinds: Object.entries(data.levels).map(([kind, labels]) => ({
        kind,
        name: kind.toUpperCase(),
        levels: Object.keys(labels).map((level) => Number(level) || level),
      })),
      labels: { ...Object.fromEntries(named), ...data.papers },
      keys: named.map(([key]) => key),
      keyOf,
      resolve,
    },
    papers: {},
    grammar: data.grammar,
    errDemo: data.errDemo,
    resolve,
  };
}
