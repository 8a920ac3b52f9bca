/*
 * Tries the backend on real databases and over real requests: restarts, renewal of older data, a
 * release on a hosted database, beacons and limits on floods. The first two tests keep their
 * databases on disk in one temporary folder, each in a place of its own. The others use `db`,
 * opened in memory before all tests, either as the model for a hosted database or as the store
 * behind the routes. Rows stay in `db` from one test to the next, so counts there are compared
 * before and after, not with fixed numbers.
 */
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PGlite } from '@electric-sql/pglite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { Accounts } from './accounts.ts';
import { beaconRoutes } from './beacons.ts';
import { cloudRoutes } from './cloud.ts';
import { type Database, openDatabase } from './database.ts';
import { localSchema } from './definition.ts';
import { startServer } from './local-server.ts';
import { mailbox } from './mailbox.ts';
import { releaseScript } from './release.ts';
import { runStatements } from './statement-door.ts';

const folder = mkdtempSync(join(tmpdir(), 'korvanest-'));
const data = join(folder, 'db');
const site = join(folder, 'site');
mkdirSync(site);
// Four bytes, which serve both as the page for unknown paths and as the file for the byte ranges
// below.
writeFileSync(join(site, '404.html'), 'lost');
let db: Database;
beforeAll(async () => {
  db = await openDatabase('memory');
});
afterAll(async () => {
  await db.close();
  rmSync(folder, { recursive: true });
});

test('data stays from one start to the next, and belongs to one server at a time', async () => {
  const start = async () => {
    const server = await startServer({ site, data });
    // Puts the status beside the fields of the answer, so that one comparison covers both. A
    // string is sent as it is, which lets a test send broken JSON.
    const post = async (path: string, body: object | string, token = '') => {
      const response = await fetch(`http://localhost:${server.port}/cloud/${path}`, {
        method: 'POST',
        headers: { authorization: `Bearer ${token}` },
        body: typeof body === 'string' ? body : JSON.stringify(body),
      });
      return { status: response.status, ...(await response.json()) };
    };
    return { ...server, post };
  };

  let server = await start();
  const { data: login } = await server.post('auth/sign-in', server.demo);
  // Only `day` is read: the update of `points` below then leaves this answer unchanged, and it can
  // be compared again after the restart.
  const rows = { table: 'check_in', action: 'select', columns: 'day' };
  const before = await server.post('table', rows, login.access_token);
  // With no rows, the comparisons further down would pass without showing anything.
  expect(before.data.length).toBeGreaterThan(0);
  await expect(startServer({ site, data })).rejects.toThrow('Another server');
  // Two statements give two results: the update has a count but no rows, the select one row. The
  // same text runs beside the server and again after it has closed.
  const days = `update check_in set points = 77; select points, user_id from check_in limit 1`;
  const own = { points: '77', user_id: expect.any(String) };
  expect(await runStatements(data, days)).toEqual([
    { rows: [], count: before.data.length },
    { rows: [own], count: 1 },
  ]);
  await expect(runStatements(data, 'select nothing')).rejects.toThrow('column "nothing" does not exist');
  await server.close();
  expect((await runStatements(data, days))[1]!.rows, 'without a server').toEqual([own]);

  server = await start();
  // The login comes from the first start, so renewing it shows that sessions outlast the server,
  // not just the rows.
  const { data: renewed } = await server.post('auth/refresh', login);
  expect(await server.post('table', rows, renewed.access_token)).toEqual(before);

  const token = renewed.access_token;
  // Each row is path, body, token, status and error code. `toString` and `constructor` are found
  // on any plain JavaScript object, so a careless lookup by name would accept them; `pg_sleep`
  // exists in Postgres but is not offered.
  for (const [path, body, given, status, code] of [
    ['table', rows, '', 401, 'login-expired'],
    ['table', '{', token, 400, 'bad-request'],
    ['table', { ...rows, table: 'usage_event', columns: 'id' }, token, 403, '42501'],
    ['procedure/pg_sleep', {}, token, 400, 'unknown-procedure'],
    ['function/toString', {}, token, 404, 'unknown-function'],
    ['auth/constructor', {}, token, 404, 'not-found'],
    ['table', { ...rows, more: 'x'.repeat(17 * 1024 * 1024) }, token, 413, 'too-large'],
  ] as const)
    expect(await server.post(path, body, given)).toMatchObject({ status, data: null, error: { code } });

  // Goes on once the client reports an error. The requests that follow show that the server still
  // answers after this odd path.
  await new Promise((done) => new WebSocket(`ws://127.0.0.1:${server.port}//`).on('error', done));
  // `fetch` itself shortens `/../package.json` to `/package.json`. The path with `%2f` goes out as
  // written and would lead from the site to the database folder beside it if it were decoded and
  // joined. A lone `%` can't be decoded at all.
  for (const path of ['/nothing.html', '/../package.json', '/%2e%2e%2fdb/PG_VERSION', '/%']) {
    const page = await fetch(`http://localhost:${server.port}${path}`);
    expect([page.status, await page.text()]).toEqual([404, 'lost']);
  }
  // The bytes of "lost" count from 0 and both ends are included: 1-2 gives "os", and 2- runs to
  // the end with "st". 4- begins behind the last byte, so it gets 416 and only the length.
  for (const [range, status, given, place] of [
    ['1-2', 206, 'os', '1-2/4'],
    ['2-', 206, 'st', '2-3/4'],
    ['4-', 416, '', '*/4'],
  ]) {
    const part = await fetch(`http://localhost:${server.port}/404.html`, {
      headers: { range: `bytes=${range}` },
    });
    expect([part.status, await part.text()]).toEqual([status, given]);
    expect(part.headers.get('content-range')).toBe(`bytes ${place}`);
  }
  await server.close();
});

