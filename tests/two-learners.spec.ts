/*
 * Moves one browser between two accounts, Ana and Ben, and checks that work stays with the learner
 * who did it: in tabs left open, after a login has ended on the server, in the booking form, and
 * on a phone that lost its storage. Pages of one context share their storage, so a change of login
 * in one tab reaches the others. Each test looks first at what Ben gets to see, then signs Ana in
 * again to find her work. Besides the screen, the rows of the account itself are read.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/cloud/cloudbase';
import type { TableName } from '../src/cloud/sdk';
import { login } from '../src/lib/device/shared-keys';
import { defaults } from '../src/lib/settings';
import { type Account, createAccount } from './kit/account';
import { fakeVoices } from './kit/fakes';
import { fakeNative } from './kit/phone';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

/** Two learners share a device. Whoever signs in finds the pages of the other one still open. */

const loginKey = login(defaults.envId);

/**
 * Returns once the home page is reached, so the next login starts after the old one has been left.
 */
async function signOut(page: Page): Promise<void> {
  await page.goto('/pages/profile.html');
  await page.locator('#signOut').click();
  await page.waitForURL('**/index.html');
}

/**
 * Waits for the profile page, so whatever follows runs with the account signed in.
 */
async function enter(page: Page, { email, password }: Account): Promise<void> {
  await page.goto('/login.html');
  await signIn(page, email, password);
  await page.waitForURL('**/pages/profile.html');
}

/** What the account that is signed in has of its own, as text. */
const accountsRows = (page: Page) =>
  page.evaluate(async () => {
    // This runs inside the page and uses its own connection, so the rows are those that the
    // signed-in learner can read.
    const rdb = (await window.KorvaCloud!.init()).rdb()!;
    const tables: TableName[] = [
      'exam_result',
      'error_book',
      'progress_record',
      'learning_record',
      'check_in',
    ];
    // The tables are asked at the same time, but the results keep the order of the list, which is
    // what lets each one be paired with its name below.
    const rows = await Promise.all(tables.map(async (table) => (await rdb.from(table).select('*')).data));
    return JSON.stringify(Object.fromEntries(tables.map((table, i) => [table, rows[i]])));
  });

test('what a learner does in pages that were open stays theirs when somebody else signs in', async ({
  page,
  context,
}) => {
  await returning(page, 'fr');
  // Both accounts are made before anyone signs in, so making them doesn't disturb the login under
  // test.
  const [ben, ana] = [await createAccount(page), await createAccount(page)];
  await fakeVoices(page);
  await enter(page, ana);
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#modePractice').click();
  await page.locator('#btnStart').click();
  await page.locator('#qOptions .option').first().click();
  const lesson = await context.newPage();
  await lesson.goto('/learn/lecon.html?id=lecon-1&s=S1');
  // Marks a word as known in the lesson tab without loading the page again; that matters later,
  // when the tab still belongs to Ana.
  const seeWord = async (word: string) => {
    await lesson.locator('#lmCards').getByRole('button', { name: word }).first().click();
    await lesson.getByRole('button', { name: 'Je connais' }).click();
  };
  await seeWord('你好');
  const article = await context.newPage();
  const farming = `/discover/article-detail.html?title=${encodeURIComponent('智能温室大棚')}`;
  await article.goto(farming);

  const other = await context.newPage();
  // The change of login happens in a fourth tab. The exam, the lesson and the article stay as Ana
  // left them.
  await signOut(other);
  await enter(other, ben);
  const told = 'Quelqu’un d’autre s’est connecté';
  // Each of the three open pages has to say that the login has changed, and lets its learner go on
  // after that.
  for (const open of [page, lesson, article]) {
    await expect(open.getByText(told)).toBeVisible();
    await open.getByRole('button', { name: 'Continuer ici' }).click();
  }
  // From here Ana works on in her old tabs while Ben is signed in: a second word, a kept article
  // and a finished exam.
  await seeWord('学生');
  await article.getByRole('button', { name: '☆ Garder' }).click();
  await page.locator('#hsk3SubmitBtn').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  await page.waitForURL('**/hsk-result.html');
  await expect(page.locator('.wrong-card').first()).toBeVisible();
  // The result is a newly loaded page in Ana's tab, and it still tells that somebody else is
  // signed in.
  await expect(page.getByText(told)).toBeVisible();

  await other.goto('/learn/lecon.html?id=lecon-1&s=S1');
  await expect(other.locator('#lmSeen')).toContainText('0 / 10');
  // The notice is for tabs that Ana had open; the one in which Ben signed in doesn't show it.
  await expect(other.getByText(told)).toHaveCount(0);
  await other.goto('/learn/error-book.html');
  await expect(other.locator('.eb-card')).toHaveCount(0);
  await other.goto(farming);
  await expect(other.getByRole('button', { name: '☆ Garder' })).toBeVisible();
  await other.goto('/pages/profile.html');
  // The rows of Ben's account are searched as one text, so a trace of the exam or the lesson in
  // one of the five tables is enough to fail.
  expect(await accountsRows(other)).not.toMatch(/hsk1|lecon-1/);

  await signOut(other);
  await enter(other, ana);
  // With Ana signed in again, her old lesson tab takes its notice back without being reloaded.
  await expect(lesson.getByText(told)).toHaveCount(0);
  await other.goto('/learn/lecon.html?id=lecon-1&s=S1');
  // Two words: 你好 from before the change of login and 学生 from after it.
  await expect(other.locator('#lmSeen')).toContainText('2 / 10');
  await other.goto(farming);
  await expect(other.getByRole('button', { name: '⭐ Gardé' })).toBeVisible();
  await other.goto('/learn/error-book.html');
  await expect(other.locator('.eb-card').first()).toBeVisible();
  const rows = JSON.parse(await accountsRows(other));
  // An array has to match in length too, so the exam was saved exactly once, as a first attempt.
  expect(rows.exam_result).toMatchObject([{ paper_key: 'hsk1', attempt: 1 }]);
});

