import type { SavedSittingRecord } from '@/exams/sitting/saved';
import { isRecord } from '@/lib/storage';

export type Step = 'sitting' | 'textbook' | 'listening' | 'reading' | 'mistakes' | 'papers';

export type OpenSitting = { paperKey: string; answered: number; total: number };

/** What is known of the learner. */
export type Known = { sitting?: OpenSitting; answered: boolean; mistakes: number };

/** What a learner can do now, the most useful first. Who has never answered anything begins with the first sentences. */
export function stepsFor({ sitting, answered, mistakes }: Known): Step[] {
  if (!sitting && !answered) return ['textbook', 'listening', 'reading', 'papers'];
  return [
    ...(sitting ? (['sitting'] as const) : []),
    'listening',
    'reading',
    ...(mistakes ? (['mistakes'] as const) : []),
    'textbook',
    'papers',
  ];
}

/** The exam that was interrupted last, if anything in it is answered. */
export function openSitting(kept: unknown[]): OpenSitting | undefined {
  const sittings = kept.filter(
    (record) => isRecord(record) && Array.isArray(record['answers']),
  ) as SavedSittingRecord[];
  return sittings
    .sort((a, b) => b.savedAt - a.savedAt)
    .map(({ paperKey, answers }) => ({
      paperKey,
      answered: answers.filter((answer) => answer != null && answer !== '').length,
      total: answers.length,
    }))
    .find(({ answered }) => answered);
}
