/*
 * Follows mistakes from the exam into the error book, for guests and for accounts. Mistakes come
 * in by three ways: a paper handed in without answers, rows written directly to the account, or an
 * entry put into storage. The tests then count cards and compare them with the figures above the
 * list, after marking, filtering, signing in and practising. The empty type imports leave nothing
 * at run time and serve only for the types they declare.
 */
import type { Page } from '@playwright/test';
import { loadTexts } from '../build/texts';
import type {} from '../src/exams/engine/engine';
import type {} from '../src/learner/report-service';
import { createAccount } from './kit/account';
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

const texts = loadTexts('.').flat.en;
/**
 * Labels are looked up in the English texts, so a page has to be in English where this is used. A
 * key that doesn't exist gives undefined in spite of the exclamation mark.
 */
const say = (key: string) => texts.get(`learn.errorBook.${key}`)!;
const cards = (page: Page) => page.locator('.eb-card');

/** Sits the short HSK 1 paper without an answer in two languages: every question is wrong, and none may show twice. */
async function failExam(page: Page): Promise<number> {
  await returning(page, 'en');
  await page.goto('/learn/exam-test.html?paper=hsk1');
  return page.evaluate(async () => {
    let wrong = 0;
    // The paper is handed in twice, but only the count of the last round is returned. If the book
    // has that many cards, the two languages were merged.
    for (const locale of ['fr', 'en']) {
      await window.KorvaI18n!.setLocale(locale);
      wrong = window.ExamEngine!.start('hsk1').submit().wrongs.length;
    }
    return wrong;
  });
}

/** Rows of the account, written as the exams of another day would. */
async function addRows(page: Page, rows: object[]) {
  await page.evaluate(async (rows) => {
    // Runs inside the page, so the page must have loaded the cloud script and be signed in; the
    // rows need the id of the user.
    const app = await window.KorvaCloud!.init();
    const { data } = await app.auth!.getSession();
    // User and question id together identify a row, so writing the same id again replaces it and
    // adds no second card.
    for (const row of rows)
      await app
        .rdb()!
        .from('error_book')
        .upsert({ user_id: data!.user!.id, ...row }, { onConflict: 'user_id,qid' });
  }, rows);
}

/**
 * A question whose right choice is the first, “Hello”, and which was answered with the second. The
 * extra fields change only the snapshot, for example its level or category, and leave both answers
 * alone.
 */
const question = (qid: string, stem: string, more = {}) => ({
  qid,
  scene: 'exam',
  question_snapshot: {
    stem,
    options: ['Hello', 'Thank you'],
    correct: 'A',
    level: 'hsk1',
    cat: 'reading',
    ...more,
  },
  user_answer: 'Thank you',
  correct_answer: 'Hello',
});

test('mistakes of several papers are told in the language of the reader', async ({ page }) => {
  await returning(page, 'fr');
  for (const paper of ['hsk1', 'hsk1_full']) {
    await page.goto(`/learn/exam-test.html?paper=${paper}`);
    await page.evaluate(async (paper) => {
      // Waits for French before starting, so that the mistakes are made in that language.
      await window.KorvaI18n!.setLocale('fr');
      window.ExamEngine!.start(paper).submit();
    }, paper);
  }
  // The script that makes the registry of papers comes last.
  await page.route('**/exam-papers-hsk1-hsk2.js*', async (route) => {
    // Half a second is enough for the book to be drawn before the papers are known. Its labels
    // must still turn out right, and follow the later change to English completely.
    await new Promise((done) => setTimeout(done, 500));
    await route.continue();
  });
  await page.goto('/learn/error-book.html');
  await expect(cards(page).filter({ hasText: 'Écoute' }).first()).toBeVisible();
  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(cards(page).filter({ hasText: 'Listening' }).first()).toBeVisible();
  await expect(cards(page).filter({ hasText: /Écoute|Lecture/ })).toHaveCount(0);
});

test("a guest's mistakes are in the book once each, and in the account after signing in", async ({
  page,
  browser,
}) => {
  let wrong = 0;
  // Whoever is wrong again sees a question again that was mastered already.
  for (let sitting = 0; sitting < 2; sitting++) {
    wrong = await failExam(page);
    expect(wrong).toBeGreaterThan(5);
    await page.goto('/learn/error-book.html');
    await expect(cards(page)).toHaveCount(wrong);
    await cards(page).first().getByText(say('masterBtn')).click();
    await expect(cards(page)).toHaveCount(wrong - 1);
  }

  // A page opened from the browser has its own context, so creating the account here leaves the
  // guest's storage and session alone.
  const other = await browser.newPage();
  const { email, password } = await createAccount(other);
  await page.goto('/login.html?returnTo=learn%2Ferror-book.html');
  await signIn(page, email, password);
  await page.waitForURL('**/learn/error-book.html');
  // Signing in must carry over the marks too: the open cards and the one mastered add up to all
  // the mistakes.
  await expect(cards(page)).toHaveCount(wrong - 1);
  await expect(page.locator('#statMastered')).toHaveText('1');

  // This page has nothing of the guest in its storage, so what it shows comes from the account.
  // The weekly figure includes the mastered one.
  await other.goto('/learn/error-book.html');
  await expect(cards(other)).toHaveCount(wrong - 1);
  await expect(other.locator('#statWeek')).toHaveText(`+ ${wrong}`);
  await other.close();
});

