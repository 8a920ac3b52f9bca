import type { StudyStats } from '@/home/study-stats';
import { readRecord, type Store, safeStore } from '@/lib/device/storage';
import { lessonNow } from '@/lib/progress/lesson-now';
import { wordKey } from '@/lib/progress/review-key';

/** What the records tell: the words of a level that were met, the lessons passed, the days with an exercise. */
export function learned(
  level: string,
  met: Iterable<string>,
  stats: Pick<StudyStats, 'KEY' | 'total'> | undefined,
  store: Store | undefined = safeStore(),
): { words: number; lessons: number; days: number } {
  // Games of this device know of some more.
  const words = new Set([...Object.keys(stats?.total(level).words ?? {}), ...[...met].map(wordKey)]);
  return {
    words: words.size,
    lessons: lessonNow(store).passed,
    days: stats ? Object.keys(readRecord(store, stats.KEY)).length : 0,
  };
}
