/*
 * Hands the recording to the recogniser and turns a thrown error into a reply with a reason, so
 * that callers needn't catch anything.
 */
import type { AiRouterReplyRecord } from '../../../src/assistant/router.ts';
import { transcribe } from '../../recognition.ts';
import type { Refusal } from '../../refusal.ts';
import type { CloudFunction } from '../index.ts';

/** Turns a recorded sentence into text. */
export const asr: CloudFunction = ({ audioWavBase64 }): AiRouterReplyRecord => {
  try {
    return { ok: true, text: transcribe(audioWavBase64) };
  } catch (error) {
    const { code, message } = error as Refusal;
    // Any other code, or none, counts as a failed recognition.
    const reason = code === 'recognition-unavailable' ? 'ASR_UNAVAILABLE' : 'ASR_FAILED';
    return { ok: false, text: '', reason, error: message };
  }
};
