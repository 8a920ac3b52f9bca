/** Characters and what may be typed for them. */
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import type { GameLevel } from '../../shared/level';
import { displayHanzi } from '../../shared/word';
import type { GameWord } from '../words';

/** `pinyin` is the first of its official readings. */
export type FallingChar = GameWord & { pinyins: string[] };

/** Pinyin as it is compared: "lǜ", "LV" and "lu:" are all "lv". */
export const toneless = (pinyin: string): string =>
  pinyin
    .normalize('NFC')
    .replace(/u:|[üǖǘǚǜ]/gi, 'v')
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z]/g, '');

/** Of the characters to read at a level, those that are a word of it by themselves. */
export function charactersOf({ vocab, readChars }: SyllabusRecord, level: GameLevel): FallingChar[] {
  const readings = new Map<string, string[]>();
  for (const { w, p } of vocab[level] ?? []) {
    const hanzi = displayHanzi(w);
    if (hanzi.length === 1 && p) readings.set(hanzi, [...(readings.get(hanzi) ?? []), ...p.split('/')]);
  }
  return [...new Set((readChars[level] ?? []).map(({ c }) => c))].flatMap((hanzi, n) => {
    const pinyins = readings.get(hanzi);
    if (!pinyins) return [];
    const pinyin = pinyins[0]!;
    return { key: `${level}:c${hanzi}`, n, hanzi, pinyin, pinyins, pos: '', trans: null, audioUrl: null };
  });
}

/** Readings that a character has in other words, which are right as well: 行 is xíng, and háng in 银行. */
export type OtherReadings = (hanzi: string) => readonly string[];

/** Reads the lines that the build has put into the page: a character, then all its readings. */
export function readReadings(lines = document.body.dataset['readings'] ?? ''): OtherReadings {
  const byHanzi = new Map(
    lines.split('|').map((line) => {
      const [hanzi = '', ...readings] = line.split(' ');
      return [hanzi, readings];
    }),
  );
  return (hanzi) => byHanzi.get(hanzi) ?? [];
}

export const isReading = (typed: string, readings: readonly string[]): boolean =>
  readings.some((reading) => toneless(reading) === toneless(typed));
