import type { SavedSittingRecord } from '@/exams/sitting/saved';
import type { LessonNow } from '@/lib/lesson-now';
import { isRecord } from '@/lib/storage';

export type Step = 'sitting' | 'due' | 'words' | 'lesson' | 'listening' | 'reading' | 'mistakes' | 'papers';

export type OpenSitting = { paperKey: string; answered: number; total: number };

/** What is known of the learner. */
export type Known = {
  sitting?: OpenSitting;
  level: string;
  lesson: LessonNow;
  due: number;
  mistakes: number;
};

/** What a learner can do now, the most useful first. */
export function stepsFor({ sitting, level, lesson, due, mistakes }: Known): Step[] {
  // Whoever knows more than the lessons teach has no need to begin them.
  const ahead = level > lesson.level && !lesson.begun;
  return [
    ...(sitting ? (['sitting'] as const) : []),
    ...(ahead ? [] : (['lesson'] as const)),
    ...(due ? (['due'] as const) : ahead ? (['words'] as const) : []),
    ...(mistakes ? (['mistakes'] as const) : []),
    'listening',
    'reading',
    ...(ahead ? (['lesson'] as const) : []),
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
