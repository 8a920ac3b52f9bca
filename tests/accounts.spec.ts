/*
 * Walks through the account pages as a visitor does: registering with a mailed code, signing in
 * and out, keeping a level, and being sent to sign in and back. A test brings an account into
 * being, submits a form through `.auth-submit`, then waits for an address or for the sentence in
 * `.auth-problem`. Expected sentences are looked up by key in the loaded text tables, so a change
 * of wording needs no change here. Failures of the cloud are played by routes on the page; a route
 * stays until it is taken away, so it has to go before the try that shall succeed.
 */
import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { loadTexts } from '../build/texts';
import type {} from '../src/accounts/auth-guard';
import type {} from '../src/accounts/auth-service';
import type {} from '../src/learner/level-profile';
import { type Account, createAccount, mailedCode } from './kit/account';
import { stopClock } from './kit/clock';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

const texts = loadTexts('.').flat;
/**
 * Keys are given without their first part: `textsIn('fr')('errors.wrongCode')` looks up
 * `auth.errors.wrongCode` in the French table.
 */
const textsIn = (language: keyof typeof texts) => (key: string) => texts[language].get(`auth.${key}`)!;

/** What the form says is wrong. */
const problem = (page: Page) => page.locator('.auth-problem');

/**
 * Fills everything but the code and submits nothing, so that a test can choose what comes next.
 * The password is the one that later sign-ins in these tests repeat.
 */
async function fillRegistration(page: Page, email: string) {
  await page.locator('#regAccount').fill(email);
  await page.locator('#regPwd').fill('lotus2024');
  await page.locator('#regPwd2').fill('lotus2024');
  await page.locator('#agreeTerms').check();
}

/** Asks for a code and reads it from the mailbox. */
async function newCode(page: Page, email: string): Promise<string> {
  // The wait begins before the click and is not awaited yet; begun afterwards, it could miss a
  // quick answer. The mailbox is read once the answer is there.
  const answer = page.waitForResponse('**/cloud/auth/sign-up');
  await page.locator('#sendCodeBtn').click();
  await answer;
  return mailedCode(page, email);
}

// The two devices are two browser contexts without common cookies or storage, so the name,
// language and level found on the second can only have come with the account.
test('an account made on one device is found on another, and signing out ends it there', async ({
  page,
  browser,
}) => {
  const email = `lea.${randomUUID()}@example.com`;
  // The encoded `returnTo` is `learn/exams.html?lv=2`. It has to survive the link to the
  // registration and the onboarding, and is reached after the last submit there.
  await page.goto('/login.html?returnTo=learn%2Fexams.html%3Flv%3D2');
  await page.getByRole('link', { name: texts.en.get('auth.createAccount') }).click();
  // Spaces and capitals are typed around the address, while the mailbox is read, and the second
  // device signs in, with the plain lower-case one. Both spellings have to lead to the same
  // account.
  await fillRegistration(page, ` ${email.toUpperCase()} `);
  await page.locator('#regCode').fill(await newCode(page, email));
  await page.locator('.auth-submit').click();

  await page.waitForURL('**/onboarding.html?returnTo=*');
  await page.locator('[data-language=fr]').click();
  await page.locator('[data-goal=travel]').click();
  await page.locator('#onboardingName').fill('Léa');
  await page.locator('.auth-submit').click();
  await page.waitForURL('**/learn/exams.html?lv=2');

  await page.goto('/pages/profile.html');
  await expect(page.locator('#profileUserName')).toHaveText('Léa');
  // The message that the level is saved has to be awaited: the second device reads the level from
  // the account, and could otherwise come too early.
  await page.locator('[data-level="3"]').click();
  await expect(page.getByText(texts.en.get('auth.profile.levelSaved')!)).toBeVisible();

  const other = await browser.newPage();
  await other.goto('/pages/profile.html');
  await other.waitForURL('**/login.html?returnTo=*');
  // This box decides where the session is kept, so it is unchecked before the form is sent.
  await other.locator('#rememberMe').uncheck();
  await signIn(other, email, 'lotus2024');
  await other.waitForURL('**/pages/profile.html');
  await expect(other.locator('#profileUserName')).toHaveText('Léa');
  await expect(other.locator('#profileLanguage')).toHaveValue('fr');
  await expect(other.locator('[data-level="3"]')).toHaveAttribute('aria-pressed', 'true');
  // Local storage comes first, session storage second. `[false, true]` is a session that is held
  // for this tab alone, and `[false, false]` is none at all.
  const kept = () =>
    other.evaluate(() => [localStorage, sessionStorage].map((s) => !!s.korv_auth_session_v1));
  expect(await kept()).toEqual([false, true]);

  await other.locator('#signOut').click();
  await other.waitForURL('**/index.html');
  expect(await kept()).toEqual([false, false]);
  // Nobody who has had an account here is greeted as a newcomer.
  await expect(other.locator('.korv-fv')).toHaveCount(0);
  // Empty storage does not yet show what the page makes of it, so its own `KorvaAuth` is asked for
  // the current user too.
  await other.goto('/login.html');
  expect(await other.evaluate(() => window.KorvaAuth!.getCurrentUser())).toBeNull();
  // A page made by `browser.newPage` owns its context, and closing it closes both.
  await other.close();
});

