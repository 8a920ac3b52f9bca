/*
 * Joins two paths for one lesson: a line to the server that says who is in the room, and a direct
 * link to the other person that carries sound and picture. Messages of the line arrive in `hear`,
 * which opens, feeds or closes the link; what the link reports goes out through `emit` to the
 * handlers set with `on`. The closures share `line`, `other` and `stats`, while the own devices
 * outlive a change of link. Handlers belong in place before `enterRoom`. After `leave` the own
 * devices are ended for good, so another stay needs a new client.
 */
import type { RoomClient, RoomEvents, Trtc } from '@/live/room/trtc';
import { type Line, openLine } from './line';
import { type Link, openLink, type Sent, type Tracks } from './link';
import { ownDevices } from './own-devices';
import { qualityOf } from './quality';
import type { FromServer } from './signals';
import { playSound, showPicture } from './views';

const betweenStats = 2_000;
/** Upright enough for a phone, and sharp enough to read from lips and paper. */
const face = { facingMode: 'user', width: { ideal: 960 }, height: { ideal: 720 } };

const names: (keyof RoomEvents)[] = [
  'REMOTE_VIDEO_AVAILABLE',
  'REMOTE_AUDIO_AVAILABLE',
  'REMOTE_USER_ENTER',
  'REMOTE_USER_EXIT',
  'NETWORK_QUALITY',
  'CONNECTION',
  'LOCAL_STOPPED',
  'PUT_OUT',
  'SOUND_WAITS',
  'ERROR',
];

/** The video service of the local server: one connection between the teacher and the learner of a lesson. */
export const trtc: Trtc = {
  create: ({ userId, userSig }) => roomClient(userId, userSig),
  EVENT: Object.fromEntries(names.map((name) => [name, name])),
};

type Other = {
  userId: string;
  link: Link;
  /** Nothing yet until the two have reached each other. */
  sent?: Sent;
  tracks: Tracks;
  picture?: HTMLVideoElement;
  sound?: HTMLAudioElement;
};

