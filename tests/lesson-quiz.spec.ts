/*
 * Plays one lesson's training, exercises, exam and flash round as a returning visitor, and checks
 * both the screen and what is stored afterwards. The tests open the lesson at a session or a step,
 * give right or deliberately wrong answers through the shared helpers, and use the returned
 * question labels to check number and order. Where time counts, the clock is stopped before the
 * page opens and then moved by hand, so that minutes pass at once and at a known point.
 */
import type { Page } from '@playwright/test';
import { stopClock } from './kit/clock';
import { fakeVoices } from './kit/fakes';
import { answerAll, rightKeys, run, verdict } from './kit/lesson-answers';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

const lesson = '/learn/lecon.html?id=lecon-3';

/**
 * Reads the lesson's progress, the number of answers and the words due for review. Some progress
 * must already be stored: without it `JSON.parse` gives null, and reading the lesson from that
 * throws.
 */
const kept = (page: Page) =>
  page.evaluate(() => ({
    progress: JSON.parse(localStorage.getItem('korva_lecon_progress_v1')!)['lecon-3'],
    answers: window.KorvaStats!.get('1').questions,
    due: window.KorvaVocab!.getDueQueue(),
  }));

test('a session is trained by keyboard alone, and nothing moves when an answer is judged', async ({
  page,
}) => {
  await returning(page, 'fr');
  await fakeVoices(page);
  // A small phone screen, so that the later check that the whole button is in view means
  // something.
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto(`${lesson}&s=S1`);
  await page.getByRole('tab', { name: 'Mots' }).focus();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByText('Exercices variés sur les 10 mots de la séance')).toBeVisible();
  // Tab leaves the row of tabs for the start button and Enter presses it; the mouse is not used in
  // this test.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  // The upper edges of the options. The same list before and after the verdict shows that the
  // feedback pushes nothing up or down.
  const places = () =>
    page
      .locator('.lm-run [data-opt]')
      .evaluateAll((all) => all.map((one) => one.getBoundingClientRect().top));
  const before = await places();
  // No option has the number 9, and Enter has nothing to confirm yet, so neither may bring a
  // verdict.
  await page.keyboard.press('9');
  await page.keyboard.press('Enter');
  await expect(verdict(page)).toHaveCount(0);
  await page.keyboard.press((await rightKeys(page))[0]!);
  await expect(verdict(page)).toHaveText('Bravo !');
  expect(await places()).toEqual(before);
  await expect(page.getByRole('button', { name: 'Suivant →' })).toBeInViewport({ ratio: 1 });
  // The question is already judged, so a further digit must not count as an answer; Enter leads on
  // to the next question.
  await page.keyboard.press('1');
  await page.keyboard.press('Enter');

  // One question is answered already, so 11 of the 12 are left. The list names the one to be
  // missed, which makes 11 right answers out of 12.
  const labels = await answerAll(page, [2]);
  expect(labels.length).toBe(11);
  const end = page.locator('#lmTrain');
  await expect(end).toContainText('11 bonnes réponses sur 12 — séance validée ✓');
  await expect(end.locator('.lm-chip')).toHaveCount(1);
  const { progress, answers, due } = await kept(page);
  // `best` is compared as the plain quotient, not as a rounded percentage. The 12 answers all
  // count, but only the missed word becomes due.
  expect(progress.S1).toMatchObject({ runs: 1, best: 11 / 12 });
  expect([answers, due.length]).toEqual([12, 1]);
  await end.getByRole('button', { name: 'Retour' }).press('Enter');
  await expect(page.locator('#viewHome')).toBeVisible();
});

test('no answers are lost by an accidental step back', async ({ page }) => {
  await returning(page, 'fr');
  await fakeVoices(page);
  await page.goto(`${lesson}&step=exos`);
  await page.getByRole('button', { name: 'Commencer les exercices' }).click();
  await page.keyboard.press('1');
  // The refusal has to come first, since accepting leaves the exercises. After it the run is still
  // there and the address ends in `step=exos` again, although the browser had gone back.
  for (const leaves of [false, true]) {
    // Registered before the step back: without a listener, Playwright dismisses a dialog by
    // itself, and the second round could not accept it.
    page.once('dialog', (dialog) => (leaves ? dialog.accept() : dialog.dismiss()));
    await page.evaluate(() => history.back());
    await expect(page.locator('#viewHome')).toBeVisible({ visible: leaves });
    await expect(run(page)).toBeVisible({ visible: !leaves });
    await expect(page).toHaveURL(leaves ? /lecon-3$/ : /step=exos$/);
  }
});

