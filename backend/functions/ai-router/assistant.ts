/*
 * Answers one message from the stored memory of the talk, then stores the new turns and memory
 * before it replies.
 */
import { answerVisitor } from '../../../src/assistant/answers/assistant/index.ts';
import type { AiRouterReplyRecord, AssistantTurn } from '../../../src/assistant/router.ts';
import type { CloudFunction } from '../index.ts';
import { assistantLimit } from './allowance.ts';
import { conversation } from './conversation.ts';

/** A turn of the talk with the public assistant. */
export const assistantTurn: CloudFunction = async (
  data,
  { caller, database },
): Promise<AiRouterReplyRecord> => {
  // A refused turn ends here, before the talk is read or changed.
  const reason = await assistantLimit(database, caller);
  if (reason) return { ok: false, reason };
  const { message, session_id, ui_lang, attachments } = data as Partial<AssistantTurn>;
  // The request's types aren't checked before, so a missing message becomes empty text and
  // attachments that aren't a list are dropped.
  const turn = {
    message: String(message ?? '').slice(0, 4000),
    ui_lang,
    attachments: Array.isArray(attachments) ? attachments : [],
  };
  const talk = conversation(database, caller, session_id);
  const before = await talk.read();
  const { text, memory } = answerVisitor(turn, before.memory);
  await talk.add(before, turn.message, text, memory);
  return { ok: true, text };
};
