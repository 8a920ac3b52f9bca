import { makeRoom } from './room.ts';

/** Storage that may be absent, denied, full or hold something else than expected. Nothing here throws. */
export type Store = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> &
  Partial<Pick<Storage, 'key' | 'length'>>;

export function readText(store: Store | undefined, key: string): string {
  try {
    return store?.getItem(key) ?? '';
  } catch {
    return '';
  }
}

/** Tells whether the value now stands in the store, which makes room for it if need be. */
export function writeText(store: Store | undefined, key: string, value: string): boolean {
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

export function remove(store: Store | undefined, key: string): void {
  try {
    store?.removeItem(key);
  } catch {}
}

/** Every key that begins with a text. */
export function keysFrom(store: Store | undefined, start: string): string[] {
  try {
    const keys = Array.from({ length: store?.length ?? 0 }, (_, place) => store?.key?.(place) ?? '');
    return keys.filter((key) => key.startsWith(start));
  } catch {
    return [];
  }
}

export function readJson(store: Store | undefined, key: string): unknown {
  try {
    return JSON.parse(store?.getItem(key) ?? 'null');
  } catch {
    return null;
  }
}

export function writeJson(store: Store | undefined, key: string, value: unknown): boolean {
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

export function readRecord(store: Store | undefined, key: string): Record<string, unknown> {
  const value = readJson(store, key);
  return isRecord(value) ? value : {};
}

export function readList(store: Store | undefined, key: string): unknown[] {
  const value = readJson(store, key);
  return Array.isArray(value) ? value : [];
}

/** `localStorage` and `sessionStorage` themselves can throw when a browser denies them. */
export function safeStore(kind: 'localStorage' | 'sessionStorage' = 'localStorage'): Storage | undefined {
  try {
    return globalThis[kind];
  } catch {
    return undefined;
  }
}
