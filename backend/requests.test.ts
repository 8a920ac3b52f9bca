/*
 * Sends table requests through the generated statements to a database in memory and checks what
 * each account may do there. `as` runs a request as one account, while `db.query` names no account
 * and plays the team. The last test puts the app's own request service on top, over a line that
 * loses answers. All tests share one database, so rows of an earlier test are still there in a
 * later one, and both the accounts and the order matter.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Database as CloudDatabase, Query } from '../src/cloud/sdk.ts';
import { fakeStore } from '../src/lib/device/fake-store.ts';
import { payloadOf } from '../src/requests/intake/rules.ts';
import { requirementService } from '../src/requests/services/requirement-service.ts';
import { keepRequest, numbersToSend, sendRequests } from '../src/requests/services/to-send.ts';
import { type Caller, type Database, openDatabase } from './database.ts';
import { type TableRequest, tableStatements } from './statements.ts';

let db: Database;
beforeAll(async () => {
  db = await openDatabase('memory');
});
afterAll(() => db.close());

/**
 * Runs a request as the account `id`, which is a visitor without a login when it begins with
 * "anon". The database answers with JSON as text, so it is parsed here.
 */
const as = (id: string) => async (request: TableRequest) => {
  const caller: Caller = { id, anonymous: id.startsWith('anon') };
  return JSON.parse(await db.as(caller, 'en', tableStatements(db.catalogue, request)));
};
const select = (table: string, columns = '*'): TableRequest => ({ table, action: 'select', columns });

test('a request is its own account’s alone, and stays handed in whatever a late page writes', async () => {
  const [learner, other, visitor] = [as('1'), as('2'), as('anon-1')];
  // The update carries no filter, so the database alone decides which rows it reaches. The answer
  // lists the status of each changed row, and an empty list means that none was reached.
  const change = (row: object, to = learner): Promise<object[]> =>
    to({ table: 'requirement', action: 'update', rows: [{ ...row }], columns: 'status' });
  const draft: TableRequest = {
    table: 'requirement',
    action: 'insert',
    rows: [{ intake: 'message-1', title: 'Tea' }],
  };
  await learner(draft);
  // The same draft a second time, as after a lost answer, must not become a second row.
  await expect(learner(draft)).rejects.toThrow('requirement_one_draft');
  await expect(change({ status: 'published' })).rejects.toThrow('row-level security');
  await expect(change({ destination_country: 'FR' })).rejects.toThrow('permission denied');
  // Somebody else's update is no error. It just finds no row of theirs.
  expect(await change({ title: 'Mine now' }, other)).toEqual([]);
  expect(await change({ status: 'pending', number: 'KN-1' })).toEqual([{ status: 'pending' }]);
  // Once handed in, a request can't become a draft again. This fails loudly, unlike the late title
  // further down, which is dropped in silence.
  await expect(change({ status: 'draft', title: '' })).rejects.toThrow('handed in already');

  // No account is named here, so this is the team's doing; the learner was refused a status of
  // their own choice above.
  await db.query(`update requirement set status = 'matched'`);
  const answer = (number: string) =>
    db.query(`insert into project_message (user_id, project, text) values (1, $1, 'Which tea?')`, [number]);
  // A message has to name a request of the account it is for. "KN-2" was never handed in, so it is
  // refused, while "KN-1" passes.
  await expect(answer('KN-2')).rejects.toThrow('Account 1 has no request "KN-2"');
  await answer('KN-1');
  expect(await learner(select('requirement', 'title, status'))).toEqual([
    { title: 'Tea', status: 'matched' },
  ]);
  expect(await learner(select('project_message', 'role, text'))).toEqual([
    { role: 'team', text: 'Which tea?' },
  ]);
  // Two kinds of refusal: another account may ask and gets no rows, while a visitor may not read
  // these tables at all.
  for (const table of ['requirement', 'project_message']) {
    expect(await other(select(table))).toEqual([]);
    await expect(visitor(select(table))).rejects.toThrow('permission denied');
  }
  const forged = { project: 'KN-1', text: 'I am the team' };
  await expect(learner({ table: 'project_message', action: 'insert', rows: [forged] })).rejects.toThrow(
    'permission denied',
  );
  // Closing is allowed, but the empty title sent with it is ignored: the status changes and the
  // title is still "Tea" below.
  expect(await change({ status: 'closed', title: '' })).toEqual([{ status: 'closed' }]);
  expect(await learner(select('requirement', 'title'))).toEqual([{ title: 'Tea' }]);
});

