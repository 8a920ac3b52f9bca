/** Builds a release: the site for a host in `dist/`, the database in `database.sql`. Fails when anything is wrong. */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { createBuild } from './site.ts';

const database = once(fork('build/database.ts'), 'exit');
const { build, dispose } = createBuild({ out: 'dist', minify: true });
const { problems, written, milliseconds } = await build();
await dispose();
for (const problem of problems) console.error(`✗ ${problem}`);
const [status] = await database;
if (problems.length || status !== 0) process.exit(1);
console.log(`dist: ${written} files in ${milliseconds} ms`);
