import type { Result } from '@/cloud/result';

export type LevelChange = { source?: string; acc?: number; right?: number; total?: number };

export type LevelHistoryRecord = LevelChange & {
  ts: number;
  /** Villages of the level map; `from` is absent for the first level. */
  from?: number;
  to?: number;
  /** 1 to 7, 7 being the band 7-9. */
  hsk?: number;
};

export type InterestOption = { key: string; icon: string; label: string };

export type ProfileFields = {
  nickname?: string;
  realName?: string;
  country?: string;
  city?: string;
  nativeLang?: string;
  goals?: string[];
  interests?: string[];
  role?: string;
  levelLabel?: string;
  /** 0 to 7, or a label that names a level. */
  hskLevel?: number | string;
  phone?: string;
  bio?: string;
  preferredLang?: string;
};

export type ProfileView = Required<Omit<ProfileFields, 'hskLevel'>> & {
  hskLevel?: number;
  avatarUrl: string;
};

type Saved<T = object> = { ok: true; synced: boolean; reason?: string; error?: unknown } & T;
type Read<T> = { ok: true; source: 'cloud' | 'local'; data: T; reason?: string; error?: unknown };

/** A learner's level, interests and profile: first on the device, then in the account. */
export interface LevelProfileService {
  villageToHsk(village: unknown): number;
  saveLevel(
    village: number | string,
    change?: LevelChange,
  ): Promise<Saved<{ entry: LevelHistoryRecord; historyWarn?: true }> | { ok: false; reason: 'BAD_VILLAGE' }>;
  saveInterests(keys: string[]): Promise<Saved<{ interests: string[] }>>;
  getInterests(): string[];
  getInterestOptions(): InterestOption[];
  getHistory(limit?: number): Promise<Read<LevelHistoryRecord[]>>;
  saveProfile(fields: ProfileFields): Promise<Saved>;
  getProfile(): Promise<Read<ProfileView>>;
  /** After a sign-in: makes sure that the account has its profile row. */
  ensureProfile(): Promise<Result<{ ensured: true }>>;
}

declare global {
  interface Window {
    KorvaLevelProfile?: LevelProfileService;
  }
}
