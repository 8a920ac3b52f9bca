/*
 * Describes what an exam uses of its window: papers, storage, and the optional tools that find,
 * adapt and grade questions.
 */
import type { ExamQuestionRecord, RawAnswer } from '@/questions/record';

export type UnifiedQuestion = { stem: string; correct?: unknown };
/**
 * Every field is optional, so whoever reads a grading has to choose defaults for an absent score
 * or verdict.
 */
export type Grading = {
  correct?: boolean;
  pending?: boolean;
  score?: number;
  maxScore?: number;
  detail?: unknown;
  analysis?: string;
  correctAnswer?: unknown;
};

/** What an exam needs of the page it runs on. */
export type ExamPage = Pick<Window, 'ExamPapersV2' | 'localStorage'> & {
  QE?: {
    getQuestion(id: string): ExamQuestionRecord | undefined;
    judge(question: ExamQuestionRecord, answer: RawAnswer): { isCorrect: boolean };
  };
  QuestionAdapter?: {
    fromExamPaper(question: ExamQuestionRecord, series: string, level: string): UnifiedQuestion;
  };
  UnifiedGrader?: {
    grade(question: UnifiedQuestion, answer: RawAnswer): Grading;
    saveWrong?(question: UnifiedQuestion, details: object): void;
  };
};
