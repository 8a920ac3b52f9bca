import { answerLearner } from '../../../src/assistant/answers/index.ts';
import type { AiRouterReplyRecord, TeacherHistory, TeacherTurn } from '../../../src/assistant/router.ts';
import type { CloudFunction } from '../index.ts';
import { teacherLimit } from './allowance.ts';
import { conversation } from './conversation.ts';

/** A turn of the talk with the AI teacher. */
export const teacherTurn: CloudFunction = async (
  data,
  { caller, database, address, language },
): Promise<AiRouterReplyRecord> => {
  const reason = await teacherLimit(database, caller, address);
  if (reason) return { ok: false, reason, error_code: reason };
  const turn = data as TeacherTurn;
  const message = String(turn.message ?? '').slice(0, 2000);
  const talk = conversation(database, caller, turn.session_id);
  const before = await talk.read();
  const { text, memory } = answerLearner({ ...turn, message, language }, before.memory);
  await talk.add(before, message, text, memory);
  return { ok: true, text };
};

export const teacherHistory: CloudFunction = async (
  data,
  { caller, database },
): Promise<AiRouterReplyRecord> => {
  const { turns } = await conversation(database, caller, (data as TeacherHistory).session_id).read();
  return { ok: true, history: turns };
};
