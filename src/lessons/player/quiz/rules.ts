/** How a run of questions is counted and answered. */
import type { QuizQuestion, QuizRun } from '../contract';

export const score = ({ ok, items }: Pick<QuizRun, 'ok' | 'items'>): number => ok / (items.length || 1);
export const percent = (share: number): number => Math.round(100 * share);

export function count(run: QuizRun, question: QuizQuestion, right: boolean): void {
  run.results.push([question, right]);
  if (right) run.ok++;
  else run.wrong.push(question);
}

/** Whether the turns of a talk stand as they were said. Turns that read alike may change places. */
export const inOrder = ({ seq = [], picked = [] }: QuizQuestion): boolean =>
  picked.length === seq.length &&
  picked.every((turn, i) => seq[turn]!.zh === seq[i]!.zh && seq[turn]!.speaker === seq[i]!.speaker);

/** What can still be picked, in the order in which it is shown. */
export const pool = ({ shuffled = [], picked = [] }: QuizQuestion): number[] =>
  shuffled.filter((turn) => !picked.includes(turn));

/** The words of the lesson that some questions were about, each once. */
export const wordsOf = (questions: QuizQuestion[]) => [
  ...new Map(questions.flatMap(({ w }) => (w?.n ? [[w.hanzi, w] as const] : []))).values(),
];

/** The number on a key. Some keyboards write their digits only with Shift. */
export function digitOf({ key, code }: Pick<KeyboardEvent, 'key' | 'code'>): number {
  return Number(/^[1-9]$/.exec(key)?.[0] ?? /^Digit([1-9])$/.exec(code)?.[1] ?? 0);
}
