import type { Locale } from '../../src/lib/locale.ts';
import type { Caller, Database } from '../database.ts';
import { aiRouter } from './ai-router/index.ts';

/** A cloud function: what the page sends, who calls, from which address, and where the server was reached. Its answer goes back as it is. */
export type CloudFunction = (
  data: Record<string, unknown>,
  call: { caller: Caller; language: Locale; database: Database; origin: string; address?: string },
) => unknown;

export const functions: Record<string, CloudFunction> = { 'ai-router': aiRouter };
