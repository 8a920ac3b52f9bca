import type { Answer, Row } from '@/cloud/sdk';
import { isRecord } from '@/lib/storage';

/** What a request answered. An answer that carries an error counts as a failed request. */
export async function dataOf<T>(request: PromiseLike<Answer<T>>): Promise<T> {
  const { data, error } = await request;
  if (error) throw error;
  return data as T;
}

export function messageOf(error: unknown): string {
  return (error as Error | null)?.message ?? String(error);
}

/** The result of a procedure is the first row of its answer, or the only member of that row. */
export function resultOf(data: unknown): Row | undefined {
  const row: unknown = Array.isArray(data) ? data[0] : undefined;
  if (!isRecord(row)) return undefined;
  if ('ok' in row) return row;
  const [member, ...others] = Object.values(row);
  return !others.length && typeof member === 'object' && member ? (member as Row) : undefined;
}
