/*
 * Takes in usage events and error reports from pages and stores them. Each route checks and
 * shortens the fields, then hands complete rows to `add`, which counts them for the sender's
 * network address and inserts them. A field that doesn't fit throws before anything is counted or
 * written. Success is answered with an empty 204.
 */
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import type { Database } from './database.ts';
import { addressOf, atMost, readBody, refuse } from './http.ts';
import { perHour } from './limit.ts';
import { Refusal } from './refusal.ts';

/** Where pages report how they are used and what breaks on them. They don't wait for an answer. */
export function beaconRoutes(database: Database) {
  const routes = new Hono();
  // Browsers send beacons with credentials, so the sender's origin has to be named.
  const open = cors({ origin: (origin) => origin, credentials: true, allowMethods: ['POST'] });
  routes.use('/usage', open, atMost(64 * 1024));
  routes.use('/err-log', open, atMost(64 * 1024));
  routes.onError(refuse);

  // These limits count rows, not requests: 166 full batches of 60 events make 9960 of the 10,000
  // in an hour.
  const mayAdd = { usage_event: perHour('usage', 10_000), error_report: perHour('error', 500) };
  // Table and column names go into the SQL as text, so they must come from the code: `table` is a
  // key of `mayAdd`, and the columns are the keys written out in the routes. What the client sends
  // travels as a value.
  const add = async (c: Context, table: keyof typeof mayAdd, rows: object[]) => {
    if (!(await mayAdd[table](database, addressOf(c), rows.length)))
      throw new Refusal('resource-exhausted', 'Too many at once; try again later.', 429);
    // The first row names the columns for all, so the rows need the same keys and there has to be
    // at least one.
    const columns = Object.keys(rows[0]!).join(', ');
    // The whole list is a single JSON parameter, and Postgres turns each field into the type of
    // its column. As one statement it stores all rows or none.
    return database.query(
      `insert into ${table} (${columns}) select ${columns} from json_populate_recordset(null::${table}, $1)`,
      [JSON.stringify(rows)],
    );
  };

  routes.post('/usage', async (c) => {
    const { action, events } = await readBody(c);
    if (action !== 'track' || !Array.isArray(events) || !events.length || events.length > 60)
      throw new Refusal('bad-request', 'Send the action "track" with 1 to 60 events.');
    // One bad event refuses the whole batch. Optional fields become null instead of undefined,
    // which JSON would leave out. An event that is null fails at its first field, so the later
    // ones need no `?.`.
    await add(
      c,
      'usage_event',
      events.map((event) => ({
        action: text(event?.a, 60),
        path: text(event.p, 300),
        level: text(event.lv, 10),
        locale: text(event.lc, 20),
        visitor: text(event.v, 40),
        session: text(event.s, 40),
        label: event.lb === undefined ? null : text(event.lb, 60),
        duration_ms: event.ms === undefined ? null : whole(event.ms),
        referrer: event.r === undefined ? null : text(event.r, 120),
        happened_at: time(event.t),
      })),
    );
    return c.body(null, 204);
  });

  routes.post('/err-log', async (c) => {
    const { kind, message, page, url, ua, ts, extra } = await readBody(c);
    // The cast only quiets the compiler; a kind that isn't a string is not in the list and is
    // refused too.
    if (!['resource', 'error', 'promise', 'network'].includes(kind as string))
      throw new Refusal('bad-request', `There is no kind "${kind}".`);
    const report = {
      kind,
      message: text(message, 500),
      page: text(page, 300),
      url: text(url, 2000),
      user_agent: text(ua, 500),
      extra: extra ?? null,
      happened_at: time(ts),
    };
    await add(c, 'error_report', [report]);
    return c.body(null, 204);
  });

  return routes;
}

/**
 * Cuts a text that is too long but refuses a value that is missing or not a string. The length
 * counts UTF-16 units, so an emoji may take two.
 */
function text(value: unknown, length: number): string {
  if (typeof value !== 'string') throw new Refusal('bad-request', 'A text is missing.');
  // A cut can halve an emoji. The database would refuse that; the way through bytes mends it.
  return Buffer.from(value.slice(0, length)).toString();
}

/**
 * Accepts -2147483647 to 2147483647, which fits a 32-bit integer; fractions and numbers sent as
 * text are refused.
 */
function whole(value: unknown): number {
  if (!Number.isInteger(value) || Math.abs(value as number) > 2 ** 31 - 1)
    throw new Refusal('bad-request', 'A whole number was expected.');
  return value as number;
}

/**
 * Takes milliseconds or a date as text. The check has to come first, because `toISOString` throws
 * a `RangeError` of its own on an invalid date.
 */
function time(value: unknown): string {
  const date = new Date(value as string | number);
  if (Number.isNaN(date.getTime())) throw new Refusal('bad-request', 'A time was expected.');
  return date.toISOString();
}
