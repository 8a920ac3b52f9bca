/*
 * Follows the other person through the events of the video service. Presence, line and sound each
 * hand their change to `show`, which merges it into one shared state and picks a single status
 * text from it. `enterLesson` sets this up before it enters the room, so early events are heard,
 * and calls the returned function once the room is visible.
 */
import { byId } from '@/lib/page/by-id';
import type { Hear } from './lesson';
import type { RoomPage } from './page';
import type { RoomClient } from './trtc';

type Options = { client: RoomClient; hear: Hear; page: RoomPage; isTeacher: boolean };

/** Shows and plays what the other one sends, and says whether they are there. What it gives back says so again. */
export function followOther({ client, hear, page, isTeacher }: Options): () => void {
  const state = { isThere: false, isLost: false, soundWaits: false };
  const show = (change: Partial<typeof state> = {}) => {
    const { isThere, isLost, soundWaits } = Object.assign(state, change);
    const waiting = isTeacher ? 'waitingLearner' : 'waiting';
    // The order decides what wins: a lost line hides all else, and waiting sound counts only when
    // somebody is there.
    page.write(byId('status'), isLost ? 'lost' : !isThere ? waiting : soundWaits ? 'touch' : 'inRoom');
  };

  hear('REMOTE_VIDEO_AVAILABLE', ({ userId, streamType }) => {
    client.startRemoteVideo({ userId, streamType, view: 'remote' }).catch(() => {});
    page.hush();
    // Pictures prove presence too, as not every service sends REMOTE_USER_ENTER.
    show({ isThere: true });
  });
  hear('REMOTE_AUDIO_AVAILABLE', ({ userId, streamType }) => {
    client.startRemoteAudio({ userId, streamType }).catch(() => {});
    show({ isThere: true });
  });
  hear('REMOTE_USER_ENTER', () => show({ isThere: true }));
  hear('REMOTE_USER_EXIT', () => show({ isThere: false }));
  hear('CONNECTION', ({ connected }) => show({ isLost: !connected }));
  hear('SOUND_WAITS', ({ waits }) => show({ soundWaits: waits }));
  hear('NETWORK_QUALITY', ({ rtt = 0, networkQuality = '?' }) => {
    byId('mNet').textContent = `RTT ${rtt} ms · ${networkQuality}`;
  });
  hear('ERROR', ({ code, message }) => page.complain(`SDK: ${code} ${message}`));
  return show;
}
