import { createHash } from 'node:crypto';

/** A mixed order that is the same in every build for the same name. */
export function mixed<T>(list: readonly T[], name: string): T[] {
  const rank = (item: T) =>
    createHash('sha1')
      .update(name + JSON.stringify(item))
      .digest('hex');
  return [...list].sort((a, b) => (rank(a) < rank(b) ? -1 : 1));
}
