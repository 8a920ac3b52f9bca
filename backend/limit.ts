/** Lets something happen a few times within a span. */
export function limit(times: number, milliseconds: number, now = () => Date.now()) {
  const seen = new Map<string, number[]>();
  return {
    /** Counts one time, or several at once, or tells that it would be too many. */
    allows(key: string, more = 1): boolean {
      const recent = (seen.get(key) ?? []).filter((time) => time > now() - milliseconds);
      if (recent.length + more > times) return false;
      seen.set(key, [...recent, ...Array(more).fill(now())]);
      return true;
    },
    forget: (key: string) => void seen.delete(key),
  };
}

/** Lets each network address do something a few times an hour. Logins cost nothing, so they can't be counted. */
export function perHour(times: number): (address?: string, more?: number) => boolean {
  const turns = limit(times, 60 * 60_000);
  return (address = '', more) => turns.allows(address, more);
}
