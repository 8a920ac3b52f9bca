import type { ResponseMode } from '@/questions/types';
import { draw } from './draw';
import { open } from './open';
import { pairs } from './pairs';
import { choice, task } from './question';
import { meet, read } from './shown';
import { speak } from './speak';
import type { AnswerWay } from './way';

export type Way = ResponseMode | 'meet' | 'read' | 'pairs' | 'draw' | 'speak' | 'open';

/** Every way to answer in the runner. A new one is a file beside this one and a line here. */
const ways: Record<Way, AnswerWay> = {
  select_one: choice,
  true_false: choice,
  select_multi: task,
  order: task,
  match: task,
  type_text: task,
  meet,
  read,
  pairs,
  draw,
  speak,
  open,
};

export const wayOf = (name: string): AnswerWay => ways[name as Way] ?? choice;
