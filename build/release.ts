/** Builds the static site for a host into `dist/`; fails when anything is wrong with it. */
import { createBuild } from './site.ts';

const { build, dispose } = createBuild({ out: 'dist', minify: true });
const { problems, written, milliseconds } = await build();
await dispose();
for (const problem of problems) console.error(`✗ ${problem}`);
if (problems.length) process.exit(1);
console.log(`dist: ${written} files in ${milliseconds} ms`);
