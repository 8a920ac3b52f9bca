/** Builds the site, serves it with the local backend, and rebuilds whenever a source changes. */
import { readdirSync, statSync, watch } from 'node:fs';
import { join } from 'node:path';
import { startServer } from '../backend/local-server.ts';
import { prepareAnswers } from '../src/assistant/answers/index.ts';
import { createBuild } from './site.ts';
import { writeTableTypes } from './table-types.ts';

const out = join('.data', 'site');
const { build, dispose } = createBuild({ out });

/**
 * Remembers whether the last build had problems, so that the build that clears them still prints
 * its line, even if it wrote 0 files.
 */
let hadProblems = false;

async function run() {
  const { problems, written, milliseconds } = await build();
  if (written || problems.length || hadProblems) console.log(`built ${written} files in ${milliseconds} ms`);
  hadProblems = problems.length > 0;
  for (const problem of problems) console.error(`  ✗ ${problem}`);
}

/**
 * The end of one chain of promises that begins with the first build. Rebuilds and restarts are
 * appended to it, so that no two of them overlap.
 */
let running = run();

/** Does it once a moment has passed without another change, after what is still being done. */
function later(work: () => Promise<void>): () => void {
  // One timer for each call of `later`: a change starts its 50 ms anew, so ten files saved in a
  // burst lead to one run.
  let timer: NodeJS.Timeout | undefined;
  return () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      // The `catch` stands at the end of each link because a rejected chain would skip all work
      // appended afterwards.
      running = running.then(work).catch(tell);
    }, 50);
  };
}

/** Node's own recursive watching loses sight of files that an editor or git replaces. */
function watchAll(folder: string, changed: () => void): void {
  watch(folder, (event, name) => {
    const path = join(folder, name ?? '');
    // Creating and deleting both arrive as `rename`. A new folder needs a watcher of its own; for
    // a deleted path `statSync` gives undefined instead of throwing.
    if (event === 'rename' && statSync(path, { throwIfNoEntry: false })?.isDirectory())
      watchAll(path, changed);
    changed();
  });
  for (const entry of readdirSync(folder, { withFileTypes: true }))
    if (entry.isDirectory()) watchAll(join(folder, entry.name), changed);
}
const rebuild = later(run);
// Watching starts before the first build is awaited, so that a change made during it queues
// another build.
for (const folder of ['src', 'build', join('backend', 'sdk')]) watchAll(folder, rebuild);
await running;

const port = Number(process.env.PORT ?? 8080);
const data = process.env.KORVA_DATA ?? join('.data', 'db');
const start = () => startServer({ site: out, port, host: process.env.HOST, data });

function tell(error: Error & { code?: string }): void {
  if (error.code === 'EADDRINUSE') console.error(`Port ${port} is taken; name another one in PORT.`);
  else if (error.code === 'ELOCKED')
    console.error(`${error.message} Stop it, or start with KORVA_DATA=memory.`);
  else if (error.code === 'ESCHEMA') console.error(`  ✗ ${error.message}`);
  else console.error(error);
}

/**
 * A failure here ends the process with code 1. When a later restart fails, `later` only tells the
 * error, and the process goes on watching.
 */
let server: Awaited<ReturnType<typeof start>> | undefined = await start().catch(async (error) => {
  tell(error);
  await dispose();
  process.exit(1);
});
console.log(`KorvaNest runs at http://localhost:${server.port}`);
console.log(`Mails of the app arrive at http://localhost:${server.port}/dev/mail`);
console.log(`Account to look around with: ${server.demo.email}, password ${server.demo.password}`);
console.log(
  `Account of the staff, who see the customers of the workbench: ${server.staff.email}, same password`,
);
process.env.KORVA_DEMO_PASSWORD = server.demo.password;
prepareAnswers();

/** A faulty definition is told before the database that runs gives way to it. */
async function restart(): Promise<void> {
  // Runs a changed definition in a scratch database first. If that rejects, the lines below are
  // skipped and the old server keeps running.
  await writeTableTypes();
  await server?.close();
  // Cleared before the new start, so that after a failed one neither the next restart nor a signal
  // closes the same server again.
  server = undefined;
  server = await start();
  console.log('The database has the new definition.');
}
watchAll(join('backend', 'schema'), later(restart));

for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, async () => {
    await Promise.all([server?.close(), dispose()]);
    process.exit();
  });
await writeTableTypes();
