/*
 * Inserts the feedback form into `user_feedback` and shows how it went. `send` throws both when
 * the service can't be had and when the insert fails, so the submit handler needs a single `catch`
 * to show the failure note.
 */
import { serviceContext } from '@/cloud/context';
import { readSession } from '@/cloud/session-record';

const find = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;

const form = find<HTMLFormElement>('feedbackForm');
const message = find<HTMLTextAreaElement>('feedbackText');
const email = find<HTMLInputElement>('feedbackEmail');
const failed = find('feedbackFailed');

email.value = readSession()?.email ?? '';

async function send(): Promise<void> {
  const cloud = await serviceContext();
  if (!cloud.ok) throw new Error(cloud.reason);
  const row = { email: email.value, message: message.value };
  const { error } = await cloud.rdb.from('user_feedback').insert(row);
  if (error) throw error;
}

form.addEventListener('submit', async (event) => {
  event.preventDefault();
  const button = form.querySelector('button')!;
  button.disabled = true;
  failed.hidden = true;
  try {
    await send();
    form.hidden = true;
    find('feedbackSent').hidden = false;
  } catch {
    failed.hidden = false;
  }
  // Reached after success and failure alike, because the `catch` lets no error of `send` through.
  button.disabled = false;
});
