/*
 * Plays lessons through from booking to parting, against one database in memory that the tests
 * share. `somebody` makes a caller who sends actions to `classRoom`, or reads and inserts rows
 * under that caller's own rights. Mails are caught in a list, from which the tests take the
 * teacher's token. Since bookings and mails stay from test to test, each test books its own lesson
 * and reads the newest mail right after. The last test puts fake sockets on two instances of
 * `liveRooms` that reach each other only through the database.
 */
import { EventEmitter } from 'node:events';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Booked, Lesson, Offer, Reply, RoomCredentials } from '../src/live/class-room.ts';
import { type Caller, type Database, openDatabase } from './database.ts';
import { classRoom } from './functions/class-room/index.ts';
import { notePresence } from './functions/class-room/presence.ts';
import { liveRooms } from './live-rooms.ts';
import { readPass } from './passes.ts';
import { openSampleTeachers } from './sample-teachers.ts';
import { procedureStatement, tableStatements } from './statements.ts';

let database: Database;
/**
 * Newest first, because `send` puts each mail at the front: right after a booking, `mails[0]`
 * belongs to it.
 */
const mails: { text: string }[] = [];
beforeAll(async () => {
  database = await openDatabase('memory');
  await openSampleTeachers(database);
});
afterAll(() => database.close());

function somebody(id: string) {
  // An id of digits only is a login, such as '77'; 'anon-zoe' is anonymous.
  const caller: Caller = { id, anonymous: !/^\d+$/.test(id) };
  // Runs as the caller, not through `database.query`, so that the rights to tables and rows apply.
  const run = async (...statements: ReturnType<typeof tableStatements>) =>
    JSON.parse(await database.as(caller, 'en', statements));
  const ask = async <T>(data: object) =>
    (await classRoom(data as never, {
      caller,
      database,
      language: 'en',
      mailbox: { send: async (mail) => void mails.unshift(mail) },
      origin: 'http://evil.example:8080',
      address: id,
    })) as Reply<T>;
  return {
    ask,
    read: (table: string, column: string, value: unknown) =>
      run(
        ...tableStatements(database.catalogue, {
          table,
          action: 'select',
          columns: '*',
          filters: [[column, value]],
        }),
      ),
    byKey: (id: number, key: string) =>
      run(procedureStatement(database.catalogue, 'lesson_by_key', { p_id: id, p_key: key })),
    insert: (table: string, row: object) =>
      run(...tableStatements(database.catalogue, { table, action: 'insert', rows: [{ ...row }] })),
    /** Books the first free time of the teacher who is always there. */
    async book(place = 0) {
      const offers = (await ask<{ offers: Offer[] }>({ action: 'offers' })) as { offers: Offer[] };
      const { id: offer_id, times } = offers.offers[0]!;
      // `place` counts the free times from 0, so `book(4)` takes the fifth.
      const reply = await ask<Booked>({ action: 'book', offer_id, slot_at: times[place] });
      // A refusal ends the test here, rather than later with a booking that doesn't exist.
      if (!reply.ok) throw new Error(reply.message);
      return { offer_id, slot_at: times[place]!, ...reply };
    },
  };
}

/**
 * In hex, as `lesson_by_key` is given it: the key itself isn't passed to the database.
 */
const digest = async (text: string) =>
  Buffer.from(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))).toString('hex');

const agreement = (booking_id: number, granted: boolean) => ({
  booking_id,
  consent_version: 'v1',
  text_sha: '0'.repeat(64),
  granted,
});

test('a time belongs to one learner, until it is cancelled', async () => {
  const [zoe, tom] = [somebody('anon-zoe'), somebody('anon-tom')];
  const { offer_id, slot_at, booking_id } = await zoe.book(4);
  const again = { action: 'book', offer_id, slot_at };
  expect(await tom.ask(again)).toMatchObject({ ok: false, reason: 'taken' });
  // A time long past gets the same reason as one that somebody has booked.
  expect(await tom.ask({ ...again, slot_at: '2020-01-01T00:00:00Z' })).toMatchObject({ reason: 'taken' });
  expect(await zoe.ask({ action: 'cancel', booking_id })).toEqual({ ok: true });
  // Both ask at the same moment for the time that was given back. Which one gets it is open, so
  // the answers are sorted: one `false`, one `true`.
  const both = await Promise.all([tom.ask(again), somebody('anon-lea').ask(again)]);
  expect(both.map(({ ok }) => ok).sort()).toEqual([false, true]);
  const hours = (text: string) =>
    database.query('update lesson_offer set hours = $2 where id = $1', [offer_id, [text]]);
  // An hour of 25 doesn't exist. The constraint rejects the whole update, so the offer keeps its
  // hours for the tests that follow.
  await expect(hours('Mon 18:00-25:00')).rejects.toThrow('hours_check');
  const list = (listed: boolean) =>
    database.query('update lesson_offer set listed = $2 where id = $1', [offer_id, listed]);
  await list(false);
  const { offers } = (await zoe.ask({ action: 'offers' })) as { offers: Offer[] } & Reply;
  expect(offers.map(({ id }) => id)).not.toContain(offer_id);
  // Listed again, because the later tests book from the same offers.
  await list(true);
  // The callers come with an origin at another host, yet the link in the mail leads to localhost.
  expect(mails[0]!.text).toContain('http://localhost:8080/learn/prof/lessons.html?tok=');
});