test('the exercises ask about the texts, put a talk in order and let sentences be heard', async ({
  page,
}) => {
  await returning(page, 'fr');
  await fakeVoices(page);
  await page.goto(`${lesson}&step=exos`);
  await expect(page.getByRole('link', { name: /Pluie de mots/ })).toHaveAttribute(
    'href',
    /^pluie-de-mots\.html\?level=1&words=%.*&from=lecon-3$/,
  );
  await page.getByRole('button', { name: 'Commencer les exercices' }).click();
  await expect(run(page)).toContainText('Compréhension du texte');
  // Answers correctly until a question with pieces to put in order turns up. The digit judges the
  // answer and Enter goes on.
  while (!(await page.locator('[data-ord]').count())) {
    await page.keyboard.press((await rightKeys(page))[0]!);
    await page.keyboard.press('Enter');
  }
  // What was picked can be taken back, one by one or all at once.
  const picked = page.locator('#lmOrdered li:not(:empty)');
  const check = page.getByRole('button', { name: 'Vérifier' });
  // One piece is picked by mouse and one by key, which makes 2. Backspace takes back one of them,
  // the button the rest, and with nothing picked there is nothing to check.
  await page.locator('[data-ord]').nth(2).click();
  await page.keyboard.press('1');
  await expect(picked).toHaveCount(2);
  await page.keyboard.press('Backspace');
  await expect(picked).toHaveCount(1);
  await page.getByRole('button', { name: 'Effacer' }).click();
  await expect(picked).toHaveCount(0);
  await expect(check).toBeDisabled();

  // Starts at the ordering question, which was left unanswered above, and finishes the run without
  // a mistake.
  const labels = await answerAll(page);
  // Comparing with the last two labels proves both that there are two listening questions and that
  // none comes earlier.
  expect(labels.filter((label) => label.startsWith('Écoute'))).toEqual(labels.slice(-2));
  await expect(page.locator('#lmCtx')).toContainText('étape validée ✓');
  await expect(page.locator('.lm-side [data-step="exos"]')).toContainText('✓');
  await page.getByRole('button', { name: 'Passer l’examen →' }).click();
  await expect(page.getByRole('heading', { name: 'Examen de la leçon 3' })).toBeVisible();
});

test('an exam passed with one mistake opens the next lesson, and the missed word comes back', async ({
  page,
}) => {
  await returning(page, 'fr');
  await page.goto('/learn/lecons.html');
  const next = page.locator('a[href*="lecon-4"]');
  // The link must be missing at first, or its appearance at the end would prove nothing.
  await expect(next).toHaveCount(0);

  await page.goto(`${lesson}&step=exam`);
  // No voices are faked in this test, and the exam announces that listening is hidden. So no label
  // may start with that word below.
  await expect(page.locator('#lmExam')).toContainText('Écoute : masquée');
  await page.getByRole('button', { name: 'Commencer l’examen' }).click();
  const labels = await answerAll(page, [1]);
  const count = labels.length;
  expect(labels.filter((label) => label.startsWith('Écoute'))).toEqual([]);
  const result = page.locator('#lmExam');
  await expect(result).toContainText('🏅 Leçon validée !');
  await expect(result).toContainText(`${count - 1} bonnes réponses sur ${count} · seuil 80 %`);
  await expect(result).toContainText('Vocabulaire7/8');
  // With one mistake, 19 of 20 are 95 %, but 18 of 19 only 94.7 %. The number of questions is not
  // fixed here, so the expected stars follow from it.
  const stars = count > 19 ? 3 : 2;
  await expect(result.getByRole('img', { name: `${stars} étoile(s) sur 3` })).toBeVisible();
  const { progress, due } = await kept(page);
  expect(progress).toMatchObject({
    _exam: { passed: true, runs: 1, stars },
    _summary: { passed: true, stars },
  });
  // The due list must hold exactly the word shown as missed, under its review key.
  expect(due).toEqual([`hsk-vocab-${await result.locator('.lm-chip .hanzi').textContent()}`]);
  await expect(result.getByRole('link', { name: 'Leçon 4 débloquée' })).toHaveAttribute('href', /lecon-4/);
  await page.getByRole('link', { name: 'Toutes les leçons →' }).first().click();
  await expect(next).toBeVisible();
});

