/** Tells the learner's statistics about a judged answer. */
import type {} from '@/home/study-stats';
import { wordKey } from '@/lib/review-key';
import type { LessonRecord, LessonWord } from '../lesson';

type Answer = { word?: LessonWord; correct: boolean; ms: number };

export function report({ level }: LessonRecord, { word, correct, ms }: Answer): void {
  window.KorvaStats?.add({
    // The statistics know the highest band by its first level.
    level: /^[7-9]/.test(level) ? '7' : level,
    correct,
    ms,
    vocab: word && [wordKey(word.hanzi)],
  });
}
