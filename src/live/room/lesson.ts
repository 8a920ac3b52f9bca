import { byId } from '@/lib/page/by-id';
import { settings } from '@/lib/settings';
import type { RoomCredentials } from '../class-room';
import { runBar } from './bar';
import { failureOf, type Part } from './devices';
import { followOther } from './other';
import type { RoomPage } from './page';
import type { RoomEvents } from './trtc';

type Options = {
  page: RoomPage;
  access: RoomCredentials;
  isTeacher: boolean;
  without: Part[];
  /** The service has ended the lesson for this person. */
  putOut(reason: RoomEvents['PUT_OUT']['reason']): void;
};

/** Hears of an event, if the video service has it. */
export type Hear = <K extends keyof RoomEvents>(name: K, handler: (event: RoomEvents[K]) => void) => void;

/** Enters the room of a lesson. If anything fails, the room is left, and microphone and camera are free again. */
export async function enterLesson({ page, access, isTeacher, without, putOut }: Options): Promise<void> {
  const sdk = window.TRTC;
  if (!sdk) throw new Error(`SDK vidéo non chargé (${settings.videoSdkUrl}).`);
  const { sdkAppId, userId, userSig, roomId, code } = access;
  const client = sdk.create({ sdkAppId, userId, userSig });
  byId('mRoom').textContent = `#${roomId}`;
  byId('mUser').textContent = userId;

  const hear: Hear = (name, handler) => {
    const event = sdk.EVENT[name];
    if (event) client.on(event, handler);
  };
  const showStatus = followOther({ client, hear, page, isTeacher });
  hear('PUT_OUT', ({ reason }) => putOut(reason));

  const because = (device: Part) => (error: unknown) => Promise.reject(failureOf(device, error));
  try {
    await client.enterRoom({ roomId });
    if (!without.includes('microphone'))
      await client.startLocalAudio({ publish: true }).catch(because('microphone'));
    if (!without.includes('camera')) await client.startLocalVideo({ view: 'local' }).catch(because('camera'));
  } catch (error) {
    await client.exitRoom().catch(() => {});
    throw error;
  }

  byId('entry').hidden = true;
  byId('room').hidden = false;
  showStatus();
  showCode(code);
  runBar({ client, hear, page, without });
}

/** The learner's code, for the teacher to pass on. */
function showCode(code: string | undefined): void {
  const chip = byId('mCode');
  const show = () => {
    chip.textContent = `Code élève : ${code}`;
  };
  chip.hidden = !code;
  show();
  chip.onclick = () => {
    void navigator.clipboard?.writeText(code!).catch(() => {});
    chip.textContent = 'Copié ✓';
    setTimeout(show, 1200);
  };
}
