/** Tells the learner's statistics about a judged answer. */
import type {} from '@/home/study-stats';
import { wordKey } from '@/lib/progress/review-key';
import type { LessonWord } from '../lesson';
import type { Player } from './contract';

export function report(player: Player, word: LessonWord | undefined, correct: boolean): void {
  const { level } = player.lesson;
  const now = Date.now();
  window.KorvaStats?.add({
    // The statistics know the highest band by its first level.
    level: /^[7-9]/.test(level) ? '7' : level,
    correct,
    // Words that were looked at and texts that were read since the last answer are study, too.
    ms: now - player.countedAt,
    vocab: word && [wordKey(word.hanzi)],
  });
  player.countedAt = now;
}
