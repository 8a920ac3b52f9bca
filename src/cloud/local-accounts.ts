import type { DeviceKey } from '@/lib/device/keys';
import { isRecord, readList, safeStore, writeJson } from '@/lib/device/storage';
import type { SessionRecord } from './session-record';

export const roleNames = { member: '普通用户', partner: '合作伙伴', team: '平台团队' };
export type Role = keyof typeof roleNames;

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

const key = 'korv_auth_users_v1' as DeviceKey;

/** The role in which the account is used; one that it doesn't hold, or that nobody knows, reads as a plain member. */
export function activeRoleOf({ roles, activeRole }: Partial<LocalAccount>): Role {
  const isHeld = Array.isArray(roles) && roles.includes(activeRole!);
  return isHeld && Object.hasOwn(roleNames, activeRole!) ? activeRole! : 'member';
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
