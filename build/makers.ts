import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { buildSync } from 'esbuild';

/** A generator, the address that it serves, and where its bundled code lies. */
export type Job = { file: string; address: string; code: string };
export type Made = { reads?: string[]; addresses: string[]; written: number; problems?: string[] };

const most = Math.min(4, availableParallelism());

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
  const waiting: { job: Job; done: (made: Made) => void }[] = [];
  let threads = 0;

  function next(thread: Worker): void {
    const task = waiting.shift();
    if (!task) {
      threads--;
      thread.terminate();
      return;
    }
    thread.once('message', (made: Made) => {
      task.done(made);
      next(thread);
    });
    thread.postMessage(task.job);
  }

  return (job: Job) =>
    new Promise<Made>((done) => {
      waiting.push({ job, done });
      if (threads === most) return;
      threads++;
      next(new Worker(code, { workerData: out, execArgv: ['--enable-source-maps'] }));
    });
}
