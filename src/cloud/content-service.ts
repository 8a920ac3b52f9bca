/*
 * Reads the published library tables through the shared cloud app and turns the outcome into a
 * `Result`. The getters build a query and pass it to `read`, which obtains the database afresh and
 * sorts failures into two reasons. No account is needed, because the database is asked for without
 * checking who is signed in.
 */
import type { KorvaCloud } from './cloudbase';
import { databaseOf } from './context';
import { dataOf, messageOf } from './request';
import type { Result } from './result';
import type { Answer, Database, Row } from './sdk';

type Rows = Promise<Result<{ data: Row[] }>>;

/** Reads the published library. Callers fall back on their own data when a read fails. */
export interface ContentService {
  getVocab(): Rows;
  getGrammar(): Rows;
  /** The rows of the level map, whether published or not. */
  getLevelMap(): Rows;
  /** Each lesson with its sentences. */
  getLessons(): Rows;
  isConfigured(): boolean;
}

declare global {
  interface Window {
    KorvaContentService?: Readonly<ContentService>;
  }
}

/**
 * `cloud` is a function so that `window.KorvaCloud` is looked up at each call and may be set after
 * the service is made.
 */
export function contentService(
  cloud: () => KorvaCloud | undefined = () => window.KorvaCloud,
): Readonly<ContentService> {
  const isConfigured = () => !!cloud()?.isConfigured();

  async function read(query: (from: Database) => PromiseLike<Answer<Row[]>>): Rows {
    const database = await databaseOf(cloud());
    // The reason also covers an unconfigured cloud and a failed start, which `databaseOf` both
    // reports as no database.
    if (!database) return { ok: false, reason: 'NOT_LOGGED_IN' };
    try {
      return { ok: true, data: (await dataOf(query(database))) ?? [] };
    } catch (error) {
      return { ok: false, reason: 'RDB_FAILED', error: messageOf(error) };
    }
  }

  return Object.freeze({
    getVocab: () =>
      read((cloud) => cloud.from('vocab_entry').select().eq('is_published', true).order('stable_key')),
    getGrammar: () =>
      read((cloud) => cloud.from('grammar_point').select().eq('is_published', true).order('stable_key')),
    getLessons: () =>
      read((cloud) =>
        cloud.from('lesson').select('*, lesson_sentence(*)').eq('is_published', true).order('sort_order'),
      ),
    async getLevelMap(): Rows {
      const answer = await read((from) =>
        from
          .from('curriculum_level')
          .select('code, display_name, description, sort_order, metadata')
          .order('sort_order'),
      );
      if (!answer.ok) return answer;
      // Rows without metadata are dropped here rather than throwing, since null falls through to
      // undefined.
      const isLevel = (row: Row) => (row['metadata'] as Row | null)?.['content_type'] === 'level_map';
      return { ok: true, data: answer.data.filter(isLevel) };
    },
    isConfigured,
  });
}
