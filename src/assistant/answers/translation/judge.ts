/** Compares a learner's translation with the model answer. */
import { bare } from '@/lib/text';
import { type Verdict as Judged, judgeTranslation } from '@/questions/translation/judge';
import { waysOf } from '@/syllabus/translations';
import { correct, smooth } from '../mistakes';
import type { Model } from './sentences';

export type Verdict =
  /** The same words, but for what sounds alike or can be left out. */
  | { kind: 'same' }
  /** The sense is there, said in another way. */
  | { kind: 'near' }
  | { kind: 'mended'; text: string }
  | { kind: 'other'; missing: string[]; why: Judged['why'] };

const alike = (text: string) =>
  bare(text)
    .replace(/您/g, '你')
    .replace(/[她它]/g, '他')
    .replace(/儿(?!子|童)/g, '');

export function judge(answer: string, sentence: Omit<Model, 'id'>): Verdict {
  const { zh } = sentence;
  if (alike(answer) === alike(zh)) return { kind: 'same' };
  const grading = { language: 'zh' as const, ways: waysOf(sentence)!.zh };
  const verdict = (text: string) => judgeTranslation({ correct: zh, grading }, text);
  const { isRight, missing, why } = verdict(answer);
  // What the judge takes is only wrong where a rule says so, not where something else is said more often.
  const mended = isRight ? smooth(answer) : (correct(answer)?.text ?? answer);
  if (mended !== answer) {
    if (alike(mended) === alike(zh)) return { kind: 'mended', text: zh };
    if (verdict(mended).isRight) return { kind: 'mended', text: mended };
  }
  return isRight
    ? { kind: 'near' }
    : { kind: 'other', missing: missing.map((words) => words.split(/[|+]/)[0]!), why };
}
