/*
 * Judges questions with one right option, where the answer is the key of that option.
 */
import { accept } from '../../rule';
import { chooseOne, optionText, rightPlace } from '../one-of';
import type { QuestionType } from '../type';
import { Choice } from './view';

/** One option of several; the key is that of the right one. */
export const selectOne: QuestionType<string> = {
  name: { fr: 'Choix multiple', en: 'Multiple choice', 'zh-CN': '选择题' },
  task: chooseOne,
  showsTask: false,
  // Without a right option the place is -1, which finds nothing in the list, so the key stays
  // undefined.
  fromPaper: (question) => ({ correct: question.interaction.options?.[rightPlace(question)]?.key }),
  rule: ({ correct }) => accept([correct]),
  model: ({ correct }) => (typeof correct === 'string' ? correct : undefined),
  restore: (kept) => (typeof kept === 'string' ? kept : undefined),
  inWords: optionText,
  View: Choice,
};
