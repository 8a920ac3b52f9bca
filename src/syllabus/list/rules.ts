/** What the three lists show: which rows, and which of them a search keeps. */
import { levelKeys, writeKeys } from '../levels';
import type { SyllabusRecord } from '../syllabus-record';

/** Characters have two lists, to recognise and to write. */
const members = {
  vocab: 'vocab',
  read: 'readChars',
  write: 'writeChars',
  grammar: 'grammar',
} as const;
export type Kind = keyof typeof members;
type Records = { [K in Kind]: SyllabusRecord[(typeof members)[K]][string][number] };

export const levelsOf = (kind: Kind) => (kind === 'write' ? writeKeys : levelKeys);

/** A record with its place: the key of its level and its index there. */
export type Row<K extends Kind = Kind> = {
  of: Records[K];
  lv: string;
  i: number;
  /** What a search goes through, and the number that names it exactly. */
  text: string;
  number?: string;
};

const sought: { [K in Kind]: (record: Records[K]) => Pick<Row, 'text' | 'number'> } = {
  vocab: ({ w, p = '', pos = '' }) => ({ text: `${w} ${p} ${pos}` }),
  read: ({ c, n }) => ({ text: c, number: String(n) }),
  write: ({ c, n }) => ({ text: c, number: String(n) }),
  grammar: ({ cat = '', name = '', item = '', content = '' }) => ({
    text: `${cat} ${name} ${item} ${content}`,
  }),
};

/** The rows of every level, in the order of the document. */
export function rowsOf<K extends Kind>(kind: K, syllabus: SyllabusRecord): Row<K>[] {
  const lists = (syllabus[members[kind]] ?? {}) as Record<string, Records[K][]>;
  return levelsOf(kind).flatMap((lv) =>
    (lists[lv] ?? []).map((of, i) => {
      const { text, number } = sought[kind](of);
      return { of, lv, i, text: text.toLowerCase(), number };
    }),
  );
}

/** Keyboards may write à as two signs; the lists have it as one. */
export function search<K extends Kind>(rows: Row<K>[], query: string): Row<K>[] {
  if (!query) return rows;
  const part = query.normalize('NFC').toLowerCase();
  return rows.filter(({ text, number }) => text.includes(part) || number === query);
}

const classes: Record<string, string> = {
  名: 'nom',
  动: 'verb',
  形: 'adj',
  副: 'adv',
  数: 'num',
  代: 'pron',
};
/** The colour of a word's part of speech. */
export const posKind = (pos: string) => classes[pos.charAt(0)] ?? 'func';

export type Box = { cat: string; lv: string; rows: Row<'grammar'>[] };

/** Neighbours of one category and level stand in one box; a point without a category joins the box before it. */
export function boxesOf(rows: Row<'grammar'>[]): Box[] {
  const boxes: Box[] = [];
  for (const row of rows) {
    const last = boxes.at(-1);
    const cat = row.of.cat || last?.cat || '';
    if (last?.cat === cat && last.lv === row.lv) last.rows.push(row);
    else boxes.push({ cat, lv: row.lv, rows: [row] });
  }
  return boxes;
}
