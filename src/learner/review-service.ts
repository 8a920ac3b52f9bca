import { accountContext, requester } from '@/cloud/context';
import { dataOf, resultOf } from '@/cloud/request';
import type { Result } from '@/cloud/result';
import type { Row } from '@/cloud/sdk';
import { type Store, safeStore } from '@/lib/device/storage';
import { outbox } from './outbox';

export type ReviewAttempt = {
  questionId: string;
  /** What the question trains, such as "vocab:" or "grammar:" and an id. */
  itemKeys: string[];
  level?: string | number;
  isCorrect?: boolean;
  durationMs?: number;
  answerPayload?: Row;
  sessionId?: string;
  source?: string;
  grade?: number;
};

/** Tells the server what was trained, and asks it what is due. The schedule is the server's. */
export interface ReviewService {
  VERSION: string;
  /** An attempt that the server can't hear of now is kept on the device and sent later: callers don't try again. */
  recordAttempt(attempt?: ReviewAttempt): Promise<Result | Row>;
  getDueItems(level?: string | number, limit?: number): Promise<Result | Row>;
}

declare global {
  interface Window {
    KorvaReviewService?: ReviewService;
  }
}

const unexpected = { ok: false, reason: 'UNEXPECTED_RPC_RESPONSE' } as const;

/** Reviews don't tell a missing cloud from a missing login. */
const withoutLogin = <T extends Result>(answer: T): T | Result =>
  !answer.ok && answer.reason === 'NOT_CONFIGURED' ? { ok: false, reason: 'NOT_LOGGED_IN' } : answer;

export function reviewService({
  connect = accountContext,
  store = safeStore() as Store | undefined,
} = {}): ReviewService {
  const ask = requester('review-service', connect);
  const box = outbox('review-service', { store, connect });

  return Object.freeze<ReviewService>({
    VERSION: 'v1',

    async recordAttempt(attempt) {
      const { questionId, itemKeys, level, durationMs, answerPayload, sessionId, source, grade } =
        attempt ?? ({} as Partial<ReviewAttempt>);
      if (!questionId || !Array.isArray(itemKeys) || !itemKeys.length)
        return { ok: false, reason: 'BAD_PAYLOAD' };
      const { result } = await box.send('recordAttempt', {
        procedure: 'rpc_record_review_attempt',
        parameters: {
          p_question_id: String(questionId),
          p_item_keys: itemKeys,
          p_level: level || null,
          p_is_correct: !!attempt?.isCorrect,
          p_duration_ms: Math.max(0, Number(durationMs) || 0),
          p_answer_payload: answerPayload || {},
          p_session_id: sessionId || null,
          p_source: source || 'practice',
          p_grade: grade == null ? null : Number(grade),
          p_answered_at: new Date().toISOString(),
        },
      });
      return result.ok ? (resultOf(result.data) ?? unexpected) : withoutLogin(result);
    },

    async getDueItems(level, limit) {
      const answer = await ask('getDueItems', (rdb) =>
        dataOf(
          rdb.rpc('rpc_due_review_items', {
            p_level: level || null,
            p_limit: Math.min(200, Math.max(1, Number(limit) || 50)),
          }),
        ),
      );
      return answer.ok ? (resultOf(answer.data) ?? unexpected) : withoutLogin(answer);
    },
  });
}
