import type {} from './cloudbase';
import { isForeign, learnerHere } from './own-records';
import { handOver } from './owner';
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

/**
 * Asked afresh for every call, because a login can come and go at any time. It answers for nobody but the page's learner, and
 * with an anonymous login once theirs has ended.
 */
export async function serviceContext(cloud = window.KorvaCloud): Promise<Result<ServiceContext>> {
  if (!cloud?.isConfigured()) return { ok: false, reason: 'NOT_CONFIGURED' };
  try {
    const app = await cloud.init();
    const user = (await dataOf(app.auth!.getSession())).session?.user;
    const rdb = app.rdb();
    const account = user && (numericUidOf(user) ?? '');
    // A guest's page becomes that of the first account.
    if (account && !learnerHere()) handOver(account);
    const isTheirs = account ? account === learnerHere() : !isForeign();
    if (rdb && user && isTheirs) return { ok: true, rdb, user };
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
