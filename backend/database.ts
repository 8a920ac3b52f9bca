import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { PGlite } from '@electric-sql/pglite';
import { answersFor } from './answers.ts';
import { type Catalogue, readCatalogue } from './catalogue.ts';
import { content, contentStatements } from './content.ts';
import { localSchema, run, type Script } from './definition.ts';
import { lock } from './lock.ts';
import { openPostgres } from './postgres.ts';
import { renew, type Transaction } from './renewal.ts';
import { answerWith, type Outcome, runIn } from './statement-door.ts';
import type { Statement } from './statements.ts';

/** Whoever a request comes from: an account, whose id is a number, or an anonymous login. */
export type Caller = { id: string; anonymous: boolean };

export type Database = {
  catalogue: Catalogue;
  /** Runs statements with the caller's rights, all or none, and gives their rows as one JSON list. */
  as(caller: Caller, language: string, statements: Statement[]): Promise<string>;
  /** Runs a statement of the server's own, with all rights. */
  query<T>(sql: string, values?: unknown[]): Promise<T[]>;
  /** Hears what any process of the server tells a channel by `pg_notify`, all of them in the same order. */
  listen(channel: string, hear: (text: string) => void): Promise<void>;
  close(): Promise<void>;
};

/** Opens the database at a `postgres://` address or in a folder, or with `memory` a fresh one that leaves nothing behind. */
export async function openDatabase(data: string, scripts = localSchema()): Promise<Database> {
  const version = createHash('sha256')
    .update(JSON.stringify([scripts, content]))
    .digest('hex')
    .slice(0, 16);
  return /^postgres(ql)?:/.test(data)
    ? openPostgres(data, scripts, version)
    : openEmbedded(data, scripts, version);
}

async function openEmbedded(folder: string, scripts: Script[], version: string): Promise<Database> {
  // A fault in the definition shows here, before anybody's data are touched.
  const empty = await emptyDatabase(scripts, version);

  const kept = folder !== 'memory';
  let answer = (_sql: string): Promise<Outcome[]> =>
    Promise.reject(new Error('The database is being opened.'));
  const release = kept
    ? await lock(
        folder,
        answerWith((sql) => answer(sql)),
      )
    : undefined;
  const db = kept
    ? await openFolder(folder, empty, (db) => define(db, scripts, version), version).catch((error) => {
        release?.();
        throw error;
      })
    : await PGlite.create({ loadDataDir: empty });
  answer = (sql) => runIn(db, sql);

  return {
    catalogue: await readCatalogue(db),
    as: (caller, language, statements) =>
      db.transaction((tx) =>
        answersFor((sql, values) => tx.query(sql, values), caller, language, statements),
      ),
    query: async <T>(sql: string, values?: unknown[]) => (await db.query<T>(sql, values)).rows,
    listen: async (channel, hear) => void (await db.listen(channel, hear)),
    close: async () => {
      await db.close();
      release?.();
    },
  };
}

/** Opens a database that lasts. An older one is renewed first, with everything that people have made in it. */
async function openFolder(
  folder: string,
  empty: Blob,
  define: (db: Transaction) => Promise<void>,
  version: string,
): Promise<PGlite> {
  const create = () => PGlite.create({ dataDir: folder, loadDataDir: empty });
  if (!existsSync(join(folder, 'PG_VERSION'))) return create();
  const aside = `${folder}-${Date.now()}`;
  let db: PGlite | undefined;
  try {
    db = await PGlite.create(folder);
    const { rows } = await db.query<{ version: string }>(
      `select obj_description('public'::regnamespace) as version`,
    );
    if (rows[0]?.version === version) return db;

    await db.exec('checkpoint');
    cpSync(folder, aside, { recursive: true });
    const lost = await renew(db, define);
    if (lost.length)
      console.warn(`The definition has no place any more for ${lost.join(', ')}.
The data as they were lie in ${aside}; with KORVA_DATA=${aside} they are opened again.`);
    else rmSync(aside, { recursive: true });
    return db;
  } catch (error) {
    await db?.close();
    rmSync(aside, { recursive: true, force: true });
    const { code, message } = error as { code?: string; message: string };
    // `carry-over.sql` has found rows without a place, and nothing has changed.
    if (code === 'KNROW')
      throw Object.assign(new Error(`${message}. Mend the definition, or move ${folder} away.`), {
        code: 'ESCHEMA',
      });
    renameSync(folder, aside);
    console.warn(`The data in ${folder} can't be read any more and now lies in ${aside}. (${error})`);
    return create();
  }
}

/** Gives a database its tables, procedures and content. The comment of the schema tells which. */
async function define(db: Transaction, scripts: Script[], version: string) {
  await run(db, scripts);
  for (const { sql, values } of contentStatements(await readCatalogue(db))) await db.query(sql, values);
  await db.exec(`comment on schema public is '${version}'`);
}

/** A new database takes seconds to set up, a copy of one a fraction. */
async function emptyDatabase(scripts: Script[], version: string): Promise<Blob> {
  const folder = '.data';
  const file = join(folder, `database-${version}.tar`);
  if (!existsSync(file)) {
    const db = await PGlite.create();
    await define(db, scripts, version);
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
