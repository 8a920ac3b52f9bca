/** What exam papers and their questions look like, once they are on a page. */
import type { LocalisedText } from '@/lib/locale';

export type SectionKey = 'listening' | 'reading' | 'writing';

export type ExamPaperRecord = {
  id?: string;
  name?: LocalisedText | string;
  /** What it is about: learners choose by it. */
  title?: LocalisedText | string;
  exam_family?: string;
  level?: number | string;
  variant?: string;
  total_duration_min?: number;
  pass_pct?: number;
  total_questions?: number;
  sections: ExamSectionRecord[];
  /** Carried by some papers; nothing reads them. */
  paper_id?: string;
  paperKey?: string;
  series?: string;
  exam_version?: string;
  pinyin_annotated?: boolean;
  totalSecs?: number;
};

export type ExamSectionRecord = {
  key: SectionKey;
  name: LocalisedText;
  icon?: string;
  minutes?: number;
  parts: ExamPartRecord[];
};

export type ExamPartRecord = { part: number; template: string; question_ids?: string[] };

/** What it says in the reader's language: like the text of a sound, never shown while the question can still be answered. */
type Meant = { meaning?: LocalisedText };
export type TextItem = { kind: 'text'; text: string } & Meant;
/** `label` is the spoken text, and `pinyin` how it is read, line by line. */
export type AudioItem = { kind: 'audio'; src: string; label: string; pinyin?: string } & Meant;
/** `label` tells what the picture shows: never shown while the question can still be answered. */
export type ImageItem = {
  kind: 'image';
  src: string;
  label: string;
  /** The same for learners who can't see it: in no language of theirs does it give the Chinese away. */
  seen?: LocalisedText;
};
export type MaterialItem = TextItem | AudioItem | ImageItem;

export type QuestionOption = { key: string; value?: string | boolean; label: LocalisedText | string };

/**
 * The right answer. Which members stand in it follows from the mode; papers from elsewhere may leave any of them out,
 * and rows of the question bank that a visitor reads have none at all.
 */
export type AnswerSchema = {
  value?: unknown;
  key?: string;
  keys?: string[];
  values?: Record<string, string> | string[];
  order?: string[];
  text?: string;
  keywords?: string[];
  minHitRate?: number;
};

export type QuestionBehavior = {
  audio_play_limit?: number;
  auto_play_audio?: boolean;
  allow_replay?: boolean;
  show_answer_immediately?: boolean;
  show_explanation_immediately?: boolean;
  retry_allowed?: boolean;
  submit_mode?: string;
  time_limit?: number;
};

/** One question: two header fields and five layers. */
export type ExamQuestionRecord = {
  id: string;
  title: LocalisedText;
  template: { name: string; pinyin_annotated?: boolean };
  content: { type: string; items: MaterialItem[] };
  interaction: { type: string; options?: QuestionOption[] };
  scoring: {
    mode: string;
    correct_answer_schema?: AnswerSchema;
    explanation?: LocalisedText;
    /** The official word that the question asks for. */
    word?: string;
  };
  behavior: QuestionBehavior;
};

/**
 * What a learner answered, kept unchanged from the controls to the saved attempt and the server: an option key, true or
 * false, a list of keys, a record from left key to right key, or a text.
 */
export type RawAnswer = string | boolean | number | string[] | Record<string, string> | null | undefined;

/** What a file of a single paper puts into the registry. */
export type PaperFileRecord = { paper: ExamPaperRecord; questions: Record<string, ExamQuestionRecord> };

/** What the list of papers tells about one of them, without its questions. */
export type PaperManifestRecord = {
  id: string;
  level: number | string;
  disabled?: boolean;
  file?: string;
  name: LocalisedText;
  title?: LocalisedText;
  total_questions: number;
  total_duration_min: number;
  hasAudio?: boolean;
  sections: { key: SectionKey; minutes: number; name: string; icon?: string; count: number }[];
};

declare global {
  interface Window {
    /** Every exam paper and question of the page. Scripts only add to it. */
    ExamPapersV2?: ExamPapers;
    KorvaPaperManifest?: { papers: PaperManifestRecord[] };
    /** Minutes of the sections of the paper named in the address, by paper and section. */
    KorvaPaperSections?: Record<string, Record<string, number>>;
  }
}

export type ExamPapers = {
  papers: Record<string, ExamPaperRecord>;
  questions: Record<string, ExamQuestionRecord>;
  questionsByPaper?: Record<string, ExamQuestionRecord[]>;
  /** Missing when a data script had to create the registry itself. */
  getPaper?(key: string): ExamPaperRecord | null;
  registerInto?(engine: { registerQuestion(question: ExamQuestionRecord): void }): void;
};
