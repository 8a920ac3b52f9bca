/** What a visitor has said of themselves, beside what the first visit keeps in the same record. */
import { userProfile } from '@/lib/device/shared-keys';
import { isRecord, readJson, type Store, safeStore, writeJson } from '@/lib/device/storage';

const logs = ['searches', 'clicks', 'favorites', 'views'] as const;
type Behaviour = Record<(typeof logs)[number], unknown[]>;

/** Any of it may be missing from a record of another making. */
export type Persona = {
  country?: string;
  countryName?: string;
  identity?: string;
  identityName?: string;
  interests?: { code: string; name: string }[];
  cities?: unknown[];
  behavior?: Behaviour;
  createdAt?: string | null;
  updatedAt?: string | null;
};

const emptyLogs = (): Behaviour => ({ searches: [], clicks: [], favorites: [], views: [] });

export const defaultProfile: Persona = {
  country: '',
  countryName: '',
  identity: '',
  interests: [],
  cities: [],
  behavior: emptyLogs(),
  createdAt: null,
  updatedAt: null,
};

export function readPersona(store: Store | undefined = safeStore()): Persona {
  const stored = readJson(store, userProfile);
  return isRecord(stored) ? (stored as Persona) : structuredClone(defaultProfile);
}

/** The first save marks the visitor as known. */
export function savePersona(
  profile: Persona,
  now = new Date(),
  store: Store | undefined = safeStore(),
): void {
  profile.updatedAt = now.toISOString();
  profile.createdAt ||= profile.updatedAt;
  writeJson(store, userProfile, profile);
}

const longestLog = 100;

export function logBehaviour(type: string, data: object, now = new Date(), store = safeStore()): void {
  const profile = readPersona(store);
  if (!isRecord(profile.behavior)) profile.behavior = emptyLogs();
  const log = logs.find((one) => one === type);
  const entries = log && profile.behavior[log];
  if (Array.isArray(entries))
    profile.behavior[log!] = [...entries, { ...data, timestamp: now.toISOString() }].slice(-longestLog);
  savePersona(profile, now, store);
}
