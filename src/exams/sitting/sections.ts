/** The sections of a paper: their time and their questions. */
import { localised } from '@/i18n/t';
import type { ExamPaperRecord } from '@/questions/record';
import type { NavGroup } from '../engine/session';

export type Section = { key: string; name: string; icon: string; duration: number };
/** First and last question of a section. */
export type Range = [first: number, last: number];

/** Minutes of the official exams that have these three sections. */
const officialMinutes: Record<string, number> = { listening: 30, reading: 40, writing: 25 };

export function sectionTable(paper: ExamPaperRecord): Section[] {
  const sections = paper.sections ?? [];
  const total = paper.total_duration_min ?? 0;
  const official = sections.length === 3 && sections.every(({ key }) => key in officialMinutes);
  const counts = sections.map(({ parts }) =>
    parts.reduce((sum, { question_ids }) => sum + (question_ids?.length ?? 0), 0),
  );
  const questions = Math.max(
    1,
    counts.reduce((sum, count) => sum + count, 0),
  );

  const table = sections.map(({ key, name, icon, minutes }, i) => ({
    key,
    /** In the language of the moment. */
    get name() {
      return localised(name);
    },
    icon: icon || '•',
    duration: Math.round(
      60 * (minutes || (official && officialMinutes[key]) || (total * counts[i]!) / questions || 30),
    ),
  }));
  // Elsewhere the last section takes what rounding left over, so that the whole paper lasts as long as it says.
  if (!official && total && table.length)
    table.at(-1)!.duration += total * 60 - table.reduce((sum, { duration }) => sum + duration, 0);
  return table;
}

export function sectionRanges(groups: NavGroup[]): Range[] {
  return groups.map(({ items }) => [items[0]!.index, items.at(-1)!.index]);
}

export function sectionOf(ranges: Range[], index: number): number {
  return Math.max(
    0,
    ranges.findIndex(([first, last]) => index >= first && index <= last),
  );
}
