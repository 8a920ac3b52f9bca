import type {} from './cloudbase';
import type { Result } from './result';
import type { CloudUser, Database } from './sdk';

/** What a data service works with: the database and whoever is signed in, the anonymous login included. */
export type ServiceContext = { rdb: Database; user: CloudUser };

/** Asked afresh for every call, because a login can come and go at any time. */
export async function serviceContext(cloud = window.KorvaCloud): Promise<Result<ServiceContext>> {
  if (!cloud?.isConfigured()) return { ok: false, reason: 'NOT_CONFIGURED' };
  try {
    const app = await cloud.init();
    const answer = await app.auth?.getSession();
    const user = answer?.error ? undefined : answer?.data.session?.user;
    const rdb = app.rdb();
    if (user && rdb) return { ok: true, rdb, user };
  } catch {}
  return { ok: false, reason: 'NOT_LOGGED_IN' };
}

export function uidOf(user: CloudUser): string | undefined {
  const id = user.id ?? user.uid;
  return id === undefined ? undefined : String(id);
}

/** The id of a real account: digits only. The anonymous login has none. */
export function numericUidOf(user: CloudUser): string | undefined {
  const id = uidOf(user);
  return id && /^\d+$/.test(id) ? id : undefined;
}
