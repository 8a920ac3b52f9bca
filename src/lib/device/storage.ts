import type {} from '@/cloud/own-records';
import type { Key } from './keys';
import { makeRoom } from './room.ts';

/** Storage that may be absent, denied, full or hold something else than expected. Nothing here throws. */
export type Store = {
  getItem(key: Key): string | null;
  setItem(key: Key, value: string): void;
  removeItem(key: Key): void;
  key?(place: number): string | null;
  readonly length?: number;
  /** All keys, where it has a list of its own. */
  names?(): string[];
};

export function readText(store: Store | undefined, key: Key): string {
  try {
    return store?.getItem(key) ?? '';
  } catch {
    return '';
  }
}

/** Tells whether the value now stands in the store, which makes room for it if need be. */
export function writeText(store: Store | undefined, key: Key, value: string): boolean {
  if (!store) return false;
  try {
    store.setItem(key, value);
    return true;
  } catch {}
  try {
    return makeRoom(store, key) && writeText(store, key, value);
  } catch {
    return false;
  }
}

export function remove(store: Store | undefined, key: Key): void {
  try {
    store?.removeItem(key);
  } catch {}
}

/** Every key that begins with a text. */
export function keysFrom(store: Store | undefined, start: string): Key[] {
  try {
    const keys =
      store?.names?.() ?? Array.from({ length: store?.length ?? 0 }, (_, place) => store?.key?.(place) ?? '');
    return keys.filter((key): key is Key => key.startsWith(start));
  } catch {
    return [];
  }
}

/** The ids of all records that are named like this. */
export const idsIn = (store: Store | undefined, keys: (id: string) => Key): string[] =>
  keysFrom(store, keys('')).map((key) => key.slice(keys('').length));

export function readJson(store: Store | undefined, key: Key): unknown {
  try {
    return JSON.parse(store?.getItem(key) ?? 'null');
  } catch {
    return null;
  }
}

export function writeJson(store: Store | undefined, key: Key, value: unknown): boolean {
  try {
    return writeText(store, key, JSON.stringify(value));
  } catch {
    // A value that refers to itself has no JSON.
    return false;
  }
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** What a stored record has where a text belongs. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

export function readRecord(store: Store | undefined, key: Key): Record<string, unknown> {
  const value = readJson(store, key);
  return isRecord(value) ? value : {};
}

export function readList(store: Store | undefined, key: Key): unknown[] {
  const value = readJson(store, key);
  return Array.isArray(value) ? value : [];
}

/** `localStorage` and `sessionStorage` themselves can throw when a browser denies them. */
export function browserStore(kind: 'localStorage' | 'sessionStorage' = 'localStorage'): Store | undefined {
  try {
    return globalThis[kind];
  } catch {
    return undefined;
  }
}

/** Where a page keeps its records: on the device they are those of its learner, whoever is signed in by now. */
export const safeStore = (kind?: 'localStorage' | 'sessionStorage'): Store | undefined =>
  (kind !== 'sessionStorage' && globalThis.window?.KorvaRecords) || browserStore(kind);
