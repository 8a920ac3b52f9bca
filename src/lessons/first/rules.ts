/** The first lesson on a page of its own: its data, and what can be said of it without a page. */
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readRecord, type Store, writeJson } from '@/lib/device/storage';

export type Line = { zh: string; py: string; fr?: string; audio?: string };
export type RingItem = { kind: string; t: string; py?: string; fr?: string; ref?: string };
export type Word = {
  id: string;
  hanzi: string;
  py: string;
  fr?: string;
  audio?: string;
  ring: RingItem[];
  chars: { c: string; fr?: string; hint?: string }[];
  examples: Line[];
};
export type Point = {
  name_fr: string;
  name_zh: string;
  pattern: string;
  /** Begins with "TODO" while the pattern is still to be validated. */
  pattern_src?: string;
  explanation_fr: string;
  examples: Line[];
};
export type FirstLesson = {
  words: Word[];
  grammar: Point[];
  mini_text: Line[];
  duration_min: number;
  hsk_level: number | string;
};

export const tabs = ['mots', 'vocab', 'gram'] as const;
export type Tab = (typeof tabs)[number];

/** The place of a node on its circle, clockwise from the top, in percent of the map. */
export function nodeAt(place: number, count: number): { left: string; top: string } {
  const angle = (2 * Math.PI * place) / count - Math.PI / 2;
  const at = (share: number) => `${(50 + 41 * share).toFixed(1)}%`;
  return { left: at(Math.cos(angle)), top: at(Math.sin(angle)) };
}

const seenKey = 'korva_lecon1_seen_v1' as LearnerKey<'laterLast'>;

/** The words whose sheet has been opened, by id. */
export const readSeen = (store: Store | undefined): Record<string, unknown> => readRecord(store, seenKey);
export const keepSeen = (seen: Record<string, unknown>, store: Store | undefined) =>
  writeJson(store, seenKey, seen);

export function seenShare(words: Word[], seen: Record<string, unknown>): { count: number; percent: number } {
  const count = words.filter(({ id }) => seen[id]).length;
  return { count, percent: Math.round((100 * count) / (words.length || 1)) };
}

/** The word that an address asks for. */
export function askedWord(words: Word[], search: string): Word | undefined {
  const asked = search.match(/[?&]fiche=([^&]*)/)?.[1];
  try {
    const hanzi = decodeURIComponent(asked ?? '');
    return words.find((word) => word.hanzi === hanzi);
  } catch {
    return undefined;
  }
}

export const isFirstLesson = (file: unknown): file is FirstLesson =>
  isRecord(file) && Array.isArray(file['words']) && Array.isArray(file['grammar']);
