import type { DeviceKey } from '@/lib/device/keys';

/** What has been chosen before a game, by the name under which the game keeps its records. */
export const prefsKey = (game: string) => `korv_${game}_prefs_v1` as DeviceKey;
