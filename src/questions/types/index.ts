import { match } from './match';
import { order } from './order';
import { selectMulti } from './select-multi';
import { selectOne } from './select-one';
import { trueFalse } from './true-false';
import type { QuestionType } from './type';
import { typeText } from './type-text';

/** Every way to answer a question. A new one is a folder beside this file and a line here; the compiler names what it lacks. */
export const types = {
  select_one: selectOne,
  true_false: trueFalse,
  select_multi: selectMulti,
  match,
  order,
  type_text: typeText,
};

export type ResponseMode = keyof typeof types;

export const isMode = (name: string): name is ResponseMode => Object.hasOwn(types, name);

export const typeOf = (mode: string): QuestionType => types[isMode(mode) ? mode : 'select_one'];
