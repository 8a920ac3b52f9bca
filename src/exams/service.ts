/*
 * Builds the object through which pages submit exams for grading and read results, history, wrong
 * questions and paper descriptions. Methods with required arguments check them first and refuse
 * with a reason before a request is made. Requests then run through a requester, which connects
 * and turns the outcome into a Result, so a callback may simply throw. The helpers first and list
 * reduce a database answer to one row or to an array.
 */
import { accountContext, requester, serviceContext } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import type { Failure, Reason, Result } from '@/cloud/result';
import type { Answer, Database, Row } from '@/cloud/sdk';
import type { RawAnswer } from '@/questions/record';
import type { ExamResultRow, GradedExam, PaperMeta } from './records';
import { sendKeptExams } from './to-send';

/**
 * The two times may come in either spelling; submitExam prefers the camel-case one and falls back
 * to the other when it is empty or absent.
 */
export type Submission = {
  paperKey: string;
  attempt: number | string;
  answers: Record<string, RawAnswer>;
  startedAt?: string | null;
  started_at?: string | null;
  submittedAt?: string;
  submitted_at?: string;
};

export type PaperMetaRow = { paper_key: string; paper_meta: PaperMeta; version: number };

declare global {
  interface Window {
    /** Sends finished sittings to the server, which grades them, and reads its results back. */
    KorvaExamService?: KorvaExamService;
  }
}

/**
 * Derived from the function, so a method added to the service appears in the window's type by
 * itself.
 */
export type KorvaExamService = ReturnType<typeof examService>;

const refuse = (reason: Reason): Failure => ({ ok: false, reason });

/**
 * A caller may pass its own connect, as the tests do. It governs every request but getPaperMeta,
 * which uses serviceContext regardless.
 */
export function examService({ connect = accountContext } = {}) {
  const ask = requester('exam-service', connect);
  /** What papers are about, everybody may know. */
  const askAsAnybody = requester('exam-service', serviceContext);

  // No data becomes an empty array, so a successful list can be looped over without a null check.
  const list = <T>(operation: string, request: (rdb: Database) => PromiseLike<Answer<T[]>>) =>
    ask(operation, async (rdb) => (await dataOf(request(rdb))) ?? []);
  // No row is a success with null, not a failure. The from parameter chooses the requester, and
  // with it the context the request runs in.
  const first = <T>(operation: string, request: (rdb: Database) => PromiseLike<Answer<T[]>>, from = ask) =>
    from(operation, async (rdb) => (await dataOf(request(rdb)))?.[0] ?? null);

  /** Results of one paper, or of all, the newest first. */
  function results(rdb: Database, paperKey: string | undefined, limit: number) {
    // An absent or empty paperKey leaves the filter out, so the results cover all papers.
    const all = rdb.from<'exam_result', ExamResultRow>('exam_result').select('*');
    return (paperKey ? all.eq('paper_key', paperKey) : all)
      .order('created_at', { ascending: false })
      .limit(limit);
  }

  const service = {
    VERSION: 'v1',
    NOT_CONFIGURED: 'NOT_CONFIGURED',
    NOT_LOGGED_IN: 'NOT_LOGGED_IN',
    RDB_FAILED: 'RDB_FAILED',

    isConfigured: () => !!window.KorvaCloud?.isConfigured(),

    async submitExam(sent?: Submission): Promise<Result<{ data: GradedExam }>> {
      if (!sent?.paperKey || !sent.answers) return refuse('BAD_PAYLOAD');
      // An attempt may be text: '2' becomes 2, while an empty or missing one becomes 0 and is
      // refused.
      const attempt = Number(sent.attempt || 0);
      // Written as a negation so that NaN is caught too: 'x' becomes NaN, and NaN < 1 would be
      // false and let it through.
      if (!(attempt >= 1)) return refuse('BAD_ATTEMPT');
      return ask('submitExam', async (rdb) => {
        const data = await dataOf(
          rdb.rpc('grade_exam', {
            p_paper_key: sent.paperKey,
            p_attempt: attempt,
            p_started_at: sent.startedAt || sent.started_at || null,
            p_submitted_at: sent.submittedAt || sent.submitted_at || new Date().toISOString(),
            p_answers: sent.answers as Row,
          }),
        );
        // Throwing inside the callback makes the requester report RDB_FAILED with this message as
        // its error.
        if (data == null) throw new Error('empty rpc result');
        // The graded row may come alone or as the first of a list. An empty list gives undefined
        // here, which the next check rejects.
        const row: unknown = Array.isArray(data) ? data[0] : data;
        if (typeof row !== 'object' || row === null) throw new Error('malformed rpc result');
        return row as GradedExam;
      });
    },

    async getNextAttempt(paperKey?: string): Promise<Result<{ attempt: number }>> {
      if (!paperKey) return refuse('BAD_PAYLOAD');
      const last = await first('getNextAttempt', (rdb) =>
        rdb
          .from('exam_result')
          .select('attempt')
          .eq('exam_key', paperKey)
          .order('attempt', { ascending: false })
          .limit(1),
      );
      // With 3 as the last attempt the next is 4, and with no row it is 1. A failed request is
      // passed on as it is, so it can't be mistaken for a first attempt.
      return last.ok ? { ok: true, attempt: Number(last.data?.attempt ?? 0) + 1 } : last;
    },

    async getExamResult(id?: string | number): Promise<Result<{ data: ExamResultRow | null }>> {
      if (!id) return refuse('BAD_PAYLOAD');
      return first('getExamResult', (rdb) =>
        rdb.from<'exam_result', ExamResultRow>('exam_result').select('*').eq('id', id).limit(1),
      );
    },

    /** The newest version of a paper's description. */
    async getPaperMeta(paperKey?: string): Promise<Result<{ data: PaperMetaRow | null }>> {
      if (!paperKey) return refuse('BAD_PAYLOAD');
      const newest = (rdb: Database) =>
        rdb
          .from<'v_exam_paper_meta', PaperMetaRow>('v_exam_paper_meta')
          .select('paper_key, paper_meta, version')
          .eq('paper_key', paperKey)
          .order('version', { ascending: false })
          .limit(1);
      // Asks with the service's context instead of the account's, as the description isn't tied to
      // a learner.
      return first('getPaperMeta', newest, askAsAnybody);
    },

    getLatestExamResult: (paperKey?: string) =>
      first('getLatestExamResult', (rdb) => results(rdb, paperKey, 1)),

    // A limit of 0 counts as none given, so it also yields up to 10 rows.
    getExamHistory: (paperKey?: string, limit?: number) =>
      list('getExamHistory', (rdb) => results(rdb, paperKey, limit || 10)),

    getWrongQuestions: (limit?: number) =>
      list('getWrongQuestions', (rdb) =>
        rdb
          .from('error_book')
          .select('*')
          .eq('scene', 'exam')
          .order('updated_at', { ascending: false })
          .limit(limit || 30),
      ),
  };
  // sendKeptExams gets the inner object, which has the methods above but not sendKept itself.
  // Freezing keeps other scripts from replacing methods on the shared object.
  return Object.freeze({ ...service, sendKept: () => sendKeptExams(service) });
}
