import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { buildSync } from 'esbuild';

/** A generator, the address that it serves, and where its bundled code lies. */
export type Job = { file: string; address: string; code: string };
export type Made = { reads?: string[]; addresses: string[]; written: number; problems?: string[] };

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

/** Runs generators beside each other. Each stays with its thread, which remembers what it has read. */
export function createMakers(out: string) {
  const code = codeOfThread();
  const threads: Worker[] = [];
  const idle: Worker[] = [];
  const homes = new Map<string, Worker>();
  const waiting: { job: Job; done: (made: Made) => void }[] = [];

  function next(thread: Worker): void {
    const place = waiting.findIndex(({ job }) => (homes.get(job.file) ?? thread) === thread);
    const [task] = place < 0 ? [] : waiting.splice(place, 1);
    if (!task) {
      idle.push(thread);
      return;
    }
    homes.set(task.job.file, thread);
    thread.once('message', (made: Made) => {
      task.done(made);
      next(thread);
    });
    thread.postMessage(task.job);
  }

  return {
    make(job: Job): Promise<Made> {
      if (!idle.length && threads.length < most) {
        const thread = new Worker(code, { workerData: out, execArgv: ['--enable-source-maps'] });
        threads.push(thread);
        idle.push(thread);
      }
      return new Promise((done) => {
        waiting.push({ job, done });
        for (const thread of idle.splice(0)) next(thread);
      });
    },
    dispose: () => Promise.all(threads.map((thread) => thread.terminate())),
  };
}
