import type { Store } from '@/lib/storage';
import type {} from './cloudbase';
import { handOver, ownerHere } from './owner';
import { dataOf, messageOf } from './request';
import type { Result } from './result';
import type { CloudUser, Database } from './sdk';

/** What a data service works with: the database and whoever is signed in, the anonymous login included. */
export type ServiceContext = { rdb: Database; user: CloudUser };

/** For what everybody may read, signed in or not; nothing where the cloud is out of reach. */
export async function databaseOf(cloud: typeof window.KorvaCloud): Promise<Database | undefined> {
  if (!cloud?.isConfigured()) return undefined;
  const app = await cloud.init().catch(() => undefined);
  return app?.rdb?.();
}

/** Asked afresh for every call, because a login can come and go at any time. The records on the device are this user's. */
export async function serviceContext(cloud = window.KorvaCloud): Promise<Result<ServiceContext>> {
  if (!cloud?.isConfigured()) return { ok: false, reason: 'NOT_CONFIGURED' };
  try {
    const app = await cloud.init();
    const user = (await dataOf(app.auth!.getSession())).session?.user;
    const rdb = app.rdb();
    if (user && rdb) {
      handOver(numericUidOf(user) ?? '');
      return { ok: true, rdb, user };
    }
  } catch {}
  return { ok: false, reason: 'NOT_LOGGED_IN' };
}

/** For what belongs to accounts: an anonymous login has none of it, and would only be refused. */
export async function accountContext(): Promise<Result<ServiceContext>> {
  const context = await serviceContext();
  return context.ok && context.user.is_anonymous
    ? { ok: false, reason: 'RDB_FAILED', error: 'anonymous login' }
    : context;
}

/** A connection for what somebody has just done on this device: nobody else who signs in meanwhile gets it. */
export function contextOf(connect: typeof accountContext, store: Store | undefined): typeof accountContext {
  const owner = ownerHere(store);
  return async () => {
    const context = await connect();
    return context.ok && owner && owner !== uidOf(context.user)
      ? { ok: false, reason: 'NOT_LOGGED_IN' }
      : context;
  };
}

/**
 * Makes the requests of a service. The database gives everybody only rows of their own, so no request names the learner.
 * What fails is an answer, and a warning under the service's name.
 */
export const requester =
  (service: string, connect = accountContext) =>
  async <T>(operation: string, request: (rdb: Database) => Promise<T>): Promise<Result<{ data: T }>> => {
    const context = await connect();
    if (!context.ok) return context;
    try {
      return { ok: true, data: await request(context.rdb) };
    } catch (error) {
      console.warn(`[${service}] ${operation} failed:`, error);
      return { ok: false, reason: 'RDB_FAILED', error: messageOf(error) };
    }
  };

export function uidOf(user: CloudUser): string | undefined {
  const id = user.id ?? user.uid;
  return id === undefined ? undefined : String(id);
}

/** The id of a real account: digits only. The anonymous login has none. */
export function numericUidOf(user: CloudUser): string | undefined {
  const id = uidOf(user);
  return id && /^\d+$/.test(id) ? id : undefined;
}
