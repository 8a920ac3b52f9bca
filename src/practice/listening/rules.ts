/** A run through at most fifteen sentences. */
import { normZh } from '@/lib/text';
import type { ListeningQuestion } from './questions';

export const speeds = [0.8, 1, 1.2];
const longestRun = 15;
const points = 10;

export type Run = {
  questions: readonly ListeningQuestion[];
  score: number;
  /** Questions answered. */
  count: number;
  correct: number;
  /** What was chosen or written for the question on screen, once it is answered. */
  given?: string;
  right?: boolean;
};

export const newRun = (questions: readonly ListeningQuestion[]): Run => ({
  questions,
  score: 0,
  count: 0,
  correct: 0,
});

export const lengthOf = ({ questions }: Run): number => Math.min(longestRun, questions.length);
export const isOver = (run: Run): boolean => run.count >= lengthOf(run);

/** The place of the question on screen, from 1. It stays until the learner goes on. */
export const placeOf = ({ given, count }: Run): number => (given === undefined ? count + 1 : count);
export const currentOf = (run: Run): ListeningQuestion | undefined => run.questions[placeOf(run) - 1];

export const nextSpeed = (speed: number): number => speeds[(speeds.indexOf(speed) + 1) % speeds.length]!;

/** The run after an answer. A question takes one. */
export function answered(run: Run, given: string): Run {
  const question = currentOf(run);
  if (!question || run.given !== undefined) return run;
  const right =
    question.type === 'dictation' ? normZh(given) === normZh(question.answer) : given === question.answer;
  return {
    ...run,
    given,
    right,
    count: run.count + 1,
    correct: run.correct + (right ? 1 : 0),
    score: run.score + (right ? points : 0),
  };
}

export const wentOn = ({ given, right, ...run }: Run): Run => run;

export const accuracyOf = ({ correct, count }: Run): string =>
  `${count ? Math.round((correct / count) * 100) : 0}%`;

/** What stands between a model answer and the sentence after it: nothing where the answer ends by itself. */
export const stopAfter = (answer: string): string =>
  /[.。!！?？…]$/.test(answer) ? '' : /\p{Script=Han}$/u.test(answer) ? '。' : '.';

/** "HSK1" for the key hsk1. */
export const levelLabel = (key: string): string => key.toUpperCase().replace(/^HSK79$/, 'HSK7-9');
