/** Stands in for the browser's storage in tests: it takes `room` signs, and none when it is `full`. Records are kept as JSON. */
export function fakeStore(start: Record<string, unknown> = {}) {
  const values = new Map(
    Object.entries(start).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
  return {
    full: false as boolean,
    room: Number.POSITIVE_INFINITY,
    get length() {
      return values.size;
    },
    key: (place: number) => [...values.keys()][place] ?? null,
    getItem: (key: string) => values.get(key) ?? null,
    setItem(key: string, value: string) {
      const others = [...values].filter(([name]) => name !== key).flat();
      if (this.full || [...others, key, value].join('').length > this.room)
        throw new Error('QuotaExceededError');
      values.set(key, value);
    },
    removeItem: (key: string) => void values.delete(key),
    clear: () => values.clear(),
    /** What stands under a key, as a record or the like. */
    read: (key: string) => JSON.parse(values.get(key) ?? 'null'),
  } satisfies Storage;
}
