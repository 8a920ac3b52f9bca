/*
 * Drives the cloud SDK from a bare browser page and checks what the backend answers: sign-up by
 * mailed code, stored sessions, row ownership and procedures. Each test opens the page first,
 * which leaves an initialised client on window, and then works through page.evaluate, so arguments
 * and results cross over as serialised values. Opening again loads a new document, so whatever
 * login is found then comes from the browser's storage. Accounts made by createAccount must exist
 * before the tests write rows in their name.
 */
import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import type { CloudApp } from '../src/cloud/sdk';
import { defaults } from '../src/lib/settings';
import { createAccount, mailedCode } from './kit/account';
import { expect, test } from './kit/test';

declare global {
  interface Window {
    app: CloudApp;
  }
}

/** Opens a page that holds nothing but the SDK. */
async function open(page: Page) {
  // The order matters: navigation discards the old window, the script tag then defines
  // window.cloudbase, and only after that can init run.
  await page.goto('/dev/mail');
  await page.addScriptTag({ url: defaults.sdkUrl });
  await page.evaluate((env) => {
    window.app = window.cloudbase!.init({ env, region: '', persistence: 'local' });
  }, defaults.envId);
}

test('a visitor makes an account with the code from the mailbox and stays logged in', async ({ page }) => {
  await open(page);
  const visitor = await page.evaluate(() => window.app.auth!.signInAnonymously!());
  // An anonymous id holds at least one character that isn't a digit, whereas the account's id
  // further down is digits alone.
  expect(visitor.data?.user).toMatchObject({ id: expect.stringMatching(/\D/), is_anonymous: true });
  const rows = await page.evaluate(async () => window.app.rdb()!.from('error_book').select());
  expect(rows.error?.message).toContain('permission denied');

  const account = { email: `${randomUUID()}@example.com`, password: 'lotus2024' };
  // A handle keeps the result inside the page, because it carries the function verifyOtp, which
  // can't be serialised.
  const signUp = await page.evaluateHandle((account) => window.app.auth!.signUp(account), account);
  // Gives back just the error code, so undefined means that the token was accepted.
  const verify = (token: string) =>
    signUp.evaluate(async ({ data }, token) => (await data!.verifyOtp!({ token })).error?.code, token);
  const code = await mailedCode(page, account.email);
  // The wrong code must differ from the mailed one: 000000 is tried unless that is the real code,
  // and then 111111. The next line also shows that one failed try doesn't use up the real code.
  expect(await verify(code === '000000' ? '111111' : '000000')).toBe('invalid-otp');
  expect(await verify(code)).toBeUndefined();

  await open(page);
  const { data } = await page.evaluate(() => window.app.auth!.getSession());
  expect(data?.user).toMatchObject({ id: expect.stringMatching(/^\d+$/), email: account.email });

  // The access token runs out long before the login does.
  const stored = (change: object) =>
    page.evaluate(
      ([key, change]) => {
        // Merges the change into the saved login, so fields that aren't named, such as the refresh
        // token, survive.
        const login = JSON.parse(localStorage.getItem(key)!);
        localStorage.setItem(key, JSON.stringify({ ...login, ...change }));
      },
      [`credentials_${defaults.envId}`, change] as const,
    );
  await stored({ access_token: 'old' });
  // Only the access token was spoilt, so the query has to recover through the rest of the login.
  // An empty list, not the visitor's "permission denied", shows that it still ran as the account.
  const mistakes = await page.evaluate(async () => window.app.rdb()!.from('error_book').select());
  expect(mistakes).toEqual({ data: [], error: null });

  await page.evaluate(() => window.app.auth!.signOut({ options: { clearStorage: true } }));
  await open(page);
  expect((await page.evaluate(() => window.app.auth!.getSession())).data?.session).toBeNull();
  const again = await page.evaluate((account) => window.app.auth!.signInWithPassword(account), account);
  // Logging in by password must lead to the account made above, not to a new one.
  expect(again.data?.user?.id).toBe(data!.user!.id);

  // With the refresh token unusable as well nothing is left to renew from, and the answer is a
  // null session.
  await stored({ access_token: 'old', refresh_token: 'unknown' });
  expect((await page.evaluate(() => window.app.auth!.getSession())).data?.session).toBeNull();
});

