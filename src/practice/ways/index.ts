import type { ResponseMode } from '@/questions/types';
import { meet } from './meet';
import { question } from './question';
import type { AnswerWay } from './way';

export type Way = ResponseMode | 'meet';

/** Every way to answer in the runner. A new one is a file beside this one and a line here. */
export const ways: Record<Way, AnswerWay> = {
  select_one: question(true),
  true_false: question(true),
  select_multi: question(),
  order: question(),
  match: question(),
  type_text: question(),
  meet,
};

export const wayOf = (name: string): AnswerWay => ways[name as Way] ?? ways.select_one;
