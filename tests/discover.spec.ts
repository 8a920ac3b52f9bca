import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test('a scholarship is kept and applied for, on this device and in every language', async ({ page }) => {
  await returning(page, 'en');
  await page.goto('/discover/scholarship-detail.html');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(
    'Full scholarship of the Chinese government',
  );
  await page.getByRole('button', { name: '☆ Keep' }).click();
  await expect(page.locator('#global-toast')).toHaveText('Kept under Discover China');

  await page.getByRole('button', { name: 'Prepare my application' }).click();
  await expect(page.getByRole('dialog')).toContainText('nothing is sent');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.locator('#btnApply')).toBeDisabled();

  await page.reload();
  await page.evaluate(() => window.KorvaI18n?.setLocale('fr'));
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Bourse complète du gouvernement chinois');
  await expect(page.getByRole('button', { name: '⭐ Gardée' })).toBeVisible();
  await expect(page.locator('#btnApply')).toHaveText('✅ 已申请');
  await expect(page.locator('#btnApply')).toBeDisabled();
  await expect(page.getByText('l’ambassade de Chine dans votre pays')).toBeVisible();
});

test('a title without an entry leads to the list, and is shown as text', async ({ page }) => {
  await returning(page, 'fr');
  const title = '<img src=x onerror=alert(1)>';
  await page.goto(`/discover/scholarship-detail.html?title=${encodeURIComponent(title)}`);
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(title);
  await page.getByRole('button', { name: '☆ Garder' }).click();
  const kept = await page.evaluate(() => localStorage.getItem('korv_discover_fav'));
  expect(JSON.parse(kept!)[`scholarship|${title}`]).toMatchObject({ title, icon: '📌' });
  await page.getByRole('button', { name: 'Voir toutes les bourses' }).click();
  await expect(page).toHaveURL(/discover\/scholarships/);
});
