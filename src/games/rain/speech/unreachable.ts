/** Recognisers that didn't answer in this visit. They aren't asked again until the learner wants it. */
import type { DeviceKey } from '@/lib/device/keys';
import { readList, remove, safeStore, writeJson } from '@/lib/device/storage';

const key = 'korva_unreachable_speech_v1' as DeviceKey;
const visit = safeStore('sessionStorage');

export const isUnreachable = (engine: string): boolean => readList(visit, key).includes(engine);

/** Without a network nobody answers; that says nothing about the recogniser. */
export function noteUnreachable(engine: string): void {
  if (navigator.onLine) writeJson(visit, key, [...new Set([...readList(visit, key), engine])]);
}

export const tryAllAgain = (): void => remove(visit, key);
