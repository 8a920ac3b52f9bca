import type {} from '@/cloud/cloudbase';
import type { CloudApp } from '@/cloud/sdk';
import { classRoom, type Reason, type Reply } from './class-room';

/** Why something didn't work: refused, out of reach, or broken. */
export type Failure = Reason | 'offline' | 'failed';

/** Asks the cloud function of the lessons. Never fails. */
export async function askClassRoom<T = object>(
  request: object,
): Promise<Reply<T> | { ok: false; reason: 'offline' | 'failed' }> {
  try {
    if (!window.KorvaCloud?.isConfigured()) throw new Error('no cloud');
    const app: CloudApp = await window.KorvaCloud.init();
    return (await app.callFunction<Reply<T>>({ name: classRoom, data: request })).result;
  } catch (error) {
    // What the cloud itself answers has a code of its own.
    const { code = 'network' } = error as { code?: string };
    return { ok: false, reason: code === 'network' || code === 'TIMEOUT' ? 'offline' : 'failed' };
  }
}
