/** Compares a learner's translation with the model answer. */
import { bare } from '@/lib/text';
import { judgeTranslation } from '@/questions/translation/judge';
import { neverRight, otherwise, type Reason, reasonFor } from '@/questions/translation/reasons';
import { correct, smooth } from '../mistakes';
import { markedWords } from '../mistakes/kinds';
import { familiar } from '../mistakes/known';
import { weigh } from '../mistakes/likelier';
import { reasonFor as reasonForWay } from '../mistakes/why';
import type { Meaning } from '../talk';
import { type Model, waysToSay } from './sentences';

export type Verdict =
  /** The same words, but for what sounds alike or can be left out. */
  | { kind: 'same' }
  /** The sense is there, said in another way. */
  | { kind: 'near' }
  /** A mistake is certain: `text` is without it, and `why` names it. */
  | { kind: 'mended'; text: string; why: Meaning }
  /** Something else is said, or nobody foresaw these words. */
  | { kind: 'other'; missing: string[] };

const alike = (text: string) =>
  bare(text)
    .replace(/您/g, '你')
    .replace(/[她它]/g, '他')
    .replace(/儿(?!子|童)/g, '');

/**
 * The comparison with all known ways calls many a right sentence odd, so that its word only counts where the sentence is
 * unusual, too. This is less than it takes to correct what was said freely, and least for a few words, as in 我是家.
 */
const unusual = (words: number) => (words < 5 ? 0.12 : 1);

/** What is wrong with a sentence that has the meaning, but is like none of the ways to say it. */
function faultOf(answer: string, doubt: Reason): Meaning | undefined {
  const known = familiar();
  const words = known.read(markedWords(answer));
  const weighed = weigh(words, known, /[？?]/.test(answer));
  if (reasonFor(answer, neverRight)) return doubt;
  if (!weighed || weighed.sure < unusual(words.length)) return undefined;
  return doubt === otherwise ? reasonForWay(weighed.way) : doubt;
}

export function judge(answer: string, sentence: Omit<Model, 'id'>): Verdict {
  const { zh } = sentence;
  if (alike(answer) === alike(zh)) return { kind: 'same' };
  const grading = { language: 'zh' as const, ways: waysToSay(sentence) };
  const verdict = (text: string) => judgeTranslation({ correct: zh, grading }, text);
  const { isRight, missing, why: doubt } = verdict(answer);
  const mended = correct(answer);
  // What the judge takes is only wrong where a rule says so, not where something else is said more often.
  if (isRight && (!mended || smooth(answer) === answer)) return { kind: 'near' };
  if (mended) {
    const isWhole = alike(mended.text) !== alike(zh) && verdict(mended.text).isRight;
    if (isWhole || isRight || doubt || alike(mended.text) === alike(zh))
      return { kind: 'mended', text: isWhole ? mended.text : zh, why: mended.why };
  }
  if (!doubt) return { kind: 'other', missing: missing.map((words) => words.split(/[|+]/)[0]!) };
  const why = faultOf(answer, doubt);
  return why ? { kind: 'mended', text: zh, why } : { kind: 'near' };
}
