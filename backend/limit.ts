/** Lets something happen a few times within a span. */
export function limit(times: number, milliseconds: number, now = () => Date.now()) {
  const seen = new Map<string, number[]>();
  return {
    /** Counts one time, or tells that it would be one too many. */
    allows(key: string): boolean {
      const recent = (seen.get(key) ?? []).filter((time) => time > now() - milliseconds);
      if (recent.length >= times) return false;
      seen.set(key, [...recent, now()]);
      return true;
    },
    forget: (key: string) => void seen.delete(key),
  };
}

/** Lets each network address do something a few times an hour. Logins cost nothing, so they can't be counted. */
export function perHour(times: number): (address?: string) => boolean {
  const turns = limit(times, 60 * 60_000);
  return (address = '') => turns.allows(address);
}
