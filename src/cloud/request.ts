import { isRecord } from '@/lib/device/storage';
import type { Answer, CloudError, Row } from './sdk';
import { withTimeout } from './time-out';

/** What a request answered. An error in the answer counts as a failure, and so does a backend that keeps silent. */
export async function dataOf<T>(request: PromiseLike<Answer<T>>): Promise<T> {
  const { data, error } = await withTimeout(request, 15_000, '数据请求');
  if (error) throw error;
  return data as T;
}

export function messageOf(error: unknown): string {
  return (error as Error | null)?.message ?? String(error);
}

/** The database has read the request and won't have it: the code is one of its own. */
export const isRefusal = (error: unknown) =>
  /^[0-9A-Z]{5}$/.test((error as Partial<CloudError> | null)?.code ?? '');

/** The result of a procedure is the first row of its answer, or the only member of that row. */
export function resultOf(data: unknown): Row | undefined {
  const row: unknown = Array.isArray(data) ? data[0] : undefined;
  if (!isRecord(row) || 'ok' in row) return row as Row | undefined;
  const [member, ...others] = Object.values(row);
  return !others.length && typeof member === 'object' && member ? (member as Row) : undefined;
}
