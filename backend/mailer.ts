import { createTransport } from 'nodemailer';
import type { Database } from './database.ts';
import { logFailure } from './http.ts';
import type { Mailbox } from './mailbox.ts';
import { Refusal } from './refusal.ts';

type Waiting = { id: string; recipient: string; subject: string; text: string };

/** Without a mail server nobody gets a code, and whoever asks for one is told. */
export const noMailer: Mailbox = {
  send: () => Promise.reject(new Refusal('smtp-not-configured', 'This server sends no mails.', 503)),
};

/**
 * Sends mails through the server at an `smtp://` address. They wait in the database until it has taken them, for a day, so that
 * none is lost with a process or a mail server that is away.
 */
export function mailer(database: Database, address: string, from: string) {
  const transport = createTransport(address, { from });

  async function deliver({ id, recipient, subject, text }: Waiting): Promise<void> {
    try {
      await transport.sendMail({ to: recipient, subject, text });
    } catch (error) {
      const { responseCode = 0, message } = error as { responseCode?: number; message: string };
      console.error(`A mail wasn't taken: ${message}`);
      // From 500 on the answer stays the same.
      if (responseCode < 500) return;
    }
    await database.query('delete from accounts.mail where id = $1', [id]);
  }

  /** Each mail is taken by one process, which has two minutes for it. */
  async function deliverAll(): Promise<void> {
    const mails = await database.query<Waiting>(
      `update accounts.mail set due_at = now() + interval '2 minutes' where id in (
         select id from accounts.mail where due_at <= now() order by id limit 50 for update skip locked
       ) returning id::text, recipient, subject, text`,
    );
    await Promise.all(mails.map(deliver));
  }

  let sending: Promise<unknown> = Promise.resolve();
  const start = () => {
    sending = Promise.all([sending, deliverAll().catch(logFailure)]);
  };
  const timer = setInterval(start, 60_000);

  return {
    async send({ to, subject, text }: Parameters<Mailbox['send']>[0]) {
      await database.query('insert into accounts.mail (recipient, subject, text) values ($1, $2, $3)', [
        to,
        subject,
        text,
      ]);
      start();
    },
    async close() {
      clearInterval(timer);
      await sending;
      transport.close();
    },
  };
}
