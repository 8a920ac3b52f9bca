import type { Locale } from '../../src/lib/locale.ts';
import type { Caller, Database } from '../database.ts';
import type { Mailbox } from '../mailbox.ts';
import { aiRouter } from './ai-router/index.ts';
import { classRoom } from './class-room/index.ts';

/** Who calls, from which address, and where the server was reached. */
export type CloudCall = {
  caller: Caller;
  language: Locale;
  database: Database;
  mailbox: Mailbox;
  origin: string;
  address?: string;
};

/** A cloud function: what the page sends, and the call. Its answer goes back as it is. */
export type CloudFunction = (data: Record<string, unknown>, call: CloudCall) => unknown;

export const functions: Record<string, CloudFunction> = { 'ai-router': aiRouter, 'class-room': classRoom };