test('a merchant is public once the team has approved it, and nothing slips in behind', async () => {
  const [merchant, other] = [as('anon-1'), as('2')];
  // Every row claims to be of "anon-1", whoever sends it. That is how account 2 comes to try
  // writing a stranger's profile below.
  const write = (table: string, onConflict: string, row: object): TableRequest => ({
    table,
    action: 'upsert',
    onConflict,
    rows: [{ user_id: 'anon-1', ...row }],
  });
  const profile = (row: object) => write('merchant', 'user_id', { company_name: 'Tea House', ...row });
  const product = (name: string) =>
    write('merchant_product', 'user_id,product_id', { product_id: 'a', name });
  const names = (who: typeof merchant) =>
    Promise.all([who(select('merchant', 'company_name')), who(select('merchant_product', 'name'))]);

  await merchant(profile({ status: 'pending', phone: '123' }));
  await merchant(product('Green tea'));
  expect(await names(other)).toEqual([[], []]);
  await expect(merchant(profile({ status: 'approved' }))).rejects.toThrow('row-level security');
  await expect(other(profile({ status: 'pending' }))).rejects.toThrow('row-level security');

  // This approves every merchant in the table. The next test adds more of them, so it has to come
  // after this one.
  await db.query(`update merchant set status = 'approved'`);
  expect(await names(other)).toEqual([[{ company_name: 'Tea House' }], [{ name: 'Green tea' }]]);
  // The phone number was sent with the profile but is kept in `merchant_contact`, which other
  // accounts can't read. The public row shows an empty one.
  expect(await other(select('merchant', 'phone'))).toEqual([{ phone: '' }]);
  await expect(other(select('merchant_contact'))).rejects.toThrow('permission denied');
  expect(await db.query('select phone from merchant_contact')).toEqual([{ phone: '123' }]);
  // What has been approved can't be swapped. The merchant first has to go back to pending, which
  // hides profile and products from others again, and can then write. The product has the same id,
  // so "Black tea" replaces "Green tea".
  await expect(merchant(product('Something else'))).rejects.toThrow('row-level security');
  await merchant(profile({ status: 'pending' }));
  await merchant(product('Black tea'));
  expect(await names(other)).toEqual([[], []]);
  expect(await names(merchant)).toEqual([[{ company_name: 'Tea House' }], [{ name: 'Black tea' }]]);
});

// Each entry has a table, the number of rows an account may add, and a maker of rows from the
// visitor's id and a running number.
test.each([
  ['user_feedback', 10, () => ({ email: 'a@example.com', message: 'Hello' })],
  ['analytics_event', 500, (id) => ({ session_id: id.padStart(24, '0'), kind: 'page_view', path: '/' })],
  ['class_consent', 100, () => ({ role: '', consent_version: '1', text_sha: '0'.repeat(64), granted: true })],
  ['merchant_product', 200, (id, i) => ({ user_id: `anon-${id}`, product_id: String(i) })],
] as [string, number, (id: string, i: number) => object][])(
  'visitors add to %s, but a few at a time',
  async (table, most, row) => {
    // `from` is where the numbering starts, so that later rows don't repeat the product ids of
    // earlier ones.
    const add = (id: string, count: number, from = 0) =>
      as(`anon-${id}`)({
        table,
        action: 'insert',
        rows: Array.from({ length: count }, (_, i) => ({ ...row(id, from + i) })),
      });
    // This runs again for each table in the same database, so it is an upsert: from the second
    // time on, both merchants exist.
    for (const id of ['a1', 'a2'])
      await as(`anon-${id}`)({
        table: 'merchant',
        action: 'upsert',
        rows: [{ company_name: 'Tea House' }],
        onConflict: 'user_id',
      });
    // With a limit of 10, a1 adds 9 and a2 adds 10, which shows that each account is counted by
    // itself. Two more would make 11 for a1 and are refused together; since one more still fits
    // afterwards, neither was kept. The eleventh is refused again.
    await add('a1', most - 1);
    await add('a2', most);
    await expect(add('a1', 2, most)).rejects.toThrow('Too many');
    await add('a1', 1, most);
    await expect(add('a1', 1, most + 1)).rejects.toThrow('Too many');
  },
);

