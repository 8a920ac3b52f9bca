import { createHash, randomBytes } from 'node:crypto';
import type { Database } from './database.ts';

export const randomToken = () => randomBytes(32).toString('base64url');

export const digest = (token: unknown) => createHash('sha256').update(String(token)).digest('base64url');

/** Gives a secret text that opens something for a while, at every process of the server. */
export async function issuePass(
  database: Database,
  opens: string,
  value: object,
  minutes: number,
  login?: string,
): Promise<string> {
  const token = randomToken();
  await database.query(
    `insert into accounts.pass (token_hash, opens, value, until, login)
     values ($1, $2, $3, now() + make_interval(mins => $4), $5)`,
    [digest(token), opens, JSON.stringify(value), minutes, login],
  );
  return token;
}

/** What a text opens, if it still does. */
export async function readPass<T>(database: Database, opens: string, token: unknown): Promise<T | undefined> {
  const [pass] = await database.query<{ value: T }>(
    'select value from accounts.pass where token_hash = $1 and opens = $2 and until > now()',
    [digest(token), opens],
  );
  return pass?.value;
}

/** The same for what can be opened once. */
export async function usePass<T>(database: Database, opens: string, token: unknown): Promise<T | undefined> {
  const [pass] = await database.query<{ value: T }>(
    'delete from accounts.pass where token_hash = $1 and opens = $2 and until > now() returning value',
    [digest(token), opens],
  );
  return pass?.value;
}
