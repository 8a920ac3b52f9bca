import type { Reply, RoomCredentials } from '../../../src/live/class-room.ts';
import type { Database } from '../../database.ts';
import { perHour } from '../../limit.ts';
import { issuePass } from '../../passes.ts';
import type { CloudFunction } from '../index.ts';
import { doorOf, findLesson, isAdmitted, type LessonNow, ownLesson } from './lesson.ts';
import { refuse } from './refuse.ts';
import { type Entry, entryLife, type Role } from './room.ts';

const codesPerLesson = 10;
/** Lessons have numbers in a row: nobody is to try a few codes at each of them. */
const mayTryCode = perHour('code of lesson', 60);

/** Whether a code opens a lesson. Tries are counted before they are compared, so that many at once gain nothing. */
async function fits(database: Database, lesson: LessonNow, code: unknown): Promise<boolean | 'locked'> {
  const change = (by: 1 | -1) =>
    database.query(
      `update live_lesson set wrong_codes = wrong_codes + $2
       where id = $1 and ($2 < 0 or wrong_codes < ${codesPerLesson}) returning id`,
      [lesson.id, by],
    );
  if (!(await change(1)).length) return 'locked';
  if (code !== lesson.join_code) return false;
  await change(-1);
  return true;
}

/** The learner's way into the room. From another device the lesson's number and code open it, too. */
export const join: CloudFunction = async (
  { booking_id, code, name },
  { caller, database, address = '' },
): Promise<Reply<RoomCredentials>> => {
  const lesson = await findLesson(database, booking_id);
  if (lesson && (await isAdmitted(database, lesson.id, caller))) {
    if (code !== lesson.join_code) return refuse('code');
  } else {
    if (!(await mayTryCode(database, address))) return refuse('too-many');
    const right = lesson && (await fits(database, lesson, code));
    if (!right || right === 'locked') return refuse(right || 'code');
  }
  if (lesson.refused) return refuse('guardian');
  return enter(database, lesson, 'learner', async () => {
    const learner = typeof name === 'string' ? name.trim().slice(0, 60) : '';
    if (learner)
      await database.query('update live_lesson set learner_name = $2 where id = $1', [lesson.id, learner]);
  });
};

/** The teacher's way into the room, which confirms the lesson. */
export const open: CloudFunction = async (data, { caller, database }): Promise<Reply<RoomCredentials>> => {
  const lesson = data['offer_token'] ? await ownLesson(database, caller, data) : undefined;
  if (!lesson) return refuse('unknown');
  if (lesson.refused) return refuse('guardian');
  const entry = await enter(database, lesson, 'teacher', () =>
    database.query('update live_lesson set confirmed_at = coalesce(confirmed_at, now()) where id = $1', [
      lesson.id,
    ]),
  );
  return entry.ok ? { ...entry, code: lesson.join_code } : entry;
};

async function enter(
  database: Database,
  lesson: LessonNow,
  role: Role,
  note: () => Promise<unknown>,
): Promise<Reply<RoomCredentials>> {
  const { state } = doorOf(lesson);
  if (state !== 'open')
    return refuse(lesson.status === 'cancelled' ? 'cancelled' : state === 'early' ? 'early' : 'closed');
  await note();
  const entry: Entry = { lesson: lesson.id, role, userId: `${role}-${lesson.id}` };
  return {
    ok: true,
    sdkAppId: 1,
    userId: entry.userId,
    userSig: await issuePass(database, 'room', entry, entryLife),
    roomId: lesson.id,
  };
}
