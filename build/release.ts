/**
 * Builds a release: the site for a host in `dist/`, the database in `database.sql`. Fails when anything is wrong, and leaves
 * the last release in its place, which may be serving.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { createBuild } from './site.ts';

const made = join('.data', 'release');
const former = join('.data', 'former-release');

const database = once(fork('build/database.ts'), 'exit');
const { build, dispose } = createBuild({ out: made, minify: true });
const { problems, written, milliseconds } = await build();
await dispose();
for (const problem of problems) console.error(`✗ ${problem}`);
const [status] = await database;
if (problems.length || status !== 0) process.exit(1);

rmSync(former, { recursive: true, force: true });
if (existsSync('dist')) renameSync('dist', former);
renameSync(made, 'dist');
rmSync(former, { recursive: true, force: true });
console.log(`dist: ${written} files in ${milliseconds} ms`);

const { KORVA_SDK_URL, KORVA_GATEWAY_ORIGIN, KORVA_HOSTING_ORIGIN } = process.env;
if (!KORVA_SDK_URL)
  console.log(
    '! Its pages ask the backend at their own address: "npm run serve", unless KORVA_SDK_URL names another.',
  );
else if (!KORVA_GATEWAY_ORIGIN || !KORVA_HOSTING_ORIGIN)
  console.log(
    '! Its pages send speech, usage and errors to their own address: KORVA_GATEWAY_ORIGIN and KORVA_HOSTING_ORIGIN name another.',
  );
