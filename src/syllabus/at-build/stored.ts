import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { threadId } from 'node:worker_threads';
import { filesIn } from '../../../build/sources';

const folder = '.data/made';

/** The build names a module after a hash of its code and of all that it imports. */
const named = /[^/]+-[0-9A-Z]{8}\.js$/;

/**
 * What is made of some files, taken from the disk while neither they nor the code have changed: `module` is the address of
 * that code. It is plain data. Whatever else it depends on comes as `others`.
 */
export function stored<T>(module: string, name: string, files: string[], make: () => T, others = ''): T {
  const [code] = module.match(named) ?? [];
  if (!code) return make();
  const hash = createHash('sha1').update(code).update(others);
  for (const file of files.flatMap((path) => filesIn('.', path)))
    hash.update(file).update(readFileSync(file));
  const place = `${name}-${hash.digest('hex')}`;
  try {
    return deserialize(readFileSync(`${folder}/${place}`));
  } catch {
    // Nobody has made it yet.
  }
  const value = make();
  mkdirSync(folder, { recursive: true });
  for (const file of readdirSync(folder))
    if (file.startsWith(`${name}-`)) rmSync(`${folder}/${file}`, { force: true });
  // Another process may look for it at this moment, so it comes whole.
  const draft = `${folder}/${process.pid}-${threadId}-${place}`;
  writeFileSync(draft, serialize(value));
  renameSync(draft, `${folder}/${place}`);
  return value;
}
