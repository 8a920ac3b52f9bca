import type { ComponentChild } from 'preact';
import type { RawAnswer } from '../record';
import type { UnifiedQuestion } from '../unified';

export type ViewProps = {
  question: UnifiedQuestion;
  answer: RawAnswer;
  /** In matching questions, the left-hand item that waits for its partner. */
  held?: string;
  set(answer: RawAnswer, held?: string): void;
};

/** The controls of a type of question: state in, markup out. */
export type View = (props: ViewProps) => ComponentChild;
