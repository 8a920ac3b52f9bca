/** Reads a village as people write it; `src/levels/villages/README.md` tells how. */
import { french } from '@/lib/french';
import { hasChinese } from '@/lib/text';
import { filesBelow, textOf } from '../../../../build/reads.ts';
import { type TypeKey, typeKeys } from '../level-data';

export type Report = (place: string, problem: string) => void;
export type Meaning = { fr: string; en: string };
type Place = { place: string };
/** Chinese, and the same for who can’t read it yet; that is empty where nobody wrote it. */
export type Told = Meaning & { zh: string };
/** A word of the village: what it means, and the sentence that explains it wherever it is asked. */
export type OwnWord = Place & Meaning & { text: string; reading: string; def: Told };
export type WrittenItem = Place & {
  type: TypeKey;
  columns: string[];
  /** The lines below it, each with the name that it begins with. */
  notes: { def?: Told; tip?: string; hint?: Told; word?: Told };
};
export type Village = Place & { v: number; words: OwnWord[]; items: WrittenItem[] };

export const villagesFolder = 'src/levels/villages';

const columnsOf = (line: string) => line.split('|').map((column) => french(column.trim()));
const told = ([zh = '', fr = '', en = '']: string[]): Told => ({ zh, fr, en });

export function readVillage(v: number, text: string, report: Report): Village {
  const file = `${villagesFolder}/${String(v).padStart(2, '0')}.txt`;
  const village: Village = { v, place: file, words: [], items: [] };
  let type: TypeKey | undefined;
  for (const [i, written] of text.split('\n').entries()) {
    const line = written.trim();
    const place = `${file}:${i + 1}`;
    if (!line || line.startsWith('//')) continue;
    if (line.startsWith('#')) {
      type = typeKeys.find((key) => key === line.slice(1).trim());
      if (!type) report(place, `“${line}” is no type of question; they are ${typeKeys.join(', ')}`);
      continue;
    }
    const [, name, value] = line.match(/^(def|tip|hint|word) +(.+)$/) ?? [];
    const item = village.items.at(-1);
    if (item && name === 'tip') item.notes.tip = french(value!);
    else if (item && name) item.notes[name as 'def' | 'hint' | 'word'] = told(columnsOf(value!));
    else if (name) report(place, `“${name}” stands below no question`);
    else if (type) village.items.push({ place, type, columns: columnsOf(line), notes: {} });
    else {
      const columns = columnsOf(line);
      const [, text = '', reading = ''] = columns[0]!.match(/^([^[]*)(?:\[(.*)\])?$/) ?? [];
      const own = columns.slice(1);
      const [fr = '', en = ''] = hasChinese(own[0] ?? '') ? [] : own.splice(0, 2);
      village.words.push({ place, text, reading, fr, en, def: told(own) });
    }
  }
  return village;
}

/** The villages that are written. */
export const readVillages = (report: Report): Village[] =>
  filesBelow(villagesFolder).flatMap((file) => {
    const [, v] = file.match(/\/(\d\d)\.txt$/) ?? [];
    return v ? [readVillage(Number(v), textOf(file), report)] : [];
  });
