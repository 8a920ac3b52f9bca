/** What is learned here goes into the learner's reviews. */
import { wordKey } from '@/lib/progress/review-key';
import type { Vocabulary } from '../contract';

/** What a learner calls the states of a word. */
export const ST_FR: Record<string, string> = {
  new: 'Nouveau',
  learning: 'À apprendre',
  reviewing: 'En révision',
  mastered: 'Acquis',
};

const vocab = () => window.KorvaVocab;

export const reviews: Pick<Vocabulary, 'srsReview' | 'srsAdd' | 'srsStatus' | 'srsReviewItem'> = {
  srsReview({ hanzi }, known) {
    vocab()?.review(wordKey(hanzi), known);
  },
  srsAdd({ hanzi }) {
    if (!vocab()?.getEntry(wordKey(hanzi))) vocab()?.setStatus(wordKey(hanzi), 'learning');
  },
  srsStatus: ({ hanzi }) => vocab()?.getStatus(wordKey(hanzi)) ?? 'new',
  srsReviewItem({ text }, passed) {
    vocab()?.review(`line_${text}`, passed);
  },
};
