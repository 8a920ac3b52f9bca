/*
 * Reads the settings of the game from the address and the device, and writes them back under one
 * key. Each value is checked by itself, so one bad entry falls back without spoiling the rest.
 */
import { readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';
import { isLevel } from '../shared/level';
import { prefsKey } from '../shared/prefs-key';
import type { ItemType, MissionDefRecord, RainPrefsRecord } from './contract';
import { itemTypes } from './data/makers';

const key = prefsKey('pluie');

/**
 * In seconds; 0 sets no time limit.
 */
export const durations = [60, 120, 0];
export const speeds = { min: 0.5, max: 2, step: 0.05 };

const usual: Omit<RainPrefsRecord, 'modes'> = {
  level: '1',
  types: [...itemTypes],
  speed: 1,
  dur: 60,
  mic: 'auto',
  sound: true,
};

const texts = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((one): one is string => typeof one === 'string' && one !== '') : [];

/**
 * The last list passed should have an entry, since with nothing but empty lists this gives
 * undefined despite the type.
 */
const first = <T>(...lists: T[][]) => lists.find((list) => list.length)!;

/** What is kept of the rain itself; whatever can't be right is as usual. */
export function soundPrefs(kept: Record<string, unknown>): Pick<RainPrefsRecord, 'types' | 'speed' | 'dur'> {
  // A missing speed becomes NaN, which fails both comparisons and so yields the usual 1; 2.5 does
  // too, being above the maximum.
  const speed = Number(kept['speed']);
  const types = texts(kept['types']).filter((type): type is ItemType => itemTypes.includes(type as ItemType));
  return {
    types: first(types, [...usual.types]),
    speed: speed >= speeds.min && speed <= speeds.max ? speed : usual.speed,
    dur: durations.includes(kept['dur'] as number) ? (kept['dur'] as number) : usual.dur,
  };
}

type Missions = Record<string, Pick<MissionDefRecord, 'usual'>>;
export const usualMissions = (missions: Missions): string[] =>
  Object.keys(missions).filter((id) => missions[id]!.usual);

/** What the learner has chosen; the address comes first. Whatever can't be right is as usual. */
export function readPrefs(
  address: string,
  missions: Missions,
  store: Store | undefined = safeStore(),
): RainPrefsRecord {
  const kept = readRecord(store, key);
  const query = new URLSearchParams(address);
  // With || an empty level parameter gives way to hsk. A value isLevel rejects is passed over
  // below in favour of the kept level.
  const asked = query.get('level') || query.get('hsk');
  const modes = texts(
    query
      .get('modes')
      ?.split(',')
      .map((id) => id.trim()),
  );
  return {
    ...soundPrefs(kept),
    level: [asked, kept['level']].find(isLevel) ?? usual.level,
    modes: first(modes, texts(kept['modes']), usualMissions(missions)),
    mic: query.get('asr') === 'manual' || kept['mic'] === 'manual' ? 'manual' : 'auto',
    sound: kept['sound'] !== false,
  };
}

/**
 * Stores the whole record, so values that came from the address are kept as well.
 */
export const keepPrefs = (prefs: RainPrefsRecord, store: Store | undefined = safeStore()): boolean =>
  writeJson(store, key, prefs);
