import { openAccounts } from './accounts.ts';
import { openDatabase } from './database.ts';
import { openDemo } from './demo.ts';
import { mailbox } from './mailbox.ts';
import { openSampleStaff } from './sample-staff.ts';
import { openSampleTeachers } from './sample-teachers.ts';
import { type SiteOptions, serveSite } from './server.ts';

/** `data` names the database, as `openDatabase` takes it. */
export type ServerOptions = SiteOptions & { data?: string };

/** Serves a site on this machine, with an open mailbox, and accounts and teachers to look around with. */
export async function startServer({ data = 'memory', ...options }: ServerOptions) {
  const database = await openDatabase(data);
  try {
    const mails = mailbox();
    const accounts = openAccounts(database, mails);
    const demo = await openDemo(database, accounts);
    await openSampleTeachers(database);
    const staff = await openSampleStaff(database, accounts, demo.password);
    const server = await serveSite(options, { database, accounts, mailbox: mails, pages: mails.pages });
    return {
      port: server.port,
      demo,
      staff,
      async close() {
        await server.close();
        await database.close();
      },
    };
  } catch (error) {
    await database.close();
    throw error;
  }
}
