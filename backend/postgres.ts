import pg from 'pg';
import { answersFor } from './answers.ts';
import { readCatalogue } from './catalogue.ts';
import type { Database } from './database.ts';
import type { Script } from './definition.ts';
import { releaseScript } from './release.ts';

/** More statements at once would only wait for each other. */
const connections = 20;
const longestStatement = 30_000;

/** Opens a database on a PostgreSQL server. Many processes can share it; the first of a release brings it up to date. */
export async function openPostgres(address: string, scripts: Script[], version: string): Promise<Database> {
  const settings = { connectionString: address, application_name: 'korvanest', keepAlive: true };
  await update(settings, scripts, version);
  const pool = new pg.Pool({
    ...settings,
    max: connections,
    // A new connection has everything to learn again, which the first learners of a rush would wait for.
    idleTimeoutMillis: 0,
    connectionTimeoutMillis: 10_000,
    statement_timeout: longestStatement,
  });
  // A connection that breaks, used or not, is replaced.
  pool.on('connect', (client) => client.on('error', tell));
  pool.on('error', () => {});
  const ears: Ear[] = [];

  async function transaction<T>(work: (client: pg.PoolClient) => Promise<T>): Promise<T> {
    const client = await pool.connect();
    let isBroken = false;
    try {
      await client.query('begin');
      const result = await work(client);
      await client.query('commit');
      return result;
    } catch (error) {
      await client.query('rollback').catch(() => {
        isBroken = true;
      });
      throw error;
    } finally {
      client.release(isBroken);
    }
  }

  return {
    catalogue: await readCatalogue(pool),
    as: (caller, language, statements) =>
      afterDeadlocks(() =>
        transaction((client) =>
          answersFor((sql, values) => client.query(sql, values), caller, language, statements),
        ),
      ),
    query: async <T>(sql: string, values?: unknown[]) => (await pool.query(sql, values)).rows as T[],
    async listen(channel, hear) {
      ears.push(await openEar(settings, channel, hear));
    },
    async close() {
      await Promise.all([pool.end(), ...ears.map((ear) => ear.close())]);
    },
  };
}

const tell = (error: Error) => console.error(`The database: ${error.message}`);

/** Of two that wait for each other the database stops one, which has changed nothing and goes again. */
async function afterDeadlocks<T>(work: () => Promise<T>, tries = 5): Promise<T> {
  try {
    return await work();
  } catch (error) {
    if ((error as { code?: string }).code !== '40P01' || tries === 1) throw error;
    return afterDeadlocks(work, tries - 1);
  }
}

/** Makes what a release needs, or brings it up to date. Of the processes that begin together one does it; the others wait. */
async function update(settings: pg.ClientConfig, scripts: Script[], version: string): Promise<void> {
  const client = new pg.Client(settings);
  client.on('error', tell);
  client.on('notice', ({ severity, message }) => {
    if (severity === 'WARNING') console.warn(`The database: ${message}`);
  });
  await client.connect();
  try {
    await client.query(`select pg_advisory_lock(hashtext('korvanest'))`);
    const { rows } = await client.query<{ version: string; encoding: string }>(
      `select obj_description('public'::regnamespace) as version, current_setting('server_encoding') as encoding`,
    );
    if (rows[0]!.encoding !== 'UTF8')
      throw Object.assign(new Error('The database has to be created with the encoding UTF8.'), {
        code: 'ESCHEMA',
      });
    if (rows[0]!.version === version) return;
    const release = await releaseScript(scripts);
    await afterDeadlocks(() =>
      client.query(release).catch(async (error) => {
        await client.query('rollback');
        throw error;
      }),
    );
    await client.query(`comment on schema public is '${version}'`);
  } finally {
    await client.end();
  }
}

type Ear = { close(): Promise<void> };

/** A connection that only listens. When it breaks, another one takes its place. */
async function openEar(
  settings: pg.ClientConfig,
  channel: string,
  hear: (text: string) => void,
): Promise<Ear> {
  let client: pg.Client;
  let isClosed = false;

  async function open(): Promise<void> {
    client = new pg.Client(settings);
    client.on('error', tell);
    client.on('notification', ({ payload = '' }) => hear(payload));
    await client.connect();
    await client.query(`listen ${channel}`);
    client.once('end', reopen);
  }
  function reopen(): void {
    if (!isClosed) open().catch(() => setTimeout(reopen, 1000));
  }

  await open();
  return {
    close() {
      isClosed = true;
      return client.end();
    },
  };
}
