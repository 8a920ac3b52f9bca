import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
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

/** Threads know no TypeScript, so theirs is translated first. */
function codeOfThread(): URL {
  const { outputFiles } = buildSync({
    entryPoints: [fileURLToPath(new URL('./maker.ts', import.meta.url))],
    bundle: true,
    write: false,
    format: 'esm',
    platform: 'node',
  });
  return new URL(`data:text/javascript,${encodeURIComponent(outputFiles[0]!.text)}`);
}

/** Runs generators beside each other. A thread ends with its work, and gives back all that it has read. */
export function createMakers(out: string) {
  const code = codeOfThread();
  const waiting: { task: Task; done: (made: Made) => void }[] = [];
  /** What each thread has ready for the generators that share it. */
  const threads = new Map<Worker, string | undefined>();

  /** A thread uses what it has ready as long as it can. Then it turns to what no other is at, and at last it helps the others. */
  function placeOfNext(thread: Worker): number {
    const own = threads.get(thread);
    const taken = [...threads.values()];
    const same = waiting.findIndex(({ task }) => task.shares === own);
    const free = waiting.findIndex(({ task }) => !taken.includes(task.shares));
    return [same, free, 0].find((place) => place >= 0)!;
  }

  function next(thread: Worker): void {
    const [job] = waiting.splice(placeOfNext(thread), 1);
    if (!job) {
      threads.delete(thread);
      thread.terminate();
      return;
    }
    threads.set(thread, job.task.shares);
    thread.once('message', (made: Made) => {
      job.done(made);
      next(thread);
    });
    thread.postMessage(job.task);
  }

  return (task: Task) =>
    new Promise<Made>((done) => {
      waiting.push({ task, done });
      // What can be shared is made by one: another thread would first have to read it, too.
      const apart = new Set(waiting.map((one) => one.task.shares)).size;
      if (threads.size === Math.min(most, apart)) return;
      const thread = new Worker(code, { workerData: { out }, execArgv: ['--enable-source-maps'] });
      threads.set(thread, undefined);
      queueMicrotask(() => next(thread));
    });
}
