/** A thread that runs generators of data and pictures, and writes the files that they make. */
import { parentPort, workerData } from 'node:worker_threads';
import { stored } from '../src/syllabus/base/stored.ts';
import type { Made, Task } from './makers.ts';
import { problemsOf } from './modules.ts';
import { put } from './output.ts';
import { stampsSince } from './sources.ts';

/** A generator of several files has a place in its address for the name of each: `[id]`. */
const several = /\[\w+\]/;

/** The files that a generator makes of its value. */
function filesOf(address: string, value: unknown): [address: string, content: Uint8Array][] {
  if (value === undefined) throw new Error('a generator exports the value of its file as default');
  if (several.test(address))
    return Object.entries(value as object).flatMap(([id, one]) => filesOf(address.replace(several, id), one));
  if (value instanceof Uint8Array) return [[address, value]];
  return [[address, Buffer.from(typeof value === 'string' ? value : JSON.stringify(value))]];
}

const { root, out }: { root: string; out: string } = workerData;
const stampFor = stampsSince(root, Date.now());

async function make({ file, address, code, level }: Task): Promise<Made> {
  try {
    const { default: value, ofLevel, reads: named = [], guessesAt } = await import(code);
    const reads: string[] = level && typeof named === 'function' ? named(level) : named;
    const name = `${address} ${level}`.replace(/[^\w-]+/g, '-');
    // The next build takes what is made of a level from the disk.
    const keep = <T>(as: string, make: () => T) =>
      level ? stored(code, as, [], make, stampFor(reads)) : make();
    const files = keep(name, () => filesOf(address, level ? ofLevel(level) : value));
    const guesses = guessesAt ? keep(`${name}-guesses`, () => guessesAt(files)) : {};
    const written = files.filter(([own, content]) => put(out, own, content)).length;
    return { reads, addresses: files.map(([own]) => own), written, problems: [], guesses };
  } catch (error) {
    return { reads: [], addresses: [], written: 0, problems: problemsOf(file, error), guesses: {} };
  }
}

parentPort!.on('message', async (task: Task) => parentPort!.postMessage(await make(task)));
