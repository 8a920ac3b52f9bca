import type { Locale } from '../../src/lib/locale.ts';
import type { Caller, Database } from '../database.ts';
import { aiRouter } from './ai-router/index.ts';

/** A cloud function: what the page sends, and who calls. Its answer goes back as it is. */
export type CloudFunction = (
  data: Record<string, unknown>,
  call: { caller: Caller; language: Locale; database: Database },
) => unknown;

export const functions: Record<string, CloudFunction> = { 'ai-router': aiRouter };
