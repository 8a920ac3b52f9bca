import texts from 'texts:learn.levelGuide';
import { lessonNow } from '@/lib/lesson-now';
import type { Locale } from '@/lib/locale';
import * as sharedKeys from '@/lib/shared-keys';
import { readText, safeStore } from '@/lib/storage';
import { type LevelKey, STD_NUM } from './level-standard';

export type LevelEntry = {
  /** The training level that other screens read: "1" to "7", where "7" stands for the band 7–9. */
  id: string;
  label: string;
  key: LevelKey;
};

/** The levels that the home screen offers. */
export const LEVELS: LevelEntry[] = [{ id: '1', label: 'HSK 1', key: 'l1' }];

export const levelOf = (id: string) => LEVELS.find((level) => level.id === id);

/** The level of the learner's lessons; before they begin, the one that was picked. */
export function levelHere(): LevelEntry {
  const store = safeStore();
  const { begun, level } = lessonNow(store);
  const id = level.charAt(0);
  if (begun) return { id, label: `HSK ${level}`, key: `l${id}` as LevelKey };
  return levelOf(readText(store, sharedKeys.level)) ?? LEVELS[0]!;
}

export const shortLabel = ({ id }: LevelEntry) => (id === '7' ? 'HSK7–9' : `HSK${id}`);

type GuideTexts = typeof import('./texts/fr.json')['learn']['levelGuide'];
export const guideTexts: Record<Locale, GuideTexts> = texts;

/** "300 mots · 246 caractères" */
export function barCounts({ key }: LevelEntry, locale: Locale): string {
  const { words, chars } = guideTexts[locale];
  return `${STD_NUM[key].words} ${words} · ${STD_NUM[key].chars} ${chars}`;
}
