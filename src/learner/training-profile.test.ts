/*
 * Checks the learner's profile against a fake store and a clock that always says "now". The cases
 * cover reading without a profile, filling up an older one, storage that is broken or full, and
 * the way between HSK levels and the big levels.
 */
import { expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { trainingProfile } from './training-profile';

const key = 'korva_learning_profile_v1';
const setup = (kept: Record<string, unknown> = {}) => {
  const store = fakeStore(kept);
  return { store, profile: trainingProfile(store, () => 'now') };
};

test('without a stored profile one gets the defaults, and nothing is written', () => {
  const { store, profile } = setup();
  // Changes a profile that was handed out; the next one must still have the default, so the two
  // may not share their preferences.
  profile.getProfile().preferences['showPinyin'] = false;
  expect(profile.getProfile()).toMatchObject({
    hskLevel: 'HSK1',
    preferences: { showPinyin: true },
    createdAt: 'now',
  });
  expect(store.read(key)).toBeNull();
});

test('an older profile is filled up, and updates keep what they leave out', () => {
  const { store, profile } = setup({ [key]: { hskLevel: 'HSK5' } });
  expect(profile.getProfile()).toMatchObject({ hskLevel: 'HSK5', chineseLevel: 'beginner' });
  // Reading doesn't invent a creation date for a stored profile. The first save adds it.
  expect(profile.getProfile().createdAt).toBeUndefined();
  // An empty level counts as not given, so "beginner" stays.
  profile.updateProfile({ chineseLevel: '', preferences: { showPinyin: false } });
  expect(store.read(key)).toMatchObject({
    chineseLevel: 'beginner',
    preferences: { showPinyin: false, showTranslation: true, defaultPlaybackSpeed: 1 },
    createdAt: 'now',
    updatedAt: 'now',
  });
  expect(profile.resetProfile()).toBe(true);
  expect(profile.getProfile().hskLevel).toBe('HSK1');
});

test('storage that refuses is told', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { store, profile } = setup();
  // Text that can't be parsed must lead to the defaults and not throw.
  store.setItem(key, '{broken');
  expect(profile.getProfile().hskLevel).toBe('HSK1');
  store.full = true;
  expect(profile.saveProfile(profile.getProfile())).toBe(false);
});

// The last column is the first level of the group, not the level asked for. Names must match
// exactly, so "hsk3" falls back to beginner.
test.each([
  ['HSK4', 'intermediate', 'HSK3'],
  ['HSK7-9', 'super', 'HSK6'],
  ['hsk3', 'beginner', 'HSK1'],
])('%s belongs to %s, which begins with %s', (level, big, first) => {
  const { profile } = setup();
  expect(profile.inferBigLevelFromHsk(level)).toBe(big);
  expect(profile.getRecommendedHskLevel(big)).toBe(first);
});
