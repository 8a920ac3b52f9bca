/** Writes the types that the compiler can't read from the sources themselves. */
import { writeTableTypes } from './table-types.ts';
import { writeTextKeys } from './text-keys.ts';
import { loadTexts } from './texts.ts';

const texts = loadTexts('.');
for (const problem of texts.problems) console.error(`✗ ${problem}`);
if (texts.problems.length) process.exit(1);
writeTextKeys('.', texts);
await writeTableTypes();
