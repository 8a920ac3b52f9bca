/** How each type of question is graded. */
import type { Grader } from './grader';
import { match } from './match';
import { order } from './order';
import { selectOne } from './select-one';
import { selectSeveral } from './select-several';
import { text } from './text';
import { trueFalse } from './true-false';

/**
 * `satisfies` checks each entry but keeps the exact names, from which `ResponseMode` is derived.
 * Declared as a plain record, any string would pass as a mode.
 */
export const graders = {
  select_one: selectOne,
  true_false: trueFalse,
  select_multi: selectSeveral,
  match,
  order,
  type_text: text,
} satisfies Record<string, Grader>;

export type ResponseMode = keyof typeof graders;

/**
 * A mode outside the table is graded by one chosen key.
 */
export const graderOf = (mode: string): Grader => graders[mode as ResponseMode] ?? selectOne;
