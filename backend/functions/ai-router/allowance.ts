import type { RateLimit } from '../../../src/assistant/router.ts';
import type { Caller, Database } from '../../database.ts';
import { limit } from '../../limit.ts';

const perMinute = 20;
const perDay = 30;
const perAddress = 300;

const teacher = limit('teacher', perMinute, 1);
const assistant = limit('assistant', perMinute, 1);

/** Why the assistant won't answer now. Its screen knows this one code. */
export const assistantLimit = async (database: Database, { id }: Caller): Promise<RateLimit | undefined> =>
  (await assistant.allows(database, id)) ? undefined : 'RATE_LIMITED';

/**
 * Why the teacher won't answer now, or how many turns are left today. Without an account there are so many a day, and so
 * many from one network.
 */
export async function teacherLimit(
  database: Database,
  caller: Caller,
  address = '',
): Promise<{ reason?: RateLimit; left?: number }> {
  if (!(await teacher.allows(database, caller.id))) return { reason: 'RATE_LIMITED_MINUTE' };
  if (!caller.anonymous) return {};
  const left = perDay - (await countToday(database, caller.id));
  if (left < 0) return { reason: 'RATE_LIMITED_DAY' };
  if (address && (await countToday(database, address)) > perAddress) return { reason: 'RATE_LIMITED_IP_DAY' };
  return { left };
}

async function countToday(database: Database, who: string): Promise<number> {
  const [counted] = await database.query<{ turns: number }>(
    `insert into ai_usage (who, turns) values ($1, 1)
     on conflict (who, day) do update set turns = ai_usage.turns + 1 returning turns`,
    [who],
  );
  return counted!.turns;
}
