/** Builds a release: the site for a host in `dist/`, the database in `database.sql`. Fails when anything is wrong. */
import { writeFileSync } from 'node:fs';
import { releaseScript } from '../backend/database.ts';
import { createBuild } from './site.ts';

const { build, dispose } = createBuild({ out: 'dist', minify: true });
const { problems, written, milliseconds } = await build();
await dispose();
for (const problem of problems) console.error(`✗ ${problem}`);
if (problems.length) process.exit(1);
writeFileSync('database.sql', await releaseScript());
console.log(`dist: ${written} files in ${milliseconds} ms`);
