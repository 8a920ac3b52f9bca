import type { AiRouterReplyRecord } from '../router';
import type {} from './page-names';

/**
 * Lets the teacher write until the answer is there, then shows it, or why there is none. `lost` is what to say when the way to
 * the teacher is broken.
 */
export async function showAnswer(asked: Promise<AiRouterReplyRecord>, lost: string): Promise<void> {
  window.showTyping?.();
  let text: string | undefined;
  try {
    const reply = await asked;
    if (reply.ok && reply.text) text = reply.text;
    // Nobody is busy when the device itself is offline.
    else if (navigator.onLine) text = window.korvErr?.(reply);
  } catch {}
  window.hideTyping?.();
  window.addMessage?.(text ?? lost);
}
