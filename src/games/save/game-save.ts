/*
 * Writes games and steps to the device first and tells the account about them afterwards. A write
 * asks for a flush a moment later; the flush connects, sends the queued records and the profile
 * side by side, and takes off the queue what hasn't changed in the meantime. A flag shared by the
 * calls lets one flush run at a time. Whatever couldn't be told stays queued for a later flush.
 */
import { accountContext, numericUidOf, type ServiceContext } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import { type Store, safeStore } from '@/lib/device/storage';
import type { GameFlushResultRecord, GameSave } from './contract';
import { tellDay, tellError, tellStep } from './messages';
import { tellProfile } from './profile';
import {
  dequeue,
  type GameSendQueueRecord,
  keepResult,
  keepStep,
  queueLength,
  readDays,
  readErrors,
  readQueue,
  readSteps,
} from './records';

/**
 * In ms, the wait after a write and also between two attempts while another flush is running.
 */
const soon = 200;

export function gameSave({
  store = safeStore(),
  connect = accountContext,
  later = setTimeout as (run: () => void, ms: number) => unknown,
}: {
  store?: Store;
  connect?: typeof accountContext;
  later?(run: () => void, ms: number): unknown;
} = {}): GameSave {
  let running = false;

  /** Nobody but a learner with an account, whose ids are digits. */
  async function account(): Promise<ServiceContext | undefined> {
    // A connection that fails is treated like a missing login: flush answers NOT_LOGGED_IN and the
    // queue stays as it is.
    const context = await connect().catch(() => undefined);
    return context?.ok && numericUidOf(context.user) ? context : undefined;
  }

  async function send(to: ServiceContext): Promise<GameFlushResultRecord> {
    const queue = readQueue(store);
    let sent = 0;

    /** An entry is done when the account has it, or when nothing is left to tell. */
    const tellAll = <T>(
      name: keyof GameSendQueueRecord,
      read: (store: Store | undefined) => Record<string, T>,
      tell: (to: ServiceContext, key: string, record: T) => Promise<void>,
    ) => {
      // Read once before anything is sent. Each record is later compared with this reading to see
      // whether it has grown.
      const records = read(store);
      return queue[name].map(async (key) => {
        const record = records[key];
        if (record) await tell(to, key, record);
        // What has grown meanwhile has more to tell, and what grows from here on is queued again.
        if (JSON.stringify(read(store)[key]) !== JSON.stringify(record)) return;
        // Nothing waits between the comparison and this step, so no round of this page can end in
        // between. A key whose record is gone gets here without a message and counts as sent, too.
        dequeue(store, name, key);
        sent++;
      });
    };

    // One refusal doesn't hold back the others. A rejected entry never reaches its dequeue, so it
    // is told again next time. The profile isn't part of the count.
    const answers = await Promise.allSettled([
      ...tellAll('rec', readDays, tellDay),
      ...tellAll('err', readErrors, tellError),
      ...tellAll('st', readSteps, tellStep),
      tellProfile(to, store),
    ]);
    for (const answer of answers)
      if (answer.status === 'rejected') console.warn('[game-save]', answer.reason);
    return { ok: true, sent, pending: queueLength(readQueue(store)) };
  }

  async function flush(): Promise<GameFlushResultRecord> {
    if (running) return { ok: false, reason: 'BUSY' };
    // Set before the first wait; a second call could otherwise slip past the check and tell
    // everything twice.
    running = true;
    try {
      const to = await account();
      if (!to) return { ok: false, reason: 'NOT_LOGGED_IN', pending: queueLength(readQueue(store)) };
      return await send(to);
    } catch (error) {
      console.warn('[game-save]', error);
      return { ok: false, reason: 'FAILED' };
    } finally {
      running = false;
    }
  }

  /** What ends while an earlier game is on its way would otherwise wait for the next one. */
  const flushSoon = () =>
    later(async () => {
      const result = await flush();
      // Only a busy flush is tried again. After a missing login or a failure the entries wait for
      // the next write or the next call.
      if (!result.ok && result.reason === 'BUSY') flushSoon();
    }, soon);

  // If the write throws, the game goes on and no flush is asked for.
  function keep(write: () => void): void {
    try {
      write();
      flushSoon();
    } catch (error) {
      console.warn('[game-save]', error);
    }
  }

  return {
    VERSION: '1.1',
    result: (record) => {
      if (record?.game) keep(() => keepResult(store, record));
    },
    station: (record) => {
      if (record?.ref_key) keep(() => keepStep(store, record));
    },
    async loadStations(prefix) {
      const from = await account();
      if (!from) return [];
      try {
        const rows = await dataOf(
          from.rdb
            .from('learning_record')
            .select('ref_key, progress, duration_sec, payload')
            .eq('record_type', 'level_station')
            .limit(1000),
        );
        // The prefix is compared here and not in the query, so it applies to the rows that came
        // back, 1000 at most. A missing prefix matches them all.
        return rows.filter(({ ref_key }) => ref_key.startsWith(prefix ?? ''));
      } catch {
        return [];
      }
    },
    flush,
    localErrorCount: () => Object.keys(readErrors(store)).length,
  };
}

/** Sends what has waited since an earlier visit. */
export function sendWaiting(games: GameSave, store: Store | undefined = safeStore()): void {
  if (queueLength(readQueue(store))) void games.flush();
}
