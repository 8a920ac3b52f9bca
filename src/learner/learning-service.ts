/*
 * Saves practice, wrong answers and check-ins to the account and keeps on the device what doesn't
 * get there. Practice and wrong answers are copied to the device before the request and taken off
 * once the cloud has them. A check-in with a session goes through the outbox, and one without is
 * copied only after a failure. Reads ask the cloud first and fall back to what the device holds.
 * When a practice record or wrong answer gets through after an earlier failure, it sets off a
 * push-up of what was kept.
 */
import { accountContext, uidOf } from '@/cloud/context';
import { dataOf, messageOf } from '@/cloud/request';
import type { Failure, Result } from '@/cloud/result';
import type { Database, Query, Row, TableName, ValuesOf } from '@/cloud/sdk';
import { type Store, safeStore } from '@/lib/device/storage';
import { addToDay, addToTotals, dropCheckIn, keepCheckIn, readTotals, waitingOfDay } from './kept';
import { cut, dropArrived, type KeptList, keep, keptEntries, practiceList, wrongList } from './kept-lists';
import { messageIds, outbox } from './outbox';
import { type DayInput, isoDate, type PracticeInput, practiceCopy } from './practice';
import { pushUp, wrongAnswerRow } from './push-up';

/** What stands in the cloud and what only on this device tells `source`. */
export type Source = 'cloud' | 'local';

/**
 * Figures may come under either of two names. The first that isn't zero counts, so `questions: 0,
 * done: 5` is 5, and a figure that is missing under both is 0.
 */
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
  /**
   * Names a session, made by `messageIds`. Its figures are then added to the day, once however often they are saved, and the
   * caller counts the totals of the device. Without it they replace the day.
   */
  session?: string;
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

/**
 * `ok` tells that the push-up ran, not that everything went through: with one of 3 rows refused it
 * is true, `synced` is 2 and `errors` names the row. `reason` is there when it broke off or never
 * began.
 */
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

