import type { SavedSittingRecord } from '@/exams/sitting/saved';
import { sharedKeys } from '@/lib/shared-keys';
import { isRecord, readJson } from '@/lib/storage';

export type Step = 'sitting' | 'textbook' | 'listening' | 'reading' | 'mistakes' | 'papers';

/** What a learner can do now, the most useful first. Who has never answered anything begins with the first sentences. */
export function stepsFor({
  sitting,
  answered,
  mistakes,
}: {
  sitting: boolean;
  answered: boolean;
  mistakes: number;
}): Step[] {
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

export type OpenSitting = { paperKey: string; answered: number; total: number };

/** The exam that was interrupted last, if anything in it is answered. */
export function openSitting(store: Storage | undefined): OpenSitting | undefined {
  const kept = Object.keys(store ?? {})
    .filter((key) => key.startsWith(sharedKeys.sitting))
    .map((key) => readJson(store, key))
    .filter((record) => isRecord(record) && Array.isArray(record['answers'])) as SavedSittingRecord[];
  return kept
    .sort((a, b) => b.savedAt - a.savedAt)
    .map(({ paperKey, answers }) => ({
      paperKey,
      answered: answers.filter((answer) => answer != null && answer !== '').length,
      total: answers.length,
    }))
    .find(({ answered }) => answered);
}
