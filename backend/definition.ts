import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { PGlite } from '@electric-sql/pglite';

export type Script = { file: string; sql: string };

const here = dirname(fileURLToPath(import.meta.url));
const read = (file: string): Script => ({
  file: `backend/${file}`,
  sql: readFileSync(join(here, file), 'utf8'),
});

/** The tables, row rules and procedures of the hosted database. */
export const schema = (): Script[] =>
  readdirSync(join(here, 'schema'))
    .sort()
    .map((file) => read(`schema/${file}`));

/** Those of the local one, which keeps accounts, too. */
export const localSchema = (): Script[] => [...schema(), read('accounts.sql')];

/** Runs scripts in their order. A fault is told with its place. */
export async function run(db: Pick<PGlite, 'exec'>, scripts: Script[]): Promise<void> {
  for (const { file, sql } of scripts)
    await db.exec(sql).catch((error: Error & { position?: string }) => {
      const before = [...sql].slice(0, Number(error.position)).join('');
      const place = error.position ? `${file}:${before.split('\n').length}` : file;
      throw Object.assign(new Error(`${place}: ${error.message}`), { code: 'ESCHEMA' });
    });
}
