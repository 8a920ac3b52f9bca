import { isRecord } from '@/lib/device/storage';
import type { LocalisedText } from '@/lib/locale';

/** A row of `lesson` with its rows of `lesson_sentence`. */
export type UnitRecord = {
  stable_key: string;
  hsk_level: string;
  title: LocalisedText;
  lesson_sentence: SentenceRecord[];
};
export type SentenceRecord = {
  sort_order: number;
  sentence: string;
  pinyin: string;
  meaning: LocalisedText;
};

/** The units among the rows, each with its sentences in order. */
export function unitsOf(rows: unknown[]): UnitRecord[] {
  const isUnit = (row: unknown): row is UnitRecord =>
    isRecord(row) &&
    typeof row['hsk_level'] === 'string' &&
    isRecord(row['title']) &&
    Array.isArray(row['lesson_sentence']);
  return rows.filter(isUnit).map((unit) => ({
    ...unit,
    lesson_sentence: [...unit.lesson_sentence].sort((a, b) => a.sort_order - b.sort_order),
  }));
}

/** The place of the unit that an address like `#unit-3` names. */
export function unitAt(hash: string): number | undefined {
  const number = hash.match(/^#unit-(\d+)$/)?.[1];
  return number ? Number(number) - 1 : undefined;
}
