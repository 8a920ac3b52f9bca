import type { ComponentChild } from 'preact';
import type { LocalisedText } from '@/lib/locale';
import type { ExamQuestionRecord, RawAnswer } from '../record';
import type { Rule } from '../rule';
import type { UnifiedOption, UnifiedQuestion } from '../unified';

/** What grading needs to know of a question. */
export type Gradable = Pick<UnifiedQuestion, 'options' | 'partners' | 'correct'>;

/** A way to answer questions. `Answer` is what its controls collect. */
export type QuestionType<Answer extends RawAnswer = RawAnswer> = {
  /** What such a question is called. */
  name: Required<LocalisedText>;
  /** What it asks to do, and whether it says so on screen; screen readers always tell it. */
  task: Required<LocalisedText>;
  showsTask: boolean;
  /** What a paper's question tells in the way of this type: its key, and its options where they aren't the given ones. */
  fromPaper(question: ExamQuestionRecord, options: UnifiedOption[]): Partial<Gradable>;
  /** What makes an answer right, on the page and on the server. Nothing, when only a person can tell. */
  rule(question: Gradable): Rule | undefined;
  /** One right answer. */
  model(question: Gradable): Answer | undefined;
  /** An answer that was kept, perhaps in an older form, as the controls collect it now. */
  restore(kept: RawAnswer, question: Gradable): Answer | undefined;
  inWords(answer: Answer, question: Gradable): string;
  /** The controls: state in, markup out. */
  View(props: ViewProps<Answer>): ComponentChild;
};

export type ViewProps<Answer extends RawAnswer = RawAnswer> = {
  question: Pick<UnifiedQuestion, 'id' | 'options' | 'partners'>;
  answer: Answer | undefined;
  /** In matching questions, the left-hand item that waits for its partner. */
  held?: string;
  /** Only once the answer is judged; then it shows what was right in it and what was wrong. */
  judged?: Judged<Answer>;
  set(answer: Answer | undefined, held?: string): void;
};

export type Judged<Answer> = { isRight: boolean; model: Answer | undefined };

/** The class of a control after judging: what is right shows, chosen or not, and what was chosen wrongly. */
export const verdict = (judged: unknown, isRight: boolean, isChosen: boolean): string =>
  judged && isRight ? ' correct' : judged && isChosen ? ' wrong' : '';
