import type { SavedSittingRecord } from '@/exams/sitting/saved';
import { isRecord } from '@/lib/device/storage';
import type { LessonNow } from '@/lib/progress/lesson-now';

export type Step =
  | 'sitting'
  | 'lesson'
  | 'words'
  | 'due'
  | 'mistakes'
  | 'drills'
  | 'map'
  | 'listening'
  | 'reading'
  | 'papers'
  | 'check';

export type OpenSitting = { paperKey: string; answered: number; total: number };

/** What is known of the learner. */
export type Known = {
  sitting?: OpenSitting;
  lesson: LessonNow;
  /** Lessons are explained in French alone. */
  readsFrench: boolean;
  due: number;
  mistakes: number;
};

/** What a learner can do now, the most useful first. */
export function stepsFor({ sitting, lesson, readsFrench, due, mistakes }: Known): Step[] {
  const beyondCourse = !lesson.id;
  const steps: [step: Step, isThere: unknown][] = [
    ['sitting', sitting],
    ['lesson', !beyondCourse],
    ['words', !beyondCourse && !readsFrench],
    ['due', due],
    ['drills', beyondCourse],
    ['map', beyondCourse],
    ['check', beyondCourse],
    ['mistakes', mistakes],
    ['listening', true],
    ['reading', true],
    ['papers', hasPapers(lesson.level)],
    ['check', !beyondCourse && !hasPapers(lesson.level)],
  ];
  return steps.filter(([, isThere]) => isThere).map(([step]) => step);
}

/** Other levels have no open exam papers yet. */
export const hasPapers = (level: string): boolean => level === '1';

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
