import type { DeviceKey } from '@/lib/device/keys';
import { readRecord, type Store, writeJson } from '@/lib/device/storage';

/** What the learner wants to hear; it follows them from page to page. */
export type BgmStateRecord = { on: boolean; track: number; volume: number };

const key = 'korva_bgm_v1' as DeviceKey;
/** Low, so that voices stay in front. */
const usualVolume = 0.45;

export function readState(store: Store | undefined): BgmStateRecord {
  const { on, track, volume } = readRecord(store, key);
  return {
    on: on === true,
    track: Number.isFinite(track) ? (track as number) : 0,
    volume: typeof volume === 'number' && volume >= 0 && volume <= 1 ? volume : usualVolume,
  };
}

export const writeState = (store: Store | undefined, state: BgmStateRecord) => writeJson(store, key, state);

/** The place in the list that a stored track stands for; none for what was never a place. */
export const placeOf = (track: number, count: number) =>
  track >= 0 && Number.isInteger(track) ? Math.min(track, count - 1) : undefined;

/** A file's address from a page, however deep that stands. */
export const addressFrom = (path: string, url: string) => '../'.repeat(path.split('/').length - 2) + url;
