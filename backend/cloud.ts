/*
 * Answers the SDK's requests for logins, tables, procedures and cloud functions. Logins go to
 * `accounts`. The other routes first find out the caller from the access token, so a request
 * without a valid login ends there. Table and procedure requests become statements checked against
 * the catalogue and run through `database.as` with the caller's rights, while cloud functions get
 * the database itself along with the caller.
 */
import { type Context, Hono } from 'hono';
import { isLocale } from '../src/lib/locale.ts';
import type { Accounts } from './accounts.ts';
import type { Database } from './database.ts';
import { functions } from './functions/index.ts';
import { addressOf, atMost, readBody, refuse } from './http.ts';
import { perHour } from './limit.ts';
import type { Mailbox } from './mailbox.ts';
import { Refusal } from './refusal.ts';
import { procedureStatement, type TableRequest, tableStatements } from './statements.ts';

/** What the SDK asks for. Every answer is `{data, error}`. */
export function cloudRoutes(database: Database, accounts: Accounts, mailbox: Mailbox) {
  const routes = new Hono();
  routes.use(atMost(16 * 1024 * 1024));
  routes.onError(refuse);

  routes.post('/auth/:operation', async (c) => {
    const body = await readBody(c);
    // Each entry is a function, so nothing runs until the name has been checked and looked up.
    const operations: Record<string, () => unknown> = {
      anonymous: () => accounts.signInAnonymously(),
      'sign-up': () => accounts.signUp(body['email'], body['password'], languageOf(c)),
      verify: () => accounts.verify(body['request'], body['code']),
      'sign-in': () =>
        accounts.signIn(body['email'], body['password'], {
          accessToken: tokenOf(c),
          address: addressOf(c),
        }),
      refresh: () => accounts.refresh(body['refresh_token']),
      user: () => accounts.userOf(tokenOf(c)),
      'sign-out': () => accounts.signOut(body['refresh_token']),
    };
    const name = c.req.param('operation');
    // `hasOwn` keeps out names that every object inherits, such as "constructor".
    if (!Object.hasOwn(operations, name)) throw new Refusal('not-found', `There is no "${name}" here.`, 404);
    // Signing out gives undefined, which JSON would leave out; null keeps `data` in the answer.
    return c.json({ data: (await operations[name]!()) ?? null, error: null });
  });

  // `database.as` gives JSON as text already, so it is put in as it is instead of being parsed and
  // written again. Whatever is passed here has to be valid JSON.
  const rows = (json: string) =>
    new Response(`{"data":${json},"error":null}`, { headers: { 'content-type': 'application/json' } });

  /**
   * What everybody may add to, an account or not, and how many rows an hour come from one network address at most. Whoever
   * wants another login gets one, so the database alone can't stop a flood.
   */
  const mayAdd: Record<string, ReturnType<typeof perHour>> = {
    user_feedback: perHour('feedback', 30),
    analytics_event: perHour('analytics', 5000),
    class_consent: perHour('consent', 500),
    student_declaration: perHour('declaration', 500),
    guardian_consent: perHour('guardian', 500),
    merchant: perHour('merchant', 100),
    merchant_product: perHour('product', 500),
  };

  // The order matters: the login is checked first, then the statements are built, which refuses a
  // malformed request before it takes anything from the hourly limit, and only then do they run.
  routes.post('/table', async (c) => {
    const caller = await accounts.callerOf(tokenOf(c));
    const request = (await readBody(c)) as TableRequest;
    const statements = tableStatements(database.catalogue, request);
    const { table, action, rows: added = [] } = request;
    // True where no counting is needed: for reading, and for tables not listed above, where the
    // rights in the database decide alone.
    const mayWrite = action === 'select' || !mayAdd[table];
    // Counts rows, so splitting them over requests gains nothing: after 30 rows of feedback from
    // one address in an hour, the next is refused.
    if (!mayWrite && !(await mayAdd[table]!(database, addressOf(c), added.length)))
      throw new Refusal('resource-exhausted', 'Too many at once; try again later.', 429);
    return rows(await database.as(caller, languageOf(c), statements));
  });

  routes.post('/procedure/:name', async (c) => {
    const caller = await accounts.callerOf(tokenOf(c));
    // The body holds the arguments, and the catalogue decides whether there is such a procedure.
    const statement = procedureStatement(database.catalogue, c.req.param('name'), await readBody(c));
    return rows(await database.as(caller, languageOf(c), [statement]));
  });

  routes.post('/function/:name', async (c) => {
    const caller = await accounts.callerOf(tokenOf(c));
    const name = c.req.param('name');
    if (!Object.hasOwn(functions, name))
      throw new Refusal('unknown-function', `There is no cloud function "${name}".`, 404);
    const { origin } = new URL(c.req.url);
    // Here `database` comes without the caller's rights applied, so a function that uses `query`
    // has to keep to `caller` by itself.
    const call = { caller, language: languageOf(c), database, mailbox, origin, address: addressOf(c) };
    const result = await functions[name]!(await readBody(c), call);
    return c.json({ data: result, error: null });
  });

  return routes;
}

const tokenOf = (c: Context) => c.req.header('authorization')?.replace(/^Bearer /, '') ?? '';

/**
 * The header goes to `isLocale` as a whole; a list of languages with weights is not taken apart.
 * Whatever is turned down becomes French.
 */
function languageOf(c: Context) {
  const language = c.req.header('accept-language');
  return isLocale(language) ? language : 'fr';
}