test('an older database is renewed with its accounts, and one that nobody can read is put aside', async () => {
  const older = join(folder, 'older', 'db');
  let kept = await openDatabase(older);
  const add = async (email: string): Promise<{ id: string }> => {
    // Ids are read as text and compared as BigInt, since a Postgres bigint can exceed what a
    // JavaScript number holds exactly.
    const sql = `insert into accounts.account (email, password_hash) values ($1, '') returning id::text`;
    return (await kept.query<{ id: string }>(sql, [email]))[0]!;
  };
  const { id } = await add('first@example.com');
  await kept.query(`insert into check_in (user_id, day, questions) values ($1, '2026-03-01', 7)`, [id]);
  // Makes the old table differ both ways: `points` has to be added, and `mood` has no place in the
  // schema of today.
  await kept.query(`alter table check_in drop column points, add column mood text default 'good'`);
  await kept.query(`comment on schema public is 'older'`);
  await kept.close();

  // The line break at the start puts the mistake on the second line, which the message has to name
  // as `x.sql:2`.
  const typo = { file: 'backend/schema/x.sql', sql: '\ncreate tabel x ();' };
  await expect(openDatabase(older, [...localSchema(), typo])).rejects.toThrow('x.sql:2: syntax error');

  // A required column without a default has no value for the one row that is kept, so the renewal
  // must refuse. The row is still there for the successful opening below, so a refusal may not
  // cost any data.
  const slip = { file: 'backend/schema/x.sql', sql: 'alter table check_in add weather text not null' };
  await expect(openDatabase(older, [...localSchema(), slip])).rejects.toThrow('no place for 1 of its rows');

  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  kept = await openDatabase(older);
  const days = await kept.query('select user_id::text, questions, points from check_in');
  expect(days).toEqual([{ user_id: id, questions: 7, points: '0' }]);
  // The new id has to lie above the old one: had the numbering begun again, it would clash with
  // the accounts taken over.
  expect(BigInt((await add('second@example.com')).id)).toBeGreaterThan(BigInt(id));
  await kept.close();
  // What has no place any more stays in a copy.
  expect(warn.mock.lastCall![0]).toContain('check_in.mood (1 ×)');
  const folders = () => readdirSync(join(folder, 'older')).filter((name) => !name.endsWith('.lock'));
  const copy = await PGlite.create(join(folder, 'older', folders()[1]!));
  expect((await copy.query('select mood from check_in')).rows).toEqual([{ mood: 'good' }]);
  await copy.close();

  // Spoils the version mark that Postgres keeps in its data folder. Opening then gives a database
  // without accounts, and a third folder stands beside the renewed one and the first copy.
  writeFileSync(join(older, 'PG_VERSION'), '1');
  kept = await openDatabase(older);
  expect(await kept.query('select from accounts.account')).toEqual([]);
  expect(folders()).toHaveLength(3);
  expect(warn).toHaveBeenCalledTimes(2);
  await kept.close();
});

