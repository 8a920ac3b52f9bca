import type { DeviceKey } from '@/lib/device/keys';
import { isRecord, readText, remove, type Store, safeStore, writeJson } from '@/lib/device/storage';
import type { CloudUser } from './sdk';

/** Marks a device as signed in, for the screens. It is no credential: that is the login which the SDK holds. */
export type SessionRecord = { userId: string | number; email?: string; signedInAt: string; source?: string };

type Stores = { visit?: Store; device?: Store };

const key = 'korv_auth_session_v1' as DeviceKey;
const stores = (): Stores => ({ visit: safeStore('sessionStorage'), device: safeStore() });

/** Any record, also one of an account that lives on this device only. */
export function readAnySession({ visit, device } = stores()): SessionRecord | undefined {
  try {
    const record: unknown = JSON.parse(readText(visit, key) || readText(device, key) || 'null');
    return isRecord(record) ? (record as SessionRecord) : undefined;
  } catch {
    return undefined;
  }
}

/** The record of a cloud account. */
export function readSession(from?: Stores): SessionRecord | undefined {
  const record = readAnySession(from);
  return record?.source === 'cloudbase' ? record : undefined;
}

/** Whether a device looks signed in at all, whatever its record says. */
export const seemsSignedIn = ({ visit, device } = stores()) =>
  !!(readText(visit, key) || readText(device, key));

export function clearSession({ visit, device } = stores()): void {
  remove(visit, key);
  remove(device, key);
}

/** Leaves one copy at most: on the device when the learner is to be remembered, else for this visit. */
export function writeSession(
  account: Pick<SessionRecord, 'userId' | 'email' | 'source'>,
  remember: boolean,
  to = stores(),
): boolean {
  clearSession(to);
  const { userId, email, source } = account;
  const record: SessionRecord = { userId, email, signedInAt: new Date().toISOString(), source };
  return writeJson(remember ? to.device : to.visit, key, record);
}

export function writeCloudSession(user: CloudUser, remember: boolean, to?: Stores): boolean {
  return writeSession(
    { userId: (user.id ?? user.uid)!, email: user.email, source: 'cloudbase' },
    remember,
    to,
  );
}