test('the number of a lesson opens nothing to a stranger', async () => {
  const [zoe, eve] = [somebody('anon-z'), somebody('anon-eve')];
  const { booking_id, key } = await zoe.book();
  const [room] = await zoe.read('lesson_room', 'booking_id', booking_id);
  // Nobody has met yet, so there are no real seconds.
  expect(room).toMatchObject({ booking_id, duration_min: 15, real_seconds: null });

  // Two kinds of refusal follow: some reads find no rows, as if the lesson didn't exist, while
  // others fail because the caller has no right to the table at all.
  expect(await eve.read('lesson_public', 'id', booking_id)).toEqual([]);
  expect(await eve.read('lesson_room', 'booking_id', booking_id)).toEqual([]);
  expect(await eve.byKey(booking_id, await digest(''))).toEqual([]);
  await expect(eve.read('live_lesson', 'id', booking_id)).rejects.toThrow('permission denied');
  await expect(eve.read('live_lesson_now', 'id', booking_id)).rejects.toThrow('permission denied');
  await expect(eve.read('guardian_consent', 'booking_id', booking_id)).rejects.toThrow('permission denied');
  await expect(eve.insert('guardian_consent', agreement(booking_id, false))).rejects.toThrow('row-level');
  const actions = [
    { action: 'cancel' },
    { action: 'cancel', offer_token: 'guess' },
    { action: 'confirm' },
    { action: 'open' },
    { action: 'note', text: 'Hi' },
  ];
  // Each action gets the same reason, so the answer doesn't tell whether the lesson exists or the
  // token was wrong.
  for (const action of actions)
    expect(await eve.ask({ ...action, booking_id })).toMatchObject({ reason: 'unknown' });

  // The right code among many at once comes too late.
  const wrong = Array.from({ length: 20 }, (_, i) => String(Number(room.join_code) + i + 1));
  // The wrong codes are the right one plus 1 to 20, so none of them fits by chance. With the right
  // one at the end, 21 tries start together.
  const tries = [...wrong, room.join_code].map((code) => eve.ask({ action: 'join', booking_id, code }));
  expect((await Promise.all(tries)).at(-1)).toMatchObject({ reason: 'locked' });
  // The lock strikes the one who guessed: the learner still gets in with the same code.
  expect(await zoe.ask({ action: 'join', booking_id, code: room.join_code })).toMatchObject({ ok: true });

  // The link lets another login in.
  const other = somebody('77');
  expect(await other.byKey(booking_id, await digest(key))).toMatchObject([
    { id: booking_id, kind: 'trial', teacher_name: 'Lin Yue 林月 (example)', status: 'pending' },
  ]);
  // The same login now sees the room as well, which a stranger's read above did not.
  expect(await other.read('lesson_room', 'booking_id', booking_id)).toHaveLength(1);
});

