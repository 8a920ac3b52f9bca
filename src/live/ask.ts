import type {} from '@/cloud/cloudbase';
import type { CloudApp } from '@/cloud/sdk';
import { classRoom, type Reason, type Reply } from './class-room';

/** Asks the cloud function of the lessons; a cloud out of reach answers `offline`. */
export async function askClassRoom<T = object>(
  request: object,
): Promise<Reply<T> | { ok: false; reason: 'offline' }> {
  try {
    if (!window.KorvaCloud?.isConfigured()) throw new Error('no cloud');
    const app: CloudApp = await window.KorvaCloud.init();
    return (await app.callFunction<Reply<T>>({ name: classRoom, data: request })).result;
  } catch {
    return { ok: false, reason: 'offline' };
  }
}

export type Failure = Reason | 'offline';