test('what is done after a login has ended waits for its learner', async ({ page }) => {
  await returning(page, 'fr');
  const [ben, ana] = [await createAccount(page), await createAccount(page)];
  const lesson = '/learn/lecon.html?id=lecon-1&s=S1';
  // Unlike in the test before, the lesson is loaded anew for each word, so every word is marked
  // under the login as it stands at that moment.
  const seeWord = async (word: string) => {
    await page.goto(lesson);
    await page.locator('#lmCards').getByRole('button', { name: word }).first().click();
    await page.getByRole('button', { name: 'Je connais' }).click();
  };
  const seen = async (count: number) => {
    await page.goto(lesson);
    await expect(page.locator('#lmSeen')).toContainText(`${count} / 10`);
  };
  // Ends the login on the server alone. The page's storage isn't touched and still holds the
  // login, so the site has to find out by itself that it is no longer good.
  const endLogin = async () => {
    const login = await page.evaluate((key) => JSON.parse(localStorage.getItem(key)!), loginKey);
    await page.request.post('/cloud/auth/sign-out', { data: { refresh_token: login.refresh_token } });
  };
  const told = page.getByText('Votre compte n’est plus connecté');

  await enter(page, ana);
  await seeWord('你好');
  await endLogin();
  for (const open of ['/index.html', lesson]) {
    await page.goto(open);
    await expect(told).toBeVisible();
  }
  // This word is learnt while the login is dead; it has to wait on the device until Ana is back.
  await seeWord('学生');
  await page.goto('/learn/ai-teacher.html');
  await page.locator('#inputBox').fill('你好');
  // The wait is set up before the key is pressed, or a quick request could go by unseen.
  const asked = page.waitForRequest('**/cloud/function/ai-router');
  await page.locator('#inputBox').press('Enter');
  expect((await asked).postDataJSON()).toMatchObject({ message: '你好', session_id: 'teacher' });
  // The answer may be worded in many ways, so one Chinese character is enough. The u flag is
  // needed for the script name in the pattern.
  await expect(page.locator('.bubble').nth(2)).toContainText(/\p{Script=Han}/u);

  // Ben signs in without a sign-out before him, since Ana's login has already ended. What waits
  // for her must not go into his account.
  await enter(page, ben);
  await seen(0);
  await expect(told).toHaveCount(0);
  expect(await accountsRows(page)).not.toContain('lecon-1');
  await signOut(page);
  await enter(page, ana);
  // One word from before the login ended and one from after it.
  await seen(2);

  await endLogin();
  await page.goto('/index.html');
  // Whoever denies being Ana gets an empty lesson and no further notice about her account.
  await page.getByRole('button', { name: 'Ce n’est pas moi' }).click();
  await seen(0);
  await expect(told).toHaveCount(0);
});