test('filters, figures and marks agree, and a mark outlives the page', async ({ page }) => {
  await createAccount(page);
  await page.goto('/learn/error-book.html');
  await addRows(page, [
    question('q1', '<b>你好</b>'),
    question('q2', '谢谢', { cat: 'listening' }),
    question('q3', '再见', { level: 'hsk2' }),
  ]);
  // The level in the address leaves q1 and q2, while the total still counts all three rows.
  await page.goto('/learn/error-book.html?level=1');
  await expect(page.locator('.eb-filter')).toContainText('2 to review');
  await expect(cards(page)).toHaveCount(2);
  await expect(page.getByText('<b>你好</b>')).toBeVisible();
  await expect(page.locator('#statTotal')).toHaveText('3');

  // Only q2 is about listening. Once it is mastered the filtered list is empty, one question of
  // the level remains, and one of three mastered makes 33%.
  await page.locator('[data-c=listening]').click();
  await expect(cards(page)).toHaveCount(1);
  await cards(page).getByText(say('masterBtn')).click();
  await expect(page.locator('#errEmpty')).toBeVisible();
  await expect(page.locator('.eb-filter')).toContainText('1 to review');
  await expect(page.locator('#statRate')).toHaveText('33%');

  // The level is read from the address again, the category is not kept: q1 is shown. Without the
  // filter q3 joins it, and q2 stays away because it was mastered.
  await page.reload();
  await expect(cards(page)).toHaveCount(1);
  await page.getByText(say('filterClearBtn')).click();
  await expect(cards(page)).toHaveCount(2);

  // Now the mark can't be saved. The reader is told, and the card must not disappear as if it had
  // been.
  await page.route('**/cloud/**', (route) => route.abort());
  await cards(page).first().getByText(say('masterBtn')).click();
  await expect(page.getByText(say('toastFail'))).toBeVisible();
  await expect(cards(page)).toHaveCount(2);
});

test('a question is asked again until it is right, and the account counts it', async ({ page }) => {
  await fakeVoices(page);
  await createAccount(page);
  await page.goto('/learn/error-book.html');
  await addRows(page, [question('q1', '「你好」')]);
  await page.reload();
  await cards(page).getByText(say('redoBtn')).click();
  await page.locator('#btnRedoSound').click();
  // The brackets around the stem are not read out, and one press speaks exactly once.
  await expect.poll(() => spoken(page)).toMatchObject([{ text: '你好', lang: 'zh-CN', rate: 0.85 }]);

  await page.locator('#redoOpts button').nth(1).click();
  await expect(page.locator('#redoRight')).toHaveText('Hello');
  // The question is already answered. Force skips the wait for a button that can be pressed, so
  // the attempt is made anyway, and the result has to remain.
  await page.locator('#redoOpts button').nth(0).click({ force: true });
  await expect(page.locator('#redoResult')).toBeVisible();
  await page.locator('#btnRedoRetry').click();
  await page.locator('#redoOpts button').nth(0).click();
  await expect(page.getByText(say('toastCorrect'))).toBeVisible();
  await page.locator('.modal-confirm').click();
  // A right answer alone doesn't take the card out of the book, so the practice that follows still
  // has a question.
  await expect(cards(page)).toHaveCount(1);

  await page.locator('#btnBatch').click();
  // Shows the answer stored with the mistake, not the right one given a moment ago.
  await expect(page.locator('#pracMine')).toHaveText('Thank you');
  await page.locator('#btnPracNext').click();
  await page.locator('.modal-close-btn').click();
  await page.locator('#btnExitPrac').click();
  // Reads the row back from the account. A failed reading gives false, and the poll tries again
  // until the writes have arrived. The rows above set neither figure, so both build on what a new
  // row begins with.
  const row = () =>
    page.evaluate(async () => {
      const answer = await window.KorvaReportService!.getErrorDetail('q1');
      return answer.ok && [answer.data!['review_count'], answer.data!['wrong_count']];
    });
  await expect.poll(row).toEqual([3, 2]);
});

test('who tries a question without choices again sees its answer when asking for it', async ({ page }) => {
  // An entry with a question and its answer but no options, so there is nothing to press and the
  // answer is open at once.
  await returning(page, 'en', { korv_err_auto: '[{"q":"老师、是、她","right":"她是老师。"}]' });
  await page.goto('/learn/error-book.html');
  await cards(page).getByText(say('redoBtn')).click();
  await expect(page.locator('#redoRight')).toBeVisible();
  await page.locator('#btnRedoRetry').click();
  // Trying again must remove the answer from the page, until the reader asks for it.
  await expect(page.locator('#redoRight')).toHaveCount(0);
  await page.getByText(say('showAnswer')).click();
  await expect(page.locator('#redoRight')).toHaveText('她是老师。');
});
