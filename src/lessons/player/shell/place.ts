import type { Store } from '@/lib/device/storage';
import { keepLessonPlace, keptPlace } from '@/lib/progress/lesson-now';
import { type LessonIndex, lessonsOf } from '../../lesson';
import { readSummaries } from '../../progress-store';

/**
 * Keeps where the learner goes on next time: at this step of this lesson, or, once its exam is passed, with the first lesson
 * after it that is still to do. Who looks back at an earlier lesson stays where they were.
 */
export function keepPlace(
  id: string,
  step: string,
  index: LessonIndex | undefined,
  store: Store | undefined,
): void {
  const lessons = lessonsOf(index);
  const done = readSummaries(store);
  let at = lessons.findIndex((lesson) => lesson.id === id);
  while (done[lessons[at]?.id ?? '']?.passed && lessons[at + 1]?.status === 'available') at++;
  const next = lessons[at];
  if (!next || (next.id !== id && next.id === keptPlace(store)?.id)) return;
  const { level, lesson, title_zh = '' } = next;
  keepLessonPlace(
    { id: next.id, level, lesson, place: at + 1, title: title_zh, step: next.id === id ? step : 'lex' },
    store,
  );
}
