/*
 * Gives pages their statistics, recent activities and error book as result objects. Statistics and
 * activities are asked of server procedures, whose answers `pick` checks and unwraps; the error
 * book is read and marked directly in its table. A review goes through the outbox instead, because
 * it must survive a time without connection. `ask` and the outbox use the same `connect`, and
 * apart from the outbox's store the service keeps nothing between calls.
 */
import { accountContext, requester } from '@/cloud/context';
import { dataOf, resultOf } from '@/cloud/request';
import type { Result } from '@/cloud/result';
import type { ProcedureName, Row } from '@/cloud/sdk';
import { isRecord, type Store, safeStore } from '@/lib/device/storage';
import { outbox } from './outbox';

/**
 * Conditions add up: a row must meet all that are given. Numbers may come as text.
 */
export type ErrorBookQuery = {
  qid?: string;
  scene?: string;
  mastered?: boolean;
  limit?: number | string;
  offset?: number | string;
};

/**
 * A missing `mastered` isn't the same as false: it travels as null, while false travels as false.
 */
export type ErrorReview = {
  qid: string;
  mastered?: boolean;
  userAnswer?: string;
  correctAnswer?: string;
  analysis?: string;
  /** The learner was wrong again. */
  wrong?: boolean;
};

/** What a procedure answered: its own result, or why there is none. */
type Answer<T> =
  ({ ok: true; raw: Row } & T) | { ok: false; reason?: string; error?: unknown; raw?: unknown };
type Answered<T> = Promise<Answer<T>>;

/** Reads what a learner has recorded, and keeps the account's error book. */
export interface ReportService {
  VERSION: string;
  /**
   * Each of these holds its own name, so a caller can compare it with the `reason` of an answer.
   */
  NOT_CONFIGURED: 'NOT_CONFIGURED';
  NOT_LOGGED_IN: 'NOT_LOGGED_IN';
  RDB_FAILED: 'RDB_FAILED';
  isConfigured(): boolean;
  getLearningStats(): Answered<{ stats: Row }>;
  getRecentActivities(limit?: number): Answered<{ items: Row[] }>;
  /** A review that the account can't hear of now is kept on the device and sent later. */
  reviewError(review?: ErrorReview): Answered<{ row: Row }>;
  getErrorBook(query?: ErrorBookQuery): Promise<Result<{ data: Row[] }>>;
  /**
   * An unknown `qid` isn't a failure: the answer is ok and has no data.
   */
  getErrorDetail(qid?: string): Promise<Result<{ data?: Row }>>;
  markMastered(qid?: string, mastered?: boolean): Promise<Result<{ data?: Row }>>;
}

/**
 * Optional, because the property exists only once the script that sets it has run.
 */
declare global {
  interface Window {
    KorvaReportService?: ReportService;
  }
}

/**
 * Answered before any request when the `qid` is missing.
 */
const badPayload = { ok: false, reason: 'BAD_PAYLOAD' } as const;

/** Picks the member that a procedure's answer must have; any other answer is passed on as it came. */
function pick<N extends string, T>(
  answer: Result<{ data: unknown }>,
  member: N,
  fits: (value: unknown) => value is T,
): Answer<Record<N, T>> {
  // A request that failed has no data to look into.
  if (!answer.ok) return answer;
  // The result may lie directly in the first row or one level deeper. If neither has an `ok`, the
  // whole answer goes along as `raw`.
  const raw = resultOf(answer.data);
  if (!raw || !('ok' in raw)) return { ok: false, reason: 'UNEXPECTED_RPC_RESPONSE', raw: answer.data };
  // A refusal such as { ok: false, reason: 'not_logged_in' } has no such member and reaches the
  // caller unchanged.
  const value = raw[member];
  return raw['ok'] === true && fits(value)
    ? ({ ok: true, [member]: value, raw } as { ok: true; raw: Row } & Record<N, T>)
    : (raw as { ok: false });
}

/**
 * Both parameters can be replaced, which lets tests run without a real account or device.
 */
