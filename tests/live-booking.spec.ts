/*
 * Walks through booking a lesson in a real browser, from picking a free time to cancelling it,
 * losing it to somebody else or writing to the teacher. The journeys that book start with
 * `choose`, which opens the form for a teacher's first free time, and then check the page, the
 * mails in `/dev/mail.json` or the server's own answer through `askClassRoom`. Guardians, teachers
 * and strangers get a browser context of their own, so they share no storage or login with `page`.
 * The form test books nothing: it loads two scripts on a bare page and collects what they would
 * store.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/cloud/cloudbase';
import type { Lesson } from '../src/live/class-room';
import type {} from '../src/live/consent/age';
import type {} from '../src/live/consent/recording';
import { createAccount } from './kit/account';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { signIn } from './kit/visitor';

/** The free times of one of the sample teachers. Each journey has its own, so that none takes the other's time. */
const times = (page: Page, teacher: number) => page.locator('[data-tid]').nth(teacher).locator('[data-slot]');

/** Opens the form for the first of them. */
async function choose(page: Page, teacher: number): Promise<string> {
  await page.goto('/learn/teachers.html');
  const slot = times(page, teacher).first();
  await slot.click();
  // The locator is looked up again here, after the click, so the time must still be first in the
  // list while its form is open. The value returned finds the same time later, when the list has
  // changed.
  return (await slot.getAttribute('data-slot'))!;
}

/**
 * Runs in the page, so the function sees that page's login. `data` is handed over as an argument
 * because the browser can't reach variables of the test. A refusal comes back as a result with a
 * `reason`, which the tests compare.
 */
const askClassRoom = (page: Page, data: object) =>
  page.evaluate(
    async (data) =>
      (await (await window.KorvaCloud!.init()).callFunction({ name: 'class-room', data })).result,
    data,
  );

test('a twelve-year-old books with a guardian’s agreement; when that is withdrawn, the door stays shut', async ({
  page,
  browser,
}) => {
  const slot = await choose(page, 1);
  const button = page.locator('#book');
  await button.click();
  await expect(page.getByRole('alert')).toHaveText('Enter your birth year.');
  // Only the year is asked, so the learner is 11 or 12 depending on the birthday, and under 18
  // either way.
  await page.locator('#knBirthYear').fill(String(new Date().getFullYear() - 12));
  await button.click();
  await expect(page.getByRole('alert')).toContainText('guardian');
  await page.locator('#knRelation').selectOption('tuteur');
  await page.locator('#knGuardianCb').check();
  await button.click();
  const lesson = page.locator('[data-lesson]');
  await expect(lesson).toContainText('Your lesson is booked.');
  const link = await page.getByLabel('Link to your lesson').inputValue();
  // The booked time has to vanish from this teacher's free times without a reload.
  await expect(page.locator(`[data-tid] >> nth=1 >> [data-slot="${slot}"]`)).toHaveCount(0);

  // The teacher's link arrives by mail.
  const { lessons } = (await askClassRoom(page, { action: 'lessons' })) as { lessons: Lesson[] };
  const { id: booking_id, join_code: code } = lessons[0]!;
  const mails: { text: string }[] = await (await page.request.get('/dev/mail.json')).json();
  // The space after the number matters: without it, `#1` would also match the mail of lesson
  // `#12`.
  const mail = mails.find(({ text }) => text.startsWith(`#${booking_id} `))!;
  const teacher = await (await browser.newContext({ locale: 'fr' })).newPage();
  await teacher.goto(mail.text.match(/http\S+/)![0]);
  const booked = teacher.locator(`[data-lesson="${booking_id}"]`);
  await booked.getByRole('button', { name: 'Confirmer' }).click();
  await expect(booked).toContainText('confirmé');

  // Asked twice with the same data. The first answer is `early`; after the withdrawal it is
  // `guardian`, although the lesson is still just as far off, so the missing agreement takes
  // precedence over the time.
  const join = () => askClassRoom(page, { action: 'join', booking_id, code });
  expect(await join()).toMatchObject({ reason: 'early' });

  // On their own phone the guardian needs the lesson's link first.
  const guardian = await (await browser.newContext({ locale: 'en' })).newPage();
  // Called once before and once after the lesson's link was opened in the guardian's browser. The
  // first call finds no lesson to shut, the second one does.
  const withdraw = async () => {
    await guardian.goto('/legal/autorisation-parentale.html');
    await guardian.getByRole('button', { name: 'Withdraw my agreement' }).click();
  };
  await withdraw();
  await expect(guardian.getByRole('status')).toContainText('no room was shut');
  await guardian.goto(link);
  // The hours are optional: both "Room opens in 3 h 20 min" and "Room opens in 45 min" match.
  await expect(guardian.getByText(/^Room opens in (\d+ h )?\d+ min$/)).toBeVisible();
  await expect(guardian.locator('.next')).toBeVisible();
  await withdraw();
  await expect(guardian.getByRole('status')).toHaveText('Your agreement is withdrawn.');
  await guardian.context().close();

  expect(await join()).toMatchObject({ reason: 'guardian' });
  await choose(page, 1);
  await expect(lesson).toContainText('the room stays shut');
  // The earlier tick must not come back by itself after a withdrawal; the guardian has to agree
  // anew.
  await expect(page.locator('#knGuardianCb')).not.toBeChecked();
  await teacher.reload();
  await expect(booked).toContainText('ce cours n’aura pas lieu');
  await teacher.context().close();
});

