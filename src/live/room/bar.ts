/*
 * Runs the buttons of the room. Microphone, camera and screen share one table, which holds how
 * each is turned on and off and whether it is on. A click asks the video service for the opposite
 * of that, and `show` then brings state, label and look into line. A device that stops by itself
 * reaches `show` through LOCAL_STOPPED. The button for leaving stands apart and loads the page
 * anew.
 */
import { byId } from '@/lib/page/by-id';
import type { Part } from './devices';
import type { Hear } from './lesson';
import type { RoomPage } from './page';
import type { RoomText } from './texts';
import type { Device, RoomClient } from './trtc';

type Options = { client: RoomClient; hear: Hear; page: RoomPage; without: Part[] };
/**
 * `label.on` is the text while the device is on, so it names what a click would do: a running
 * microphone reads `micOff`.
 */
type Switch = {
  button: HTMLElement;
  isOn: boolean;
  label: Record<'on' | 'off', RoomText>;
  turn(on: boolean): Promise<void>;
  failed?(error: Error): void;
};

/** The buttons below the picture. Each shows what holds now, and only changes once the video service has done it. */
export function runBar({ client, hear, page, without }: Options): void {
  // Nothing is started here. `enterLesson` has already started microphone and camera, except for
  // those in `without`, so their first state follows from that list.
  const switches: Record<Device, Switch> = {
    microphone: {
      button: byId('mic'),
      isOn: !without.includes('microphone'),
      label: { on: 'micOff', off: 'micOn' },
      turn: (on) => (on ? client.startLocalAudio({ publish: true }) : client.stopLocalAudio()),
    },
    camera: {
      button: byId('cam'),
      isOn: !without.includes('camera'),
      label: { on: 'camOff', off: 'camOn' },
      turn: (on) => (on ? client.startLocalVideo({ view: 'local' }) : client.stopLocalVideo()),
    },
    screen: {
      button: byId('share'),
      isOn: false,
      label: { on: 'shareOn', off: 'share' },
      turn: (on) => (on ? client.startScreenShare({ view: 'remote' }) : client.stopScreenShare()),
      failed({ message }) {
        page.complain(`Partage indisponible : ${message}`);
        // It lies over the pictures.
        setTimeout(page.hush, 6_000);
      },
    },
  };

  function show(device: Device, isOn: boolean): void {
    const { button, label } = switches[device];
    switches[device].isOn = isOn;
    page.write(button.querySelector('span')!, label[isOn ? 'on' : 'off']);
    // While a screen is shared, its button is the one that stands out.
    button.classList.toggle('off', device === 'screen' ? isOn : !isOn);
  }

  for (const device of Object.keys(switches) as Device[]) {
    const { button, turn, failed } = switches[device];
    show(device, switches[device].isOn);
    button.onclick = async () => {
      page.hush();
      // Read from the table at each click, since `show` changes it there; a copy taken outside the
      // handler would go stale.
      const wanted = !switches[device].isOn;
      try {
        await turn(wanted);
        show(device, wanted);
      } catch (error) {
        // `show` has been skipped, so the button still tells the old state.
        failed?.(error as Error);
      }
    };
  }
  // Phones can't share their screen.
  switches.screen.button.hidden = !navigator.mediaDevices?.getDisplayMedia;
  hear('LOCAL_STOPPED', ({ device }) => show(device, false));

  byId('quit').onclick = () => {
    // The reload doesn't wait for the service, and a failed exit doesn't hold it up.
    client.exitRoom().catch(() => {});
    location.reload();
  };
}
