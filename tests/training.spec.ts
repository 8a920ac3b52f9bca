/*
 * Follows a learner through the textbook and through a practice paper, up to the mistakes kept for
 * review. Each test starts as a returning French visitor with recorded voices, prepared before a
 * page is opened. Requests for the library are cut off and let through again to tell what comes
 * from the network from what the device has kept.
 */
import { fakeVoices, spoken } from './kit/fakes';
import { withPinyin } from './kit/pinyin';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

test.beforeEach(async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
});

test('the textbook holds the dialogues of the lessons, which stay when the library is gone', async ({
  page,
}) => {
  const library = '**/cloud/table';
  await page.route(library, (route) => route.abort());
  await page.goto('/pages/learn.html?nav=public');
  await page.getByRole('link', { name: 'Manuel' }).click();
  await expect(page.getByRole('alert')).toContainText('Vérifie ta connexion');
  // The way to the library is opened before the retry; otherwise the second attempt would fail
  // like the first.
  await page.unroute(library);
  await page.getByRole('button', { name: 'Réessayer' }).click();

  await expect(page.getByRole('heading', { name: 'Leçon 1 · 你好' })).toBeVisible();
  await page.getByRole('button', { name: withPinyin('你好！我叫马克。你呢？') }).click();
  await expect.poll(() => spoken(page)).toMatchObject([{ text: '你好！我叫马克。你呢？', lang: 'zh-CN' }]);
  await page.getByRole('link', { name: 'Dialogue suivant' }).click();
  await expect(page.getByRole('heading', { name: 'Leçon 2' })).toBeFocused();

  // The reload can't reach the library, so the second lesson has to come from what was kept when
  // it was read.
  await page.route(library, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Leçon 2' })).toBeVisible();
});

test('a practice can be interrupted and taken up again, and leaves its mistakes to review', async ({
  page,
}) => {
  await page.goto('/learn/exam-test.html?paper=hsk1_listening&nav=public');
  const first = page.locator('#qOptions .option').first();
  await first.click();

  await page.goto('/learn/training.html?nav=public');
  // One of the eight questions was answered before leaving, and the link counts it. The option
  // must still be selected when the paper opens again.
  await page.getByRole('link', { name: /1 sur 8/ }).click();
  await expect(first).toHaveClass(/selected/);
  await page.getByRole('button', { name: 'Rendre', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  await page.waitForURL('**/hsk-result.html*');
  const mistakes = await page.locator('.wrong-card').count();
  // Seven of the eight questions have no answer and count as mistakes. The eighth depends on
  // whether the first option happens to be right, so the number is read from the page and carried
  // on to the review.
  expect(mistakes).toBeGreaterThanOrEqual(7);

  await page.goto('/learn/training.html?nav=public');
  await page.getByRole('link', { name: `Erreurs à revoir : ${mistakes}` }).click();
  await expect(page.locator('.eb-card')).toHaveCount(mistakes);
});

test('an address that nobody serves says so', async ({ page }) => {
  await page.goto('/nothing.html');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Page introuvable');
});