/** For one stay in one room. */
function roomClient(userId: string, userSig: string): RoomClient {
  const handlers = new Map<string, ((event: never) => void)[]>();
  let line: Line | undefined;
  // Replaced as a whole by each `meet` and undefined while nobody is there, so callers must expect
  // it to vanish between two events.
  let other: Other | undefined;
  let stats = 0;

  function emit<K extends keyof RoomEvents>(name: K, event: RoomEvents[K]): void {
    for (const handler of handlers.get(name) ?? []) handler(event as never);
  }

  const own = ownDevices({
    // Without a link nothing is sent here; `meet` passes the current devices on as soon as it
    // opens one.
    changed: async () => other?.link.send(...own.sending()),
    stopped: (device) => emit('LOCAL_STOPPED', { device }),
  });

  /** Nothing of the other one stays on the screen. */
  function part(): void {
    other?.link.close();
    other?.picture?.remove();
    other?.sound?.remove();
    other = undefined;
  }

  // The exit has to be said before the line closes, as `say` sends only on an open socket. A
  // second call, such as `pagehide` after `exitRoom`, finds nothing left to end.
  function leave(): void {
    clearInterval(stats);
    line?.say({ type: 'exit' });
    line?.close();
    line = undefined;
    own.end();
    part();
  }

  function meet({ userId, pair, begins }: Extract<FromServer, { type: 'meet' }>): void {
    part();
    const link = openLink({
      begins,
      signal: (signal) => line?.say({ type: 'signal', pair, signal }),
      receives,
      // `lose` closes the link first, which keeps it from reporting the same break again. Then the
      // server is asked for a new pair. The user sees an error only if this link never worked; a
      // break after that is just tried anew.
      broken(hasWorked) {
        lose();
        line?.say({ type: 'again', pair });
        const message = 'Pas de liaison directe · No direct connection · 无法直接连接';
        if (!hasWorked) emit('ERROR', { code: 'network', message });
      },
    });
    other = { userId, link, tracks: {} };
    void link.send(...own.sending());
  }

  function lose(): void {
    // A break followed by the server's "left" gives one exit event, because the first call has
    // already cleared `other`.
    if (!other) return;
    const { userId } = other;
    part();
    emit('REMOTE_USER_EXIT', { userId });
  }

  function receives(sent: Sent, tracks: Tracks): void {
    if (!other) return;
    const { userId, sent: before } = other;
    // `before` is taken ahead of this, or the comparisons below would see the new state twice. The
    // elements in `other` stay as they are.
    Object.assign(other, { sent, tracks });
    if (!before) emit('REMOTE_USER_ENTER', { userId });
    // From camera to screen, "main" becomes "sub": the old element goes and the new picture is
    // announced. With null it only goes.
    if (sent.picture !== before?.picture) {
      other.picture?.remove();
      if (sent.picture) emit('REMOTE_VIDEO_AVAILABLE', { userId, streamType: sent.picture });
    }
    if (sent.sound && !other.sound) emit('REMOTE_AUDIO_AVAILABLE', { userId, streamType: 'main' });
  }

  return {
    on(event, handler) {
      handlers.set(event, [...(handlers.get(event) ?? []), handler]);
    },

    enterRoom: ({ roomId }) =>
      new Promise((resolve, reject) => {
        if (!window.RTCPeerConnection)
          throw new Error(
            'Pas de vidéo en direct dans ce navigateur · No live video in this browser · 此浏览器不支持视频通话',
          );
        let state: 'entering' | 'in' | 'lost' = 'entering';
        function hear(message: FromServer): void {
          if (message.type === 'entered') {
            // The line enters again by itself after a loss, so this message can come repeatedly.
            // Only a return is announced; resolving a second time does nothing.
            if (state === 'lost') emit('CONNECTION', { connected: true });
            state = 'in';
            resolve();
          } else if (message.type === 'meet') meet(message);
          else if (message.type === 'signal') other?.link.hear(message.signal);
          else if (message.type === 'left') lose();
          else if (message.type === 'out') {
            leave();
            if (state !== 'entering') emit('PUT_OUT', message);
            else reject(new Error('La salle est fermée · The room is closed · 教室已关闭'));
          }
        }
        function lost(): void {
          if (state === 'entering') {
            // The line has already planned its next try when it calls `lost`; leaving cancels
            // that. Once inside, the tries go on instead.
            leave();
            reject(new Error('Connexion impossible · No connection · 无法连接'));
          } else {
            state = 'lost';
            emit('CONNECTION', { connected: false });
          }
        }
        line = openLine({ enter: { type: 'enter', userId, userSig, roomId }, hear, lost });
        stats = window.setInterval(async () => {
          const report = await other?.link.stats();
          if (report) emit('NETWORK_QUALITY', qualityOf(report));
        }, betweenStats);
        addEventListener('pagehide', leave, { once: true });
      }),
    exitRoom: async () => leave(),

    startLocalAudio: () => own.start('microphone', (devices) => devices.getUserMedia({ audio: true })),
    stopLocalAudio: () => own.stop('microphone'),
    startLocalVideo: ({ view }) =>
      own.start('camera', (devices) => devices.getUserMedia({ video: face }), view),
    stopLocalVideo: () => own.stop('camera'),
    startScreenShare: ({ view }) => own.start('screen', (devices) => devices.getDisplayMedia(), view),
    stopScreenShare: () => own.stop('screen'),

    async startRemoteVideo({ view }) {
      if (!other?.tracks.picture) return;
      other.picture?.remove();
      other.picture = showPicture(other.tracks.picture, view, 'other');
    },
    async startRemoteAudio() {
      if (!other?.tracks.sound) return;
      other.sound?.remove();
      other.sound = playSound(other.tracks.sound, (waits) => emit('SOUND_WAITS', { waits }));
    },
  };
}
