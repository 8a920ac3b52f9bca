/** Which roles an account of this device holds, which one it uses, and how it asks for another. */
import type { LocalAccount, PartnerApplication, Role } from '@/cloud/local-accounts';
import { isRecord } from '@/lib/device/storage';

/** An account with sound roles: everybody is a member, and the role in use is one that is held. */
export function normalise(account: LocalAccount): LocalAccount {
  const held = Array.isArray(account.roles) && account.roles.length ? account.roles : [];
  const roles: Role[] = held.includes('member') ? held : ['member', ...held];
  return {
    ...account,
    roles,
    activeRole: roles.includes(account.activeRole) ? account.activeRole : 'member',
    roleApplications: isRecord(account.roleApplications) ? account.roleApplications : {},
  };
}

export type Standing = 'active' | 'held' | 'pending' | 'locked' | 'open';

/** How an account stands to a role. */
export function standingOf({ roles, activeRole, roleApplications }: LocalAccount, role: Role): Standing {
  if (role === activeRole) return 'active';
  if (roles.includes(role)) return 'held';
  if (role === 'team') return 'locked';
  return roleApplications.partner?.status === 'pending' ? 'pending' : 'open';
}

/** What was filled in, as an application; nothing when a field that is needed is empty. */
export function applicationFrom(
  { service, organisation, note }: Record<'service' | 'organisation' | 'note', string>,
  now = new Date(),
): PartnerApplication | undefined {
  if (!service || !organisation.trim()) return undefined;
  return {
    status: 'pending',
    service,
    organisation: organisation.trim(),
    note: note.trim(),
    submittedAt: now.toISOString(),
  };
}
