import type { Row } from '@/cloud/sdk';
import type { Key, LearnerKey } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import {
  isRecord,
  keysFrom,
  readList,
  readRecord,
  remove,
  type Store,
  writeJson,
} from '@/lib/device/storage';

/** Lists of what the account doesn't have yet, each with the newest entry first. */
export type KeptList = {
  key: Key;
  cap: number;
  /** The member by which the account knows an entry: a later one takes the place of an earlier one. */
  id: string;
};
export type KeptPractice = { ref_key?: string; payload?: Row; saved_at?: string };
export type KeptWrongAnswer = { qid?: string; saved_at?: string } & Row;

export const practiceList: KeptList = {
  key: 'korva_learning_practice_records' as LearnerKey<'laterFirst'>,
  cap: 100,
  id: 'ref_key',
};
export const wrongList: KeptList = {
  key: 'korva_learning_wrong_questions' as LearnerKey<'laterFirst'>,
  cap: 500,
  id: 'qid',
};

/** Pages that are open side by side overwrite each other's lists. So each entry also has a key of its own. */
const ownKey = ({ key, id }: KeptList, entry: Row) =>
  sharedKeys.listed(`${key}_${entry['saved_at']}_${entry[id]}`);

export function keptEntries<T extends Row>(store: Store | undefined, list: KeptList): T[] {
  const entries = readList(store, list.key).filter(isRecord) as T[];
  const listed = new Set<Key>(entries.map((entry) => ownKey(list, entry)));
  const missed = keysFrom(store, sharedKeys.listed(`${list.key}_`)).filter((key) => !listed.has(key));
  if (!missed.length) return entries;
  const time = (entry: Row) => Date.parse(String(entry['saved_at'])) || 0;
  return [...missed.map((key) => readRecord(store, key) as T), ...entries].sort((a, b) => time(b) - time(a));
}

/** Tells whether the entry is safe now. */
export function keep(store: Store | undefined, list: KeptList, entry: Row): boolean {
  const entries = [entry, ...keptEntries(store, list)];
  return [writeJson(store, ownKey(list, entry), entry), writeJson(store, list.key, entries)].some(Boolean);
}

/** Takes exactly these entries off a list; what came meanwhile stays. */
export function drop(store: Store | undefined, list: KeptList, entries: Row[]): void {
  const gone = new Set(entries.map((entry) => JSON.stringify(entry)));
  const left = readList(store, list.key).filter((entry) => !gone.has(JSON.stringify(entry)));
  if (left.length) writeJson(store, list.key, left);
  else remove(store, list.key);
  for (const entry of entries) remove(store, ownKey(list, entry));
}

/** Lets go of the oldest entries of a list that has grown too long. */
export function cut(store: Store | undefined, list: KeptList): void {
  const tooMany = keptEntries(store, list).slice(list.cap);
  if (tooMany.length) drop(store, list, tooMany);
}

/** Once the cloud has an entry, neither its copy nor an older one of the same thing may follow. */
export function dropArrived(store: Store | undefined, list: KeptList, copy: Row): void {
  const entries = keptEntries(store, list);
  const at = entries.findIndex((entry) => JSON.stringify(entry) === JSON.stringify(copy));
  if (at >= 0)
    drop(
      store,
      list,
      entries.slice(at).filter((entry) => entry[list.id] === copy[list.id]),
    );
}
