import texts from 'texts:records';
import type {} from '@/frame/dialogs';
import { phrases } from '@/i18n/phrases';

const say = phrases<{ notKept: string }>(texts);

/** Tells the learner that an answer stands nowhere: neither on the device nor in the account. */
export function tellNotKept(): void {
  globalThis.window?.showToast?.(say('notKept'), 8000);
}
