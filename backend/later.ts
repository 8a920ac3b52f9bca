import type { Database } from './database.ts';

/** For tests: lets minutes pass for what the server keeps for a while. */
export async function later(database: Database, minutes: number): Promise<void> {
  for (const table of ['pass', 'turn'])
    await database.query(`update accounts.${table} set until = until - make_interval(mins => $1)`, [minutes]);
}
