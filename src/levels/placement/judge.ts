/** Whether an answer is right, and what would have been. */
import { bare } from '@/lib/text';
import type {} from '@/questions/components';
import { isDictated } from '@/questions/dictation';
import { isTranslation } from '@/questions/translation/judge';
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

export function judge(
  item: PlacementItemRecord,
  answer: Answer,
  grader: Grader | undefined = globalThis.window?.UnifiedGrader,
): boolean {
  if (!answer.length || (typeof answer === 'string' && !bare(answer))) return false;
  if (item.grading)
    return [item, ...Object.values(item.by ?? {}).map((own) => ({ ...item, ...own }))].some((asked) =>
      isTranslation(asked, String(answer)),
    );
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
