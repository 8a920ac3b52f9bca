import { getConnInfo } from '@hono/node-server/conninfo';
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

const proxies = new Set(['127.0.0.1', '::1', '::ffff:127.0.0.1', process.env['KORVA_PROXY']]);

/** The network address that a request comes from: the one that our proxy names, or the other end of the line. */
export function addressOf(c: Context): string {
  const { address = '' } = getConnInfo(c).remote;
  const named = proxies.has(address) && c.req.header('x-forwarded-for')?.split(',').at(-1)?.trim();
  return named || address;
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
  // The database refused: a row rule, a missing right, a value that doesn't fit. It may also be at its end itself.
  if ('severity' in error && 'code' in error && !/^(08|40|53[^4]|57|58|XX)/.test(String(error.code)))
    return answer(error.code, error.message, error.code === '42501' ? 403 : 400);
  logFailure(error, c.req.path);
  return answer('internal', 'The server failed.', 500);
}

/** A failure in one line of the log. */
export function logFailure(failure: unknown, where = ''): void {
  const text = failure instanceof Error ? (failure.stack ?? failure.message) : String(failure);
  console.error(`✗ ${where} ${text.replace(/\s*\n\s*/g, ' | ')}`);
}
