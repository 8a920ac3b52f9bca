import { issuePass } from '../../passes.ts';
import { hears } from '../../recognition.ts';
import { socketPath } from '../../recognition-socket.ts';
import type { CloudFunction } from '../index.ts';

/** The address at which the caller can have speech recognised while speaking, once and soon. */
export const wsTicket: CloudFunction = async (_, { origin, database }) =>
  hears()
    ? {
        url: `${origin.replace(/^http/, 'ws')}${socketPath}?ticket=${await issuePass(database, 'recognition', {}, 1)}`,
      }
    : { error: 'Live speech recognition is not available here.' };
