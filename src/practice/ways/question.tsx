/** Everything that the question types know how to draw and to judge. */
import { Controls } from '@/questions/controls';
import { grade } from '@/questions/grader';
import type { ResponseMode } from '@/questions/types';
import type { UnifiedQuestion } from '@/questions/unified';
import type { Item } from '../item';
import type { AnswerWay } from './way';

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
  correct: item.grading ?? item.correct,
  analysis: item.analysis.text,
});

const isEmpty = (answer: unknown) =>
  answer == null || (typeof answer === 'object' ? !Object.keys(answer).length : !String(answer).trim());

export const question = (isInstant = false): AnswerWay => ({
  isInstant,
  isComplete: (answer, { rm, options = [] }) =>
    rm === 'order' || rm === 'match'
      ? !!answer && Object.keys(answer).length === options.length
      : !isEmpty(answer),
  judge(answer, item) {
    const { correct, pending } = grade(questionOf(item), answer);
    return pending ? null : correct;
  },
  View: ({ item, answer, held, judged, set }) => (
    <Controls question={questionOf(item)} answer={answer} held={held} judged={judged} set={set} />
  ),
});