test('an account reaches only its own rows', async ({ page, browser }) => {
  const first = await createAccount(page);
  await open(page);
  const write = (user_id: string) =>
    page.evaluate(async (user_id) => {
      const row = { user_id, qid: 'q1', analysis: 'mine' };
      return window.app.rdb()!.from('error_book').upsert(row, { onConflict: 'user_id,qid' });
    }, user_id);
  expect((await write(first.id)).error).toBeNull();

  // browser.newPage brings its own context, so the second login doesn't replace the first one in
  // storage.
  const other = await browser.newPage();
  await createAccount(other);
  await open(other);
  const attempts = await other.evaluate(async (user_id) => {
    const table = window.app.rdb()!.from('error_book');
    // Names the first account as owner, so insert and upsert try to write in somebody else's name.
    const row = { user_id, qid: 'q1', analysis: 'theirs' };
    return {
      select: await table.select(),
      update: await table.update({ analysis: 'theirs' }).eq('qid', 'q1').select(),
      insert: (await table.insert({ ...row, qid: 'q2' })).error?.code,
      upsert: (await table.upsert(row, { onConflict: 'user_id,qid' })).error?.code,
      rpc: (await window.app.rdb()!.rpc('rpc_error_review', { p_qid: 'q1' })).data,
    };
  }, first.id);
  // Foreign rows are simply not found by select and update, which therefore give empty lists
  // without an error. Writes under another user_id are refused with 42501, PostgreSQL's code for
  // insufficient privilege.
  expect(attempts).toEqual({
    select: { data: [], error: null },
    update: { data: [], error: null },
    insert: '42501',
    upsert: '42501',
    rpc: [{ ok: false, reason: 'not_found' }],
  });
  // Read again as the owner, since the other account's empty answers can't tell whether the row
  // changed.
  const rows = await page.evaluate(async () => window.app.rdb()!.from('error_book').select('qid, analysis'));
  expect(rows.data).toEqual([{ qid: 'q1', analysis: 'mine' }]);
});

test('each procedure answers with its result in the first row', async ({ page }) => {
  const { id } = await createAccount(page);
  await open(page);
  const answers = await page.evaluate(async (user_id) => {
    const db = window.app.rdb()!;
    // Both rows are awaited before any procedure is called, because the expected answers count on
    // them: 3 correct of 4 questions gives the accuracy of 75.
    await db.from('error_book').insert({ user_id, qid: 'q1' });
    await db.from('check_in').insert({ user_id, day: '2026-03-01', questions: 4, correct: 3 });
    const attempt = { p_question_id: 'q1', p_item_keys: ['vocab:茶'], p_is_correct: false };
    const calls = [
      db.rpc('rpc_learning_stats'),
      db.rpc('rpc_recent_activities', { p_limit: 5 }),
      db.rpc('rpc_error_review', { p_qid: 'q1', p_mastered: null, p_wrong: true }),
      db.rpc('rpc_record_review_attempt', attempt),
      db.rpc('rpc_due_review_items', { p_level: null, p_limit: 50 }),
    ];
    // The calls are awaited together, so none may rely on another having finished. Promise.all
    // keeps their order, which lets the expectations be listed by position.
    return Promise.all(calls.map(async (call) => (await call).data?.[0]));
  }, id);
  expect(answers).toMatchObject([
    { ok: true, stats: { questions: 4, accuracy: 75 } },
    { ok: true, items: [{ kind: 'check_in', ref_key: '2026-03-01' }] },
    { ok: true, row: { user_id: id, wrong_count: 2, review_count: 1 } },
    { ok: true, items: [{ item_key: 'vocab:茶', interval_days: 0 }] },
    { ok: true, items: [] },
  ]);

  const failed = page.evaluate(() => window.app.callFunction({ name: 'nothing' }));
  await expect(failed).rejects.toThrow('There is no cloud function "nothing".');
});