test('booked lessons and what their form was told go with the learner', async ({ page, context }) => {
  const [ben, ana] = [await createAccount(page), await createAccount(page)];
  await enter(page, ana);
  await page.goto('/learn/teachers.html');
  await page.locator('[data-tid]').nth(0).locator('[data-slot]').last().click();
  // Twelve years back from the current year makes the learner a child on whatever date the test
  // runs, and the guardian's box is ticked to go with it.
  await page.locator('#knBirthYear').fill(String(new Date().getFullYear() - 12));
  await page.locator('#knGuardianCb').check();
  await page.locator('#knConsentCb').check();
  await page.locator('#book').click();
  const lesson = page.locator('[data-lesson]');
  await expect(lesson).toContainText('Your lesson is booked.');

  const other = await context.newPage();
  await signOut(other);
  await enter(other, ben);
  await other.goto('/learn/teachers.html');
  // Ben opens the same form in the same way, so a year or a tick left behind by Ana would show
  // here.
  await other.locator('[data-tid]').nth(0).locator('[data-slot]').last().click();
  await expect(other.locator('#knBirthYear')).toHaveValue('');
  await expect(other.locator('#knGuardianCb')).not.toBeChecked();
  await expect(other.locator('#knConsentCb')).not.toBeChecked();
  await expect(other.locator('[data-lesson]')).toHaveCount(0);
  // The page that is still open can't let the other one in, either.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await other.goto('/learn/my-lesson.html');
  await expect(other.locator('#list')).toContainText('No lesson found');
  await other.goto('/learn/teachers.html');
  // The teachers are awaited first, so the missing lesson is not just a page that hasn't loaded.
  await expect(other.locator('[data-tid]').first()).toBeVisible();
  await expect(other.locator('[data-lesson]')).toHaveCount(0);

  await signOut(other);
  await enter(other, ana);
  await other.goto('/learn/teachers.html');
  // The booking belongs to the account: it is there again for Ana, and there is one of it, not
  // two.
  await expect(other.locator('[data-lesson]')).toHaveCount(1);
});

test('a phone that empties its storage gives progress back to nobody but its learner', async ({
  page,
  context,
}) => {
  // The phone is faked before the first page is opened, so the site finds it there from the start.
  // Its preferences can be read from the test.
  const phone = await fakeNative(page);
  await returning(page, 'fr');
  const [ben, ana] = [await createAccount(page), await createAccount(page)];
  await page.goto('/learn/lecons.html');
  // The copy to the phone's preferences has to be running before the progress is written, because
  // the test waits for that write to arrive there.
  await page.evaluate(() => window.__KORVA_SRS_MIRROR__!.ready);
  const done = JSON.stringify({ 'lecon-1': { _summary: { pct: 100, passed: true, stars: 3 } } });
  await page.evaluate((done) => localStorage.setItem('korva_lecon_progress_v1', done), done);
  // The copy is made in its own time, so the preferences are read again and again until they hold
  // the same text.
  await expect.poll(() => [...phone.preferences.values()]).toContain(done);
  const progress = page.getByText('100 %');

  await context.setOffline(false);
  // Only the browser's storage is emptied. The preferences still have the progress, and that is
  // the copy that could end up with the wrong learner.
  await page.evaluate(() => localStorage.clear());
  await page.goto('/learn/lecons.html');
  await page.evaluate(() => window.__KORVA_SRS_MIRROR__!.ready);
  await enter(page, ben);
  await page.goto('/learn/lecons.html');
  await page.evaluate(() => window.__KORVA_SRS_MIRROR__!.ready);
  // Ben sees nothing of it on the page, and nothing of the lesson has gone up to his account
  // either.
  await expect(progress).toHaveCount(0);
  expect(await accountsRows(page)).not.toContain('lecon-1');

  await signOut(page);
  // Ana's tables can't be reached from here on, so her progress can't have come from the account;
  // it has to be what the phone kept for her.
  await page.route('**/cloud/table', (route) => route.abort());
  await enter(page, ana);
  await page.goto('/learn/lecons.html');
  await expect(progress).toBeVisible();
});
