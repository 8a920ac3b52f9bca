/*
 * Plays the HSK 3.0 sample exam in a real page, from the choice of a level to the stored results.
 * `begin` takes the page from the levels to the first question, and `counter` and `answer` then
 * work on the question on show. The first test reads the answer key from the very response that
 * the page gets, so no solutions are written down here. The second moves the page's clock by hand,
 * and the third breaks or holds back the request for the paper. Voices, clock and routes are set
 * up before the step that depends on them.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type {} from '../src/exams/sample/exam';
import type { Hsk3SamplePaperRecord } from '../src/exams/sample/paper';
import type {} from '../src/home/study-stats';
import { stopClock } from './kit/clock';
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 }, locale: 'fr-FR' });

/**
 * Both speak zh-CN, so the language alone cannot tell them apart; the first test expects a
 * dialogue to use the two in turn.
 */
const voices = ['Ting female', 'Kang male'].map((name) => ({ name, lang: 'zh-CN' }));
const address = '/learn/hsk3-exam-test.html';

test.beforeEach(async ({ page }) => {
  await returning(page, 'fr');
});

/** From the levels to the first question, by taps. */
async function begin(page: Page) {
  // Needs the list of levels on the page, in French, because the buttons are found by their French
  // names. The heading is checked before the last tap, so a wrong level fails here and not
  // somewhere in the questions.
  await page.locator('[data-level="1"]').click();
  await page.getByRole('button', { name: /sujet d’entraînement/ }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('HSK 3.0 · niveau 1');
  await page.getByRole('button', { name: 'Commencer l’examen' }).click();
}

const counter = (page: Page) => page.locator('.h3-clock > :last-child');
/**
 * The value is written into the selector as text: 'A' looks for data-answer="A", and the boolean
 * true for data-answer="true".
 */
const answer = (page: Page, value: unknown) => page.locator(`[data-answer="${value}"]`).click();

test('an exam by taps, with two voices, another language on the way, and a picture of the score', async ({
  page,
}) => {
  await fakeVoices(page, voices);
  await page.goto('/learn/exam-prep.html');
  await page.getByRole('link', { name: /HSK 3.0/ }).click();
  // No dictionary arrives from here on.
  await page.route('**/locales/**', (route) => route.abort());
  // Listening starts before the taps and is awaited later; a wait begun after them could miss the
  // response.
  const paper = page.waitForResponse('**/data/hsk3/*');
  // The event goes straight to the button, without Playwright's usual wait until it can be tapped.
  // `begin` picks level 1 right after, and its heading check demands that the later choice wins.
  await page.locator('[data-level="3"]').dispatchEvent('click');
  await begin(page);
  const { sections } = (await (await paper).json()) as Hsk3SamplePaperRecord;
  // Flattening keeps the order of the paper, so index i belongs to question i + 1.
  const questions = sections.flatMap(({ parts }) => parts!.flatMap((part) => part.questions!));
  expect(questions).toHaveLength(41);

  for (const [i, question] of questions.entries()) {
    // Waiting for the number also makes sure that the new question is drawn; otherwise the answer
    // could land on the one before.
    await expect(counter(page)).toHaveText(`${i + 1} / 41`);
    // Index 13 is question 14, a dialogue. Up to here the page is in French, afterwards in
    // English.
    if (i === 13) {
      await page.getByRole('button', { name: '1.25x' }).click();
      await page.getByRole('button', { name: 'Écouter' }).click();
      // The utterances come one after the other, hence the poll. The list must match as a whole:
      // two utterances, the male voice first, both at the chosen speed.
      await expect
        .poll(async () => (await spoken(page)).map(({ voice, rate }) => [voice, rate]))
        .toEqual([
          ['Kang male', 1.25],
          ['Ting female', 1.25],
        ]);
      await expect(page.getByRole('button', { name: 'Écouter' })).toBeVisible();
      // The marks for man and woman in the text may pick the voice but must not be read aloud.
      expect((await spoken(page)).map(({ text }) => text).join('')).not.toMatch(/[男女]：/);

      // Another language keeps answer and clock, and needs no dictionary.
      await answer(page, question.answer);
      const before = await page.locator('#timer').textContent();
      await page.locator('#h3LangBtn').click();
      await page.getByRole('menuitemradio', { name: 'English' }).click();
      await expect(page.getByRole('heading', { level: 1 })).toHaveText('Question 14');
      await expect(page.getByRole('button', { name: 'Listen' })).toBeVisible();
      // The choice has to survive the redraw. The loop then taps the same answer a second time,
      // and the 3 unanswered questions at the end show that this doesn't clear it.
      await expect(page.locator('.selected')).toHaveAttribute('data-answer', String(question.answer));
      // These are strings, compared character by character. That gives the order of time as long
      // as both have the same number of digits: "39:41" comes before "39:58". A clock set back to
      // its start would be greater.
      expect((await page.locator('#timer').textContent())! <= before!).toBe(true);
    }
    // Three are left out, and one is wrong.
    if (i === 20) await answer(page, question.answer === 'A' ? 'B' : 'A');
    else if (i > 2) await answer(page, question.answer);
    // The label follows the language: questions 1 to 13 say Suivante, 14 to 40 say Next, and the
    // last, index 40, hands the paper in.
    await page.getByRole('button', { name: i < 13 ? 'Suivante' : i < 40 ? 'Next' : 'Hand in' }).click();
  }

  // Of 41 questions 3 are left out and 1 is wrong, so 37 are right: 37 / 41 is 90.2 %, shown as
  // 90.
  await expect(page.getByRole('heading', { level: 1 })).toContainText('90');
  await expect(page.locator('#resultWrong')).toHaveText('1');
  await expect(page.locator('#resultUnanswered')).toHaveText('3');
  // Counting starts at 0, so this is question 21, the one answered wrongly on purpose.
  const last = page.locator('.h3-detail').nth(20);
  await expect(last).toContainText('✗ Wrong');
  await expect(last).toContainText('Explanation: She says');
  // Two options are marked: the right one and the one that was chosen instead.
  await expect(last.locator('.correct, .wrong')).toHaveCount(2);
  await expect(last.locator('ruby').first()).toBeVisible();
  // 41 less the 3 left out: a wrong answer counts as practice, a skipped question doesn't.
  expect(await page.evaluate(() => window.KorvaStats!.get('1').questions)).toBe(38);

  await page.getByRole('button', { name: /Share my result/ }).click();
  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save the image' }).click();
  const file = await saved;
  expect(file.suggestedFilename()).toMatch(/^HSK3\.0-HSK 一级-成绩-\d{4}-\d\d-\d\d\.png$/);
  // A PNG file starts with one byte that is no letter, followed by the letters PNG, hence bytes 1
  // to 3.
  expect((await readFile(await file.path())).subarray(1, 4).toString()).toBe('PNG');
  // Back closes the picture, not the result.
  await page.goBack();
  await expect(page.getByRole('button', { name: /Share my result/ })).toBeFocused();

  await page.getByRole('button', { name: 'My results' }).click();
  await expect(page.locator('tbody tr')).toHaveCount(1);
  // Without a listener Playwright dismisses dialogs, and the question before clearing would be
  // answered with no.
  page.on('dialog', (dialog) => dialog.accept());
  await page.getByRole('button', { name: 'Clear all' }).click();
  await expect(page.getByRole('heading', { name: 'No results yet' })).toBeVisible();
});

test('when the time is up the exam ends by itself, and the next one has a clock of its own', async ({
  page,
}) => {
  await fakeVoices(page, voices);
  await stopClock(page);
  await page.goto(`${address}?level=hsk1`);
  // Timers that the page sets while it starts need the clock to move before they fire.
  await page.clock.runFor(1000);
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('HSK niveau 1');
  // This address opened the list of papers directly, but `begin` starts from the levels.
  await page.getByRole('button', { name: 'Retour aux niveaux' }).click();
  await begin(page);
  await page.clock.runFor(60_000);
  await expect(page.locator('#timer')).toHaveText('39:00');
  // Ends the first exam after one minute with nothing answered, so that a second one can show
  // whether the old clock still runs.
  await page.evaluate(() => window.HSK3Exam!.submitExam());

  await page.getByRole('button', { name: 'Choisir un niveau' }).click();
  await begin(page);
  // Whoever starts twice still has one clock.
  await page.evaluate(() => window.HSK3Exam!.startExam());
  await answer(page, true);
  await page.clock.runFor(10_000);
  // Two clocks would have taken 20 seconds off and shown 39:40.
  await expect(page.locator('#timer')).toHaveText('39:50');
  // The 10 seconds before and these 2390 make 2400, the full 40 minutes. Nobody hands in, so the
  // result below can come from the clock alone.
  await page.clock.runFor(39 * 60_000 + 50_000);
  await expect(page.locator('#resultCorrect')).toHaveText('1');
  await expect(page.locator('#resultTime')).toHaveText('40');
  await page.getByRole('button', { name: /Mes résultats/ }).click();
  // One exam handed in and one timed out; the doubled start must not leave a third entry.
  await expect(page.locator('#histCount')).toHaveText('2');
});

test('without a Chinese voice or a network the learner is told, and a late paper disturbs nobody', async ({
  page,
}) => {
  await fakeVoices(page, [{ name: 'Denise', lang: 'fr-FR' }]);
  await page.goto(`${address}?level=1`);
  await page.locator('[data-level="1"]').click();
  // A locator is looked up again at each click, so this one still works after the list has been
  // redrawn.
  const start = page.getByRole('button', { name: /sujet d’entraînement/ });

  // Only the first request fails; the route then steps aside for the next one.
  await page.route('**/data/hsk3/*', (route) => route.abort(), { times: 1 });
  await start.click();
  await expect(page.getByRole('alert')).toContainText('Le sujet ne se charge pas');
  await page.evaluate(() => window.HSK3Exam!.renderPaperList());

  let deliver = () => {};
  const late = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  // Holds the first request until `deliver` is called, while the second passes at once. The exam
  // therefore starts from the second paper with the first still on its way.
  await page.route('**/data/hsk3/*', (route) => late.then(() => route.continue()), { times: 1 });
  await start.click();
  await page.evaluate(() => window.HSK3Exam!.renderPaperList());
  await start.click();
  await expect(page.locator('.note')).toContainText('pas de voix chinoise');
  await page.getByRole('button', { name: 'Commencer l’examen' }).click();
  // Armed before `deliver`, so the response that was held back cannot slip by. Its arrival must
  // not replace the running question.
  const arrived = page.waitForResponse('**/data/hsk3/*');
  deliver();
  await arrived;
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Question 1');
});