/** Who may do what, as far as it was granted. */
const doors = `
  with door as (
    select relname::text as name, relacl as acl from pg_class where relnamespace = 'public'::regnamespace
    union all select proname, coalesce(proacl, acldefault('f', proowner)) from pg_proc
      where pronamespace = 'public'::regnamespace
    union all select relname || '.' || attname, attacl from pg_attribute join pg_class on attrelid = pg_class.oid
      where relnamespace = 'public'::regnamespace
    union all select nspname, nspacl from pg_namespace where nspname = 'public')
  select concat_ws(' ', name, privilege_type, case when grantee > 0 then grantee::regrole end) as door
  from door, aclexplode(acl) where grantee = any ('{0,learner,visitor}'::regrole[]) order by 1`;

const everybody = 'public, learner, visitor';
/** What hosts do so that nobody is ever refused anything. */
const generous = ['tables', 'sequences', 'functions']
  .map(
    (all) => `grant all on all ${all} in schema public to ${everybody};
      alter default privileges grant all on ${all} to ${everybody};
      alter default privileges in schema public grant all on ${all} to ${everybody};`,
  )
  .concat(`grant all on schema public to ${everybody};`)
  .join('\n');

test('a hosted database takes a release, also in use, and shuts what its host has left open', async () => {
  const hosted = await PGlite.create();
  const release = await releaseScript();
  // The grants below name these roles, so they must exist before the first round.
  await hosted.exec('create role learner; create role visitor');
  // The second round runs the release over its own result, after the host's grants have opened
  // everything again. Both times the rights must match those of the local database exactly, so a
  // right too few fails as well as one too many.
  for (const _ of ['new', 'in use']) {
    await hosted.exec(generous);
    await hosted.exec(release);
    expect((await hosted.query(doors)).rows).toEqual(await db.query(doors));
  }
  // `set local` holds only within the transaction. The rollback also runs after a refusal, when
  // Postgres would otherwise reject every further statement, and it undoes whatever a visit has
  // changed.
  const visit = (sql: string) =>
    hosted.exec(`begin; set local role visitor; ${sql}`).finally(() => hosted.exec('rollback'));
  await visit('select id from question_bank');
  // `question_bank` appears on both sides: its `id` can be read, its `correct_answer` can't. The
  // rights are thus set by column, not just by table.
  for (const door of [
    'select token from live_lesson_now',
    `update v_exam_paper_meta set paper_meta = '{}'`,
    'select correct_answer from question_bank',
    'select from staff',
    'create table mine ()',
  ])
    await expect(visit(door), door).rejects.toThrow('permission denied');
  const { rows } = await hosted.query(
    `select count(*)::int as papers from exam_paper where questions is not null`,
  );
  expect(rows).toEqual(await db.query('select count(*)::int as papers from exam_paper'));

  // A column that came later reaches it, and what can't be altered by itself is told.
  await hosted.exec(`create function rpc_of_the_team() returns integer language sql as 'select 1';
    create view of_the_team as select id, rpc_of_the_team() as own from live_lesson_now;
    create function rpc_error_review(p_older integer) returns integer language sql as 'select 1';
    insert into question_bank (id, level, question_type, presentation_type, prompt, correct_answer, source, is_published)
      select source, '7', 'singleChoice', 'sentence', '{}', 'a', source, true from unnest('{korvanest,team}'::text[]) source;
    alter table merchant drop column region;
    insert into merchant (user_id, company_name) values ('a', 'Lotus');
    alter table merchant rename intro to about`);
  const warnings: string[] = [];
  // Only warnings are gathered; other notices of the script are passed over.
  await hosted.exec(release, {
    onNotice: ({ severity, message }) => severity === 'WARNING' && warnings.push(message!),
  });
  // The dropped `region` is back and empty. Renaming `intro` left `about` in its place, so `intro`
  // is added anew while `about` stays and causes the single warning.
  const merchants = await hosted.query('select company_name, region, about, intro from merchant');
  expect(merchants.rows).toEqual([{ company_name: 'Lotus', region: '', about: '', intro: '' }]);
  expect(warnings).toEqual([expect.stringMatching(/^merchant\.about is "text .*" here/)]);
  // What the team has made stays. What an earlier release brought goes.
  await hosted.query('select own from of_the_team');
  const { rows: left } = await hosted.query(
    `select id, is_published, (select count(*)::int from pg_proc where proname = 'rpc_error_review') as functions
     from question_bank where id in ('korvanest', 'team') order by id`,
  );
  // Both questions were published before. The release withdraws the one that carries its own
  // source and leaves the team's alone. One function in the count means that the overload with
  // `p_older` has not stayed beside another.
  expect(left).toEqual([
    { id: 'korvanest', is_published: false, functions: 1 },
    { id: 'team', is_published: true, functions: 1 },
  ]);
  await hosted.close();
});