test('of two learners one gets the time; once it is given back, the other can have it', async ({
  page,
  browser,
}) => {
  const other = await (await browser.newContext({ locale: 'fr', timezoneId: 'Europe/Paris' })).newPage();
  const slot = await choose(other, 2);
  // Both forms are open for the same time before anybody books, so the second booking meets a time
  // that was free when it was chosen.
  await choose(page, 2);
  for (const learner of [page, other]) {
    await learner.locator('#knBirthYear').fill('1990');
    await learner.locator('#book').click();
    // The form goes away for the winner and the loser alike. Waiting for that before the next turn
    // makes sure that `page` books first and `other` is the one refused.
    await expect(learner.locator('#book')).toHaveCount(0);
  }
  await expect(other.getByRole('alert')).toContainText('vient d’être prise');
  // Looked up anew at each use: it finds nothing while the time is taken, and the same time again
  // after the cancellation.
  const freed = other.locator(`[data-tid] >> nth=2 >> [data-slot="${slot}"]`);
  await expect(freed).toHaveCount(0);

  const lesson = page.locator('[data-lesson]');
  await lesson.getByRole('button', { name: 'Cancel this lesson' }).click();
  await lesson.getByRole('button', { name: 'Yes, cancel' }).click();
  await expect(lesson).toHaveCount(0);
  await other.goto('/learn/teachers.html?lang=en');
  await expect(freed).toBeVisible();
  await expect(other.locator('[data-tid]').nth(2)).toContainText('where you are (Central European Time)');
  // The language of an address holds for that visit only.
  await other.goto('/learn/teachers.html');
  await expect(other.locator('h1')).toHaveText('Parler avec un professeur');
  await other.context().close();
});

