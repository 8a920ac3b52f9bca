/** Tells the pages whether the phone has a network, also before the phone has answered. */
import type { DeviceKey } from '@/lib/device/keys';
import { browserStore, readText, writeText } from '@/lib/device/storage';
import { plugin, quietly } from './bridge';

declare global {
  interface Window {
    __KORVA_NET_BRIDGE__?: { version: 2 };
    /** Unknown until the phone has been asked once. */
    __KORVA_OFFLINE__?: boolean;
    /** The sign-in of a page, where it wants to hear that the network is back. */
    HskAuth?: { revalidate?(): unknown };
  }
}

/** "on" or "off", as it was last seen. */
const lastKey = 'korva_app_net_last_v1' as DeviceKey;

export function networkBridge(): void {
  window.__KORVA_NET_BRIDGE__ = { version: 2 };
  const network = plugin('Network');

  const last = readText(browserStore(), lastKey);
  if (last === 'on' || last === 'off') window.__KORVA_OFFLINE__ = last === 'off';

  /** Tells whether the network has come back. */
  function apply(connected: boolean): boolean {
    const isBack = connected && window.__KORVA_OFFLINE__ === true;
    window.__KORVA_OFFLINE__ = !connected;
    writeText(browserStore(), lastKey, connected ? 'on' : 'off');
    return isBack;
  }
  const revalidate = () => quietly(() => window.HskAuth?.revalidate?.());
  const ask = async () => !!network && apply((await network.status({})).connected);

  ask().then(
    (isBack) => isBack && revalidate(),
    () => {},
  );
  quietly(() =>
    network?.on('change', ({ connected }) => {
      apply(connected);
      if (connected) revalidate();
    }),
  );
  quietly(() => plugin('Lifecycle')?.on('resume', () => ask().then(revalidate, revalidate)));
}
