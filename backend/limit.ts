import { Refusal } from './refusal.ts';

/** Lets something happen a few times within a span, and refuses it after that. */
export function limit(times: number, milliseconds: number, now = Date.now) {
  const seen = new Map<string, number[]>();
  return {
    check(key: string) {
      if (recent(key).length >= times)
        throw new Refusal('resource-exhausted', 'Too many requests; try again later.', 429);
    },
    count(key: string) {
      seen.set(key, [...recent(key), now()]);
    },
    forget: (key: string) => void seen.delete(key),
  };

  function recent(key: string): number[] {
    const times = (seen.get(key) ?? []).filter((time) => time > now() - milliseconds);
    if (!times.length) seen.delete(key);
    return times;
  }
}
