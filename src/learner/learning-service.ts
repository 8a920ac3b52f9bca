import type { Result } from '@/cloud/result';
import type { Row } from '@/cloud/sdk';

/** What stands in the cloud and what only on this device tells `source`. */
export type Source = 'cloud' | 'local';

export type CheckInInput = {
  day?: DayInput;
  date?: DayInput;
  questions?: number;
  done?: number;
  correct?: number;
  right?: number;
  duration_sec?: number;
  durationSec?: number;
  points?: number;
  score?: number;
  /** The caller has already added these figures to the totals of the device. */
  counted?: boolean;
};
export type DayInput = Date | number | string;

export type PracticeInput = {
  /** One record per key; by default one per level and day. */
  ref_key?: string;
  level?: number | string;
  day?: DayInput;
  date?: DayInput;
  /** 0 to 100. */
  progress?: number;
  duration_sec?: number;
  questions?: number;
  correct?: number;
  points?: number;
  cats?: unknown;
};

export type WrongAnswerInput = {
  qid: string;
  scene?: string;
  question_snapshot?: Row;
  user_answer?: unknown;
  correct_answer?: unknown;
  score?: number;
  max_score?: number;
  analysis?: string;
  source?: string;
};

export type LocalStats = {
  totalDays: number;
  totalQuestions: number;
  totalCorrect: number;
  totalMinutes: number;
  accuracy: number;
};

export type PushResult = {
  ok: boolean;
  synced: number;
  total: number;
  errors?: string[];
  message?: string;
  reason?: string;
  error?: unknown;
};

/** Records practice in the cloud, and on the device whatever the cloud doesn't take. */
export interface LearningService {
  VERSION: string;
  NOT_CONFIGURED: 'NOT_CONFIGURED';
  NOT_LOGGED_IN: 'NOT_LOGGED_IN';
  RDB_FAILED: 'RDB_FAILED';
  isoDate(value?: unknown): string;
  isConfigured(): boolean;
  saveCheckIn(input?: CheckInInput): Promise<Result<{ data: unknown; source?: Source }>>;
  savePracticeRecord(input?: PracticeInput): Promise<Result<{ data: unknown; source?: Source }>>;
  saveWrongQuestion(input?: WrongAnswerInput): Promise<Result<{ data: unknown; source?: Source }>>;
  getTodayProgress(): Promise<Result<{ data?: Row; stats?: Row; source?: Source }>>;
  getRecentLearning(limit?: number): Promise<Result<{ data: unknown[]; source?: Source }>>;
  getRecentWrongs(limit?: number): Promise<Result<{ data: unknown[]; source?: Source }>>;
  getLocalStats(): { ok: true; data: LocalStats; source: 'local' };
  /** After a sign-in: sends what was kept on the device to the account. */
  syncLocalToCloud(): Promise<PushResult>;
}

declare global {
  interface Window {
    KorvaLearningService?: LearningService;
  }
}
