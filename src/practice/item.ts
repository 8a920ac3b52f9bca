/** What the practice runner asks. Questions made from the base of words are items as they stand. */

import type { Parts } from '@/questions/explained';
import type { UnifiedOption } from '@/questions/unified';
import type { LiteQuestionRecord } from '@/syllabus/items/item';
import type { Way } from './ways';

/** Something to read, see or hear. The device speaks `say`. */
export type Material =
  { text: string } | { image: string; seen?: string } | { kind: 'audio'; refId: string; say: string };

export type Item = Omit<LiteQuestionRecord, 'type' | 'rm' | 'materials' | 'correct' | 'options'> & {
  /** What it trains, as the table of question types names it. */
  type: string;
  rm: Way;
  materials: Material[];
  options?: UnifiedOption[];
  /** The right-hand side of pairs. */
  partners?: UnifiedOption[];
  correct: string | string[] | Record<string, string>;
  /** One reason more than the explanation gives, in the reader's language. */
  why?: string;
  /** The text that the item is about. One that is heard isn't shown before the answer. */
  passage?: { lines: Parts[]; audio?: string; heard: boolean };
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
  /** An earlier word is written alike and read otherwise: 还 is hái before it is huán. */
  isDouble?: true;
  /** The unit of its level's learning path that teaches it; they count from 0. */
  unit?: number;
  /** Words that can stand beside it and each other as wrong answers, with their meanings: three or more. */
  others: [text: string, meaning: string][];
  /** A sentence that shows it. */
  sentence?: { zh: string; pinyin: string; meaning: string };
};

export type Sound = { text: string; recording?: string };

/** What has to be heard before one can answer. */
export function soundOf({ materials, passage }: Pick<Item, 'materials' | 'passage'>): Sound | undefined {
  const spoken = materials.find((material) => 'say' in material);
  if (spoken) return { text: spoken.say, recording: spoken.refId };
  if (!passage?.heard) return undefined;
  return { text: passage.lines.map(({ zh }) => zh).join(''), recording: passage.audio };
}
