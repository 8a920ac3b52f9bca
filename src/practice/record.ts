/** Tells everybody who keeps answers about a judged one. */
import type {} from '@/home/study-stats';
import type {} from '@/learner/learning-service';
import type {} from '@/learner/tracker';
import type {} from '@/learner/vocab/vocab';
import { wordKey } from '@/lib/progress/review-key';
import type { Item } from './item';
import { mistake } from './mistake';
import type { Result } from './run/series';
import { wayOf } from './ways';

/**
 * Without a verdict there is nothing to count, as for an item that was only shown.
 */
export function record(item: Item, { answer, right }: Result, ms: number): void {
  if (right === null) return;
  const { level, words } = item;
  // Some ways can tell which words an answer missed; otherwise a wrong answer misses them all. If
  // just the second of two words was missed, the first is still reviewed as known.
  const missed = right ? [] : (wayOf(item.rm).missed?.(answer, item) ?? words);
  window.KorvaStats?.add({ level: String(level), correct: right, ms, vocab: words.map(wordKey) });
  window.LearningTracker?.answerQuestion(right, right ? 10 : 0);
  for (const word of words) window.KorvaVocab?.review(wordKey(word), !missed.includes(word));
  if (!right) void window.KorvaLearningService?.saveWrongQuestion(mistake(item, answer));
}
