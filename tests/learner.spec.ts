/*
 * Follows a learner's records from the device into the account, and compares what the browser's
 * storage still holds with the rows of the account's tables. The tests mostly answer questions on
 * a small practice page, change something on the way (the account, the device, the network or the
 * room in the storage) and open a page again so that the rest can be delivered. Delivery runs in
 * the background, so a test polls until the storage is empty or the rows are right before it
 * relies on a single read. Two devices are two browser contexts with separate storages that share
 * one account.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/cloud/cloudbase';
import type { RowOf, TableName } from '../src/cloud/sdk';
import type {} from '../src/learner/learning-service';
import type {} from '../src/learner/level-profile';
import type {} from '../src/learner/tracker';
import { defaults } from '../src/lib/settings';
import { type Account, createAccount } from './kit/account';
import { setHidden } from './kit/fakes';
import { expect, test } from './kit/test';
import { signIn } from './kit/visitor';

/** What every practice screen loads; like them, it ends its activity when it is left. */
const markup = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Practice</title>
${[
  defaults.sdkUrl,
  '/js/config/cloudbase.js',
  '/js/services/learning-service.js',
  '/js/services/level-profile-service.js',
  '/js/modules/learning-tracker.js',
  '/js/components.js',
]
  .map((src) => `<script src="${src}"></script>`)
  .join('')}
