/** The app carries the pages; big files stay on the host, or lie on the phone once they were downloaded. */
import { settings } from '@/lib/settings';
import { changeCalls, plugin } from '../bridge';
import { hostingOrigin } from '../hosting';
import { localCopies } from './copies';
import { routeElements } from './elements';
import { type FetchCounts, routedFetch } from './fetching';
import { type Packs, packs } from './packs';
import { type Counts, type Route, routes } from './routes';

declare global {
  interface Window {
    __KORVA_ASSETS__?: Counts & FetchCounts & { sdkLocal: number; route: Route };
    KorvaPacks?: Packs;
  }
}

export function assetRouter(): void {
  const host = hostingOrigin();
  const copies = localCopies(plugin('Files'));
  const counts = { rewrites: 0, local: 0, netFirst: 0, fromLocal: 0, kept: 0, sdkLocal: 0 };
  const route = routes(host, copies, counts);
  window.__KORVA_ASSETS__ = Object.assign(counts, { route });

  /** The app brings its own copy of the cloud SDK. */
  function ownSdk(address: string): string {
    if (address !== settings.sdkUrl) return address;
    counts.sdkLocal++;
    return window.KorvaNative?.sdkPath || '/sdk/cloudbase.js';
  }

  const ownFetch = window.fetch.bind(window);
  window.KorvaPacks = packs(host, copies, ownFetch);
  window.fetch = routedFetch(ownFetch, route, copies, counts);
  changeCalls(XMLHttpRequest.prototype, 'open', ([method, address, ...rest]) => [
    method,
    route(address) ?? address,
    ...rest,
  ]);
  routeElements(route, ownSdk);
}
