import type { CloudFunction } from '../index.ts';
import { asr } from './asr.ts';
import { wsTicket } from './ws-ticket.ts';

/** One file for each action. */
const actions: Record<string, CloudFunction> = { asr, ws_ticket: wsTicket };

export const aiRouter: CloudFunction = (data, call) => {
  const name = String(data['action']);
  return Object.hasOwn(actions, name) ? actions[name]!(data, call) : { ok: false, error: 'UNKNOWN_ACTION' };
};
