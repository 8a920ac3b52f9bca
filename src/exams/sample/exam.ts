/** The sample exam as its screens and the other scripts of the page know it. */
import type { ComponentChild } from 'preact';
import type { Hsk3HistoryRecord } from './history';
import type { Level, levels } from './levels';
import type { Asked, Hsk3SamplePaperRecord } from './paper';
import type { Answers, ExamResults } from './scoring';

/**
 * Its methods are plain properties that can be exchanged at run time, as `keepToOpenLevels` does
 * with `selectLevel`. Call them through the object rather than keeping a copy from earlier.
 */
export type SampleExam = {
  currentLevel: Level | null;
  examData: Hsk3SamplePaperRecord | null;
  /** Place of the question on screen, from 0. */
  currentQuestion: number;
  answers: Answers;
  startTime: number;
  timerInterval: number | undefined;
  isExamStarted: boolean;
  isExamFinished: boolean;
  levels: typeof levels;
  allQuestions: Asked[];
  examResults: ExamResults | null;
  isAudioPlaying: boolean;
  audioSpeed: number;
  useDualVoice: boolean;
  /** Only open levels can be chosen. */
  __publicV1?: boolean;

  init(): void;
  autoSelectUserLevel(): void;
  renderLevelSelector(): void;
  /**
   * The gate takes this function off the object and calls it bare, so an implementation must not
   * count on `this`. Once wrapped, it does nothing for a level that is closed or unknown, and the
   * inner function gets the `num` of the level found, whatever form the caller passed.
   */
  selectLevel(num: number | string): void;
  renderPaperList(): void;
  startPaper(file: string): Promise<void>;

  sectionLabel(name: string): string;
  partLabel(name: string): string;
  questionStemHtml(question: Asked): ComponentChild;
  imageHtml(question: Asked): ComponentChild;
  renderExamInfoPage(): void;
  startExam(): void;
  startTimer(): void;
  renderQuestion(): void;
  renderQuestionInput(question: Asked): ComponentChild;

  playListeningAudio(): void;
  setAudioSpeed(speed: number): void;
  toggleDualVoice(): void;
  stopListeningAudio(): void;

  selectAnswer(answer: string): void;
  saveWritingAnswer(text: string): void;
  prevQuestion(): void;
  nextQuestion(): void;

  submitExam(): void;
  /** Tells whether the result is kept. */
  saveExamResult(): boolean;
  getExamHistory(): Hsk3HistoryRecord[];
  /**
   * Called straight from the button in the history view, which asks nothing itself beforehand.
   */
  clearExamHistory(): void;

  openShareModal(): void;
  closeShareModal(): void;
  generateShareImage(): void;
  saveShareImage(): void;
  nativeShare(): Promise<void>;

  renderResult(): void;
  reviewQuestions(): void;
  renderHistoryPage(): void;
};

declare global {
  interface Window {
    /**
     * Optional, because a script may run before the exam is set; `keepToOpenLevels` accepts
     * undefined for the same case.
     */
    HSK3Exam?: SampleExam;
  }
}
