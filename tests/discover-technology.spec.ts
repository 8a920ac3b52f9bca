/*
 * Searches the list of technologies, weighs one against a region and returns to the form, once in
 * French and once in English. Both runs expect the same counts, score and risks and differ only in
 * words, so the language must not influence the result.
 */
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

for (const [locale, word, region, verdict, again] of [
  ['fr', 'goutte à goutte', 'Afrique de l’Ouest', 'Risqué, beaucoup à adapter', 'Essayer une autre région'],
  ['en', 'drip', 'West Africa', 'Risky, much to adapt', 'Try another region'],
] as const)
  test(`a technology is found and weighed against a region, in ${locale}`, async ({ page }) => {
    await returning(page, locale);
    await page.goto('/discover/technology.html');
    // The word occurs in two cards, but only one of them belongs to the category of that name.
    // Search and category therefore narrow the list together, and 4G finds nothing while that
    // category is on.
    await page.locator('#techSearchInput').fill('新能源');
    await expect(page.locator('.tech-card')).toHaveCount(2);
    await page.locator('#techCategoryTabs').getByRole('button', { name: '新能源' }).click();
    await expect(page.locator('.tech-card')).toHaveCount(1);
    await page.locator('#techSearchInput').fill('4G');
    await expect(page.locator('#techNoResult')).toBeVisible();
    await page.locator('#techCategoryTabs').getByRole('button', { name: '农业' }).click();
    await page.locator('#techSearchInput').fill(word);
    await page.getByRole('link', { name: '推演适配性' }).click();

    const start = page.locator('#taStartBtn');
    // No region is chosen, so the first press only brings a message.
    await start.click();
    await expect(page.locator('#global-toast')).toBeVisible();
    // The region is looked up by part of its label, while selectOption wants a whole label or the
    // value.
    const named = page.locator('#taRegionSelect option', { hasText: region });
    await page.locator('#taRegionSelect').selectOption((await named.getAttribute('value'))!);
    await start.click();
    await expect(page.locator('.conclusion h2')).toContainText(verdict);
    await expect(page.locator('.conclusion h2')).toBeFocused();
    // The header, which stays in place, leaves it free.
    await expect
      .poll(() => page.locator('.conclusion').evaluate((box) => Math.round(box.getBoundingClientRect().top)))
      .toBe(80);
    await expect(page.locator('.conclusion .ring')).toHaveText('56');
    await expect(page.locator('.risks > li')).toHaveCount(6);
    // The finished conclusion is translated where it stands, without being started again.
    await page.evaluate(() => window.KorvaI18n?.setLocale('zh-CN'));
    await expect(page.locator('.conclusion')).toContainText('高风险，需大量改造');
    await expect(page.locator('#taTechName')).toHaveText('节水滴灌系统');
    await page.evaluate((locale) => window.KorvaI18n?.setLocale(locale), locale);
    await page.getByRole('link', { name: again }).click();
    await expect(start).toBeVisible();
  });
