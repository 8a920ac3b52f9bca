/*
 * Runs the accounts against one database in memory that all tests share, with sent mails caught in
 * `mails` instead of leaving the process. A test signs up, reads the code from the newest mail and
 * hands it to `verify`, or signs in by password or anonymously. `later` moves the time on, each
 * time just past a limit or lifetime set in accounts.ts. Since counters and accounts stay from one
 * test to the next, each test uses addresses of its own.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Accounts, openAccounts } from './accounts.ts';
import { type Database, openDatabase } from './database.ts';
import { later } from './later.ts';
import type { Mail } from './mailbox.ts';

const password = 'lotus2024';
let db: Database;
let accounts: Accounts;
/**
 * Newest first: the mailbox below puts each mail in front, so `mails[0]` is the one the last
 * sign-up caused.
 */
const mails: Omit<Mail, 'at'>[] = [];

beforeAll(async () => {
  db = await openDatabase('memory');
  // `void` drops the new length that `unshift` returns, since `send` promises nothing.
  accounts = openAccounts(db, { send: async (mail) => void mails.unshift(mail) });
});
afterAll(() => db.close());

/**
 * Finds the code in any language, as the minutes in the text have two digits and the code six. It
 * throws if no mail has been sent yet.
 */
const code = () => mails[0]!.text.match(/\d{6}/)![0];
const refused = (code: string) => expect.objectContaining({ code });

test('a code makes the account once, within ten minutes', async () => {
  const { request } = await accounts.signUp(' Lin@Example.com', password, 'en');
  expect(mails[0]).toMatchObject({ to: 'lin@example.com', subject: 'Your KorvaNest code' });
  // Eleven minutes are just past the ten that a code lives.
  await later(db, 11);
  await expect(accounts.verify(request, code())).rejects.toEqual(refused('otp-expired'));

  // The address is still free: the first sign-up made no account, as its code never came back in
  // time.
  const again = await accounts.signUp('lin@example.com', password, 'fr');
  const { user } = await accounts.verify(again.request, code());
  expect(user).toEqual({ id: expect.stringMatching(/^\d+$/), email: 'lin@example.com', is_anonymous: false });
  // The first `verify` used the pass up, so this one ends before `create` could answer that the
  // address is taken.
  await expect(accounts.verify(again.request, code())).rejects.toEqual(refused('otp-expired'));
  await expect(accounts.signUp('lin@example.com', password, 'fr')).rejects.toEqual(
    refused('email-already-exists'),
  );
});

test('a code can be tried five times', async () => {
  const { request } = await accounts.signUp('guess@example.com', password, 'fr');
  // The code is random and may be 000000 itself; then another wrong one is needed.
  const wrong = code() === '000000' ? '111111' : '000000';
  for (let i = 0; i < 5; i++)
    await expect(accounts.verify(request, wrong)).rejects.toEqual(refused('invalid-otp'));
  // Even the right code comes too late as the sixth try, because tries are counted before the code
  // is compared.
  await expect(accounts.verify(request, code())).rejects.toEqual(refused('otp-expired'));
});

test('codes and wrong passwords are limited, for a while', async () => {
  for (let i = 0; i < 5; i++) await accounts.signUp('many@example.com', password, 'fr');
  await expect(accounts.signUp('many@example.com', password, 'fr')).rejects.toEqual(
    refused('resource-exhausted'),
  );
  await later(db, 11);
  const { request } = await accounts.signUp('many@example.com', password, 'fr');
  await accounts.verify(request, code());

  // All eleven start at once. Ten may reach the password check, and counting first keeps the
  // eleventh from slipping through while the others are still hashing.
  const guesses = Array.from({ length: 11 }, () => accounts.signIn('many@example.com', 'wrong'));
  // A guess that got in would leave a session in the list instead of a code and fail the
  // comparison.
  const answers = await Promise.all(guesses.map((guess) => guess.catch(({ code }) => code)));
  expect(answers).toEqual([...Array(10).fill('invalid-password'), 'resource-exhausted']);
  await expect(accounts.signIn('many@example.com', password)).rejects.toEqual(refused('resource-exhausted'));
  // The anonymous login gives this sign-in a device key of its own, while the blocked one falls
  // back to the missing address. Of the hundred tries for the network only ten are taken.
  const { access_token: accessToken } = await accounts.signInAnonymously();
  const { user } = await accounts.signIn('many@example.com', password, { accessToken });
  expect(user.email, 'the owner on another device').toBe('many@example.com');
  // The sign-in above cleared only its own device, so the blocked one has to wait out its 15
  // minutes.
  await later(db, 16);
  expect((await accounts.signIn('many@example.com', password)).user.email).toBe('many@example.com');
});

