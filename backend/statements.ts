/*
 * Turns requests for tables and procedures into SQL text with its parameters; running it is left
 * to the caller. Names are looked up in the catalogue and quoted before they enter the text, while
 * values travel as parameters, apart from limit and offset, which are checked to be whole numbers.
 * Rows and arguments go in as one JSON parameter that Postgres converts to the declared types, and
 * answers come back as one JSON text.
 */
import { type Catalogue, type Column, columnOf, type Table, tableOf } from './catalogue.ts';
import { Refusal } from './refusal.ts';

/** A request to one table, as the SDK sends it. */
export type TableRequest = {
  table: string;
  action: 'select' | 'insert' | 'upsert' | 'update';
  /** Columns of the answer; a write without them answers no rows. */
  columns?: string;
  rows?: Record<string, unknown>[];
  onConflict?: string;
  filters?: [column: string, value: unknown][];
  order?: [column: string, ascending: boolean][];
  limit?: number;
  offset?: number;
};

/** A statement whose one answer, `rows`, is a JSON list: the database writes it, so no value is converted twice. */
export type Statement = { sql: string; values: unknown[] };

export function tableStatements(catalogue: Catalogue, request: TableRequest): Statement[] {
  const table = tableOf(catalogue, request.table);
  const returned = request.columns === undefined ? '' : columnList(catalogue, table, request.columns, 't');
  const values: unknown[] = [];
  // `push` returns the new length, which is also the number of the parameter, as Postgres counts
  // from `$1`.
  const bind = (value: unknown) => `$${values.push(value)}`;
  const where = () => {
    const tests = pairs(request.filters).map(([name, value]) => {
      const column = columnOf(table, name);
      if (typeof value === 'object' && value !== null)
        throw new Refusal('bad-request', `"${name}" can be compared with one plain value only.`);
      // The value goes as text and Postgres casts it to the type of the column: 5 for a bigint
      // column gives `$1::text::bigint` with '5'. A null matches no row, because `=` with null is
      // never true.
      return `t.${quote(name)} = ${bind(value == null ? null : String(value))}::text::${column.type}`;
    });
    return tests.length ? ` where ${tests.join(' and ')}` : '';
  };

  if (request.action === 'select') {
    const order = pairs(request.order).map(
      ([name, ascending]) => `t.${quote(columnOf(table, name).name)} ${ascending === false ? 'desc' : 'asc'}`,
    );
    const sql = [
      `select ${returned || columnList(catalogue, table, '*', 't')} from ${quote(table.name)} t${where()}`,
      order.length && `order by ${order.join(', ')}`,
      request.limit !== undefined && `limit ${count(request.limit)}`,
      request.offset !== undefined && `offset ${count(request.offset)}`,
    ];
    return [{ sql: asJson(sql.filter(Boolean).join(' ')), values }];
  }

  const answer = (sql: string) => (returned ? asJson(`${sql} returning ${returned}`) : sql);
  const rows = list(request.rows);
  if (!rows.length || rows.some((row) => typeof row !== 'object' || row === null || !Object.keys(row).length))
    throw new Refusal('bad-request', 'Nothing to write: send at least one row with a column.');

  if (request.action === 'update') {
    const names = columnNames(table, rows[0]!);
    // Only the first row is used. Its JSON is bound before the filters, so it is `$1` and they
    // start at `$2`. The same sorted names stand on both sides, which keeps each value with its
    // column.
    const source = `select ${names} from json_populate_record(null::${quote(table.name)}, ${bind(JSON.stringify(rows[0]))})`;
    return [{ sql: answer(`update ${quote(table.name)} t set (${names}) = (${source})${where()}`), values }];
  }
  if (request.action !== 'insert' && request.action !== 'upsert')
    throw new Refusal('bad-request', `There is no action "${request.action}".`);

  // Rows with different columns go separately, or the missing ones would be set to nothing.
  const alike = new Map<string, Record<string, unknown>[]>();
  for (const row of rows) {
    // The names come sorted, so `{a, b}` and `{b, a}` share a group, while `{a}` gets a statement
    // of its own.
    const names = columnNames(table, row);
    alike.set(names, [...(alike.get(names) ?? []), row]);
  }
  return [...alike].map(([names, group]) => {
    const source = `select ${names} from json_populate_recordset(null::${quote(table.name)}, $1)`;
    const sql = `insert into ${quote(table.name)} as t (${names}) ${source}`;
    const conflict = request.action === 'upsert' ? onConflict(table, request.onConflict, group[0]!) : '';
    return { sql: answer(sql + conflict), values: [JSON.stringify(group)] };
  });
}

