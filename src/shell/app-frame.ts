/** The button "back", and the first start without a network. */
import { browserStore, readText, writeText } from '@/lib/device/storage';
import { plugin, quietly } from './bridge';
import { seenKey, wayBack } from './way-back';

declare global {
  interface Window {
    __KORVA_SHELL__?: {
      /** How often the button went back a page, and how often it closed the app. */
      back: number;
      exits: number;
      /** This page has given way to the screen that waits for a network. */
      redirected: boolean;
      seen: boolean;
      swUnregistered: number;
      markSeen(): void;
    };
  }
}

export function appFrame(): void {
  const state = {
    back: 0,
    exits: 0,
    redirected: false,
    seen: false,
    swUnregistered: 0,
    markSeen() {
      state.seen = true;
      writeText(browserStore(), seenKey, String(Date.now()));
    },
  };
  window.__KORVA_SHELL__ = state;
  removeWorkers(() => state.swUnregistered++).catch(() => {});

  const lifecycle = plugin('Lifecycle');
  quietly(() =>
    lifecycle?.on('back', ({ canGoBack }) => {
      if (canGoBack) {
        state.back++;
        history.back();
      } else {
        state.exits++;
        lifecycle.exit({}).catch(() => {});
      }
    }),
  );

  const network = plugin('Network');
  if (!network || /app-shell\/offline(\.html)?$/.test(location.pathname)) return;
  const look = async () => {
    if ((await network.status({})).connected) state.markSeen();
    else if (!readText(browserStore(), seenKey)) {
      state.redirected = true;
      location.replace(waitingScreen());
    }
  };
  look().catch(() => {});
  quietly(() => network.on('change', ({ connected }) => connected && state.markSeen()));
}

/** A worker of an earlier installation would keep old files beside the app's own. */
async function removeWorkers(count: () => void): Promise<void> {
  for (const worker of (await navigator.serviceWorker?.getRegistrations()) ?? [])
    worker.unregister().then(
      (isGone) => isGone && count(),
      () => {},
    );
}

function waitingScreen(): string {
  const own = 'app-shell/korva-shell';
  const [root = ''] = document.querySelector(`script[src*="${own}"]`)?.getAttribute('src')?.split(own) ?? [];
  return `${root}app-shell/offline.html?next=${encodeURIComponent(wayBack(location))}`;
}
