/*
 * Cancels by a single update that checks its own conditions, and tells the teacher only if that
 * update changed a row.
 */
import type { Reply } from '../../../src/live/class-room.ts';
import { logFailure } from '../../http.ts';
import type { CloudFunction } from '../index.ts';
import { ownLesson } from './lesson.ts';
import { tellTeacher } from './mail.ts';
import { refuse } from './refuse.ts';

/** Cancels a lesson that hasn't begun, for its learner or its teacher. */
export const cancel: CloudFunction = async (data, call): Promise<Reply> => {
  const lesson = await ownLesson(call.database, call.caller, data);
  if (!lesson) return refuse('unknown');
  // The conditions are tested at the moment of writing, since the lesson may have begun after it
  // was read.
  const done = await call.database.query(
    `update live_lesson set cancelled_by = $2
     where id = $1 and cancelled_by is null and slot_at > now() and not is_there(teacher_seen_at) returning id`,
    [lesson.id, data['offer_token'] ? 'teacher' : 'learner'],
  );
  if (done.length) await tellTeacher(call, lesson, 'cancelled').catch(logFailure);
  else if (lesson.status !== 'cancelled') return refuse('begun');
  // Cancelling a cancelled lesson succeeds, too, without another mail.
  return { ok: true };
};
