/** Builds the site, serves it with the local backend, and rebuilds whenever a source changes. */
import { readdirSync, statSync, watch } from 'node:fs';
import { join } from 'node:path';
import { startServer } from '../backend/server.ts';
import { prepareAnswers } from '../src/assistant/answers/index.ts';
import { createBuild } from './site.ts';
import { writeTableTypes } from './table-types.ts';

const out = join('.data', 'site');
const { build, dispose } = createBuild({ out });

async function run() {
  const { problems, written, milliseconds } = await build();
  if (written || problems.length) console.log(`built ${written} files in ${milliseconds} ms`);
  for (const problem of problems) console.error(`  ✗ ${problem}`);
}

let timer: NodeJS.Timeout | undefined;
let running = run();

function changed(): void {
  clearTimeout(timer);
  timer = setTimeout(() => {
    running = running.then(run).catch(console.error);
  }, 50);
}

/** Node's own recursive watching loses sight of files that an editor or git replaces. */
function watchAll(folder: string): void {
  watch(folder, (event, name) => {
    const path = join(folder, name ?? '');
    if (event === 'rename' && statSync(path, { throwIfNoEntry: false })?.isDirectory()) watchAll(path);
    changed();
  });
  for (const entry of readdirSync(folder, { withFileTypes: true }))
    if (entry.isDirectory()) watchAll(join(folder, entry.name));
}
for (const folder of ['src', 'build', join('backend', 'sdk')]) watchAll(folder);
await running;

const port = Number(process.env.PORT ?? 8080);
const data = process.env.KORVA_DATA ?? join('.data', 'db');
const server = await startServer({ site: out, port, host: process.env.HOST, data }).catch(async (error) => {
  if (error.code === 'EADDRINUSE') console.error(`Port ${port} is taken; name another one in PORT.`);
  else if (error.code === 'ELOCKED')
    console.error(`${error.message} Stop it, or start with KORVA_DATA=memory.`);
  else if (error.code === 'ESCHEMA') console.error(`  ✗ ${error.message}`);
  else console.error(error);
  await dispose();
  process.exit(1);
});
console.log(`KorvaNest runs at http://localhost:${server.port}`);
console.log(`Mails of the app arrive at http://localhost:${server.port}/dev/mail`);
console.log(`Account to look around with: ${server.demo.email}, password ${server.demo.password}`);
console.log(
  `Account of the staff, who see the customers of the workbench: ${server.staff.email}, same password`,
);
prepareAnswers();
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, async () => {
    await Promise.all([server.close(), dispose()]);
    process.exit();
  });
await writeTableTypes();
