/** What a learner has done in the lessons, as `korva_lecon_progress_v1` keeps it on the device. */

export type LessonSummary = { pct: number; passed: boolean; stars: number };

/** Scores are fractions; times are in ms. */
export type SessionProgress = {
  /** When the card of each word was first opened, by its characters. */
  seen: Record<string, number>;
  best?: number;
  runs?: number;
  last?: number;
  flash?: number;
};
export type ExamProgress = {
  best: number;
  runs: number;
  last?: number;
  at?: number;
  passed?: boolean;
  stars?: number;
};

/** One character of a text to say, and what was heard of it. */
export type GuideMark = { ch: string; st: 'ok' | 'sub' | 'miss' };

/** What is kept of one item of guided reading. A status stands beside the scores and never erases them. */
export type GuideScore = {
  /** The best score, 0 to 100. */
  pct?: number;
  last?: number;
  said?: string;
  marks?: GuideMark[];
  tries?: number;
  self?: boolean;
  status?: 'no-asr' | 'error' | 'recorded';
  /** One for each attempt and self-rating; without a score where it couldn't be judged. */
  history?: { pct?: number; at: number }[];
};
export type GuideJournal = { scores: Record<string, GuideScore>; at: number };
export type GuideScope = 'texte' | 'chanson';

export type LessonProgress = {
  _summary?: LessonSummary;
  _steps?: { texte?: number; chanson?: number };
  _ctx?: { best: number; runs: number };
  _exam?: ExamProgress;
  _guide?: Partial<Record<GuideScope, GuideJournal>>;
  /** The records of the sessions stand under their ids, like "S1". */
  [session: `S${string}`]: SessionProgress;
};
