/** The names under which scripts of a page find the question components. Each of them may be missing. */
import type { questionEngine } from './engine';
import type { grade, saveWrong } from './grader';
import type { ResponseMode } from './grading';
import type { ExamQuestionRecord } from './record';
import type { isQuestion, UnifiedQuestion } from './unified';
import type { collect } from './views';

declare global {
  interface Window {
    /** Registers the questions of a page, and draws and judges them where the unified components are missing. */
    QE?: ReturnType<typeof questionEngine>;
    /** Converts questions to the form that the next two take. */
    QuestionAdapter?: {
      fromExamPaper(question: ExamQuestionRecord, series: string, level: string): UnifiedQuestion;
    };
    /** Draws a question's materials and controls, and reads the answer from them. */
    UnifiedQRenderer?: {
      renderMaterialsOnly(container: Element, question: UnifiedQuestion): void;
      renderInteraction(container: Element, question: UnifiedQuestion): void;
      collect: typeof collect;
    };
    /** Judges an answer to a question of any type, and keeps wrong ones for the error book. */
    UnifiedGrader?: { grade: typeof grade; saveWrong: typeof saveWrong };
    /** Tells whether something has the layers of a question. */
    UnifiedQuestionSchema?: { isQuestion: typeof isQuestion };
    /** The ways in which questions are answered. */
    QuestionTypes?: ResponseMode[];
    /** The address of each picture by what it shows, which is how results and the error book keep it. */
    KorvaQuestionPictures?: Record<string, string>;
  }
}
