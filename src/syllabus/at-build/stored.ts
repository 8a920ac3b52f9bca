import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { filesIn } from '../../../build/sources';

const folder = '.data/made';

/** The build names a module after a hash of its code and of all that it imports. */
const named = /[^/]+-[0-9A-Z]{8}\.js$/;

/**
 * What is made of some files, taken from the disk while neither they nor the code have changed: `module` is the address of
 * that code. It has to be something that JSON can hold.
 */
export function stored<T>(module: string, name: string, files: string[], make: () => T): T {
  const [code] = module.match(named) ?? [];
  if (!code) return make();
  const hash = createHash('sha1').update(code);
  for (const file of files.flatMap((path) => filesIn('.', path)))
    hash.update(file).update(readFileSync(file));
  const place = `${name}-${hash.digest('hex')}.json`;
  mkdirSync(folder, { recursive: true });
  const standing = readdirSync(folder).filter((file) => file.startsWith(`${name}-`));
  if (standing.includes(place)) return JSON.parse(readFileSync(`${folder}/${place}`, 'utf8'));
  const value = make();
  for (const old of standing) rmSync(`${folder}/${old}`, { force: true });
  // Another process may be reading it.
  writeFileSync(`${folder}/${process.pid}-${place}`, JSON.stringify(value));
  renameSync(`${folder}/${process.pid}-${place}`, `${folder}/${place}`);
  return value;
}
