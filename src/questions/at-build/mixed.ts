import { createHash } from 'node:crypto';

/** A mixed order that is the same in every build for the same name. */
export function mixed<T>(list: readonly T[], name: string): T[] {
  const ranked = list.map((item) => {
    const rank = createHash('sha1')
      .update(name + JSON.stringify(item))
      .digest('hex');
    return { item, rank };
  });
  return ranked.sort((a, b) => (a.rank < b.rank ? -1 : 1)).map(({ item }) => item);
}
