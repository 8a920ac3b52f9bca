import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { areSame, noteAgain, noted, type Read } from '../../../build/reads.ts';

/** Pages are bundled apart from generators, which run in processes of `build/maker.ts`, so the same code has another name there. */
const folder = `.data/made/${process.argv[1]?.endsWith('maker.mjs') ? 'generators' : 'pages'}`;

/** The build names a module after a hash of its code and of all that it imports. */
const named = /[^/]+-[0-9A-Z]{8}\.js$/;

/** A value on the disk, behind a mark that tells what it was made of. */
function kept<T>(
  place: string,
  isCurrent: (mark: Buffer) => boolean,
  make: () => [mark: Buffer, value: T],
): T {
  try {
    const found = readFileSync(place);
    const length = found.readUInt32LE();
    if (isCurrent(found.subarray(4, 4 + length))) return deserialize(found.subarray(4 + length));
  } catch {
    // Nobody has made it yet.
  }
  const [mark, value] = make();
  const length = Buffer.alloc(4);
  length.writeUInt32LE(mark.length);
  mkdirSync(folder, { recursive: true });
  // Another process may look for it at this moment, so it comes whole.
  const draft = `${place}-${process.pid}`;
  writeFileSync(draft, Buffer.concat([length, mark, serialize(value)]));
  renameSync(draft, place);
  return value;
}

/**
 * What is made of files, taken from the disk while neither they nor the code have changed: `module` is the address of that code.
 * It is plain data, and made of nothing but what `make` reads or asks for.
 */
export function stored<T>(module: string, name: string, make: () => T): T {
  const [code] = module.match(named) ?? [];
  if (!code) return make();
  const isCurrent = (mark: Buffer) => {
    const before: Read & { code: string } = deserialize(mark);
    if (before.code !== code || !areSame(before.own) || !areSame(before.all)) return false;
    noteAgain(before);
    return true;
  };
  return kept(`${folder}/${name}`, isCurrent, () => {
    const { value, reads, use } = noted(make);
    use();
    return [serialize({ code, ...reads() }), value];
  });
}

/** What is made of some data alone: of `given`, whatever `make` reads for it. */
export function storedFor<T>(given: string, module: string, name: string, make: () => T): T {
  const [code] = module.match(named) ?? [];
  if (!code) return make();
  const mark = createHash('sha1').update(code).update(given).digest();
  return kept(
    `${folder}/${name}`,
    (before) => before.equals(mark),
    () => [mark, make()],
  );
}
