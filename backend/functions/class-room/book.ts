/*
 * Books a lesson in one pass: the request is checked against the free times, the caller's lessons
 * ahead and the hourly limit, then the lesson and its login are written together. The reply
 * carries a key of which the database keeps only the hash, so it can't be read back later.
 */
import { createHash, randomBytes, randomInt } from 'node:crypto';
import type { Booked, Reply } from '../../../src/live/class-room.ts';
import { logFailure } from '../../http.ts';
import { perHour } from '../../limit.ts';
import type { CloudFunction } from '../index.ts';
import { findLesson, isNumber } from './lesson.ts';
import { tellTeacher } from './mail.ts';
import { freeOffers } from './offers.ts';
import { refuse } from './refuse.ts';

/** Nobody books all the times of a teacher. */
const lessonsAhead = 5;
const mayBook = perHour('book', 30);

export const hashKey = (key: string) => createHash('sha256').update(key).digest('hex');

/** Takes a free time for the caller. */
export const book: CloudFunction = async ({ offer_id, slot_at }, call): Promise<Reply<Booked>> => {
  const { caller, database } = call;
  const start = Date.parse(String(slot_at));
  if (!isNumber(offer_id) || Number.isNaN(start)) return refuse('bad-request');
  const [found] = await freeOffers(database, offer_id);
  // The time must match a free one to the millisecond.
  if (!found?.times.includes(start)) return refuse('taken');
  const [{ ahead } = { ahead: 0 }] = await database.query<{ ahead: number }>(
    `select count(*)::integer as ahead from live_lesson join lesson_login on lesson_id = id
     where login = $1 and slot_at > now() and cancelled_by is null`,
    [caller.id],
  );
  // With five lessons ahead, a sixth is refused; past and cancelled ones don't count.
  if (ahead >= lessonsAhead) return refuse('enough');
  // Comes after the other checks, so that requests refused above use up no turn.
  if (!(await mayBook(database, call.address))) return refuse('too-many');

  const key = randomBytes(16).toString('hex');
  // Both inserts are one statement, so no lesson is left without its login. On a conflict the
  // first returns nothing and the second adds nothing. A lesson is "regular" if this login has
  // another uncancelled one of the same offer.
  const [booked] = await database.query<{ id: number }>(
    `with booked as (
       insert into live_lesson (offer_id, slot_at, minutes, key_hash, join_code, kind)
       select $1, $2, $3, $4, $5, case when exists (
         select from live_lesson join lesson_login on lesson_id = id
         where login = $6 and offer_id = $1 and cancelled_by is null) then 'regular' else 'trial' end
       on conflict do nothing returning id
     )
     insert into lesson_login (lesson_id, login) select id, $6 from booked returning lesson_id as id`,
    [
      offer_id,
      new Date(start),
      found.offer.minutes,
      hashKey(key),
      String(randomInt(1_000_000)).padStart(6, '0'),
      caller.id,
    ],
  );
  // Someone else may have taken the time since it was looked up.
  if (!booked) return refuse('taken');
  // The lesson is booked, whatever becomes of the mail.
  await tellTeacher(call, (await findLesson(database, booked.id))!, 'booked').catch(logFailure);
  return { ok: true, booking_id: booked.id, key };
};
