import type { DeviceKey, Key } from '@/lib/device/keys';
import { browserStore, keysFrom, readText, remove, type Store, writeText } from '@/lib/device/storage';
import { closeUnit } from '@/lib/progress/path';
import {
  accountHere,
  asideOf,
  handOver,
  isAtHand,
  isLearners,
  learnerKey,
  learnerOf,
  ownerHere,
  ownerKey,
} from './owner';

/**
 * What the device keeps, as a page finds it. The page is its learner's, whoever signs in on another one meanwhile: it goes on
 * with the learner's records where they lie aside, and asks the cloud for nothing until the learner is back.
 */
export type OwnRecords = Store & {
  /** The account for which the page was opened. What a guest has begun belongs to the first that signs in. */
  readonly learner: string;
  /** Somebody has signed in on this very page. */
  give(account: string): void;
  /** Some records are in the page alone, because the device has no room for them. */
  readonly isFull: boolean;
};

declare global {
  interface Window {
    /** `safeStore()` finds it. */
    KorvaRecords?: OwnRecords;
  }
}

/** Names the learner whose tab goes on with its next page, though somebody else is signed in by now. */
const goesOnKey = 'korva_goes_on' as DeviceKey;

export function ownRecords(
  device: Store,
  learner: string,
  page: Pick<Window, 'addEventListener'> | undefined = globalThis.window,
): OwnRecords {
  /** What the device had no room for. It can still be sent from here. */
  const unkept = new Map<Key, string>();
  /** What this page has written last, and where. */
  const latest = new Map<Key, { at: Key; value: string; time: number }>();
  let wasHere = false;
  const isHere = () => {
    const hasLeft = wasHere;
    wasHere = isAtHand(own.learner, device);
    if (hasLeft && !wasHere) takeAlong();
    return wasHere;
  };

  /** Where a record belongs, and where it may still lie while the device changes hands. */
  function placesOf(key: Key): Key[] {
    const aside = asideOf(own.learner, key);
    if (isHere()) return [key, aside];
    if (!isLearners(key)) return [key];
    return ownerHere(device) === own.learner ? [aside, key] : [aside];
  }
  const place = (key: Key) => placesOf(key)[0]!;

  function write(key: Key, value: string): void {
    const at = place(key);
    device.setItem(at, value);
    if (isLearners(key)) latest.set(key, { at, value, time: Date.now() });
  }

  /** A page hears a moment late that the device has changed hands. What it has written until then follows its learner. */
  function takeAlong(): void {
    for (const [key, { at, value, time }] of latest) {
      const isLeft = () => place(key) !== at && readText(device, at) === value;
      if (Date.now() - time > 2000 || !isLeft()) continue;
      writeText(own, key, value);
      // The next learner's own record may still be on its way there.
      setTimeout(() => isLeft() && remove(device, at), 50);
    }
  }

  function keepRest(): void {
    try {
      for (const [key, value] of unkept) {
        write(key, value);
        unkept.delete(key);
      }
    } catch {
      // There is room for some at most.
    }
  }

  const own: OwnRecords = {
    get learner() {
      learner ||= readText(device, learnerKey);
      return learner;
    },
    give(account) {
      if (learner && learner !== account) for (const own of [unkept, latest]) own.clear();
      learner = account;
    },
    get isFull() {
      return unkept.size > 0;
    },
    getItem(key) {
      let text = unkept.get(key) ?? null;
      for (const at of placesOf(key)) text ??= device.getItem(at);
      return text;
    },
    setItem(key, value) {
      try {
        write(key, value);
        unkept.delete(key);
        keepRest();
      } catch (full) {
        if (isLearners(key)) unkept.set(key, value);
        // Room may be made for it at once.
        setTimeout(tellRecords);
        throw full;
      }
    },
    removeItem(key) {
      unkept.delete(key);
      for (const at of placesOf(key)) device.removeItem(at);
    },
    names() {
      const aside = asideOf(own.learner, '');
      const isOwn = ownerHere(device) === own.learner;
      const here = keysFrom(device, '').flatMap((key) =>
        key.startsWith(aside) ? key.slice(aside.length) : isOwn || !isLearners(key) ? key : [],
      );
      return [...new Set([...here, ...unkept.keys()])];
    },
  };
  // Others may come and go before a guest's page looks for its records again.
  page?.addEventListener('storage', ({ key, newValue }) => {
    if (key === learnerKey) learner ||= newValue ?? '';
    if (key === ownerKey) isHere();
  });
  return own;
}

/** Opens the records of whoever has the device, for all scripts of a page. */
export function openRecords(device = browserStore(), visit = browserStore('sessionStorage')): void {
  if (!device) return;
  window.KorvaRecords = ownRecords(device, readText(visit, goesOnKey) || learnerOf(device));
  remove(visit, goesOnKey);
}

/** Somebody has signed in on this very page: device and page are theirs from here on. */
export function changeLearner(): void {
  handOver();
  closeUnit();
  globalThis.window?.KorvaRecords?.give(accountHere());
}

/** The account whose records the page shows; empty for a guest. */
export const learnerHere = () => globalThis.window?.KorvaRecords?.learner ?? learnerOf();

/** Whether somebody else has signed in since the page was opened, or the learner has signed out. */
export const isForeign = () => !!learnerHere() && learnerHere() !== learnerOf();

/** Whether what is done here waits on the device until its learner signs in again: they have gone, or their login has ended. */
export const isWaiting = () => !!learnerHere() && learnerHere() !== accountHere();

export const isSignedIn = () => !!accountHere() && !isWaiting();

export const isFull = () => !!globalThis.window?.KorvaRecords?.isFull;

const records = 'korva:records';
export const tellRecords = () => globalThis.document?.dispatchEvent(new Event(records));

/** Runs whenever the learner may have to hear what becomes of their records. */
export function watchRecords(look: () => void): void {
  addEventListener('storage', look);
  for (const event of [records, 'visibilitychange']) document.addEventListener(event, look);
}

/** The next page in this tab shows what the learner has just done. */
export function goOn(visit = browserStore('sessionStorage')): void {
  if (isForeign()) writeText(visit, goesOnKey, learnerHere());
}
