import type { ExamSession } from '../engine/session';
import type { Range, Section } from './sections';
import type { Sitting } from './sitting';

/** What the parts of the screen know of the exam, and what they can make it do. */
export type Exam = {
  session: ExamSession;
  sections: Section[];
  ranges: Range[];
  sitting(): Sitting;
  /** Whether a question is on screen. */
  asks(): boolean;
  goToQuestion(index: number): void;
  finishSection(): void;
  confirmSubmit(): void;
};