export function learningService({
  store = safeStore(),
  connect = accountContext,
}: {
  store?: Store;
  connect?: typeof accountContext;
} = {}): LearningService {
  const box = outbox('learning-service', { store, connect });
  const newId = messageIds();
  /** Something has stayed on the device since this page opened. */
  let behind = false;
  let pushing: Promise<PushResult> | undefined;

  async function push(): Promise<PushResult> {
    const context = await connect();
    if (!context.ok) return { ok: false, reason: 'NOT_LOGGED_IN', synced: 0, total: 0 };
    try {
      return await pushUp(store, context);
    } catch (error) {
      console.warn('[learning-service] syncLocalToCloud failed:', error);
      return { ok: false, reason: 'RDB_FAILED', error: messageOf(error), synced: 0, total: 0 };
    }
  }

  /** Sends one row of the learner. */
  async function send<Name extends TableName>(
    operation: string,
    table: Name,
    row: ValuesOf<Name>,
    onConflict: string,
  ): Promise<Result<{ data: unknown }>> {
    const context = await connect();
    if (!context.ok) return context;
    try {
      const own = { user_id: uidOf(context.user), ...row };
      // The upsert replaces a row that has the same values in the `onConflict` columns, so sending
      // a record twice leaves one row.
      return { ok: true, data: await dataOf(context.rdb.from(table).upsert(own, { onConflict })) };
    } catch (error) {
      console.warn(`[learning-service] ${operation} cloud failed, saving to local:`, error);
      return { ok: false, reason: 'RDB_FAILED', error: messageOf(error) };
    }
  }

  /** A refused write succeeds when its copy is safe. Without a login the answer names the reason, copy or not. */
  function settle(failure: Failure, data: unknown, kept: boolean): Result<{ data: unknown; source: Source }> {
    // Set even when no copy could be kept. The next practice record or wrong answer that gets
    // through reads it and starts a push-up.
    behind = true;
    return failure.reason === 'RDB_FAILED' && kept ? { ok: true, data, source: 'local' } : failure;
  }

  /** The copy comes first, because the page may be gone before the cloud answers. */
  async function saveWithCopy(
    list: KeptList,
    copy: Row,
    data: unknown,
    request: () => ReturnType<typeof send>,
  ) {
    const kept = keep(store, list, copy);
    const sent = await request();
    if (!sent.ok) {
      // The list grows only when a copy stays, so the cap is applied here and not after a success.
      cut(store, list);
      return settle(sent, data, kept);
    }
    // The copy is found by its JSON text, so `copy` must not change between `keep` and here.
    dropArrived(store, list, copy);
    // Not awaited: this save is done, and its caller shouldn't wait for older records.
    if (behind) void service.syncLocalToCloud();
    behind = false;
    return sent;
  }

  /** Reads from the cloud, else from the device. */
  async function read<T, L>(
    operation: string,
    request: (rdb: Database) => Promise<T>,
    local: () => L,
  ): Promise<Result<{ data: T } | (L & { source: 'local' })>> {
    const context = await connect();
    try {
      if (context.ok) return { ok: true, data: await request(context.rdb) };
    } catch (error) {
      console.warn(`[learning-service] ${operation} cloud failed, reading from local:`, error);
    }
    // A request that failed and a context that failed with RDB_FAILED both go on to the device.
    // Other reasons, such as a missing login, are returned, so the device's copies aren't shown
    // then.
    if (!context.ok && context.reason !== 'RDB_FAILED') return context;
    return { ok: true, ...local(), source: 'local' };
  }

  async function newest<T>(
    operation: string,
    rows: (rdb: Database) => Query<{ created_at: string }, T>,
    list: KeptList,
    limit: number,
  ) {
    const answer = await read(
      operation,
      async (rdb) => (await dataOf(rows(rdb).order('created_at', { ascending: false }).limit(limit))) ?? [],
      () => ({ data: keptEntries(store, list).slice(0, limit) }),
    );
    return answer.ok ? answer : ({ ok: false, reason: 'NOT_LOGGED_IN' } as const);
  }

  const service: LearningService = {
    VERSION: 'v1.2',
    NOT_CONFIGURED: 'NOT_CONFIGURED',
    NOT_LOGGED_IN: 'NOT_LOGGED_IN',
    RDB_FAILED: 'RDB_FAILED',
    isoDate,
    isConfigured: () => !!window.KorvaCloud?.isConfigured(),

    async saveCheckIn(given) {
      const input = given ?? {};
      // An empty or zero `day` gives way to `date`, and without either it is today. Text that
      // names no day makes `isoDate` return '', which is refused below.
      const day = isoDate(input.day || input.date || new Date());
      if (!day) return { ok: false, reason: 'BAD_PAYLOAD' };
      const record = {
        day,
        questions: input.questions || input.done || 0,
        correct: input.correct || input.right || 0,
        duration_sec: input.duration_sec || input.durationSec || 0,
        points: input.points || input.score || 0,
      };
      if (input.session) {
        const { result, kept } = await box.send('saveCheckIn', addToDay(day, record), input.session);
        // Only a failure whose message was kept is settled as a local save; other results go back
        // as they are.
        return result.ok || !kept ? result : settle(result, record, kept);
      }
      const sent = await send('saveCheckIn', 'check_in', record, 'user_id,day');
      if (sent.ok) {
        // The row just sent stands for the whole day, so a copy kept earlier must not be added to
        // it later.
        dropCheckIn(store, day);
        return sent;
      }
      // This also marks the day, which matters beyond the totals: `somethingWaits` looks for kept
      // check-ins only on marked days.
      addToTotals(store, record, day);
      return settle(sent, record, keepCheckIn(store, { ...record, id: newId() }));
    },

    async savePracticeRecord(input) {
      const copy = practiceCopy(input ?? {});
      const row = copy.payload;
      return saveWithCopy(practiceList, copy, row, () =>
        send('savePracticeRecord', 'learning_record', row, 'user_id,record_type,ref_key'),
      );
    },

    async saveWrongQuestion(input) {
      if (!input?.qid) return { ok: false, reason: 'BAD_PAYLOAD' };
      const question_snapshot = input.question_snapshot || {};
      // `saved_at` orders the entries and is part of each one's own key, so the copy needs it. The
      // row for the cloud is made from `input`, without it.
      const copy = { ...input, question_snapshot, saved_at: new Date().toISOString() };
      return saveWithCopy(wrongList, copy, input, () =>
        send('saveWrongQuestion', 'error_book', wrongAnswerRow(input, 'quick-practice'), 'user_id,qid'),
      );
    },

    async getTodayProgress() {
      const today = isoDate(new Date());
      // The device can tell only what the account hasn't heard of today, which is `undefined` if
      // nothing waits. Its totals go along.
      return read(
        'getTodayProgress',
        async (rdb) => (await dataOf(rdb.from('check_in').select('*').eq('day', today).limit(1)))?.[0],
        () => ({ data: waitingOfDay(store, today), stats: readTotals(store) }),
      );
    },

    getRecentLearning: (limit) =>
      newest(
        'getRecentLearning',
        (rdb) => rdb.from('learning_record').select('*').eq('record_type', 'practice'),
        practiceList,
        limit || 10,
      ),

    getRecentWrongs: (limit) =>
      newest(
        'getRecentWrongs',
        (rdb) => rdb.from('error_book').select('*').eq('scene', 'daily-practice'),
        wrongList,
        limit || 20,
      ),

    getLocalStats() {
      const { totalDays, totalQuestions, totalCorrect, totalMinutes } = readTotals(store);
      // Without questions this is 0 instead of NaN.
      const accuracy = totalQuestions ? Math.round((totalCorrect / totalQuestions) * 100) : 0;
      return {
        ok: true,
        data: { totalDays, totalQuestions, totalCorrect, totalMinutes, accuracy },
        source: 'local',
      };
    },

    // Calls during a push-up share its promise, so this service doesn't send the same entries
    // twice side by side. `finally` clears it after a failure too, or no later call could start
    // anew.
    syncLocalToCloud: () =>
      (pushing ??= push().finally(() => {
        pushing = undefined;
      })),
  };
  return Object.freeze(service);
}
