/** The names under which scripts of a page find the question components. */
import type { questionEngine } from './engine';

type QuestionEngine = ReturnType<typeof questionEngine>;

declare global {
  interface Window {
    /** All that pages do with questions. Its script comes first; without it, the following have nothing to offer. */
    QE?: QuestionEngine;
    /** Converts questions to the form that the next two take. */
    QuestionAdapter?: QuestionEngine['adapter'];
    /** Draws a question's materials and controls, and reads the answer from them. */
    UnifiedQRenderer?: QuestionEngine['renderer'];
    /** Judges an answer to a question of any type, and keeps wrong ones for the error book. */
    UnifiedGrader?: QuestionEngine['grader'];
    /** Tells whether something has the layers of a question. */
    UnifiedQuestionSchema?: QuestionEngine['schema'];
    /** The ways in which questions are answered. */
    QuestionTypes?: QuestionEngine['types'];
  }
}
