/*
 * Shows a device-only account at the head of the profile page. The account is found through the
 * recorded session, and without one the page stays as it is.
 */
import { activeRoleOf, type LocalAccount, localAccountOf, roleNames } from '@/cloud/local-accounts';
import { readAnySession } from '@/cloud/session-record';

function previewOf(account: LocalAccount) {
  const name =
    account.name || (account.email ? account.email.split('@')[0]! || account.email : 'Korvanest 用户');
  const from = [account.country, account.language].filter(Boolean);
  const goals = Array.isArray(account.goals) && account.goals.length ? account.goals : undefined;
  return {
    avatar: [...name][0]!.toUpperCase(),
    name,
    role: roleNames[activeRoleOf(account)],
    about: [...from, goals?.join('、') ?? '欢迎开始探索 Korvanest'].join(' · '),
  };
}

/** Fills the head of the profile page for an account that lives on this device only. */
export function showProfilePreview(page = document): void {
  const account = localAccountOf(readAnySession());
  if (!account) return;
  const { avatar, name, role, about } = previewOf(account);
  const at = (id: string) => page.getElementById(id);
  at('profileAvatar')?.replaceChildren(avatar);
  const tag = page.createElement('small');
  tag.className = 'badge';
  tag.textContent = role;
  at('profileUserName')?.replaceChildren(`${name} `, tag);
  at('profileUserSub')?.replaceChildren(about);
}
