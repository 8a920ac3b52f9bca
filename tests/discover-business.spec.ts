/*
 * Checks the lists of companies, merchants and projects: what their filters leave visible, how
 * they follow the language, and where their links lead. The merchant's data is full of markup and
 * is given to the page as saved JSON; it has to show first from the device and, once submitted,
 * from the cloud. Filters stay set from one step to the next, so several expectations depend on
 * the tab chosen last.
 */
import type {} from '../src/requests/merchants/merchant-service';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

/**
 * Markup used as ordinary text: it must appear on the page character for character.
 */
const hostile = '<img src=x onerror=alert(1)>';
const company = {
  companyName: `Tea ${hostile}`,
  region: 'Zhejiang',
  category: hostile,
  contactName: 'Li Na',
  certs: [hostile],
};
/**
 * Six products, so that the limit of four in the list can be seen.
 */
const products = [1, 2, 3, 4, 5, 6].map((i) => ({ name: `${hostile} ${i}`, price: i, img: '"><script>' }));

test('companies show by industry, and merchants from this device, then from the cloud, as they were typed', async ({
  page,
}) => {
  await returning(page, 'en', {
    korv_merchant_profile_v1: JSON.stringify({ ...company, status: 'approved' }),
    korv_merchant_products_v1: JSON.stringify(products),
  });
  await page.goto('/discover/companies.html');
  const shown = page.locator('.company:visible');
  // "All" comes after two narrower tabs, which shows that a filter is undone again. The note about
  // an empty list must be visible exactly when the count is 0.
  for (const [tab, count] of [
    ['Seeds', 2],
    ['Fertiliser', 0],
    ['All', 5],
    ['Partnerships', 0],
  ] as const) {
    await page.getByRole('button', { name: tab, exact: true }).click();
    await expect(shown).toHaveCount(count);
    await expect(page.getByText('No companies here yet.')).toBeVisible({ visible: !count });
  }

  const merchants = page.locator('#joinedShops');
  await expect(merchants.getByRole('heading', { level: 2 })).toHaveText('🏪 Your profile, on this device');
  await expect(merchants.getByRole('heading', { level: 3 })).toHaveText(company.companyName);
  await expect(merchants).toContainText(`Zhejiang · ${hostile} (not public yet)`);
  // Given an array, the check wants one list item for each name, in this order: products 1 to 4,
  // without 5 and 6.
  await expect(merchants.getByRole('listitem')).toContainText(products.slice(0, 4).map(({ name }) => name));

  // The reload makes the page read the merchants anew after submitting. The heading changes,
  // though the company is still marked as not public.
  await page.evaluate(() => window.KorvaMerchantService!.submit());
  await page.reload();
  await expect(merchants.getByRole('heading', { level: 2 })).toHaveText('🏪 Companies that have joined');
  await expect(merchants.getByRole('listitem')).toHaveCount(4);
  await expect(merchants).toContainText(`Zhejiang · ${hostile} (not public yet)`);
  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(merchants.getByRole('heading', { level: 2 })).toHaveText('🏪 Entreprises inscrites');
  await expect(merchants).toContainText('(pas encore publique)');
});

test('projects show by kind, in each language, and the language found for a newcomer stays', async ({
  page,
}) => {
  await page.goto('/discover/projects.html');
  const names = page.locator('.project h3');
  await expect(names.first()).toHaveText('Solar lamps');
  // Energy comes last on purpose: the three French names below are those of the tab left open
  // here.
  for (const [kind, count] of [
    ['micro', 8],
    ['ckd', 3],
    ['agri', 2],
    ['energy', 3],
  ] as const) {
    await page.locator(`.pj-tab[data-cat=${kind}]`).click();
    await expect(names).toHaveCount(count);
  }
  // The labels are separate elements, so their texts join without a space between them.
  await expect(page.locator('.kinds').last()).toHaveText('FactoryKit assembly (CKD)Energy, light');
  // Polled, because the language may be saved somewhat later than the page shows it. No language
  // was set for this visitor beforehand.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('korv_ui_locale_v1'))).toBe('en');

  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(names).toHaveText(['Lampes solaires', /^Kits solaires/, /^Panneaux solaires/]);
  await expect(page.getByText('Les règles changent.')).toBeVisible();
  await page.evaluate(() => window.KorvaI18n!.setLocale('zh-CN'));
  await expect(names.first()).toHaveText('太阳能灯');
  // Counts only visible matches, so copies of the text that are hidden don't matter.
  await expect(page.getByText('规定会变。').filter({ visible: true })).toHaveCount(1);

  await page.getByRole('link', { name: '帮我落地 →' }).first().click();
  await expect(page).toHaveURL(/pages\/publish/);
});

test('the chips of the hub narrow their own section, whose companies lead to the list', async ({ page }) => {
  await returning(page, 'fr');
  await page.goto('/pages/discover.html');
  const companies = page.locator('.company-card:visible');
  // Looked up within the companies' section; the four product cards checked below must stay
  // untouched by it.
  await page.locator('#companies').getByRole('button', { name: 'Aliments' }).click();
  await expect(companies).toHaveText(/^Nouilles Zaomian/);
  await expect(page.locator('.product-card:visible')).toHaveCount(4);
  // A click needs exactly one match, so this also relies on the filter having left a single
  // company.
  await companies.click();
  // The list opens already narrowed: the food company's text shows and the seed company's is
  // hidden.
  await expect(page.getByText('Goûtez un échantillon')).toBeVisible();
  await expect(page.getByText('Semez d’abord')).toBeHidden();
});
