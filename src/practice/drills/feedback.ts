/** What the panel says after an answer. It stays as it was said, even when the reader changes the language. */
import { t } from '@/i18n/t';
import { partsOf } from '@/questions/explained';
import type { Piece } from '@/questions/translation/missed';
import { corrected, formFault, missedWords } from '../run/reason';
import { correctText } from './grading';
import type { DrillItem, PinyinMap } from './item';
import { pinyinOf } from './pinyin';

export type Feedback = {
  right: boolean;
  /** What is wrong with a translation that has all words. */
  fault: string;
  /** What stands before the right answer; after a right one, nothing follows it. */
  opening: string;
  answer: Piece[];
  /** Closes a right answer that has no end of its own. */
  stop: string;
  analysis: string;
  /** What the learner wrote. */
  given: string;
  givenLabel: string;
  pinyin: string;
  /** The sentence or word, for whoever wants to hear it. */
  zh: string;
};

export function feedbackOf(item: DrillItem, right: boolean, given: string, map?: PinyinMap): Feedback {
  const answer = right ? '' : correctText(item);
  const typed = item.rm === 'type_text' ? given : '';
  // Where something was written, with what is missing in it; of too many gaps nobody learns.
  const marked = typed ? (right ? missedWords : corrected)(item, typed) : [];
  const possible = t(item.grading ? 'learn.unit.possibleAnswer' : 'learn.unit.correctAnswer');
  const whole = answer ? [{ text: answer, missed: false }] : [];
  const analysis = item.analysis?.text ?? '';
  return {
    right,
    fault: typed && !right ? formFault(item, typed) : '',
    opening: right ? t('learn.unit.keepGoing') + (marked.length ? ` ${possible}` : '') : possible,
    answer: marked.length ? marked : whole,
    stop: right || /[.。!！?？…]$/.test(answer) ? '' : t('learn.unit.stop'),
    analysis,
    given: typed,
    givenLabel: t('learn.unit.yourAnswer'),
    pinyin: item.type === 'listen_dictation_input' ? pinyinOf(item, map) : '',
    zh: partsOf(analysis).zh,
  };
}
