/*
 * Executes the database definition in a temporary PGlite instance, reads the catalogue that
 * results and writes it down as TypeScript types. The first line of the written file holds a hash
 * of what it was made from, so an unchanged definition returns early and starts no database. A
 * faulty definition rejects before anything is written, which leaves the earlier types and their
 * hash in place.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { PGlite } from '@electric-sql/pglite';
import { type Column, readCatalogue } from '../backend/catalogue.ts';
import { run, schema } from '../backend/definition.ts';
import { put } from './output.ts';

/** How a value travels; of a 64-bit number, as text. */
const types: Record<string, string> = {
  integer: 'number',
  smallint: 'number',
  numeric: 'number',
  boolean: 'boolean',
  json: 'unknown',
  jsonb: 'unknown',
  'text[]': 'string[]',
};
/**
 * Types without an entry become `string`: a nullable `integer` gives `number | null`, a nullable
 * `uuid` gives `string | null`.
 */
const typeOf = ({ type, nullable }: Column) => `${types[type] ?? 'string'}${nullable ? ' | null' : ''}`;

/** Tells the compiler the columns of every table and the names of procedures, as the database itself reads its definition. */
export async function writeTableTypes(): Promise<void> {
  const file = '.data/types/tables.ts';
  const scripts = schema();
  // The source of this module is hashed too, so that a change to the mapping of types also
  // rewrites the result.
  const made = createHash('sha1')
    .update(JSON.stringify(scripts))
    .update(readFileSync('build/table-types.ts'));
  const stamp = `// ${made.digest('hex')}\n`;
  if (existsSync(file) && readFileSync(file, 'utf8').startsWith(stamp)) return;
  const db = await PGlite.create();
  await run(db, scripts);
  const { tables, procedures } = await readCatalogue(db);
  await db.close();
  const lines = [...tables.values()].map(({ name, columns }) => {
    const members = columns.map((column) => `    ${column.name}: ${typeOf(column)};`);
    return `  ${name}: {\n${members.join('\n')}\n  };`;
  });
  const names = [...procedures.keys()].sort().map((name) => `\n  | '${name}'`);
  put(
    '.',
    file,
    `${stamp}export interface Tables {\n${lines.join('\n')}\n}\nexport type ProcedureName =${names.join('')};\n`,
  );
}