// The higher of the two levels wins on both sides. Ana brings 5 as a guest and gets 5; when she
// comes back to a device set to 1, her account lifts it to 5 again.
test('signing in lowers no level, neither the guest’s nor the account’s', async ({ page }) => {
  // Gives the level of the device and that of the account after signing in. The first is text, as
  // storage holds nothing else, and the second a number, hence pairs such as `['5', 5]`.
  const levels = async (account: Account, guest: string) => {
    await page.goto('/login.html');
    // The guest's level is set once a page of the site is open, because storage belongs to an
    // origin, and before signing in, because that is when the two levels meet.
    await page.evaluate((level) => localStorage.setItem('trainLevel', level), guest);
    await signIn(page, account.email, account.password);
    await page.waitForURL('**/pages/profile.html');
    return page.evaluate(async () => {
      const { data } = await window.KorvaLevelProfile!.getProfile();
      return [localStorage['trainLevel'], data.hskLevel];
    });
  };
  const signOut = async () => {
    await page.locator('#signOut').click();
    await page.waitForURL('**/index.html');
  };
  const [ana, ben] = [await createAccount(page), await createAccount(page)];
  // Making the accounts used this same page, so whatever it left in local storage goes before the
  // first guest arrives.
  await page.evaluate(() => localStorage.clear());
  expect(await levels(ana, '5')).toEqual(['5', 5]);
  await signOut();
  // Ana's 5 has to leave the device with her. Left behind, it would count as the level of the next
  // guest and could raise another account.
  expect(await page.evaluate(() => localStorage['trainLevel'])).toBeUndefined();
  expect(await levels(ben, '2')).toEqual(['2', 2]);
  await signOut();
  expect(await levels(ana, '1')).toEqual(['5', 5]);
});

test('a login that is not to be remembered ends with the visit', async ({ page, context }) => {
  const { email, password } = await createAccount(page);
  await page.goto('/login.html');
  await page.locator('#rememberMe').uncheck();
  await signIn(page, email, password);
  await page.waitForURL('**/pages/profile.html');
  await page.evaluate(() => localStorage.setItem('korv_hsk_last_result', '{"pct":42}'));
  // A second tab of the same context shares local storage and cookies with the first, but not
  // session storage. The result is still shown there, as the visit goes on.
  const next = await context.newPage();
  await next.goto('/learn/hsk-result.html');
  await expect(next.locator('#scoreNum')).toContainText('42');

  // Clearing the cookies stands for the end of the visit, since a browser drops its session
  // cookies when it closes. Local storage is untouched by this; the page opened next has to remove
  // the result itself.
  await context.clearCookies();
  await next.goto('/index.html');
  expect(await next.evaluate(() => localStorage['korv_hsk_last_result'])).toBeUndefined();
  await next.goto('/login.html');
  expect(await next.evaluate(() => window.KorvaAuth!.getCurrentUser())).toBeNull();
});

