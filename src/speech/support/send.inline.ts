/*
 * Sends the feedback form to the `user_feedback` table and shows how it went. The `ok` of the
 * request decides all three parts: the form gives way to the thanks, or it stays, text included,
 * with the failure note.
 */
import { requester, serviceContext } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import { readSession } from '@/cloud/session-record';
import { byId } from '@/lib/page/by-id';

const form = byId<HTMLFormElement>('feedbackForm');
const message = byId<HTMLTextAreaElement>('feedbackText');
const email = byId<HTMLInputElement>('feedbackEmail');
const send = requester('feedback', serviceContext);

email.value = readSession()?.email ?? '';

form.addEventListener('submit', async (event) => {
  event.preventDefault();
  const button = form.querySelector('button')!;
  // Locked until the answer, so a double click can't insert two rows.
  button.disabled = true;
  byId('feedbackFailed').hidden = true;
  const row = { email: email.value, message: message.value };
  const { ok } = await send('message', (cloud) => dataOf(cloud.from('user_feedback').insert(row)));
  button.disabled = false;
  form.hidden = ok;
  byId('feedbackSent').hidden = !ok;
  byId('feedbackFailed').hidden = ok;
});
