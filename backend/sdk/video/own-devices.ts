import type { Device } from '@/live/room/trtc';
import type { Sent, Tracks } from './link';
import { showPicture } from './views';

type Ask = (devices: MediaDevices) => Promise<MediaStream>;

type Options = {
  /** Something is on or off now. */
  changed(): Promise<void>;
  /** A device has gone, or the browser's own button has ended it. */
  stopped(device: Device): void;
};

/** Microphone, camera and screen of this person. What is off is released, so that its light goes out, too. */
export function ownDevices({ changed, stopped }: Options) {
  const on: Partial<Record<Device, { track: MediaStreamTrack; picture?: HTMLVideoElement }>> = {};
  let isOver = false;

  function release(device: Device): void {
    const { track, picture } = on[device] ?? {};
    delete on[device];
    track?.stop();
    picture?.remove();
  }

  async function stop(device: Device): Promise<void> {
    release(device);
    await changed();
  }

  return {
    stop,
    async start(device: Device, ask: Ask, view?: string): Promise<void> {
      // Browsers offer none to a page that came over an open line.
      if (!navigator.mediaDevices) throw new DOMException('No devices here', 'NotAllowedError');
      const track = (await ask(navigator.mediaDevices)).getTracks()[0]!;
      if (isOver) {
        track.stop();
        throw new Error('The room has been left.');
      }
      release(device);
      on[device] = { track, picture: view ? showPicture(track, view, device) : undefined };
      track.onended = () => {
        void stop(device);
        stopped(device);
      };
      await changed();
    },
    /** For good: what is still being asked for is released as soon as it comes. */
    end(): void {
      isOver = true;
      for (const device of Object.keys(on) as Device[]) release(device);
    },
    /** A shared screen takes the place of the camera, and gives it back. */
    sending(): [Tracks, Sent] {
      const { microphone, camera, screen } = on;
      return [
        { sound: microphone?.track, picture: (screen ?? camera)?.track },
        { sound: !!microphone, picture: screen ? 'sub' : camera ? 'main' : null },
      ];
    },
  };
}
