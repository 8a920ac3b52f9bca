/*
 * Keeps mails in memory instead of sending them, and serves them as JSON and as a page. `send` and
 * the pages share one list, which is lost when the process ends.
 */
import { Hono } from 'hono';
import { escapeMarkup } from '../src/lib/text.ts';

export type Mail = { to: string; subject: string; text: string; at: string };
/** Where the server puts its mails. */
export type Mailbox = { send(mail: Omit<Mail, 'at'>): Promise<void> };

/** Mails stay here: `/dev/mail` shows them, newest first. */
export function mailbox() {
  const mails: Mail[] = [];
  const pages = new Hono()
    .get('/dev/mail.json', (c) => c.json(mails))
    .get('/dev/mail', (c) => c.html(page(mails)));
  return {
    pages,
    async send(mail: Omit<Mail, 'at'>) {
      mails.unshift({ ...mail, at: new Date().toISOString() });
      // The newest are at the front, so cutting the length drops the oldest: the 201st mail pushes
      // out the first. The minimum keeps a short list from being stretched with empty places.
      mails.length = Math.min(mails.length, 200);
    },
  };
}

/** Addresses within escaped text can be followed. */
const linked = (text: string) => text.replace(/https?:\/\/[^\s<]+/g, '<a href="$&">$&</a>');

function page(mails: Mail[]): string {
  // Text is escaped before `linked` adds its tags; the other way round, the links themselves would
  // be escaped and show as plain markup.
  const items = mails.map(
    ({ to, subject, text, at }) => `<article>
      <h2>${escapeMarkup(subject)}</h2>
      <small>${escapeMarkup(to)} · <time>${at.slice(0, 19).replace('T', ' ')}</time></small>
      <p>${linked(escapeMarkup(text))}</p>
    </article>`,
  );
  // The page loads itself again every 5 seconds, so new mails appear without a script.
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta http-equiv="refresh" content="5">
<title>Local mailbox</title>
<style>
  body { max-width: 40rem; margin: 2rem auto; padding: 0 1rem; font: 16px/1.5 system-ui; color: #0f2a3a; background: #f4f9f8 }
  article { margin: 1rem 0; padding: 1rem; background: #fff; border: 1px solid #dfe9e7; border-radius: 10px }
  h2 { margin: 0; font-size: 1.1rem }
  small { color: #55697a }
  p { margin: .5rem 0 0; white-space: pre-line; overflow-wrap: anywhere }
</style>
<h1>Local mailbox</h1>
${items.join('\n') || '<p>No mail yet. What the server sends on this machine arrives here.</p>'}
</html>`;
}
