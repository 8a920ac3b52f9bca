/*
 * Keeps a learner's level, interests and profile in two places: JSON records on the device and,
 * for learners with a numeric id, rows in the cloud database. A save writes the device first and
 * then passes its cloud half to `save`, which turns a failure into an answer instead of an
 * exception. Reads prepare the device's data first and fall back to it when the account can't
 * answer. Cloud preferences are one shared object, so changes to them go through a read and a
 * merge.
 */
import { numericUidOf, serviceContext } from '@/cloud/context';
import { preferencesOf } from '@/cloud/preferences';
import { dataOf, messageOf } from '@/cloud/request';
import type { Reason, Result } from '@/cloud/result';
import type { CloudUser, Database, Row, ValuesOf } from '@/cloud/sdk';
import { storedLocale } from '@/i18n/preference';
import type { LearnerKey } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import { readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';
import { fields, list, type ProfileFields, type ProfileView, profileView } from './profile-fields';

/**
 * `source` becomes 'manual' when it is absent or empty; the numbers are passed on to both
 * histories as given.
 */
export type LevelChange = { source?: string; acc?: number; right?: number; total?: number };

export type LevelHistoryRecord = LevelChange & {
  /**
   * Milliseconds since the epoch: the moment of saving in the device's history, the row's
   * `created_at` in the account's.
   */
  ts: number;
  /** Villages of the level map; `from` is absent for the first level. */
  from?: number;
  to?: number;
  /** 1 to 7, 7 being the band 7-9. */
  hsk?: number;
};

export type InterestOption = { key: string; icon: string; label: string };

/** Not `ok` only when neither the device nor the account has it. */
type Saved<T = object> = { ok: boolean; synced: boolean; reason?: Reason; error?: unknown } & T;
/**
 * Reading falls back to the device instead of failing; `reason` then says why the account didn't
 * serve.
 */
type Read<T> = { ok: true; source: 'cloud' | 'local'; data: T; reason?: Reason; error?: unknown };

/** A learner's level, interests and profile: first on the device, then in the account. */
export interface LevelProfileService {
  villageToHsk(village: unknown): number;
  saveLevel(
    village: number | string,
    change?: LevelChange,
  ): Promise<Saved<{ entry: LevelHistoryRecord; historyWarn?: true }> | { ok: false; reason: 'BAD_VILLAGE' }>;
  saveInterests(keys: string[]): Promise<Saved<{ interests: string[] }>>;
  getInterests(): string[];
  getInterestOptions(): InterestOption[];
  getHistory(limit?: number): Promise<Read<LevelHistoryRecord[]>>;
  saveProfile(fields?: ProfileFields): Promise<Saved>;
  getProfile(): Promise<Read<ProfileView>>;
  /** After a sign-in: makes sure that the account has its profile row. */
  ensureProfile(): Promise<Result<{ ensured: true }>>;
}

declare global {
  interface Window {
    KorvaLevelProfile?: LevelProfileService;
  }
}

/** HSK level of each village of the level map. */
const villages = [1, 1, 1, 2, 2, 3, 3, 4, 5, 6, 7];

const interestOptions: InterestOption[] = [
  { key: 'agriculture', icon: '🌾', label: '农业技术' },
  { key: 'business', icon: '💼', label: '商务外贸' },
  { key: 'travel', icon: '🧳', label: '旅行中国' },
  { key: 'food', icon: '🍜', label: '中国美食' },
  { key: 'culture', icon: '🏮', label: '传统文化' },
  { key: 'exam', icon: '📝', label: 'HSK 考试' },
  { key: 'daily', icon: '🗣️', label: '日常口语' },
  { key: 'work', icon: '🧰', label: '来华工作' },
];

/**
 * History and interests share this record, so each write spreads the stored record first;
 * otherwise saving one would erase the other.
 */
const localKey = 'korva_level_profile' as LearnerKey<'laterFirst'>;
const historyMax = 50;

/** The changes of level that were made on this device, the latest first. */
export const historyHere = (store: Store | undefined): LevelHistoryRecord[] =>
  list(readRecord(store, localKey)['history']);

export function villageToHsk(village: unknown): number {
  // Parsing cuts fractions and trailing text, and NaN fails the comparison just as negative
  // numbers do.
  const number = Number.parseInt(String(village), 10);
  // The cap keeps the index inside the eleven entries: village 12 reads entry 10, which is HSK 7.
  return number >= 0 ? villages[Math.min(number, 10)]! : 1;
}

export function hskNumberFromLabel(label: unknown): number | undefined {
  const text = String(label ?? '');
  // Level 0 is a real answer, distinct from undefined, so callers must compare with null and not
  // test for truth.
  if (text.includes('零基础')) return 0;
  const digit = text.match(/[1-7]/)?.[0];
  return digit ? Number(digit) : undefined;
}

const now = () => new Date().toISOString();

export function levelProfile({
  store = safeStore(),
  connect = serviceContext,
}: {
  store?: Store;
  connect?: typeof serviceContext;
} = {}): LevelProfileService {
  // Read afresh on each use, so that a write builds on what the device holds at that moment.
  const local = () => readRecord(store, localKey);
  const localInterests = () => list(local()['interests']);
  const localHistory = () => historyHere(store);

  type Account = { rdb: Database; user: CloudUser; user_id: string };

  /** Only accounts have rows of their own; their ids are digits. */
  async function account(): Promise<Result<Account>> {
    const context = await connect();
    if (!context.ok) return context;
    const user_id = numericUidOf(context.user);
    // Guests end here, before a query or an upsert could run without an owner.
    return user_id ? { ...context, user_id } : { ok: false, reason: 'INVALID_UID' };
  }

  async function profileRow({ rdb, user_id }: Account) {
    // Undefined means that the account has no row yet; a failed request rejects instead, so the
    // two can't be confused.
    return (await dataOf(rdb.from('user_profile').select('*').eq('user_id', user_id).limit(1)))?.[0];
  }

  const writeProfile = ({ rdb, user_id }: Account, row: ValuesOf<'user_profile'>) =>
    dataOf(rdb.from('user_profile').upsert({ user_id, ...row }, { onConflict: 'user_id' }));

  /** Others keep preferences in the same object, so it is read first; when that fails nothing is written. */
  async function writePreferences(
    to: Account,
    changes: Row,
    columns: ValuesOf<'user_profile'> = {},
  ): Promise<void> {
    // A failed read rejects here, before the upsert. Otherwise the merge would start from nothing
    // and wipe the stored preferences.
    const stored = preferencesOf(await profileRow(to));
    // New keys win and the rest stays: `{ city: 'Lyon' }` with the change `{ level_village: 4 }`
    // becomes an object with both. Columns travel in the same upsert, so they don't get ahead of
    // the preferences.
    await writeProfile(to, { ...columns, preferences: { ...stored, ...changes } });
  }

  /** Writes to the account what already stands on the device. */
  async function save(kept: boolean, warning: string, write: (to: Account) => Promise<void>): Promise<Saved> {
    const to = await account();
    // Without an account the outcome depends on the device alone.
    if (!to.ok) return { ok: kept, synced: false, reason: to.reason };
    try {
      await write(to);
      // The account has it, so the save counts even if the device could not keep it.
      return { ok: true, synced: true };
    } catch (error) {
      console.warn(`[level-profile] ${warning}:`, error);
      return { ok: kept, synced: false, reason: 'CLOUD_FAILED', error: messageOf(error) };
    }
  }

  async function saveProfile(fieldsGiven?: ProfileFields): Promise<Saved> {
    const given = fieldsGiven ?? {};
    // Null and undefined mean "not given" and change nothing; an empty text is given and goes on.
    const present = fields.filter(({ field }) => given[field] != null);
    const draft = readRecord(store, sharedKeys.profileDraft);
    const preferences: Row = {};
    for (const entry of present) {
      const value = given[entry.field];
      // Goals enter the draft only as an array, so a value of another shape leaves the draft's
      // earlier goals in place.
      if ('draft' in entry && (entry.field !== 'goals' || Array.isArray(value))) draft[entry.draft] = value;
      if ('preference' in entry) preferences[entry.preference] = value;
    }
    let kept = writeJson(store, sharedKeys.profileDraft, { ...draft, savedAt: now() });
    // `getInterests` reads this record and not the draft, so interests are written here too. The
    // write stands before `&& kept` so that it runs even when the draft could not be written.
    if (Array.isArray(given.interests))
      kept = writeJson(store, localKey, { ...local(), interests: given.interests }) && kept;

    const { nickname, bio, preferredLang, hskLevel } = given;
    // A label such as 'HSK 3' becomes 3; one without a level gives undefined, and the column is
    // then left out. The conditions below differ on purpose of the value: an empty nickname or
    // language is skipped, but an empty bio and level 0 are written.
    const hsk_level = typeof hskLevel === 'string' ? hskNumberFromLabel(hskLevel) : hskLevel;
    const saved = await save(kept, '云端保存资料失败，已存本地', (to) =>
      writePreferences(
        to,
        { ...preferences, profile_updated_at: now() },
        {
          ...(nickname && { nickname }),
          ...(bio != null && { bio }),
          ...(preferredLang && { preferred_lang: preferredLang }),
          ...(hsk_level != null && { hsk_level }),
        },
      ),
    );
    return withoutLogin(saved);
  }

  return Object.freeze<LevelProfileService>({
    villageToHsk,

    async saveLevel(village, details) {
      const { source, acc, right, total } = details ?? {};
      const to = Number.parseInt(String(village), 10);
      // Written as a negation because NaN compares false with everything; `to < 0` would let it
      // through.
      if (!(to >= 0)) return { ok: false, reason: 'BAD_VILLAGE' };
      const progress = readRecord(store, sharedKeys.levelMap);
      // Must be read before the write below replaces `current`.
      const from = progress['current'] as number | undefined;
      const hsk = villageToHsk(to);
      // This goes to the account as the payload; the device's entry is the same plus a time.
      const change = { from, to, hsk, source: source || 'manual', acc, right, total };
      const entry = { ts: Date.now(), ...change };
      // Both writes run before `every` looks at the results. Chaining them with `&&` would skip
      // the history when the level map could not be written.
      const kept = [
        writeJson(store, sharedKeys.levelMap, {
          ...progress,
          current: to,
          villages: progress['villages'] ?? {},
        }),
        writeJson(store, localKey, { ...local(), history: [entry, ...localHistory()].slice(0, historyMax) }),
      ].every(Boolean);

      // Set from inside the callback, because `save` reports only whether the level itself
      // arrived.
      let historyWarn: true | undefined;
      const saved = await save(kept, '云端保存水平失败，已存本地', async (account) => {
        const changes = { level_village: to, level_source: change.source, level_updated_at: now() };
        // The level goes first: if this rejects, no history row is added for a level that the
        // account doesn't have.
        await writePreferences(account, changes, { hsk_level: hsk });
        // The time in `ref_key` sets apart repeated changes to the same village, as in
        // `village-4-1000` and `village-4-2000`.
        const row = {
          user_id: account.user_id,
          record_type: 'level_station',
          ref_key: `village-${to}-${entry.ts}`,
          progress: 100,
          payload: change,
        };
        // Caught here and not in `save`: the level already stands in the account, so a lost
        // history row is a warning and `synced` stays true.
        await dataOf(account.rdb.from('learning_record').insert(row)).catch((error) => {
          console.warn('[level-profile] 学习轨迹云端记录失败（不影响水平保存）:', error);
          historyWarn = true;
        });
      });
      return { ...saved, entry, ...(historyWarn && { historyWarn }) };
    },

    async saveInterests(keys) {
      // Only the first eight are kept, and the answer returns that shortened list so the caller
      // can show what was saved.
      const interests = Array.isArray(keys) ? keys.slice(0, 8) : [];
      const kept = writeJson(store, localKey, { ...local(), interests });
      // The error text is taken out of the answer; `save` has already logged it.
      const { error, ...saved } = await save(kept, '云端保存兴趣失败，已存本地', (to) =>
        writePreferences(to, { interests, interests_updated_at: now() }),
      );
      return { ...saved, interests };
    },

    getInterests: localInterests,
    // Copies, so that a caller who changes an option doesn't change the shared list.
    getInterestOptions: () => interestOptions.map((option) => ({ ...option })),

    async getHistory(limit) {
      // Zero counts as no limit given and also means 10.
      const size = limit || 10;
      const data = localHistory().slice(0, size);
      const from = await account();
      if (!from.ok) return { ok: true, source: 'local', reason: from.reason, data };
      try {
        const rows = await dataOf(
          from.rdb
            .from('learning_record')
            .select('*')
            .eq('user_id', from.user_id)
            .eq('record_type', 'level_station')
            .order('created_at', { ascending: false })
            .limit(size),
        );
        // The payload has no time of its own, so `ts` comes from the row; a date that can't be
        // parsed gives NaN and falls back to the present.
        const changes = (rows ?? []).map(({ created_at, payload }) => ({
          ...(payload as LevelChange),
          ts: Date.parse(String(created_at)) || Date.now(),
        }));
        // A new account has no history yet.
        return { ok: true, source: 'cloud', data: changes.length ? changes : data };
      } catch (error) {
        console.warn('[level-profile] 云端轨迹读取失败，读本地:', error);
        return { ok: true, source: 'local', reason: 'CLOUD_FAILED', data };
      }
    },

    saveProfile,

    async getProfile() {
      const draft = readRecord(store, sharedKeys.profileDraft);
      // Only fields that have a place in the draft can come from the device.
      const here: Row = Object.fromEntries(
        fields.flatMap((entry) => ('draft' in entry ? [[entry.field, draft[entry.draft]]] : [])),
      );
      const data = profileView(here);
      const from = await account();
      if (!from.ok) return withoutLogin({ ok: true, source: 'local', data, reason: from.reason });
      try {
        const row = await profileRow(from);
        const stored = preferencesOf(row);
        // Starts from the device's values, which the account's non-empty ones then replace one by
        // one.
        const shown: Row = { ...here };
        /** What the account never had: it was saved out of its reach. An empty text was emptied on purpose. */
        const missing: Row = {};
        for (const entry of fields) {
          const { field } = entry;
          // A preference that is an empty text meets neither branch below, so the device's old
          // text isn't sent up again. Columns that are empty count as absent.
          const there = 'preference' in entry ? stored[entry.preference] : row?.[entry.field] || undefined;
          if (there != null && there !== '') shown[field] = there;
          else if (there == null && here[field]) missing[field] = here[field];
        }
        // Sends up only the gaps, and writes nothing when there are none. A failed upload comes
        // back as an answer that is ignored here, so the profile is still shown.
        if (Object.keys(missing).length) await saveProfile(missing);
        // `row` dates from before the upload, so a new account is answered from the device this
        // once.
        if (!row) return { ok: true, source: 'local', data, reason: 'NO_CLOUD_ROW' };
        // These three are taken from the row under their column names and override whatever the
        // merge put there.
        const { preferred_lang: preferredLang, hsk_level: hskLevel, avatar_url: avatarUrl } = row;
        return {
          ok: true,
          source: 'cloud',
          data: profileView({ ...shown, preferredLang, hskLevel, avatarUrl }),
        };
      } catch (error) {
        return { ok: true, source: 'local', data, reason: 'CLOUD_FAILED', error: messageOf(error) };
      }
    },

    async ensureProfile() {
      const to = await account();
      if (!to.ok) return withoutLogin(to);
      const preferred_lang = storedLocale(store);
      // The name typed on this device comes before the one that the login brings.
      const name = readRecord(store, sharedKeys.profileDraft)['name'] || to.user.nickname;
      // A name that the account has already is never replaced, also when it can't be read.
      const nameless =
        name &&
        (await profileRow(to).then(
          (row) => !row?.['nickname'],
          () => false,
        ));
      try {
        // Runs even when there is neither a language nor a name: the upsert with just the id is
        // what creates the row. Omitted columns keep their values, so a stored nickname survives.
        await writeProfile(to, {
          ...(preferred_lang && { preferred_lang }),
          ...(nameless && { nickname: name }),
        });
        return { ok: true, ensured: true };
      } catch (error) {
        return { ok: false, reason: 'CLOUD_FAILED', error: messageOf(error) };
      }
    },
  });
}

/** Profiles don't tell a missing cloud from a missing login. */
function withoutLogin<T extends { reason?: Reason }>(answer: T): T {
  // Other reasons, such as 'INVALID_UID', pass unchanged; the original answer isn't modified, a
  // copy carries the new reason.
  return answer.reason === 'NOT_CONFIGURED' ? { ...answer, reason: 'NOT_LOGGED_IN' } : answer;
}
