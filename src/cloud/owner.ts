import learners from 'keys:learner';
import * as joins from '@/lib/device/join';
import { type DeviceKey, isNamed, type Key } from '@/lib/device/keys';
import { login } from '@/lib/device/shared-keys';
import {
  browserStore,
  keysFrom,
  readRecord,
  readText,
  remove,
  type Store,
  writeText,
} from '@/lib/device/storage';
import { settings } from '@/lib/settings';

/** Holds the id of the account whose records lie on the device. Without one they are a guest's. */
export const ownerKey = 'korva_owner' as DeviceKey;
/**
 * Holds the id of the account that the device belongs to: whoever has signed in last, until they sign out. Their login may end
 * before, and where there was no room to put a former account's records aside, these still lie in their place.
 */
export const learnerKey = 'korva_learner' as DeviceKey;
/** Where an account's record lies while somebody else uses the device. */
export const asideOf = (account: string, key: string) => `korva_of_${account}:${key}` as DeviceKey;

/** Follows the id while records are put aside: pages that are still open write to the new places from here on. */
const leaving = '>';

/** Kept free for a change of login, when records need a little more room under their longer names. */
const spareKey = 'korva_spare' as DeviceKey;
const spare = ' '.repeat(50_000);

/** The account that is signed in on this device, as the cloud SDK keeps it; empty for a guest. */
export function accountHere(device = browserStore()): string {
  const id = String(readRecord(device, login(settings.envId))['sub']);
  return /^\d+$/.test(id) ? id : '';
}

/** Whose device it is, signed in or not; empty for a guest's. */
export const learnerOf = (device = browserStore()) => accountHere(device) || readText(device, learnerKey);

/** Whose records lie on the device under their own names. */
export const ownerHere = (device = browserStore()) => readText(device, ownerKey).replace(leaving, '');
/** Whether all of them do. */
export const isAtHand = (account: string, device = browserStore()) => readText(device, ownerKey) === account;

/**
 * Gives the device to whoever is signed in now: the former account's records are put aside until it returns, and the new
 * one's are brought back. What a guest has recorded stays and becomes the account's.
 */
export function handOver(to = accountHere(), device: Store | undefined = browserStore()): void {
  if (isAtHand(to, device) && readText(device, learnerKey) === to) return;
  remove(device, spareKey);
  if (to) writeText(device, learnerKey, to);
  else remove(device, learnerKey);
  if (!isAtHand(to, device)) changeRecords(to, device);
  try {
    device?.setItem(spareKey, spare);
  } catch {
    // Nothing has to make room for what is only spare.
  }
}

function changeRecords(to: string, device: Store | undefined): void {
  const from = ownerHere(device);
  // On a device without any room, the place stays the former account's, and the new one's records lie aside.
  const next = !from || putAside(from, device) ? to : from;
  // Should the browser die from here on, what is still aside comes back with the account's next sign-in.
  if (next) writeText(device, ownerKey, next);
  else remove(device, ownerKey);
  // A guest's lie aside, too, while the place is still a former account's.
  for (const whose of next === to ? [next, ''] : [next])
    for (const aside of keysFrom(device, asideOf(whose, '')))
      gather(device, aside.slice(asideOf(whose, '').length) as Key, aside);
}

/** Tells whether there was room for all of an account's records. */
const putAside = (account: string, device: Store | undefined): boolean =>
  writeText(device, ownerKey, account + leaving) &&
  keysFrom(device, '')
    .filter(isLearners)
    .every((key) => gather(device, key, asideOf(account, key), asideOf(account, key)));

const ruleOf = (key: string) => Object.keys(learners).find((name) => isNamed(name, key));

/** Whether a record changes hands with the login. */
export const isLearners = (key: string) => ruleOf(key) !== undefined;

/**
 * Makes one record of what lies under a key and what was put aside before, and leaves it in one of the two places: tells
 * whether there was room.
 */
function gather(device: Store | undefined, key: Key, aside: Key, at = key): boolean {
  const earlier = readText(device, aside);
  const later = readText(device, key);
  // They are the same when the browser died between copying and removing, and mustn't count twice.
  const text = earlier && later && earlier !== later ? joined(key, earlier, later) : earlier || later;
  const [from, before] = at === key ? [aside, earlier] : [key, later];
  const isThere = writeText(device, at, text);
  remove(device, from);
  // A full storage has room for the copy once the record itself is gone.
  if (isThere || writeText(device, at, text)) return true;
  writeText(device, from, before);
  return false;
}

/** One record of the two that have stood under a key of the learner. Figures that both had in common mustn't add up again. */
export function joined(key: Key, earlier: string, later: string, haveMet = false): string {
  try {
    const rule = learners[ruleOf(key)!]!;
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every rule is in use
    const join = joins[haveMet && rule === 'sum' ? 'higher' : rule];
    return JSON.stringify(join(JSON.parse(earlier), JSON.parse(later)));
  } catch {
    return later;
  }
}
