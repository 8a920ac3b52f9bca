import { expect, test } from './kit/test';

test('the home page opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('html')).toHaveAttribute('data-ready', '1');
});