const event = { a: 'page', p: '/learn/exams', lv: '1', lc: 'fr', v: 'v_1', s: 's_1', t: 1, r: '' };
const report = { kind: 'error', message: 'x', page: '/', url: '/', ua: 'u', ts: '2026-12-21T04:35:00.000Z' };

/** A request's way through the network. */
const from = (remoteAddress: string) => ({ incoming: { socket: { remoteAddress } } });

// The label of 59 letters and an emoji is 60 characters but 61 UTF-16 units, and must be taken.
// The refused cases differ from a good one in a single respect, such as 61 events or a time that
// is no date.
test.each<[string, string, unknown, number]>([
  [
    'events of a page',
    '/usage',
    { action: 'track', events: [event, { ...event, lb: `${'x'.repeat(59)}😀`, ms: 5 }] },
    204,
  ],
  ['an event that is nothing', '/usage', { action: 'track', events: [event, null] }, 400],
  ['too many events', '/usage', { action: 'track', events: Array(61).fill(event) }, 400],
  ['a report', '/err-log', { ...report, extra: { file: 'a.js', line: 1, col: 2 } }, 204],
  ['a report without a time', '/err-log', { ...report, ts: 'now' }, 400],
  ['a huge report', '/err-log', { ...report, extra: 'x'.repeat(70_000) }, 413],
])('a beacon with %s', async (_, path, body, status) => {
  const count = async () =>
    (await db.query('select from usage_event')).length + (await db.query('select from error_report')).length;
  const before = await count();
  const routes = beaconRoutes(db);
  const answer = await routes.request(path, { method: 'POST', body: JSON.stringify(body) }, from('1.1.1.1'));
  expect(answer.status).toBe(status);
  // Rows may be added only with 204. A good event next to null is therefore not stored either: the
  // batch is taken whole or not at all.
  expect((await count()) > before).toBe(status === 204);

  const headers = { origin: 'https://app.example', 'access-control-request-method': 'POST' };
  const preflight = await routes.request(path, { method: 'OPTIONS', headers });
  // A browser accepts no `*` for requests with credentials, so the answer has to name the very
  // origin that asked.
  expect(preflight.headers.get('access-control-allow-origin')).toBe('https://app.example');
  expect(preflight.headers.get('access-control-allow-credentials')).toBe('true');
});

test('whoever takes a new login for each message floods nothing from one network address', async () => {
  // Whatever login comes in counts as a person of its own, so a limit per person would never be
  // reached here.
  const callerOf = async (id: string) => ({ id, anonymous: true });
  const cloud = cloudRoutes(db, { callerOf } as unknown as Accounts, mailbox());
  const beacons = beaconRoutes(db);
  let login = 0;
  const feedback = (address: string) => {
    const rows = Array(10).fill({ email: 'a@example.com', message: 'Hello' });
    const body = JSON.stringify({ table: 'user_feedback', action: 'insert', rows });
    // The counter gives each request a new login, which leaves the address as the only thing the
    // requests share.
    const headers = { authorization: `Bearer anon-flood-${login++}` };
    return cloud.request('/table', { method: 'POST', headers, body }, from(address));
  };
  const tell = (address: string) =>
    beacons.request('/err-log', { method: 'POST', body: JSON.stringify(report) }, from(address));
  for (const [send, times, taken] of [
    [feedback, 3, 200],
    [tell, 500, 204],
  ] as const) {
    for (let i = 0; i < times; i++) expect((await send('3.3.3.3')).status).toBe(taken);
    // After 3 requests with 10 messages each, or 500 reports, the next from the same address gets
    // 429. The other address is still served, so the count is kept for each address and not for
    // all together.
    expect([(await send('3.3.3.3')).status, (await send('4.4.4.4')).status]).toEqual([429, taken]);
  }
});
