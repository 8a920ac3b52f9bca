/*
 * Signs people up by a mailed code, signs them in by password or anonymously, and keeps their
 * logins going. `signUp` puts the address, the password hash and the code into a pass, and
 * `verify` turns that pass into an account, so an unconfirmed address leaves no account behind.
 * Both ways of signing in and `verify` end in `open`, which stores a login under the digest of a
 * new refresh token; `session` then adds an access token, as it does for `refresh`. Whatever is
 * turned down throws a `Refusal`.
 */
import { randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { CloudSession, CloudUser } from '../src/cloud/sdk.ts';
import type { Locale } from '../src/lib/locale.ts';
import type { Caller, Database } from './database.ts';
import { limit } from './limit.ts';
import type { Mailbox } from './mailbox.ts';
import { digest, issuePass, randomToken, readPass, usePass } from './passes.ts';
import { Refusal } from './refusal.ts';

/** All in minutes. */
const codeLife = 10;
const accessLife = 60;

/**
 * Counted by address: the sixth sign-up within ten minutes gets no mail.
 */
const codes = limit('code', 5, codeLife);
/**
 * Counted by request, so a new code brings new tries. With five codes of five tries each, an
 * address can be guessed at 25 times in a window, out of a million codes.
 */
const codeTries = limit('try', 5, codeLife);
/**
 * Counted by address and device together, so one device's mistakes leave the others their tries.
 */
const wrongPasswords = limit('password', 10, 15);
/**
 * Bounds those who take a new anonymous login after every ten mistakes: ten such logins use up the
 * hundred for this address and network.
 */
const wrongFromNetwork = limit('password from', 100, 15);

const tooMany = () => new Refusal('resource-exhausted', 'Too many requests; try again later.', 429);

export type Accounts = ReturnType<typeof openAccounts>;

/**
 * Either `account_id` or `anonymous_id` is set, the other is null. `email` goes with the account;
 * `session` relies on that when it asserts both.
 */
type Login = { account_id: string | null; anonymous_id: string | null; email: string | null };
type Sender = { accessToken?: string; address?: string };
/**
 * What the pass keeps between `signUp` and `verify`. It holds the code, so the client gets only
 * the token of the pass, and it holds the password as a hash.
 */
type Request = { email: string; passwordHash: string; code: string };

/**
 * The methods share the database and the mailbox given here. Of the inner functions only `userOf`
 * is handed out.
 */
export function openAccounts(database: Database, mailbox: Mailbox) {
  /** Access tokens are short-lived; the refresh token brings a new one. */
  async function session(refreshToken: string, login: Login): Promise<CloudSession> {
    const user: CloudUser = login.account_id
      ? { id: login.account_id, email: login.email!, is_anonymous: false }
      : { id: login.anonymous_id!, is_anonymous: true };
    // The pass carries the user, so `userOf` needs no look at the accounts. The digest ties it to
    // its login, which is how signing out ends it before its hour is over.
    const accessToken = await issuePass(database, 'session', user, accessLife, digest(refreshToken));
    return { access_token: accessToken, refresh_token: refreshToken, user };
  }

  async function open(login: Login): Promise<CloudSession> {
    // The client gets the token itself and the table its digest, so the stored rows can't be used
    // to log in. `refresh` and `signOut` find the row by the same digest.
    const token = randomToken();
    await database.query(
      'insert into accounts.login (token_hash, account_id, anonymous_id) values ($1, $2, $3)',
      [digest(token), login.account_id, login.anonymous_id],
    );
    return session(token, login);
  }

  async function userOf(accessToken: string): Promise<CloudUser> {
    const user = await readPass<CloudUser>(database, 'session', accessToken);
    if (!user) throw new Refusal('login-expired', 'Nobody is logged in with this request.', 401);
    return user;
  }

  // Compares the address exactly, so it has to come from `readEmail`. Without an account it gives
  // undefined.
  async function find(email: string) {
    const [account] = await database.query<{ id: string; password_hash: string }>(
      'select id::text, password_hash from accounts.account where email = $1',
      [email],
    );
    return account;
  }

  // Two sign-ups for one address can both be waiting for their code. Whichever is verified second
  // meets the conflict, gets no row back and is refused, and the password of the first stays.
  async function create(email: string, passwordHash: string): Promise<string> {
    const [made] = await database.query<{ id: string }>(
      `insert into accounts.account (email, password_hash) values ($1, $2)
       on conflict (email) do nothing returning id::text`,
      [email, passwordHash],
    );
    if (!made) throw new Refusal('email-already-exists', 'This address has an account already.');
    return made.id;
  }

  return {
    userOf,
    async callerOf(accessToken: string): Promise<Caller> {
      const { id, is_anonymous } = await userOf(accessToken);
      return { id: String(id), anonymous: !!is_anonymous };
    },

    // The prefix keeps these ids apart from account ids, which are numbers. Twelve random bytes
    // make 24 hex digits, so no check for duplicates is made.
    signInAnonymously: () =>
      open({ account_id: null, anonymous_id: `anon-${randomBytes(12).toString('hex')}`, email: null }),

    /** Mails a code; the account is made when the code comes back. */
    async signUp(address: unknown, password: unknown, language: Locale): Promise<{ request: string }> {
      const email = readEmail(address);
      // The lookaheads ask for a letter from a to z in either case and a digit, anywhere; the rest
      // sets 8 to 200 characters. "lotus2024" passes, "1234567890" has no letter.
      if (typeof password !== 'string' || !/^(?=.*[a-z])(?=.*\d).{8,200}$/i.test(password))
        throw new Refusal('password-too-weak', 'A password has 8 characters or more, letters and digits.');
      // An early answer that spares a mail. It doesn't reserve the address; `create` decides in
      // the end.
      if (await find(email))
        throw new Refusal('email-already-exists', 'This address has an account already.');
      if (!(await codes.allows(database, email))) throw tooMany();
      // The upper bound is excluded, so codes run from 0 to 999999, and 42 becomes "000042". It
      // stays a string to keep its zeros.
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      const asked: Request = { email, passwordHash: await hashPassword(password), code };
      // The pass is issued before the mail goes out. If sending fails, the sign-up fails and the
      // client never gets the request, so that pass leads nowhere.
      const request = await issuePass(database, 'account', asked, codeLife);
      const { subject, text } = codeMail[language];
      await mailbox.send({ to: email, subject, text: text(code, codeLife) });
      return { request };
    },

    async verify(request: unknown, code: unknown): Promise<CloudSession> {
      // One answer for a code that is unknown, too old, used or tried too often.
      const ended = () => new Refusal('otp-expired', 'This code has run out; ask for a new one.');
      const asked = await readPass<Request>(database, 'account', request);
      // Counted before it is compared, so that many at once gain nothing.
      if (!asked || !(await codeTries.allows(database, digest(request)))) throw ended();
      // `code` comes unchecked from the client; the strict comparison turns down a number even if
      // its digits are right. A wrong code leaves the pass in place for the next try.
      if (code !== asked.code) throw new Refusal('invalid-otp', 'This is not the code that was sent.');
      // Of two calls with the right code at once, the one that finds the pass already used stops
      // here. This has to follow the comparison, or the first wrong code would use the pass up.
      if (!(await usePass(database, 'account', request))) throw ended();
      const accountId = await create(asked.email, asked.passwordHash);
      return open({ account_id: accountId, anonymous_id: null, email: asked.email });
    },

    /** Whoever guesses locks out neither the owner nor others: each device and each network address has its own tries. */
    async signIn(address: unknown, password: unknown, from: Sender = {}): Promise<CloudSession> {
      const email = readEmail(address);
      const account = await find(email);
      if (!account) throw new Refusal('user-not-found', 'No account has this address.');
      const network = `${email} ${from.address}`;
      const visitor = await readPass<CloudUser>(database, 'session', from.accessToken);
      // An anonymous login or an account counts as the device; without a valid token the network
      // address takes its place. Once a device has no tries left, the `||` below stops before the
      // network is counted, so a blocked device takes nothing more from the hundred.
      const device = `${email} ${visitor?.id ?? from.address}`;
      // Counted before it is compared, too.
      if (
        !(await wrongPasswords.allows(database, device)) ||
        !(await wrongFromNetwork.allows(database, network))
      )
        throw tooMany();
      if (typeof password !== 'string' || !(await fits(password, account.password_hash)))
        throw new Refusal('invalid-password', 'The password is wrong.');
      // The right password gives back the tries of this device and this network. Other devices
      // that are blocked stay so until their time is over.
      await Promise.all([
        wrongPasswords.forget(database, device),
        wrongFromNetwork.forget(database, network),
      ]);
      return open({ account_id: account.id, anonymous_id: null, email });
    },

    /** Makes an account without a code, or gives it this password; answers its id. */
    async provide(email: string, password: string): Promise<string> {
      // Unlike `do nothing` in `create`, the update returns a row for an existing account too, so
      // `account` is there in both cases.
      const [account] = await database.query<{ id: string }>(
        `insert into accounts.account (email, password_hash) values ($1, $2)
         on conflict (email) do update set password_hash = excluded.password_hash returning id::text`,
        [readEmail(email), await hashPassword(password)],
      );
      return account!.id;
    },

    async refresh(refreshToken: unknown): Promise<CloudSession> {
      // Marks the login as used and reads it in one statement; an unknown token updates nothing
      // and gives no row. The left join keeps anonymous logins, whose email is then null.
      const [login] = await database.query<Login>(
        `with used as (
           update accounts.login set used_at = now() where token_hash = $1 returning account_id, anonymous_id
         )
         select account_id::text, anonymous_id, email from used left join accounts.account on id = account_id`,
        [digest(refreshToken)],
      );
      if (!login) throw new Refusal('login-ended', 'This login has ended.', 401);
      // The refresh token stays the same; only the access token is new.
      return session(String(refreshToken), login);
    },

    async signOut(refreshToken: unknown): Promise<void> {
      // A token that is unknown or already signed out deletes nothing and is no error.
      await database.query('delete from accounts.login where token_hash = $1', [digest(refreshToken)]);
    },
  };
}

function readEmail(value: unknown): string {
  const email = typeof value === 'string' ? value.trim().toLowerCase() : '';
  if (email.length > 254 || !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email))
    throw new Refusal('invalid-email', 'This is not an e-mail address.');
  return email;
}

