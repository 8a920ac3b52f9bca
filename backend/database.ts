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

/** Opens the database in a folder, or with `memory` a fresh one that leaves nothing behind. */
export async function openDatabase(folder: string): Promise<Database> {
  const files = readdirSync(join(here, 'schema')).sort();
  const definition = [...files.map((file) => join('schema', file)), 'accounts.sql']
    .map((file) => readFileSync(join(here, file), 'utf8'))
    .join('\n');
  const version = createHash('sha256')
    .update(definition)
    .update(JSON.stringify(content))
    .digest('hex')
    .slice(0, 16);

  const kept = folder !== 'memory';
  const release = kept ? await lock(folder) : undefined;
  const fresh = !kept || !existsSync(join(folder, 'PG_VERSION'));
  const db = await PGlite.create({
    ...(kept && { dataDir: folder }),
    ...(fresh && { loadDataDir: await snapshot(definition, version) }),
  });
  if (!fresh)
    await define(db, definition, version).catch(async (error) => {
      await db.close();
      release?.();
      throw new Error(
        `The data in ${folder} doesn't fit backend/schema any more; start afresh without the folder. (${error.message})`,
      );
    });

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

/** Brings a database to this definition and content, unless it has them; the comment of the schema tells. */
async function define(db: PGlite, definition: string, version: string) {
  const { rows } = await db.query<{ version: string }>(
    `select obj_description('public'::regnamespace) as version`,
  );
  if (rows[0]?.version === version) return;
  await db.exec(definition);
  const catalogue = await readCatalogue(db);
  await db.transaction(async (tx) => {
    for (const [table, rows] of content)
      for (const { sql, values } of tableStatements(catalogue, { table, action: 'upsert', rows }))
        await tx.query(sql, values);
    await tx.exec(`comment on schema public is '${version}'`);
  });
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
    for (const old of readdirSync(folder).filter((name) => /^database-\w+\.tar$/.test(name)))
      rmSync(join(folder, old), { force: true });
    writeFileSync(`${file}.${process.pid}`, Buffer.from(await dump.arrayBuffer()));
    renameSync(`${file}.${process.pid}`, file);
  }
  return new Blob([readFileSync(file)]);
}
