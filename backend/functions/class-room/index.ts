/*
 * Sends a call to the handler that its action names and hands back that handler's answer; a name
 * that isn't a key of the table is refused as a bad request.
 */
import type { CloudFunction } from '../index.ts';
import { book } from './book.ts';
import { cancel } from './cancel.ts';
import { confirm } from './confirm.ts';
import { join, open } from './enter.ts';
import { lessons } from './lessons.ts';
import { note } from './note.ts';
import { offers } from './offers.ts';
import { refuse } from './refuse.ts';

const actions: Record<string, CloudFunction> = {
  offers,
  book,
  lessons,
  confirm,
  cancel,
  note,
  join,
  open,
};

/** Everything that learners and teachers do with their lessons. */
export const classRoom: CloudFunction = (data, call) => {
  const name = String(data['action']);
  // Object.hasOwn keeps inherited names such as 'toString' from passing for an action.
  return Object.hasOwn(actions, name) ? actions[name]!(data, call) : refuse('bad-request');
};
