/*
 * Checks the rights on the customer tables by running requests through `db.as` as staff, as
 * another account and as an anonymous login. The sample staff is opened first and its id read with
 * the server's own rights, since no caller may read the table `staff`.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openAccounts } from './accounts.ts';
import { type Database, openDatabase } from './database.ts';
import { mailbox } from './mailbox.ts';
import { openSampleStaff } from './sample-staff.ts';
import { tableStatements } from './statements.ts';

let db: Database;
beforeAll(async () => {
  db = await openDatabase('memory');
});
afterAll(() => db.close());

test('only the staff sees customers, and no page makes anybody staff', async () => {
  await openSampleStaff(db, await openAccounts(db, mailbox()), 'lotus2024');
  const [staff] = await db.query<{ id: string }>('select user_id::text as id from staff');
  // Builds statements as the table route does, so rights are tested the way a page would meet
  // them.
  const ask = async (id: string, request: object) =>
    JSON.parse(
      await db.as(
        { id, anonymous: id.startsWith('anon') },
        'en',
        tableStatements(db.catalogue, { columns: '*', ...request } as never),
      ),
    );
  const tables = ['customer', 'chat_log', 'sop_template', 'ai_check_result', 'training_scenario', 'stats'];
  for (const table of tables.map((name) => `crm_${name}`)) {
    const read = (id: string) => ask(id, { table, action: 'select' });
    // The name goes along so that a failure tells the table. Only `crm_stats` is expected to be
    // empty for the staff.
    expect([table, (await read(staff!.id)).length > 0]).toEqual([table, table !== 'crm_stats']);
    // Outsiders get an empty list here, not an error.
    expect([await read('4711'), await read('anon-1')]).toEqual([[], []]);
    await expect(ask(staff!.id, { table, action: 'insert', rows: [{ id: 'x' }] })).rejects.toThrow();
  }
  // The staff is refused as well: belonging to it gives no right to see or extend the list.
  for (const id of [staff!.id, '4711', 'anon-1']) {
    await expect(ask(id, { table: 'staff', action: 'select' })).rejects.toThrow('permission denied');
    await expect(ask(id, { table: 'staff', action: 'insert', rows: [{ user_id: 4711 }] })).rejects.toThrow(
      'permission denied',
    );
  }
});
