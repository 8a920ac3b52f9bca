/** Between a page of the app and the screen that waits in its place for the first network. */
import type { DeviceKey } from '@/lib/device/keys';
import { withoutMark } from './public-edition';

/** Holds when the app last saw a network. */
export const seenKey = 'korva_app_seen_online_v1' as DeviceKey;

/** What the waiting screen is told to return to. */
export const wayBack = ({ pathname, search, hash }: Pick<Location, 'pathname' | 'search' | 'hash'>) =>
  pathname + withoutMark(search) + hash;

/** Where the waiting screen leads: to a page of our own, whatever its address asks for. */
export function nextPage(asked: string | null, page: string): string {
  const home = new URL('/index.html', page).href;
  if (!asked || !/^\/[^/]/.test(asked)) return home;
  try {
    // The web view reads a backslash as a slash, and reads over tabs.
    const next = new URL(asked, page);
    return next.origin === new URL(page).origin ? next.href : home;
  } catch {
    return home;
  }
}