// Each step mends one mistake and runs into the next, on the same form without a reload. What was
// typed before has to be still there, or a later step would stop at an earlier problem.
test('registering says what is wrong and loses nothing', async ({ page }) => {
  const text = textsIn('fr');
  const email = `${randomUUID()}@example.com`;
  const submit = page.locator('.auth-submit');
  const codeButton = page.locator('#sendCodeBtn');
  const account = page.locator('#regAccount');
  await returning(page, 'fr');
  await page.goto('/register.html');
  await expect(submit).toHaveText(text('register'));

  await fillRegistration(page, email);
  await submit.click();
  await expect(problem(page)).toHaveText(text('getCodeFirst'));
  // A password without a digit is refused as soon as a code is asked for. The repeated password
  // stays `lotus2024`, so the two match again once the first is put back.
  await page.locator('#regPwd').fill('lotuslotus');
  await codeButton.click();
  await expect(problem(page)).toHaveText(text('passwordRuleNotice'));
  await page.locator('#regPwd').fill('lotus2024');
  await page.locator('#regCode').fill(await newCode(page, email));
  // The seconds run on while the test looks, so the placeholder becomes a pattern for two digits
  // that fits whichever second is shown.
  await expect(codeButton).toHaveText(new RegExp(text('resendIn').replace('{{seconds}}', '\\d\\d')));

  // With another address the code is worth nothing, and a new one can be had at once.
  await account.fill(`new.${email}`);
  await expect(codeButton).toBeEnabled();
  await submit.click();
  await expect(problem(page)).toHaveText(text('getCodeFirst'));

  const code = await newCode(page, `new.${email}`);
  await expect(codeButton).toBeDisabled();
  // The wrong code must differ from the mailed one, even if that happens to be `000000`; then
  // `111111` is taken.
  await page.locator('#regCode').fill(code === '000000' ? '111111' : '000000');
  await submit.click();
  await expect(problem(page)).toHaveText(text('errors.wrongCode'));
  // The route answers in place of the cloud, so the mailed code is not used up and can still
  // complete the registration below.
  await page.route('**/cloud/auth/verify', (route) =>
    route.fulfill({ json: { data: null, error: { code: 'otp-expired', message: 'Too late' } } }),
  );
  await submit.click();
  await expect(problem(page)).toHaveText(text('errors.expiredCode'));
  await page.unroute('**/cloud/auth/verify');
  await expect(account).toHaveValue(`new.${email}`);
  await page.locator('#regCode').fill(code);
  await submit.click();
  await page.waitForURL('**/onboarding.html');
  // The locator is resolved anew at each use, so it now means the button of the onboarding page,
  // pressed here before a language is chosen.
  await submit.click();
  await expect(problem(page)).toHaveText(text('chooseLanguage'));
});

test('signing in says what is wrong, and the next try can succeed', async ({ page }) => {
  const text = textsIn('zh-CN');
  const { email, password } = await createAccount(page);
  const submit = page.locator('.auth-submit');
  await returning(page, 'zh-CN');
  // An address that begins with `//` names another host. After the login the visitor lands on the
  // profile page, not there.
  await page.goto('/login.html?returnTo=//elsewhere.example/');
  await expect(submit).toHaveText(text('signIn'));

  await signIn(page, 'nobody', password);
  await expect(problem(page)).toHaveText(text('enterValidEmail'));
  await signIn(page, `x${email}`, password);
  await expect(problem(page)).toHaveText(text('errors.unknownEmail'));
  await signIn(page, email, 'lotus2025');
  await expect(problem(page)).toHaveText(text('errors.wrongPassword'));
  await page.route('**/cloud/auth/sign-in', (route) => route.abort());
  await signIn(page, email, password);
  await expect(problem(page)).toHaveText(text('errors.unreachable'));
  await page.unroute('**/cloud/auth/sign-in');

  // After a lost connection the form still holds the password and its button has its usual text,
  // so pressing it once more is enough.
  await expect(page.locator('#loginPwd')).toHaveValue(password);
  await expect(submit).toHaveText(text('signIn'));
  await submit.click();
  await page.waitForURL('**/pages/profile.html');
});

test('without its cloud SDK a page stays usable, and the next try loads it afresh', async ({ page }) => {
  const { email, password } = await createAccount(page);
  // The clock is held before the page opens, so its timers move only with `runFor`. The eight
  // seconds pass at once, and the clock resumes before the second try, which needs running time.
  await stopClock(page);
  await page.route('**/sdk/*', (route) => route.abort());
  await page.goto('/login.html');
  await expect(page.locator('.auth-submit')).toHaveText(texts.en.get('auth.signIn')!);
  await signIn(page, email, password);
  await page.clock.runFor(8000);
  await expect(problem(page)).toHaveText(texts.en.get('auth.errors.timeout')!);
  await page.unroute('**/sdk/*');
  await page.clock.resume();
  await page.locator('.auth-submit').click();
  await page.waitForURL('**/pages/profile.html');
});

test('a backend that stops answering in the middle is given up', async ({ page }) => {
  const { email, password } = await createAccount(page);
  await stopClock(page);
  await page.goto('/login.html');
  await expect(page.locator('.auth-submit')).toHaveText(texts.en.get('auth.signIn')!);
  // A handler that neither answers nor aborts leaves the request open for good, which is what a
  // silent backend looks like.
  await page.route('**/cloud/auth/sign-in', () => {});
  await signIn(page, email, password);
  // The disabled button shows that the try is under way. Were the clock moved before that, the
  // time limit might not be running yet.
  await expect(page.locator('.auth-submit')).toBeDisabled();
  await page.clock.runFor(31_000);
  await expect(problem(page)).toHaveText(texts.en.get('auth.errors.timeout')!);
  await expect(page.locator('.auth-submit')).toBeEnabled();
});

