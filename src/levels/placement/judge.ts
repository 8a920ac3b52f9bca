/** Whether an answer is right, and what would have been. */
import { bare } from '@/lib/text';
import type {} from '@/questions/components';
import { isDictated } from '@/questions/dictation';
import { judgeTranslation, type Verdict } from '@/questions/translation/judge';
import type { PlacementItemRecord } from './item';

/** A key, keys, the pieces in their order, or what was typed. Nothing: the learner doesn't know. */
export type Answer = string | string[];

type Grader = Pick<NonNullable<Window['UnifiedGrader']>, 'grade'>;

/** By this the screen marks its options. It also judges where the grader fails, so that no fault costs a level. */
function isSame({ responseMode, correct }: PlacementItemRecord, answer: Answer): boolean {
  if (responseMode === 'select_multi')
    return [...answer].sort().join('|') === [...(correct ?? [])].sort().join('|');
  if (responseMode === 'order') return JSON.stringify(answer) === JSON.stringify(correct);
  return [correct].flat().some((one) => bare(String(one ?? '')) === bare(String(answer)));
}

/** A translation may say the sentence as readers of any language know it. */
const verdicts = (item: PlacementItemRecord, answer: string): Verdict[] =>
  [item, ...Object.values(item.by ?? {}).map((own) => ({ ...item, ...own }))].map((asked) =>
    judgeTranslation(asked, answer),
  );

/** What is wrong with a translation that has all words. */
export const faultOf = (item: PlacementItemRecord, answer: Answer): Verdict['why'] =>
  item.grading && typeof answer === 'string' ? verdicts(item, answer).find(({ why }) => why)?.why : undefined;

export function judge(
  item: PlacementItemRecord,
  answer: Answer,
  grader: Grader | undefined = globalThis.window?.UnifiedGrader,
): boolean {
  if (!answer.length || (typeof answer === 'string' && !bare(answer))) return false;
  if (item.grading) return verdicts(item, String(answer)).some(({ isRight }) => isRight);
  const { analysis, options, type, responseMode } = item;
  if (type === 'listen_dictation_input' && isDictated(String(answer), String(item.correct))) return true;
  try {
    return [item.correct, ...(item.accepts ?? [])].some(
      (correct) => grader!.grade({ analysis, options, type, responseMode, correct }, answer).correct,
    );
  } catch {
    return isSame(item, answer);
  }
}

/** The right answer as one reads it. */
export function correctText({ responseMode, options, correct }: PlacementItemRecord): string {
  if (Array.isArray(correct)) return correct.join(responseMode === 'order' && options ? '' : ', ');
  const chosen = responseMode === 'select_one' && options?.find(({ key }) => key === correct);
  return chosen ? chosen.content : String(correct ?? '');
}