<script>addEventListener('pagehide', () => LearningTracker.isTracking() && LearningTracker.end())</script></html>`;

/**
 * Serves the markup above in place of the real practice page and waits until the tracker runs, so
 * that the answers that follow belong to an activity. Calling it on an open practice page also
 * leaves that page, whose `pagehide` ends the activity before the next one begins. The route is
 * set anew at each call, so the helper still works after `unrouteAll`.
 */
async function openPractice(page: Page) {
  await page.route('**/learn/quick-practice.html', (route) =>
    route.fulfill({ contentType: 'text/html', body: markup }),
  );
  await page.goto('/learn/quick-practice.html');
  await page.waitForFunction(() => window.LearningTracker!.isTracking());
}

/** The account's own rows of a table. */
const rowsOf = <Name extends TableName>(page: Page, table: Name) =>
  page.evaluate(async (table) => {
    // The query runs in the page, with the session of whoever is signed in there. An answer
    // without data becomes an empty list, so a polling check tries again instead of failing on
    // null.
    const app = await window.KorvaCloud!.init();
    return (await app.rdb()!.from(table).select('*')).data ?? [];
  }, table) as Promise<RowOf<Name>[]>;

/**
 * Names the storage entries that hold records not yet delivered, such as
 * `korva_learning_wrong_questions`. An empty list is the tests' sign that nothing waits on the
 * device any more; the `korva_followed_` entries do not match and may stay.
 */
const keptOn = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage).filter((key) =>
      /^korva_(waiting|listed|learning_(practice|wrong|checkin))_/.test(key),
    ),
  );

/** Answers so many questions, the first of them wrong. */
const answer = (page: Page, questions: number, qid: string) =>
  page.evaluate(
    async ({ questions, qid }) => {
      // `i > 0` makes question 0 the wrong one, so 3 questions give 2 right answers. The mistake
      // is saved by a separate call, one for each call of this helper, whatever the number of
      // questions.
      for (let i = 0; i < questions; i++) window.LearningTracker!.answerQuestion(i > 0, 10);
      await window.KorvaLearningService!.saveWrongQuestion({ qid });
    },
    { questions, qid },
  );

/** Leaves no room for a single sign. */
const fillStorage = (page: Page) =>
  page.evaluate(() => {
    // Starts with 4194304 characters and halves down to 1. A size that does not fit is skipped and
    // the next one tries the gap that is left. The size is part of the key, so a smaller filler
    // does not replace a larger one.
    for (let size = 2 ** 22; size >= 1; size /= 2)
      try {
        localStorage.setItem(`filler${size}`, 'x'.repeat(size));
      } catch {}
  });

/**
 * Waits for the profile page, because the sign-in is still under way when the form has been sent,
 * and a `goto` right after it could cut it off.
 */
const signInHere = async (page: Page, { email, password }: Account) => {
  await page.goto('/login.html');
  await signIn(page, email, password);
  await page.waitForURL('**/pages/profile.html');
};

test('learners who share a device find their own records and nobody else’s', async ({ page }) => {
  const ana = await createAccount(page);
  const ben = await createAccount(page);
  // Creating the accounts leaves its traces in this browser. They go, so that the next two answers
  // are those of a guest.
  await page.evaluate(() => localStorage.clear());

  await openPractice(page);
  await answer(page, 2, 'guest');
  await signInHere(page, ana);
  // Set after the sign-in, which has to get through. From here on Ana's answers and her profile
  // cannot reach the tables and have to wait on the device, even while she signs out.
  await page.route(/cloud\/(table|procedure)/, (route) => route.abort());
  await openPractice(page);
  await answer(page, 3, 'ana');
  await page.evaluate(async () => {
    await window.KorvaLevelProfile!.saveProfile({ nickname: 'Ana', phone: '0102' });
    // Stands under a key that names no account, so the result page has to show it to Ana and,
    // after the change of learner, not to Ben.
    localStorage['korv_hsk_last_result'] = JSON.stringify({ paper: 'x', pct: 42, wrongs: [], sections: {} });
  });
  await page.goto('/learn/hsk-result.html');
  await expect(page.locator('#scoreNum')).toContainText('42');
  await page.goto('/pages/profile.html');
  await page.locator('#signOut').click();
  await page.waitForURL('**/index.html');
  // The network returns only after Ana has signed out, so her records are still undelivered when
  // Ben comes.
  await page.unrouteAll();

  await signInHere(page, ben);
  await expect(page.locator('#profileUserName')).toHaveText(ben.email.split('@')[0]!);
  await page.goto('/learn/hsk-result.html');
  await expect(page.locator('#scoreNum')).toHaveCount(0);
  await openPractice(page);
  await answer(page, 1, 'ben');
  // The second visit ends the activity of the first one and gives the page time to deliver what is
  // left of it.
  await openPractice(page);
  // While Ben is signed in, none of these entries may be left, not even one with Ana's undelivered
  // answers.
  await expect.poll(() => keptOn(page)).toEqual([]);
  expect(await rowsOf(page, 'check_in')).toMatchObject([{ questions: 1 }]);
  expect(await rowsOf(page, 'error_book')).toMatchObject([{ qid: 'ben' }]);
  expect(JSON.stringify(await rowsOf(page, 'user_profile'))).not.toMatch(/Ana|0102/);

  await signInHere(page, ana);
  await expect(page.locator('#profileUserName')).toHaveText('Ana');
  await openPractice(page);
  await expect.poll(() => keptOn(page)).toEqual([]);
  // The guest's 2 answers and Ana's 3 add up to 5, of which 1 and 2 were right. An array has to
  // match in length too, so both visits must share a single row, and Ben's answer must not be in
  // it.
  expect(await rowsOf(page, 'check_in')).toMatchObject([{ questions: 5, correct: 3 }]);
  const mistakes = await rowsOf(page, 'error_book');
  // Sorted, since the query asks for no order.
  expect(mistakes.map(({ qid }) => qid).sort()).toEqual(['ana', 'guest']);
});

test('two devices add up in one day', async ({ page, browser }) => {
  const account = await createAccount(page);
  // A page made this way has its own context and storage, like a second device. The `errors`
  // fixture does not watch it, and the test closes it itself.
  const other = await browser.newPage();
  await signInHere(other, account);
  for (const device of [page, other]) await openPractice(device);
  // Both devices answer at the same time. If one wrote its own total over the other's, 10
  // questions would remain instead of 20; the right answers are 9 and 9.
  await Promise.all([answer(page, 10, 'a'), answer(other, 10, 'b')]);
  for (const device of [page, other]) await openPractice(device);
  await expect.poll(() => rowsOf(page, 'check_in')).toMatchObject([{ questions: 20, correct: 18 }]);
  await other.close();
});

test('lessons and reviews go on where they were on the other device', async ({ page, browser }) => {
  const account = await createAccount(page);
  const keep = (page: Page, records: Record<string, unknown>) =>
    page.evaluate((records) => {
      for (const [key, record] of Object.entries(records)) localStorage.setItem(key, JSON.stringify(record));
    }, records);
  // A finished lesson, the words seen in a session, and a word whose review date lies in the past,
  // so that it is due at once.
  const passed = { _summary: { pct: 100, passed: true, stars: 3 } };
  const seen = (...words: string[]) => ({ S1: { seen: Object.fromEntries(words.map((word) => [word, 1])) } });
  const plan = { state: 'learning', interval: 0, nextDue: '2026-01-01', graduated: false };
  await keep(page, {
    korv_onboarded_v1: 1,
    korva_lecon_progress_v1: { 'lecon-1': { ...passed, ...seen('你好') } },
    korva_lesson_now: { id: 'lecon-2', lesson: 2, place: 2, title: '你是哪国人？', step: 'lex' },
    korv_srs_v2: { items: { 'hsk-vocab-猫': plan } },
  });
  await page.goto('/');
  const kept = () => page.evaluate((id) => localStorage[`korva_followed_${id}`] ?? '', account.id);
  // Waits until the three records are noted for this account, in this order within the entry. The
  // phone signs in afterwards and could otherwise find an account without them.
  await expect.poll(kept).toMatch(/lecon_progress.*lesson_now.*srs/);
  await page.evaluate(() => window.KorvaStats!.add({ correct: true }));

  const phone = await (await browser.newContext()).newPage();
  const lesson = 'learn/lecon.html?id=lecon-1&s=S1';
  // The lesson's address has a `?` and an `&` of its own. Without the encoding, `s=S1` would
  // become a parameter of the sign-in page and be lost on the way back.
  await phone.goto(`/login.html?returnTo=${encodeURIComponent(lesson)}`);
  await signIn(phone, account.email, account.password);
  await expect(phone.locator('#lmSeen')).toContainText('1 / 10');
  // Writes a second seen word straight into the storage, which no code of the open page hears of.
  // Loading the home page lets the site find it and pass it on.
  await keep(page, { korva_lecon_progress_v1: { 'lecon-1': { ...passed, ...seen('你好', '学生') } } });
  await page.goto('/');
  // The lesson that is open hears of it.
  await expect(async () => {
    // The phone looks for news when it becomes visible again. The other device may not have
    // delivered by then, so hiding and showing are repeated, with a short wait in each try.
    await setHidden(phone, true);
    await setHidden(phone, false);
    await expect(phone.locator('#lmSeen')).toContainText('2 / 10', { timeout: 2000 });
  }).toPass();
  await phone.goto('/');
  await expect(phone.locator('#contUnit')).toContainText('2 你是哪国人');
  await expect(phone.locator('#dueBtn')).toContainText('1');
  await expect(phone.locator('#stQuestions')).toHaveText('1');
  // Until now only lesson 1 was passed. With lesson 2 added on the phone, the first device has to
  // show 2.
  await keep(phone, { korva_lecon_progress_v1: { 'lecon-1': passed, 'lecon-2': passed } });
  await phone.goto('/learn/lecons.html');
  // The page that has been open all the time is looked at again.
  await expect(async () => {
    await setHidden(page, true);
    await setHidden(page, false);
    await expect(page.locator('#lessonsDone')).toContainText('2', { timeout: 2000 });
  }).toPass();
});

test('a review asks for the due words alone, is in the account when it ends, and leads on to the lesson', async ({
  page,
}) => {
  const { id } = await createAccount(page);
  const followed = () => page.evaluate((id) => localStorage[`korva_followed_${id}`] ?? '', id);
  await page.evaluate(() => {
    // The date lies in the past, so both entries are due by their plan; the round must still count
    // 1 question, as the result `1 of 1` shows.
    const plan = { state: 'learning', interval: 0, nextDue: '2026-01-01', graduated: false };
    const kept = {
      korv_onboarded_v1: 1,
      // Only one of them is a word.
      korv_srs_v2: { items: { 'hsk-vocab-猫': plan, 'hsk-vocab-吃不吃': plan } },
      korva_lecon_progress_v1: { 'lecon-1': { _summary: { pct: 40, passed: false, stars: 0 } } },
    };
    for (const [key, record] of Object.entries(kept)) localStorage.setItem(key, JSON.stringify(record));
  });
  await page.goto('/');
  await expect.poll(followed).toContain('korv_srs');
  await page.locator('#dueBtn').click();
  await expect.poll(followed).toContain('korv_srs');
  // Taken before the answer, so that the change awaited below can come only from the review, not
  // from opening it.
  const before = await followed();
  await page.locator('.option', { hasText: /cat|猫/ }).click();
  await page.locator('#next').click();
  await expect(page.getByText('Right answers: 1 of 1')).toBeVisible();
  await expect.poll(followed).not.toBe(before);
  // The one due word has been answered, so no further round is offered, and the way on is lesson
  // 1, still unpassed with 40 %.
  await expect(page.getByRole('button', { name: 'New round' })).toHaveCount(0);
  await page.getByRole('link', { name: 'Continue the lesson' }).click();
  await expect(page).toHaveURL(/lecon\.html\?id=lecon-1/);
});

test('with a full storage, answers go to the account at once, or as soon as there is a network', async ({
  page,
}) => {
  await createAccount(page);
  await openPractice(page);
  await fillStorage(page);
  await answer(page, 3, 'first');
  // The page has not been left, so the answers must have gone out by themselves: the full storage
  // cannot keep them for later.
  await expect.poll(() => rowsOf(page, 'check_in')).toMatchObject([{ questions: 3 }]);
  expect(await rowsOf(page, 'error_book')).toMatchObject([{ qid: 'first' }]);
  // With neither room nor network, the next answers live in the page's memory alone. The test must
  // not navigate before they have been delivered.
  await page.route('**/cloud/**', (route) => route.abort());
  await answer(page, 2, 'second');
  await page.unrouteAll();
  // Aborted requests do not change what the browser thinks of its network, so it fires no such
  // event itself. The totals are then 3 + 2 questions, 2 + 1 of them right.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect.poll(() => rowsOf(page, 'check_in')).toMatchObject([{ questions: 5, correct: 3 }]);
  await expect.poll(() => rowsOf(page, 'error_book')).toHaveLength(2);

  // Where something is at stake, the learner hears of it, once.
  const told = page.getByText('no room left');
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await expect(page.locator('#btnStart')).toBeVisible();
  // Fills the storage again once the exam page stands, so that starting the exam is what runs into
  // the lack of room.
  await fillStorage(page);
  await page.locator('#btnStart').click();
  await expect(told).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.locator('#qOptions .option').first().click();
  await expect(told).toBeHidden();
});

test('practice reaches the account whole, with the network off half of the time', async ({ page }) => {
  await createAccount(page);
  let offline = false;
  // One handler serves the whole test and reads `offline` anew for each request, so changing the
  // variable is enough to switch the network.
  await page.route('**/cloud/**', (route) => (offline ? route.abort() : route.continue()));
  for (let visit = 0; visit < 4; visit++) {
    offline = false;
    await openPractice(page);
    // Visits 0 and 2 lose the network after the page has opened. The next opening has it again and
    // can deliver what they left behind.
    offline = visit % 2 === 0;
    await page.evaluate(() => {
      for (let i = 0; i < 5; i++) window.LearningTracker!.answerQuestion(i > 0, 10);
    });
    // Leaves the practice page for a plain file of the same site. The activity thus ends while
    // `offline` still has this visit's value, and no script of the site runs there to deliver
    // anything.
    await page.goto('/manifest.webmanifest');
  }
  offline = false;
  await openPractice(page);
  await expect.poll(() => keptOn(page)).toEqual([]);
  // 4 visits of 5 questions with 1 mistake each give 20 and 16. The 4 records are the finished
  // visits; the activity opened last is still running.
  expect(await rowsOf(page, 'check_in')).toMatchObject([{ questions: 20, correct: 16 }]);
  expect(await rowsOf(page, 'learning_record')).toHaveLength(4);
});

test('a guest takes everything along, also when the way breaks off in the middle', async ({ page }) => {
  await openPractice(page);
  const saved = await page.evaluate(async () => {
    const service = window.KorvaLearningService!;
    const answers = [];
    // An answer of 0 is used on purpose: it counts as false in a condition, yet has to arrive in
    // the table as '0'.
    for (let i = 0; i < 60; i++)
      answers.push(await service.saveWrongQuestion({ qid: `q${i}`, user_answer: 0 }));
    await window.KorvaLevelProfile!.saveLevel(3);
    return answers.every((answer) => answer.ok && answer.source === 'local');
  });
  expect(saved).toBe(true);

  await createAccount(page);
  let left = 20;
  // Lets 20 table requests through, among them those of the reload, and fails the later ones.
  // Infinity minus one stays Infinity, so the assignment further down opens the way for good.
  await page.route('**/cloud/table', (route) => (left-- > 0 ? route.continue() : route.abort()));
  await page.reload();
  const push = () => page.evaluate(() => window.KorvaLearningService!.syncLocalToCloud());
  expect((await push()).errors).not.toEqual([]);
  expect(await keptOn(page)).toContain('korva_learning_wrong_questions');
  left = Number.POSITIVE_INFINITY;
  expect((await push()).errors).toEqual([]);
  expect(await keptOn(page)).toEqual([]);
  const rows = await rowsOf(page, 'error_book');
  // Some questions went up before the break and were sent for again after it. Exactly 60 rows
  // means that none is missing and none came twice.
  expect(rows).toHaveLength(60);
  expect(rows[0]).toMatchObject({ user_answer: '0', scene: 'daily-practice', mastered: false });
});

test("a learner's level and profile change only what they name", async ({ page }) => {
  await createAccount(page);
  await openPractice(page);
  const answers = await page.evaluate(async () => {
    const service = window.KorvaLevelProfile!;
    // The order matters: the profile sets HSK level 2 first, and level 8 then has to raise it to
    // 5. City and interests come from separate calls and must both remain in `preferences`. The
    // history holds one entry, so the first level, set through the profile, leaves none.
    return [
      await service.ensureProfile(),
      await service.saveProfile({ nickname: 'Léa', city: 'Lyon', hskLevel: 2 }),
      await service.saveInterests(['food']),
      await service.saveLevel(8, { source: 'placement', acc: 90 }),
      await service.getHistory(),
    ];
  });
  expect(answers).toMatchObject([
    { ok: true },
    { synced: true },
    { synced: true },
    { synced: true },
    { source: 'cloud', data: [{ to: 8, hsk: 5, acc: 90 }] },
  ]);
  expect(await rowsOf(page, 'user_profile')).toMatchObject([
    { nickname: 'Léa', hsk_level: 5, preferences: { city: 'Lyon', interests: ['food'], level_village: 8 } },
  ]);
});
