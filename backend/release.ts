/** The database of a release, as one script. It makes a new one, or brings one in use up to date. */
import { readFileSync } from 'node:fs';
import { PGlite } from '@electric-sql/pglite';
import { readCatalogue } from './catalogue.ts';
import { contentStatements } from './content.ts';
import { run, type Script, schema } from './definition.ts';

export async function releaseScript(scripts: Script[] = schema()): Promise<string> {
  const db = await PGlite.create();
  await run(db, scripts);
  const content = contentStatements(await readCatalogue(db)).map(
    ({ sql, values }) => `${sql.replace(/\$(\d+)/g, (_, n) => literal(values[Number(n) - 1]))};`,
  );
  const [defined, shaped] = [await db.query(definitions), await db.query(shapes)];
  await db.close();
  const parts = [
    'begin;',
    withoutOutdated(shaped.rows),
    ...scripts.map(({ sql }) => withLaterColumns(sql)),
    ...content,
    toldApart(defined.rows),
  ];
  return `${parts.join('\n')}\ncommit;\n`;
}

const literal = (value: unknown) => (value == null ? 'null' : `'${String(value).replaceAll("'", "''")}'`);

/** A table in use gets the columns that it lacks where it is defined, so that all that follows finds them. */
const withLaterColumns = (sql: string) =>
  sql.replace(/^create table if not exists (\w+) \((.*?)^\);/gms, (table, name, body) => {
    const columns = partsOf(body)
      .filter((part) => !/^(primary key|unique|check|foreign key|constraint)\b/.test(part))
      .map((column) => `  add column if not exists ${column}`);
    return `${table}\nalter table ${name}\n${columns.join(',\n')};`;
  });

/** What stands between the commas of a definition. */
function partsOf(body: string): string[] {
  const parts = [''];
  let depth = 0;
  for (const [piece] of body.replace(/--.*$/gm, '').matchAll(/'(?:[^']|'')*'|[(),]|[^'(),]+/g)) {
    if (piece === '(') depth++;
    if (piece === ')') depth--;
    if (piece === ',' && !depth) parts.push('');
    else parts[parts.length - 1] += piece;
  }
  return parts.map((part) => part.trim());
}

const read = (file: string) => readFileSync(new URL(file, import.meta.url), 'utf8');
const definitions = read('./definitions.sql');
const shapes = read('./shapes.sql');

/** Rows as the table "expected" of a query. */
const asExpected = (rows: unknown[], columns: string) =>
  `expected as (select * from json_to_recordset(${literal(JSON.stringify(rows))}) as one(${columns}))`;

/**
 * Drops what this release defines in another shape, and nothing else. A function would otherwise stand beside its old self.
 * Views can only grow; where one can't, all of them go, since they stand on each other, with the functions that give their
 * rows. Where something of the team's stands on them, the database refuses and names it.
 */
const withoutOutdated = (expected: unknown[]) => `do $outdated$
declare
  functions regprocedure[];
  views regclass[];
  one regprocedure;
begin
  with ${asExpected(expected, 'kind text, name text, id text, shape text')}, present as (${shapes}), own as (
    select kind, id, case kind when 'view'
      then not exists (select from expected where name = present.name and starts_with(shape, present.shape))
      else not exists (select from expected where name = present.name and shape = present.shape) end as is_outdated
    from present where (kind, name) in (select kind, name from expected)
  )
  select array_agg(id) filter (where kind = 'function' and is_outdated),
    case when bool_or(kind = 'view' and is_outdated) then array_agg(id) filter (where kind = 'view') end
  into functions, views from own;

  for one in
    select unnest(functions) union
    select oid from pg_proc where prorettype in (select reltype from pg_class where oid = any (views))
  loop
    execute format('drop routine %s', one);
  end loop;
  if views is not null then
    execute format('drop view %s', array_to_string(views, ', '));
  end if;
end $outdated$;`;

/** Whatever else differs in a database in use has to be altered by hand. The script warns of it. */
const toldApart = (expected: unknown[]) => `do $check$
declare
  difference text;
begin
  for difference in
    with ${asExpected(expected, '"table" text, name text, definition text')}, present as (${definitions})
    select format('%s.%s is "%s" here, and "%s" in this release', "table", name, present.definition, expected.definition)
    from expected full join present using ("table", name)
    where present.definition is distinct from expected.definition and "table" in (select "table" from expected)
  loop
    raise warning '%', difference;
  end loop;
end $check$;`;