/** On an existing row only the columns that were sent change. */
function onConflict(table: Table, unique: string | undefined, row: Record<string, unknown>): string {
  const names = unique
    ? String(unique)
        .split(',')
        .map((name) => columnOf(table, name.trim()).name)
    : table.key;
  const changed = Object.keys(row).filter((name) => !names.includes(name));
  // With the key `id`, a row of `id` and `name` updates `name`. A row of `id` alone leaves nothing
  // to set, and an empty `set` is no valid SQL. With `do nothing`, `returning` gives no row for
  // one that already exists.
  const action = changed.length
    ? `do update set ${changed.map((name) => `${quote(name)} = excluded.${quote(name)}`).join(', ')}`
    : 'do nothing';
  return ` on conflict (${names.map(quote).join(', ')}) ${action}`;
}

/**
 * Arguments are passed by name, so their order is free and a parameter with a default in the
 * database can be left out.
 */
export function procedureStatement(catalogue: Catalogue, name: string, given: unknown): Statement {
  const procedure = catalogue.procedures.get(name);
  if (!procedure) throw new Refusal('unknown-procedure', `There is no procedure "${name}".`);
  const parameters = typeof given === 'object' && given !== null ? given : {};
  const used = Object.keys(parameters).map((key) => {
    const parameter = procedure.parameters.find((p) => p.name === key);
    if (!parameter) throw new Refusal('bad-request', `Procedure "${name}" has no parameter "${key}".`);
    return parameter;
  });
  const call = `${quote(name)}(${used.map((p) => `${quote(p.name)} => a.${quote(p.name)}`).join(', ')}) r`;
  // A record can't be declared without columns, so a call without arguments does without `a`.
  if (!used.length) return { sql: asJson(`select r from ${call}`, 'r'), values: [] };
  const types = used.map((p) => `${quote(p.name)} ${p.type}`).join(', ');
  // `a` has to stand before the call, which can refer only to what precedes it in `from`.
  return {
    sql: asJson(`select r from json_to_record($1) as a(${types}), ${call}`, 'r'),
    values: [JSON.stringify(parameters)],
  };
}

/** `*`, names, and related tables as `table(*)`, which come as a list in each row. */
function columnList(catalogue: Catalogue, table: Table, text: string, alias: string): string {
  // Splits only at commas outside parentheses: `id,words(a,b)` gives `id` and `words(a,b)`.
  return String(text)
    .split(/,(?![^(]*\))/)
    .flatMap((part) => {
      const [, name = '', inner] = part.trim().match(/^([^()]*)(?:\((.*)\))?$/) ?? [];
      if (inner !== undefined) return [related(catalogue, table, name.trim(), inner, alias)];
      const columns = name === '*' ? table.columns : [columnOf(table, name)];
      return columns.map((column) => output(column, alias));
    })
    .join(', ');
}

function related(catalogue: Catalogue, parent: Table, name: string, columns: string, alias: string): string {
  const child = tableOf(catalogue, name);
  const link = child.references.find((reference) => reference.table === parent.name);
  if (!link) throw new Refusal('bad-request', `"${name}" doesn't belong to "${parent.name}".`);
  // Each level needs an alias of its own, since the inner query also names the outer one: `t`,
  // then `t_1`, then `t_1_3`.
  const inner = `${alias}_${alias.length}`;
  const rows = `select ${columnList(catalogue, child, columns, inner)} from ${quote(name)} ${inner}
    where ${inner}.${quote(link.column)} = ${alias}.${quote(link.key)}
    order by ${child.key.map((key) => `${inner}.${quote(key)}`).join(', ')}`;
  return `(select coalesce(json_agg(e), '[]') from (${rows}) e) as ${quote(name)}`;
}

/** A 64-bit number travels as text: a page can't hold every one of them as a number. */
function output(column: Column, alias: string): string {
  const name = quote(column.name);
  return column.type === 'bigint' ? `${alias}.${name}::text as ${name}` : `${alias}.${name}`;
}

function columnNames(table: Table, row: Record<string, unknown>): string {
  return Object.keys(row)
    .map((name) => quote(columnOf(table, name).name))
    .sort()
    .join(', ');
}

/**
 * Postgres allows a write with `returning` inside `with` but not in a sub-select, so this form
 * serves reads and writes alike. No rows would aggregate to null, hence the empty list, and the
 * cast to text keeps the driver from parsing the JSON.
 */
function asJson(sql: string, value = 'answer'): string {
  return `with answer as (${sql}) select coalesce(json_agg(${value}), '[]')::text as rows from answer`;
}

function list<T>(value: T[] | undefined): T[] {
  if (value === undefined) return [];
  if (!Array.isArray(value)) throw new Refusal('bad-request', 'A list was expected.');
  return value;
}

function pairs<T>(value: [string, T][] | undefined): [string, T][] {
  return list(value).map((pair) => list(pair) as [string, T]);
}

/**
 * The number is written into the SQL itself, not bound, so even '5' as a text is refused.
 */
function count(value: unknown): number {
  if (!Number.isSafeInteger(value) || (value as number) < 0)
    throw new Refusal('bad-request', 'A limit and an offset are whole numbers from 0.');
  return value as number;
}

/**
 * A quote within a name is doubled, or it would end the name early: `a"b` becomes `"a""b"`.
 */
function quote(name: string): string {
  return `"${name.replaceAll('"', '""')}"`;
}
