/*
 * Carries everything the page asks of the AI teacher to one cloud function and brings back a reply
 * record. The three sending methods only shape their data and hand it to `call`, which starts the
 * cloud app, makes the request under the time limit and turns a failure at any step into a record
 * with a `reason`. The cloud is looked up again at each call, so the service can be made before
 * the cloud is there. `getAuthDiagnostics` takes its own path and answers with booleans alone.
 */
import type { KorvaCloud } from '@/cloud/cloudbase';
import { messageOf } from '@/cloud/request';
import type { CloudUser } from '@/cloud/sdk';
import { withTimeout } from '@/cloud/time-out';
import {
  type AiRouterReplyRecord,
  aiRouter,
  type TeacherHistory,
  type TeacherOptions,
  type TeacherTurn,
  type Transcription,
} from '../router';

export type AuthDiagnostics = Record<
  'isConfigured' | 'currentUserExists' | 'userIdExists' | 'sessionExists',
  boolean
>;

/** The way to the AI teacher. Nothing here ever rejects: a failure is an answer with `ok` false and a `reason`. */
export interface AIService {
  sendTeacherMessage(
    message: string,
    sessionId?: string,
    options?: TeacherOptions,
  ): Promise<AiRouterReplyRecord>;
  getTeacherHistory(sessionId?: string): Promise<AiRouterReplyRecord>;
  transcribe(audioWavBase64: string): Promise<AiRouterReplyRecord>;
  /** Whether calls will carry a login, to look up from the console. */
  getAuthDiagnostics(): Promise<AuthDiagnostics>;
}

declare global {
  interface Window {
    KorvaAIService?: Readonly<AIService>;
  }
}

/** A model may think for long; after this a learner would rather ask again. */
const patience = 30_000;
const optionNames = ['mode', 'history', 'image_caption', 'image_stage'] as const;

export function aiService(
  cloud: () => KorvaCloud | undefined = () => window.KorvaCloud,
  timeLimit = patience,
): Readonly<AIService> {
  // Gives undefined both for a missing cloud and for one that is not configured, so callers have
  // one case to test.
  const configured = () => {
    const found = cloud();
    return found?.isConfigured() ? found : undefined;
  };

  async function call(data: TeacherTurn | TeacherHistory | Transcription): Promise<AiRouterReplyRecord> {
    try {
      const app = await configured()?.init();
      // Without a configured cloud the optional call skips `init`, so `app` is undefined and the
      // answer is NOT_CONFIGURED.
      if (!app) return { ok: false, reason: 'NOT_CONFIGURED' };
      if (!app.callFunction) return { ok: false, reason: 'CALL_FUNCTION_UNSUPPORTED' };
      const request = app.callFunction<AiRouterReplyRecord | null>({ name: aiRouter, data });
      // The limit covers the function call alone; the time `init` takes is not counted in it.
      const answer = await withTimeout(request, timeLimit, aiRouter);
      // A missing or null `result` becomes EMPTY_RESPONSE. Any other result is passed on as it
      // came, even one whose own `ok` is false.
      return answer?.result ?? { ok: false, reason: 'EMPTY_RESPONSE' };
    } catch (error) {
      return { ok: false, reason: 'CALL_FUNCTION_FAILED', error: messageOf(error) };
    }
  }

  // `||` sends an empty id to the default too, and messages and history both pass through here, so
  // they meet in the same session.
  const session = (id?: string) => id || 'teacher-default';

  return Object.freeze({
    sendTeacherMessage(message, sessionId, options = {}) {
      // Picks the known options that have a value: `{ mode: 'chat', history: undefined }` adds
      // `mode` alone to the request, and a name outside `optionNames` is dropped.
      const given = optionNames.filter((name) => options?.[name] !== undefined);
      return call({
        scene: 'teacher',
        message,
        session_id: session(sessionId),
        ...Object.fromEntries(given.map((name) => [name, options[name]])),
      });
    },
    getTeacherHistory: (sessionId) =>
      call({ scene: 'teacher', action: 'history', session_id: session(sessionId) }),
    transcribe: (audioWavBase64) => call({ action: 'asr', audioWavBase64 }),

    async getAuthDiagnostics() {
      const none = { currentUserExists: false, userIdExists: false, sessionExists: false };
      const found = configured();
      if (!found) return { isConfigured: false, ...none };
      try {
        const { auth } = await found.init();
        // A failing `getCurrentUser` counts as no answer, so the session can still supply the
        // user. A failing `getSession`, or an app without `auth`, ends in the catch, which reports
        // a configured cloud and no login.
        const [session, answer] = await Promise.all([
          auth!.getSession().then(({ data }) => data?.session),
          auth!.getCurrentUser?.().catch(() => null),
        ]);
        const user = userIn(answer) ?? session?.user;
        return {
          isConfigured: true,
          currentUserExists: !!user,
          userIdExists: !!user?.id,
          sessionExists: !!session,
        };
      } catch {
        return { isConfigured: true, ...none };
      }
    },
  } satisfies AIService);
}

/** SDKs give the current user by itself, as `user`, or as `data.user`. */
function userIn(answer: unknown): CloudUser | undefined {
  const given = answer as (CloudUser & { user?: CloudUser; data?: { user?: CloudUser } }) | null | undefined;
  if (!given) return undefined;
  // An object with a `user` or `data` key is a wrapper even when it holds nobody: `{ data: { user:
  // null } }` gives undefined, not the wrapper itself, and the caller then turns to the session.
  if ('user' in given || 'data' in given) return given.user ?? given.data?.user ?? undefined;
  return given;
}
