import { accountContext, requester } from '@/cloud/context';
import { dataOf, resultOf } from '@/cloud/request';
import type { Result } from '@/cloud/result';
import type { Row } from '@/cloud/sdk';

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
  recordAttempt(attempt?: ReviewAttempt): Promise<Result | Row>;
  getDueItems(level?: string | number, limit?: number): Promise<Result | Row>;
}

declare global {
  interface Window {
    KorvaReviewService?: ReviewService;
  }
}

export function reviewService({ connect = accountContext } = {}): ReviewService {
  const ask = requester('review-service', connect);

  async function call(operation: string, procedure: string, parameters: Row): Promise<Result | Row> {
    const answer = await ask(operation, (rdb) => dataOf(rdb.rpc(procedure, parameters)));
    if (answer.ok) return resultOf(answer.data) ?? { ok: false, reason: 'UNEXPECTED_RPC_RESPONSE' };
    return answer.reason === 'NOT_CONFIGURED' ? { ok: false, reason: 'NOT_LOGGED_IN' } : answer;
  }

  return Object.freeze<ReviewService>({
    VERSION: 'v1',

    async recordAttempt(attempt) {
      const { questionId, itemKeys, level, durationMs, answerPayload, sessionId, source, grade } =
        attempt ?? ({} as Partial<ReviewAttempt>);
      if (!questionId || !Array.isArray(itemKeys) || !itemKeys.length)
        return { ok: false, reason: 'BAD_PAYLOAD' };
      return call('recordAttempt', 'rpc_record_review_attempt', {
        p_question_id: String(questionId),
        p_item_keys: itemKeys,
        p_level: level || null,
        p_is_correct: !!attempt?.isCorrect,
        p_duration_ms: Math.max(0, Number(durationMs) || 0),
        p_answer_payload: answerPayload || {},
        p_session_id: sessionId || null,
        p_source: source || 'practice',
        p_grade: grade == null ? null : Number(grade),
      });
    },

    getDueItems: (level, limit) =>
      call('getDueItems', 'rpc_due_review_items', {
        p_level: level || null,
        p_limit: Math.min(200, Math.max(1, Number(limit) || 50)),
      }),
  });
}