/**
 * The type arguments pick the form of `scrypt` without options, so Node's default cost applies to
 * making a hash and to checking it.
 */
const derive = promisify<string, Buffer, number, Buffer>(scrypt);

/**
 * Gives salt and key as base64url with a dot between them. That alphabet has no dot, so `fits` can
 * split them again.
 */
async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString('base64url')}.${(await derive(password, salt, 32)).toString('base64url')}`;
}

/**
 * Derives the key again with the stored salt. `timingSafeEqual` throws on different lengths, so
 * the 32 bytes here and in `hashPassword` have to change together, and stored hashes with them.
 */
async function fits(password: string, passwordHash: string): Promise<boolean> {
  const [salt, expected] = passwordHash.split('.').map((part) => Buffer.from(part, 'base64url'));
  return timingSafeEqual(await derive(password, salt!, 32), expected!);
}

/**
 * The `Record` makes the compiler ask for a mail in each new locale. The minutes come from
 * `codeLife`, so the text can't differ from the real lifetime.
 */
const codeMail: Record<Locale, { subject: string; text(code: string, minutes: number): string }> = {
  fr: {
    subject: 'Votre code KorvaNest',
    text: (code, minutes) =>
      `Votre code est ${code}. Il est valable ${minutes} minutes.\nSi vous n’avez rien demandé, ignorez ce message.`,
  },
  en: {
    subject: 'Your KorvaNest code',
    text: (code, minutes) =>
      `Your code is ${code}. It is valid for ${minutes} minutes.\nIf you didn’t ask for it, ignore this message.`,
  },
  'zh-CN': {
    subject: 'KorvaNest 验证码',
    text: (code, minutes) =>
      `您的验证码是 ${code}，${minutes} 分钟内有效。\n如果不是您本人的操作，请忽略这封邮件。`,
  },
};
