import { Refusal } from './refusal.ts';

/** Lets something happen a few times within a span, and refuses it after that. */
export function limit(times: number, milliseconds: number, now = Date.now) {
  const seen = new Map<string, number[]>();
  return {
    count(key: string) {
      const recent = (seen.get(key) ?? []).filter((time) => time > now() - milliseconds);
      if (recent.length >= times)
        throw new Refusal('resource-exhausted', 'Too many requests; try again later.', 429);
      seen.set(key, [...recent, now()]);
    },
    forget: (key: string) => void seen.delete(key),
  };
}
