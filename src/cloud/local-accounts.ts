import { isRecord, readList, safeStore, writeJson } from '@/lib/storage';
import type { SessionRecord } from './session-record';

export type Role = 'member' | 'partner' | 'team';

/** An account that lives on this device only. */
export type LocalAccount = {
  id: string;
  email: string;
  passwordHash: string;
  verified: boolean;
  roles: Role[];
  activeRole: Role;
  roleApplications: { partner?: PartnerApplication };
  onboardingComplete: boolean;
  createdAt: string;
  name?: string;
  language?: string;
  country?: string;
  goals?: string[];
};
export type PartnerApplication = {
  status: 'pending';
  service: string;
  organisation: string;
  note: string;
  submittedAt: string;
};

const key = 'korv_auth_users_v1';

/** A role that is not held, or no role at all, reads as a plain member. */
export function rolesOf(account: Partial<LocalAccount>): Pick<LocalAccount, 'roles' | 'activeRole'> {
  const roles: Role[] = Array.isArray(account.roles) && account.roles.length ? account.roles : ['member'];
  return { roles, activeRole: roles.includes(account.activeRole!) ? account.activeRole! : 'member' };
}

/** In the order of creation. */
export function readLocalAccounts(storage = safeStore()): LocalAccount[] {
  return readList(storage, key).filter((entry) => isRecord(entry)) as LocalAccount[];
}

/** Callers read the whole list, change it and hand all of it back. */
export function writeLocalAccounts(accounts: LocalAccount[], storage = safeStore()): boolean {
  return writeJson(storage, key, accounts);
}

export function localAccountOf(
  session: SessionRecord | undefined,
  accounts = readLocalAccounts(),
): LocalAccount | undefined {
  return session && accounts.find((account) => account.id === session.userId);
}