test('the same pages run without a backend, with accounts of this device', async ({ page }) => {
  // The page asks for the live script and gets the text of `/js/auth.js` in its place, with a code
  // and a test account filled in. Status and headers are taken over from the fetched response.
  await page.route('**/js/auth-live.js*', async (route) => {
    const response = await route.fetch({ url: new URL('/js/auth.js', page.url()).href });
    // The replacements need these settings spelled exactly so, down to the space. If one is not
    // found, the text stays as it is and the code or login below is refused.
    const settings = (await response.text())
      .replace('demoCode: ""', 'demoCode: "246810"')
      .replace('testAccount: ""', 'testAccount: "123"')
      .replace('testPassword: ""', 'testPassword: "try-me"');
    await route.fulfill({ response, body: settings });
  });
  const accounts = () => page.evaluate(() => JSON.parse(localStorage['korv_auth_users_v1']));
  await page.goto('/register.html');
  await fillRegistration(page, 'Li.Wei@example.com');
  await page.locator('#sendCodeBtn').click();
  await page.locator('#regCode').fill('246810');
  await page.locator('.auth-submit').click();
  await page.waitForURL('**/onboarding.html');
  await page.locator('[data-goal=food]').click();
  await page.locator('#onboardingSkip').click();
  await page.waitForURL('**/login.html?returnTo=*');
  // An array has to match in length too, so this is the one account: its address in lower case,
  // and the goal kept although the onboarding was skipped after choosing it.
  expect(await accounts()).toMatchObject([
    { email: 'li.wei@example.com', goals: ['food'], activeRole: 'member' },
  ]);
  expect(JSON.stringify(await accounts())).not.toContain('lotus2024');

  // A private page is for accounts with a backend; the preview shows this one wherever its elements are.
  await page.setContent('<p id="profileAvatar"></p><p id="profileUserName"></p><p id="profileUserSub"></p>');
  // Setting the content leaves the address of the page alone, so the script and the stored
  // accounts still belong to the same site.
  await page.addScriptTag({ url: '/js/profile-auth-preview.js' });
  await expect(page.locator('p')).toHaveText(['L', 'li.wei 普通用户', 'food']);

  await page.goto('/login.html?returnTo=learn/exams.html');
  await signIn(page, 'li.wei@example.com', 'lotus2025');
  await expect(problem(page)).toHaveText(texts.en.get('auth.credentialsIncorrect')!);
  await signIn(page, '123', 'try-me');
  await page.waitForURL('**/learn/exams.html');
  // Signing in with the test account has added it to the list, beside the one registered above.
  expect(await accounts()).toHaveLength(2);
});

test('a page that needs an account sends visitors to sign in and back', async ({ page }) => {
  await page.goto('/learn/exams.html?lv=2');
  // The scripts are added one by one, each loaded before the next is asked for: the SDK, its
  // configuration, the service and then the guard.
  for (const url of [
    '/sdk/cloudbase.js',
    '/js/config/cloudbase.js',
    '/js/services/auth-service.js',
    '/js/auth-guard.js',
  ])
    await page.addScriptTag({ url });
  expect(await page.evaluate(() => window.AuthGuard!.requireAuth({ redirect: false }))).toBeNull();
  // `void` keeps the promise from being handed back. Waiting for it would fail when the redirect
  // takes the page away in the middle.
  await page.evaluate(() => void window.AuthGuard!.requireAuth({ redirectTo: '../login.html' }));
  await page.waitForURL('**/login.html?returnTo=learn%2Fexams.html%3Flv%3D2');
});

test('guests who open their account choose their level there, and see what they have learned', async ({
  page,
}) => {
  // One passed lesson with one word seen is put in place before the page opens, as if the guest
  // had learned on this device earlier.
  const lessons = JSON.stringify({
    'lecon-1': { _summary: { pct: 100, passed: true }, S1: { seen: { 你好: 1 } } },
  });
  await returning(page, 'en', { korva_lecon_progress_v1: lessons });
  await page.goto('/?nav=public');
  await page.getByRole('link', { name: 'My account' }).last().click();
  await expect(page.getByRole('heading', { name: 'Welcome', exact: true })).toBeVisible();
  await expect(page.locator('.figures dd')).toHaveText(['18', '1', '0']);
  await page.getByRole('button', { name: 'HSK 3' }).click();
  await expect(page.getByText('Your level is saved.')).toBeVisible();
  await page.goto('/?nav=public');
  await expect(page.locator('#hskBarBadge')).toHaveText('HSK 3');
});
