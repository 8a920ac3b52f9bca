/** Serves a release to its learners, until it is told to end. The README lists the settings. */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { prepareAnswers } from '../src/assistant/answers/index.ts';
import { openAccounts } from './accounts.ts';
import { openDatabase } from './database.ts';
import { logFailure } from './http.ts';
import { mailer, noMailer } from './mailer.ts';
import { serveSite } from './server.ts';

const site = 'dist';
const {
  PORT = '8080',
  HOST: host,
  KORVA_DATA: data = join('.data', 'db'),
  KORVA_MAIL: mailServer,
  KORVA_HOSTING_ORIGIN: origin = '',
  KORVA_MAIL_FROM: from = `no-reply@${URL.canParse(origin) ? new URL(origin).hostname : 'localhost'}`,
} = process.env;

async function start() {
  if (!existsSync(site)) throw new Error(`There is no release in ${site}; make one with "npm run build".`);
  // Learners come once all is ready.
  prepareAnswers();
  const database = await openDatabase(data);
  const mails = mailServer ? mailer(database, mailServer, `KorvaNest <${from}>`) : undefined;
  if (!mails)
    console.warn('KORVA_MAIL names no mail server: nobody can sign up, and teachers hear of no booking.');
  if (!origin)
    console.warn('KORVA_HOSTING_ORIGIN is missing: mails name no address that learners can reach.');
  const mailbox = mails ?? noMailer;
  const backend = { database, accounts: openAccounts(database, mailbox), mailbox };
  const server = await serveSite({ site, port: Number(PORT), host, isRelease: true }, backend);
  console.log(`KorvaNest serves ${site} at http://${host ?? '127.0.0.1'}:${server.port}`);
  // Ends in the reverse order of the start: first no more requests, then the mailer, which works
  // with the database, and the database last.
  return async () => {
    await server.close();
    await mails?.close();
    await database.close();
  };
}

/**
 * Holds the function that ends everything, once the start is through. A failed start is logged and
 * ends the process with code 1.
 */
const running = start().catch((error) => {
  logFailure(error);
  process.exit(1);
});

let isEnding = false;
// It may come twice: from a terminal or a service manager, and again from npm.
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.on(signal, async () => {
    if (isEnding) return;
    isEnding = true;
    // A signal during the start waits here until all is open, so that nothing half-started is left
    // behind.
    const end = await running;
    await end();
    console.log('KorvaNest has ended.');
    process.exit();
  });
