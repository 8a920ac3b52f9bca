/*
 * Answers with lessons in order of time, along one of two paths. An offer token leads to that
 * teacher's lessons. Without one, the links that a device sends are first turned into lesson_login
 * rows, and the lessons are then read by login alone, so a lesson linked once is found again
 * without its link.
 */
import type { Lesson, Reply } from '../../../src/live/class-room.ts';
import type { CloudFunction } from '../index.ts';
import { hashKey } from './book.ts';
import { isNumber, type LessonNow, shown } from './lesson.ts';
import { refuse } from './refuse.ts';

/** As many links as a device shows of its lessons. */
const linksAtOnce = 20;

/** The lessons of a teacher, or those that a learner still has before them. */
export const lessons: CloudFunction = async (
  { offer_token, links },
  { caller, database },
): Promise<Reply<{ lessons: Lesson[] }>> => {
  if (offer_token !== undefined) {
    const [teacher] = await database.query('select from lesson_offer where token = $1', [
      String(offer_token),
    ]);
    // Checked apart from the lessons, so that a teacher who has none gets an empty list and not a
    // refusal.
    if (!teacher) return refuse('unknown');
    const rows = await database.query<LessonNow>(
      `select * from live_lesson_now where token = $1 and slot_at > now() - interval '30 days' order by slot_at`,
      [String(offer_token)],
    );
    return { ok: true, lessons: rows.map(shown) };
  }

  // A wrong key selects no row and so admits nobody, without an error; a link sent again meets the
  // conflict and changes nothing.
  for (const link of Array.isArray(links) ? links.slice(0, linksAtOnce) : [])
    if (isNumber(Number(link?.b)))
      await database.query(
        `insert into lesson_login (lesson_id, login) select id, $3 from live_lesson where id = $1 and key_hash = $2
         on conflict do nothing`,
        [Number(link.b), hashKey(String(link.k)), caller.id],
      );
  // With <> in place of "is distinct from", lessons whose cancelled_by is null would drop out.
  const rows = await database.query<LessonNow>(
    `select live_lesson_now.* from live_lesson_now join lesson_login on lesson_id = id
     where login = $1 and status not in ('done', 'missed') and cancelled_by is distinct from 'learner'
       and (status = 'live' or slot_at > now() - interval '1 hour') order by slot_at`,
    [caller.id],
  );
  return { ok: true, lessons: rows.map(shown) };
};
