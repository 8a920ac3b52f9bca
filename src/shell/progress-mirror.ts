/**
 * Phones sometimes empty the storage of a web view. What was learned has a copy with the app, and comes back from there.
 *
 * The app answers late, when the page has long read and written. Who reads nothing, although there is a copy, has read too
 * early: then the copy holds, and the page starts once more.
 *
 * The copies are one learner's. When the storage is empty and somebody else signs in, they lie aside until that learner is back.
 */
import { asideOf, ownerHere, ownerKey } from '@/cloud/owner';
import type { DeviceKey } from '@/lib/device/keys';
import { browserStore, keysFrom, readList, readText, writeJson, writeText } from '@/lib/device/storage';
import { plugin, quietly, watchDevice } from './bridge';

type Write = { op: 'set'; v: string } | { op: 'remove' };

declare global {
  interface Window {
    __KORVA_SRS_MIRROR__?: {
      /** Whether the copies have been looked through. Until then writes wait in `pending`. */
      restored: boolean;
      pending: Record<string, Write>;
      /** What the page has looked for in vain so far. */
      lateRead: Record<string, true>;
      restoredKeys: string[];
      /** Where the page and the copy had something different to say. */
      conflicts: string[];
      errors: number;
      ready?: Promise<void>;
      reloading: boolean;
    };
  }
}

/** Reviews, lessons and training. A name that ends in ":" or in "hsk" needs more behind it. */
const isMirrored = (key: string) =>
  /^(korv_srs_v2|korva_lecon_progress_v1)$|^(korv_srs_v2:hsk1:|hsk1_progress_v1:|korv_srs_v2:train:hsk)./s.test(
    key,
  );

/** Those that change hands with the login; the names of the others say whose they are. */
const learners = ['korv_srs_v2', 'korva_lecon_progress_v1'];

const copiesGroup = 'korva_e5';
const ownersGroup = 'korva_e5_owner';

const reloadedKey = 'korva_e5_reloaded' as DeviceKey;
/** Lists what was removed here before its copy was. The page may end first, and the next one must not bring it back. */
const removedKey = 'korva_e5_removed' as DeviceKey;

export function progressMirror(): void {
  const copies = plugin('Preferences');
  const store = browserStore();
  const visit = browserStore('sessionStorage');
  if (!copies || !store) return;
  const state: NonNullable<Window['__KORVA_SRS_MIRROR__']> = {
    restored: false,
    pending: Object.fromEntries(readList(store, removedKey).map((key) => [String(key), { op: 'remove' }])),
    lateRead: {},
    restoredKeys: [],
    conflicts: [],
    errors: 0,
    reloading: false,
  };
  window.__KORVA_SRS_MIRROR__ = state;
  const { getItem, setItem } = Storage.prototype;
  const read = (key: string) => getItem.call(store, key);

  const listRemoved = (change: (removed: Set<unknown>) => void) => {
    const removed = new Set(readList(store, removedKey));
    const { size } = removed;
    change(removed);
    if (removed.size !== size) writeJson(store, removedKey, [...removed]);
  };
  /** Whose copies the app has, once that is known; empty for a guest's. */
  let owner: string | undefined;
  /** The app works in one group at a time. */
  let inCopies: Promise<unknown> = Promise.resolve();
  const inOwners = async <T>(work: () => Promise<T>): Promise<T> => {
    await copies.group({ name: ownersGroup });
    try {
      return await work();
    } finally {
      await copies.group({ name: copiesGroup });
    }
  };
  const send = async (key: string, write: Write) => {
    await inCopies;
    try {
      await (write.op === 'set' ? copies.set({ key, value: write.v }) : copies.remove({ key }));
      listRemoved((removed) => removed.delete(key));
    } catch {
      state.errors++;
    }
  };
  /** From here on, the copies are those of whoever has the device now. */
  function keepOwner(): void {
    const now = ownerHere(store);
    if (now === owner) return;
    // What a guest has learned becomes the account's.
    if (owner !== '') for (const key of learners) send(key, { op: 'remove' });
    owner = now;
    inCopies = inCopies
      .then(() => inOwners(() => copies!.set({ key: ownerKey, value: now })))
      .catch(() => state.errors++);
  }

  /** What the page has missed, and gets once it starts again. */
  const missed = new Map<string, string>();
  const note = (key: string, write: Write) => {
    if (key === ownerKey && state.restored) keepOwner();
    if (!isMirrored(key)) return;
    if (write.op === 'remove') listRemoved((removed) => removed.add(key));
    // The page that is about to end still holds what it made of nothing.
    if (state.reloading && missed.has(key)) setItem.call(store, key, missed.get(key)!);
    else if (state.restored) send(key, write);
    else state.pending[key] = write;
  };
  watchDevice('setItem', (key, text) => note(key, { op: 'set', v: text! }));
  watchDevice('removeItem', (key) => note(key, { op: 'remove' }));
  watchDevice('getItem', (key, text) => {
    // Who has just removed a record, or put it aside for another learner, doesn't miss it.
    if (!state.restored && text === null && isMirrored(key) && !state.pending[key])
      state.lateRead[key] = true;
  });

  function copyAll(): void {
    for (const key of keysFrom(store, '').filter(isMirrored)) {
      const text = read(key);
      if (text !== null) send(key, { op: 'set', v: text });
    }
  }

  async function restore(): Promise<void> {
    owner = (await inOwners(() => copies!.get({ key: ownerKey }))).value ?? '';
    const keys = (await copies!.keys({})).keys.filter(isMirrored);
    const values = await Promise.all(keys.map(async (key) => (await copies!.get({ key })).value));
    for (const [i, key] of keys.entries()) {
      const copy = values[i];
      if (typeof copy !== 'string') continue;
      if (owner && owner !== ownerHere(store) && learners.includes(key)) {
        const aside = asideOf(owner, key);
        if (read(aside) === null) setItem.call(store, aside, copy);
        continue;
      }
      const here = read(key);
      const wasMissed = state.lateRead[key];
      const wasWritten = state.pending[key];
      if (wasWritten ? wasMissed : here === null) {
        setItem.call(store, key, copy);
        delete state.pending[key];
        state.restoredKeys.push(key);
        if (wasWritten) state.conflicts.push(key);
        if (wasMissed) missed.set(key, copy);
      } else if (here !== null && here !== copy) state.conflicts.push(key);
    }
    state.restored = true;
    keepOwner();
    for (const [key, write] of Object.entries(state.pending)) send(key, write);
    state.pending = {};
    copyAll();
    if (!missed.size || readText(visit, reloadedKey) === '1') return;
    if (!writeText(visit, reloadedKey, '1')) return;
    state.reloading = true;
    location.reload();
  }

  state.ready = restore().catch(() => {
    state.errors++;
    state.restored = true;
    state.pending = {};
    if (ownerHere(store)) keepOwner();
    copyAll();
  });
  // Not earlier: what a page made of nothing must not take the place of a good copy.
  quietly(() => plugin('Lifecycle')?.on('pause', () => state.ready?.then(copyAll)));
}
