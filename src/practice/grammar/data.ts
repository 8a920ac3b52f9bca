/** The grammar points of every level, as grammar study reads them. */
import type { GrammarPoint as CataloguePoint, ExamCatalogue } from '@/exams/catalogue/catalogue';

export type GrammarExample = { zh: string; py: string };
export type GrammarPracticeItem = { q: string; opts: string[]; ans: unknown; analysis: string };

/** As the table gives it. */
export type TablePoint = {
  name: string;
  cat: string;
  /** Word classes joined by plus signs. */
  structure?: string;
  rule?: string;
  examples?: GrammarExample[] | [zh: string, py: string][];
  warn?: string;
  rightWrong?: { right: string; wrong: string; note: string }[];
  practice?: GrammarPracticeItem[];
  /** Names of related points. */
  rel?: string[];
};

export type GrammarPoint = Omit<TablePoint, 'examples'> & {
  level: string;
  levelKey: string;
  catLabel: string;
  examples?: GrammarExample[];
  rightWrong: NonNullable<TablePoint['rightWrong']>;
  practice: GrammarPracticeItem[];
  rel: string[];
};

export type GrammarData = {
  byLevel: Record<string, GrammarPoint[]>;
  byName: Record<string, GrammarPoint>;
  levels: string[];
  levelLabels: Record<string, string>;
  cats: Record<string, { label: string; items: number }>;
  catLabels: Record<string, string>;
};

declare global {
  interface Window {
    KorvaGrammarData?: GrammarData;
    /** The official points of the band 7–9, by their groups. */
    HSK7GrammarIndex?: CataloguePoint[];
  }
}

/** Runs on the page as it stands here, so it uses nothing from around it. */
export function normalisedTable(table: Record<string, TablePoint[]>): GrammarData {
  const levelLabels: Record<string, string> = {
    hsk1: 'HSK1',
    hsk2: 'HSK2',
    hsk3: 'HSK3',
    hsk4: 'HSK4',
    hsk5: 'HSK5',
    hsk6: 'HSK6',
    hsk79: 'HSK7-9',
    hskk_c: 'HSKK初级',
    hskk_m: 'HSKK中级',
    hskk_s: 'HSKK高级',
    bct_a: 'BCT(A)',
    bct_b: 'BCT(B)',
    yct1: 'YCT1',
    yct2: 'YCT2',
    yct3: 'YCT3',
    yct4: 'YCT4',
  };
  const catLabels: Record<string, string> = {
    ci: '词法',
    ju: '句法',
    xing: '句型',
    bu: '补语',
    kou: '口语',
    shang: '商务',
  };
  const toExamples = (examples: TablePoint['examples']) =>
    Array.isArray(examples?.[0])
      ? (examples as [string, string][]).map(([zh, py]) => ({ zh, py }))
      : (examples as GrammarExample[] | undefined);

  const data: GrammarData = {
    byLevel: table as Record<string, GrammarPoint[]>,
    byName: {},
    levels: Object.keys(table),
    levelLabels,
    cats: {},
    catLabels,
  };
  for (const levelKey of data.levels)
    for (const point of data.byLevel[levelKey]!) {
      const examples = toExamples(point.examples);
      Object.assign(point, {
        levelKey,
        level: levelLabels[levelKey] ?? levelKey,
        catLabel: catLabels[point.cat] ?? point.cat,
        ...(examples && { examples }),
        rightWrong: point.rightWrong ?? [],
        practice: point.practice ?? [],
        rel: point.rel ?? [],
      });
      data.cats[point.cat] ??= { label: point.catLabel, items: 0 };
      data.cats[point.cat]!.items++;
      data.byName[point.name] = point;
    }
  return data;
}

/** Adds the official points of the band to those of the exam catalogue. It runs on the page as it stands here, too. */
export function mergeIndex(index?: CataloguePoint[], catalogue?: Pick<ExamCatalogue, 'grammar'>): void {
  try {
    const grammar = catalogue?.grammar;
    if (!grammar || !index?.length) return;
    const own = grammar['hsk79'];
    if (!own?.length) grammar['hsk79'] = [...index];
    else {
      const names = new Set(own.map(({ name }) => name).filter(Boolean));
      for (const point of index)
        if (point.name && !names.has(point.name)) {
          names.add(point.name);
          own.push(point);
        }
    }
    // The band under its other name. No list of levels shows it, so there is no second tab.
    grammar['hsk7'] ??= index;
  } catch {}
}
