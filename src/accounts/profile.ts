import { localAccountOf } from '@/cloud/local-accounts';
import { isOptedOut, optIn, optOut } from '@/cloud/opt-out';
import { clearSession, readSession } from '@/cloud/session-record';
import { t } from '@/i18n/t';
import type {} from '@/learner/level-profile';
import { byId } from '@/lib/page/by-id';
import type {} from './auth-guard';
import { errorText } from './errors';
import { accountService, attempt, field, inTime, leaveTo, notify, refuse, whileBusy } from './form';
import { notSaved, showLevel } from './level';
import { atMostTwoSeconds } from './signed-in';

/** The fields of the form, by the names that the profile service gives them. */
const inputs = { nickname: 'profileName', country: 'profileCountry', nativeLang: 'profileLanguage' } as const;
type Name = keyof typeof inputs;
const names = Object.keys(inputs) as Name[];

/** The page of the signed-in learner. */
export async function profileScreen(): Promise<void> {
  const held = bindForm();
  const levels = showLevel();
  const measured = field('measureUse');
  measured.checked = !isOptedOut();
  measured.addEventListener('change', () => (measured.checked ? optIn() : optOut()));
  byId('signOut').addEventListener('click', signOut);
  showName();

  // With the cloud out of reach, what the device knows stays on the page.
  const user = await window.AuthGuard?.requireAuth({ redirectTo: '../login.html' }).catch(() => undefined);
  if (user === null) return clearSession();
  const profile = (await window.KorvaLevelProfile?.getProfile())?.data;
  if (!profile) return;
  for (const name of names) {
    held[name] = profile[name];
    field(inputs[name]).value ||= profile[name];
  }
  showName(profile.nickname);
  if (!levels.value() && profile.hskLevel) levels.choose(String(profile.hskLevel));
}

/** Saves what differs from the account, so that a late answer from there can't empty anything. */
function bindForm(): Partial<Record<Name, string>> {
  const form = byId<HTMLFormElement>('profileForm');
  const held: Partial<Record<Name, string>> = {};
  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const typed = names.map((name) => [name, field(inputs[name]).value.trim()] as const);
    const changes = Object.fromEntries(typed.filter(([name, value]) => value !== (held[name] ?? '')));
    if (changes['nickname'] === '')
      return refuse(form, t('auth.profile.nameMissing', '请输入您的名字'), field(inputs.nickname));
    await attempt(form, t('auth.profile.saving', '正在保存……'), async () => {
      const answer = await window.KorvaLevelProfile?.saveProfile(changes);
      if (!answer?.synced) return refuse(form, notSaved());
      Object.assign(held, changes);
      showName(held.nickname);
      notify(t('auth.profile.saved', '已保存'));
    });
  });
  return held;
}

function showName(nickname?: string): void {
  const session = readSession();
  // The account of this device alone has its own preview.
  if (!session?.email || localAccountOf(session)) return;
  const name = nickname || session.email.split('@')[0]!;
  byId('profileAvatar').textContent = [...name][0]!.toUpperCase();
  byId('profileUserName').textContent = name;
  byId('profileUserSub').textContent = session.email;
}

async function signOut(event: Event): Promise<void> {
  const button = event.currentTarget as HTMLButtonElement;
  try {
    await whileBusy(button, t('auth.profile.signingOut', '正在退出……'), async () => {
      const service = accountService();
      // What still waits on this device reaches the account while it can.
      await atMostTwoSeconds(Promise.resolve(window.KorvaLearningService?.syncLocalToCloud()));
      // A login that is gone from this device is gone, whether or not the backend has heard of it.
      await inTime(service.logout()).catch(async (failure) => {
        if (await inTime(service.getCurrentUser())) throw failure;
      });
      clearSession();
      await leaveTo('/index.html');
    });
  } catch (failure) {
    notify(errorText(failure));
  }
}
