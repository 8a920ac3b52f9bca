import type { LearnerKey } from '@/lib/device/keys';
import { readText, safeStore } from '@/lib/device/storage';
import type { AiRouterReplyRecord, ChatTurnRecord, TeacherMode } from '../router';
import type {} from '../service/ai-service';
import type {} from './page-names';

export type Ask = (text: string, mode?: TeacherMode, picture?: string) => Promise<AiRouterReplyRecord>;

/** The id under which a learner talks with the teacher. */
export const sessionKey = 'teacherSessionId' as LearnerKey<'later'>;

/** Sends what is said in exercises, spoken messages and calls, with the turns before it. */
export function conversation(): Ask {
  let turns: ChatTurnRecord[] = [];

  return async function ask(text, mode = 'chat', picture) {
    const session = window.sessionId || readText(safeStore(), sessionKey) || `teacher-${Date.now()}`;
    const history = turns.slice(-8);
    turns.push({ role: 'user', content: text });
    const reply = await window.KorvaAIService!.sendTeacherMessage(text, session, {
      mode,
      history,
      ...(picture && { image_caption: picture, image_stage: 'ask' }),
    });
    if (reply.ok && reply.text)
      turns = [...turns, { role: 'assistant' as const, content: reply.text }].slice(-16);
    return reply;
  };
}
