import { connect, type Socket } from 'node:net';
import { text } from 'node:stream/consumers';
import { PGlite } from '@electric-sql/pglite';
import pg from 'pg';
import { addressOfLock, lock } from './lock.ts';

/** What one of several statements has done. */
export type Outcome = { rows: Record<string, unknown>[]; count: number };

type Run = (sql: string) => Promise<Outcome[]>;

/** Runs statements, all or none, in an embedded database. It counts the rows of all that came before, too. */
export const runIn = async (db: PGlite, sql: string): Promise<Outcome[]> =>
  (await db.exec(sql)).map(({ rows, affectedRows = 0 }, place, all) => ({
    rows,
    count: rows.length || affectedRows - (all[place - 1]?.affectedRows ?? 0),
  }));

/** An embedded database belongs to one process, which runs the statements of others: they send them and get the outcomes. */
export const answerWith = (run: Run) => (socket: Socket) => {
  let sql = '';
  socket.setEncoding('utf8');
  socket.on('error', () => socket.destroy());
  socket.on('data', (text) => {
    sql += text;
  });
  socket.on('end', async () => {
    const answer = sql && (await run(sql).catch((error: Error) => ({ error: error.message })));
    // Long numbers would lose digits.
    socket.end(JSON.stringify(answer, (_, value) => (typeof value === 'bigint' ? String(value) : value)));
  });
};

async function ask(folder: string, sql: string): Promise<Outcome[]> {
  const socket = connect({ path: addressOfLock(folder), allowHalfOpen: true });
  socket.end(sql);
  const answer = JSON.parse(await text(socket));
  if (answer.error) throw new Error(answer.error);
  return answer;
}

async function askServer(address: string, sql: string): Promise<Outcome[]> {
  const client = new pg.Client(address);
  await client.connect();
  try {
    const results = await client.query(sql);
    return [results].flat().map(({ rows, rowCount }) => ({ rows, count: rowCount ?? 0 }));
  } finally {
    await client.end();
  }
}

/** Runs statements on the database that `data` names, whether or not a server is using it. */
export async function runStatements(data: string, sql: string): Promise<Outcome[]> {
  if (/^postgres(ql)?:/.test(data)) return askServer(data, sql);
  let db: PGlite | undefined;
  const release = await lock(
    data,
    answerWith((sql) => runIn(db!, sql)),
  ).catch((error: { code?: string }) => {
    if (error.code !== 'ELOCKED') throw error;
  });
  try {
    if (release) db = await PGlite.create(data);
    return await ask(data, sql);
  } finally {
    await db?.close();
    release?.();
  }
}
