import { hears } from '../../recognition.ts';
import { issueTicket, socketPath } from '../../recognition-socket.ts';
import type { CloudFunction } from '../index.ts';

/** The address at which the caller can have speech recognised while speaking, once and soon. */
export const wsTicket: CloudFunction = (_, { origin }) =>
  hears()
    ? { url: `${origin.replace(/^http/, 'ws')}${socketPath}?ticket=${issueTicket()}` }
    : { error: 'Live speech recognition is not available here.' };
