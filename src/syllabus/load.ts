export async function fetchJSON<T>(path: string): Promise<T> {
  const answer = await fetch(`../data/${path}`);
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.json();
}

/** What a file has under a name, which may come from an address. */
export const own = <T>(records: Record<string, T> | undefined, name: string): T | undefined =>
  records && Object.hasOwn(records, name) ? records[name] : undefined;
