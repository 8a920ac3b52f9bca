/** The settings of free play, which the steps of the path take the place of. */
import type { DeviceKey } from '@/lib/device/keys';
import { readRecord, type Store, writeJson } from '@/lib/device/storage';
import type { RainPrefsRecord } from '../rain/contract';
import { soundPrefs } from '../rain/prefs';

const key = 'korva_pluie_free_prefs_v1' as DeviceKey;

export const hasFreePlay = (store: Store | undefined): boolean =>
  Object.keys(readRecord(store, key)).length > 0;

export const keepFreePlay = (store: Store | undefined, { types, speed, dur }: RainPrefsRecord): boolean =>
  writeJson(store, key, { types, speed, dur });

export function recallFreePlay(store: Store | undefined, prefs: RainPrefsRecord): void {
  if (hasFreePlay(store)) Object.assign(prefs, soundPrefs(readRecord(store, key)));
}
