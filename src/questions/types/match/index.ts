/*
 * Reads matching questions from papers and says which pairing is right. The key and a kept answer
 * pass the same check for a record, so the rule, the model and the controls all work on one shape,
 * from left key to right key.
 */
import { isRecord } from '@/lib/device/storage';
import { pairsText } from '../../in-words';
import type { RawAnswer } from '../../record';
import { accept } from '../../rule';
import type { UnifiedOption } from '../../unified';
import type { QuestionType } from '../type';
import { Match } from './view';

export type Pairs = Record<string, string>;

const pairsOf = (value: unknown) => (isRecord(value) ? (value as Pairs) : undefined);

/** Pairs of sentences, from left to right; every one must be right. The right-hand sentences stand in the materials. */
export const match: QuestionType<Pairs> = {
  name: { fr: 'Associer', en: 'Match', 'zh-CN': '配对题' },
  task: {
    fr: 'Choisissez une phrase à gauche, puis celle qui va avec à droite',
    en: 'Choose a sentence on the left, then the one that goes with it on the right',
    'zh-CN': '先选左边的句子，再选右边对应的句子',
  },
  showsTask: true,
  fromPaper({ scoring, content }) {
    const lines = content.items.flatMap((item) => (item.kind === 'text' ? item.text.split('\n') : []));
    const partners = lines.flatMap((line): UnifiedOption[] => {
      // The line "R2: 你好！" gives the key R2 and the content 你好！; a line that doesn't begin like
      // this, such as one for L1, adds nothing.
      const [, key, content] = line.match(/^(R\d+): (.*)$/) ?? [];
      return key && content ? [{ key, content }] : [];
    });
    // `unify` spreads this over its own fields, so these partners replace its empty list.
    return { partners, correct: scoring?.correct_answer_schema?.values };
  },
  rule: ({ correct }) => accept([pairsOf(correct) as RawAnswer]),
  model: ({ correct }) => pairsOf(correct),
  restore: pairsOf,
  inWords: pairsText,
  View: Match,
};
