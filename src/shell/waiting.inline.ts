/** The screen that waits for the first network, and then gives way to the page that was asked for. */

import { browserStore, writeText } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { nextPage, seenKey } from './way-back';

const network = window.KorvaNative?.plugins?.Network;

function goOn(): void {
  writeText(browserStore(), seenKey, String(Date.now()));
  location.replace(nextPage(new URLSearchParams(location.search).get('next'), location.href));
}

async function look(otherwise = () => {}): Promise<void> {
  const status = await network?.status({}).catch(() => undefined);
  if (status?.connected) goOn();
  else if (status) otherwise();
}

byId('retry').onclick = () =>
  look(() => {
    byId('etat').textContent = 'Toujours hors ligne. Vérifie le Wi-Fi ou les données mobiles.';
  });
network?.on('change', ({ connected }) => connected && goOn());
// The network may have come while this screen was opening.
look();
