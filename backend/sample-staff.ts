import { sampleCrm } from '../src/discover/crm/sample.ts';
import type { Accounts } from './accounts.ts';
import type { Database } from './database.ts';
import { tableStatements } from './statements.ts';

/** `lastFollow` is kept as `last_follow`. */
const rowOf = (record: object): object =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`),
      value,
    ]),
  );

/** An account of the staff, with customers to look at, on this machine. A release has only those that its team enters. */
export async function openSampleStaff(database: Database, accounts: Accounts, password: string) {
  const email = 'staff@example.com';
  const id = await accounts.provide(email, password);
  await database.query('insert into staff (user_id, name) values ($1, $2) on conflict do nothing', [
    id,
    email,
  ]);

  const rows: Record<string, object[]> = {
    crm_customer: sampleCrm.getCustomers().map(rowOf),
    crm_chat_log: sampleCrm.getChatLogs().map(rowOf),
    crm_sop_template: sampleCrm.getSopTemplate(),
    crm_ai_check_result: sampleCrm.getAiCheckResults().map(rowOf),
    // Its columns have the names of the sample.
    crm_training_scenario: sampleCrm.getTrainingScenarios(),
  };
  for (const [table, list] of Object.entries(rows)) {
    const [known] = await database.query(`select from ${table} limit 1`);
    if (known) continue;
    for (const { sql, values } of tableStatements(database.catalogue, {
      table,
      action: 'insert',
      rows: list as Record<string, unknown>[],
    }))
      await database.query(sql, values);
  }
  return { email, password };
}
