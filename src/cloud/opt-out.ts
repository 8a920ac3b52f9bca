import type { DeviceKey } from '@/lib/device/keys';
import { readText, remove, type Store, safeStore, writeText } from '@/lib/device/storage';

const key = 'korvaTrackOff_v1' as DeviceKey;

/** The learner wants neither use nor audience measured on this device. */
export const isOptedOut = (store: Store | undefined = safeStore()) => readText(store, key) === '1';

export const optOut = (store: Store | undefined = safeStore()) => void writeText(store, key, '1');
export const optIn = (store: Store | undefined = safeStore()) => remove(store, key);
