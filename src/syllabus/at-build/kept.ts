import { readdirSync, statSync } from 'node:fs';

type Kept = { stamp: string; value: unknown };
declare global {
  var korvaKept: Map<string, Kept> | undefined;
}
globalThis.korvaKept ??= new Map();
const store = globalThis.korvaKept;

/** When a file, or anything in a folder, was last written. */
function stampOf(path: string): string {
  const found = statSync(path);
  const inside = found.isDirectory() ? readdirSync(path).sort() : [];
  return [path, found.mtimeMs, ...inside.map((name) => stampOf(`${path}/${name}`))].join();
}

/**
 * While the site is served, the code that makes its data runs anew whenever a text changes. What comes of files that
 * stayed the same is taken over from the last run, unless that code has changed: `module` is its own address, which holds
 * a hash of all that it imports.
 */
export function kept<T>(module: string, name: string, files: string[], make: () => T): T {
  const stamp = [module.replace(/^.*\//, ''), ...files.map(stampOf)].join();
  const before = store.get(name);
  if (before?.stamp === stamp) return before.value as T;
  const value = make();
  store.set(name, { stamp, value });
  return value;
}
