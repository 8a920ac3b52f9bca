import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { defaults } from '../../src/lib/settings';

export type Account = { id: string; email: string; password: string };

/** Makes a new account and leaves this browser logged in with it. */
export async function createAccount(page: Page): Promise<Account> {
  const account = { email: `${randomUUID()}@example.com`, password: 'lotus2024' };
  const { request } = await post(page, 'sign-up', account);
  const session = await post(page, 'verify', { request, code: await mailedCode(page, account.email) });
  await keepLogin(page, session);
  return { id: session.user.id, ...account };
}

async function signIn(page: Page, email: string): Promise<void> {
  await keepLogin(page, await post(page, 'sign-in', { email, password: process.env.KORVA_DEMO_PASSWORD }));
}

/** Leaves this browser logged in with the account that has some days of learning behind it. */
export const signInDemo = (page: Page) => signIn(page, 'demo@example.com');
/** The same with the account of the staff. */
export const signInStaff = (page: Page) => signIn(page, 'staff@example.com');

async function post(page: Page, operation: string, data: object) {
  const answer = await (await page.request.post(`/cloud/auth/${operation}`, { data })).json();
  if (answer.error) throw new Error(answer.error.message);
  return answer.data;
}

async function keepLogin(page: Page, session: { user: { id: string } }): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/dev/mail');
  await page.evaluate(
    ([key, login]) => localStorage.setItem(key!, login!),
    [`credentials_${defaults.envId}`, JSON.stringify({ ...session, sub: session.user.id })],
  );
}

/** The newest code that was mailed to an address. */
export async function mailedCode(page: Page, email: string): Promise<string> {
  const mails: { to: string; text: string }[] = await (await page.request.get('/dev/mail.json')).json();
  return mails.find((mail) => mail.to === email)!.text.match(/\d{6}/)![0];
}