test('the link shows a lesson on any device, its number alone shows nothing', async ({ page, browser }) => {
  // Nothing can be stored here, so the link is all that the learner has.
  await page.addInitScript(() => {
    // Replacing the method on the prototype covers local and session storage at once, and an init
    // script runs before the page's own scripts on every load.
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await choose(page, 3);
  await page.locator('#knBirthYear').fill('1990');
  await page.locator('#book').click();
  const link = await page.getByLabel('Link to your lesson').inputValue();
  const id = new URL(link).searchParams.get('b');
  const stranger = await (await browser.newContext({ locale: 'en' })).newPage();
  // The number alone and the number with a wrong key must give the same answer as no lesson at
  // all.
  for (const address of [`/learn/my-lesson.html?b=${id}`, `/learn/my-lesson.html?b=${id}&k=guess`]) {
    await stranger.goto(address);
    await expect(stranger.locator('#list')).toContainText('No lesson found on this device.');
  }
  // The server has to refuse too, not just the page. The number from the address is text, so it is
  // converted before it is sent.
  for (const action of ['cancel', 'note', 'confirm', 'open'])
    expect(await askClassRoom(stranger, { action, booking_id: Number(id), text: 'Hi' })).toMatchObject({
      ok: false,
      reason: 'unknown',
    });
  await stranger.goto(link);
  await expect(stranger.locator('.next')).toContainText('trial lesson with Wu Hao 吴浩');
  await expect(stranger.locator('.next')).toContainText('(heure de Pékin)');
  await stranger.getByRole('button', { name: '中文' }).click();
  await expect(stranger.locator('.next')).toContainText('（北京时间）');
  await expect(stranger).toHaveTitle('KorvaNest · 我的课程');
  await stranger.context().close();
});

test('the form says what is missing, and each answer is stored with the text that it answers', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const rows: Record<string, unknown>[] = [];
    // Keeps only the first row of a list, together with its table. The rows live in the page and
    // start empty after a reload, so they are read before that.
    const insert = async ([row]: object[], table: string) => {
      rows.push({ table, ...row });
      return { data: [], error: null };
    };
    const rdb = () => ({ from: (table: string) => ({ insert: (list: object[]) => insert(list, table) }) });
    Object.assign(window, { rows, KorvaCloud: { isConfigured: () => true, init: async () => ({ rdb }) } });
    localStorage.setItem('kn_book_lang', 'fr');
  });
  // The row expected further down names the device `tablet`, which belongs to this window size.
  await page.setViewportSize({ width: 800, height: 900 });
  const scripts = ['/js/services/kn-consent.js', '/js/services/kn-age.js'];
  await openOwnPage(page, '<div id="consentSlot"></div><div id="ageSlot"></div>', scripts);
  const year = page.locator('#knBirthYear');
  const thisYear = new Date().getFullYear();
  const needYear = 'Indique ton année de naissance.';
  // The order of the cases counts. An empty year at the start shows the guardian's box and blocks;
  // emptied after 1998, it keeps the box hidden and blocks nothing. A year in the future shows the
  // box but still asks for a valid year.
  for (const [value, guardian, reason] of [
    ['', true, needYear],
    ['1998', false, ''],
    ['', false, ''],
    ['1850', false, needYear],
    [String(thisYear + 1), true, needYear],
    [String(thisYear - 10), true, 'Un élève de moins de 18 ans a besoin de l’accord d’un parent ou tuteur.'],
  ] as const) {
    await year.fill(value);
    await expect(page.locator('#knGuardianBox'), value).toBeVisible({ visible: guardian });
    expect(await page.evaluate(() => window.KorvaAge!.blockReason()), value).toBe(reason);
  }
  // The year is still that of the last case, ten years ago, which is why the rows below expect a
  // minor.
  await page.locator('#knGuardianCb').check();
  await page.locator('#knRelation').selectOption('tuteur');
  await page.locator('#knConsentCb').check();
  const rows = await page.evaluate(async () => {
    // The order of these calls is the order of the rows: one for the recording, two for the age
    // (declaration and guardian), one for the refusal. The `offer_id` of 0 must arrive as null.
    await window.KorvaConsent!.record({ booking_id: 3, offer_id: 0 });
    await window.KorvaAge!.record({ booking_id: 3 });
    await window.KorvaAge!.decline();
    return (window as unknown as { rows: object[] }).rows;
  });
  const given = { granted: true, granted_at: expect.any(String), revoked_at: null, lang: 'fr' };
  // These two values stand for the exact wording of the agreements. Whoever changes a text has to
  // change its value here as well.
  const recording = '440fbe7e75d6f20a454c5080eecd4ecb0e6380247f4acc43630b05dd2be06462';
  const guardian = 'd8a324d0d7925bbdaebb3f0cb3f860189eae4c28c9532abde64622d01eb2cf03';
  // The number of rows must match exactly, while a row may hold more fields than are listed.
  expect(rows).toMatchObject([
    {
      table: 'class_consent',
      booking_id: 3,
      offer_id: null,
      role: 'student',
      device: 'tablet',
      text_sha: recording,
      ...given,
    },
    { table: 'student_declaration', booking_id: 3, birth_year: thisYear - 10, is_minor: true },
    { table: 'guardian_consent', relation: 'tuteur', contact: null, text_sha: guardian, ...given },
    { table: 'guardian_consent', booking_id: null, relation: null, granted: false, granted_at: null },
  ]);

  // The next form finds the answers again, until their text changes.
  await page.reload();
  await expect(page.locator('#knConsentCb')).toBeChecked();
  await expect(page.locator('#knGuardianCb')).toBeChecked();
  await page.evaluate(() => {
    const mark = localStorage.getItem('kn_consent_v1')!;
    // Makes the stored answer look as if it was given to an earlier text. Only the mark of the
    // recording changes, so only that box is checked afterwards.
    localStorage.setItem('kn_consent_v1', mark.replace('v1-', 'v0-'));
  });
  await page.reload();
  await expect(page.locator('#knConsentCb')).not.toBeChecked();
});

test('whoever signs in after booking can write to the teacher', async ({ page }) => {
  await choose(page, 4);
  await page.locator('#knBirthYear').fill('1990');
  await page.locator('#book').click();
  await page.getByRole('link', { name: 'See the lesson' }).click();
  // The account is made after the booking, so the lesson has to find its way from a visitor to
  // somebody with a login.
  const { email, password } = await createAccount(page);
  await page.getByRole('link', { name: 'Message the teacher' }).click();
  await signIn(page, email, password);
  const note = page.locator('#teacherNote');
  await expect(note.getByRole('heading')).toHaveText('Message Su Lan 苏兰 (example)');
  await note.getByLabel('Your message').fill('What shall I <b>read</b>?');
  await note.getByRole('button', { name: 'Send' }).click();
  await expect(note.getByRole('status')).toHaveText('Your message is on its way.');
  const mails = await (await page.request.get('/dev/mail.json')).json();
  // The markup must reach the teacher as typed. Other mails may be in the box, so one that matches
  // is enough.
  expect(mails).toContainEqual(
    expect.objectContaining({ to: 'su-lan@example.com', text: expect.stringContaining('<b>read</b>?') }),
  );
});
