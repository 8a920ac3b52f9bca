import type { Context } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { Refusal } from './refusal.ts';

/** The request's JSON record. */
export async function readBody(c: Context): Promise<Record<string, unknown>> {
  const body = await c.req.json().catch(() => undefined);
  if (typeof body !== 'object' || body === null || Array.isArray(body))
    throw new Refusal('bad-request', 'The request is not a JSON record.');
  return body;
}

export function atMost(bytes: number) {
  return bodyLimit({
    maxSize: bytes,
    onError: (c) => refuse(new Refusal('too-large', 'The request is too large.', 413), c),
  });
}

/** Answers what went wrong, as `{data: null, error}`. */
export function refuse(error: Error, c: Context) {
  const answer = (code: unknown, message: string, status: Refusal['status'] | 403 | 500) =>
    c.json({ data: null, error: { code, message } }, status);
  if (error instanceof Refusal) return answer(error.code, error.message, error.status);
  // The database refused: a row rule, a missing right, a value that doesn't fit.
  if ('severity' in error && 'code' in error)
    return answer(error.code, error.message, error.code === '42501' ? 403 : 400);
  console.error(error);
  return answer('internal', 'The server failed.', 500);
}
