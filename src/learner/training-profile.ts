/*
 * Keeps a learner's levels, language and preferences as one JSON record on the device. Reading
 * lays the stored record over fresh defaults, so fields that an older record lacks are filled in.
 * Updating reads, merges and saves in one go, and resetting removes the record so that the next
 * read gives the defaults. Two lookups translate between HSK levels and the four big levels.
 */
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readText, remove, type Store, safeStore, writeJson } from '@/lib/device/storage';

/**
 * The order within hskLevels matters: the first one is what getRecommendedHskLevel gives. Each HSK
 * level stands in one group, so the search by level has a single answer.
 */
const BIG_LEVELS = {
  beginner: {
    name: '零基础 / Beginner',
    icon: '🌱',
    description: '完全零基础，HSK 1-2，HSKK初级，BCT初级',
    hskLevels: ['HSK1', 'HSK2'],
    hskkLevels: ['HSKK初级'],
    bctLevels: ['BCT初级'],
  },
  intermediate: {
    name: '中级 / Intermediate',
    icon: '🌿',
    description: 'HSK 3-4，对应中级口语、BCT等',
    hskLevels: ['HSK3', 'HSK4'],
    hskkLevels: ['HSKK中级'],
    bctLevels: ['BCT中级'],
  },
  advanced: {
    name: '高级 / Advanced',
    icon: '🌳',
    description: 'HSK 5，更高级阅读、听力和表达',
    hskLevels: ['HSK5'],
    hskkLevels: ['HSKK高级'],
    bctLevels: ['BCT高级'],
  },
  super: {
    name: '高阶 / Super',
    icon: '🌲',
    description: 'HSK 6，HSK 7-9，更高阶商务、学术、专业中文',
    hskLevels: ['HSK6', 'HSK7-9'],
    hskkLevels: ['HSKK高级'],
    bctLevels: ['BCT高级'],
  },
};

const TRANSLATION_LANGUAGES = {
  en: { name: 'English', code: 'en', flag: '🇬🇧' },
  fr: { name: 'Français', code: 'fr', flag: '🇫🇷' },
  es: { name: 'Español', code: 'es', flag: '🇪🇸' },
};

/** What the training modes know of a learner. */
export type TrainingProfile = {
  chineseLevel: string;
  hskLevel: string;
  nativeLanguage: string;
  preferences: Record<string, unknown>;
  createdAt?: string;
  updatedAt?: string;
};

/**
 * A function, so that each caller gets an object of its own; merging and saving change the profile
 * in place.
 */
const defaults = (): TrainingProfile => ({
  chineseLevel: 'beginner',
  hskLevel: 'HSK1',
  nativeLanguage: 'en',
  preferences: {
    showPinyin: true,
    showTranslation: true,
    defaultTranslationLanguage: 'en',
    defaultPlaybackSpeed: 1,
    defaultTrainingDuration: 10,
    defaultChineseLevel: 'beginner',
  },
});

declare global {
  interface Window {
    LearningProfile?: ReturnType<typeof trainingProfile>;
  }
}

/** Records are merged member by member; anything else is replaced. */
function merge(into: Record<string, unknown>, from: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(from)) {
    if (!isRecord(value)) into[name] = value;
    else {
      // Merges into a copy, so a nested record that someone else holds isn't changed. With
      // showPinyin and showTranslation both true, an update of { showPinyin: false } leaves
      // showTranslation true.
      const target = isRecord(into[name]) ? { ...into[name] } : {};
      merge(target, value);
      into[name] = target;
    }
  }
}

const key = 'korva_learning_profile_v1' as LearnerKey<'laterLast'>;

export function trainingProfile(
  store: Store | undefined = safeStore(),
  now = () => new Date().toISOString(),
) {
  function getProfile(): TrainingProfile {
    const profile = defaults();
    const text = readText(store, key);
    try {
      // Empty text is read as null, which is no record, and so ends in the defaults without a
      // warning.
      const stored: unknown = JSON.parse(text || 'null');
      if (isRecord(stored)) {
        merge(profile, stored);
        return profile;
      }
    } catch (error) {
      console.warn('[LearningProfile] unreadable, starting afresh:', error);
    }
    // The date is set on the returned object alone. Until something is saved, each read gives a
    // new one.
    return { ...profile, createdAt: now() };
  }

  /** Tells whether the profile now stands on the device. */
  function saveProfile(profile: TrainingProfile): boolean {
    // Changes the profile it is given. An existing creation date stays; a missing one becomes the
    // time of this save.
    profile.updatedAt = now();
    profile.createdAt ||= profile.updatedAt;
    const saved = writeJson(store, key, profile);
    if (!saved) console.warn('[LearningProfile] not saved');
    return saved;
  }

  return {
    BIG_LEVELS,
    TRANSLATION_LANGUAGES,
    getProfile,
    saveProfile,

    updateProfile(given?: Partial<TrainingProfile>): TrainingProfile {
      const updates = given ?? {};
      const profile = getProfile();
      // Empty values are skipped, so a level can be changed but not cleared.
      for (const name of ['chineseLevel', 'hskLevel', 'nativeLanguage'] as const)
        if (updates[name]) profile[name] = updates[name];
      // Wrapped in a record of its own, so that merge goes into the preferences one by one and
      // doesn't touch the other fields.
      if (updates.preferences) merge(profile, { preferences: updates.preferences });
      // The caller gets the updated profile even if it could not be stored; that shows in the
      // warning alone.
      saveProfile(profile);
      return profile;
    },

    resetProfile: (): boolean => {
      remove(store, key);
      // Reads the key again to learn whether the removal worked.
      const gone = !readText(store, key);
      if (!gone) console.warn('[LearningProfile] not removed');
      return gone;
    },

    // Asks for own properties, so a name like "constructor" leads to HSK1, as unknown levels do,
    // and not to something inherited.
    getRecommendedHskLevel: (bigLevel: string): string =>
      Object.hasOwn(BIG_LEVELS, bigLevel)
        ? BIG_LEVELS[bigLevel as keyof typeof BIG_LEVELS].hskLevels[0]!
        : 'HSK1',

    inferBigLevelFromHsk: (hskLevel: string): string =>
      Object.entries(BIG_LEVELS).find(([, level]) => level.hskLevels.includes(hskLevel))?.[0] ?? 'beginner',
  };
}
