/*
 * Checks the role rules on plain objects. Every account here passes through `normalise` first, so
 * the standings are judged on repaired accounts, just as the role page does it.
 */
import { expect, test } from 'vitest';
import type { LocalAccount } from '@/cloud/local-accounts';
import { applicationFrom, normalise, standingOf } from './rules';

/**
 * The cast lets a case leave out or break fields that the type demands.
 */
const account = (given: object) => normalise(given as LocalAccount);

test('an account gets sound roles, whatever stood there', () => {
  const cases: [given: object, roles: string[], active: string][] = [
    [{}, ['member'], 'member'],
    [{ roles: 'partner', activeRole: 'partner', roleApplications: [] }, ['member'], 'member'],
    [{ roles: ['partner'], activeRole: 'partner' }, ['member', 'partner'], 'partner'],
    [{ roles: ['partner', 'member'], activeRole: 'team' }, ['partner', 'member'], 'member'],
  ];
  // Comparing the whole account also shows that `id` survives the repair and that missing or
  // malformed applications become an empty record.
  for (const [given, roles, activeRole] of cases)
    expect(account({ id: 'KU-1', ...given })).toEqual({
      id: 'KU-1',
      roles,
      activeRole,
      roleApplications: {},
    });
});

test('an application is pending until the role is held', () => {
  expect(applicationFrom({ service: 'teaching', organisation: '  ', note: '' })).toBeUndefined();
  const partner = applicationFrom({ service: 'teaching', organisation: ' Li ', note: ' hi ' }, new Date(0));
  expect(partner).toEqual({
    status: 'pending',
    service: 'teaching',
    organisation: 'Li',
    note: 'hi',
    submittedAt: '1970-01-01T00:00:00.000Z',
  });
  // Gives the standings in the order member, partner, team.
  const standings = (given: object) =>
    (['member', 'partner', 'team'] as const).map((role) => standingOf(account(given), role));
  expect(standings({})).toEqual(['active', 'open', 'locked']);
  expect(standings({ roleApplications: { partner } })).toEqual(['active', 'pending', 'locked']);
  // The application is still stored as pending, but a role in use is recognised before
  // applications are looked at.
  expect(standings({ roles: ['partner'], activeRole: 'partner', roleApplications: { partner } })).toEqual([
    'held',
    'active',
    'locked',
  ]);
});
