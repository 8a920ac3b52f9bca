import { sdkFailure } from '@/cloud/cloudbase';
import { withTimeout } from '@/cloud/time-out';
import type {} from '@/frame/dialogs';
import { t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import type { KorvaAuth } from './auth-service';
import { errorText } from './errors';

/** What the forms of the account pages have in common. */

export function notify(message: string): void {
  if (window.showToast) window.showToast(message);
  else window.alert(message);
}

/** The account service; it is missing when its script could not be loaded. */
export function accountService(): KorvaAuth {
  if (!window.KorvaAuth) throw new Error(sdkFailure);
  return window.KorvaAuth;
}

/** Nobody waits for ever for a backend that has stopped answering. */
export const inTime = <T>(operation: Promise<T>) => withTimeout(operation, 30_000, '账户操作');

export const field = byId<HTMLInputElement>;

/**
 * Tells what is wrong. The notice passes, and a phone's keyboard can cover it, so the message also stays in the form
 * until the next try, and the field at fault is marked.
 */
export function refuse(form: HTMLFormElement, message: string, at?: HTMLElement): void {
  accept(form);
  notify(message);
  const line = form.querySelector<HTMLElement>('.auth-problem');
  if (line) {
    line.textContent = message;
    line.hidden = false;
    line.scrollIntoView({ block: 'nearest' });
  }
  at?.setAttribute('aria-invalid', 'true');
  at?.focus();
}

/** Takes back what `refuse` has shown. */
export function accept(form: HTMLFormElement): void {
  for (const marked of form.querySelectorAll('[aria-invalid]')) marked.removeAttribute('aria-invalid');
  const line = form.querySelector<HTMLElement>('.auth-problem');
  if (line) line.hidden = true;
}

/** The button waits, with another label, until the work has ended in whatever way. */
export async function whileBusy(button: HTMLButtonElement, label: string, work: () => Promise<void>) {
  const usual = button.textContent;
  button.disabled = true;
  button.textContent = label;
  try {
    await work();
  } finally {
    button.disabled = false;
    button.textContent = usual;
  }
}

/** Goes to the next page. Until this one is gone, its button stays busy. */
export function leaveTo(address: string): Promise<unknown> {
  location.href = address;
  return new Promise((gone) => addEventListener('pagehide', gone, { once: true }));
}

/** Sends a form: its button waits, and what goes wrong is told. */
export async function attempt(form: HTMLFormElement, label: string, work: () => Promise<void>) {
  accept(form);
  try {
    await whileBusy(form.querySelector('.auth-submit')!, label, work);
  } catch (failure) {
    refuse(form, errorText(failure));
  }
}

/** Switches a password between hidden and readable. */
export function bindPasswordToggle(passwordId: string, buttonId: string): void {
  const password = document.getElementById(passwordId) as HTMLInputElement | null;
  const button = document.getElementById(buttonId);
  if (!password || !button) return;
  button.addEventListener('click', () => {
    const show = password.type === 'password';
    password.type = show ? 'text' : 'password';
    button.textContent = show ? '🙈' : '👁';
    button.setAttribute('aria-pressed', String(show));
  });
}

/** Keeps the code button waiting for a minute; the result ends the wait early. */
export function beginCountdown(button: HTMLButtonElement): () => void {
  let seconds = 60;
  const show = () => {
    button.textContent = t('auth.resendIn', '{{seconds}} 秒后重发', { seconds });
  };
  const end = () => {
    clearInterval(timer);
    button.textContent = t('auth.resendCode', '重新获取');
    button.disabled = false;
  };
  const timer = setInterval(() => {
    seconds--;
    if (seconds > 0) show();
    else end();
  }, 1000);
  button.disabled = true;
  show();
  return end;
}
