import type { DeviceKey } from '@/lib/device/keys';
import { login } from '@/lib/device/shared-keys';
import { browserStore, readText, remove, type Store, safeStore, writeText } from '@/lib/device/storage';
import { settings } from '@/lib/settings';
import { openRecords } from './own-records';
import { handOver, learnerOf } from './owner';
import { clearSession, readSession } from './session-record';

/**
 * The cloud SDK remembers every login. One that isn't to be remembered ends with the visit, or whoever uses the device next
 * would learn in its account. A cookie without a date tells how long the visit lasts.
 */

const key = 'korva_login_for_visit' as DeviceKey;
const cookie = 'korva_visit=1';

export function rememberLogin(
  remember: boolean,
  store: Store | undefined = safeStore(),
  page = document,
): void {
  remove(store, key);
  if (remember) return;
  page.cookie = `${cookie}; path=/; samesite=lax`;
  // Without cookies nobody could stay signed in from one page to the next.
  if (page.cookie.includes(cookie)) writeText(store, key, '1');
}

/**
 * Opens the records as soon as a script asks for one. Finding out who is here takes a phone as long as all the texts of a page,
 * which can be read before.
 */
export function meetLearnerInTime(): void {
  if (window.KorvaRecords) return;
  Object.defineProperty(window, 'KorvaRecords', {
    configurable: true,
    get() {
      delete window.KorvaRecords;
      meetLearner();
      return window.KorvaRecords;
    },
  });
}

/** The device is nobody's from here on. What its learner has done without a login waits for them. */
export function leaveDevice(store = browserStore()): void {
  remove(store, key);
  remove(store, login(settings.envId));
  handOver('', store);
}

/**
 * Runs before a page reads any record, once: the login may have changed since the last page. One that has ended by itself takes
 * nothing from its learner, or whoever signs in next would get what they do meanwhile.
 */
export function meetLearner(store = browserStore(), page = document): void {
  if (window.KorvaRecords) return;
  if (readText(store, key) && !page.cookie.includes(cookie)) leaveDevice(store);
  const account = learnerOf(store);
  // A tab remembers who has signed in on it. By now it may be somebody else, on another one.
  const visit = browserStore('sessionStorage');
  const known = account ? readSession({ visit }) : undefined;
  if (known && String(known.userId) !== account) clearSession({ visit });
  handOver(account, store);
  openRecords(store, visit);
}
