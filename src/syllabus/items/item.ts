/** Questions made from the base of words, in the one form that drills, the practice runner and the placement test share. */

import { diceFor, shuffled } from '@/lib/chance';
import { french } from '@/lib/french';
import type { Language } from '@/questions/translation/said';
import type { Own, Pool } from './pool';

export type EngineCode =
  | 'vocab_pick'
  | 'common_multi_select'
  | 'read_cloze_pick'
  | 'order_input'
  | 'write_pinyin_input'
  | 'listen_dictation_input'
  | 'translate_cn_to_foreign_input'
  | 'translate_foreign_to_cn_input';

export type LiteQuestionRecord = {
  id: string;
  type: EngineCode;
  /** How it is answered. */
  rm: 'select_one' | 'select_multi' | 'order' | 'type_text';
  /** What to do. */
  stem: string;
  /** A text to read, or something to hear: a recording, or the Chinese that the device speaks where there is none. */
  materials: ({ text: string } | { kind: 'audio'; refId: string; say: string })[];
  /** The choices, or the pieces to arrange. */
  options?: { key: string; content: string }[];
  /** The right key, all right keys, the pieces in their order, or the text. */
  correct: string | string[];
  /** All ways to say a translation. */
  grading?: { mode: 'keywords'; language: Language; ways: string[] };
  analysis: { text: string };
  /** The word or the sentence that it is made from. Whoever has seen one of its questions knows the others. */
  sourceRef: string;
  level: number;
  /** The words that it trains. */
  words: string[];
};

/** A question before it is worded for somebody. In some languages it can't be asked. */
export type Question = (reader: Wording) => LiteQuestionRecord | undefined;

/** Makes all questions of one type from some words of a level, each from one word or sentence. */
export type Generator = (words: Own) => Question[];
/** Makes all questions of one type that set words of a level beside each other. */
export type GroupGenerator = (pool: Pool) => Question[];

/** Whom a question speaks to. `all` gives the instructions in Chinese and the meanings in French and English. */
export type Reader = 'fr' | 'en' | 'all';
/** `zh` gives the instructions in Chinese and the meanings in English. */
export type Wording = Reader | 'zh';
export type Meaning = { fr: string; en: string };
export const meaningFor = ({ fr, en }: Meaning, reader: Wording) =>
  reader === 'all' ? (fr === en ? fr : `${fr} / ${en}`) : reader === 'fr' ? fr : en;

/** What a word means, as a question may put it: an example, as in “often (不常, 常来)”, would give the word away. */
export const untold = ({ fr, en }: Meaning): Meaning => {
  const alone = (meaning: string) =>
    meaning.replace(/\s*;?\s*\([^)]*\p{Script=Han}[^)]*\)/gu, '').trim() || meaning;
  return { fr: alone(fr), en: alone(en) };
};

/** The instruction in the language of its reader. */
export const stemFor = (stem: Record<Reader, string>, reader: Wording) =>
  reader === 'fr' ? french(stem.fr) : stem[reader === 'zh' ? 'all' : reader];

/** The right answer among wrong ones, each under a letter. `id` is that of the question. */
export function choices(right: string, wrong: string[], id: string) {
  const all = shuffled([right, ...wrong], diceFor('places of answers', id));
  const letter = (i: number) => 'ABCDEF'[i]!;
  return {
    options: all.map((content, i) => ({ key: letter(i), content })),
    correct: letter(all.indexOf(right)),
  };
}
