/*
 * Brings the training choices of this device into the learner's profile row. It reads the row,
 * lays the device's values over it and writes the result back, which creates the row if there was
 * none. For each value the device comes first, then the account, then a default.
 */
import { numericUidOf, type ServiceContext } from '@/cloud/context';
import { preferencesOf } from '@/cloud/preferences';
import { dataOf } from '@/cloud/request';
import { storedLocale } from '@/i18n/preference';
import type { DeviceKey } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readText, type Store, writeJson } from '@/lib/device/storage';
import { ownLevel } from '@/lib/progress/own-level';

/** Written for whoever looks after a device. */
const syncedKey = 'korva_profile_synced_v1' as DeviceKey;

/**
 * Tells the account how the learner trains. What isn't chosen on this device stays as the account has it, and so do the
 * preferences of others.
 */
export async function tellProfile({ rdb, user }: ServiceContext, store: Store | undefined): Promise<void> {
  const user_id = numericUidOf(user);
  const query = rdb.from('user_profile').select('preferences, hsk_level').eq('user_id', user_id).limit(1);
  const [row] = await dataOf(query);
  const preferences = preferencesOf(row);
  const known = isRecord(preferences['game_prefs']) ? preferences['game_prefs'] : {};

  // The first character is enough: "7-9" gives 7. An empty text gives 0, which the range below
  // rules out.
  const level = Number(readText(store, sharedKeys.level).charAt(0));
  const trainLevel = level >= 1 && level <= 7 ? level : undefined;
  // Zero and text that isn't a number fall through to the account's minutes, then to 10.
  const trainMinutes = Number(readText(store, sharedKeys.trainMinutes)) || known['trainMinutes'] || 10;
  const hsk_level = Number(ownLevel(store)) || row?.['hsk_level'] || 1;
  const lang = storedLocale(store);

  const game_prefs = {
    ...known,
    trainLevel: trainLevel ?? known['trainLevel'] ?? hsk_level,
    trainMinutes,
    updated_at: new Date().toISOString(),
  };
  // The language is left out when none is stored, so that the upsert doesn't overwrite the
  // account's.
  const profile = {
    user_id,
    preferences: { ...preferences, game_prefs },
    hsk_level,
    ...(lang && { preferred_lang: lang }),
  };
  await dataOf(rdb.from('user_profile').upsert(profile, { onConflict: 'user_id' }));
  // Noted only after the upsert has gone through; if that rejects, the earlier note stays.
  writeJson(store, syncedKey, { at: Date.now(), lang });
}
