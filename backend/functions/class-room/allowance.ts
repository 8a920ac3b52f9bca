import { limit } from '../../limit.ts';

/** Lets each network address do something a few times an hour. Logins cost nothing, so they can't be counted. */
export function perHour(times: number): (address?: string) => boolean {
  const turns = limit(times, 60 * 60_000);
  return (address = '') => turns.allows(address);
}
