import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { buildSync } from 'esbuild';
import type { Guesses } from '../src/questions/at-build/guesses.ts';
import type { Level } from '../src/syllabus/base/official.ts';
import type { Read } from './reads.ts';

/** A generator, the address that it serves, and where its bundled code lies. */
export type Task = {
  file: string;
  address: string;
  code: string;
  /** The code that it imports first. */
  imports: string[];
  /** Set where it makes the files of one level at a time. */
  level?: Level;
  /** Generators of one level share its questions, others what their domain reads. */
  shares: string;
};
export type Made = {
  reads: Read;
  addresses: string[];
  written: number;
  problems: string[];
  /** Where the files hold questions, how well one can guess their answers. */
  guesses: Guesses;
};

const most = Math.min(6, availableParallelism());

/** Runs generators beside each other. A process ends with its work, and gives back all the memory that it took. */
export function createMakers(out: string, work: string) {
  // Node knows no TypeScript.
  const code = join(work, 'maker.mjs');
  buildSync({
    entryPoints: [fileURLToPath(new URL('./maker.ts', import.meta.url))],
    bundle: true,
    outfile: code,
    format: 'esm',
    platform: 'node',
  });
  const waiting: { task: Task; done: (made: Made) => void }[] = [];
  /** What each process has ready for the generators that share it. */
  const makers = new Map<ChildProcess, string | undefined>();

  /** A process uses what it has ready as long as it can. Then it turns to what no other is at, and at last it helps the others. */
  function placeOfNext(maker: ChildProcess): number {
    const own = makers.get(maker);
    const taken = [...makers.values()];
    const same = waiting.findIndex(({ task }) => task.shares === own);
    const free = waiting.findIndex(({ task }) => !taken.includes(task.shares));
    return [same, free, 0].find((place) => place >= 0)!;
  }

  function next(maker: ChildProcess): void {
    const [job] = waiting.splice(placeOfNext(maker), 1);
    if (!job) {
      makers.delete(maker);
      maker.kill();
      return;
    }
    makers.set(maker, job.task.shares);
    maker.once('message', (made) => {
      job.done(made as Made);
      next(maker);
    });
    maker.send(job.task);
  }

  return (task: Task) =>
    new Promise<Made>((done) => {
      waiting.push({ task, done });
      // What can be shared is made by one: another process would first have to read it, too.
      const apart = new Set(waiting.map((one) => one.task.shares)).size;
      if (makers.size === Math.min(most, apart)) return;
      const maker = fork(code, [out], { execArgv: ['--enable-source-maps'], serialization: 'advanced' });
      makers.set(maker, undefined);
      queueMicrotask(() => next(maker));
    });
}
