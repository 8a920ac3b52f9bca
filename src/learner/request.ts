import type { Answer } from '@/cloud/sdk';

/** What a request answered. An answer that carries an error counts as a failed request. */
export async function dataOf<T>(request: PromiseLike<Answer<T>>): Promise<T> {
  const { data, error } = await request;
  if (error) throw error;
  return data as T;
}

export function messageOf(error: unknown): string {
  return (error as Error | null)?.message ?? String(error);
}
