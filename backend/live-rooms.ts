/*
 * Seats the teacher and the learner of a lesson over web sockets and passes their messages on. A
 * message goes from `hear` to `say`, through the database to `act` in the processes that listen,
 * and from there to the socket of the seat concerned. A new seat waits in `entering` until its own
 * news comes back, and only then moves to `seats`, so that the order of the news decides who came
 * last. A timer for each socket ends silent ones, notes presence and checks that the lesson is
 * still open.
 */
import { randomInt } from 'node:crypto';
import { deflateRawSync, inflateRawSync } from 'node:zlib';
import type { WebSocket } from 'ws';
import type { Database } from './database.ts';
import { doorOf, findLesson } from './functions/class-room/lesson.ts';
import { notePresence } from './functions/class-room/presence.ts';
import type { Entry, Role } from './functions/class-room/room.ts';
import { logFailure } from './http.ts';
import { randomToken, readPass } from './passes.ts';
import type { FromClient, FromServer } from './sdk/video/signals.ts';
import type { SocketRoute } from './sockets.ts';

/** Somebody who has reached this process. `pair` numbers the connection with the other one; 0 is none. */
type Seat = Entry & { id: string; pair: number; socket: WebSocket };

/**
 * The two of a lesson may have reached different processes, which tell each other through the database. All hear the same in the
 * same order; whoever has the seat of `to` acts.
 */
type News = { lesson: number; to: Role } & (
  | { type: 'enter'; seat: string }
  | { type: 'meet'; pair: number }
  | { type: 'signal'; pair: number; signal: unknown }
  | { type: 'again'; pair: number }
  | { type: 'left'; pair: number }
);

const channel = 'live_room';
const beat = 4_000;
const longestSilence = 12_000;
/**
 * With a beat of 4 seconds, 5 beats make one note every 20 seconds.
 */
const beatsPerNote = 5;

const otherOf = { teacher: 'learner', learner: 'teacher' } as const;

const tell = (socket: WebSocket, message: FromServer) => socket.send(JSON.stringify(message));