test('time that runs out ends an exam, and leaving it leaves no clock behind', async ({ page }) => {
  await stopClock(page);
  await returning(page, 'fr');
  await page.goto(`${lesson}&step=exam`);
  const start = async () => {
    await page.getByLabel('Minuteur de 15 min').check();
    await page.getByRole('button', { name: 'Commencer l’examen' }).click();
  };
  await start();
  await expect(page.locator('#lmTimer')).toHaveText('⏱ 15:00');
  await page.getByRole('button', { name: 'Arrêter' }).click();
  // One minute more than the timer allows. If the stopped exam still had a clock, it would end now
  // and store a result.
  await page.clock.runFor('16:00');
  await expect(page.getByRole('button', { name: 'Commencer l’examen' })).toBeVisible();
  expect((await kept(page)).progress._exam).toBeUndefined();

  await start();
  await page.keyboard.press((await rightKeys(page))[0]!);
  // Leaves one minute of the fifteen, which marks the timer as low. The next 61 seconds take it
  // past the end.
  await page.clock.runFor('14:00');
  await expect(page.locator('#lmTimer')).toHaveClass('low');
  await page.clock.runFor('01:01');
  const result = page.locator('#lmExam');
  await expect(result).toContainText('💪 Encore un effort');
  // The single answer given counts as right and the unanswered questions count against the
  // learner. `\s` also accepts a no-break space before the percent sign.
  await expect(result).toContainText(/1 bonnes réponses sur \d+ · seuil 80\s% · temps écoulé/);
  const { progress, due } = await kept(page);
  // One run, so the exam that was stopped by hand did not count. A failed exam stores no `passed`
  // at all, rather than false.
  expect(progress._exam).toMatchObject({ runs: 1, best: expect.any(Number) });
  expect(progress._exam.passed).toBeUndefined();
  expect(due.length).toBeGreaterThan(6);
  await result.getByRole('button', { name: 'Repasser l’examen' }).click();
  await expect(page.getByText('Meilleur résultat')).toBeVisible();
});

test('quick answers in a row score more in the flash round, and it ends with its tab', async ({ page }) => {
  await stopClock(page);
  await returning(page, 'en');
  await page.goto(`${lesson}&s=S1`);
  await page.getByRole('tab', { name: 'Flash' }).click();
  await page.getByRole('button', { name: 'Normal' }).click();
  const host = page.locator('#lmFlash');
  // The first two answers bring 20 points each, the third in a row 25: 20, 40, 65.
  for (const score of [20, 40, 65]) {
    const word = await host.locator('.hanzi').textContent();
    const en = await page.evaluate(
      (word) => window.KorvaLecon!.lesson!.words.find(({ hanzi }) => hanzi === word)!.en,
      word,
    );
    // The exact name is needed, since one translation may be part of another. The 700 ms that
    // follow bring up the next word.
    await host.getByRole('button', { name: en, exact: true }).click();
    await expect(host).toContainText(`Score ${score}`);
    await page.clock.runFor(700);
  }
  await page.clock.runFor(2500);
  await expect(host.locator('#lmFFb')).toHaveText(/^Temps écoulé/);

  // Leaving the tab has to end the round: a minute later nothing stored may have changed, and no
  // flash result may exist.
  await page.getByRole('tab', { name: 'Mots' }).click();
  const before = await kept(page);
  await page.clock.runFor('01:00');
  expect(await kept(page)).toEqual(before);
  expect(before.progress.S1?.flash).toBeUndefined();
  await page.getByRole('tab', { name: 'Flash' }).click();
  await host.getByRole('button', { name: 'Rapide' }).click();
  // Nobody answers, and a minute is enough for the ten words to run out, so the round ends with
  // none read in time.
  await page.clock.runFor('01:00');
  await expect(host).toContainText('0 / 10 mots lus à temps');
});
