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
  const { rows } = await db.query(definitions);
  await db.close();
  const parts = ['begin;', ...scripts.map(({ sql }) => withLaterColumns(sql)), ...content, toldApart(rows)];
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

const definitions = readFileSync(new URL('./definitions.sql', import.meta.url), 'utf8');

/** Whatever else differs in a database in use has to be altered by hand. The script warns of it. */
const toldApart = (expected: unknown[]) => `do $check$
declare
  difference text;
begin
  for difference in
    with expected as (
      select * from json_to_recordset(${literal(JSON.stringify(expected))}) as one("table" text, name text, definition text)
    ), present as (${definitions})
    select format('%s.%s is "%s" here, and "%s" in this release', "table", name, present.definition, expected.definition)
    from expected full join present using ("table", name)
    where present.definition is distinct from expected.definition and "table" in (select "table" from expected)
  loop
    raise warning '%', difference;
  end loop;
end $check$;`;
