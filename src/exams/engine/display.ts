/** How questions and answers read in results and in the error book. */
import { localised } from '@/i18n/t';
import { isRecord } from '@/lib/device/storage';
import { materialsText, pairsText } from '@/questions/in-words';
import type { ExamQuestionRecord, RawAnswer } from '@/questions/record';

/** Icon, title and materials of a question; what was heard or seen stands in words behind its sign. */
export function questionStem({ title, content }: ExamQuestionRecord, icon?: string): string {
  return [icon, localised(title), materialsText(content.items)].filter(Boolean).join('  ');
}

/** An answer whose question is not at hand, by its form alone. */
export function plainAnswer(answer: RawAnswer): string {
  if (typeof answer === 'boolean') return answer ? '对 / True' : '错 / False';
  if (Array.isArray(answer)) return answer.join(', ');
  return isRecord(answer) ? pairsText(answer) : String(answer);
}
