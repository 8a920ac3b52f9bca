/*
 * Records the teacher's confirmation; a request without an offer token is answered like one for an
 * unknown lesson.
 */
import type { Reply } from '../../../src/live/class-room.ts';
import type { CloudFunction } from '../index.ts';
import { ownLesson } from './lesson.ts';
import { refuse } from './refuse.ts';

/** The teacher says that they will be there. */
export const confirm: CloudFunction = async (data, { caller, database }): Promise<Reply> => {
  const lesson = data['offer_token'] ? await ownLesson(database, caller, data) : undefined;
  if (!lesson) return refuse('unknown');
  if (lesson.status === 'cancelled') return refuse('cancelled');
  // Confirming again keeps the first time, because coalesce prefers the value already there.
  await database.query('update live_lesson set confirmed_at = coalesce(confirmed_at, now()) where id = $1', [
    lesson.id,
  ]);
  return { ok: true };
};
