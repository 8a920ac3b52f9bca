/** Puts something under a key, behind what is there already. */
export function add<K, T>(groups: Map<K, T[]>, key: K, one: T): void {
  const group = groups.get(key);
  if (group) group.push(one);
  else groups.set(key, [one]);
}

/** What shares a key, by this key and in its order. A thing may have several. */
export function grouped<K, T>(list: Iterable<T>, keysOf: (one: T) => Iterable<K>): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const one of list) for (const key of keysOf(one)) add(groups, key, one);
  return groups;
}
