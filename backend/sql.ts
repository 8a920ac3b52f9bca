/** Runs statements on the app's database, also while it is in use: `npm run sql "select …"`, or from a file by `<`. */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { runStatements } from './statement-door.ts';

const data = process.env.KORVA_DATA ?? join('.data', 'db');
const statements = process.argv.slice(2).join(' ') || (await text(process.stdin));

try {
  if (!data.includes('://') && !existsSync(data)) throw new Error(`There is no database in ${data}.`);
  for (const { rows, count } of await runStatements(data, statements)) {
    if (rows.length) console.table(rows);
    console.log(`${count} ${count === 1 ? 'row' : 'rows'}`);
  }
} catch (error) {
  console.error(`✗ ${(error as Error).message}`);
  process.exit(1);
}
