/** The official tables: which word, character and grammar point stands at which level. */
import { readFileSync } from 'node:fs';
import { stored } from './stored.ts';

export const levels = ['1', '2', '3', '4', '5', '6', '7-9'] as const;
export type Level = (typeof levels)[number];
/** 1 to 7, to compare levels. */
export const rank = (level: Level) => Number.parseInt(level, 10);

const fileOf = (name: string) => `src/syllabus/official/${name}.tsv`;
const tables = new Map<string, string[][]>();

export function table(name: string): string[][] {
  let rows = tables.get(name);
  if (!rows) {
    const [, ...lines] = readFileSync(fileOf(name), 'utf8').trim().split('\n');
    rows = lines.map((line) => line.split('\t'));
    tables.set(name, rows);
  }
  return rows;
}

export type OfficialWord = {
  n: number;
  level: Level;
  /** As the list writes it, perhaps with a digit that tells it from a homograph: 点1. */
  word: string;
  /** As it stands in a text: 点. */
  text: string;
  pinyin: string;
  classes: string;
};

export const officialWords = stored(import.meta.url, 'official-words', () =>
  table('words').map(
    ([level, n, word = '', pinyin = '', classes = '']): OfficialWord => ({
      n: Number(n),
      level: level as Level,
      word,
      text: word.replace(/\d+$/, ''),
      pinyin,
      classes,
    }),
  ),
);
export const wordByNumber = new Map(officialWords.map((word) => [word.n, word]));
