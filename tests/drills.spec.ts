/*
 * Plays drills from the same question file the page loads, so the expected answers are taken from
 * the data and not repeated here. A series is written straight into storage with one question of
 * each type, and a reload makes the page resume it. The long test then answers, interrupts, errs
 * and changes the language on the way to the result. The other two look at a device without a
 * Chinese voice and at questions that don't arrive.
 */
import type { Page } from '@playwright/test';
import type { DrillFile, DrillItem } from '@/practice/drills/item';
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

const questions = async (page: Page): Promise<DrillFile> =>
  (await page.request.get('/learn/hsk3-questions-lite.json')).json();

/** One question of each type, as a series that was just begun. */
async function beginWithAllTypes(page: Page): Promise<DrillItem[]> {
  // The order of the types in the counts is the order of the series, and the first question of
  // each type is taken. A type that is counted but has no question would break the series at its
  // id.
  const { items, counts } = await questions(page);
  const types = Object.keys(counts.byType!);
  const series = types.map((type) => items.find((item) => item.type === type)!);
  // Begins at index 0 with no points. The size stays 8 even where the page has to leave a type
  // out.
  const record = { v: 1, types, size: 8, idx: 0, score: 0, correct: 0, qids: series.map(({ id }) => id) };
  await page.evaluate((text) => localStorage.setItem('korv_series_hsk3', text), JSON.stringify(record));
  await page.reload();
  return series;
}

/** Answers as a learner does who knows. */
async function answer(page: Page, { rm, type, options, correct, fr }: DrillItem, french: boolean) {
  if (rm === 'order') {
    // The pieces are pressed in the order of the answer. Two equal pieces would both match, and a
    // click needs one element.
    for (const piece of correct)
      await page.locator('.order-pool .word-chip').getByText(piece, { exact: true }).first().click();
  } else if (rm === 'type_text') {
    const text = String((french && fr?.correct) || correct);
    // A dictation is typed without its last character and must still count as right.
    await page.locator('.type-input').fill(type === 'listen_dictation_input' ? text.slice(0, -1) : text);
  } else
    for (const key of correct)
      await page
        .locator('.opt-btn')
        .nth(options!.findIndex((option) => option.key === key))
        .click();
  // A single choice is answered by the press itself; the other kinds wait for the button.
  if (rm !== 'select_one') await page.locator('.submit-btn').click();
}

test('a drill with all eight types goes on where it was left, in the language of its reader', async ({
  page,
}) => {
  await fakeVoices(page);
  await returning(page, 'fr');
  await page.goto('/index.html');
  await page.locator('a[href="/learn/hsk3-unit.html"]').click();
  await expect(page.locator('.type-card')).toHaveCount(8);
  const series = await beginWithAllTypes(page);

  for (const [place, item] of series.slice(0, 4).entries()) {
    await expect(page.getByText(`Question ${place + 1} / 8`)).toBeVisible();
    if (item.type === 'listen_dictation_input') {
      await page.getByRole('button', { name: 'Écouter' }).click();
      await expect.poll(async () => (await spoken(page)).at(-1)?.text).toBe(item.correct);
    }
    await answer(page, item, true);
    await expect(page.getByRole('heading', { name: 'Juste' })).toBeVisible();
    await page.getByRole('button', { name: 'Question suivante' }).click();
  }
  // Left after four right answers at ten points each: the page must go on with question 5 and 40
  // points.
  await page.reload();
  await expect(page.getByText('Série reprise — 4 / 8')).toBeVisible();
  await expect(page.locator('#progressText')).toHaveText('Question 5 / 8');
  await expect(page.locator('#scoreValue')).toHaveText('40');

  // A wrong answer is explained, and the next question speaks the language chosen meanwhile.
  const wrong = page.locator('.opt-btn').nth(series[4]!.correct === 'A' ? 1 : 0);
  await wrong.click();
  await expect(wrong).toHaveClass(/wrong/);
  await expect(page.locator('.fb-analysis')).toHaveText(`💡 ${series[4]!.fr!.analysis!.text}`);
  // The answered question is still open here. The change has to reach the one that comes after it.
  await page.locator('#unLangBtn').click();
  await page.getByRole('menuitemradio', { name: 'English' }).click();
  await page.getByRole('button', { name: 'Next question' }).click();
  await expect(page.locator('#stemArea')).toHaveText('Translate this sentence into English:');
  await answer(page, series[5]!, false);
  await page.locator('#unLangBtn').click();
  await page.getByRole('menuitemradio', { name: '中文' }).click();
  for (const item of series.slice(6)) {
    await page.locator('#nextBtn').click();
    // The stem in the data is Chinese, so it can be compared directly only after the change to 中文.
    await expect(page.locator('#stemArea')).toHaveText(item.stem);
    await answer(page, item, false);
  }
  await page.getByRole('button', { name: '查看结果' }).click();
  // One of eight was wrong: 7 / 8 is 87.5%, shown as 88%.
  await expect(page.locator('#finalCorrect')).toHaveText('7');
  await expect(page.locator('#finalAccuracy')).toHaveText('88%');

  await page.reload();
  await expect(page.locator('#statsLine')).toContainText('累计练习 8 题');
  const today = await page.evaluate(() => window.KorvaStats!.get('3'));
  expect(today).toMatchObject({ questions: 8, correct: 7 });
});

test('without a Chinese voice there are no dictations', async ({ page }) => {
  // The only voice is English. Dictation disappears from the choice of types, and also from a
  // stored series that still names all eight.
  await fakeVoices(page, [{ name: 'Korva English', lang: 'en-US' }]);
  await returning(page, 'en');
  await page.goto('/learn/hsk3-unit.html');
  await expect(page.getByText('This device has no Chinese voice')).toBeVisible();
  await expect(page.locator('.type-card')).toHaveCount(7);
  await beginWithAllTypes(page);
  await expect(page.locator('#progressText')).toHaveText('Question 1 / 7');
});

test('says so when the questions can’t be loaded', async ({ page }) => {
  await returning(page, 'en');
  // Set before the visit, because the page asks for the questions while loading. The last star
  // also matches an address with a query.
  await page.route('**/hsk3-questions-lite.json*', (route) => route.abort());
  await page.goto('/learn/hsk3-unit.html');
  await expect(page.getByText('The questions couldn’t be loaded')).toBeVisible();
  await expect(page.locator('#startBtn')).toBeDisabled();
});
