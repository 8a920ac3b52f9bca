/** Sample questions of the contract "question-v1", on which the practice centres of all areas can be tried. */

export type TranslatableText = string | { zh: string; translations?: Record<string, string> };

export type PracticeCentre = {
  /** "mixed" draws from all centres. */
  id: string;
  color: string;
  icon: string;
  name_zh: string;
  name_en: string;
};

export type MockOption = {
  letter?: string;
  id?: string;
  zh: string;
  pinyin?: string;
  translations?: TranslatableText | Record<string, string>;
};
export type MockItem = { id: string; zh: string };

/** A letter, letters, a text, words in their order, or pairs from left to right. */
export type MockAnswer = string | string[] | Record<string, string> | undefined;

export type MockQuestion = {
  question_id: string;
  type: string;
  primary_center: string;
  /** Only "published" ones are asked. */
  qa_status: string;
  prompt: TranslatableText;
  passage?: TranslatableText;
  read_text?: { zh: string; pinyin: string };
  audio_required?: boolean;
  audio_text?: string;
  /** "choice", "multi_select", "input", "ordering", "matching" or "speech". */
  answer_mode: string;
  grading_mode?: string;
  options?: MockOption[];
  left_items?: MockItem[];
  right_items?: MockItem[];
  answer?: MockAnswer;
  answer_variants?: string[];
  explanation?: TranslatableText;
  skills?: string[];
};

export type PracticeAnswerRecord = {
  question_id: string;
  type: string;
  center: string;
  user_answer: MockAnswer;
  correct_answer: MockAnswer;
  is_correct: boolean;
  timestamp: string;
};
