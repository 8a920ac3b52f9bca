import type { ChatTurnRecord } from '../../../src/assistant/router.ts';
import type { Caller, Database } from '../../database.ts';

/** As many turns as a learner can look back on. */
const kept = 40;

type Row = { turns: ChatTurnRecord[]; memory: Record<string, unknown> };

/** The talk of a caller under a session's id; another caller with the same id has another one. */
export function conversation(database: Database, caller: Caller, sessionId: unknown) {
  const key = [caller.id, String(sessionId).slice(0, 100)];
  return {
    async read(): Promise<Row> {
      const [row] = await database.query<Row>(
        'select turns, memory from ai_conversation where caller = $1 and session_id = $2',
        key,
      );
      return row ?? { turns: [], memory: {} };
    },
    async add(before: Row, message: string, answer: string, memory: object): Promise<void> {
      const turns: ChatTurnRecord[] = [
        ...before.turns,
        { role: 'user', content: message },
        { role: 'assistant', content: answer },
      ];
      await database.query(
        `insert into ai_conversation (caller, session_id, turns, memory) values ($1, $2, $3, $4)
         on conflict (caller, session_id) do update
         set turns = excluded.turns, memory = excluded.memory, updated_at = now()`,
        [...key, JSON.stringify(turns.slice(-kept)), JSON.stringify(memory)],
      );
    },
  };
}
