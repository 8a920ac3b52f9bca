/*
 * Walks the whole way a visitor takes, from the search on the home page to a city, an article and
 * a scholarship. Each stop leaves something behind, and the Discover page has to collect it at the
 * end, so the order of the stops matters. A second, short test looks at the language of a first
 * visit.
 */
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test('from the home page to a city, an article and a scholarship, and back to what was kept', async ({
  page,
}) => {
  await returning(page, 'fr');
  await page.goto('/index.html');
  await page.locator('a[href="/pages/search.html"]').click();
  await page.locator('#searchList').getByRole('link', { name: 'Découvrir la Chine' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Découvrir la Chine');
  await expect(page.locator('#rec4Row .recommend-card')).toHaveCount(4);
  // Nothing is kept yet, so the visitor's own section is hidden. It is filled in the last part of
  // the test.
  await expect(page.locator('#own')).toBeHidden();

  await page.locator('#cities').getByRole('button', { name: 'Sur le Yangtsé' }).click();
  await expect(page.locator('.city-card:visible')).toHaveCount(2);
  await page.locator('.city-card', { hasText: 'Jingzhou' }).click();
  await page.getByRole('button', { name: '☆ Garder' }).click();
  await page.getByRole('link', { name: '← Toutes les villes' }).click();

  await page.getByRole('link', { name: /Un week-end à Jingzhou/ }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('一个周末看荆州');
  await page.getByRole('button', { name: '☆ Garder' }).click();

  await page.goto('/discover/scholarships.html');
  await page.locator('.art-item').first().click();
  await page.locator('#btnApply').click();
  // The scholarship is only applied for, without a press on the button that keeps things, yet it
  // is listed among the visitor's own things below.
  await page.locator('.modal-confirm').click();
  await expect(page.locator('#btnApply')).toBeDisabled();

  await page.goto('/pages/discover.html');
  // The latest comes first: scholarship, article, city. A list of patterns also fixes the number
  // of entries at three.
  await expect(page.locator('#own .art-item')).toHaveText([
    /Bourse complète du gouvernement chinois.*Bourse · Candidature notée/,
    /一个周末看荆州/,
    /荆州/,
  ]);
  await expect(page.locator('#recSub')).toContainText('dernières visites');
  // The last entry is the city, kept first, and its page must still know it.
  await page.locator('#own .art-item').last().click();
  await expect(page.getByRole('button', { name: '⭐ Gardé' })).toBeVisible();
});

test.describe('in a French browser that has never been here', () => {
  // No language is chosen for this visitor, so French has to come from the browser's setting.
  test.use({ locale: 'fr-FR' });

  test('the recommendations speak French like the page', async ({ page }) => {
    await page.goto('/pages/discover.html');
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('Découvrir la Chine');
    await expect(page.locator('#recTitle')).toHaveText('Recommandé pour toi');
    await expect(page.locator('#rec4Row .recommend-card').first()).toHaveAttribute('lang', 'fr');
  });
});
