/** The same words are read again and again while a sentence is tried in several ways. */
const known = new Map<string, unknown>();

export function remember<T>(what: string, make: () => T): T {
  if (!known.has(what)) known.set(what, make());
  return known.get(what) as T;
}

export const forget = (): void => known.clear();
