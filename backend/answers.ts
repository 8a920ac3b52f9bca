import type { Caller } from './database.ts';
import type { Statement } from './statements.ts';

type Query = (sql: string, values: unknown[]) => Promise<{ rows: unknown[] }>;

/** Runs statements within a transaction, with the caller's rights, and gives their rows as one JSON list. */
export async function answersFor(
  query: Query,
  { id, anonymous }: Caller,
  language: string,
  statements: Statement[],
): Promise<string> {
  await query(
    `select set_config('role', $1, true), set_config('app.caller', $2, true), set_config('app.language', $3, true)`,
    [anonymous ? 'visitor' : 'learner', id, language],
  );
  const lists: string[] = [];
  for (const { sql, values } of statements) {
    const [answer] = (await query(sql, values)).rows as { rows: string }[];
    if (answer) lists.push(answer.rows.slice(1, -1));
  }
  return `[${lists.filter(Boolean).join()}]`;
}