export function reportService({
  connect = accountContext,
  store = safeStore() as Store | undefined,
} = {}): ReportService {
  const ask = requester('report-service', connect);
  const box = outbox('report-service', { store, connect });
  // `dataOf` throws the error that an answer carries, and `ask` turns what is thrown into a failed
  // result.
  const call = (operation: string, procedure: ProcedureName, parameters: Row) =>
    ask(operation, (rdb) => dataOf(rdb.rpc(procedure, parameters)));

  return Object.freeze<ReportService>({
    VERSION: 'v1',
    NOT_CONFIGURED: 'NOT_CONFIGURED',
    NOT_LOGGED_IN: 'NOT_LOGGED_IN',
    RDB_FAILED: 'RDB_FAILED',
    // Looks at the window on each call, so the cloud may be set up after this service.
    isConfigured: () => !!window.KorvaCloud?.isConfigured(),

    getLearningStats: async () =>
      pick(await call('getLearningStats', 'rpc_learning_stats', {}), 'stats', isRecord),

    async getRecentActivities(limit) {
      // Zero, a negative number, NaN or text sends no limit at all and leaves the number to the
      // procedure.
      const parameters = typeof limit === 'number' && limit > 0 ? { p_limit: limit } : {};
      const answer = await call('getRecentActivities', 'rpc_recent_activities', parameters);
      return pick(answer, 'items', (value): value is Row[] => Array.isArray(value));
    },

    async reviewError(review) {
      if (!review?.qid) return badPayload;
      const { qid, mastered, userAnswer, correctAnswer, analysis, wrong } = review;
      // Keeps empty text apart from a missing value: '' stays '', while undefined becomes null.
      const text = (value: unknown) => (value == null ? null : String(value));
      const parameters = {
        p_qid: String(qid),
        p_mastered: mastered == null ? null : !!mastered,
        p_user_answer: text(userAnswer),
        p_correct_answer: text(correctAnswer),
        p_analysis: text(analysis),
        p_wrong: !!wrong,
      };
      // Only the result for this review is used; keeping and sending again is the outbox's work.
      const { result } = await box.send('reviewError', { procedure: 'rpc_error_review', parameters });
      return pick(result, 'row', isRecord);
    },

    async getErrorBook(given) {
      const { qid, scene, mastered, limit, offset } = given ?? {};
      return ask('getErrorBook', async (rdb) => {
        // The query grows step by step; nothing is requested until `dataOf` awaits it.
        let query = rdb.from('error_book').select('*');
        if (qid) query = query.eq('qid', String(qid));
        if (scene) query = query.eq('scene', String(scene));
        // Compared with null because false is a condition too: it asks for the questions not yet
        // mastered.
        if (mastered != null) query = query.eq('mastered', !!mastered);
        // The questions of one sitting have one time.
        query = query.order('last_seen_at', { ascending: false }).order('qid');
        // A limit of 0 or '' sets none, and "abc" falls back to 50.
        if (limit) query = query.limit(wholeNumber(limit, 50));
        if (offset) query = query.offset(wholeNumber(offset, 0));
        // Callers get a list even when there is no data.
        return (await dataOf(query)) ?? [];
      });
    },

    // Takes the first row of at most one, hence undefined when none fits.
    async getErrorDetail(qid) {
      if (!qid) return badPayload;
      return ask(
        'getErrorDetail',
        async (rdb) =>
          (await dataOf(rdb.from('error_book').select('*').eq('qid', String(qid)).limit(1)))?.[0],
      );
    },

    async markMastered(qid, mastered) {
      if (!qid) return badPayload;
      // The new time puts the row at the top of `getErrorBook`. It also makes `pushUp` pass over
      // an older exam mistake, which would otherwise overwrite the mark. A missing `mastered`
      // counts as false.
      const values = { mastered: !!mastered, last_seen_at: new Date().toISOString() };
      return ask(
        'markMastered',
        async (rdb) =>
          (await dataOf(rdb.from('error_book').update(values).eq('qid', String(qid)).select()))?.[0],
      );
    },
  });
}

function wholeNumber(value: number | string, fallback: number): number {
  // Reads the leading whole number: "20" gives 20, "2.9" gives 2 and "abc" gives the fallback.
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? fallback : number;
}
