/** A process that runs generators of data and pictures, and writes the files that they make. */
import type { Guesses } from '../src/questions/at-build/guesses.ts';
import { stored } from '../src/syllabus/base/stored.ts';
import type { Made, Task } from './makers.ts';
import { problemsOf } from './modules.ts';
import { put } from './output.ts';
import { type Held, noted, remembered } from './reads.ts';

/** A generator of several files has a place in its address for the name of each: `[id]`. */
const several = /\[\w+\]/;

/** The files that a generator makes of its value. */
function filesOf(address: string, value: unknown): [address: string, content: Uint8Array][] {
  if (value === undefined) throw new Error('a generator exports the value of its file as default');
  if (several.test(address) && (typeof value !== 'object' || Array.isArray(value)))
    throw new Error('a generator of several files exports them by their names: { [level]: … }');
  if (several.test(address))
    return Object.entries(value as object).flatMap(([id, one]) => filesOf(address.replace(several, id), one));
  if (value instanceof Uint8Array) return [[address, value]];
  return [[address, Buffer.from(typeof value === 'string' ? value : JSON.stringify(value))]];
}

const out = process.argv[2]!;
/** What any of its generators has read, and may have kept for the others. */
const read: Held = new Map();

type Result = { files: ReturnType<typeof filesOf>; guesses: Guesses };

const load = remembered((code: string) => import(code));
/** What generators share. Whatever it reads when it is loaded, it may keep for all of them. */
const shared = new Set<string>();

async function make({ file, address, code, imports, level }: Task): Promise<Made> {
  const { value, reads } = noted(async (): Promise<Result> => {
    for (const one of imports) shared.add(one);
    for (const one of shared) await load(one);
    const { default: value, ofLevel, guessesAt } = await load(code);
    const result = (value: unknown): Result => {
      const files = filesOf(address, value);
      return { files, guesses: guessesAt?.(files) ?? {} };
    };
    if (!level) return result(value);
    // The next build takes what is made of a level from the disk.
    const name = `${address} ${level}`.replace(/[^\w-]+/g, '-');
    return stored(code, name, () => {
      for (const one of [...shared, code]) load(one);
      return result(ofLevel(level));
    });
  }, read);
  try {
    const { files, guesses } = await value;
    const written = files.filter(([own, content]) => put(out, own, content)).length;
    return { reads: reads(), addresses: files.map(([own]) => own), written, problems: [], guesses };
  } catch (error) {
    return { reads: reads(), addresses: [], written: 0, problems: problemsOf(file, error), guesses: {} };
  }
}

process.on('message', async (task: Task) => process.send!(await make(task)));
process.on('disconnect', () => process.exit());
