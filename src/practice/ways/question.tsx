/** Everything that the question types know how to draw and to judge. */
import { hasChinese } from '@/lib/text';
import { Controls } from '@/questions/controls';
import { isDictated } from '@/questions/dictation';
import { partsOf } from '@/questions/explained';
import { grade } from '@/questions/grader';
import type { RawAnswer } from '@/questions/record';
import { isTranslation } from '@/questions/translation/judge';
import type { ResponseMode } from '@/questions/types';
import type { UnifiedQuestion } from '@/questions/unified';
import type { Item } from '../item';
import type { AnswerWay } from './way';

/**
 * Gives an item the shape that `grade` and `Controls` take. Each call makes a new object, so
 * `judge` can replace its `correct` without changing the item.
 */
export const questionOf = (item: Item): UnifiedQuestion => ({
  id: item.id,
  type: item.type,
  responseMode: item.rm as ResponseMode,
  series: 'practice',
  level: `hsk${item.level}`,
  stem: item.stem,
  materials: [],
  options: item.options ?? [],
  partners: item.partners ?? [],
  correct: item.correct,
  analysis: item.analysis.text,
});

/**
 * Null, undefined, blank text, an empty list and a record without keys are empty. The number 0 is
 * not, as it is looked at as the text "0".
 */
const isEmpty = (answer: unknown) =>
  answer == null || (typeof answer === 'object' ? !Object.keys(answer).length : !String(answer).trim());

/**
 * An item with `grading.ways` is judged as a translation and goes no further. A dictation is first
 * compared with its characters; if that fails, it goes to `grade` like everything else. Null means
 * that `grade` left the answer pending.
 */
const judge = (answer: RawAnswer, item: Item): boolean | null => {
  if (item.grading?.ways) return isTranslation(item, String(answer ?? ''));
  const question = questionOf(item);
  if (item.type === 'listen_dictation_input') {
    const typed = String(answer ?? '');
    if (isDictated(typed, String(item.correct))) return true;
    // For learners without a Chinese keyboard.
    const { pinyin } = partsOf(item.analysis.text);
    // Only an answer without Chinese is held against the pinyin: "wo hen hao" passes for 我很好。,
    // while 我很老 is still compared with the characters.
    if (pinyin && !hasChinese(typed)) question.correct = { pinyin, tones: false };
  }
  const { correct, pending } = grade(question, answer);
  return pending ? null : correct;
};

const View: AnswerWay['View'] = ({ item, answer, held, judged, right, set }) => (
  <Controls
    question={questionOf(item)}
    answer={answer ?? undefined}
    held={held}
    judged={judged}
    isRight={right}
    set={set}
  />
);

/** One choice: a touch is the answer. */
export const choice: AnswerWay = { isInstant: true, isComplete: (answer) => !isEmpty(answer), judge, View };

export const task: AnswerWay = {
  takesWork: true,
  // Ordering and matching need an entry for each option: with four options, three entries aren't
  // enough. `Object.keys` counts those of a list as well as of a record. For the rest, anything
  // that isn't empty will do.
  isComplete: (answer, { rm, options = [] }) =>
    rm === 'order' || rm === 'match'
      ? !isEmpty(answer) && Object.keys(answer as object).length === options.length
      : !isEmpty(answer),
  judge,
  View,
};
