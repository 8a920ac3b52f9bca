/** The bank of the quick practice: cards with one question and four answers, by level and category. */

/** A text, or one for each language; "zh" is the interface in Chinese. */
export type QuickText = string | Partial<Record<'fr' | 'en' | 'zh', string>>;

export type QuickItem = {
  q: QuickText;
  opts: QuickText[];
  /** The place of the right option. */
  ans: number;
  /** What is read aloud. */
  speak: string;
  explain: { word: string; trans: QuickText; def: QuickText; gram: string; tip: string };
  /** Set on items that came from the account's question bank. */
  _cloud?: boolean;
  _id?: string;
};

export const quickCategories = ['vocab', 'pinyin', 'sentence'] as const;
type Shelf = Partial<Record<string, QuickItem[]>>;

export type QuickData = {
  /** How many questions fit into so many minutes. */
  DUR_PLAN: Record<string, { total: number }>;
  META: Record<string, { label: string; cats: readonly string[] }>;
  BANK: Record<string, Shelf>;
};

declare global {
  interface Window {
    QUICK_DATA?: QuickData;
  }
}

export const quickData = (levels: string[]): QuickData => ({
  DUR_PLAN: { 10: { total: 20 }, 30: { total: 60 }, 50: { total: 100 } },
  META: Object.fromEntries(
    levels.map((level) => [level, { label: `HSK ${level === '7' ? '7-9' : level}`, cats: quickCategories }]),
  ),
  BANK: {},
});

/*
 * Written into the file of each level as it stands, beside its items. So it uses nothing from outside itself. Items that
 * are there already stay in front.
 */
export function addQuickItems(level: string, own: Shelf): void {
  const bank = window.QUICK_DATA!.BANK;
  bank[level] = bank[level] || {};
  for (const name of Object.keys(own)) bank[level][name] = (bank[level][name] || []).concat(own[name]!);
}
