import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { PGlite } from '@electric-sql/pglite';
import { type Catalogue, readCatalogue } from './catalogue.ts';
import { content } from './content.ts';
import { lock } from './lock.ts';
import { type Statement, tableStatements } from './statements.ts';

/** Whoever a request comes from: an account, whose id is a number, or an anonymous login. */
export type Caller = { id: string; anonymous: boolean };

export type Database = {
  catalogue: Catalogue;
  /** Runs statements with the caller's rights, all or none, and gives their rows as one JSON list. */
  as(caller: Caller, language: string, statements: Statement[]): Promise<string>;
  /** Runs a statement of the server's own, with all rights. */
  query<T>(sql: string, values?: unknown[]): Promise<T[]>;
  close(): Promise<void>;
};

const here = dirname(fileURLToPath(import.meta.url));

/** The tables, row rules and procedures that the hosted database has too. */
function schema(): string {
  return readdirSync(join(here, 'schema'))
    .sort()
    .map((file) => readFileSync(join(here, 'schema', file), 'utf8'))
    .join('\n');
}

/** Opens the database in a folder, or with `memory` a fresh one that leaves nothing behind. */
export async function openDatabase(folder: string): Promise<Database> {
  const definition = `${schema()}\n${readFileSync(join(here, 'accounts.sql'), 'utf8')}`;
  const version = createHash('sha256')
    .update(definition)
    .update(JSON.stringify(content))
    .digest('hex')
    .slice(0, 16);

  const kept = folder !== 'memory';
  const release = kept ? await lock(folder) : undefined;
  const db = kept
    ? await openFolder(folder, definition, version)
    : await PGlite.create({ loadDataDir: await snapshot(definition, version) });

  return {
    catalogue: await readCatalogue(db),
    as: (caller, language, statements) =>
      db.transaction(async (tx) => {
        await tx.query(
          `select set_config('role', $1, true), set_config('app.caller', $2, true), set_config('app.language', $3, true)`,
          [caller.anonymous ? 'visitor' : 'learner', caller.id, language],
        );
        const lists: string[] = [];
        for (const { sql, values } of statements) {
          const { rows } = await tx.query<{ rows: string }>(sql, values);
          if (rows[0]) lists.push(rows[0].rows.slice(1, -1));
        }
        return `[${lists.filter(Boolean).join()}]`;
      }),
    query: async <T>(sql: string, values?: unknown[]) => (await db.query<T>(sql, values)).rows,
    close: async () => {
      await db.close();
      release?.();
    },
  };
}

/** Opens a database that lasts. An older one is renewed first, with everything that people have made in it. */
async function openFolder(folder: string, definition: string, version: string): Promise<PGlite> {
  const create = async () =>
    PGlite.create({ dataDir: folder, loadDataDir: await snapshot(definition, version) });
  if (!existsSync(join(folder, 'PG_VERSION'))) return create();
  let db: PGlite | undefined;
  try {
    db = await PGlite.create(folder);
    const { rows } = await db.query<{ version: string }>(
      `select obj_description('public'::regnamespace) as version`,
    );
    if (rows[0]?.version !== version) await renew(db, definition, version);
    return db;
  } catch (error) {
    await db?.close();
    const aside = `${folder}-${Date.now()}`;
    renameSync(folder, aside);
    console.warn(`The data in ${folder} can't be read any more and now lies in ${aside}. (${error})`);
    return create();
  }
}

/** Makes everything anew beside the old, then fetches over what the old has. */
async function renew(db: PGlite, definition: string, version: string) {
  await db.transaction(async (tx) => {
    await tx.exec(`alter schema public rename to old_public;
      alter schema accounts rename to old_accounts;
      create schema public;`);
    await define(tx, definition, version);
    await tx.exec(readFileSync(join(here, 'carry-over.sql'), 'utf8'), {
      onNotice: ({ severity, message }) => severity === 'WARNING' && console.warn(message),
    });
  });
}

/** One script with the schema and the content of a release, for the hosted database. */
export async function releaseScript(): Promise<string> {
  const db = await PGlite.create();
  await db.exec(schema());
  const statements = contentStatements(await readCatalogue(db)).map(
    ({ sql, values }) => `${sql.replace(/\$(\d+)/g, (_, n) => literal(values[Number(n) - 1]))};`,
  );
  await db.close();
  return `begin;\n${schema()}\n${statements.join('\n')}\ncommit;\n`;
}

const literal = (value: unknown) => (value == null ? 'null' : `'${String(value).replaceAll("'", "''")}'`);

const contentStatements = (catalogue: Catalogue) =>
  content.flatMap(([table, rows]) => tableStatements(catalogue, { table, action: 'upsert', rows }));

/** Gives a database its tables, procedures and content. The comment of the schema tells which. */
async function define(db: Pick<PGlite, 'exec' | 'query'>, definition: string, version: string) {
  await db.exec(definition);
  for (const { sql, values } of contentStatements(await readCatalogue(db))) await db.query(sql, values);
  await db.exec(`comment on schema public is '${version}'`);
}

/** A new database takes seconds to set up, a copy of one a fraction. */
async function snapshot(definition: string, version: string): Promise<Blob> {
  const folder = '.data';
  const file = join(folder, `database-${version}.tar`);
  if (!existsSync(file)) {
    const db = await PGlite.create();
    await define(db, definition, version);
    const dump = await db.dumpDataDir('none');
    await db.close();
    mkdirSync(folder, { recursive: true });
    // Another process may have made the same one meanwhile, and be reading it.
    for (const old of readdirSync(folder).filter((name) => /^database-\w+\.tar$/.test(name)))
      if (!file.endsWith(old)) rmSync(join(folder, old), { force: true });
    writeFileSync(`${file}.${process.pid}`, Buffer.from(await dump.arrayBuffer()));
    renameSync(`${file}.${process.pid}`, file);
  }
  return new Blob([readFileSync(file)]);
}
