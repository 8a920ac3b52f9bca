/*
 * Sends one chat message to the cloud function of the assistant and gives back its reply, which
 * may lack any field. A missing cloud library, a failed call or a wait that is too long rejects
 * the promise, so the caller has to catch.
 */
import type {} from '@/cloud/cloudbase';
import { withTimeout } from '@/cloud/time-out';
import type { LearnerKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import {
  type AiRouterReplyRecord,
  type AssistantAttachmentRecord,
  type AssistantTurn,
  aiRouter,
  type ChatTurnRecord,
} from '../router';
import { newSessionId } from './rules';
import { locale } from './texts';

const sessionKey = 'korv_ai_sid' as LearnerKey<'later'>;

/** The id under which this device talks with the assistant. */
function sid(store = safeStore()): string {
  const kept = readText(store, sessionKey);
  if (kept) return kept;
  const made = newSessionId();
  // Where storage refuses the write, a fresh id would differ on each message, so one fixed id is
  // used instead.
  return writeText(store, sessionKey, made) ? made : 'v1_anon';
}

/** A model may take long, above all with pictures; after this nobody waits any more. */
const patience = 60_000;

export async function callAssistant(
  message: string,
  turns: ChatTurnRecord[],
  attachments: AssistantAttachmentRecord[],
): Promise<Partial<AiRouterReplyRecord>> {
  if (!window.KorvaCloud?.init) throw new Error('NO_SDK');
  const app = await window.KorvaCloud.init();
  if (!app?.callFunction) throw new Error('NO_APP');
  // The caller has already added the message to the turns, so it is also the last of the six in
  // the history.
  const data: AssistantTurn = {
    action: 'chat',
    scene: 'assistant',
    message,
    session_id: sid(),
    history: turns.slice(-6),
    ui_lang: locale(),
    ...(attachments.length && { attachments }),
  };
  const request = app.callFunction<AiRouterReplyRecord>({ name: aiRouter, data });
  const answer = await withTimeout(request, patience, aiRouter);
  // The reply may come wrapped in result or bare. Nothing at all becomes an empty record, which
  // failureOf reports as a network failure.
  return answer?.result ?? answer ?? {};
}
