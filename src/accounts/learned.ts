import type { StudyStats } from '@/home/study-stats';
import { firstLessons, lessonNow } from '@/lib/lesson-now';
import { wordKey } from '@/lib/review-key';
import * as sharedKeys from '@/lib/shared-keys';
import { isRecord, readRecord, type Store, safeStore } from '@/lib/storage';

/** What the records of a device tell: the words of a level that were met, the lessons passed, the days with an exercise. */
export function learned(
  level: string,
  stats: Pick<StudyStats, 'KEY' | 'total'> | undefined,
  store: Store | undefined = safeStore(),
): { words: number; lessons: number; days: number } {
  const words = new Set(Object.keys(stats?.total(level).words ?? {}));
  const course = firstLessons.find((lesson) => lesson.level === level)?.id.replace(/\d+$/, '');
  for (const [id, lesson] of Object.entries(readRecord(store, sharedKeys.lessons)))
    if (course && id.startsWith(course) && isRecord(lesson))
      for (const session of Object.values(lesson))
        if (isRecord(session) && isRecord(session['seen']))
          for (const word of Object.keys(session['seen'])) words.add(wordKey(word));
  return {
    words: words.size,
    lessons: lessonNow(store).passed,
    days: stats ? Object.keys(readRecord(store, stats.KEY)).length : 0,
  };
}
