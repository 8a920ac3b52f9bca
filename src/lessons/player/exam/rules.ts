/** Sections, stars and clock of a lesson's exam. */
import { shortClock } from '@/lib/clock';
import { type LessonIndex, lessonsOf, type PlacedEntry } from '../../lesson';
import type { QuizRun } from '../contract';

export const sections: Record<string, { title: string; icon?: string }> = {
  vocab: { title: 'Vocabulaire', icon: '🈶' },
  grammar: { title: 'Grammaire', icon: '🧩' },
  text: { title: 'Compréhension du texte', icon: '📖' },
  listening: { title: 'Écoute', icon: '🎧' },
};

export const starsFor = (score: number, pass: number): number =>
  score >= 0.95 ? 3 : score >= 0.85 ? 2 : score >= pass ? 1 : 0;

/** What is left, as minutes and seconds. */
export function clock(ms: number): { seconds: number; text: string } {
  const seconds = Math.max(0, Math.round(ms / 1000));
  return { seconds, text: shortClock(seconds) };
}

export type Tally = { section: string; right: number; asked: number };

/** How each section went, in the order in which they came. */
export function tallyOf(results: QuizRun['results']): Tally[] {
  const tallies = new Map<string, Tally>();
  for (const [{ section = 'vocab' }, right] of results) {
    const tally = tallies.get(section) ?? { section, right: 0, asked: 0 };
    tallies.set(section, { section, right: tally.right + Number(right), asked: tally.asked + 1 });
  }
  return [...tallies.values()];
}

/** The lesson that a lesson's exam opens, or the first of the next level, which is open to everybody. */
export function opened(index: LessonIndex | undefined, id: string): PlacedEntry | undefined {
  const lessons = lessonsOf(index);
  const after = lessons.find((_, i) => lessons[i - 1]?.id === id);
  return lessons.findLast(({ requires }) => requires === id) ?? (after?.requires ? undefined : after);
}
