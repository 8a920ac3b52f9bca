/*
 * Passes a request on to the handler that its action names, or to the teacher if its scene says
 * so.
 */
import type { CloudFunction } from '../index.ts';
import { asr } from './asr.ts';
import { assistantTurn } from './assistant.ts';
import { teacherHistory, teacherTurn } from './teacher.ts';
import { wsTicket } from './ws-ticket.ts';

/** One file for each action; a turn with the teacher names none. */
const actions: Record<string, CloudFunction> = {
  asr,
  ws_ticket: wsTicket,
  history: teacherHistory,
  chat: assistantTurn,
};

export const aiRouter: CloudFunction = (data, call) => {
  const name = String(data['action']);
  // Looks at own keys only; otherwise "toString" would find an inherited function.
  if (Object.hasOwn(actions, name)) return actions[name]!(data, call);
  return data['scene'] === 'teacher' ? teacherTurn(data, call) : { ok: false, error: 'UNKNOWN_ACTION' };
};
