import { createHash, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { CloudSession, CloudUser } from '../src/cloud/sdk.ts';
import type { Locale } from '../src/lib/locale.ts';
import type { Caller, Database } from './database.ts';
import { limit } from './limit.ts';
import type { Mailbox } from './mailbox.ts';
import { Refusal } from './refusal.ts';

const minute = 60_000;
const codeLife = 10 * minute;
const codeTries = 5;
const accessLife = 60 * minute;
const loginLifeInDays = 90;

const tooMany = () => new Refusal('resource-exhausted', 'Too many requests; try again later.', 429);

export type Accounts = Awaited<ReturnType<typeof openAccounts>>;

type Login = { account_id: string | null; anonymous_id: string | null; email: string | null };
type Sender = { accessToken?: string; address?: string };
type Request = { email: string; passwordHash: string; code: string; tries: number; until: number };

export async function openAccounts(database: Database, mailbox: Mailbox, now = Date.now) {
  /** Access tokens are short-lived and kept here alone; the refresh token brings a new one after a restart. */
  const access = new Map<string, { caller: Caller; user: CloudUser; login: string; until: number }>();
  const requests = new Map<string, Request>();
  const codes = limit(5, codeLife, now);
  const wrongPasswords = limit(10, 15 * minute, now);
  const wrongFromNetwork = limit(100, 15 * minute, now);

  await database.query(
    `delete from accounts.login where used_at < now() - make_interval(days => ${loginLifeInDays})`,
  );

  function session(refreshToken: string, login: Login): CloudSession {
    for (const [token, { until }] of access) if (until < now()) access.delete(token);
    const user: CloudUser = login.account_id
      ? { id: login.account_id, email: login.email!, is_anonymous: false }
      : { id: login.anonymous_id!, is_anonymous: true };
    const accessToken = randomToken();
    access.set(accessToken, {
      caller: { id: String(user.id), anonymous: !!user.is_anonymous },
      user,
      login: hash(refreshToken),
      until: now() + accessLife,
    });
    return { access_token: accessToken, refresh_token: refreshToken, user };
  }

  async function open(login: Login): Promise<CloudSession> {
    const token = randomToken();
    await database.query(
      'insert into accounts.login (token_hash, account_id, anonymous_id) values ($1, $2, $3)',
      [hash(token), login.account_id, login.anonymous_id],
    );
    return session(token, login);
  }

  function held(accessToken: string) {
    const entry = access.get(accessToken);
    if (!entry || entry.until < now())
      throw new Refusal('login-expired', 'Nobody is logged in with this request.', 401);
    return entry;
  }

  async function find(email: string) {
    const [account] = await database.query<{ id: string; password_hash: string }>(
      'select id::text, password_hash from accounts.account where email = $1',
      [email],
    );
    return account;
  }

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
    callerOf: (accessToken: string): Caller => held(accessToken).caller,
    userOf: (accessToken: string): CloudUser => held(accessToken).user,

    signInAnonymously: () =>
      open({ account_id: null, anonymous_id: `anon-${randomBytes(12).toString('hex')}`, email: null }),

    /** Mails a code; the account is made when the code comes back. */
    async signUp(address: unknown, password: unknown, language: Locale): Promise<{ request: string }> {
      const email = readEmail(address);
      if (typeof password !== 'string' || !/^(?=.*[a-z])(?=.*\d).{8,200}$/i.test(password))
        throw new Refusal('password-too-weak', 'A password has 8 characters or more, letters and digits.');
      if (await find(email))
        throw new Refusal('email-already-exists', 'This address has an account already.');
      if (!codes.allows(email)) throw tooMany();
      for (const [id, { until }] of requests) if (until < now()) requests.delete(id);
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      const id = randomToken();
      requests.set(id, {
        email,
        passwordHash: await hashPassword(password),
        code,
        tries: 0,
        until: now() + codeLife,
      });
      const { subject, text } = codeMail[language];
      mailbox.send({ to: email, subject, text: text(code, codeLife / minute) });
      return { request: id };
    },

    async verify(id: unknown, code: unknown): Promise<CloudSession> {
      const request = requests.get(id as string);
      if (!request || request.until < now() || request.tries >= codeTries)
        throw new Refusal('otp-expired', 'This code has run out; ask for a new one.');
      request.tries++;
      if (code !== request.code) throw new Refusal('invalid-otp', 'This is not the code that was sent.');
      requests.delete(id as string);
      const accountId = await create(request.email, request.passwordHash);
      return open({ account_id: accountId, anonymous_id: null, email: request.email });
    },

    /** Whoever guesses locks out neither the owner nor others: each device and each network address has its own tries. */
    async signIn(address: unknown, password: unknown, from: Sender = {}): Promise<CloudSession> {
      const email = readEmail(address);
      const account = await find(email);
      if (!account) throw new Refusal('user-not-found', 'No account has this address.');
      const network = `${email} ${from.address}`;
      const device = `${email} ${access.get(from.accessToken ?? '')?.login ?? from.address}`;
      // Counted before it is compared, so that many at once gain nothing.
      if (!wrongPasswords.allows(device) || !wrongFromNetwork.allows(network)) throw tooMany();
      if (typeof password !== 'string' || !(await fits(password, account.password_hash)))
        throw new Refusal('invalid-password', 'The password is wrong.');
      wrongPasswords.forget(device);
      wrongFromNetwork.forget(network);
      return open({ account_id: account.id, anonymous_id: null, email });
    },

    /** Makes an account without a code, or gives it this password; answers its id. */
    async provide(email: string, password: string): Promise<string> {
      const [account] = await database.query<{ id: string }>(
        `insert into accounts.account (email, password_hash) values ($1, $2)
         on conflict (email) do update set password_hash = excluded.password_hash returning id::text`,
        [readEmail(email), await hashPassword(password)],
      );
      return account!.id;
    },

    async refresh(refreshToken: unknown): Promise<CloudSession> {
      const [login] = await database.query<Login>(
        `with used as (
           update accounts.login set used_at = now() where token_hash = $1 returning account_id, anonymous_id
         )
         select account_id::text, anonymous_id, email from used left join accounts.account on id = account_id`,
        [hash(String(refreshToken))],
      );
      if (!login) throw new Refusal('login-ended', 'This login has ended.', 401);
      return session(String(refreshToken), login);
    },

    async signOut(refreshToken: unknown): Promise<void> {
      const login = hash(String(refreshToken));
      await database.query('delete from accounts.login where token_hash = $1', [login]);
      for (const [token, entry] of access) if (entry.login === login) access.delete(token);
    },
  };
}

function readEmail(value: unknown): string {
  const email = typeof value === 'string' ? value.trim().toLowerCase() : '';
  if (email.length > 254 || !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email))
    throw new Refusal('invalid-email', 'This is not an e-mail address.');
  return email;
}

const randomToken = () => randomBytes(32).toString('base64url');

const hash = (token: string) => createHash('sha256').update(token).digest('base64url');

const derive = promisify<string, Buffer, number, Buffer>(scrypt);

async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString('base64url')}.${(await derive(password, salt, 32)).toString('base64url')}`;
}

async function fits(password: string, passwordHash: string): Promise<boolean> {
  const [salt, expected] = passwordHash.split('.').map((part) => Buffer.from(part, 'base64url'));
  return timingSafeEqual(await derive(password, salt!, 32), expected!);
}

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