/** Brings the teacher and the learner of a lesson together, and notes who is there. Sound and picture go from one to the other. */
export async function liveRooms(database: Database): Promise<SocketRoute> {
  const entering = new Map<string, Seat>();
  const seats = new Map<string, Seat>();
  const place = (lesson: number, role: Role) => `${role} ${lesson}`;
  const isSeated = (seat: Seat) => seats.get(place(seat.lesson, seat.role)) === seat;

  let lastSaid: Promise<unknown> = Promise.resolve();
  /** One after the other, since their order counts. Packed, because the database passes on 8,000 characters at most. */
  function say(news: News): Promise<unknown> {
    const text = deflateRawSync(JSON.stringify(news)).toString('base64');
    const saying = lastSaid.then(() => database.query('select pg_notify($1, $2)', [channel, text]));
    // The caller still learns of a failure through `saying`. Here it is swallowed, so that one
    // failed notification doesn't hold up those after it.
    lastSaid = saying.catch(() => {});
    return saying;
  }
  // Starts at 1, since a pair of 0 means that there is no connection.
  const bringTogether = (lesson: number) =>
    say({ lesson, to: 'teacher', type: 'meet', pair: randomInt(1, 2 ** 40) });

  await database.listen(channel, (text) => {
    const news: News = JSON.parse(inflateRawSync(Buffer.from(text, 'base64')).toString());
    act(news).catch(logFailure);
  });

  async function act(news: News): Promise<void> {
    const { lesson, to } = news;
    const [own, other] = [to, otherOf[to]].map((role) => seats.get(place(lesson, role)));
    if (news.type === 'enter') {
      sitDown(news.seat, own);
      // The process that has the other one seated announces the meeting. While nobody else is
      // there, none is announced until the second one enters.
      if (other) await bringTogether(lesson);
    } else if (news.type === 'meet') {
      for (const seat of [own, other]) if (seat) meet(seat, news.pair);
    } else if (own?.pair === news.pair) {
      // Only news of the current pair gets here; what belongs to a former connection is dropped.
      if (news.type === 'signal') return tell(own.socket, news);
      // With the pair at 0 a second notice no longer matches. If both send `again` for pair 7, the
      // first clears it, and the second finds 0 or already a new number.
      own.pair = 0;
      if (news.type === 'again') await bringTogether(lesson);
      else tell(own.socket, { type: 'left' });
    }
  }

  function sitDown(id: string, former: Seat | undefined): void {
    if (former) {
      // Removed before its socket closes, so that `standUp` finds it no longer seated and doesn't
      // tell the other one `left`.
      seats.delete(place(former.lesson, former.role));
      putOut(former.socket, 'replaced');
    }
    const seat = entering.get(id);
    // Each process that hears the news looks here. The seat is unknown where the socket is at
    // another process or has closed meanwhile.
    if (!seat) return;
    entering.delete(id);
    seats.set(place(seat.lesson, seat.role), seat);
    tell(seat.socket, { type: 'entered' });
  }

  function meet(seat: Seat, pair: number): void {
    seat.pair = pair;
    const userId = `${otherOf[seat.role]}-${seat.lesson}`;
    // Just the teacher is told to begin, so that the two don't both start.
    tell(seat.socket, { type: 'meet', pair, userId, begins: seat.role === 'teacher' });
  }

  async function standUp(seat: Seat): Promise<void> {
    entering.delete(seat.id);
    if (!isSeated(seat)) return;
    seats.delete(place(seat.lesson, seat.role));
    const { lesson, role, pair } = seat;
    if (pair) await say({ lesson, to: otherOf[role], type: 'left', pair });
  }

  async function isOpen(id: number): Promise<boolean> {
    const lesson = await findLesson(database, id);
    return !!lesson && !lesson.refused && doorOf(lesson).state === 'open';
  }

  return (socket) => {
    let seat: Seat | undefined;
    let [heardAt, beats] = [Date.now(), 0];

    /** Who just vanishes counts as there for a while, and can come back into a lesson that runs over. */
    const note = (event: 'enter' | 'stay' | 'leave') =>
      notePresence(database, seat!.lesson, seat!.role, event);

    async function enter({ userId, userSig, roomId }: Extract<FromClient, { type: 'enter' }>) {
      const entry = await readPass<Entry>(database, 'room', userSig);
      if (seat || !entry || entry.userId !== userId || entry.lesson !== roomId)
        return putOut(socket, 'unknown');
      if (!(await isOpen(roomId))) return putOut(socket, 'closed');
      // The socket may have closed during the waits above. Its close handler found no seat then,
      // so one added now would stay behind.
      if (socket.readyState !== socket.OPEN) return;
      seat = { ...entry, id: randomToken(), pair: 0, socket };
      // Has to be there before the news is sent, because `sitDown` looks it up by its id.
      entering.set(seat.id, seat);
      await say({ lesson: seat.lesson, to: seat.role, type: 'enter', seat: seat.id });
      await note('enter');
    }

    async function hear(message: FromClient): Promise<void> {
      if (message.type === 'enter') return enter(message);
      if (!seat || !isSeated(seat)) return;
      const { lesson, role, pair } = seat;
      const isCurrent = 'pair' in message && message.pair === pair;
      if (message.type === 'signal' && isCurrent)
        await say({ lesson, to: otherOf[role], type: 'signal', pair, signal: message.signal });
      // Both notice it: one of them is enough.
      if (message.type === 'again' && isCurrent) await say({ lesson, to: 'teacher', type: 'again', pair });
      if (message.type === 'exit') {
        await standUp(seat);
        await note('leave');
      }
    }

    async function look(): Promise<void> {
      if (Date.now() - heardAt > longestSilence) return socket.terminate();
      if (!seat || !isSeated(seat)) return;
      tell(socket, { type: 'here' });
      if (++beats % beatsPerNote) return;
      // If the meeting isn't confirmed, `act` is called directly, since only this seat has to drop
      // its pair.
      const isMet = await note('stay');
      // The other one's process may have ended without a word.
      if (seat.pair && !isMet)
        await act({ lesson: seat.lesson, to: seat.role, type: 'left', pair: seat.pair });
      if (!(await isOpen(seat.lesson))) putOut(socket, 'closed');
    }

    // Ending the socket leads to its close event, which clears the timer and gives up the seat.
    const failed = () => socket.terminate();
    const timer = setInterval(() => look().catch(failed), beat);
    socket.on('message', (data) => {
      heardAt = Date.now();
      const message = read(String(data));
      if (message) hear(message).catch(failed);
      else failed();
    });
    socket.on('close', () => {
      clearInterval(timer);
      if (seat) standUp(seat).catch(logFailure);
    });
  };
}

function putOut(socket: WebSocket, reason: Extract<FromServer, { type: 'out' }>['reason']): void {
  tell(socket, { type: 'out', reason });
  socket.close();
}

/**
 * Gives nothing for text that isn't JSON, for `null` and for a message whose `type` isn't text.
 * The caller then ends the socket.
 */
function read(text: string): FromClient | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
