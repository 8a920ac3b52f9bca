/** The wrong answers that exams leave on the device, and what they are called there. */

export const autoKey = 'korv_err_auto';
export const bookKey = 'korv_error_book_v2';
export const masteredKey = 'korv_err_mastered';

/** An entry of the list that the exam screen appends to. Lists of earlier releases may lack any member. */
export type AutoWrongRecord = {
  c?: string;
  key?: string;
  q?: string;
  mine?: string;
  right?: string;
  analysis?: string;
  date?: string;
  opts?: string[];
  ans?: number;
  type?: string;
};

/** An entry of the list that the grader keeps, and the form of a question in the account's error book. */
export type UnifiedWrongRecord = {
  qid?: string;
  type?: string;
  scene?: string | string[];
  /** The category where it differs from the type. */
  cat?: string;
  stem?: string;
  materials?: unknown[];
  options?: unknown[];
  /** A letter by place, a number or the text of an option. */
  correct?: unknown;
  userAnswer?: unknown;
  correctAnswer?: unknown;
  score?: number;
  maxScore?: number;
  level?: string;
  series?: string;
  analysis?: string;
  ts?: number | string;
  q?: string;
  /** The account has it: the server graded the sitting, or the push-up after a sign-in has sent it. */
  synced?: boolean;
};
