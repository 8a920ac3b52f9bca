/*
 * Covers what visitors leave behind on this device: kept scholarships, noted applications, posts
 * and comments. Each test acts first and then reloads, so what it sees comes from storage. Text
 * with markup in it is sent through titles, posts and comments and must come out as it was typed.
 * Two tabs of one context share their storage, which shows whether one overwrites the other.
 */
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test('a scholarship is kept and applied for, on this device and in every language', async ({ page }) => {
  await returning(page, 'en');
  // The address names no scholarship, so the page shows the one of the government.
  await page.goto('/discover/scholarship-detail.html');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(
    'Full scholarship of the Chinese government',
  );
  await page.getByRole('button', { name: '☆ Keep' }).click();
  await expect(page.locator('#global-toast')).toHaveText('Kept under Discover China');

  await page.getByRole('button', { name: 'Prepare my application' }).click();
  // Confirming makes a note on this device, and the dialog has to say so beforehand.
  await expect(page.getByRole('dialog')).toContainText('nothing is sent');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.locator('#btnApply')).toBeDisabled();

  await page.reload();
  await page.evaluate(() => window.KorvaI18n?.setLocale('fr'));
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Bourse complète du gouvernement chinois');
  // The French label agrees with “bourse”, hence the feminine form that articles and cities don't
  // have.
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
  // Even a title without an entry can be kept. It goes into storage unchanged, as part of the key
  // and as the title, with a pin for an icon.
  await page.getByRole('button', { name: '☆ Garder' }).click();
  const kept = await page.evaluate(() => localStorage.getItem('korv_discover_fav'));
  expect(JSON.parse(kept!)[`scholarship|${title}`]).toMatchObject({ title, icon: '📌' });
  await page.getByRole('button', { name: 'Voir toutes les bourses' }).click();
  await expect(page).toHaveURL(/discover\/scholarships/);
});

test('posts and comments stay as they were typed, in two tabs', async ({ page, context }) => {
  // Inserted as markup, the image would vanish from the text and &amp; would shrink to a single
  // character. Both must stay readable.
  const hostile = '<img src=x onerror=alert(1)> &amp;\nsecond line';
  await returning(page, 'en');
  await page.goto('/discover/community.html');
  // Both tabs load the page before either posts. If a tab saved the list it had loaded, the first
  // post would be lost and the count below would be 1.
  const other = await context.newPage();
  await other.goto('/discover/community.html');
  for (const [tab, text] of [
    [page, hostile],
    [other, 'From the other tab'],
  ] as const) {
    await tab.getByRole('textbox', { name: 'Your experience' }).fill(text);
    await tab.getByRole('button', { name: 'Post here' }).click();
  }
  await page.reload();
  const own = page.locator('#ownPosts .post');
  await expect(own).toHaveCount(2);
  // The newest post is on top, so the one written first is at index 1.
  await expect(own.nth(1).locator('.post-text')).toHaveText(hostile, { useInnerText: true });

  const like = own.nth(1).getByRole('button', { name: '👍' });
  await like.click();
  await expect(like).toHaveText('👍 2');
  await own.nth(1).getByRole('button', { name: '💬' }).click();
  await page.getByRole('dialog').getByRole('textbox').fill(hostile);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog').locator('.comment p')).toContainText('onerror');
  await page.keyboard.press('Escape');
  // The comment belongs to one post; the number on the other must not move.
  await expect(own.nth(1).getByRole('button', { name: '💬' })).toHaveText('💬 1');
  await expect(own.nth(0).getByRole('button', { name: '💬' })).toHaveText('💬 0');

  await page.getByRole('link', { name: 'Applying for a scholarship' }).click();
  await expect(page.locator('.comment')).toHaveCount(3);
  // The same trial with comments: both tabs have loaded three, each adds one, and all five must be
  // there after the reload.
  await other.goto(page.url());
  for (const tab of [page, other]) {
    await tab.getByRole('textbox', { name: 'Your thought' }).fill(hostile);
    await tab.getByRole('button', { name: 'Send' }).click();
  }
  await page.reload();
  await expect(page.locator('.comment')).toHaveCount(5);
  await page.evaluate(() => window.KorvaI18n?.setLocale('fr'));
  // The comments that come with the page are translated, those of the visitor stay as written.
  await expect(page.locator('.comment').first()).toContainText('Demandez les lettres');
  await expect(page.locator('.comment').last()).toContainText('onerror');
});
