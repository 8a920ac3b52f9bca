/** Tells everybody who keeps answers about a judged one. */
import type {} from '@/home/study-stats';
import type {} from '@/learner/learning-service';
import type {} from '@/learner/tracker';
import type {} from '@/learner/vocab/vocab';
import { wordKey } from '@/lib/review-key';
import { answerInWords } from '@/questions/grader';
import type { ResponseMode } from '@/questions/types';
import { isMode } from '@/questions/types';
import { type Item, spokenOf } from './item';
import type { Result } from './run/series';
import { wayOf } from './ways';
import { questionOf } from './ways/question';

/** Where the error book lists a question. */
const category = (type: string) =>
  type.startsWith('listen')
    ? 'listening'
    : /^(vocab|common_multi|pairs)/.test(type)
      ? 'vocab'
      : /order|error|grammar/.test(type)
        ? 'grammar'
        : type.startsWith('read')
          ? 'reading'
          : 'practice';

const inWords = (item: Item, answer: Result['answer']): string =>
  isMode(item.rm)
    ? answerInWords({ ...questionOf(item), responseMode: item.rm as ResponseMode }, answer)
    : '';

/** The right answer as one reads it. */
const rightOf = (item: Item): string => {
  const { correct, options } = item;
  if (!options) return String([correct].flat()[0]);
  if (item.rm === 'order') return (correct as string[]).join('');
  return inWords(item, correct);
};

function mistake(item: Item, answer: Result['answer']) {
  const { id, type, stem, materials, options = [], correct, level, analysis } = item;
  const heard = spokenOf(item);
  const shown = materials.flatMap((material) => ('text' in material ? { text: material.text } : []));
  const isChoice = item.rm === 'select_one' || item.rm === 'true_false';
  return {
    qid: id,
    question_snapshot: {
      qid: id,
      type,
      scene: 'practice',
      cat: category(type),
      stem,
      // What stands in these brackets can be heard again.
      materials: heard ? [{ text: `「${heard}」` }, ...shown] : shown,
      options: options.map(({ content }) => content),
      correct: isChoice ? correct : '',
      level: `hsk${level === 7 ? '79' : level}`,
      series: 'practice',
      analysis: analysis.text,
    },
    user_answer: inWords(item, answer),
    correct_answer: rightOf(item),
    score: 0,
    max_score: 1,
    analysis: analysis.text,
  };
}

export function record(item: Item, { answer, right }: Result, ms: number): void {
  if (right === null) return;
  const { level, words } = item;
  const missed = right ? [] : (wayOf(item.rm).missed?.(answer, item) ?? words);
  window.KorvaStats?.add({ level: String(level), correct: right, ms, vocab: words.map(wordKey) });
  window.LearningTracker?.answerQuestion(right, right ? 10 : 0);
  for (const word of words) window.KorvaVocab?.review(wordKey(word), !missed.includes(word));
  if (!right) void window.KorvaLearningService?.saveWrongQuestion(mistake(item, answer));
}