/** The database as a page reaches it, over a line that loses the answer to the request of that place. */
function lineTo(id: string, loses: number) {
  // `loses` counts down over all requests of one line. With 1, the first answer arrives and the
  // second is replaced by a network error, though the database has already done the work. A line
  // made with -1 never reaches zero and loses nothing.
  const query = (request: TableRequest): Query => {
    // Each step of the chain makes a new query from a copy of the request. Nothing is sent until
    // `then` is called.
    const add = (change: Partial<TableRequest>) => query({ ...request, ...change });
    return {
      select: (columns = '*') => add({ columns }),
      eq: (column: string, value: unknown) => add({ filters: [...(request.filters ?? []), [column, value]] }),
      limit: (limit: number) => add({ limit }),
      // biome-ignore lint/suspicious/noThenProperty: like the SDK's, it is sent when it is awaited
      then: (done: (answer: unknown) => unknown) =>
        as(id)(request).then((data) =>
          done(loses-- === 0 ? { data: null, error: { code: 'network' } } : { data, error: null }),
        ),
    } as unknown as Query;
  };
  const from = (table: string) => ({
    select: (columns: string) => query({ table, action: 'select', columns }),
    insert: (row: object) => query({ table, action: 'insert', rows: [{ ...row }] }),
    update: (row: object) => query({ table, action: 'update', rows: [{ ...row }] }),
  });
  const rdb = { from } as unknown as CloudDatabase;
  return requirementService({ connect: async () => ({ ok: true, rdb, user: { id } }) });
}

test('a request reaches the team once, whichever answer is lost on the way', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const said = { id: 'message-1', role: 'user', text: 'Tea', files: [] };
  const payload = payloadOf([said], 'procurement', 'Buying products');
  // Each round loses a later answer, from the first to the sixth, and has an account of its own,
  // so that no draft of an earlier round is in the way.
  for (let loses = 0; loses < 6; loses++) {
    const account = String(100 + loses);
    const store = fakeStore();
    // The page has saved a draft already, and may not know its id.
    await lineTo(account, loses).createDraft(payload);
    keepRequest({ number: 'KN-1', remoteId: null, payload }, store);
    // A new line counts afresh, so with 0 both the first answer to saving the draft and the first
    // answer to sending are lost.
    const line = lineTo(account, loses);
    // A line loses one answer at most, so a few tries have to be enough. The limit ends the loop
    // if the request never leaves the store, and the next check then fails.
    for (let tries = 0; tries < 3 && numbersToSend(store).length; tries++) await sendRequests(line, store);
    expect(numbersToSend(store), `answer ${loses} lost`).toEqual([]);
    expect(await as(account)(select('requirement', 'number, status, title'))).toEqual([
      { number: 'KN-1', status: 'pending', title: 'Buying products' },
    ]);
    // A late save finds no draft and changes nothing.
    const [{ id }] = await as(account)(select('requirement', 'id'));
    expect(await lineTo(account, -1).updateDraft(id, { ...payload, title: 'Late' })).toEqual({
      ok: false,
      reason: 'NOT_DRAFT',
    });
  }
});
