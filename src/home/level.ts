import texts from 'texts:learn.levelGuide';
import type { Locale } from '@/lib/locale';
import { lessonNow } from '@/lib/progress/lesson-now';
import { bandOf } from '@/syllabus/levels';
import { type LevelKey, STD_NUM } from './level-standard';

export type LevelEntry = {
  /** The training level that other screens read: "1" to "7", where "7" stands for the band 7–9. */
  id: string;
  label: string;
  key: LevelKey;
};

/** The levels that the home screen offers. */
export const LEVELS = ['1', '2', '3', '4', '5', '6', '7'].map(
  (id): LevelEntry => ({ id, label: `HSK ${bandOf(id)}`, key: `l${id}` as LevelKey }),
);

export const levelOf = (id: string) => LEVELS.find((level) => level.id === id);

export const levelHere = (): LevelEntry => levelOf(lessonNow().level.charAt(0)) ?? LEVELS[0]!;

export const shortLabel = ({ id }: LevelEntry) => `HSK${bandOf(id)}`;

type GuideTexts = typeof import('./texts/fr.json')['learn']['levelGuide'];
export const guideTexts: Record<Locale, GuideTexts> = texts;

/** "300 mots · 246 caractères" */
export function barCounts({ key }: LevelEntry, locale: Locale): string {
  const { words, chars } = guideTexts[locale];
  const counts = `${STD_NUM[key].words} ${words} · ${STD_NUM[key].chars} ${chars}`;
  // No line ends within a number.
  return counts.replace(/(\d) (?=\d)/g, '$1\u00a0');
}
