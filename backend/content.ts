import { existsSync, readdirSync } from 'node:fs';
import type { Catalogue } from './catalogue.ts';
import { type Statement, tableStatements } from './statements.ts';

type Rows = [table: string, rows: Record<string, unknown>[]];

/** Rows that come with the app, by table, as each domain offers them. They are written again whenever they change. */
export const content: Rows[] = [];
for (const domain of readdirSync('src').sort())
  if (existsSync(`src/${domain}/at-build/rows.ts`)) {
    const { rows } = (await import(`../src/${domain}/at-build/rows.ts`)) as { rows: Rows[] };
    content.push(...rows);
  }

export const contentStatements = (catalogue: Catalogue): Statement[] =>
  content.flatMap(([table, rows]) => tableStatements(catalogue, { table, action: 'upsert', rows }));
