/*
 * Reads from the system tables of Postgres which tables, views and functions the public schema
 * has, and looks names up in the result. `readCatalogue` builds two maps by name; `tableOf` and
 * `columnOf` then turn a name from a request into a known entry or throw a `Refusal`. The maps are
 * a picture of one moment: a later change of the schema shows only after reading again.
 */
import type { PGlite } from '@electric-sql/pglite';
import { Refusal } from './refusal.ts';

/** The tables, views and procedures that exist. Every name in a statement comes from here. */
export type Catalogue = { tables: Map<string, Table>; procedures: Map<string, Procedure> };
export type Table = {
  name: string;
  columns: Column[];
  /**
   * Empty for a view or a table without a primary key. The columns stand in the order of the
   * table, not of the index.
   */
  key: string[];
  /** Columns of this table that point at rows of others. */
  references: { column: string; table: string; key: string }[];
};
/**
 * `nullable` is filled in for the columns of tables; parameters of procedures come without it.
 */
export type Column = { name: string; type: string; nullable?: boolean };
export type Procedure = { name: string; parameters: Column[] };

export async function readCatalogue(db: Pick<PGlite, 'query'>): Promise<Catalogue> {
  // Positive numbers leave out the system columns, and dropped ones stay in `pg_attribute`, so
  // they are filtered too. Of a foreign key only the first column pair is read. `coalesce` turns a
  // missing list into an empty one, as `json_agg` gives null for no rows.
  const tables = await db.query<Table>(`
    select c.relname as name,
      (select json_agg(json_build_object(
          'name', attname, 'type', format_type(atttypid, atttypmod), 'nullable', not attnotnull) order by attnum)
        from pg_attribute where attrelid = c.oid and attnum > 0 and not attisdropped) as columns,
      (select coalesce(json_agg(attname order by attnum), '[]')
        from pg_index join pg_attribute on attrelid = indrelid and attnum = any(indkey)
        where indrelid = c.oid and indisprimary) as key,
      (select coalesce(json_agg(json_build_object('column', a.attname, 'table', f.confrelid::regclass, 'key', b.attname)), '[]')
        from pg_constraint f
        join pg_attribute a on a.attrelid = f.conrelid and a.attnum = f.conkey[1]
        join pg_attribute b on b.attrelid = f.confrelid and b.attnum = f.confkey[1]
        where f.conrelid = c.oid and f.contype = 'f') as references
    from pg_class c where c.relnamespace = 'public'::regnamespace and c.relkind in ('r', 'v')`);
  // `proargnames` can also name output columns, so it is cut to the number of inputs. Where names
  // and types differ in length, `unnest` fills up with null, and the last condition drops places
  // without a type. Only functions count: `forget`, which is run with `call`, and triggers stay
  // out.
  const procedures = await db.query<Procedure>(`
    select p.proname as name,
      (select coalesce(json_agg(json_build_object('name', a.name, 'type', format_type(a.type, null)) order by a.place), '[]')
        from unnest(p.proargnames[1:p.pronargs], p.proargtypes::oid[]) with ordinality as a(name, type, place)
        where a.type is not null) as parameters
    from pg_proc p
    where p.pronamespace = 'public'::regnamespace and p.prokind = 'f' and p.prorettype <> 'trigger'::regtype`);
  // The name alone is the key, so of two functions that share a name and differ in parameters one
  // would remain.
  return {
    tables: new Map(tables.rows.map((table) => [table.name, table])),
    procedures: new Map(procedures.rows.map((procedure) => [procedure.name, procedure])),
  };
}

/**
 * The name may be anything a client sends; a value that isn't a string matches no key and is
 * refused.
 */
export function tableOf(catalogue: Catalogue, name: unknown): Table {
  const table = catalogue.tables.get(name as string);
  if (!table) throw new Refusal('unknown-table', `There is no table "${name}".`);
  return table;
}

/**
 * Gives the column as the catalogue has it, so callers can use its name and type instead of what
 * the request said.
 */
export function columnOf(table: Table, name: unknown): Column {
  const column = table.columns.find((c) => c.name === name);
  if (!column) throw new Refusal('unknown-column', `Table "${table.name}" has no column "${name}".`);
  return column;
}