test('the teacher opens the room, both meet, and a guardian can shut it', async () => {
  const zoe = somebody('anon-12');
  const { booking_id } = await zoe.book();
  // Moves the lesson instead of the clock. A negative number lies ahead: `starts(-30)` lets it
  // begin in half an hour.
  const starts = (minutesAgo: number) =>
    database.query(`update live_lesson set slot_at = now() - make_interval(mins => $2) where id = $1`, [
      booking_id,
      minutesAgo,
    ]);
  // The teacher has no login that owns the lesson; the token from the mail is what proves the
  // right to it.
  const offer_token = mails[0]!.text.match(/tok=(\w+)/)![1];
  const teacher = somebody('anon-teacher');
  const lesson = async () =>
    ((await teacher.ask({ action: 'lessons', offer_token })) as { lessons: Lesson[] }).lessons.find(
      ({ id }) => id === booking_id,
    )!;
  await starts(-30);
  expect(await teacher.ask({ action: 'open', booking_id, offer_token })).toMatchObject({ reason: 'early' });
  await starts(0);
  const opened = (await teacher.ask<RoomCredentials>({ action: 'open', booking_id, offer_token })) as never;
  const { code, userSig, userId } = opened as RoomCredentials;
  expect(await readPass(database, 'room', userSig)).toMatchObject({
    lesson: booking_id,
    role: 'teacher',
    userId,
  });
  // A pass opens only what it was issued for: the same text that opens a room is no session.
  expect(await readPass(database, 'session', userSig)).toBeUndefined();
  expect(await lesson()).toMatchObject({ status: 'ready', learner_name: null });

  await notePresence(database, booking_id, 'teacher', 'enter');
  await notePresence(database, booking_id, 'learner', 'enter');
  expect(await zoe.read('lesson_room', 'booking_id', booking_id)).toMatchObject([{ status: 'live' }]);
  // Stands in for time spent together, so that the test needn't wait. The 20 real seconds expected
  // below come from it.
  await database.query(`update live_lesson set met_until = now() - interval '20 seconds' where id = $1`, [
    booking_id,
  ]);
  await notePresence(database, booking_id, 'learner', 'stay');
  await notePresence(database, booking_id, 'teacher', 'leave');
  await notePresence(database, booking_id, 'learner', 'leave');
  // A trial takes 15 minutes, so after 16 it is over and its status is `done`.
  await starts(16);
  expect(await zoe.read('lesson_room', 'booking_id', booking_id)).toMatchObject([
    { status: 'done', real_seconds: 20 },
  ]);

  // The room is open for ten minutes more.
  const join = () => zoe.ask({ action: 'join', booking_id, code, name: ' Zoé ' });
  expect(await join()).toMatchObject({ ok: true });
  // The spaces around the name were cut off when joining.
  expect(await lesson()).toMatchObject({ learner_name: 'Zoé' });
  await zoe.insert('guardian_consent', agreement(booking_id, true));
  expect(await join()).toMatchObject({ ok: true });
  // Consent is added as a further row, and the latest one decides: `false` shuts the learner out,
  // and the next `true` lets them in again.
  await zoe.insert('guardian_consent', agreement(booking_id, false));
  expect(await join()).toMatchObject({ ok: false, reason: 'guardian' });
  await zoe.insert('guardian_consent', agreement(booking_id, true));
  // 15 minutes of lesson and 10 more make 25, so 26 is too late.
  await starts(26);
  expect(await join()).toMatchObject({ reason: 'closed' });
});

test('two who have reached different processes of the server meet, talk and part', async () => {
  const zoe = somebody('anon-two');
  const { booking_id } = await zoe.book();
  await database.query('update live_lesson set slot_at = now() where id = $1', [booking_id]);
  const [{ join_code: code }] = await zoe.read('lesson_room', 'booking_id', booking_id);
  const offer_token = mails[0]!.text.match(/tok=(\w+)/)![1];

  /** Comes into the room at a process of its own. */
  async function enter(data: object) {
    const { userId, userSig, roomId } = (await zoe.ask({ ...data, booking_id })) as RoomCredentials & Reply;
    const heard: { type: string; pair?: number; signal?: string }[] = [];
    // Has just what `liveRooms` uses of a socket. Closing and terminating both emit `close` at
    // once, so that the seat is given up as with a real one.
    const socket = Object.assign(new EventEmitter(), {
      OPEN: 1,
      readyState: 1,
      send: (message: string) => heard.push(JSON.parse(message)),
      close: () => socket.emit('close'),
      terminate: () => socket.emit('close'),
    });
    // Each call makes its own maps of seats and its own listener, which is what sets one process
    // apart from another.
    (await liveRooms(database))(socket as never, new URL('ws://localhost'));
    const say = (message: object) => socket.emit('message', JSON.stringify(message));
    say({ type: 'enter', userId, userSig, roomId });
    const last = (type: string, times = 1) =>
      vi.waitFor(() => {
        // News comes back through the database some time later, so this is tried again until the
        // number fits. It has to be exact: a surplus message fails too.
        expect(heard.filter((message) => message.type === type)).toHaveLength(times);
        return heard.findLast((message) => message.type === type)!;
      });
    return { say, last, leave: () => socket.emit('close') };
  }
  const learner = await enter({ action: 'join', code, name: '' });
  // The learner has to be seated first, so that it is the teacher's entering that brings about the
  // meeting.
  await learner.last('entered');
  const teacher = await enter({ action: 'open', offer_token });
  const { pair } = await teacher.last('meet');
  expect(await learner.last('meet')).toMatchObject({ pair, begins: false });

  // As long as browsers describe their connections.
  const signal = Array.from({ length: 400 }, (_, i) => `a=rtpmap:${i} video/H264`).join('\r\n');
  // The text has 9,888 characters, more than the 8,000 a notification can carry, so it arrives
  // whole only because `say` packs it.
  teacher.say({ type: 'signal', pair, signal });
  expect((await learner.last('signal')).signal).toBe(signal);
  for (const one of [teacher, learner]) one.say({ type: 'again', pair });
  // Both noticed that the line is broken, and one new one is enough.
  const again = await teacher.last('meet', 2);
  // Exactly two meetings in all, the first and one new one, though both asked for it. Both sides
  // get the same new number.
  expect(await learner.last('meet', 2)).toMatchObject({ pair: again.pair });
  teacher.leave();
  await learner.last('left');
  // Closing also clears the timer of the socket, which would otherwise go on beating after the
  // test.
  learner.leave();
});
