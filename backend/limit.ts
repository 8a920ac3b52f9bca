import type { Database } from './database.ts';

/** Lets something happen a few times within a span that begins with the first. All processes count together. */
export function limit(what: string, times: number, minutes: number) {
  const key = (who: string) => `${what} ${who}`;
  return {
    /** Counts one time, or several at once, or tells that it would be too many. */
    async allows(database: Database, who = '', more = 1): Promise<boolean> {
      if (more > times) return false;
      const counted = await database.query(
        `insert into accounts.turn as known (who, times, until)
         values ($1, $2::integer, now() + make_interval(mins => $3))
         on conflict (who) do update set
           times = excluded.times + case when known.until > now() then known.times else 0 end,
           until = case when known.until > now() then known.until else excluded.until end
         where known.until <= now() or known.times + excluded.times <= $4::integer
         returning who`,
        [key(who), more, minutes, times],
      );
      return counted.length > 0;
    },
    forget: (database: Database, who: string) =>
      database.query('delete from accounts.turn where who = $1', [key(who)]),
  };
}

/** Lets each network address do something a few times an hour. Logins cost nothing, so they can't be counted. */
export const perHour = (what: string, times: number) => limit(what, times, 60).allows;
