/**
 * Notes which files are read while something is made, so that it is made anew when one of them has changed.
 *
 * Whoever reads a file may keep it for others, so it counts for all that is made later in the same process. What people often
 * change is better read with `textOf`, `linesOf` and `filesBelow`: it counts for those alone who ask for it, or for what was
 * `remembered` of it.
 */
import { AsyncLocalStorage } from 'node:async_hooks';
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { filesIn } from './sources.ts';

/** Files and folders, each with a hash of what it held. Behind a file may stand how the lines begin that matter: `a.txt#\d`. */
export type Held = Map<string, string>;
export type Read = {
  /** What was asked for here. */
  own: Held;
  /** What anybody in the process has read, and may have kept. */
  all: Held;
};
type Scope = Read & { through: Set<Scope> };

// Bundles each bring a copy of this module, and share what it notes.
const own = globalThis as { korvaReads?: AsyncLocalStorage<Scope | undefined> };
const current = (own.korvaReads ??= watch());
const unnoted = <T>(work: () => T): T => current.run(undefined, work);

/** Packages change with the lock alone, and what the build has made itself with its sources. */
function nameOf(path: unknown): string {
  const full = path instanceof URL ? fileURLToPath(path) : String(path);
  if (typeof path === 'number' || /\.data\/(build|made)/.test(full)) return '';
  return full.includes('node_modules/') ? 'package-lock.json' : relative('.', full).replaceAll('\\', '/');
}

function note(held: Held | undefined, name: string): void {
  if (held && name && !held.has(name)) held.set(name, hashOf(name));
}

function watch() {
  const storage = new AsyncLocalStorage<Scope | undefined>();
  const ways: [Record<string, (...args: unknown[]) => unknown>, string[]][] = [
    [fs as never, ['readFileSync', 'readdirSync', 'existsSync', 'readFile', 'readdir', 'createReadStream']],
    [fs.promises as never, ['readFile', 'readdir']],
  ];
  for (const [from, names] of ways)
    for (const name of names) {
      const read = from[name]!;
      from[name] = (...args) => {
        const scope = storage.getStore();
        if (scope) note(scope.all, nameOf(args[0]));
        return read.apply(from, args);
      };
    }
  syncBuiltinESMExports();
  return storage;
}

export function bytesOf(file: string): Buffer {
  note(current.getStore()?.own, file);
  return unnoted(() => fs.readFileSync(file));
}
export const textOf = (file: string): string => bytesOf(file).toString();

/** The lines of a file that begin in some way, for whoever needs no others: these may change. */
export function linesOf(file: string, beginning: string): string {
  note(current.getStore()?.own, `${file}#${beginning}`);
  return unnoted(() => beginningWith(beginning, fs.readFileSync(file, 'utf8')));
}
const beginningWith = (beginning: string, text: string) =>
  text.match(new RegExp(`^${beginning}.*`, 'gm'))?.join('\n') ?? '';

/** Every file below a folder that is there, by its path. */
export function filesBelow(folder: string): string[] {
  note(current.getStore()?.own, folder);
  return unnoted(() => filesIn('.', folder));
}

const hashed = new Map<string, { stamp: string; hash: string }>();

/** What a file or folder holds now. */
export const hashOf = (name: string): string =>
  unnoted(() => {
    const [path = '', beginning] = name.split(/#(.*)/);
    const stat = fs.statSync(path, { throwIfNoEntry: false });
    if (!stat) return '';
    const stamp = `${stat.mtimeMs} ${stat.size}`;
    const known = hashed.get(name);
    if (stat.isFile() && known?.stamp === stamp) return known.hash;
    const content = stat.isDirectory()
      ? filesIn('.', path).join()
      : beginning
        ? beginningWith(beginning, fs.readFileSync(path, 'utf8'))
        : fs.readFileSync(path);
    const hash = createHash('sha1').update(content).digest('base64');
    hashed.set(name, { stamp, hash });
    return hash;
  });

/** Whether files still hold what they held. */
export const areSame = (held: Held): boolean => [...held].every(([name, hash]) => hashOf(name) === hash);

function add(held: Held, more: Held): void {
  // What has changed in between counts as changed.
  for (const [name, hash] of more) held.set(name, (held.get(name) ?? hash) === hash ? hash : 'changed');
}

/** Everything that was asked for within a scope, now or by others before. */
function ownOf(scope: Scope): Held {
  const own: Held = new Map();
  const scopes = new Set([scope]);
  for (const one of scopes) {
    add(own, one.own);
    for (const other of one.through) scopes.add(other);
  }
  return own;
}

/** Notes what is read for something, alone or within a larger work. */
export function noted<T>(make: () => T, all: Held = current.getStore()?.all ?? new Map()) {
  const scope: Scope = { own: new Map(), all, through: new Set() };
  return {
    value: current.run(scope, make),
    reads: (): Read => ({ own: ownOf(scope), all: new Map(all) }),
    /** Tells that it is used for what is made at this moment. */
    use: () => current.getStore()?.through.add(scope),
  };
}

/** What is made of each key when somebody first asks for it. Whoever asks later has read the same. */
export function remembered<K, T>(make: (key: K) => T): (key: K) => T {
  const made = new Map<K, { value: T; use: () => void }>();
  return (key) => {
    const one = made.get(key) ?? noted(() => make(key));
    made.set(key, one);
    one.use();
    return one.value;
  };
}

/** For what was made earlier, and is taken as it stands. */
export function noteAgain({ own, all }: Read): void {
  const scope = current.getStore();
  if (!scope) return;
  add(scope.own, own);
  add(scope.all, all);
}
