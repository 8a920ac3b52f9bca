import type { CloudUser } from '@/cloud/sdk';
import { type SessionRecord, writeCloudSession } from '@/cloud/session-record';
import type {} from '@/learner/learning-service';
import type { LevelProfileService } from '@/learner/level-profile';
import { sharedKeys } from '@/lib/shared-keys';
import { readText, safeStore, writeText } from '@/lib/storage';

declare global {
  interface Window {
    KorvaAuthDemo?: { readSession(): SessionRecord | null; clearSession?(): void };
  }
}

/** Marks the device as signed in. */
export function rememberSession(user: CloudUser, remember: boolean): void {
  if (!writeCloudSession(user, remember))
    throw { code: 'SESSION_NOT_KEPT', message: '无法在此设备上保存登录状态' };
}

/** The learner moves on after two seconds at most; what is still running then is given up with the page. */
export const atMostTwoSeconds = (work: Promise<unknown>) =>
  Promise.race([work, new Promise((done) => setTimeout(done, 2000))]);

/** The account's level holds on each of the learner's devices; an account without one gets this device's. */
async function shareLevel(profiles: LevelProfileService): Promise<void> {
  const { source, data } = await profiles.getProfile();
  if (source !== 'cloud') return;
  const here = readText(safeStore(), sharedKeys.level);
  if (data.hskLevel) writeText(safeStore(), sharedKeys.level, String(data.hskLevel));
  else if (here) await profiles.saveProfile({ hskLevel: here });
}

/** Hands over what was learnt before signing in, then makes sure that the account has a profile. */
export function syncAfterSignIn(): Promise<unknown> {
  async function sync() {
    try {
      const pushed = await window.KorvaLearningService?.syncLocalToCloud();
      if (pushed?.ok && pushed.synced) console.info(pushed.message);
    } catch (error) {
      console.warn('Local records could not be handed over:', error);
    }
    const profiles = window.KorvaLevelProfile;
    await profiles?.ensureProfile().catch(() => {});
    await (profiles && shareLevel(profiles));
  }
  return atMostTwoSeconds(sync());
}
