/** How long, at which level and how to listen: kept at once when chosen. */
import type { DeviceKey, Key } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import { readText, type Store, writeText } from '@/lib/device/storage';
import { setLevel } from '@/lib/progress/own-level';
import { lengthKey } from '../../shell/state';

/** "0" keeps sentences silent until the learner asks for them. */
export const readAloudKey = 'snRead' as DeviceKey;

export type ListeningSettings = { trainMinutes: number; trainLevel: string; snRead: boolean };

export const readSettings = (store: Store | undefined): ListeningSettings => ({
  trainMinutes: Number(readText(store, lengthKey) || 10),
  trainLevel: readText(store, sharedKeys.level) || '1',
  snRead: readText(store, readAloudKey) !== '0',
});

const stored: Record<keyof ListeningSettings, Key> = {
  trainMinutes: lengthKey,
  trainLevel: sharedKeys.level,
  snRead: readAloudKey,
};

/** Keeps one choice; the others stay as they are stored. */
export function keepSetting<Name extends keyof ListeningSettings>(
  store: Store | undefined,
  name: Name,
  value: ListeningSettings[Name],
): void {
  if (name === 'trainLevel') setLevel(store, String(value));
  else writeText(store, stored[name], typeof value === 'boolean' ? (value ? '1' : '0') : String(value));
}
