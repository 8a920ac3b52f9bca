import follows from 'keys:follows';
import { accountContext, uidOf } from '@/cloud/context';
import { isSignedIn } from '@/cloud/own-records';
import { joined } from '@/cloud/owner';
import { dataOf } from '@/cloud/request';
import { type DeviceKey, isNamed, type Key } from '@/lib/device/keys';
import {
  keysFrom,
  readRecord,
  readText,
  type Store,
  safeStore,
  writeJson,
  writeText,
} from '@/lib/device/storage';
import { sumOf } from '@/lib/device/sum-of';
import { whenReady } from '@/lib/page/ready';
import { tellProgressArrived } from '@/lib/progress/arrived';

type ProgressRow = { user_id: string; key: Key; version: string; record: string };

/** What device and account had in common last: the version there, and a sum of the text here. */
type Common = { version: string; sum: string };
const commonKeyOf = (account: string) => `korva_followed_${account}` as DeviceKey;

const isFollowed = (key: string) => follows.some((name) => isNamed(name, key));

/**
 * Lets progress follow an account from device to device. What only one side has changed replaces the other's; what both have
 * changed is joined. Tells whether something has arrived.
 */
export async function followAccount(
  store: Store | undefined = safeStore(),
  connect = accountContext,
  newVersion: () => string = () => crypto.randomUUID(),
): Promise<boolean> {
  const context = await connect();
  if (!context.ok) return false;
  const { rdb, user } = context;
  const user_id = uidOf(user);
  const commonKey = commonKeyOf(user_id ?? '');
  const table = rdb.from<'progress_record', ProgressRow>('progress_record');
  const there = new Map(
    (await dataOf(table.select('key, version'))).map(({ key, version }) => [key, version]),
  );
  let hasArrived = false;

  for (const key of new Set([...there.keys(), ...keysFrom(store, '')].filter(isFollowed))) {
    const common = () => readRecord(store, commonKey)[key] as Common | undefined;
    const agree = (version: string, text: string) =>
      writeJson(store, commonKey, { ...readRecord(store, commonKey), [key]: { version, sum: sumOf(text) } });
    const isChanged = (text: string) => text !== '' && sumOf(text) !== common()?.sum;

    if (there.has(key) && (there.get(key) !== common()?.version || !readText(store, key))) {
      const [row] = await dataOf(table.select('*').eq('key', key));
      if (!row) continue;
      const here = readText(store, key);
      const text = isChanged(here) ? joined(key, row.record, here, !!common()) : row.record;
      if (text !== here && !writeText(store, key, text)) continue;
      hasArrived ||= text !== here;
      there.set(key, row.version);
      agree(row.version, row.record);
    }

    const record = readText(store, key);
    if (!isChanged(record)) continue;
    const version = newVersion();
    const known = there.get(key);
    const values = { record, version };
    const written = await dataOf(
      known
        ? table.update(values).eq('key', key).eq('version', known).select('key')
        : table.insert({ user_id, key, ...values }).select('key'),
    );
    // Another device was faster: the next time joins what it wrote.
    if (written.length) agree(version, record);
  }
  return hasArrived;
}

export type ProgressService = {
  /** Resolves when device and account agree, or can't be brought to. */
  follow(): Promise<void>;
};

declare global {
  interface Window {
    KorvaProgressService?: ProgressService;
  }
}

/** Keeps device and account together: when a page opens, is put away or looked at again, when the network is back, and while somebody learns. */
export function keepFollowing(): ProgressService {
  let running: Promise<void> | undefined;

  async function run(): Promise<void> {
    try {
      if (isSignedIn() && (await followAccount())) tellProgressArrived();
    } catch (error) {
      console.warn('[progress-service] progress stays on this device for now:', error);
    }
  }
  const follow = () =>
    (running ??= run().finally(() => {
      running = undefined;
    }));

  // The page itself comes first.
  whenReady(() => setTimeout(follow, 500));
  addEventListener('online', follow);
  document.addEventListener('visibilitychange', follow);
  // A tab that is closed has no time to send anything.
  setInterval(() => document.hidden || void follow(), 60_000);
  return { follow };
}
