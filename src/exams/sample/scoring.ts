/** What an exam came to. Answers are kept by the place of their question, as texts. */
import { type Asked, isFree } from './paper';

export type Answers = Record<number, string>;

export type Judged = { question: Asked; userAnswer?: string; isCorrect: boolean };

export type ExamResults = {
  /** On the scale of the paper. */
  score: number;
  correct: number;
  wrong: number;
  unanswered: number;
  /** Percent of the answered questions. */
  accuracy: number;
  results: Judged[];
  /** In whole minutes. */
  duration: number;
};

/**
 * Answers are kept as texts, so a boolean key is compared as 'true' or 'false'. Without a key
 * nothing given can match.
 */
const isRight = ({ answer }: Asked, given: string) =>
  given === (typeof answer === 'boolean' ? String(answer) : answer);

export function grade(
  questions: readonly Asked[],
  answers: Answers,
  totalScore: number,
  milliseconds: number,
): ExamResults {
  const results = questions.map((question, i): Judged => {
    const userAnswer = answers[i];
    return { question, userAnswer, isCorrect: !!userAnswer && isRight(question, userAnswer) };
  });
  // Free questions stay in `results` for display but leave every count below.
  const judged = results.filter(({ question }) => !isFree(question));
  const answered = judged.filter(({ userAnswer }) => userAnswer).length;
  const correct = judged.filter(({ isCorrect }) => isCorrect).length;
  // `|| 1` avoids dividing zero by zero when a paper has only free questions; the score is then 0.
  // Accuracy needs the same care when nothing was answered. With 2 right, 1 wrong and 1 open, the
  // score is 50 of 100 and the accuracy 67.
  return {
    score: Math.round((correct / (judged.length || 1)) * totalScore),
    correct,
    wrong: answered - correct,
    unanswered: judged.length - answered,
    accuracy: answered ? Math.round((100 * correct) / answered) : 0,
    results,
    duration: Math.round(milliseconds / 60_000),
  };
}

export type Band = 'good' | 'fair' | 'poor';
/**
 * Both limits belong to the better band: 80 is `good`, 60 is `fair`, 59 is `poor`.
 */
export const bandOf = (accuracy: number): Band =>
  accuracy >= 80 ? 'good' : accuracy >= 60 ? 'fair' : 'poor';
