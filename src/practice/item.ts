/** What the practice runner asks. Questions made from the base of words are items as they stand. */
import type { LiteQuestionRecord } from '@/syllabus/items/item';
import type { Way } from './ways';

/** Something to read, see or hear. The device speaks `say`. */
export type Material = { text: string } | { image: string } | { kind: 'audio'; refId: string; say: string };

export type Item = Omit<LiteQuestionRecord, 'type' | 'rm' | 'materials' | 'correct'> & {
  /** What it trains, as the table of question types names it. */
  type: string;
  rm: Way;
  materials: Material[];
  /** The right-hand side of pairs. */
  partners?: { key: string; content: string }[];
  correct: string | string[] | Record<string, string>;
  /** One reason more than the explanation gives, in the reader's language. */
  why?: string;
  /** So many seconds are given for an answer. */
  seconds?: number;
};

/** A word of a level as the runner needs it. */
export type PracticeWord = {
  text: string;
  /** The official word, where it is written in another way: 没（有）. */
  name?: string;
  pinyin: string;
  meaning: string;
  /** Three words that can stand beside it as wrong answers, with their meanings. */
  others: [text: string, meaning: string][];
  /** A sentence that shows it. */
  sentence?: { zh: string; pinyin: string; meaning: string };
};

export const spokenOf = ({ materials }: Pick<Item, 'materials'>): string =>
  materials.map((material) => ('say' in material ? material.say : '')).join('');
