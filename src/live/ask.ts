import type {} from '@/cloud/cloudbase';
import type { CloudApp } from '@/cloud/sdk';
import { type Actions, classRoom, type Reason, type Reply } from './class-room';

/** Why something didn't work: refused, out of reach, or broken. */
export type Failure = Reason | 'offline' | 'failed';

/** Asks the cloud function of the lessons. Never fails. */
export async function askClassRoom<Action extends keyof Actions>(
  request: { action: Action } & Actions[Action]['takes'],
): Promise<Reply<Actions[Action]['gives']> | { ok: false; reason: 'offline' | 'failed' }> {
  try {
    if (!window.KorvaCloud?.isConfigured()) throw new Error('no cloud');
    const app: CloudApp = await window.KorvaCloud.init();
    return (await app.callFunction<Reply<Actions[Action]['gives']>>({ name: classRoom, data: request }))
      .result;
  } catch (error) {
    // What the cloud itself answers has a code of its own.
    const { code = 'network' } = error as { code?: string };
    return { ok: false, reason: code === 'network' || code === 'TIMEOUT' ? 'offline' : 'failed' };
  }
}
