/*
 * Builds queries on the question bank and turns their outcome into plain answers, either rows or a
 * reason for failure. The queries start from the published rows, take their columns from the
 * remembered session, then add filters and limits. All of them are sent through one reader, which
 * is where errors become answers. Longer walks and random picks are built on the paged list.
 */
import type { KorvaCloud } from '@/cloud/cloudbase';
import { databaseOf } from '@/cloud/context';
import { dataOf, messageOf } from '@/cloud/request';
import type { Database, Query } from '@/cloud/sdk';
import { readSession } from '@/cloud/session-record';
import { type Dice, shuffled } from '@/lib/chance';
import { isRecord, type Store, safeStore } from '@/lib/device/storage';
import type { BankRow } from '@/questions/bank-row';

export type BankFilter = Partial<
  Pick<BankRow, 'level' | 'presentation_type' | 'question_type' | 'difficulty'>
>;
type Failure = { ok: false; reason: 'NOT_CONFIGURED' | 'RDB_FAILED' | 'NOT_FOUND'; error?: string };
/**
 * The total is the number of rows that were read, not the size of the bank. After a capped walk it
 * can be larger than the length of data.
 */
export type BankRows = { ok: true; data: BankRow[]; total: number } | Failure;

/** What the database grants to everybody. */
const safeColumns =
  'id, level, difficulty, question_type, presentation_type, prompt, options, tags, metadata, target_vocabulary, vocabulary_reference, source, is_published, created_at, updated_at';
/**
 * Only these names are turned into conditions. Other keys of a filter object are ignored.
 */
const filters = ['level', 'presentation_type', 'question_type', 'difficulty'] as const;

const longestPage = 500;
const most = 10_000;

/**
 * Whatever is not a number, and 0 too, gives the usual value, which is then held within the
 * bounds. For a page size, undefined gives 200, 1000 gives 500 and -3 gives 1.
 */
const within = (value: unknown, usual: number, least: number, greatest: number) =>
  Math.max(least, Math.min(greatest, Math.floor(Number(value)) || usual));

/** Answers are for learners whose login is remembered. In doubt, a question comes without its answer. */
export function seesAnswers(device: Store | undefined = safeStore()): boolean {
  const session: unknown = readSession({ device });
  // A session needs a user id or an email to count as a login. One marked anonymous is refused
  // even when it has an id.
  return isRecord(session) && session['isAnonymous'] !== true && !!(session['userId'] || session['email']);
}

/** Reads the published questions of the bank. */
export function questionBankService({
  cloud = () => window.KorvaCloud as KorvaCloud | undefined,
  device = safeStore() as Store | undefined,
  dice = Math.random as Dice,
} = {}) {
  // The cloud is fetched anew at each call, so one that appears on the window later is still
  // found.
  const isConfigured = () => !!cloud()?.isConfigured();

  // Takes a function rather than a query, because a query can be built only once the database is
  // there. Errors in building and in sending both end up as RDB_FAILED.
  async function read(ask: (from: Database) => Query<BankRow>): Promise<BankRows> {
    const database = await databaseOf(cloud());
    if (!database) return { ok: false, reason: 'NOT_CONFIGURED' };
    try {
      const data = (await dataOf(ask(database))) ?? [];
      return { ok: true, data, total: data.length };
    } catch (error) {
      return { ok: false, reason: 'RDB_FAILED', error: messageOf(error) };
    }
  }

  // The default is worked out at each call, so a login or logout counts from the next query on. A
  // caller that names its columns skips the look at the session.
  const published = (from: Database, columns = seesAnswers(device) ? '*' : safeColumns) =>
    from.from<'question_bank', BankRow>('question_bank').select(columns).eq('is_published', true);

  // An empty or missing value adds no condition, so an empty filter matches all published rows.
  const matching = (query: Query<BankRow>, filter: BankFilter = {}) =>
    filters.reduce((all, name) => (filter?.[name] ? all.eq(name, filter[name]) : all), query);

  const list = (filter?: BankFilter, limit = 0, offset = 0) =>
    read((from) => {
      // The order by id keeps the pages of a walk in line. Without it, rows could be repeated or
      // skipped between two queries.
      let query = matching(published(from), filter).order('id', { ascending: true });
      if (limit) query = query.limit(limit);
      // Both ends of a range are included: offset 400 with limit 200 asks for 400 to 599.
      return offset ? query.range(offset, offset + limit - 1) : query;
    });

  async function listAll(filter?: BankFilter, pageSize?: number, maxItems?: number): Promise<BankRows> {
    const size = within(pageSize, 200, 1, longestPage);
    // The cap is at least one page, so a cap of 50 with pages of 200 becomes 200.
    const cap = within(maxItems, most, size, most);
    const rows: BankRow[] = [];
    for (;;) {
      // The rows gathered so far are the offset of the next page. One failed page ends the walk
      // and its answer replaces them.
      const page = await list(filter, size, rows.length);
      if (!page.ok) return page;
      rows.push(...page.data);
      // A short page means the bank is at its end. The last page may overshoot the cap, so the
      // surplus is cut from data but stays in the total.
      if (page.data.length < size || rows.length >= cap)
        return { ok: true, data: rows.slice(0, cap), total: rows.length };
    }
  }

  return Object.freeze({
    list,
    listAll,
    async getById(id: string): Promise<{ ok: true; data: BankRow } | Failure> {
      // Unpublished questions are filtered out here too, so their ids answer NOT_FOUND.
      const answer = await read((from) => published(from).eq('id', id));
      if (!answer.ok) return answer;
      const [data] = answer.data;
      return data ? { ok: true, data } : { ok: false, reason: 'NOT_FOUND' };
    },
    async count(filter?: BankFilter): Promise<{ ok: true; count: number } | Failure> {
      // Without a limit the database gives its first rows only.
      const answer = await read((from) => matching(published(from, 'id'), filter).limit(most));
      return answer.ok ? { ok: true, count: answer.total } : answer;
    },
    getByLevel: (level: string, limit = 50) => list({ level }, limit),
    getByType: (presentation_type: string, limit = 50) => list({ presentation_type }, limit),
    async getRandom(filter?: BankFilter, count = 10): Promise<BankRows> {
      // The whole pool is read and shuffled before it is cut. Cutting first would favour the
      // lowest ids. The total stays that of the pool, and a count of 0 means 10.
      const pool = await listAll(filter, 200, most);
      return pool.ok ? { ...pool, data: shuffled(pool.data, dice).slice(0, count || 10) } : pool;
    },
    isConfigured,
  });
}

export type QuestionBankService = ReturnType<typeof questionBankService>;

declare global {
  interface Window {
    KorvaQuestionBankService?: QuestionBankService;
  }
}
