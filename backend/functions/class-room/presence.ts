import type { Database } from '../../database.ts';
import type { Role } from './room.ts';

/**
 * Notes that somebody enters a room, is still there (every 20 seconds), or leaves. The time that both are there is how long
 * the lesson really takes. Tells whether the other one is there.
 */
export async function notePresence(
  database: Database,
  id: number,
  role: Role,
  event: 'enter' | 'stay' | 'leave',
): Promise<boolean> {
  const other: Role = role === 'learner' ? 'teacher' : 'learner';
  const [lesson] = await database.query<{ met: boolean }>(
    `update live_lesson set
       ${role}_seen_at = case when $2 <> 'leave' then now() end,
       met_until = case when $2 <> 'leave' and is_there(${other}_seen_at) then now() end,
       met_seconds = met_seconds + case when $2 <> 'enter' and is_there(${other}_seen_at) and is_there(met_until)
         then extract(epoch from now() - met_until) else 0 end
     where id = $1 returning is_there(${other}_seen_at) as met`,
    [id, event],
  );
  return !!lesson?.met;
}
