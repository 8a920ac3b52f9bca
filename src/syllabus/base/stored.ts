import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { isMainThread, threadId } from 'node:worker_threads';
import { hashContent } from '../../../build/sources.ts';

/** Pages, which run in the main thread, are bundled apart from generators, so the same code has another name there. */
const folder = `.data/made/${isMainThread ? 'pages' : 'generators'}`;

/** The build names a module after a hash of its code and of all that it imports. */
const named = /[^/]+-[0-9A-Z]{8}\.js$/;

/** Differs as soon as anything else stands in some files. */
export function contentOf(files: string[]): string {
  const hash = createHash('sha1');
  for (const file of files) hashContent(hash, '.', file);
  return hash.digest('hex');
}

/**
 * What is made of some files, taken from the disk while neither they nor the code have changed: `module` is the address of
 * that code. It is plain data. Whatever else it depends on comes as `others`.
 */
export function stored<T>(module: string, name: string, files: string[], make: () => T, others = ''): T {
  const [code] = module.match(named) ?? [];
  if (!code) return make();
  const mark = createHash('sha1').update(code).update(others).update(contentOf(files)).digest();
  const place = `${folder}/${name}`;
  try {
    const found = readFileSync(place);
    if (found.subarray(0, mark.length).equals(mark)) return deserialize(found.subarray(mark.length));
  } catch {
    // Nobody has made it yet.
  }
  const value = make();
  mkdirSync(folder, { recursive: true });
  // Another process may look for it at this moment, so it comes whole.
  const draft = `${place}-${process.pid}-${threadId}`;
  writeFileSync(draft, Buffer.concat([mark, serialize(value)]));
  renameSync(draft, place);
  return value;
}
