import type { WebSocket } from 'ws';
import type { Database } from './database.ts';
import { doorOf, findLesson } from './functions/class-room/lesson.ts';
import { notePresence } from './functions/class-room/presence.ts';
import { type Entry, type Role, readEntry } from './functions/class-room/signature.ts';
import type { FromClient, FromServer } from './sdk/video/signals.ts';
import type { SocketRoute } from './sockets.ts';

type Seat = Entry & { socket: WebSocket };
/** `pair` counts the connections between the two. */
type Room = { pair: number } & Partial<Record<Role, Seat>>;

const beat = 4_000;
const longestSilence = 12_000;
const beatsPerNote = 5;

const tell = (socket: WebSocket, message: FromServer) => socket.send(JSON.stringify(message));

/** Brings the teacher and the learner of a lesson together, and notes who is there. Sound and picture go from one to the other. */
export function liveRooms(database: Database): SocketRoute {
  const rooms = new Map<number, Room>();
  const other = ({ lesson, role }: Seat) => rooms.get(lesson)?.[role === 'teacher' ? 'learner' : 'teacher'];
  const isSeated = (seat: Seat) => rooms.get(seat.lesson)?.[seat.role] === seat;

  async function isOpen(id: number): Promise<boolean> {
    const lesson = await findLesson(database, id);
    return !!lesson && !lesson.refused && doorOf(lesson).state === 'open';
  }

  function meet({ lesson }: Seat): void {
    const room = rooms.get(lesson);
    if (!room?.teacher || !room.learner) return;
    const pair = ++room.pair;
    tell(room.teacher.socket, { type: 'meet', pair, userId: room.learner.userId, begins: true });
    tell(room.learner.socket, { type: 'meet', pair, userId: room.teacher.userId, begins: false });
  }

  function sitDown(seat: Seat): void {
    const room = rooms.get(seat.lesson) ?? { pair: 0 };
    rooms.set(seat.lesson, room);
    const former = room[seat.role]?.socket;
    room[seat.role] = seat;
    if (former) putOut(former, 'replaced');
    tell(seat.socket, { type: 'entered' });
    meet(seat);
  }

  function standUp(seat: Seat): void {
    if (!isSeated(seat)) return;
    const left = other(seat);
    if (left) {
      delete rooms.get(seat.lesson)![seat.role];
      tell(left.socket, { type: 'left' });
    } else rooms.delete(seat.lesson);
  }

  return (socket) => {
    let seat: Seat | undefined;
    let [heardAt, beats] = [Date.now(), 0];

    /** Who just vanishes counts as there for a while, and can come back into a lesson that runs over. */
    const note = (event: 'enter' | 'stay' | 'leave') =>
      notePresence(database, seat!.lesson, seat!.role, event);

    async function enter({ userId, userSig, roomId }: Extract<FromClient, { type: 'enter' }>) {
      const entry = readEntry(String(userSig));
      if (seat || !entry || entry.userId !== userId || entry.lesson !== roomId)
        return putOut(socket, 'unknown');
      if (!(await isOpen(roomId))) return putOut(socket, 'closed');
      if (socket.readyState !== socket.OPEN) return;
      seat = { ...entry, socket };
      sitDown(seat);
      await note('enter');
    }

    async function hear(message: FromClient): Promise<void> {
      if (message.type === 'enter') return enter(message);
      if (!seat || !isSeated(seat)) return;
      const isCurrent = 'pair' in message && message.pair === rooms.get(seat.lesson)?.pair;
      if (message.type === 'signal' && isCurrent) other(seat)?.socket.send(JSON.stringify(message));
      if (message.type === 'again' && isCurrent) meet(seat);
      if (message.type === 'exit') {
        standUp(seat);
        await note('leave');
      }
    }

    async function look(): Promise<void> {
      if (Date.now() - heardAt > longestSilence) return socket.terminate();
      if (!seat || !isSeated(seat)) return;
      tell(socket, { type: 'here' });
      if (++beats % beatsPerNote) return;
      await note('stay');
      if (!(await isOpen(seat.lesson))) putOut(socket, 'closed');
    }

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
      if (seat) standUp(seat);
    });
  };
}

function putOut(socket: WebSocket, reason: Extract<FromServer, { type: 'out' }>['reason']): void {
  tell(socket, { type: 'out', reason });
  socket.close();
}

function read(text: string): FromClient | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
