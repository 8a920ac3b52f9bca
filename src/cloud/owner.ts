import learners from 'keys:learner';
import * as joins from '@/lib/join';
import { type DeviceKey, isNamed, type Key } from '@/lib/keys';
import { settings } from '@/lib/settings';
import { login } from '@/lib/shared-keys';
import { keysFrom, readRecord, readText, remove, type Store, safeStore, writeText } from '@/lib/storage';

/** Holds the id of the account whose records lie on the device. Without one they are a guest's. */
const ownerKey = 'korva_owner' as DeviceKey;
const asideOf = (account: string, key: string) => `korva_of_${account}:${key}` as DeviceKey;

/** Kept free for a change of login, when records need a little more room under their longer names. */
const spareKey = 'korva_spare' as DeviceKey;
const spare = ' '.repeat(50_000);

/** The account that is signed in on this device, as the cloud SDK keeps it; empty for a guest. */
export function accountHere(store: Store | undefined = safeStore()): string {
  const id = String(readRecord(store, login(settings.envId))['sub']);
  return /^\d+$/.test(id) ? id : '';
}

/** Whose records lie on the device. */
export const ownerHere = (store: Store | undefined = safeStore()) => readText(store, ownerKey);

/**
 * Gives the device to whoever is signed in now: the former account's records are put aside until it returns, and the new
 * one's are brought back. What a guest has recorded stays and becomes the account's.
 */
export function handOver(to = accountHere(), store: Store | undefined = safeStore()): void {
  const from = ownerHere(store);
  if (from === to) return;
  remove(store, spareKey);
  if (from)
    for (const key of keysFrom(store, ''))
      if (joinOf(key)) gather(store, key, asideOf(from, key), asideOf(from, key));
  // Should the browser die from here on, what is still aside comes back with the account's next sign-in.
  if (to) writeText(store, ownerKey, to);
  else remove(store, ownerKey);
  if (to)
    for (const aside of keysFrom(store, asideOf(to, ''))) {
      const key = aside.slice(asideOf(to, '').length) as Key;
      gather(store, key, aside, key);
    }
  try {
    store?.setItem(spareKey, spare);
  } catch {
    // Nothing has to make room for what is only spare.
  }
}

/** How two records under a key of the learner become one; nothing for a key of the device. */
function joinOf(key: Key): joins.Join | undefined {
  const name = Object.keys(learners).find((name) => isNamed(name, key));
  // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every rule is in use
  return name === undefined ? undefined : joins[learners[name]!];
}

/** Makes one record of what lies under a key and what was put aside before, and leaves it in one of the two places. */
function gather(store: Store | undefined, key: Key, aside: Key, at: Key): void {
  const earlier = readText(store, aside);
  const later = readText(store, key);
  remove(store, aside);
  remove(store, key);
  writeText(store, at, earlier && later ? joined(key, earlier, later) : earlier || later);
}

/** One record of the two that have stood under a key of the learner. */
export function joined(key: Key, earlier: string, later: string): string {
  try {
    return JSON.stringify(joinOf(key)!(JSON.parse(earlier), JSON.parse(later)));
  } catch {
    return later;
  }
}
