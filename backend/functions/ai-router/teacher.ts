/*
 * Runs the talk with the teacher: a turn is first counted against the allowance, then answered
 * from the stored memory, and saved before the reply goes out. Reading the history uses up no
 * turn.
 */
import { answerLearner } from '../../../src/assistant/answers/index.ts';
import type { AiRouterReplyRecord, TeacherHistory, TeacherTurn } from '../../../src/assistant/router.ts';
import type { Caller, Database } from '../../database.ts';
import type { CloudFunction } from '../index.ts';
import { teacherLimit } from './allowance.ts';
import { conversation } from './conversation.ts';

/** A first talk begins at the level that the learner's account has. */
async function levelOfAccount(database: Database, { id, anonymous }: Caller): Promise<object> {
  if (anonymous) return {};
  const [profile] = await database.query<{ level: number }>(
    'select hsk_level as level from user_profile where user_id = $1',
    [id],
  );
  // Keeps the level between 1 and 6 for stored levels from 0 up: 9 becomes 6, and 0 or a missing
  // profile becomes 1.
  return { seen: [], level: Math.min(6, profile?.level || 1) };
}

/** A turn of the talk with the AI teacher. */
export const teacherTurn: CloudFunction = async (
  data,
  { caller, database, address, language },
): Promise<AiRouterReplyRecord> => {
  const { reason, left } = await teacherLimit(database, caller, address);
  if (reason) return { ok: false, reason, error_code: reason };
  const turn = data as TeacherTurn;
  const message = String(turn.message ?? '').slice(0, 2000);
  const talk = conversation(database, caller, turn.session_id);
  const before = await talk.read();
  // The account's level matters only until the first turn is stored; from then on the talk's own
  // memory counts.
  const known = before.turns.length ? before.memory : await levelOfAccount(database, caller);
  // The checked values come after the spread, so a request can't set its own language or number of
  // turns left.
  const { text, memory } = answerLearner({ ...turn, message, language, left }, known);
  await talk.add(before, message, text, memory);
  return { ok: true, text };
};

export const teacherHistory: CloudFunction = async (
  data,
  { caller, database },
): Promise<AiRouterReplyRecord> => {
  // A session without a stored talk gives an empty list.
  const { turns } = await conversation(database, caller, (data as TeacherHistory).session_id).read();
  return { ok: true, history: turns };
};
