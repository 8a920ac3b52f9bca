/** In the app every page says in its address that it is the public edition, because the app serves it from a local host. */
import { changeCalls, quietly } from './bridge';

declare global {
  interface Window {
    __KORVA_V1_PUBLIC__?: { version: 2; applied: boolean };
  }
}

const mark = 'nav=public';
const marked = /[?&]nav=public(?=[&#]|$)/;

/** An address for the history of a page, with the mark as its last parameter. */
export function publicAddress(address: string, page: string): string {
  if (!address || marked.test(address) || /^[a-z]+:[^?/]*$/i.test(address)) return address;
  try {
    const { origin, pathname, search, searchParams, hash } = new URL(address, page);
    const lacksMark = origin === new URL(page).origin && !searchParams.has('nav');
    return pathname + (lacksMark ? (search ? `${search}&` : '?') + mark : search) + hash;
  } catch {
    return address.startsWith('?') ? `${address}${address === '?' ? '' : '&'}${mark}` : address;
  }
}

/** The same address as others may see it. */
export const withoutMark = (query: string) =>
  query.replace(/([?&])nav=public(&|$)/, (_, before, after) => after && before);

export function publicEdition(): void {
  quietly(() => document.documentElement.setAttribute('data-korva-app', 'publique-v1'));
  const state: Window['__KORVA_V1_PUBLIC__'] = { version: 2, applied: false };
  window.__KORVA_V1_PUBLIC__ = state;
  for (const name of ['replaceState', 'pushState'] as const)
    changeCalls(history, name, ([data, title, ...address]) => [
      data,
      title,
      ...address.map((one) => (one == null ? one : publicAddress(String(one), document.baseURI))),
    ]);
  const { pathname, search, hash } = location;
  if (marked.test(search)) return;
  history.replaceState(history.state, '', pathname + search + hash);
  state.applied = true;
}