test.each([
  ['nobody@example.com', password, 'user-not-found'],
  ['no address', password, 'invalid-email'],
  [{ $ne: '' }, password, 'invalid-email'],
])('signing in as %j fails', async (email, given, code) => {
  await expect(accounts.signIn(email, given)).rejects.toEqual(refused(code));
});

// One value for each rule: six characters, no digit, no letter, not a string.
test.each(['short1', 'onlyletters', '1234567890', 5])('the password %j is too weak', async (given) => {
  await expect(accounts.signUp('new@example.com', given, 'fr')).rejects.toEqual(refused('password-too-weak'));
});

test('a login is renewed by its refresh token until it is signed out', async () => {
  const first = await accounts.signInAnonymously();
  const id = String(first.user.id);
  // Account ids are digits only, so an anonymous id with another character can't be taken for one.
  expect(id).toMatch(/\D/);
  await later(db, 61);
  await expect(accounts.callerOf(first.access_token)).rejects.toEqual(refused('login-expired'));
  const second = await accounts.refresh(first.refresh_token);
  expect(await accounts.callerOf(second.access_token)).toEqual({ id, anonymous: true });
  await accounts.signOut(second.refresh_token);
  // The access token is still within its 60 minutes; it ends early because it was issued under the
  // digest of the refresh token that has just been signed out.
  await expect(accounts.callerOf(second.access_token)).rejects.toEqual(refused('login-expired'));
  await expect(accounts.refresh(second.refresh_token)).rejects.toEqual(refused('login-ended'));
});

test('an account can be forgotten, with all that belongs to it', async () => {
  const email = 'forget@example.com';
  const id = await accounts.provide(email, password);
  const { refresh_token } = await accounts.signIn(email, password);
  await db.query(`insert into check_in (user_id, day) values ($1, '2027-01-01')`, [id]);
  await db.query('insert into user_feedback (email, message) values ($1, $1)', [email]);
  await db.query(`insert into merchant (user_id, company_name) values ($1, 'Lotus')`, [id]);
  // Counts the rows in the public tables whose text, taken as a whole row, contains the id or the
  // address. A new table is covered without a change here. The account and its logins lie in the
  // schema `accounts` and are not counted, so three inserts make three.
  const left = async () => {
    const tables = await db.query<{ name: string }>(
      `select oid::regclass::text as name from pg_class where relkind = 'r' and relnamespace = 'public'::regnamespace`,
    );
    // `select from` without columns still gives one empty row for each match, and their number is
    // all that is needed.
    const found = await Promise.all(
      tables.map(({ name }) =>
        db.query(`select from ${name} t where t::text ~ $1`, [`${id}|${email}`]).then(({ length }) => length),
      ),
    );
    return found.reduce((sum, rows) => sum + rows);
  };
  expect(await left()).toBe(3);
  // The capital letter checks that the address is found whatever its case.
  await db.query(`call forget('Forget@example.com')`);
  expect(await left()).toBe(0);
  // `left` does not look at logins, so this shows that they are gone as well.
  await expect(accounts.refresh(refresh_token)).rejects.toEqual(refused('login-ended'));
  await expect(db.query(`call forget('nobody@example.com')`)).rejects.toThrow('No account has');
});
