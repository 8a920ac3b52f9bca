/*
 * Finds a lesson, settles whether a caller may act on it, and works out its door and its visible
 * part. ownLesson fetches the row through findLesson, then checks the teacher's token or, through
 * isAdmitted, the learner's login. The row carries the teacher's email and token, so replies go
 * through shown, which copies named fields and leaves those two out.
 */
import type { Lesson } from '../../../src/live/class-room.ts';
import { type Door, door } from '../../../src/live/door.ts';
import type { Caller, Database } from '../../database.ts';

/** A lesson as the server sees it now. */
export type LessonNow = Omit<Lesson, 'slot_at'> & {
  slot_at: Date;
  offer_id: number;
  email: string;
  token: string;
  wrong_codes: number;
};

/**
 * From 1 to 2147483647, the positive range of a Postgres integer. A numeric string such as '5'
 * doesn't pass, so callers convert it first.
 */
export const isNumber = (value: unknown): value is number =>
  Number.isInteger(value) && (value as number) > 0 && (value as number) < 2 ** 31;

export async function findLesson(database: Database, id: unknown): Promise<LessonNow | undefined> {
  if (!isNumber(id)) return undefined;
  const [lesson] = await database.query<LessonNow>('select * from live_lesson_now where id = $1', [id]);
  return lesson;
}

export async function isAdmitted(database: Database, lesson: number, { id }: Caller): Promise<boolean> {
  const rows = await database.query('select from lesson_login where lesson_id = $1 and login = $2', [
    lesson,
    id,
  ]);
  return rows.length > 0;
}

/** The lesson for those to whom it belongs: the learner's login, or the teacher with their token. */
export async function ownLesson(
  database: Database,
  caller: Caller,
  { booking_id, offer_token }: Record<string, unknown>,
): Promise<LessonNow | undefined> {
  const lesson = await findLesson(database, booking_id);
  if (!lesson) return undefined;
  // A token that is sent decides alone: with a wrong one the lesson isn't found, even if the
  // caller's login is admitted.
  const own = offer_token ? offer_token === lesson.token : await isAdmitted(database, lesson.id, caller);
  return own ? lesson : undefined;
}

export function doorOf({ slot_at, status, minutes }: LessonNow, now = Date.now()): Door {
  return door({ slot_at: slot_at.toISOString(), status }, { duration_min: minutes, status }, now);
}

/** What learners and teachers get to see of a lesson. */
export const shown = (lesson: LessonNow): Lesson => ({
  id: lesson.id,
  kind: lesson.kind,
  slot_at: lesson.slot_at.toISOString(),
  minutes: lesson.minutes,
  status: lesson.status,
  refused: lesson.refused,
  cancelled_by: lesson.cancelled_by,
  name: lesson.name,
  sample: lesson.sample,
  join_code: lesson.join_code,
  learner_name: lesson.learner_name,
});
