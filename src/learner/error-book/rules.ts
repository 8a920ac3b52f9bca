import type { Item } from './items';

/** Marks of items that are only on the device, by question text. */
export type Marks = Record<string, unknown>;

/** No level and "all" categories let everything through. */
export type Filters = { level: string; category: string };

export const categories = ['all', 'listening', 'reading', 'grammar', 'vocab', 'exam', 'practice'] as const;

function isMastered(item: Item, marks: Marks): boolean {
  return item._pg ? item._mastered === true : Object.hasOwn(marks, item.q);
}

export type Tally = { total: number; mastered: number; pending: number; rate: number };

export function tally(items: Item[], marks: Marks): Tally {
  const total = items.length;
  const mastered = items.filter((item) => isMastered(item, marks)).length;
  return { total, mastered, pending: total - mastered, rate: total && Math.round((mastered / total) * 100) };
}

/** Mistakes of an exam are found by their section, too. */
const isOf = ({ c, asked }: Item, category: string) =>
  category === 'all' || c === category || asked?.section === category;

/** What is left to review, in the order of the items. */
export function shownItems(items: Item[], marks: Marks, { level, category }: Filters): Item[] {
  return items.filter(
    (item) => !isMastered(item, marks) && (!level || item.key === level) && isOf(item, category),
  );
}

/** The levels of the catalogue, then whatever else the items name. */
export function levelKeys(items: Item[], catalogue: string[]): string[] {
  return [...new Set([...catalogue, ...items.map(({ key }) => key).filter(Boolean)])];
}

export type Group = { key: string; items: Item[] };

/** By level, in the order of the catalogue; everything else stands together at the end, under an empty key. */
export function groups(shown: Item[], catalogue: string[]): Group[] {
  const byKey = new Map<string, Item[]>();
  for (const item of shown) {
    const group = byKey.get(item.key);
    if (group) group.push(item);
    else byKey.set(item.key, [item]);
  }
  const others = [...byKey.keys()].filter((key) => !catalogue.includes(key)).sort(byPlace);
  return [
    ...catalogue.map((key) => ({ key, items: byKey.get(key) ?? [] })),
    { key: '', items: others.flatMap((key) => byKey.get(key)!) },
  ].filter(({ items }) => items.length);
}

/** No key first, then whole numbers by size; the others keep their places. */
function byPlace(a: string, b: string): number {
  const place = (key: string) => (key === '' ? -1 : /^\d+$/.test(key) ? Number(key) : Number.MAX_VALUE);
  return place(a) - place(b);
}

/** The first passage that a question quotes for reading aloud. */
export function quoted(q: string): string {
  return q.match(/「([^」]+)」/)?.[1] ?? '';
}

/** A walk through some items, to look at them or to answer them again. */
export type Run = {
  kind: 'practice' | 'redo';
  items: Item[];
  at: number;
  /** When the question was put. */
  since: number;
  /** The right answer is shown; `picked` is the place of the option that was wrong. */
  solved: boolean;
  picked?: number;
};

/** Questions without options have nothing to choose from, so their answer shows at once; whoever tries again covers it. */
export function runAt(kind: Run['kind'], items: Item[], at: number, since = Date.now()): Run {
  return { kind, items, at, since, solved: kind === 'practice' || !items[at]?.opts?.length };
}
