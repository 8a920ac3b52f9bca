/*
 * Three runs through study pages with voices that record instead of speak: a listening quiz, a
 * grammar point with its exercises, and a device that has no Chinese voice. The list that spoken
 * gives back is how the first two learn which sentence the page asked for, so fakeVoices comes
 * before the first page is opened. Where something moves by itself the clock is stopped, and time
 * passes with runFor.
 */
import { stopClock } from './kit/clock';
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

test('fifteen sentences are heard and found, and count for the day', async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
  await stopClock(page);
  await page.goto('/learn/listening-home.html');
  await page.getByRole('button', { name: 'Réglages' }).click();
  await page.getByRole('button', { name: 'HSK 2' }).click();
  await page.getByRole('button', { name: 'Fermer' }).click();
  await page.getByRole('link', { name: 'Trouver la phrase' }).click();
  await page.getByRole('button', { name: 'Commencer' }).click();
  await expect(page.locator('.option-btn').first()).toBeVisible();

  for (let n = 1; n <= 15; n++) {
    // Time stands still, so the sentence of this round is spoken while these 700 ms are run; the
    // last entry of the record then belongs to it.
    await page.clock.runFor(700);
    const { text, rate } = (await spoken(page)).at(-1)!;
    // The speed button is clicked in round 2, after that round's sentence was heard. Rounds 1 and
    // 2 therefore have rate 1, and 1.2 starts with round 3.
    expect(rate).toBe(n < 3 ? 1 : 1.2);
    // The anchors keep a longer option that contains the sentence from matching. The full-width
    // question mark becomes a dot, which in a pattern stands for one character of whatever kind.
    const right = page.locator('.option-btn').filter({ hasText: new RegExp(`^${text.replace('？', '.')}$`) });
    // The first one is missed.
    await (n === 1 ? page.locator('.option-btn').filter({ hasNotText: text }).first() : right).click();
    // In round 1 a wrong option was clicked, and the right one has to be marked all the same.
    await expect(right).toHaveClass(/correct/);
    await expect(page.locator('#answerZh')).toHaveText(text);
    if (n === 2) await page.getByRole('button', { name: 'Vitesse 1.0' }).click();
    await page.locator('#nextBtn').click();
  }
  await expect(page.getByRole('heading', { name: 'Série terminée' })).toBeVisible();
  // One miss leaves 14 right answers of 15: 140 is ten points for each of them, and 14 / 15 = 93.3
  // % is shown as 93 %.
  await expect(page.locator('#finalScore')).toHaveText('140');
  await expect(page.locator('#finalAccuracy')).toHaveText('93%');
  const day = await page.evaluate(() => {
    const { questionsAnswered, questionsCorrect } = window.LearningTracker!.getStats();
    return { questionsAnswered, questionsCorrect, level: window.KorvaStats!.total('2').questions };
  });
  expect(day).toEqual({ questionsAnswered: 15, questionsCorrect: 14, level: 15 });
});

test('a grammar point is explained, practised with gaps, and rolls by in its sentences', async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
  await page.goto('/learn/grammar-list.html');
  await page.getByRole('button', { name: /前缀“第—”/ }).click();
  await expect(page.getByText('第 devant un nombre : premier, deuxième…').last()).toBeVisible();
  await page.getByRole('button', { name: 'Écouter la phrase' }).first().click();
  // The whole list is compared, so something spoken before this sentence would fail the test as
  // well.
  await expect.poll(async () => (await spoken(page)).map(({ text }) => text)).toEqual(['第二个字怎么写？']);

  await page.getByRole('link', { name: 'Texte à trous' }).click();
  const question = page.locator('.gf-question').nth(1);
  await question.getByRole('button', { name: '两' }).click();
  await expect(question.getByRole('button', { name: '两' })).toHaveClass(/wrong/);
  await expect(question.getByRole('button', { name: '二' })).toHaveClass(/correct/);
  await page.getByRole('link', { name: '返回语法点列表' }).click();

  await page.getByRole('button', { name: /前缀“第—”/ }).click();
  await page.getByRole('link', { name: 'Phrases qui défilent' }).click();
  await stopClock(page);
  // The locator is looked up again at each use, so it follows the mark from card to card. The text
  // of the first card has to be read now, before the cards start to roll.
  const now = page.locator('.gr-card.is-now');
  const first = await now.locator('.hanzi').innerText();
  await page.getByRole('button', { name: 'Mot caché' }).click();
  await page.getByRole('button', { name: 'Lancer' }).click();
  // The sentence shows whole before the next one comes.
  await page.clock.runFor(2100);
  await expect(now.locator('.hanzi')).toHaveText(first);
  await page.clock.runFor(2100);
  // The first card was still there after 2100 ms and has given way by 4200 ms.
  await expect(now).toHaveId('card-1');
  await page.getByRole('button', { name: 'Pause' }).click();
  // More than twice the 4200 ms that brought the second card, so a pause that didn't hold would
  // show.
  await page.clock.runFor(9000);
  await expect(now).toHaveId('card-1');
  const said = (await spoken(page)).map(({ text }) => text);
  expect(said[0]).toBe(first);
  // An empty list would pass this check, but the comparison with the first card has already ruled
  // that out.
  expect(said.every((text) => text.includes('第'))).toBe(true);
});

test('a device without a Chinese voice leaves out what has to be heard and says so', async ({ page }) => {
  await fakeVoices(page, [{ name: 'Korva Français', lang: 'fr-FR', localService: true }]);
  await returning(page, 'fr', { korva_proven_level: '1' });
  await page.goto('/learn/listening-practice.html');
  await expect(page.getByRole('heading', { name: 'Pas de voix chinoise' })).toBeVisible();
  await page.getByRole('link', { name: 'S’entraîner à lire' }).click();
  await expect(page.getByRole('heading', { name: 'Lecture' })).toBeVisible();

  await page.goto('/learn/sentence-list.html');
  // An open dialog holds up the page, so both the answer to it and the wait for its message are
  // set up before the click.
  page.once('dialog', (dialog) => dialog.accept());
  const alerted = page.waitForEvent('dialog');
  await page.getByRole('button', { name: 'Écouter' }).first().click();
  expect((await alerted).message()).toBe('Cette phrase ne peut pas être lue à voix haute sur cet appareil.');

  await page.goto('/learn/hsk1-skill-questions.html?t=lp');
  await expect(page.getByText('cet appareil n’a pas de voix chinoise')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Autres exercices' })).toBeVisible();
  await page.getByRole('button', { name: '阅读理解' }).click();
  await expect(page.locator('.ra-para').first()).toBeVisible();
  // The paragraphs are awaited first, because a count of 0 would also be met by a page that hasn't
  // drawn anything yet.
  await expect(page.locator('.ra-btn')).toHaveCount(0);
});
