import { readFileSync } from 'node:fs';
import type { PGlite } from '@electric-sql/pglite';
import { type Catalogue, readCatalogue } from './catalogue.ts';
import { content } from './content.ts';

export type Transaction = Pick<PGlite, 'exec' | 'query'>;

/** Makes everything anew beside the old, then fetches over what the old has. Tells what found no place. */
export const renew = (db: PGlite, define: (tx: Transaction) => Promise<void>): Promise<string[]> =>
  db.transaction(async (tx) => {
    const old = await readCatalogue(tx);
    await tx.exec(`alter schema public rename to old_public;
      alter schema accounts rename to old_accounts;
      create schema public;`);
    await define(tx);
    const lost = await withoutPlace(tx, old);
    await tx.exec(readFileSync(new URL('./carry-over.sql', import.meta.url), 'utf8'));
    return lost;
  });

/** The values that people have put into columns which are no longer defined. */
async function withoutPlace(tx: Transaction, old: Catalogue): Promise<string[]> {
  const now = await readCatalogue(tx);
  const lost: string[] = [];
  for (const { name, key, columns } of old.tables.values()) {
    // Views keep nothing, and the rows that come with the app are made anew.
    if (!key.length || content.some(([table]) => table === name)) continue;
    const kept = now.tables.get(name)?.columns.map((column) => column.name);
    for (const column of columns) {
      if (kept?.includes(column.name)) continue;
      const { rows } = await tx.query<{ values: number }>(
        `select count("${column.name}")::int as values from old_public."${name}"`,
      );
      const { values } = rows[0]!;
      if (values) lost.push(`${name}.${column.name} (${values} ×)`);
    }
  }
  return lost;
}
