import type { CloudUser } from '@/cloud/sdk';
import { type SessionRecord, writeCloudSession } from '@/cloud/session-record';
import { rememberLogin } from '@/cloud/visit';
import type {} from '@/exams/service';
import type {} from '@/learner/follow';
import type {} from '@/learner/learning-service';
import type { LevelProfileService } from '@/learner/level-profile';
import * as sharedKeys from '@/lib/device/shared-keys';
import { safeStore, writeText } from '@/lib/device/storage';
import { ownLevel, setLevel } from '@/lib/progress/own-level';

declare global {
  interface Window {
    KorvaAuthDemo?: { readSession(): SessionRecord | null; clearSession?(): void };
  }
}

/** Marks the device as signed in. */
export function rememberSession(user: CloudUser, remember: boolean): void {
  if (!writeCloudSession(user, remember))
    throw { code: 'SESSION_NOT_KEPT', message: '无法在此设备上保存登录状态' };
  rememberLogin(remember);
  // Home greets nobody as a newcomer who comes back signed out.
  writeText(safeStore(), sharedKeys.greeted, new Date().toISOString());
}

/** The learner moves on after two seconds at most; what is still running then is given up with the page. */
export const atMostTwoSeconds = (work: Promise<unknown>) =>
  Promise.race([work, new Promise((done) => setTimeout(done, 2000))]);

/** Signing in lowers no level: the higher one of the account and of this device holds for both. */
async function shareLevel(profiles: LevelProfileService): Promise<void> {
  const { source, reason, data } = await profiles.getProfile();
  if (source !== 'cloud' && reason !== 'NO_CLOUD_ROW') return;
  const accounts = data.hskLevel ?? 0;
  const here = Number(ownLevel(safeStore()));
  if (accounts > here) setLevel(safeStore(), String(accounts));
  if (here > accounts) await profiles.saveProfile({ hskLevel: here });
}

/** Hands over what was learnt before signing in, and makes sure that the account has a profile. */
export function syncAfterSignIn(): Promise<unknown> {
  const profiles = window.KorvaLevelProfile;
  async function sync() {
    try {
      await window.KorvaExamService?.sendKept();
      const pushed = await window.KorvaLearningService?.syncLocalToCloud();
      if (pushed?.ok && pushed.synced) console.info(pushed.message);
    } catch (error) {
      console.warn('Local records could not be handed over:', error);
    }
    await profiles?.ensureProfile().catch(() => {});
  }
  // The level doesn't wait for a long list of records.
  return atMostTwoSeconds(
    Promise.all([profiles && shareLevel(profiles), window.KorvaProgressService?.follow(), sync()]),
  );
}
