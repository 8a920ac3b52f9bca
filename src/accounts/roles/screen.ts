/*
 * Draws the role page from the stored account and changes that account on clicks and on the
 * partner form. No account is kept between events: `draw`, `switchTo` and `submit` each read
 * storage again through `getCurrentUser`, and changes go through `update`, which writes the whole
 * list back. `switchTo` and `submit` return a message for the listeners to show, and draw the page
 * again once the write has succeeded.
 */
import {
  activeRoleOf,
  type LocalAccount,
  type Role,
  readLocalAccounts,
  roleNames,
  writeLocalAccounts,
} from '@/cloud/local-accounts';
import { readAnySession } from '@/cloud/session-record';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import type { TextKey } from '@/lib/text-key';
import { applicationFrom, normalise, standingOf } from './rules';

declare global {
  interface Window {
    KorvaRoleModelDemo?: { getCurrentUser: typeof getCurrentUser };
  }
}

/**
 * `index` is the place of `user` in `users`, so that a changed account can be put back where it
 * stood.
 */
type Current = { user: LocalAccount; users: LocalAccount[]; index: number };

/** The account of this device that is signed in, with all others; it is put in order first. */
export function getCurrentUser(): Current | null {
  const session = readAnySession();
  const users = readLocalAccounts();
  // Having no session gives -1 as well, so it ends in the same null as a session whose account is
  // not on this device.
  const index = session ? users.findIndex(({ id }) => id === session.userId) : -1;
  if (index < 0) return null;
  const user = normalise(users[index]!);
  // Storage is written only when the repair changed something. The comparison depends on the order
  // of keys, which holds because `normalise` spreads the account first and existing keys keep
  // their place.
  if (JSON.stringify(user) !== JSON.stringify(users[index])) {
    users[index] = user;
    writeLocalAccounts(users);
  }
  return { user, users, index };
}

/** Changes the account as it stands now, since another tab may have changed it or others meanwhile. */
function update(changes: (user: LocalAccount) => Partial<LocalAccount>): boolean {
  const current = getCurrentUser();
  if (!current) return false;
  const { user, users, index } = current;
  // The merge is shallow: a change to `roleApplications` replaces the whole record, so the caller
  // has to spread the old one into it.
  users[index] = { ...user, ...changes(user) };
  return writeLocalAccounts(users);
}

const word = (name: string, values?: Record<string, string>) =>
  t(`accountRoles.${name}` as TextKey, name, values);
const tell = (message: string) => (window.showToast ? window.showToast(message) : alert(message));
const nameOf = (role: Role) => t(`roles.${role}`, roleNames[role]);
const stateClasses = {
  active: 'role-state--active',
  pending: 'role-state--pending',
  locked: 'role-state--locked',
};

/** Lets the account that is signed in change its role, and ask to become a partner. */
export function startRoles(): void {
  // On other pages, or with nobody signed in, no element is looked up and no listener is added.
  // The call also repairs the stored account before the first drawing.
  if (!document.querySelector('.role-center-page') || !getCurrentUser()) return;
  const panel = byId('partnerApplication');
  const form = byId<HTMLFormElement>('partnerApplicationForm');
  const apply = byId<HTMLButtonElement>('openPartnerApplication');
  const each = (selector: string, run: (element: HTMLElement) => void) =>
    document.querySelectorAll<HTMLElement>(selector).forEach(run);

  function draw(): void {
    const user = getCurrentUser()?.user;
    if (!user) return;
    const activeRole = activeRoleOf(user);
    each('[data-role-current]', (element) => {
      element.textContent = nameOf(activeRole);
    });
    each('[data-role-card]', (card) =>
      card.classList.toggle('is-active', card.dataset['roleCard'] === activeRole),
    );
    each('[data-role-state]', (label) => {
      const standing = standingOf(user, label.dataset['roleState'] as Role);
      // All state classes go first, since the label may carry one from an earlier drawing. `held`
      // and `open` have no class of their own and leave the label plain.
      label.classList.remove(...Object.values(stateClasses));
      if (standing in stateClasses) label.classList.add(stateClasses[standing as keyof typeof stateClasses]);
      label.textContent = word(`state.${standing}`);
    });
    each('[data-switch-role="member"]', (button) => {
      button.hidden = false;
      button.textContent = word(activeRole === 'member' ? 'using' : 'toMember');
    });
    const partner = standingOf(user, 'partner');
    const held = partner === 'active' || partner === 'held';
    apply.hidden = false;
    apply.disabled = partner === 'pending';
    apply.textContent = word(
      { active: 'using', held: 'toPartner', pending: 'waiting', open: 'apply', locked: 'apply' }[partner],
    );
    // One button serves two purposes. With this attribute a click switches to the partner role;
    // without it the click listener finds no role and opens the application form by the button's
    // id. It must be removed again when the role is no longer held.
    if (held) apply.dataset['switchRole'] = 'partner';
    else delete apply.dataset['switchRole'];
    const label = document.getElementById('roleSwitcherLabel');
    if (label) label.textContent = nameOf(activeRole);
  }

  /** Gives what to tell the learner, like `submit`. */
  function switchTo(role: Role): string {
    // Checked against storage at the moment of the click. A role that isn't held must not be
    // written, as the next `normalise` would turn it back into `member`.
    if (!getCurrentUser()?.user.roles.includes(role)) return word('notHeld');
    if (!update(() => ({ activeRole: role }))) return word('notKept');
    draw();
    return word('switched', { role: nameOf(role) });
  }

  function open(): void {
    panel.hidden = false;
    panel.scrollIntoView({ behavior: 'smooth', block: 'start' });
    // Focusing can scroll the page at once, so it waits 350 ms to let the smooth scrolling get
    // under way.
    setTimeout(() => byId('partnerService').focus(), 350);
  }

  function submit(): string {
    const filled = (id: string) => byId<HTMLInputElement>(id).value;
    const partner = applicationFrom({
      service: filled('partnerService'),
      organisation: filled('partnerOrganisation'),
      note: filled('partnerNote'),
    });
    if (!partner) return word('fillIn');
    // Starts from the applications stored now: others are kept, and an earlier partner application
    // is replaced. When the write fails, the form stays open with what was filled in.
    if (!update(({ roleApplications }) => ({ roleApplications: { ...roleApplications, partner } })))
      return word('notKept');
    panel.hidden = true;
    form.reset();
    draw();
    return word('sent');
  }

  document.addEventListener('click', ({ target }) => {
    // Listening on the document and using `closest` covers clicks on children of a button and
    // reads the attribute as `draw` last left it. The role comes before the id, because the
    // partner button matches both once the role is held.
    const role = (target as Element).closest<HTMLElement>('[data-switch-role]')?.dataset['switchRole'];
    if (role) tell(switchTo(role as Role));
    else if ((target as Element).closest('#openPartnerApplication')) open();
    else if ((target as Element).closest('#closePartnerApplication')) panel.hidden = true;
  });
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    tell(submit());
  });
  followLocale(draw);
}
