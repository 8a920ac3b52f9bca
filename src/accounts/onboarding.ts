/*
 * Collects a new learner's first choices and passes them on to the device and the account. The
 * form is bound if a session is recorded here or the backend knows the user; otherwise the learner
 * is sent to login with a way back. Finishing writes the draft, starts the save to the account and
 * moves on after a short wait.
 */
import { readSession } from '@/cloud/session-record';
import { t } from '@/i18n/t';
import * as sharedKeys from '@/lib/device/shared-keys';
import { safeStore, writeJson } from '@/lib/device/storage';
import { multipleChoice, singleChoice } from './choices';
import { accountService, field, inTime, notify, refuse } from './form';
import { returnToQuery, safeReturnTo } from './rules';
import { atMostTwoSeconds, rememberSession } from './signed-in';

/** The first choices of a new learner; the level profile service adds more fields. */
export type ProfileDraft = {
  name: string;
  /** "fr", "en", "zh", "other", or nothing chosen. */
  language: string;
  country: string;
  goals: string[];
  savedAt: string;
};

/** The page after registration. */
export async function initOnboarding(): Promise<void> {
  const form = document.getElementById('onboardingForm') as HTMLFormElement | null;
  if (!form) return;
  // The local record comes first, so the backend is asked just when there is none.
  if (readSession() || (await isSignedIn())) return bind(form);
  const back = `onboarding.html${returnToQuery(safeReturnTo())}`;
  location.href = `login.html${returnToQuery(back)}`;
}

async function isSignedIn(): Promise<boolean> {
  try {
    const user = await inTime(accountService().getCurrentUser());
    // The user is recorded on this device, so that later checks with `readSession` can find them.
    if (user) rememberSession(user, true);
    return !!user;
  } catch {
    // A missing service, a timeout and a backend error all count as signed out and lead to the
    // login page.
    return false;
  }
}

function bind(form: HTMLFormElement): void {
  const language = singleChoice('data-language').value;
  const goals = multipleChoice('data-goal');

  async function finish() {
    const draft: ProfileDraft = {
      name: field('onboardingName').value.trim(),
      language: language(),
      country: field('onboardingCountry').value.trim(),
      goals: goals(),
      savedAt: new Date().toISOString(),
    };
    // Written before the account is contacted, so the draft doesn't depend on how that request
    // ends.
    writeJson(safeStore(), sharedKeys.profileDraft, draft);
    const saved = window.KorvaLevelProfile?.saveProfile({
      nickname: draft.name,
      nativeLang: draft.language,
      country: draft.country,
      goals: draft.goals,
      interests: draft.goals,
      preferredLang: window.KorvaI18n?.getLocale() ?? '',
    });
    notify(t('auth.onboardingDone', '设置完成，欢迎来到 Korvanest！'));
    // The save may be missing, fail or take long: `Promise.resolve` covers the first, the empty
    // `catch` the second and the time limit the third. None of them keeps the learner on this
    // page.
    await atMostTwoSeconds(Promise.resolve(saved).catch(() => {}));
    location.href = safeReturnTo() || 'pages/profile.html';
  }

  form.addEventListener('submit', (event) => {
    event.preventDefault();
    if (language()) finish();
    else refuse(form, t('auth.chooseLanguage', '请选择您的常用语言，或选择「稍后设置」'));
  });
  // Skipping runs the same `finish`, without the language check, so fields already filled in are
  // still kept.
  document.getElementById('onboardingSkip')?.addEventListener('click', finish);
}
