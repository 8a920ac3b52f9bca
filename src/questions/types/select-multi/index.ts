/*
 * Judges questions with several right options, by comparing the chosen keys with those of the
 * paper as sets.
 */
import { accept } from '../../rule';
import { optionText } from '../one-of';
import type { QuestionType } from '../type';
import { Several } from './view';

/** Every right option and no other, in any order; the key lists theirs. */
export const selectMulti: QuestionType<string[]> = {
  name: { fr: 'Plusieurs réponses', en: 'Several answers', 'zh-CN': '多选题' },
  task: {
    fr: 'Choisissez toutes les bonnes réponses',
    en: 'Choose every right answer',
    'zh-CN': '选择所有正确的答案',
  },
  showsTask: true,
  fromPaper({ scoring }) {
    // Papers list the right keys under either name; `keys` wins where both are there.
    const { keys, values } = scoring?.correct_answer_schema ?? {};
    return { correct: keys ?? values };
  },
  // Blank entries are dropped first, so that none counts as an option one must choose.
  rule: ({ correct }) => accept([Array.isArray(correct) && correct.filter(Boolean)], 'set'),
  model: ({ correct }) => (Array.isArray(correct) ? correct : undefined),
  restore: (kept) => (Array.isArray(kept) ? kept : undefined),
  // The order is that of the answer: A and C read "A. 苹果, C. 香蕉".
  inWords: (keys, question) => keys.map((key) => optionText(key, question)).join(', '),
  View: Several,
};
