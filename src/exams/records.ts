import type { AskedRecord, MistakeFacts } from '@/learner/wrong-answers';
import type { LearnerKey } from '@/lib/device/keys';
import type { LocalisedText } from '@/lib/locale';
import type { RawAnswer } from '@/questions/record';

export type Tally = { correct: number; total: number; pending?: number };

/** `question_id` is the id that other records of a mistake call `qid`. */
export type ExamWrongRecord = Pick<MistakeFacts, 'answer' | 'asked'> & {
  sect: string;
  q: string;
  mine: string;
  right: string;
  analysis: string;
  question_id?: string;
  template?: string;
  section_key?: string;
  level?: string;
  kind?: string;
};

/** The outcome of one sitting, as the result screen shows it. */
export type ExamResultRecord = {
  paper: string;
  paperKey: string;
  key: string;
  kind: string;
  level: string;
  variant: string;
  href: string;
  total: number;
  /** Questions that a machine could judge. The `total` of server results counts no others. */
  judgedTotal?: number;
  /** Answers that wait for a person. */
  pending?: number;
  correct: number;
  pct: number;
  passPct: number;
  passed: boolean;
  wrongs: ExamWrongRecord[];
  /** By section name, or by section key in records of the server. */
  sections: Record<string, Tally>;
  time: string;
  durationSec: number;
  provider?: string;
  serverId?: string | number;
};

/** The last result on this device. */
export const lastResultKey = 'korv_hsk_last_result' as LearnerKey<'later'>;

export type PaperMeta = {
  name?: LocalisedText | string;
  exam_family?: string;
  level?: string | number;
  variant?: string;
  pass_pct?: number;
};

/** Numbers of the database may arrive as text. */
type Numeric = number | string | null;
export const numberOf = (value: unknown) => Number(value) || 0;

type ServerTallies = Record<string, { correct?: Numeric; total?: Numeric; pending?: Numeric }>;

export const talliesOf = (sections: ServerTallies = {}): Record<string, Tally> =>
  Object.fromEntries(
    Object.entries(sections).map(([key, tally]) => [
      key,
      { correct: numberOf(tally?.correct), total: numberOf(tally?.total) },
    ]),
  );

/** A row of `exam_result`: one sitting that the server has graded. */
export type ExamResultRow = {
  id: number | string;
  attempt: number;
  exam_key: string;
  paper_key: string;
  created_at: string | null;
  submitted_at: string | null;
  total_count: Numeric;
  correct_count: Numeric;
  max_score: Numeric;
  total_score: Numeric;
  grading_meta: {
    sections?: ServerTallies;
    /** An answer that waits for a person is neither right nor wrong. */
    per_question?: { qid: string; correct: boolean | string | null; mode?: string }[];
    pending?: Numeric;
    duration_sec?: Numeric;
  } | null;
  questions_snapshot: QuestionSnapshot[] | null;
  answers: Record<string, RawAnswer> | null;
  grading_provider: string | null;
};

export type QuestionSnapshot = {
  qid: string;
  section_key?: string;
  mode?: string;
  snapshot?: {
    title?: string;
    stem?: string;
    options?: { key: string; label?: string }[];
    correct?: RawAnswer;
    analysis?: string;
    asked?: AskedRecord;
  };
};

/** What the server answers to a submitted sitting. */
export type GradedExam = {
  result_id: number | string;
  attempt?: number;
  result?: {
    total?: number;
    correct?: number;
    pending?: number;
    pct?: number;
    passed?: boolean | string;
    sections?: ServerTallies;
    grading_provider?: string;
    attempt?: number;
  };
  paper?: { paper_meta?: PaperMeta };
};

/** Where a paper is taken, from any page in `learn/`. */
export const examAddress = (paperKey: string) => `exam-test.html?paper=${encodeURIComponent(paperKey)}`;
